import { spell } from '../../spells.ts'

export const spell_heianqiyue: CardFile = {
  kind: {
    ...spell,
    career: 'warlock',
    stoneact: 4,
    notarget: true,
    content: [
      ({ player }) => player.slay(player.getFellow(true).randomGets(1)),
      ({ player }) => player.slay(player.getFellow(true).randomGets(1)),
      ({ player }) => player.randomDiscard(2, 'h'),
    ],
    ai: { order: 7, value: 5, useful: 5, result: { player: (player) => (player.getEnemy().countFellow() >= 2 ? 1 : 0) } },
  },
  texts: { spell_heianqiyue: '黑暗契约', spell_heianqiyue_info: '令两名随机敌方随从死亡，然后你随机弃置两张手牌' },
}
