/** The records of the screen: dialogs, their buttons, the controls, and the nodes that `ui` holds. */
declare global {
  interface Button extends Omit<HTMLDivElement, Replaced> {
    /** The item that it stands for. */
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
    /** The number under which guests and replays find it. */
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
    /** The hand of the local seat, and its backdrop. */
    me: HTMLDivElement
    mebg: HTMLDivElement
    /** The draw pile, its first card on top; the discard pile; the cards that are set aside. */
    cardPile: HTMLDivElement
    discardPile: HTMLDivElement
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
