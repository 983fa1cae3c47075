import { spell } from '../../spells.ts'

export const spell_yongshizhufu: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && target.countCards('h') > 0,
    content: [({ target }) => target.draw(target.countCards('h'))],
    ai: { order: 4, value: 2, useful: 2, result: { target: (_player, target) => Math.max(0, target.countCards('h') - 1) } },
  },
  texts: { spell_yongshizhufu: '勇士祝福', spell_yongshizhufu_info: '令一名随从的手牌数翻倍' },
}
