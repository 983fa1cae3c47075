/** The layouts of the table. A new layout needs an entry here, a folder in `src/page/layout/` and a preview in `default/samples.css`. */

/** Properties of a layout that matter to the code. Everything else is in its style sheet. */
interface LayoutProperties {
  name: string
  /** The hand has one row instead of two. Only such layouts have a version for phones. */
  oneRow?: boolean
  /** The local player's seat is a portrait in the corner, beside the hand. */
  corner?: boolean
  /** Seats are narrow and tall. */
  tall?: boolean
  /** The local player's hand lies on the table, instead of in a strip below the table. */
  open?: boolean
}

export const LAYOUTS: Record<string, LayoutProperties> = {
  default: { name: '旧版' },
  newlayout: { name: '对称' },
  mobile: { name: '默认', oneRow: true, corner: true },
  long: { name: '新版', oneRow: true, corner: true, tall: true },
  long2: { name: 'Brenvo', oneRow: true, tall: true, open: true },
}

/** Returns the layout for a mode. Some modes only support `mobile`. */
export const getLayoutName = (mode: string): string => (lib.layoutfixed.includes(mode) ? 'mobile' : lib.config.layout)

/** Returns the properties of the table's current layout. */
export const getCurrentLayout = (): LayoutProperties => LAYOUTS[game.layout]
