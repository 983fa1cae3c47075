import { sha } from './sha.ts'

const createValuation = (target: number, tag: Record<string, number>): CardKind => ({ ai: { result: { target }, tag } })

/** These are not real cards: the AI uses their values for skills with similar effects. */
export default {
  card: {
    damage: createValuation(-1.5, { damage: 1 }),
    recover: createValuation(1.5, { recover: 1 }),
    firedamage: createValuation(-1.5, { damage: 1, fireDamage: 1, natureDamage: 1 }),
    thunderdamage: createValuation(-1.5, { damage: 1, thunderDamage: 1, natureDamage: 1 }),
    respondShan: createValuation(-1.5, { respond: 1, respondShan: 1, damage: 1 }),
    /** For skills that evaluate an attack before there is a card. */
    shacopy: { ai: { order: 3, basic: { useful: [5, 1], value: [5, 1] }, result: { target: -1.5 }, tag: sha.kind.ai!.tag } },
  },
} satisfies Partial<CardPack>
