export const boss_yanling: Character = {
  entry: ['male', 'shen', 4, ['boss_huihuo', 'boss_furan'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_huihuo: {
      unique: true,
      global: 'boss_huihuo2',
      mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined) },
      ai: {
        revertsave: true,
        effect: {
          // The death of this spirit damages its enemies, so their AI keeps it alive.
          target: (card, player, target) => {
            const { boss } = game
            if (!boss) return
            if (card.name === 'tiesuo') return player === boss ? 'zeroplayertarget' : 0.5
            if (!get.tag(card, 'damage') && !get.tag(card, 'recover')) return
            const spreads = boss.getEnemies().some((seat) => seat.isLinked()) || (get.tag(card, 'natureDamage') && target.isLinked())
            if (boss.isLinked() && spreads && get.damageEffect(boss, player, boss, 'fire') < 0) return
            if (!target.isDying()) return -0.5
            return player.isEnemyOf(target) && target.hp >= -1 ? [0, 0, 0, 1] : 'zeroplayertarget'
          },
        },
      },
    },
    boss_huihuo2: {
      inherit: 'boss_minbao2',
      unique: true,
      filter: ({ player: dead }, player) => dead.hasSkill('boss_huihuo') && dead.isEnemyOf(player),
      $skill: 'boss_huihuo',
      $damage: 3,
    },
    boss_furan: { unique: true, global: 'boss_furan2' },
    boss_furan2: {
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => type === 'dying' && dying!.hasSkill('boss_furan') && dying!.isEnemyOf(player),
      filterCard: { color: 'red' },
      position: 'he',
      viewAs: { name: 'tao' },
      prompt: '将一张红色牌当桃使用',
      check: (card) => 8 - get.value(card),
      ai: {
        order: 5,
        save: true,
        skillTagFilter: (player) =>
          player.countCards('he', { color: 'red' }) > 0 &&
          _status.dying.some((seat) => seat.hasSkill('boss_furan') && seat.isEnemyOf(player)),
      },
    },
  },
  texts: {
    boss_yanling: '焰灵',
    boss_huihuo: '回火',
    boss_huihuo_info: '锁定技，你死亡后，所有敌方角色各受到3点火焰伤害；出牌阶段，你可以多使用一张【杀】。',
    boss_furan: '复燃',
    boss_furan_info: '当你处于濒死状态时，敌方角色可以将一张红色牌当【桃】对你使用。',
    boss_furan2: '复燃',
  },
}
