export const old_madai: Character = {
  entry: ['male', 'shu', 4, ['mashu', 'oldqianxi']],
  skills: {
    oldqianxi: {
      trigger: { source: 'damageBefore' },
      filter: ({ player: hurt, card }, player) => card?.name === 'sha' && get.distance(player, hurt) <= 1,
      logTarget: 'player',
      check: ({ player: hurt }, player) => {
        const attitude = get.attitude(player, hurt)
        const lost = hurt.maxHp - hurt.hp
        const cheap = !lost || (lost === 1 && (hurt.maxHp <= 3 || hurt.hasSkillTag('maixie')))
        return cheap ? attitude < 0 : attitude > 0
      },
      content: [
        ({ player }) => player.judge((card) => (get.suit(card) === 'heart' ? -1 : 1)),
        ({ trigger, result }) => {
          if (result.judge <= 0) return
          trigger.cancel()
          trigger.player.loseMaxHp(true)
        },
      ],
    },
  },
  texts: {
    old_madai: '旧马岱',
    oldqianxi: '潜袭',
    oldqianxi_info: '当你使用【杀】对距离1以内的角色造成伤害时，你可以进行一次判定，若结果不为红桃，你防止此伤害，然后其减1点体力上限。',
  },
}
