/** Prints to the developer console. Output is stored until the console has been built. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    toprint?: unknown[][]
  }
}

const printMethods = {
  print(...items: unknown[]): void {
    ;(_status.toprint ??= []).push(items)
  },
}
define(game, printMethods)

declare global {
  interface Game extends Of<typeof printMethods> {}
}
