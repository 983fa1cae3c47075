/** The layouts of the table. A new one is an entry here, a folder in `src/page/layout/` and its small picture in `default/samples.css`. */

/** What code must know of a layout. All else is said by its style sheet. */
interface Layout {
  name: string
  /** The hand lies in one row, and there is a form for phones. */
  oneRow?: boolean
  /** The local seat is a portrait in the corner, beside its hand. */
  corner?: boolean
  /** Seats are narrow and tall. */
  tall?: boolean
  /** The hand lies on the table, not in a strip below it. */
  open?: boolean
}

export const LAYOUTS: Record<string, Layout> = {
  default: { name: '旧版' },
  newlayout: { name: '对称' },
  mobile: { name: '默认', oneRow: true, corner: true },
  long: { name: '新版', oneRow: true, corner: true, tall: true },
  long2: { name: 'Brenvo', oneRow: true, tall: true, open: true },
}

/** The one in which a mode is played: some know only `mobile`. */
export const layoutFor = (mode: string): string => (lib.layoutfixed.includes(mode) ? 'mobile' : lib.config.layout)

/** What there is to know of the one that the table has now. */
export const layout = (): Layout => LAYOUTS[game.layout]
