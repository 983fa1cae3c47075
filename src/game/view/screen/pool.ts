/** A cache of nodes that are slow to build. */
import { define } from '../../base/define.ts'

const cachedNodes: Record<string, Node> = {}

const nodeCache = {
  /** Stores a node under a key. With only a key, returns the stored node. */
  recycle(node: Node | string, key?: string): Node | undefined {
    if (typeof node === 'string') return cachedNodes[node]
    cachedNodes[key!] = node
  },
}
define(ui, nodeCache)

declare global {
  interface Ui extends Of<typeof nodeCache> {}
}
