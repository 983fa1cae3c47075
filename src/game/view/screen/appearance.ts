/** Applies the appearance options as CSS classes and data attributes. */
import { getCurrentLayout } from '../../engine/queries/layouts.ts'
import { placeCounters } from './clocks.ts'

const toggleClasses = (node: HTMLElement, classes: Record<string, unknown>): void => {
  for (const [name, applies] of Object.entries(classes)) node.classList.toggle(name, !!applies)
}

/** Returns the CSS classes for the width of seats. Seats are never wide in the long layouts. */
const getSeatWidthClasses = (border: string, long: boolean): Record<string, unknown> => ({
  slim_player: border !== 'wide' || long,
  uslim_player: border === 'slim',
  lslim_player: border === 'normal' && long && lib.config.mode !== 'brawl',
})

export const applyAppearance = (): void => {
  const { config } = lib
  const { corner, tall, oneRow } = getCurrentLayout()
  const oblong = config.cardshape === 'oblong' && !!oneRow
  toggleClasses(ui.window, {
    low_performance: config.low_performance,
    compatiblemode: config.compatiblemode,
    blur_ui: config.blur_ui,
    glass_ui: config.glass_ui,
    nopointer: config.cursor_style === 'pointer',
    oblongcard: oblong,
    phone: get.is.phoneLayout(),
  })
  toggleClasses(ui.arena, {
    mobile: corner,
    long: tall,
    oldlayout: !get.is.newLayout(),
    phone: get.is.phoneLayout(),
    textequip: config.textequip === 'text' && corner,
    oblongcard: oblong,
    hide_turned: !config.turned_style,
    nolink: config.link_style2 !== 'chain',
    hide_name: !config.show_name,
    autoborder: config.border_style === 'auto',
    ...getSeatWidthClasses(config.player_border, !!tall),
  })
  document.body.classList.toggle('statusbar', config.show_statusbar_ios === 'overlay')
  Object.assign(ui.window.dataset, { radius_size: config.radius_size, player_border: config.player_border })
  Object.assign(ui.arena.dataset, { player_height: config.player_height, target_shake: config.target_shake })
  ui.arena.dataset.framedecoration = config.border_style.match(/^dragon_(.*)/)?.[1] ?? ''
  placeCounters()
}

/** Updates how chained seats look: rotated, or with a mark. */
export const updateChains = (): void => {
  applyAppearance()
  for (const seat of game.players) {
    const [from, to] = get.is.linked2(seat) ? ['linked', 'linked2'] : ['linked2', 'linked']
    if (seat.classList.contains(from)) seat.classList.replace(from, to)
  }
  ui.updatej()
  ui.updatem()
}
