export const stone_zhifuzhe: Character = {
  entry: ['male', 'qun', 2, ['warrior_zhifu'], ['minskin', 'stone'], [3, 1, 'warrior']],
  skills: {
    warrior_zhifu: {
      unique: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [({ player }) => player.strike(player.getEnemy())],
      ai: {
        effect: {
          /** The AI does not attack if the axe would then kill its own leader. */
          target: (card, player, target) => {
            const { hp, hujia } = target.getEnemy()
            if (get.tag(card, 'damage') && player.side !== target.side && hp + hujia <= 1 && target.hp > 1) return [1, 0, 1, -20]
          },
        },
      },
    },
  },
  texts: { stone_zhifuzhe: '掷斧者', warrior_zhifu: '掷斧', warrior_zhifu_info: '每当你受到伤害，对敌方主将造成一点伤害' },
}
