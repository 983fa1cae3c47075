import { targetsCaster, spell } from '../../spells.ts'

export const spell_jipao: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'rogue',
    stoneact: 3,
    enable: (_card, player) => !player.isMin(),
    content: [({ player }) => player.drawDeck(4)],
    ai: { order: 1, value: 3, useful: 3, result: { player: 1 } },
  },
  texts: { spell_jipao: '疾跑', spell_jipao_info: '从牌库中获得四张牌' },
}
