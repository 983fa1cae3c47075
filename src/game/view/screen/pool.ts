/** Nodes that take long to build are kept for the next time. */
import { define } from '../../base/define.ts'

const kept: Record<string, Node> = {}

const keeping = {
  /** Keeps a node under a name, or gives back the one that is kept there. */
  recycle(node: Node | string, key?: string): Node | undefined {
    if (typeof node === 'string') return kept[node]
    kept[key!] = node
  },
}
define(ui, keeping)

declare global {
  interface Ui extends Of<typeof keeping> {}
}
