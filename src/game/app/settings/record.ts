/** Types for the options in the menu. */

declare global {
  /** The labels of an option's possible values, by value. */
  type Choices = Record<string, string>

  /** An option in the menu. Without `item`, `clear` or `input`, the option is a switch. */
  interface OptionRecord {
    name: string
    /** The default value of the option. */
    init?: any
    /** The description of the option. The default is "设置" followed by its name. */
    intro?: string | (() => string)
    /** Makes the option a list of choices. A function is called once, when the row is built. */
    item?: Choices | (() => Choices)
    /** The order of the keys in `item`. Needed if the keys are numbers, because JavaScript objects sort numeric keys. */
    order?: string[]
    /** Makes the option a list of pictures, and draws each entry. Returns false for an entry that cannot be selected. */
    visualMenu?(entry: OptionEntry, key: string, label: string, option: OptionRecord): unknown
    /** Fills the bar at the end of a list of pictures. `add` inserts an entry before another one, or before the bar. */
    visualBar?(bar: OptionBar, items: Choices, add: (key: string, before?: Node) => OptionEntry, row: OptionRow): void
    /** Changes the look of an entry in a list of texts. */
    textMenu?(entry: OptionEntry, key: string, label: string, option: OptionRecord): void
    /** Makes the option an action, which has no value. */
    clear?: boolean
    /** With `clear`: shows only a text, without an action. */
    nopointer?: boolean
    /** Makes the option a text field. */
    input?: boolean
    /** Makes the text field read-only. */
    fixed?: boolean
    onblur?(this: HTMLDivElement, event: FocusEvent): void
    /** Makes the option's row a label without a control. */
    range?: unknown
    /** Replaces the default handler, which stores the new value. Return false to undo the change. */
    onclick?(this: OptionRow, value: any, entry?: OptionEntry): unknown
    /** Called after the menu page has stored the option's value. */
    onsave?(this: OptionRow, value: any): void
    /** Called after every change of the option. Set by the menu page. */
    update?(): void
    /** Start page: always visible, not under "更多". */
    frequent?: boolean
    /** Options page: moves the option to the end of its section. */
    unfrequent?: boolean
    /** Start page: whether the mode must restart to apply a change. */
    restart?: boolean | (() => boolean)
    /** Extension page: called when the pack is switched on or off. */
    onswitch?(on: boolean): void
    /** Options page: marks switches for skills that are used automatically, and for skills that must not be combined. */
    type?: 'autoskill' | 'banskill'
    connect?: boolean

    /** The name under which the value is stored. Set by the menu page. */
    _name?: string
    /** The mode or pack of the menu page. Set by the page. */
    mode?: string
  }

  /** Shows or hides the rows of options, depending on the values of other options. */
  interface OptionsUpdate {
    (settings: Record<string, any>, rows: Record<string, OptionRow>): void
  }
  /** The options of a menu page, in the order of their rows, and a function that updates the rows. */
  type Options = Record<string, OptionRecord> & { update?: OptionsUpdate }

  /** The row of an option. The first child is the label. If the option has choices, the last child shows the current one. */
  interface OptionRow extends HTMLDivElement {
    option: OptionRecord
    /** The list of choices. Created when it first opens. */
    list?: HTMLDivElement
  }
  interface OptionEntry extends HTMLDivElement {
    /** The key of the choice. */
    link: string
    update?(): void
  }
  /** The bar with buttons at the end of a list of pictures. Pressing it keeps the list open. */
  interface OptionBar extends HTMLDivElement {
    [state: string]: any
  }

  interface Ui {
    /** The layer with the open list of choices. `noclose` keeps the list open during the current press. */
    popupContainer: HTMLDivElement & { noclose?: boolean }
  }
}

type ValueOf<Option> = Option extends { init: number } ? number : Option extends { item: unknown } | { input: true } ? string : boolean

/** Maps options to the types of their settings. */
export type SettingsOf<AllOptions> = {
  [Key in Exclude<keyof AllOptions, 'update'> as AllOptions[Key] extends { clear: true } ? never : Key]: ValueOf<AllOptions[Key]>
}

declare global {
  /** The settings of a mode. Each mode adds its own. */
  interface ModeSettings {
    cardpilename?: string
    recentCharacter?: string[]
    // Rules of free battles in the chess mode.
    first_less?: boolean
    additional_player?: boolean
  }
  type ModeOption = keyof ModeSettings
}
