export const boss_taihao: Character = {
  entry: ['male', 'shen', 6, ['boss_shenyi', 'boss_shenen', 'boss_qingyi'], ['wu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_qingyi: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: () => [3, 5, 7].includes(game.roundNumber),
      content: [
        ({ event, player }) => {
          if (game.roundNumber === 7) return
          const heals = game.roundNumber === 3
          const targets = get.players(player).filter((seat) => seat.isFriendOf(player) === heals)
          player.line(targets, 'green')
          for (const target of targets)
            if (heals) target.recover()
            else target.loseHp()
          event.finish()
        },
        ({ player }) => {
          for (const id of ['boss_mushengoumang', 'boss_shujing']) {
            const seat = [...game.players, ...game.dead].find(({ name }) => name === id)
            if (!seat) continue
            player.line(seat, 'green')
            if (seat.isDead()) {
              seat.maxHp++
              seat.revive(3)
            } else {
              seat.gainMaxHp()
              seat.recover(3)
            }
            seat.draw(3)
          }
          game.delay()
        },
      ],
    },
  },
  texts: {
    boss_taihao: '太昊',
    boss_qingyi: '青仪',
    boss_qingyi_info:
      '锁定技，你的回合开始时：第三轮，己方角色各回复1点体力；第五轮，敌方角色各失去1点体力；第七轮，复活木神勾芒和树精，其各增加1点体力上限、回复3点体力并摸三张牌。',
  },
}
