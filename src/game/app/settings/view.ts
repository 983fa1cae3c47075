/** The menu options for what the table shows. */
import { addMissedEntries } from '../../view/log/history.ts'
import { showTableLog } from '../../view/log/lines.ts'
import { applyAppearance } from '../../view/screen/appearance.ts'
import { showAlert } from '../../view/screen/modals.ts'
import { showCounters, showTime } from '../../view/screen/clocks.ts'
import { showRoundButton } from '../../view/screen/round.ts'
import { showSystemButtons } from '../../view/screen/system.ts'
import { updateStatusBar } from '../start/shell.ts'
import { saveIfMenuReachable, toggleRows } from './rows.ts'

/** How long to wait for the shell of a phone app. Without a shell, the options for the status bar are hidden. */
const SHELL_TIMEOUT_MS = 5000

/** Shows the history bar at the chosen edge, or hides it. Replays have no history bar. */
const moveHistoryBar = (side: string): void => {
  if (lib.config.show_history === 'right') ui.window.animate('rightbar2')
  game.saveConfig('show_history', side)
  if (_status.video || !(game.players.length || _status.gameStarted)) return
  for (const edge of ['left', 'right']) ui.window.classList.toggle(edge + 'bar', side === edge)
  if (side !== 'off') addMissedEntries()
}

/** Shows or hides the clock on the round button. */
const updateClock = (): void => {
  showRoundButton()
  showTime()
}

/** Moves an open dialog back to its default position. */
const resetDialogPosition = (remember: boolean): void => {
  if (remember) return
  game.saveConfig('dialog_transform', [0, 0])
  const { dialog } = ui
  if (!dialog) return
  delete dialog._dragtransform
  dialog.animate([{ transform: dialog.style.transform || 'none' }, { transform: 'none' }], 300)
  dialog.style.transform = ''
}

const createButtonOption = (name: string, init: boolean) => ({ name, init, unfrequent: true, onsave: showSystemButtons })

