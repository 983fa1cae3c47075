export const boss_zhaoyun: Character = {
  entry: ['male', 'shen', 1, ['boss_juejing', 'longhun', 'zhanjiang'], ['shu', 'boss', 'bossallowed'], 'qun'],
  skills: {
    boss_juejing: {
      group: 'boss_juejing2',
      trigger: { player: 'phaseDrawBefore' },
      forced: true,
      content: [({ trigger }) => trigger.cancel()],
      ai: { noh: true },
    },
    boss_juejing2: {
      trigger: { player: 'loseEnd' },
      forced: true,
      filter: (_event, player) => player.countCards('h') < 4,
      content: [({ player }) => player.draw(4 - player.countCards('h'))],
    },
    zhanjiang: {
      trigger: { player: 'phaseBegin' },
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('e', 'qinggang') > 0),
      content: [
        ({ player }) => {
          for (const seat of game.filterPlayer((other) => other !== player && other.countCards('e', 'qinggang') > 0)) {
            player.line(seat, 'green')
            seat.give(seat.getCards('e', 'qinggang'), player)
          }
        },
      ],
    },
  },
  texts: {
    boss_zhaoyun: '高达一号',
    boss_juejing: '绝境',
    boss_juejing_info: '锁定技，你跳过摸牌阶段；你失去牌后，将手牌补至四张。',
    boss_juejing2: '绝境',
    zhanjiang: '斩将',
    zhanjiang_info: '回合开始时，你可以获得其他角色装备区里的【青釭剑】。',
  },
}

export default { boss: { boss_zhaoyun: { chongzheng: 12 } } }
