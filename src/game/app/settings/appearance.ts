/** The options for the look of the game. */
import { applyAppearance, updateChains } from '../../view/screen/appearance.ts'
import { setStyleSheet, getPhoneSheet } from '../start/layout.ts'
import { backgroundOption } from './background.ts'
import { showButtonHeights } from './buttons.ts'
import { saveIfMenuReachable, getOrCreateSamples, toggleRows } from './rows.ts'
import { changeStyle, createStyleOption } from './styles.ts'
import { LAYOUTS } from '../../engine/queries/layouts.ts'

const TABLE_FADE_MS = 500
const SHOW_TABLE_DELAY_MS = 100

const METAL_FRAMES = { gold: '金框', silver: '银框', bronze: '铜框' }
const DRAGON_FRAMES = { dragon_gold: '金龙', dragon_silver: '银龙', dragon_bronze: '玉龙' }
const PLAIN_STYLES = { wood: '木纹', music: '音乐', simple: '简约', custom: '自定', default: '默认' }
const HEIGHT_CHOICES = Object.fromEntries(
  Array.from({ length: 11 }, (_, i) => i - 5).map((offset) => [`${offset}x`, offset ? `${offset}px` : '默认']),
)

const SAMPLE_CHARACTERS = ['re_caocao', 're_liubei', 'sp_zhangjiao', 'sunquan']

/** Shows a small table as a preview of a layout. The style sheet positions the seats. */
const drawLayoutPreview = (entry: OptionEntry, layout: string): void => {
  const [table] = getOrCreateSamples(entry)
  if (table.firstChild) return
  entry.classList.add('table')
  table.dataset.layout = layout
  ui.create.div('.hand', table)
  for (const id of SAMPLE_CHARACTERS.slice().randomSort()) ui.create.div('.seat', table).setBackground(id, 'character')
}

const showTheme = (theme: string): void => {
  ui.arena.hide()
  lib.init.background()
  if (lib.config.autostyle) {
    game.saveConfig('player_border', theme === 'simple' ? 'slim' : 'normal')
    applyAppearance()
  }
  setTimeout(() => {
    setStyleSheet('theme', [`theme/${theme}`, 'style'])
    setTimeout(() => ui.arena.show(), SHOW_TABLE_DELAY_MS)
  }, TABLE_FADE_MS)
}

const showPhoneLayout = (): void => {
  setStyleSheet('phone', getPhoneSheet())
  applyAppearance()
  ui.updatex()
}

/** Restarts the timer that changes the skins of characters. */
const restartSkinTimer = (time: string): void => {
  clearTimeout(_status.skintimeout)
  if (time !== 'off') _status.skintimeout = setTimeout(ui.click.autoskin, Number(time))
}

const createHeightOption = (name: string) => ({ name, init: '0x', unfrequent: true, item: HEIGHT_CHOICES, onsave: showButtonHeights })

const createFontOption = (name: string, init: string) => ({
  name,
  init,
  unfrequent: true,
  /** The fonts are added at startup. */
  item: {} as Choices,
  textMenu(entry: OptionEntry, key: string): void {
    entry.style.fontFamily = key === 'default' ? 'sans-serif' : key
    entry.style.fontSize = '20px'
  },
  onsave: (): void => lib.init.cssstyles(),
})

