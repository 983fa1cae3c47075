export const sp_machao: Character = {
  entry: ['male', 'qun', 4, ['zhuiji', 'cihuai']],
  skills: {
    zhuiji: { mod: { globalFrom: (from, to) => (to.hp < from.hp ? -Infinity : undefined) } },
    cihuai: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => player.canUse('sha', seat)),
      filter: (_event, player) => !player.countCards('h', 'sha'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ player, target }) => {
          player.showHandcards()
          player.useCard({ name: 'sha' }, target)
        },
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    sp_machao: 'sp马超',
    zhuiji: '追击',
    zhuiji_info: '锁定技，你与体力值小于你的角色的距离视为1。',
    cihuai: '刺槐',
    cihuai_info: '出牌阶段开始时，若你的手牌中没有【杀】，你可以展示所有手牌，视为使用一张【杀】（计入次数）。',
  },
}
