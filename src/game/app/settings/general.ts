/** The options for input, speed, loading and developers. */
import { applyAppearance } from '../../view/screen/appearance.ts'
import { removeGlobals } from '../commands/page.ts'
import { saveIfMenuReachable, toggleRows } from './rows.ts'
import { trySetItem } from '../storage/localstorage.ts'

const SPLASH_CHOICES = { off: '关闭', init: '首次启动', always: '保持开启' }
const PRESS_ACTIONS = { pause: '暂停', config: '选项', auto: '托管' }
const BUTTON_ACTIONS = { system: '显示按钮', menu: '打开菜单', pause: '切换暂停', auto: '切换托管' }
const SWIPE_ACTIONS = { ...BUTTON_ACTIONS, chat: '显示聊天', off: '关闭' }

const DEFAULT_LOAD_TIMEOUT_MS = '5000'

/** Adds or removes the globals for developers, except during online games. */
const toggleDeveloperGlobals = (on: boolean): void => {
  if (_status.connectMode) return
  if (on) lib.cheat.i()
  else removeGlobals()
}

/** Stores the load timeout under a separate key, because it is needed before the settings are read. */
export const storeLoadTimeout = (timeout: string): void => {
  const key = lib.configprefix + 'loadtime'
  if (timeout === DEFAULT_LOAD_TIMEOUT_MS) localStorage.removeItem(key)
  else trySetItem(key, timeout)
}

/** Stores the touch mode for the next start. This page keeps its handlers, so nodes that are added later must use the same ones. */
const storeTouchMode = function (this: OptionRow, on: boolean): false | void {
  const { touchscreen } = lib.config
  const stored = saveIfMenuReachable.call(this, on)
  lib.config.touchscreen = touchscreen
  return stored
}