export const appearanceOptions = {
  theme: {
    name: '主题',
    init: 'woodden',
    item: {} as Choices,
    visualMenu: (entry: OptionEntry, theme: string): void => getOrCreateSamples(entry)[0].classList.add('theme', theme),
    onsave: showTheme,
  },
  layout: {
    name: '布局',
    init: 'mobile',
    item: Object.fromEntries(Object.entries(LAYOUTS).map(([id, { name }]) => [id, name])),
    visualMenu: drawLayoutPreview,
    onclick(layout: string): void {
      if (lib.layoutfixed.includes(lib.config.mode)) game.saveConfig('layout', layout)
      else lib.init.layout(layout)
    },
  },
  player_height: { name: '角色高度', init: 'long', item: { short: '矮', default: '中', long: '高' }, onsave: applyAppearance },
  ui_zoom: {
    name: '界面缩放',
    init: 'normal',
    unfrequent: true,
    item: { esmall: '80%', vsmall: '90%', small: '95%', normal: '100%', big: '105%', vbig: '110%', ebig: '120%' },
    onsave: (): void => ui.updatex(),
  },
  ...backgroundOption,
  phonelayout: { name: '触屏布局', init: false, onclick: saveIfMenuReachable, onsave: showPhoneLayout },
  change_skin: { name: '开启换肤', init: true, intro: '在武将的右键菜单中换肤，皮肤可在选项-文件-图片文件-皮肤图片中添加' },
  change_skin_auto: {
    name: '自动换肤',
    init: 'off',
    intro: '游戏每进行一段时间自动为一个随机角色更换皮肤',
    item: { 30000: '半分钟', 60000: '一分钟', 120000: '两分钟', 300000: '五分钟', off: '关闭' },
    onsave: restartSkinTimer,
  },
  card_style: {
    ...createStyleOption('card_style'),
    name: '卡牌样式',
    intro: '设置正面朝上的卡牌的样式',
    item: { wood: '木纹', music: '音乐', simple: '原版', ol: 'Brenvo', custom: '自定', default: '默认' },
  },
  cardback_style: {
    ...createStyleOption('cardback_style'),
    name: '卡背样式',
    intro: '设置背面朝上的卡牌的样式',
    item: { official: '原版', liusha: '流沙', ol: 'Brenvo', custom: '自定', default: '默认' },
  },
  hp_style: {
    ...createStyleOption('hp_style'),
    name: '体力条样式',
    item: { default: '默认', emotion: '表情', glass: '勾玉', round: '国战', ol: 'Brenvo', custom: '自定' },
  },
  player_style: { ...createStyleOption('player_style'), name: '角色背景', intro: '设置角色的背景图片', item: PLAIN_STYLES },
  border_style: {
    ...createStyleOption('border_style'),
    name: '角色边框',
    intro: '设置角色边框的样式，当设为自动时，样式将随着一局游戏中伤害或击杀的数量自动改变',
    item: { ...METAL_FRAMES, ...DRAGON_FRAMES, custom: '自定', auto: '自动', default: '默认' },
    onsave(): void {
      changeStyle('border_style')
      applyAppearance()
    },
  },
  autoborder_count: {
    name: '边框升级方式',
    init: 'kill',
    unfrequent: true,
    intro:
      '<strong>击杀</strong> 每击杀一人，边框提升两级<br><strong>伤害</strong> 每造成两点伤害，边框提升一级<br><strong>混合</strong> 击杀量决定边框颜色，伤害量决定边框装饰',
    item: { kill: '击杀', damage: '伤害', mix: '混合' },
  },
  autoborder_start: { name: '基础边框颜色', init: 'bronze', unfrequent: true, item: { bronze: '铜', silver: '银', gold: '金' } },
  player_border: {
    name: '边框宽度',
    init: 'normal',
    unfrequent: true,
    intro: '设置角色的边框宽度',
    item: { slim: '窄', normal: '中', wide: '宽' },
    onsave: applyAppearance,
  },
  menu_style: { ...createStyleOption('menu_style'), name: '菜单背景', item: PLAIN_STYLES },
  control_style: { ...createStyleOption('control_style'), name: '按钮背景', item: PLAIN_STYLES },
  custom_button: { name: '自定义按钮高度', init: false, unfrequent: true, onsave: showButtonHeights },
  custom_button_system_top: createHeightOption('菜单上部高度'),
  custom_button_system_bottom: createHeightOption('菜单下部高度'),
  custom_button_control_top: createHeightOption('技能上部高度'),
  custom_button_control_bottom: createHeightOption('技能下部高度'),
  radius_size: {
    name: '圆角大小',
    init: 'default',
    unfrequent: true,
    item: { off: '关闭', reduce: '减小', default: '默认', increase: '增大' },
    onsave: applyAppearance,
  },
  glow_phase: {
    name: '当前回合角色高亮',
    init: 'yellow',
    unfrequent: true,
    intro: '设置当前回合角色的边框颜色',
    item: { none: '无', yellow: '黄色', green: '绿色', purple: '紫色' },
    onsave: (): void => lib.init.cssstyles(),
  },
  fold_card: { name: '折叠手牌', init: true, unfrequent: true, onsave: (): void => ui.updatehl() },
  fold_mode: { name: '折叠模式菜单', init: true, unfrequent: true, intro: '关闭后模式菜单中“更多”内的项目将直接展开' },
  seperate_control: {
    name: '分离选项条',
    init: true,
    unfrequent: true,
    intro: '开启后玩家在进行选择时不同的选项将分开，而不是连在一起',
  },
  blur_ui: { name: '模糊效果', init: false, unfrequent: true, intro: '在暂停或打开菜单时开启模糊效果', onsave: applyAppearance },
  glass_ui: { name: '玻璃主题', init: false, unfrequent: true, intro: '为游戏主题打开玻璃效果（手机暂不支持）', onsave: applyAppearance },
  damage_shake: { name: '伤害抖动', init: true, unfrequent: true, intro: '角色受到伤害时的抖动效果' },
  button_press: { name: '按钮效果', init: true, unfrequent: true, intro: '选项条被按下时将有按下效果' },
  jiu_effect: { name: '喝酒效果', init: true, unfrequent: true },
  animation: { name: '游戏特效', init: true, unfrequent: true, intro: '开启后出现属性伤害、回复体力等情况时会显示动画' },
  skill_animation_type: {
    name: '技能特效',
    init: 'default',
    unfrequent: true,
    intro: '开启后觉醒技、限定技将显示全屏文字',
    item: { default: '默认', old: '旧版', off: '关闭' },
  },
  die_move: {
    name: '阵亡效果',
    init: 'flip',
    unfrequent: true,
    intro: '阵亡后武将的显示效果',
    item: { off: '关闭', move: '移动', flip: '翻面' },
  },
  target_shake: {
    name: '目标效果',
    init: 'off',
    unfrequent: true,
    intro: '一名玩家成为卡牌或技能的目标时的显示效果',
    item: { off: '关闭', zoom: '缩放', shake: '抖动' },
    onsave: applyAppearance,
  },
  turned_style: { name: '翻面文字', init: true, unfrequent: true, intro: '角色被翻面时显示“翻面”', onsave: applyAppearance },
  link_style2: {
    name: '横置样式',
    init: 'chain',
    unfrequent: true,
    intro: '设置角色被横置时的样式',
    item: { chain: '铁索', rotate: '横置', mark: '标记' },
    onsave: updateChains,
  },
  cardshape: {
    name: '手牌显示',
    init: 'default',
    unfrequent: true,
    intro: '将手牌设置为正方形或长方形',
    item: { default: '默认', oblong: '长方' },
    onsave: updateChains,
  },
  textequip: { name: '装备显示', init: 'image', unfrequent: true, item: { image: '图片', text: '文字' }, onsave: applyAppearance },
  buttoncharacter_style: {
    name: '选将样式',
    init: 'default',
    unfrequent: true,
    item: { default: '默认', simple: '精简', old: '旧版' },
  },
  cursor_style: {
    name: '鼠标指针',
    init: 'auto',
    unfrequent: true,
    intro: '设置为固定后鼠标指针将不随移动到的区域而变化',
    item: { auto: '自动', pointer: '固定' },
    onsave: applyAppearance,
  },
  name_font: createFontOption('人名字体', 'xinwei'),
  identity_font: createFontOption('身份字体', 'huangcao'),
  cardtext_font: createFontOption('卡牌字体', 'default'),
  global_font: createFontOption('界面字体', 'default'),
  update(settings, rows) {
    const { custom_button, image_background, image_background_random: random } = settings
    const { corner, tall, oneRow } = LAYOUTS[settings.layout]
    const isPhone = oneRow && settings.phonelayout
    toggleRows(rows, {
      custom_button_system_top: custom_button,
      custom_button_system_bottom: custom_button,
      custom_button_control_top: custom_button,
      custom_button_control_bottom: custom_button,
      change_skin_auto: settings.change_skin,
      image_background: !random,
      image_background_blur: random || image_background !== 'default',
      textequip: corner,
      cardshape: oneRow,
      phonelayout: oneRow,
      player_height: tall && !isPhone,
      player_border: !isPhone,
      cursor_style: !settings.touchscreen,
      autoborder_count: settings.border_style === 'auto',
      autoborder_start: settings.border_style === 'auto',
    })
  },
} satisfies Options
