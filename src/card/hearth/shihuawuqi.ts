import { selfTargetCard } from '../self.ts'

/** An unused card. It has no rules text, so that it is never chosen as a random card. */
export const shihuawuqi: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'basic',
    fullskin: true,
    usable: 1,
    content: [
      ({ target }) => {
        target.addTempSkill('shihuawuqi')
        const attack = !target.countCards('h', 'sha') && get.cardPile('sha')
        if (attack) target.gain(attack, 'gain2')
      },
    ],
    ai: { order: 8, value: 4, useful: 2, result: { target: (_player, target) => (target.countCards('h', 'sha') ? 0 : 1) } },
  },
  skills: { shihuawuqi: { mod: { attackFrom: (_from, _to, distance) => distance - 1 } } },
  texts: { shihuawuqi: '石化武器' },
}
