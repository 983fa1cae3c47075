import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_xiaoshi: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    stoneact: 2,
    content: [
      ({ target }) => target.gain(target.getCards('e'), 'gain2'),
      ({ player, target }) => {
        const surplus = target.countCards('h') - player.countCards('h')
        if (surplus > 0) target.randomDiscard(surplus, 'h')
      },
    ],
    ai: {
      order: 1,
      value: 1,
      useful: 1,
      result: { target: (player, target) => (target.countCards('he') >= player.countCards('h') ? -1 : 0) },
    },
  },
  texts: { spell_xiaoshi: '消失', spell_xiaoshi_info: '令敌方主将收回装备区内的所有牌，然后随机弃置手牌，直到手牌数不多于你' },
}
