import { spell } from '../../spells.ts'

export const spell_shenshengfennu: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 5,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        const drawn = player.getDeckCards!(1)
        const cost = lib.card[drawn[0]?.name]?.stoneact
        player.gain(drawn, 'gain2')
        if (cost) target.damage(cost)
      },
    ],
    ai: { order: 6, value: 2, useful: 2, result: { target: -2 }, tag: { damage: 2 } },
  },
  texts: { spell_shenshengfennu: '神圣愤怒', spell_shenshengfennu_info: '从牌库中获得一张牌，并造成等同于其行动值消耗的伤害' },
}
