export const liubiao: Character = {
  entry: ['male', 'qun', 3, ['zongshi', 'zishou']],
  intro:
    '字景升，山阳高平人，汉室宗亲，名列“八俊”。单骑入荆州，据地数千里，带甲十余万，保境安民，兴学养士。然而只求自守，坐观天下之变，死后荆州不战而降。',
  skills: {
    zongshi: { mod: { maxHandcard: (_player, limit) => limit + game.countGroup() } },
    zishou: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      filter: ({ finished }) => !finished,
      check: (_event, player) => player.countCards('h') <= player.maxHp || player.skipList.includes('phaseUse'),
      content: [
        ({ player, trigger }) => {
          trigger.num += game.countGroup()
          player.addTempSkill('zishou2')
        },
      ],
      ai: { threaten: 1.5 },
    },
    zishou2: { mod: { playerEnabled: (_card, player, target) => (target === player ? undefined : false) } },
  },
  texts: {
    liubiao: '刘表',
    zongshi: '宗室',
    zongshi_info: '锁定技，你的手牌上限+X（X为现存势力数）。',
    zishou: '自守',
    zishou_info: '摸牌阶段，你可以多摸X张牌（X为现存势力数），若如此做，本回合你不能对其他角色使用牌。',
  },
}
