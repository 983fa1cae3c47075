/** The tutorial before the first game on a device. */

const SKIP_HINT = '跳过后，你可以在选项-其它中重置新手向导'
const LAYOUT_LABELS = { mobile: '使用移动布局', default: '使用默认布局' }

/** Returns explanations of the menu, each with the page to open. If `page` is undefined, the current page stays open. */
const listMenuPages = (): [page: string | undefined, text: string][] => [
  [undefined, '在菜单中，可以进行各项设置'],
  ['选项', '如果你感到游戏较卡，可以开启流畅模式'],
  [undefined, '在技能一栏中，可以设置自动发动或双将禁配的技能'],
  ['武将', '在武将或卡牌一栏中，单击武将/卡牌可以将其禁用'],
  ['其它', '在其它一栏中，可以输入游戏命令，或者管理录像'],
  [undefined, `在其它一栏中，还可以${game.download ? '检查更新和' : ''}查看帮助`],
]

const clearTutorial = (): void => {
  ui.dialog?.close()
  while (ui.controls.length) ui.controls[0].close()
}

const showText = (text: string, hint?: string): void => {
  clearTutorial()
  const dialog = ui.create.dialog(text)
  if (hint) dialog.addText(hint)
}

const endTutorial = (): void => {
  clearTutorial()
  ui.auto.show()
  ui.arena.classList.remove('only_dialog')
  game.resume()
}

const showWelcome = (): void => {
  showText('欢迎来到Velkar，是否进入新手向导？', SKIP_HINT)
  game.saveConfig('new_tutorial', true)
  ui.auto.hide()
  ui.create.control('跳过向导', endTutorial)
  ui.create.control('继续', showLayout)
}

const showLayout = (): void => {
  if (lib.config.phonelayout) return showGestures()
  showText('如果你在使用手机，可能会觉得按钮有点小，将布局改成移动可以使按钮变大', '你可以在选项-外观-布局中更改此设置')
  const switchLayout = (): void => {
    game.saveConfig('phonelayout', !lib.config.phonelayout)
    lib.init.layout('mobile')
    control.replace(LAYOUT_LABELS[lib.config.phonelayout ? 'default' : 'mobile'], switchLayout)
  }
  const control = ui.create.control(LAYOUT_LABELS.mobile, switchLayout)
  ui.create.control('继续', showGestures)
}

const showGestures = (): void => {
  if (!lib.config.touchscreen) return showMenu()
  showText('触屏模式中，下划可以显示菜单，上划可以切换托管，双指单击可以暂停', '你可以在选项-通用-中更改手势设置')
  ui.create.control('继续', showMenu)
}

/** While the menu is shown, only the tutorial's button can be pressed. */
const showMenu = (): void => {
  if (!ui.click.configMenu) return showLastPage()
  clearTutorial()
  const pages = listMenuPages().values()
  const highlightMenu = (on: boolean): void => {
    ui.window.classList.toggle('noclick_important', on)
    ui.control.classList.toggle('noclick_click_important', on)
    ui.control.style.top = on ? 'calc(100% - 105px)' : ''
    ui.click.configMenu!()
  }
  const showNextPage = (): void => {
    const { done, value } = pages.next()
    if (done) {
      highlightMenu(false)
      return showLastPage()
    }
    const [page, text] = value
    if (page) ui.click.menuTab?.(page)
    control.replace(text, showNextPage)
  }
  highlightMenu(true)
  const control = ui.create.control('', showNextPage)
  showNextPage()
}

const showRules = (): void => {
  ui.click.configMenu!()
  ui.click.helpMenu!('身份模式')
}

const showLastPage = (): void => {
  showText('第一次玩？先看看谁能获胜、回合怎样进行', '以后可以在菜单的其它-帮助中找到规则')
  if (ui.click.helpMenu) ui.create.control('查看规则', showRules)
  ui.create.control('完成', endTutorial)
}

export const isTutorialPending = (): boolean => !lib.config.new_tutorial && !_status.connectMode && !_status.auto && !_status.brawl

export const showTutorial = (): void => {
  _status.new_tutorial = true
  game.saveConfig('version', lib.version)
  game.pause()
  showWelcome()
  lib.init.onfree()
}
