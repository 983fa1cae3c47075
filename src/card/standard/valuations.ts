/** No cards of the pile: with them the computer values an effect as if it were a card. */
const worth = (target: number, tag: Record<string, number>): CardKind => ({ ai: { result: { target }, tag } })

export const valuations: Record<string, CardKind> = {
  damage: worth(-1.5, { damage: 1 }),
  recover: worth(1.5, { recover: 1 }),
  firedamage: worth(-1.5, { damage: 1, fireDamage: 1, natureDamage: 1 }),
  thunderdamage: worth(-1.5, { damage: 1, thunderDamage: 1, natureDamage: 1 }),
  respondShan: worth(-1.5, { respond: 1, respondShan: 1, damage: 1 }),
}
