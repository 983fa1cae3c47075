export const baiwuchang: Character = {
  entry: ['male', 'qun', 3, ['qiangzheng', 'moukui']],
  skills: {
    qiangzheng: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      forced: true,
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) =>
          player.askTarget({
            forced: true,
            prompt: '获得一名角色的一张手牌',
            prompt2: '强征：随机获得，不能取消',
            filter: (_card, player, target) => target !== player && target.countCards('h') > 0,
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => {
          target.give(target.getCards('h').randomGets(1), player)
          game.delay()
        },
      ],
      ai: { threaten: 1.7 },
    },
  },
  texts: {
    baiwuchang: '白无常',
    qiangzheng: '强征',
    qiangzheng_info: '锁定技，结束阶段，你随机获得一名其他角色的一张手牌。',
  },
}
