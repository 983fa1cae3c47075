export const boss_pangtong: Character = {
  entry: ['male', 'shen', 4, ['boss_tianyu', 'qiwu', 'niepan', 'boss_yuhuo'], ['shu', 'boss', 'bossallowed'], 'zhu'],
  skills: {
    boss_tianyu: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.isLinked() || game.hasPlayer((seat) => seat !== player && !seat.isLinked()),
      content: [
        ({ player }) => {
          const targets = get.players(player).filter((seat) => seat !== player && !seat.isLinked())
          player.link(false)
          player.line(targets, 'green')
          for (const target of targets) target.link()
        },
      ],
    },
    qiwu: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }, player) => get.suit(card) === 'club' && player.isDamaged(),
      content: [({ player }) => player.recover()],
    },
    boss_yuhuo: {
      unique: true,
      derivation: ['shenwei', 'zhuyu'],
      trigger: { player: 'niepanAfter' },
      forced: true,
      content: [
        ({ player }) => {
          player.addSkill(['kanpo', 'shenwei', 'zhuyu'])
          game.endAlternation?.(player)
        },
      ],
    },
  },
  texts: {
    boss_pangtong: '涅槃凤雏',
    boss_tianyu: '天狱',
    boss_tianyu_info: '锁定技，结束阶段，你重置你的武将牌，并横置所有其他角色。',
    qiwu: '栖梧',
    qiwu_info: '锁定技，每当你使用一张梅花牌，你回复1点体力。',
    boss_yuhuo: '浴火',
    boss_yuhuo_info: '觉醒技，你发动【涅槃】后，获得【看破】、【神威】和【朱羽】。',
  },
}

export default { boss: { boss_pangtong: { loopType: 2, chongzheng: 12 } } }
