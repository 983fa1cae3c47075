/** Custom heights of buttons, which replace those of the layout. */

/** Vertical padding of buttons in the layout's style sheets, to which the player's setting is added. */
const SYSTEM_BUTTON_PADDING_PX = 6
const CONTROL_ENTRY_PADDING_PX = 3
const CONTROL_BAR_PADDING_PX = 2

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
  const entry = (side: Side): number => CONTROL_ENTRY_PADDING_PX + offset('control', side)
  ui.css.buttonsheet = lib.init.sheet(
    `#window :is(#system > div > div, .caption .tdnode) ${pad((side) => SYSTEM_BUTTON_PADDING_PX + offset('system', side), ' !important')}`,
    `#window .control > div ${pad((side) => Math.max(0, entry(side)))}`,
    // The padding of a button cannot be negative, so the rest is subtracted from the padding of its bar.
    `#window .control ${pad((side) => CONTROL_BAR_PADDING_PX + Math.min(0, entry(side)))}`,
  )
}
