/** Differences between the stone duel and its older version in `hearthstone/`. */
import { isStoneCard } from './catalogue.ts'

declare global {
  interface Lib {
    duelVariant: DuelVariant
  }
}

export interface DuelVariant {
  /** Whether a deck can contain this card. */
  fitsDeck(name: string): boolean
  /** Makes a node show its description. With `byTap`, a short press is enough. */
  explain(node: HTMLDivElement | Button, byTap?: boolean): void
  /** Returns the page layout, which decides whether extra action points are shown. */
  layout(): string
  /** Removes the opening hand before a redraw. */
  dropHand(leader: Player): void
  /** Whether leaders are chosen in a large dialog, which also ends the loading screen. */
  usesLargeDialog: boolean
}

const duelVariant: DuelVariant = {
  fitsDeck: isStoneCard,
  explain: (node, byTap) => lib.setIntro(node, undefined, byTap),
  layout: () => game.layout,
  dropHand: (leader) => void leader.lose(leader.getCards('h')).quiet(),
  usesLargeDialog: true,
}

export default { duelVariant } satisfies Partial<ModeModule>
