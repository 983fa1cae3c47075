export const gz_mifuren: Character = {
  entry: ['female', 'shu', 3, ['gzguixiu', 'gzcunsi']],
  skills: {
    gzguixiu: {
      init2: (player) => {
        if (player.isDead() || _status.overing) return
        player.logSkill('guixiu')
        player.draw(2)
      },
      onremove: (player) => {
        if (_status.video || !player.isDamaged() || player.isDead()) return
        player.logSkill('guixiu')
        player.recover()
      },
    },
    gzcunsi: {
      unique: true,
      forceunique: true,
      skillAnimation: true,
      derivation: 'gzyongjue',
      enable: 'phaseUse',
      filter: (_event, player) => player.checkMainSkill('gzcunsi', false) || player.checkViceSkill('gzcunsi', false),
      filterTarget: true,
      content: [
        ({ player }) => player.removeCharacter!(player.checkMainSkill('gzcunsi', false) ? 0 : 1),
        ({ player, target }) => {
          target.addSkill('gzyongjue')
          if (target !== player) target.draw(2)
        },
      ],
      ai: {
        order: 9,
        result: {
          player: (player, target) => {
            if (!player.isDamaged() || !target?.isFriendOf(player)) return 0
            const gains = { kanpo: 0.5, liegong: 0.5, tieji: 0.5, gzrende: 1.2, longdan: 1.2, paoxiao: 1.2, zhangwu: 1.5 }
            return Object.entries(gains).reduce(
              (sum, [skill, gain]) => sum + (target.hasSkill(skill) ? gain : 0),
              target === player ? 1 : 1.5,
            )
          },
        },
      },
    },
    gzyongjue: {
      trigger: { global: 'useCardAfter' },
      filter: ({ $opensFor, cards }, player) => $opensFor?.includes(player) && get.spent(cards).length > 0,
      content: [({ player, trigger }) => player.gain(get.spent(trigger.cards), 'gain2')],
      mark: true,
      intro: { content: () => lib.translate.gzyongjue_info },
      group: 'gzyongjue_count',
      global: 'gzyongjue_ai',
      subSkill: {
        count: {
          trigger: { global: 'useCard' },
          silent: true,
          filter: ({ card, cards, addCount, player: user }, player) =>
            card.name === 'sha' && cards.length > 0 && addCount !== false && user.isFriendOf(player) && user.countUsed() === 1,
          content: [({ player, trigger }) => (trigger.$opensFor ??= []).push(player)],
        },
        ai: {
          ai: { presha: true, skillTagFilter: (player) => game.hasPlayer((seat) => seat.isFriendOf(player) && seat.hasSkill('gzyongjue')) },
        },
      },
    },
  },
  texts: {
    gz_mifuren: '糜夫人',
    gzguixiu: '闺秀',
    gzguixiu_info: '当你明置此武将牌时，你摸两张牌；当你移除此武将牌时，你回复1点体力。',
    gzcunsi: '存嗣',
    gzcunsi_info: '出牌阶段，你可以移除此武将牌并选择一名角色，令其获得技能【勇决】；若该角色不是你，其摸两张牌。',
    gzyongjue: '勇决',
    gzyongjue_info: '与你势力相同的角色于其回合内使用的第一张牌若为【杀】，此牌结算结束后，你可以获得之。',
  },
}
