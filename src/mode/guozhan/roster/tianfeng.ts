export const gz_tianfeng: Character = {
  entry: ['male', 'qun', 3, ['sijian', 'gzsuishi']],
  skills: {
    gzsuishi: {
      audio: 'suishi',
      trigger: { global: 'dying' },
      forced: true,
      priority: 6.5,
      filter: ({ player: dying, reason }, player) => dying !== player && reason?.name === 'damage' && reason.source?.isFriendOf(player),
      content: [({ player }) => player.draw()],
      group: 'gzsuishi2',
    },
    gzsuishi2: {
      audio: 'suishi',
      trigger: { global: 'dieAfter' },
      forced: true,
      filter: (event, player) => event.player.isFriendOf(player),
      check: () => false,
      content: [({ player }) => player.loseHp()],
    },
  },
  texts: {
    gz_tianfeng: '田丰',
    gzsuishi: '随势',
    gzsuishi_info:
      '锁定技，当其他角色因与你势力相同的角色造成的伤害而进入濒死状态时，你摸一张牌；当与你势力相同的其他角色死亡后，你失去1点体力。',
    gzsuishi2: '随势',
  },
}
