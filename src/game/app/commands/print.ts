/** Prints to the developer console. Until that is built, the output is kept. */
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

declare global {
  interface Game extends Of<typeof printing> {}
}
