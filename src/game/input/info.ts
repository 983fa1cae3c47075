/** What opens when somebody asks for the information of a node. The panels are built by `get.nodeintro`. */
import { define } from '../define.ts'

declare global {
  interface Moves {
    /** Fills the information panel in place of the built-in content. */
    _customintro?: any
    /** Builds what shows while the mouse rests here, after a delay of its own and with a width of its own. */
    _hoverfunc?: (this: any, event: Event) => Dialog | void
    _hoveration?: number
    _hoverwidth?: number
  }
  interface Get {
    nodeintro?(node: Div, short?: boolean, event?: Event): Dialog | undefined
  }
}

const gestures = {
  setIntro(node: Div, content?: any): void {
    if (content) node._customintro = content
  },
  setHover<T extends Div>(node: T, build: (this: any, event: Event) => Dialog | void, delay?: number, width?: number): T {
    return Object.assign(node, { _hoverfunc: build, _hoveration: delay, _hoverwidth: width })
  },
}

const click = {
  hoverplayer(this: Div, event: Event): Dialog | undefined {
    return get.nodeintro?.(this, true, event)
  },
  rightplayer(this: Div, event: Event): false {
    get.nodeintro?.(this, false, event)?.open()
    return false
  },
}
const panels = {
  /** Closes the information panel that is open. */
  closePopped(): void {
    ui.currentpopped?._uiintro?.delete()
    delete ui.currentpopped?._uiintro
    delete ui.currentpopped
  },
}
define(lib, gestures)
define(game, panels)
define(ui.click, click)

type Gestures = typeof gestures
type Clicks = typeof click
type Panels = typeof panels
declare global {
  interface Game extends Panels {}
  interface Ui {
    /** The node whose panel is open. */
    currentpopped?: Div & { _uiintro?: HTMLDivElement }
  }
  interface Lib extends Gestures {}
  interface Click extends Clicks {}
}
