/** Applies the button heights that the player has chosen. */
import { addSettingsSheet } from '../start/styles.ts'

/** Default top and bottom paddings, as in the layout's style sheets. The player's settings add to these values. */
const SYSTEM_BUTTON_PADDING_PX = 6
const CONTROL_ENTRY_PADDING_PX = 3
const CONTROL_BAR_PADDING_PX = 2

const PADDED_SIDES = ['top', 'bottom'] as const
type PaddedSide = (typeof PADDED_SIDES)[number]

export const showButtonHeights = (): void => {
  const { config } = lib
  ui.css.buttonsheet?.remove()
  delete ui.css.buttonsheet
  if (!config.custom_button) return
  const getPaddingOffset = (buttons: 'system' | 'control', side: PaddedSide): number =>
    Number.parseInt(config[`custom_button_${buttons}_${side}`], 10)
  const formatPadding = (spacing: (side: PaddedSide) => number, important = ''): string =>
    `{ ${PADDED_SIDES.map((side) => `padding-${side}: ${spacing(side)}px${important}`).join('; ')} }`
  const getEntryPadding = (side: PaddedSide): number => CONTROL_ENTRY_PADDING_PX + getPaddingOffset('control', side)
  ui.css.buttonsheet = addSettingsSheet(
    `#window :is(#system > div > div, .caption .tdnode) ${formatPadding((side) => SYSTEM_BUTTON_PADDING_PX + getPaddingOffset('system', side), ' !important')}`,
    `#window .control > div ${formatPadding((side) => Math.max(0, getEntryPadding(side)))}`,
    // A button cannot have negative padding. Reduce the padding of its bar instead.
    `#window .control ${formatPadding((side) => CONTROL_BAR_PADDING_PX + Math.min(0, getEntryPadding(side)))}`,
  )
}
