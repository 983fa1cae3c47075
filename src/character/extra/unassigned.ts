/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    wuqian: {
      audio: 2,
      enable: 'phaseUse',
      derivation: 'wushuang',
      filter: (_event, player) => player.storage.baonu >= 2 && !player.hasSkill('wushuang'),
      content: [
        ({ player }) => {
          player.storage.baonu -= 2
          player.addTempSkill('wushuang')
        },
      ],
      ai: {
        order: 5,
        result: {
          player: (player) => {
            if (!player.storage.shenfen) return 0
            const hasTargetWithDodge = (card: Card): boolean =>
              game.hasPlayer((seat) => player.canUse(card, seat) && get.effect(seat, card, player, player) > 0 && seat.hasShan())
            return player.getCards('h', 'sha').some(hasTargetWithDodge) ? 1 : 0
          },
        },
      },
    },
  },
  translate: {
    wuqian: '无前',
    wuqian_info: '出牌阶段，若你没有【无双】，你可以移去两枚“暴怒”标记，直到回合结束，你拥有技能【无双】。',
  },
} satisfies Partial<CharacterPack>
