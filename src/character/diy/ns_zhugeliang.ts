export const ns_zhugeliang: Character = {
  entry: ['male', 'shu', 3, ['nsguanxing', 'kongcheng', 'nsyunxing']],
  title: '#p玩家设计·星落秋风',
  skills: {
    nsguanxing: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.hp > 0,
      content: [({ player }) => player.stargaze(game.countPlayer(), player.hp)],
      ai: { guanxing: true },
    },
    nsyunxing: {
      trigger: { global: 'dieAfter' },
      forced: true,
      filter: (event) => ['wei', 'shu', 'wu', 'qun'].includes(event.player.group),
      content: [
        ({ event, player, trigger }) => {
          const { group } = trigger.player
          if (group === 'wei') return player.draw()
          if (group === 'shu') player.loseHp()
          else if (group === 'wu') player.recover()
          else {
            game.endPlayPhase()
            // Skips the remaining phases, but not the triggers at the end of the turn.
            const turn = event.getParent('phase')
            if (turn.name === 'phase') turn.finish()
          }
          event.finish()
        },
        ({ player }) =>
          player.askTarget({
            among: game.filterPlayer((seat) => seat.countCards('h')),
            ai: (target, player) => (target.hasSkillTag('noh') ? 0 : -get.attitude(player, target)),
            prompt: '弃置一名角色的一张手牌',
            forced: true,
            skill: false,
          }),
        ({ player, target }) => {
          player.line(target, 'green')
          player.discardPlayerCard(target, 'h', true)
        },
      ],
      group: 'nsyunxing_self',
      subSkill: {
        self: {
          trigger: { player: 'dieBegin' },
          direct: true,
          content: [
            ({ player }) =>
              player.askTarget({
                skill: 'nsyunxing',
                prompt2: '令一名其他角色翻面',
                filter: lib.filter.notMe,
                ai: (target, player) => {
                  const attitude = get.attitude(player, target)
                  return !target.isTurnedOver() ? -attitude : attitude > 2 ? 2 * attitude : attitude
                },
              }),
            ({ target }) => target.turnOver(),
          ],
        },
      },
    },
  },
  texts: {
    ns_zhugeliang: '诸葛亮',
    nsguanxing: '观星',
    nsguanxing_info:
      '锁定技，准备阶段，你观看牌堆顶的X张牌（X为存活角色数），并可以移动其中至多Y张（Y为你的体力值）：改变其位置，或置于牌堆底。',
    nsyunxing: '陨星',
    nsyunxing_info:
      '锁定技，当一名角色死亡后，若其势力为：魏，你摸一张牌并弃置一名角色的一张手牌；蜀，你失去1点体力；吴，你回复1点体力；群，当前回合结束。当你死亡时，你可以令一名其他角色翻面。',
  },
}
