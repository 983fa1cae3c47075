import { spell } from '../../spells.ts'

export const spell_zhiliaozhichu: CardFile = {
  kind: {
    ...spell,
    stoneact: 1,
    filterTarget: (_card, player, target) =>
      target.isMin() && target.side === player.side && (!target.hasSkill('chaofeng') || target.isDamaged()),
    content: [
      ({ target }) => {
        if (target.isDamaged()) target.recover(target.maxHp - target.hp)
        target.addSkill('chaofeng')
        game.log(target, '获得了嘲讽')
        target.popup('嘲讽')
      },
    ],
    ai: { order: 2, result: { target: (_player, target) => target.maxHp - target.hp } },
  },
  texts: { spell_zhiliaozhichu: '治疗之触', spell_zhiliaozhichu_info: '令一名友方随从回复所有体力并获得嘲讽' },
}
