export const boss_zhouyu: Character = {
  entry: ['male', 'shen', 6, ['huoshen', 'boss_honglian', 'boss_xianyin'], ['wu', 'boss', 'bossallowed'], 'zhu'],
  skills: {
    huoshen: {
      unique: true,
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature === 'fire',
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.recover()
        },
      ],
      ai: { effect: { target: (card) => (get.tag(card, 'fireDamage') ? [0, 2] : undefined) } },
    },
    boss_honglian: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [
        ({ player }) => {
          const others = get.players(player).filter((seat) => seat !== player)
          player.draw(2)
          player.line(others, 'fire')
          for (const seat of others) seat.damage('fire')
        },
      ],
    },
    boss_xianyin: {
      inherit: 'boss_moyany',
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ event, player, result }) => {
          if (result.color !== 'red') return event.finish()
          const prompt = '选择一个目标令其失去一点体力'
          player.askTarget({ filter: lib.filter.notMe, forced: true, skill: false, prompt, ai: ({ hp }) => Math.max(1, 9 - hp) })
        },
        ({ player, target }) => {
          player.line(target)
          target.loseHp()
        },
      ],
    },
  },
  texts: {
    boss_zhouyu: '赤壁火神',
    huoshen: '火神',
    huoshen_info: '锁定技，防止你受到的火焰伤害，改为回复1点体力。',
    boss_honglian: '红莲',
    boss_honglian_info: '锁定技，结束阶段，你摸两张牌，然后对所有其他角色各造成1点火焰伤害。',
    boss_xianyin: '仙音',
    boss_xianyin_info: '你于回合外失去牌后，可以进行判定，若结果为红色，你令一名其他角色失去1点体力。',
  },
}
