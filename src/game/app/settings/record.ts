/** An option: one row of a menu page. Catalogues hold options by key, and pages build their rows from copies. */
declare global {
  /** What can be set, and what it is called. */
  type Choices = Record<string, string>

  /** Without `item`, `clear` or `input` an option is on or off. */
  interface OptionRecord {
    name: string
    /** What holds before the player changes it. */
    init?: any
    /** Explains the option; by default "设置" and its name. */
    intro?: string | (() => string)
    /** Makes a list. A function is asked once, when the row is built. */
    item?: Choices | (() => Choices)
    /** The keys of `item` as they are listed, where they are numbers that stand in another order. */
    order?: string[]
    /** Makes the list one of pictures: draws an entry, now and whenever the list opens. False leaves it without a click. */
    visualMenu?(entry: OptionEntry, key: string, label: string, option: OptionRecord): unknown
    /** Fills the bar at the end of a list of pictures; `add` puts an entry before another one, or before the bar. */
    visualBar?(bar: OptionBar, items: Choices, add: (key: string, before?: Node) => OptionEntry, row: OptionRow): void
    /** Decorates an entry of a list of texts. */
    textMenu?(entry: OptionEntry, key: string, label: string, option: OptionRecord): void
    /** Makes an action: it has no value. `nopointer` makes it a mere line of text. */
    clear?: boolean
    nopointer?: boolean
    /** Makes a text field; `fixed` forbids writing. */
    input?: boolean
    fixed?: boolean
    onblur?(this: HTMLDivElement, event: FocusEvent): void
    /** Stands in the way of a control: the row is a label. */
    range?: unknown
    /** Takes the new value; without it the page stores the value. False undoes the change. */
    onclick?(this: OptionRow, value: any, entry?: OptionEntry): unknown
    /** After the page has stored the value. */
    onsave?(this: OptionRow, value: any): void
    /** After every change. The page sets it where the catalogue has an update. */
    update?(): void
    /** Start page: shown at once, not under "更多". */
    frequent?: boolean
    /** Options page: stands after the others. */
    unfrequent?: boolean
    /** Start page: the change waits for a new start of the mode. */
    restart?: boolean | (() => boolean)
    /** Extension page: the pack is switched on or off. */
    onswitch?(on: boolean): void
    /** Rows that the options page makes for skills. */
    type?: 'autoskill' | 'banskill'
    connect?: boolean

    /** Set by pages: the key under which the value is stored, and the mode or pack of the page. */
    _name?: string
    mode?: string
  }

  /** Shows and hides rows by what is set. */
  interface OptionsUpdate {
    (settings: Record<string, any>, rows: Record<string, OptionRow>): void
  }
  /** The options of a page in the order of their rows; `update` is none of them. */
  type Options = Record<string, OptionRecord> & { update?: OptionsUpdate }

  /** Its first child is the label of an action, its last one the shown value of a list. */
  interface OptionRow extends HTMLDivElement {
    option: OptionRecord
    /** The entries of a list, once it was opened. Pictures stand three to a line, also after one came or went. */
    list?: HTMLDivElement
  }
  interface OptionEntry extends HTMLDivElement {
    /** The key of the choice. A picture has a child `.name`, its label in vertical text. */
    link: string
    update?(): void
  }
  /** The last child of its list; a press on it leaves the list open. */
  interface OptionBar extends HTMLDivElement {
    [state: string]: any
  }

  interface Ui {
    /** Holds the open list. With `noclose` it outlives the press that is on its way. */
    popupContainer: HTMLDivElement & { noclose?: boolean }
  }
}

type Held<Option> = Option extends { init: number } ? number : Option extends { item: unknown } | { input: true } ? string : boolean

/** The settings that a catalogue's options hold. */
export type SettingsOf<Catalogue> = {
  [Key in Exclude<keyof Catalogue, 'update'> as Catalogue[Key] extends { clear: true } ? never : Key]: Held<Catalogue[Key]>
}

declare global {
  /** What is set for a mode. Each mode adds what its own options hold. */
  interface ModeSettings {
    cardpilename?: string
    recentCharacter?: string[]
    // Rules of free battles.
    first_less?: boolean
    additional_player?: boolean
  }
  type ModeOption = keyof ModeSettings
}
