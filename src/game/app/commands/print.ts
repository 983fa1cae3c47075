/** Prints to the developer console. Output is stored until the console has been built. */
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
