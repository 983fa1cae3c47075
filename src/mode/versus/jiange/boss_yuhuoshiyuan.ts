export const boss_yuhuoshiyuan: Character = {
  entry: ['male', 'shu', 4, ['boss_yuhuojg', 'boss_qiwu', 'boss_tianyujg'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_yuhuojg: {
      audio: true,
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [({ trigger }) => trigger.cancel()],
      ai: { nofire: true, effect: { target: (card) => (get.tag(card, 'fireDamage') ? 0 : undefined) } },
    },
    boss_qiwu: {
      audio: true,
      trigger: { player: 'useCard' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat.isFriendOf(player) && seat.isDamaged()),
      filter: ({ card }) => get.suit(card) === 'club',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const { card, targets } = _status.event.getTrigger()
              // The `tao` heals this player anyway, so the AI prefers other targets.
              if (target === player && card.name === 'tao' && targets.includes(player) && player.hp === player.maxHp - 1) return 0.5
              return get.attitude(player, target) + (target.hp === 1 ? 3 : target.hp === 2 ? 1 : 0)
            },
          }),
        ({ target }) => target.recover(),
      ],
      ai: { expose: 0.3, threaten: 1.5 },
    },
    boss_tianyujg: {
      audio: true,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat.isEnemyOf(player) && !seat.isLinked()),
      content: [
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat.isEnemyOf(player) && !seat.isLinked()).sortBySeat(player)
          player.line(targets, 'green')
          for (const target of targets) target.link()
        },
      ],
    },
  },
  texts: {
    boss_yuhuoshiyuan: '浴火士元',
    boss_yuhuojg: '浴火',
    boss_yuhuojg_info: '锁定技，每当你受到火焰伤害时，防止此伤害',
    boss_qiwu: '栖梧',
    boss_qiwu_info: '每当你使用一张梅花牌，你可以令一名友方角色回复一点体力',
    boss_tianyujg: '天狱',
    boss_tianyujg_info: '锁定技，结束阶段，你令所有未横置的敌方角色横置',
  },
}
