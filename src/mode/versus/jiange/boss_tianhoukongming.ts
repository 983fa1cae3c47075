export const boss_tianhoukongming: Character = {
  entry: ['male', 'shu', 4, ['boss_biantian', 'bazhen'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_biantian: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      group: 'boss_biantian4',
      content: [
        ({ player }) => {
          lib.skill.boss_biantian.$clear()
          player.judge((card) => (get.suit(card) === 'spade' ? 1 : get.color(card) === 'red' ? 0 : -1))
        },
        ({ player, result: { judge } }) => {
          if (judge < 0) return
          const [state, name, voice, line] = judge
            ? ['boss_biantian2', 'dawu', 'boss_biantianx1', 'thunder']
            : ['boss_biantian3', 'kuangfeng', 'boss_biantianx2', 'fire']
          const seats = game.filterPlayer((seat) => seat.isFriendOf(player) === !!judge)
          game.playAudio('skill', voice)
          for (const seat of seats) {
            seat.addSkill(state)
            seat.popup(name)
          }
          player.logSkill(name, seats, line)
        },
      ],
      $clear: () => {
        for (const seat of game.players)
          for (const state of ['boss_biantian2', 'boss_biantian3']) {
            if (!seat.hasSkill(state)) continue
            seat.removeSkill(state)
            seat.popup(state)
          }
      },
      ai: { threaten: 1.6 },
    },
    boss_biantian2: { inherit: 'dawu2' },
    boss_biantian3: { inherit: 'kuangfeng2' },
    boss_biantian4: { trigger: { player: 'dieBegin' }, silent: true, content: [() => lib.skill.boss_biantian.$clear()] },
  },
  texts: {
    boss_tianhoukongming: '天侯孔明',
    boss_biantian: '变天',
    boss_biantian_info:
      '锁定技，准备阶段，你进行一次判定，若为红色，直到下个回合开始前，令敌方所有角色处于“狂风”状态，若为黑桃，直到下个回合开始前，令己方所有角色处于“大雾”状态',
    boss_biantian2: '大雾',
    boss_biantian3: '狂风',
  },
}
