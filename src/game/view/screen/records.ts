/** Types of the screen: dialogs, buttons, controls, and the nodes in `ui`. */

declare global {
  interface Button extends Omit<HTMLDivElement, Replaced> {
    /** The item that the button represents. */
    link: any
    node: Record<string, HTMLDivElement>
    exclude(): void
  }
  interface Dialog extends HTMLDivElement {
    contentContainer: HTMLDivElement
    content: HTMLDivElement
    bar1: HTMLDivElement
    bar2: HTMLDivElement
    buttons: Button[]
    static?: boolean
    forcebutton?: boolean
    noopen?: boolean
    /** The id by which guests and replays find the dialog. */
    videoId?: number
    [more: string]: any
  }
  interface Control extends HTMLDivElement {
    custom?: (link: any, entry: HTMLDivElement) => void
    stayleft?: boolean
    _offset?: number
    replaceTransition?: boolean
    skills?: string[]
    str?: string
    [more: string]: any
  }

  interface Ui {
    window: HTMLDivElement
    arena: HTMLDivElement & { setNumber(count: number): void }
    system: HTMLDivElement
    system1: HTMLDivElement
    system2: HTMLDivElement
    gameinfo: HTMLDivElement
    arenalog: HTMLDivElement
    historybar: HTMLDivElement
    sidebar: HTMLDivElement
    sidebar3: HTMLDivElement
    canvas: HTMLCanvasElement
    ctx: CanvasRenderingContext2D
    control: HTMLDivElement
    /** The local player's hand area. */
    me: HTMLDivElement
    /** The background of the hand area. */
    mebg: HTMLDivElement
    /** The draw pile, with its top card first. */
    cardPile: HTMLDivElement
    discardPile: HTMLDivElement
    /** Cards that are set aside, outside the draw pile and the discard pile. */
    special: HTMLDivElement
    dialogs: Dialog[]
    dialog?: Dialog
    controls: Control[]
    confirm?: Control
    skills?: Control
    skills2?: Control
    skills3?: Control
    timer: HTMLDivElement & { set(text: string | number, fraction: number): void; [more: string]: any }
  }
}
export {}
