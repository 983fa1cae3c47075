/** The heights of buttons, where the player wants others than those of the layout. */

/** The inner spacing of the style sheets, above and below. */
const SYSTEM = 6
const ENTRY = 3
const BAR = 2

const SIDES = ['top', 'bottom'] as const
type Side = (typeof SIDES)[number]

export const showButtonHeights = (): void => {
  const { config } = lib
  ui.css.buttonsheet?.remove()
  delete ui.css.buttonsheet
  if (!config.custom_button) return
  const offset = (buttons: 'system' | 'control', side: Side): number => Number.parseInt(config[`custom_button_${buttons}_${side}`], 10)
  const pad = (spacing: (side: Side) => number, important = ''): string =>
    `{ ${SIDES.map((side) => `padding-${side}: ${spacing(side)}px${important}`).join('; ')} }`
  const entry = (side: Side): number => ENTRY + offset('control', side)
  ui.css.buttonsheet = lib.init.sheet(
    `#window :is(#system > div > div, .caption .tdnode) ${pad((side) => SYSTEM + offset('system', side), ' !important')}`,
    `#window .control > div ${pad((side) => Math.max(0, entry(side)))}`,
    // What an entry lacks is taken from the bar.
    `#window .control ${pad((side) => BAR + Math.min(0, entry(side)))}`,
  )
}
