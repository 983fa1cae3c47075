/** The floating round button on phones: a menu button or a clock. */

declare global {
  interface Ui {
    roundmenu: HTMLDivElement & {
      /** The default position, set by CSS. */
      readonly _position: [x: number, y: number]
      /** The offset to which the button was dragged. */
      _dragtransform?: [x: number, y: number]
    }
  }
}

/** Number of nodes in the round button. Style sheets turn them into a menu icon or a clock. */
const CHILD_COUNT = 15

/** Shows or hides the round button, as set in the options. Always shows it if nothing else opens the menu. */
export const showRoundButton = (): void => {
  const { config } = lib
  const needed = get.is.nomenu()
  if (needed && config.round_menu_func !== 'menu') config.round_menu_func = 'system'
  ui.roundmenu.classList.toggle('nodisplay', !needed && !config.show_round_menu)
  ui.roundmenu.classList.toggle('clock', !!config.show_time2)
  ui.roundmenu.dataset.watchface = config.watchface
}

export const buildRoundButton = (): void => {
  const { config } = lib
  const button = ui.create.div('#roundmenu.roundarenabutton.menubutton.round', ui.arena)
  ui.roundmenu = Object.defineProperty(button, '_position', { get: () => [button.offsetLeft, button.offsetTop] }) as Ui['roundmenu']
  for (let i = 0; i < CHILD_COUNT; i++) ui.create.div(ui.roundmenu)
  showRoundButton()
  if (!config.touchscreen) ui.roundmenu.addEventListener('contextmenu', ui.click.resetround)
  if (!config.remember_round_button) game.saveConfig('roundmenu_transform')
  else if (config.roundmenu_transform) ui.click.checkroundtranslate(config.roundmenu_transform)
}
