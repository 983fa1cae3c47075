export const hs_huolituteng: Character = {
  entry: ['male', 'wei', 3, ['hllingxi']],
  skills: {
    hllingxi: {
      enable: 'phaseUse',
      group: 'hllingxi_end',
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.isDamaged() && seat.countCards('he') >= 2),
      filterTarget: (_card, player, target) => target !== player && target.isDamaged() && target.countCards('he') >= 2,
      content: [
        ({ target }) => {
          target.chooseToDiscard('he', 2, true)
          target.recover()
        },
      ],
      subSkill: {
        end: {
          trigger: { player: 'phaseEnd' },
          frequent: true,
          filter: (_event, player) => player.isDamaged(),
          content: [({ player }) => player.recover()],
        },
      },
      ai: {
        order: 6,
        result: {
          target: (_player, target) => {
            const held = target.countCards('he')
            if (target.hasSkillTag('maixie_hp')) return held >= 3 || target.hp === 1 ? 1 : 0
            if (held >= 4) return target.hp <= 2 ? 1 : 0
            if (held === 3) return target.hp === 1 ? 1 : target.hp >= 4 ? -1 : 0
            return target.hp === 1 ? 0 : -1
          },
        },
      },
    },
  },
  texts: {
    hs_huolituteng: '活力图腾',
    hllingxi: '灵息',
    hllingxi_info: '出牌阶段，你可以令一名已受伤的其他角色弃置两张牌并回复1点体力；结束阶段，你可以回复1点体力。',
  },
}
