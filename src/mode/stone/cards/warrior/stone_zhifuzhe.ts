export const stone_zhifuzhe: Character = {
  entry: ['male', 'qun', 2, ['warrior_zhifu'], ['minskin', 'stone'], [3, 1, 'warrior']],
  skills: {
    warrior_zhifu: {
      unique: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [({ player }) => player.strike(player.getEnemy())],
    },
  },
  texts: { stone_zhifuzhe: '掷斧者', warrior_zhifu: '掷斧', warrior_zhifu_info: '每当你受到伤害，对敌方主将造成一点伤害' },
}
