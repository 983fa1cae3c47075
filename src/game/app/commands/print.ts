/** Lines for the developer console. They wait until its page is open. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    toprint?: unknown[][]
  }
}

const printing = {
  print(...items: unknown[]): void {
    ;(_status.toprint ??= []).push(items)
  },
}
define(game, printing)

type Printing = typeof printing
declare global {
  interface Game extends Printing {}
}
