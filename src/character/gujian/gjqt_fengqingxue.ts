export const gjqt_fengqingxue: Character = {
  entry: ['female', 'wu', 3, ['qinglan', 'yuehua', 'swd_wuxie']],
  intro: '来自地界幽都的少女，为寻找失踪的兄长初到人间，看什么都觉得新鲜。她心地明净，厨艺惊人，认定了一个人，便肯用漫长的岁月去等、去找。',
  skills: {
    qinglan: {
      trigger: { global: 'damageBefore' },
      priority: -5,
      direct: true,
      filter: ({ nature }, player) => !!nature && player.countCards('he') > 0,
      /** The maximum value of a card that the AI discards to use the skill. */
      $getMaxPaidValue: ({ player: victim, source, num }: GameEvent, player: Player, card: Card): number => {
        const liked = get.attitude(player, victim) > 0
        if (num > 1 || !source) return liked ? 9 : -Infinity
        if (liked) return victim.hp === 1 ? 8 : source.isHealthy() ? 6 : -Infinity
        return get.attitude(player, source) > 0 && source.isDamaged() && victim.hp > 1 && get.color(card) === 'red' ? 5 : -Infinity
      },
      content: [
        ({ player, trigger }) =>
          player.askDiscard({
            target: trigger.player,
            position: 'he',
            check: (card) => lib.skill.qinglan.$getMaxPaidValue(_status.event.getTrigger(), _status.event.player, card) - get.value(card),
          }),
        ({ trigger }) => {
          trigger.cancel()
          if (!trigger.source?.isIn()) return
          trigger.source.recover()
          trigger.source.draw()
        },
      ],
      ai: { expose: 0.1 },
    },
    yuehua: {
      trigger: { player: ['useCardAfter', 'respondAfter', 'discardAfter'] },
      frequent: true,
      filter: ({ cards }, player) =>
        _status.currentPhase !== player && cards?.some((card) => get.color(card) === 'red' && card.original !== 'j'),
      content: [({ player }) => player.draw()],
      ai: { threaten: 0.7 },
    },
  },
  texts: {
    gjqt_fengqingxue: '风晴雪',
    qinglan: '晴岚',
    qinglan_info: '当一名角色即将受到属性伤害时，你可以弃置一张牌防止此伤害，然后伤害来源回复1点体力并摸一张牌。',
    yuehua: '月华',
    yuehua_info: '当你于回合外使用、打出或弃置红色牌后（判定区里的牌除外），你可以摸一张牌。',
  },
}
