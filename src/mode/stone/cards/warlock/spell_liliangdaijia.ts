import { diesAfterTurn } from '../../triggers.ts'
import { targetsOwnMinion, spell } from '../../spells.ts'

export const spell_liliangdaijia: CardFile = {
  kind: {
    ...spell,
    ...targetsOwnMinion,
    career: 'warlock',
    stoneact: 1,
    content: [
      ({ target }) => {
        target.draw(4)
        target.resize(5)
        target.addSkill('stone_zibao')
      },
    ],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: {
        target: (_player, target) => (target.hasSkill('warlock_yongsheng') ? 2 : target.hp === 1 && target.countCards('h') <= 2 ? 1 : 0),
      },
    },
  },
  skills: {
    stone_zibao: diesAfterTurn,
  },
  texts: {
    spell_liliangdaijia: '力量代价',
    spell_liliangdaijia_info: '令一名友方随从摸四张牌，体力和体力上限变为5，其在下个回合结束后死亡',
    stone_zibao: '自爆',
    stone_zibao_info: '回合结束后，你死亡',
  },
}