export const viewOptions = {
  show_history: {
    name: '出牌记录栏',
    init: 'off',
    unfrequent: true,
    intro: '在屏幕左侧或右侧显示出牌记录',
    item: { off: '关闭', left: '靠左', right: '靠右' },
    onclick: moveHistoryBar,
  },
  pop_logv: { name: '自动弹出记录', init: false, unfrequent: true },
  show_log: {
    name: '历史记录栏',
    init: 'off',
    unfrequent: true,
    intro: '在屏幕中部显示出牌文字记录',
    item: { off: '关闭', left: '靠左', center: '居中', right: '靠右' },
    onsave: showTableLog,
  },
  clear_log: {
    name: '自动清除历史记录',
    init: false,
    unfrequent: true,
    intro: '开启后将定时清除历史记录栏的条目（而不是等记录栏满后再清除）',
  },
  log_highlight: { name: '历史记录高亮', init: true, unfrequent: true, intro: '开启后历史记录不同类别的信息将以不同颜色显示' },
  show_time: { name: '显示时间', init: false, unfrequent: true, intro: '在屏幕顶部显示当前时间', onsave: showCounters },
  show_time2: { name: '显示时间', init: false, unfrequent: true, intro: '在触屏按钮处显示当前时间', onsave: updateClock },
  watchface: { name: '表盘样式', init: 'none', unfrequent: true, item: { none: '默认', simple: '简约' }, onsave: updateClock },
  show_time3: { name: '显示游戏时间', init: false, unfrequent: true },
  show_statusbar_android: { name: '显示状态栏', init: false, unfrequent: true, onsave: updateStatusBar },
  show_statusbar_ios: {
    name: '显示状态栏',
    init: 'off',
    unfrequent: true,
    item: { default: '默认', overlay: '嵌入', auto: '自动', off: '关闭' },
    onsave(): void {
      applyAppearance()
      updateStatusBar()
    },
  },
  show_card_prompt: { name: '显示出牌信息', init: true, unfrequent: true, intro: '出牌时在使用者上显示卡牌名称' },
  hide_card_prompt_basic: { name: '隐藏基本牌信息', init: false, unfrequent: true, intro: '不显示基本牌名称' },
  hide_card_prompt_equip: { name: '隐藏装备牌信息', init: false, unfrequent: true, intro: '不显示装备牌名称' },
  show_phase_prompt: { name: '显示阶段信息', init: true, unfrequent: true, intro: '在当前回合不同阶段开始时显示阶段名称' },
  show_phaseuse_prompt: { name: '出牌阶段提示', init: true, unfrequent: true, intro: '在你出牌时显示提示文字' },
  auto_popped_config: { name: '自动弹出选项', init: true, unfrequent: true, intro: '鼠标移至选项按钮时弹出模式选择菜单' },
  auto_popped_history: { name: '自动弹出历史', init: false, unfrequent: true, intro: '鼠标移至暂停按钮时弹出历史记录菜单' },
  show_round_menu: {
    name: '显示触屏按钮',
    init: true,
    unfrequent: true,
    onclick: saveIfMenuReachable,
    onsave(on: boolean): void {
      showRoundButton()
      if (!on) showAlert('关闭触屏按钮后可通过手势打开菜单（默认为下划）')
    },
  },
  remember_round_button: {
    name: '记住按钮位置',
    init: false,
    unfrequent: true,
    intro: '重新开始后触屏按钮将保存的上一局的位置',
    onsave(on: boolean): void {
      if (!on) ui.click.resetround()
    },
  },
  remember_dialog: {
    name: '记住对话框位置',
    init: false,
    unfrequent: true,
    intro: '移动对话框后新的对话框也将在移动后的位置显示',
    onsave: resetDialogPosition,
  },
  mark_identity_style: {
    name: '标记身份操作',
    init: 'menu',
    unfrequent: true,
    intro: '设置单击身份按钮时的操作',
    item: { menu: '菜单', click: '单击' },
  },
  character_dialog_tool: {
    name: '自由选将显示',
    init: '最近',
    unfrequent: true,
    intro: '点击自由选将时默认显示的条目',
    item: { 收藏: '收藏', 最近: '最近', all: '全部' },
  },
  recent_character_number: {
    name: '最近使用武将',
    init: '12',
    unfrequent: true,
    intro: '自由选将对话框中最近使用武将的数量',
    item: { 6: '6', 12: '12', 20: '24', 30: '36' },
  },
  popequip: { name: '触屏装备选择', init: true, unfrequent: true, intro: '设置触屏布局中选择装备的方式' },
  filternode_button: { name: '触屏筛选按钮', init: true, unfrequent: true, intro: '设置自由选将对话框中筛选按钮的样式' },
  show_charactercard: { name: '显示武将资料', init: true, unfrequent: true, intro: '在武将界面单击时弹出武将资料卡' },
  show_favourite: { name: '显示添加收藏', init: false, unfrequent: true, intro: '在角色的右键菜单中显示添加收藏' },
  show_favourite_menu: { name: '显示收藏菜单', init: true, unfrequent: true, intro: '在选项-武将中显示收藏一栏' },
  show_ban_menu: { name: '显示禁将菜单', init: true, unfrequent: true, intro: '在选项-武将中显示禁将一栏' },
  right_range: { name: '显示距离信息', init: true, unfrequent: true, intro: '在角色的右键菜单中显示距离等信息' },
  hide_card_image: { name: '隐藏卡牌背景', init: false, unfrequent: true, restart: true, intro: '所有卡牌将使用文字作为背景' },
  show_name: { name: '显示角色名称', init: true, unfrequent: true, onsave: applyAppearance },
  show_replay: createButtonOption('显示重来按钮', false),
  show_playerids: createButtonOption('显示身份按钮', true),
  show_pause: createButtonOption('显示暂停按钮', true),
  show_auto: createButtonOption('显示托管按钮', true),
  show_volumn: createButtonOption('显示音量按钮', true),
  show_cardpile: createButtonOption('显示牌堆按钮', true),
  show_cardpile_number: { name: '显示剩余牌数', init: false, unfrequent: true, onsave: showCounters },
  show_handcardbutton: { name: '显示手牌按钮', init: true, unfrequent: true },
  show_giveup: { name: '显示投降按钮', init: true, unfrequent: true },
  show_wuxie: {
    ...createButtonOption('显示无懈按钮', false),
    intro: '在右上角显示不询问无懈',
    onsave(on: boolean): void {
      showSystemButtons()
      // The player cannot switch off a hidden button.
      if (!on) ui.wuxie.classList.remove('glow')
    },
  },
  wuxie_right: { name: '无懈按钮靠左', init: true, unfrequent: true, onsave: (): void => ui.updatec() },
  show_discardpile: { name: '暂停时显示弃牌堆', init: false, unfrequent: true },
  show_extensionmaker: { name: '显示制作扩展', init: true, unfrequent: true },
  show_extensionshare: { name: '显示分享扩展', init: true, unfrequent: true },
  update(settings, rows) {
    const { device } = lib
    const phone = get.is.phoneLayout()
    toggleRows(rows, {
      show_handcardbutton: ['versus', 'chess', 'tafang', 'boss'].includes(settings.mode),
      pop_logv: !settings.touchscreen,
      show_statusbar_android: device === 'android',
      show_statusbar_ios: device === 'ios',
      remember_round_button: phone,
      popequip: phone,
      filternode_button: phone,
      show_round_menu: phone,
      show_pause: !phone,
      show_auto: !phone,
      show_replay: !phone,
      hide_card_prompt_basic: settings.show_card_prompt,
      hide_card_prompt_equip: settings.show_card_prompt,
      clear_log: settings.show_log !== 'off',
      show_time: !phone,
      show_time2: phone,
      watchface: phone && settings.show_time2,
      show_extensionshare: settings.show_extensionmaker,
    })
    if (device && !game.download)
      setTimeout(() => {
        if (!window.shell?.showStatusBar) toggleRows(rows, { show_statusbar_android: false, show_statusbar_ios: false })
      }, SHELL_TIMEOUT_MS)
  },
} satisfies Options
