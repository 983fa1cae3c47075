export const boss_luocha: Character = {
  entry: ['male', 'shen', 12, ['boss_modao', 'boss_yushou', 'yizhong', 'boss_moyany'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_modao: { inherit: 'boss_baolian', trigger: { player: 'phaseBegin' } },
    boss_yushou: {
      trigger: { player: 'phaseUseBegin' },
      $card: 'nanman',
      content: [
        ({ event, player }) => {
          const card = { name: lib.skill[event.name].$card }
          const targets = get.players(player).filter((seat) => seat.isEnemyOf(player) && player.canUse(card, seat))
          if (targets.length) player.useCard(card, targets)
        },
      ],
    },
    boss_moyany: {
      inherit: 'boss_danshu',
      filter: (_event, player) => _status.currentPhase !== player,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ event, player, result }) => {
          if (result.color !== 'red') return event.finish()
          player.askTarget({
            filter: lib.filter.notMe,
            forced: true,
            skill: false,
            prompt: '选择一个目标对其造成两点火焰伤害',
            ai: (target, player) => get.damageEffect(target, player, player, 'fire'),
          })
        },
        ({ player, target }) => {
          player.line(target, 'fire')
          target.damage(2, 'fire')
        },
      ],
    },
  },
  texts: {
    boss_luocha: '罗刹',
    boss_modao: '魔道',
    boss_modao_info: '锁定技，回合开始时，你摸两张牌。',
    boss_yushou: '驭兽',
    boss_yushou_info: '出牌阶段开始时，你可以视为对所有敌方角色使用一张【南蛮入侵】。',
    boss_moyany: '魔炎',
    boss_moyany_info: '你于回合外失去牌后，可以进行判定，若结果为红色，你对一名其他角色造成2点火焰伤害。',
  },
}
