import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { openMenu, press, findRow } from '../menu/open.ts'

/** Returns all options of the menu with their values, except the switches of single skills. */
const listOptionsWithValues = (): [option: OptionRecord, value: unknown][] => {
  const { configMenu, extensionMenu, mode } = lib
  const config: Record<string, any> = lib.config
  const pairWithValues = (options: Options, valueOf: (key: string) => unknown): [OptionRecord, unknown][] =>
    Object.keys(options)
      .filter((key) => key !== 'update' && !options[key].type)
      .map((key) => [options[key], valueOf(key)])
  return [
    ...Object.values(configMenu).flatMap((section) => pairWithValues(section.config, (key) => config[key])),
    ...Object.entries(mode).flatMap(([id, modes]) =>
      [modes.config ?? {}, modes.connect ?? {}].flatMap((options) => pairWithValues(options, (key) => get.config(key as ModeOption, id))),
    ),
    ...Object.entries(extensionMenu).flatMap(([id, options]) => pairWithValues(options, (key) => config[`${id}_${key}_playpackconfig`])),
  ]
}

test('the default value of every option is one of its choices', () => {
  const odd = listOptionsWithValues().filter(
    ([{ clear, input, item }, value]) =>
      !clear && !input && (item ? !((value as string) in (typeof item === 'function' ? item() : item)) : typeof value !== 'boolean'),
  )
  expect(odd.map(([{ name }, value]) => [name, value])).toEqual([])
})

const sections = { ...lib.configMenu, identity: { config: lib.mode.identity.config! }, room: { config: lib.mode.identity.connect! } }

test.each<[condition: string, section: keyof typeof sections, set: Record<string, unknown>, shown: string, hidden: string]>([
  [
    'there is no touchscreen',
    'general',
    { touchscreen: false },
    'hover_all right_click mousewheel enable_dragline',
    'swipe swipe_up longpress_info enable_touchdragline',
  ],
  ['hovering is off', 'general', { hover_all: false }, 'hover_all', 'hover_handcard hoveration'],
  [
    'there is a touchscreen',
    'general',
    { touchscreen: true, swipe: false },
    'swipe longpress_info enable_touchdragline',
    'swipe_up hover_all enable_dragline',
  ],
  ['the layout is "long2"', 'appearence', { layout: 'long2' }, 'phonelayout cardshape player_height', 'textequip'],
  ['the layout is "default"', 'appearence', { layout: 'default' }, 'layout', 'phonelayout cardshape textequip player_height'],
  ['the background is random', 'appearence', { image_background_random: true }, 'image_background_blur', 'image_background'],
  [
    'the default background is selected',
    'appearence',
    { image_background: 'default' },
    'image_background',
    'image_background_blur autoborder_count',
  ],
  [
    'a role game runs on a computer without the game log',
    'view',
    { show_log: 'off' },
    'show_time show_pause',
    'show_time2 watchface show_round_menu show_statusbar_android clear_log show_handcardbutton',
  ],
  ['the game runs in a browser', 'audio', { background_music: 'music_custom' }, 'background_music', 'import_music'],
  [
    'a loyalist is revealed',
    'identity',
    { identity_mode: 'zhong' },
    'zhong_card',
    'player_number double_nei ban_identity choice_zhu special_identity',
  ],
  ['there are two players', 'identity', { player_number: '2' }, 'player_number', 'double_nei special_identity zhong_card ban_identity2'],
  ['one role is banned', 'identity', { ban_identity: 'zhu' }, 'special_identity double_nei ban_identity2', 'ban_identity3 double_hp'],
  [
    'two roles are banned',
    'identity',
    { ban_identity: 'zhu', ban_identity2: 'fan', double_character: true },
    'ban_identity3 double_hp',
    'zhong_card',
  ],
  [
    'a loyalist is revealed in an online room',
    'room',
    { connect_identity_mode: 'zhong' },
    'connect_zhong_card',
    'connect_player_number connect_double_nei',
  ],
])('if %s, the menu hides the options that do not apply', (_condition, section, set, shown, hidden) => {
  const { config } = sections[section]
  const settings: Record<string, any> = { ...lib.config, ...lib.config.mode_config.identity, ...set }
  const createRow = (key: string): OptionRow => ui.create.div(settings[key] === true ? '.on' : '') as unknown as OptionRow
  const rows = Object.fromEntries(Object.keys(config).map((key) => [key, createRow(key)]))
  config.update!(settings, rows)
  const isHidden = (key: string): boolean => rows[key].classList.contains('hidden')
  expect([shown.split(' ').filter(isHidden), hidden.split(' ').filter((key) => !isHidden(key))]).toEqual([[], []])
})

const chooseOption = (label: string, choice: string): void => {
  press(findRow(label))
  press([...ui.popupContainer.querySelectorAll('.choices > *')].find(({ textContent }) => textContent === choice))
}

