export const stone_shalinxingzhe: Character = {
  entry: ['male', 'qun', 4, ['shaman_anhun'], ['minskin', 'stone'], [4, 2, 'shaman']],
  skills: {
    shaman_anhun: {
      unique: true,
      trigger: { global: 'dieAfter' },
      forced: true,
      logTarget: (_event, player) => player.getLeader(),
      filter: (event, player) => event.player.side === player.side,
      content: [({ player }) => player.getLeader().drawDeck()],
    },
  },
  texts: {
    stone_shalinxingzhe: '砂鳞行者',
    shaman_anhun: '暗魂',
    shaman_anhun_info: '每当一名其他友方角色死亡，己方主将从牌库中获得一张牌',
  },
}
