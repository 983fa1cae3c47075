export const shixie: Character = {
  entry: ['male', 'qun', 3, ['biluan', 'lixia']],
  intro: '字威彦，苍梧广信人，任交趾太守四十年。天下大乱而一方安宁，中原士人前往避难者数以百计。他谦虚下士，后归附孙权，九十岁而终。',
  skills: {
    biluan: {
      unique: true,
      trigger: { player: 'phaseDrawBefore' },
      init: (player) => void (player.storage.biluan ??= 0),
      $countGroups: (): number => new Set(game.players.map(({ group }) => group).filter((group) => group !== 'unknown')).size,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && get.distance(seat, player) <= 1),
      check: (_event, player) => {
        if (player.countCards('h') > player.hp || player.hasJudge('lebu')) return true
        return (
          lib.skill.biluan.$countGroups() >= 2 &&
          game.countPlayer((seat) => seat !== player && get.distance(seat, player, 'attack') <= 1) >= 2
        )
      },
      content: [
        ({ player, trigger }) => {
          const groups = lib.skill.biluan.$countGroups()
          player.$damagepop(groups, 'unknownx')
          player.changeMarks('biluan', groups)
          trigger.cancel()
        },
      ],
      mod: { globalTo: (_from, to, distance) => distance + (to.storage.biluan ?? 0) },
      mark: true,
      intro: { content: (steps: number) => (steps ? `防御距离${steps > 0 ? '+' : ''}${steps}` : '无距离变化') },
    },
    lixia: {
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: ({ player: seat }, player) => seat !== player && seat.isAlive() && get.distance(seat, player, 'attack') > 1,
      content: [
        ({ player, trigger }) =>
          player.askTarget({
            among: [player, trigger.player],
            forced: true,
            skill: false,
            prompt: '礼下：选择一个目标摸一张牌',
            ai: (target, player) => Number(target === player),
          }),
        ({ player, target }) => {
          player.line(target, 'green')
          target.draw()
          player.changeMarks('biluan', -1)
        },
      ],
    },
  },
  texts: {
    shixie: '士燮',
    biluan: '避乱',
    biluan_info: '摸牌阶段，若有其他角色与你的距离不大于1，你可以放弃摸牌，令其他角色计算与你的距离+X（X为场上的势力数）。',
    lixia: '礼下',
    lixia_info: '锁定技，其他角色的结束阶段，若你不在其攻击范围内，你令你或其摸一张牌，然后其他角色计算与你的距离-1。',
  },
}
