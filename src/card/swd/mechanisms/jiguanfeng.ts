import { mechanismCard } from '../../mechanism.ts'

export const jiguanfeng: CardFile = {
  kind: {
    ...mechanismCard,
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ target }) => target.chooseToRespond({ name: 'shan' }).set('autochoose', lib.filter.autoRespondShan),
      ({ target, result }) => {
        if (result.bool) return
        if (!target.hasSkill('fengyin')) target.addTempSkill('fengyin', { player: 'phaseBegin' })
        target.damage()
      },
    ],
    ai: { value: 6.5, useful: 3, order: 9, result: { target: -2 }, tag: { respond: 1, respondShan: 1 } },
  },
  texts: {
    jiguanfeng: '机关蜂',
    jiguanfeng_info: '出牌阶段，对一名其他角色使用。其须打出一张【闪】，否则其非锁定技失效直到其下一回合开始，并受到1点伤害。',
  },
}
