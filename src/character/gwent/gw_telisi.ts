export const gw_telisi: Character = {
  entry: ['female', 'wei', 3, ['huandie']],
  intro: '栗红色头发的年轻女术士，曾任泰莫利亚的王室顾问，能把漫天箭雨化作蝴蝶。',
  skills: {
    huandie: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) =>
          player
            .chooseTarget(get.prompt('huandie'), [0, Infinity], lib.filter.notMe)
            .set('ai', (target) => get.attitude(_status.event.player, target))
            .orEnd(),
        ({ event, player, result: { targets = [] } }) => {
          // The AI does not use the skill without other targets.
          if (!targets.length && !event.isMine()) return
          const seats = [player, ...targets.sortBySeat(player)]
          player.logSkill('huandie', seats)
          game.asyncDrawAuto(seats, (seat) => (seat === player ? 1 : 2))
          player.addTempSkill('huandie_discard')
        },
      ],
      subSkill: {
        discard: {
          trigger: { player: 'phaseEnd' },
          forced: true,
          $findFullHands: (player: Player): Player[] => game.filterPlayer((seat) => seat.countCards('h') > seat.hp).sortBySeat(player),
          filter: (_event, player) => lib.skill.huandie_discard.$findFullHands(player).length > 0,
          logTarget: (_event, player) => lib.skill.huandie_discard.$findFullHands(player),
          content: [
            ({ player }) => {
              for (const seat of lib.skill.huandie_discard.$findFullHands(player) as Player[]) seat.chooseToDiscard(2, true)
            },
          ],
        },
      },
    },
  },
  texts: {
    gw_telisi: '特莉斯',
    huandie: '幻蝶',
    huandie_info:
      '准备阶段，你可以摸一张牌，并令任意名其他角色各摸两张牌；若如此做，本回合的结束阶段，手牌数大于体力值的角色各弃置两张手牌。',
  },
}
