export const gw_haluo: Character = {
  entry: ['male', 'qun', 4, ['nuhou']],
  skills: {
    nuhou: {
      trigger: { player: 'damageEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player
            .chooseToDiscard('he', get.prompt2('nuhou'))
            .set('ai', (card) => 8 - get.useful(card))
            .set('logSkill', 'nuhou')
            .orEnd(),
        ({ event, player }) => {
          event.target = player.pickEnemies()[0]
          event.target?.damage()
        },
        ({ target }) => target?.randomDiscard(),
      ],
      ai: {
        threaten: 0.8,
        maixie: true,
        maixie_hp: true,
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            const damage = get.tag(card, 'damage')
            if (!damage) return
            if (player.hasSkillTag('jueqing', false, target) || !target.countCards('he')) return [1, -2]
            if (target.hasFriend() && target.countCards('he') > 1 && target.hp >= 2) return [1, damage / 2]
          },
        },
      },
    },
  },
  texts: {
    gw_haluo: '哈洛',
    nuhou: '怒吼',
    nuhou_info: '当你受到伤害后，你可以弃置一张牌，对一名随机敌人造成1点伤害，然后其随机弃置一张牌。',
  },
}
