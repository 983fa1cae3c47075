import { sha } from './sha.ts'

const createValuation = (target: number, tag: Record<string, number>): CardKind => ({ ai: { result: { target }, tag } })

/** These entries are not real cards. They tell the AI the value of effects, for example of one damage. */
export default {
  card: {
    damage: createValuation(-1.5, { damage: 1 }),
    recover: createValuation(1.5, { recover: 1 }),
    firedamage: createValuation(-1.5, { damage: 1, fireDamage: 1, natureDamage: 1 }),
    thunderdamage: createValuation(-1.5, { damage: 1, thunderDamage: 1, natureDamage: 1 }),
    respondShan: createValuation(-1.5, { respond: 1, respondShan: 1, damage: 1 }),
    /** The value of an attack, for AI functions that would call themselves if they evaluated `sha`. */
    shacopy: { ai: { order: 3, basic: { useful: [5, 1], value: [5, 1] }, result: { target: -1.5 }, tag: sha.kind.ai!.tag } },
  },
} satisfies Partial<CardPack>
