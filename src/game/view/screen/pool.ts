/** A cache of nodes that are slow to build. */
import { define } from '../../base/define.ts'

const cache: Record<string, Node> = {}

const pool = {
  /** Stores a node under a key. With only a key, returns the stored node. */
  recycle(node: Node | string, key?: string): Node | undefined {
    if (typeof node === 'string') return cache[node]
    cache[key!] = node
  },
}
define(ui, pool)

declare global {
  interface Ui extends Of<typeof pool> {}
}
