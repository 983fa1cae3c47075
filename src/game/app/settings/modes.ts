/** Options that several modes share. */

/** Returns the event in which the player is choosing a character, if any. */
const findCharacterChoice = (): GameEvent | undefined => [_status.event, _status.event.parent].find((event) => event?.showConfig)

const showCharacterControls = (): void => {
  if (findCharacterChoice()) game.showCharacterControls()
}

/** Adds or removes the table of settings in the dialog for choosing a character. */
const updateChoiceSettings = (): void => {
  const choice = findCharacterChoice()
  if (!choice?.addSetting || _status.brawl?.noAddSetting) return
  // If the picker of all characters is open, use the dialog behind it.
  const dialog: Dialog = ui.cheat2?.backup ?? _status.event.dialog
  const shown = !!dialog.querySelector('table')
  if (!get.config('change_identity')) choice.removeSetting!()
  else if (!shown) choice.addSetting(dialog)
  ui.update()
}

/** Returns a handler that shows or closes a control when its option changes. The control is only shown if `isUsable` returns true. */
const createControlToggle =
  (
    control: 'continue_game' | 'restart' | 'revive',
    option: 'continue_game' | 'dierestart' | 'revive',
    isUsable: () => unknown,
    create: () => Control,
  ) =>
  (): void => {
    if (get.config(option)) {
      if (isUsable()) ui[control] ??= create()
    } else {
      ui[control]?.close()
      delete ui[control]
    }
  }

const isDead = (): boolean => !!game.me?.isDead()

const ATTITUDE_CHOICES = { easy: '友好', normal: '一般', hard: '仇视' }
const CARD_REDRAW_CHOICES = { disabled: '禁用', once: '一次', twice: '两次', unlimited: '无限' }
const HIT_POINT_CHOICES = { hejiansan: '和减三', pingjun: '平均值', zuidazhi: '最大值', zuixiaozhi: '最小值', zonghe: '相加' }

export const free_choose = { name: '自由选将', init: true, onsave: showCharacterControls } satisfies OptionRecord
export const change_choice = { name: '开启换将卡', init: true, onsave: showCharacterControls } satisfies OptionRecord
export const change_identity = { name: '自由选择座位', init: true, onsave: updateChoiceSettings } satisfies OptionRecord
export const change_card = { name: '开启手气卡', init: 'disabled', item: CARD_REDRAW_CHOICES } satisfies OptionRecord
export const double_hp = { name: '双将体力上限', init: 'pingjun', restart: true, item: HIT_POINT_CHOICES } satisfies OptionRecord
export const ban_weak = { name: '屏蔽弱将', init: true, restart: true } satisfies OptionRecord
export const ban_strong = { name: '屏蔽强将', init: false, restart: true } satisfies OptionRecord
export const difficulty = { name: 'AI对人类态度', init: 'normal', item: ATTITUDE_CHOICES } satisfies OptionRecord
export const continue_game = {
  name: '显示再战',
  init: false,
  intro: '游戏结束后可选择用相同的武将再进行一局游戏',
  onsave: createControlToggle(
    'continue_game',
    'continue_game',
    () => _status.over && !_status.brawl,
    () => ui.create.control('再战', game.reloadCurrent),
  ),
} satisfies OptionRecord
export const dierestart = {
  name: '死亡后显示重来',
  init: true,
  onsave: createControlToggle(
    'restart',
    'dierestart',
    () => isDead() && !_status.connectMode,
    () => ui.create.control('restart', game.reload),
  ),
} satisfies OptionRecord
export const revive = {
  name: '死亡后显示复活',
  init: false,
  onsave: createControlToggle('revive', 'revive', isDead, () => ui.create.control('revive', ui.click.dierevive)),
} satisfies OptionRecord

export const createSeatChoices = (min: number, max: number): Choices =>
  Object.fromEntries(Array.from({ length: max - min + 1 }, (_, i) => [i + min, '两三四五六七八'[i + min - 2] + '人']))

// Options of the grid modes.
export const show_range = { name: '显示卡牌范围', init: true } satisfies OptionRecord
export const show_distance = { name: '显示距离', init: true } satisfies OptionRecord
export const chessscroll_speed = {
  name: '边缘滚动速度',
  init: '20',
  intro: '鼠标移至屏幕边缘时自动滚屏',
  item: { 0: '不滚动', 10: '10格/秒', 20: '20格/秒', 30: '30格/秒' },
} satisfies OptionRecord
