/** All other seats leave the game while the owner and the target take six turns in total. The target begins. */
const duel: Steps = [
  ({ event, player, target }) => {
    const absentSeats = game.filterPlayer((seat) => seat !== player && seat !== target)
    for (const seat of absentSeats) seat.out('duijue')
    const counter = (ui.duijueLoop ??= Object.assign(ui.create.system('六回合', null, true), { round: 6 }))
    lib.setPopped(
      counter,
      () => {
        const dialog = ui.create.dialog('hidden')
        dialog.add('对决')
        dialog.addText(get.cnNumber(counter.round) + '回合后结束')
        return dialog
      },
      180,
    )
    event.targets = [target, player]
    event._oncancel = () => {
      for (const seat of absentSeats) seat.in('duijue')
      counter.remove()
      delete ui.duijueLoop
    }
  },
  ({ targets }) => targets[0].phase('duijue'),
  ({ event, targets }) => {
    // A nested duel may have removed the counter.
    const counter = ui.duijueLoop
    if (counter) counter.textContent = get.cnNumber(--counter.round) + '回合'
    targets.reverse()
    if (counter?.round && targets.every((seat) => seat.isAlive())) event.goto(1)
    else event._oncancel!()
  },
]

declare global {
  interface Ui {
    /** Shows the remaining turns of a duel. */
    duijueLoop?: HTMLDivElement & { round: number }
  }
}

export const swd_weida: Character = {
  entry: ['female', 'qun', 3, ['yueren', 'zhenlie', 'duijue']],
  intro: '阿拉伯的女将军，刀法凌厉，性情刚烈，言出必行。她与赛特由敌而友，却始终不肯背弃自己效忠的主君。',
  skills: {
    duijue: {
      enable: 'phaseUse',
      unique: true,
      forceunique: true,
      limited: true,
      $duel: duel,
      filter: (_event, player) => !player.storage.duijue,
      filterTarget: (_card, player, target) => target !== player && target.hp > 1,
      content: [
        ({ player, target }) => {
          player.storage.duijue = true
          player.awakenSkill('duijue')
          game.endPlayPhase()
          player.storage.duijue3 = target
          player.addSkill('duijue3')
        },
      ],
      ai: {
        order: 1,
        result: { target: (player, target) => (target.hp < player.hp && target.countCards('h') <= player.countCards('h') ? -1 : 0) },
      },
    },
    duijue3: {
      trigger: { player: 'phaseAfter' },
      forced: true,
      popup: false,
      priority: -50,
      onremove: true,
      content: [
        ({ player }) => {
          const target: Player = player.storage.duijue3
          player.removeSkill('duijue3')
          // The duel continues even if its owner dies. Otherwise the other seats would never return.
          if (target.isAlive()) player.insertEvent('duijueLoop', lib.skill.duijue.$duel, { target, source: player, forceDie: true })
        },
      ],
    },
  },
  texts: {
    swd_weida: '薇达',
    duijue: '对决',
    duijue_info:
      '限定技，出牌阶段，你可以指定一名体力值大于1的其他角色并结束出牌阶段。回合结束后，其余角色暂时离开游戏，由该角色开始，你们轮流进行回合，直到一方死亡或共进行了六个回合。',
    duijue_bg: '决',
  },
}
