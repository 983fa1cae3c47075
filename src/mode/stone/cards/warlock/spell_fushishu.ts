import { diesAfterTurn } from '../../triggers.ts'
import { removalResult, spell } from '../../spells.ts'

export const spell_fushishu: CardFile = {
  kind: {
    ...spell,
    career: 'warlock',
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && !target.hasSkill('warlock_fushishu'),
    content: [({ target }) => target.addSkill('warlock_fushishu')],
    ai: { order: 7.5, value: 5, useful: 5, result: removalResult },
  },
  skills: {
    warlock_fushishu: { ...diesAfterTurn, mark: true, intro: { content: '回合结束后，你死亡' }, ai: { threaten: 0.1 } },
  },
  texts: {
    spell_fushishu: '腐蚀术',
    spell_fushishu_info: '令一名随从在其下个回合结束后死亡',
    warlock_fushishu: '腐蚀',
    warlock_fushishu_info: '回合结束后，你死亡',
  },
}
