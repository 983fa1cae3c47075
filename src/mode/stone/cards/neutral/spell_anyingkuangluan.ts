import { diesAfterTurn } from '../../triggers.ts'
import { needsSlot, spell } from '../../spells.ts'

export const spell_anyingkuangluan: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    stoneact: 4,
    filterTarget: (_card, player, target) => target.isMin() && target.side !== player.side && target.countCards('h') <= 1,
    content: [
      ({ player, target }) => {
        player.steal(target)
        target.addSkill('spell_anyingkuangluan_die')
      },
    ],
    ai: { order: 9.5, result: { target: (_player, target) => -target.hp } },
  },
  skills: {
    spell_anyingkuangluan_die: { ...diesAfterTurn, mark: true, intro: { content: '回合结束后死亡' } },
  },
  texts: {
    spell_anyingkuangluan: '暗影狂乱',
    spell_anyingkuangluan_info: '将一名手牌数不超过1的敌方随从吸收为己方随从，其在下个回合结束后死亡',
    spell_anyingkuangluan_die: '暗影狂乱',
    spell_anyingkuangluan_die_info: '回合结束后死亡',
  },
}
