export const boss_huangyueying: Character = {
  entry: ['female', 'shen', 4, ['boss_gongshen', 'boss_jizhi', 'qicai', 'boss_guiyin'], ['shu', 'boss', 'bossallowed'], 'wei'],
  skills: {
    boss_gongshen: {
      unique: true,
      trigger: { global: 'gameDrawAfter' },
      forced: true,
      content: [
        ({ player }) => {
          for (const seat of game.players) if (seat !== player) seat.forcemin = true
        },
      ],
      mod: { targetEnabled: (card, player, target) => (get.type(card) === 'delay' && player !== target ? false : undefined) },
    },
    boss_jizhi: {
      unique: true,
      trigger: { player: 'useCard' },
      frequent: true,
      filter: ({ card, cards }) => get.type(card) !== 'basic' && cards?.[0] === card,
      content: [({ player }) => player.gain(get.topCards(1), 'gain2')],
      ai: { threaten: 1.4, noautowuxie: true },
    },
    boss_guiyin: {
      mod: { targetEnabled: (_card, player, target) => (_status.currentPhase === player && target.hp < player.hp ? false : undefined) },
    },
  },
  texts: {
    boss_huangyueying: '奇智女杰',
    boss_gongshen: '工神',
    boss_gongshen_info: '锁定技，其他角色没有装备区；你不能成为其他角色的延时锦囊牌的目标。',
    boss_jizhi: '集智',
    boss_jizhi_info: '每当你使用一张非转化的非基本牌，你可以展示并获得牌堆顶的牌。',
    boss_guiyin: '归隐',
    boss_guiyin_info: '锁定技，体力值大于你的角色不能于其回合内对你使用牌。',
  },
}

export default { boss: { boss_huangyueying: { chongzheng: 12 } } }
