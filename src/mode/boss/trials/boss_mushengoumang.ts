export const boss_mushengoumang: Character = {
  entry: ['male', 'shen', 5, ['boss_shenyi', 'boss_buchun', 'boss_qingmu3'], ['wu', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_buchun: {
      mode: ['boss'],
      unique: true,
      group: ['boss_buchun_revive', 'boss_buchun_recover'],
      $isReady: ({ storage }: Player) => game.roundNumber - (storage.boss_buchun ?? -2) >= 2,
      $listDead: () => game.dead.filter(({ name }) => name === 'boss_shujing'),
      subSkill: {
        revive: {
          enable: 'phaseUse',
          prompt: '失去1点体力，令阵亡的树精复活',
          filter: (_event, player) => lib.skill.boss_buchun.$isReady(player) && lib.skill.boss_buchun.$listDead().length > 0,
          content: [
            ({ player }) => {
              player.storage.boss_buchun = game.roundNumber
              player.loseHp()
            },
            ({ player }) => {
              const fallen: Player[] = lib.skill.boss_buchun.$listDead()
              if (fallen[0] === player.previousSeat) fallen.push(fallen.shift()!)
              player.line(fallen, 'green')
              for (const seat of fallen) {
                seat.revive(1)
                seat.draw(2)
              }
              game.delay()
            },
          ],
          ai: {
            order: 6,
            result: {
              player: (player) => {
                const livingTrees = game.filterPlayer(({ name }) => name === 'boss_shujing')
                if (player.hp <= 1 || (player.hp <= 3 && livingTrees.some(({ hp }) => hp === 1) && _status.event.getRand() < 0.4)) return 0
                return player.hp >= 3 || player !== game.boss || !livingTrees.length ? 1 : 0
              },
            },
          },
        },
        recover: {
          enable: 'phaseUse',
          prompt: '令一名己方角色回复2点体力',
          filter: (_event, player) =>
            lib.skill.boss_buchun.$isReady(player) &&
            !lib.skill.boss_buchun.$listDead().length &&
            player.getFriends(true).some((seat) => seat.isDamaged()),
          filterTarget: (_card, player, target) => target.isFriendOf(player) && target.isDamaged(),
          content: [
            ({ player, target }) => {
              player.storage.boss_buchun = game.roundNumber
              target.recover(2)
            },
          ],
          ai: { order: 6, result: { target: (player, target) => 1.5 * get.recoverEffect(target, player, target) } },
        },
      },
    },
  },
  texts: {
    boss_mushengoumang: '木神勾芒',
    boss_buchun: '布春',
    boss_buchun_info:
      '每两轮限一次，出牌阶段，若有树精阵亡，你可以失去1点体力，令其以1点体力复活并摸两张牌；否则你可以令一名己方角色回复2点体力。',
  },
}
