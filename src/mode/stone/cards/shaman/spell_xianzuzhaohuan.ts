import { allTargetsAtOnce, spell } from '../../spells.ts'

export const spell_xianzuzhaohuan: CardFile = {
  kind: {
    ...spell,
    ...allTargetsAtOnce,
    career: 'shaman',
    stoneact: 2,
    filterTarget: (_card, _player, target) => !target.isMin(),
    content: [({ player, targets }) => player.oneByOne(targets, (leader) => leader.summonFrom(leader.heldMinions()))],
    ai: {
      order: 9,
      value: 5,
      useful: 5,
      result: {
        player: (player) => {
          const held = player.heldMinions()
          const cost = held.reduce((sum, { name }) => sum + lib.card[name].stoneact!, 0)
          return held.length && (player.getEnemy().countCards('h') <= 1 || cost >= 3 * held.length) ? 1 : 0
        },
      },
    },
  },
  texts: { spell_xianzuzhaohuan: '先祖召唤', spell_xianzuzhaohuan_info: '双方主将各将手牌中的一张随机随从牌置入战场' },
}
