export const guohuai: Character = {
  entry: ['male', 'wei', 4, ['jingce']],
  intro:
    '字伯济，太原阳曲人。夏侯渊战死后收拢散卒，推张郃为主将，稳住军心。此后镇守关右三十余年，料敌精准，屡次挫败诸葛亮与姜维的北伐，官至车骑将军。',
  skills: {
    jingce: {
      audio: 2,
      trigger: { player: 'phaseUseEnd' },
      frequent: true,
      filter: (_event, player) => player.countUsed() >= player.hp,
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: { guohuai: '郭淮', jingce: '精策', jingce_info: '出牌阶段结束时，若你本回合使用的牌数不小于你的体力值，你可以摸两张牌。' },
}
