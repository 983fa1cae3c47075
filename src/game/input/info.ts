/** Where the information of a node comes from when somebody asks for it. */
import { define } from '../define.ts'

declare global {
  interface Moves {
    /** Fills the information popup in place of the built-in content. */
    _customintro?: any
  }
}

const info = {
  setIntro(node: Div, content?: any): void {
    if (content) node._customintro = content
  },
}
define(lib, info)

type Info = typeof info
declare global {
  interface Lib extends Info {}
}
