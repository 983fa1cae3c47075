export const stone_qiezei: Character = {
  entry: ['male', 'qun', 2, ['rogue_touqie'], ['minskin', 'stone'], [2, 2, 'rogue']],
  skills: {
    rogue_touqie: {
      unique: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      content: [({ player }) => player.getLeader().drawDeck()],
    },
  },
  texts: { stone_qiezei: '窃贼', rogue_touqie: '偷窃', rogue_touqie_info: '每当你造成伤害，己方主将从牌库中获得一张牌' },
}
