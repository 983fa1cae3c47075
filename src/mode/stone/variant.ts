/** The small things that the older form of the duel (`hearthstone/`) does in its own way. */
import { isStoneCard } from './catalogue.ts'

declare global {
  interface Lib {
    duelVariant: DuelVariant
  }
}

export interface DuelVariant {
  /** Whether a deck may hold the card of this name. */
  fitsDeck(name: string): boolean
  /** Lets the person ask what a node is; `byTap` for one that has no other use for a press. */
  explain(node: HTMLDivElement | Button, byTap?: boolean): void
  /** The layout for which the pips are drawn. */
  layout(): string
  /** Takes away the opening hand that a leader replaces. */
  dropHand(leader: Player): void
  /** Whether the choice of leaders ends the loading, and has the table's room to itself. */
  stagesChoice: boolean
}

const manners: DuelVariant = {
  fitsDeck: isStoneCard,
  explain: (node, byTap) => lib.setIntro(node, undefined, byTap),
  layout: () => game.layout,
  dropHand: (leader) => void leader.lose(leader.getCards('h')).quiet(),
  stagesChoice: true,
}

export default { duelVariant: manners } satisfies Partial<ModeModule>