export const generalOptions = {
  low_performance: { name: '流畅模式', init: false, intro: '减少部分游戏特效，提高游戏速度', onsave: applyAppearance },
  compatiblemode: {
    name: '兼容模式',
    init: false,
    intro: '开启兼容模式可防止扩展使游戏卡死并提高对旧扩展的兼容性，但对游戏速度有一定影响，若无不稳定或不兼容的扩展建议关闭',
    onsave: applyAppearance,
  },
  confirm_exit: { name: '确认退出', init: false, unfrequent: true, intro: '离开游戏前弹出确认对话框' },
  keep_awake: {
    name: '屏幕常亮',
    init: false,
    unfrequent: true,
    intro: '防止屏幕自动关闭',
    onsave: (on: boolean): void => window.shell?.keepAwake?.(on),
  },
  auto_confirm: { name: '自动确认', init: true, unfrequent: true, intro: '当候选目标只有1个时，点击目标后无需再点击确认' },
  wuxie_self: { name: '不无懈自己', init: true, unfrequent: true, intro: '自己使用的单目标普通锦囊即将生效时，不询问无懈' },
  tao_enemy: {
    name: '不对敌方出桃',
    init: false,
    unfrequent: true,
    intro: '双方阵营明确的模式中（如对决），敌方角色濒死时不询问出桃',
  },
  enable_drag: { name: '启用拖拽', init: true, unfrequent: true, intro: '按住卡牌后可将卡牌拖至目标' },
  enable_dragline: { name: '拖拽指示线', init: true, unfrequent: true, intro: '拖拽时显示虚线，可能降低游戏速度' },
  enable_touchdragline: { name: '拖拽指示线', init: false, unfrequent: true, intro: '拖拽时显示虚线，可能降低游戏速度' },
  enable_pressure: { name: '启用压感', init: false, unfrequent: true, intro: '开启后可通过按压执行操作' },
  pressure_taptic: { name: '触觉反馈', init: true, unfrequent: true, intro: '开启后按压操作执行时将产生震动' },
  pressure_click: { name: '按压操作', init: 'pause', unfrequent: true, intro: '在空白区域按压时的操作', item: PRESS_ACTIONS },
  touchscreen: {
    name: '触屏模式',
    init: false,
    unfrequent: true,
    restart: true,
    intro: '开启后可使触屏设备反应更快，但无法使用鼠标操作',
    onclick: storeTouchMode,
  },
  swipe: {
    name: '滑动手势',
    init: true,
    unfrequent: true,
    intro: '在非滚动区域向四个方向滑动可执行对应操作',
    onclick: saveIfMenuReachable,
  },
  swipe_down: {
    name: '下划操作',
    init: 'menu',
    unfrequent: true,
    intro: '向下滑动时执行的操作',
    item: SWIPE_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  swipe_up: {
    name: '上划操作',
    init: 'auto',
    unfrequent: true,
    intro: '向上滑动时执行的操作',
    item: SWIPE_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  swipe_left: {
    name: '左划操作',
    init: 'system',
    unfrequent: true,
    intro: '向左滑动时执行的操作',
    item: SWIPE_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  swipe_right: {
    name: '右划操作',
    init: 'system',
    unfrequent: true,
    intro: '向右滑动时执行的操作',
    item: SWIPE_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  round_menu_func: {
    name: '触屏按钮操作',
    init: 'system',
    unfrequent: true,
    intro: '点击屏幕中圆形按钮时执行的操作',
    item: BUTTON_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  show_splash: { name: '显示开始界面', init: 'init', intro: '游戏开始前进入模式选择画面', item: SPLASH_CHOICES },
  game_speed: {
    name: '游戏速度',
    init: 'mid',
    intro: '设置不同游戏操作间的时间间隔',
    item: { vslow: '慢', slow: '较慢', mid: '中', fast: '较快', vfast: '快', vvfast: '很快' },
  },
  sync_speed: {
    name: '限制结算速度',
    init: true,
    intro: '在动画结算完成前不执行下一步操作，开启后游戏操作的间隔更长但画面更浏畅，在游戏较卡时建议开启',
  },
  enable_vibrate: { name: '开启震动', init: false, intro: '回合开始时使手机震动' },
  right_click: {
    name: '右键操作',
    init: 'pause',
    unfrequent: true,
    intro: '在空白区域点击右键时的操作',
    item: PRESS_ACTIONS,
    onclick: saveIfMenuReachable,
  },
  longpress_info: { name: '长按显示信息', init: true, unfrequent: true, restart: true, intro: '长按后弹出菜单' },
  right_info: { name: '右键显示信息', init: true, unfrequent: true, restart: true, intro: '右键点击后弹出菜单' },
  hover_all: { name: '悬停显示信息', init: true, unfrequent: true, restart: true, intro: '悬停后弹出菜单' },
  hover_handcard: { name: '悬停手牌显示信息', init: true, unfrequent: true, intro: '悬停手牌后弹出菜单' },
  hoveration: {
    name: '悬停菜单弹出时间',
    init: 1000,
    unfrequent: true,
    intro: '鼠标移至目标到弹出菜单的时间间隔',
    item: { 500: '0.5秒', 700: '0.7秒', 1000: '1秒', 1500: '1.5秒', 2500: '2.5秒' },
  },
  doubleclick_intro: { name: '双击显示武将资料', init: true, unfrequent: true, intro: '双击武将头像后显示其资料卡' },
  video: {
    name: '保存录像',
    init: '20',
    unfrequent: true,
    intro: '游戏结束后保存录像在最大条数，超过后将从最早的录像开始删除（已收藏的录像不计入条数）',
    item: { 0: '关闭', 5: '五局', 10: '十局', 20: '二十局', 50: '五十局', 10000: '无限' },
  },
  max_loadtime: {
    name: '最长载入时间',
    init: DEFAULT_LOAD_TIMEOUT_MS,
    unfrequent: true,
    intro: '设置游戏从启动到完成载入所需的最长时间，超过此时间未完成载入会报错，若设备较慢或安装了较多扩展可适当延长此时间',
    item: { 5000: '5秒', 10000: '10秒', 20000: '20秒', 60000: '60秒' },
    onsave: storeLoadTimeout,
  },
  mousewheel: {
    name: '滚轮控制手牌',
    init: true,
    unfrequent: true,
    intro: '开启后滚轮可使手牌横向滚动，在mac等可横向滚动的设备上建议关闭',
  },
  auto_check_update: { name: '自动检查游戏更新', init: false, unfrequent: true, intro: '进入游戏时检查更新' },
  dev: {
    name: '开发者模式',
    init: false,
    unfrequent: true,
    intro: '开启后可使用浏览器控制台控制游戏，同时可更新到开发版',
    onsave: toggleDeveloperGlobals,
  },
  update(settings, rows) {
    const { swipe, enable_drag, enable_pressure, hover_all } = settings
    const { device, node } = lib
    // Show the options of the chosen mode, which `settings` only contains after the next start.
    const touchscreen = rows.touchscreen?.classList.contains('on')
    const mouse = !touchscreen
    toggleRows(rows, {
      touchscreen: 'ontouchstart' in document,
      auto_check_update: device || node,
      enable_vibrate: device,
      keep_awake: device,
      pressure_click: enable_pressure,
      pressure_taptic: enable_pressure && device,
      longpress_info: touchscreen,
      swipe: touchscreen,
      ...Object.fromEntries(['up', 'down', 'left', 'right'].map((way) => ['swipe_' + way, touchscreen && swipe])),
      mousewheel: mouse,
      hover_all: mouse,
      right_info: mouse,
      right_click: mouse,
      hover_handcard: mouse && hover_all,
      hoveration: mouse && hover_all,
      enable_dragline: mouse && enable_drag,
      enable_touchdragline: touchscreen && enable_drag,
      round_menu_func: get.is.phoneLayout(),
      confirm_exit: !node && device !== 'ios',
    })
  },
} satisfies Options