test('the last way to open the menu cannot be switched off', () => {
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => {})
  Object.assign(lib.config, { phonelayout: true, touchscreen: true, show_round_menu: false })
  Object.assign(lib.config, { swipe_up: 'auto', swipe_left: 'pause', swipe_right: 'pause' })
  openMenu('选项', '通用')
  chooseOption('下划操作', '关闭')
  vi.advanceTimersByTime(0)
  expect([lib.config.swipe_down, findRow('下划操作')!.lastElementChild!.textContent, alert.mock.calls.length]).toEqual([
    'menu',
    '打开菜单',
    1,
  ])
  chooseOption('下划操作', '显示按钮')
  expect(lib.config.swipe_down).toBe('system')
  press(findRow('滑动手势'))
  vi.advanceTimersByTime(0)
  expect([lib.config.swipe, alert.mock.calls.length]).toEqual([true, 2])
})

test('a new touch mode applies from the next start', () => {
  const save = vi.spyOn(game, 'saveConfig')
  const { touchscreen } = lib.config
  openMenu('选项', '通用')
  press(findRow('触屏模式'))
  expect([save.mock.calls, lib.config.touchscreen]).toEqual([[['touchscreen', !touchscreen]], touchscreen])
  save.mockRestore()
  // The menu still shows the options of the new mode after another option has changed.
  press(findRow('滑动手势'))
  expect(findRow('滑动手势')!.classList.contains('hidden')).toBe(touchscreen)
})

test('the history bar appears and disappears during a game', () => {
  sit(['caocao'])
  openMenu('选项', '显示')
  const isShownAfterChoosing = (side: string): boolean => {
    chooseOption('出牌记录栏', side)
    return ui.window.classList.contains('leftbar')
  }
  expect(['靠左', '关闭'].map(isShownAfterChoosing)).toEqual([true, false])
})

test('a reset of the settings keeps the online identity, custom backgrounds and the replay limit', () => {
  const reload = vi.spyOn(game, 'reload').mockImplementation(() => {})
  const key = lib.configprefix + 'key'
  localStorage.setItem(key, 'me')
  localStorage.setItem(lib.configprefix + 'config', '{"volumn_audio":3}')
  openMenu('选项', '其它')
  const reset = findRow('重置游戏设置')!
  const readLabel = (): string => reset.textContent

  press(reset)
  const texts = [readLabel()]
  for (let second = 0; second < 3; second++) {
    vi.advanceTimersByTime(1000)
    texts.push(readLabel())
  }
  expect(texts).toEqual(['单击以确认 (3)', '单击以确认 (2)', '单击以确认 (1)', '重置游戏设置'])
  expect(reload).not.toHaveBeenCalled()

  press(reset)
  press(reset)
  const config = '{"customBackgroundPack":[],"video":"20"}'
  expect([reload.mock.calls.length, { ...localStorage }]).toEqual([1, { [key]: 'me', [lib.configprefix + 'config']: config }])
  localStorage.clear()
})

test('the padding of the button bar shrinks if a custom button height would need negative padding', () => {
  const readPadding = (selector: string): string[] => {
    const rule = Array.from((ui.css.buttonsheet as HTMLStyleElement).sheet!.cssRules as Iterable<any>).find(
      ({ selectorText }) => selectorText === selector,
    )
    return [rule.style.paddingTop, rule.style.paddingBottom]
  }
  openMenu('选项', '外观')
  chooseOption('技能上部高度', '-4px')
  expect(ui.css.buttonsheet).toBeUndefined()
  press(findRow('自定义按钮高度'))
  expect([readPadding('#window .control > div'), readPadding('#window .control')]).toEqual([
    ['0px', '3px'],
    ['1px', '2px'],
  ])
  press(findRow('自定义按钮高度'))
  expect(ui.css.buttonsheet).toBeUndefined()
})

test('a border earned during a game disappears if the player chooses another border style', () => {
  const [seat] = sit(['caocao'])
  openMenu('选项', '外观')
  const chooseStyle = (value: string): void => {
    press(findRow('角色边框'))
    press(([...ui.popupContainer.querySelectorAll('.choices > *')] as OptionEntry[]).find(({ link }) => link === value))
  }
  const isBorderShown = (): boolean => getComputedStyle(seat.node.framebg).display !== 'none'
  chooseStyle('auto')
  seat.node.framebg.dataset.auto = 'gold'
  expect(isBorderShown()).toBe(true)
  chooseStyle('default')
  expect(isBorderShown()).toBe(false)
})

test('hiding the button that declines all nullifications also switches it off', () => {
  sit(['caocao'])
  openMenu('选项', '显示')
  press(findRow('显示无懈按钮'))
  ui.click.wuxie()
  expect(ui.wuxie.classList.contains('glow')).toBe(true)
  press(findRow('显示无懈按钮'))
  expect(ui.wuxie.classList.contains('glow')).toBe(false)
})
