export const hs_selajin: Character = {
  entry: ['male', 'shu', 3, ['qianfu', 'shimo']],
  skills: {
    qianfu: {
      unique: true,
      trigger: { player: 'dieBefore' },
      forced: true,
      filter: (_event, player) => !player.hasSkill('qianfu2') && player.maxHp > 0,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.addSkill('qianfu2')
          player.hp = 1
          player.update()
          player.discard(player.getCards('he'))
          player.setAvatar('hs_selajin', 'hs_selajin2')
        },
      ],
      ai: { threaten: 0.8 },
    },
    qianfu2: {
      inherit: 'nocards',
      mark: true,
      marktext: '伏',
      intro: { content: '你防止非火焰伤害，不能使用或打出卡牌，并始终跳过你的回合' },
      group: ['qianfu2_damage', 'qianfu2_phase', 'qianfu2_revive'],
      subSkill: {
        damage: {
          trigger: { player: 'damageBefore' },
          forced: true,
          filter: ({ nature }) => nature !== 'fire',
          content: [({ trigger }) => trigger.cancel()],
          ai: {
            nothunder: true,
            nodamage: true,
            effect: { target: (card) => (get.tag(card, 'damage') && !get.tag(card, 'fireDamage') ? [0, 0] : undefined) },
          },
        },
        phase: {
          trigger: { player: 'phaseBefore' },
          forced: true,
          popup: false,
          filter: ({ finished }) => !finished,
          content: [({ trigger }) => trigger.cancel()],
        },
        revive: {
          trigger: { player: 'recoverAfter' },
          forced: true,
          filter: (_event, player) => player.hp >= 3 || player.isHealthy(),
          content: [
            ({ player }) => {
              player.removeSkill('qianfu2')
              player.draw(3)
              player.setAvatar('hs_selajin', 'hs_selajin')
            },
          ],
        },
      },
    },
    shimo: {
      trigger: { global: 'damageAfter' },
      forced: true,
      filter: (event, player) => event.player !== player && get.distance(player, event.player) <= 1,
      content: [({ player }) => (player.isDamaged() ? player.recover() : player.draw())],
    },
  },
  texts: {
    hs_selajin: '瑟拉金',
    qianfu: '潜伏',
    qianfu_info:
      '锁定技，当你即将死亡时，若你未在潜伏，你改为将体力值调整至1，弃置所有牌并进入潜伏状态：防止非火焰伤害，不能使用或打出牌，跳过你的回合。当你的体力回复至3点或回满时，你解除潜伏并摸三张牌。',
    qianfu2: '潜伏',
    shimo: '尸魔',
    shimo_info: '锁定技，当你距离1以内的其他角色受到伤害后，你回复1点体力；若你未受伤，改为摸一张牌。',
  },
}
