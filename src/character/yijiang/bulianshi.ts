export const bulianshi: Character = {
  entry: ['female', 'wu', 3, ['anxu', 'zhuiyi']],
  pairs: ['sunquan'],
  intro: '临淮淮阴人，孙权最宠爱的夫人，孙鲁班、孙鲁育之母。生性不妒，常举荐他人，宫中都以皇后相称。去世后孙权思念不已，追赠她皇后的名号。',
  skills: {
    anxu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      filterTarget: (_card, player, target) => {
        const [first] = ui.selected.targets
        return target !== player && (first ? target.countCards('h') < first.countCards('h') : !target.isMinHandcard())
      },
      content: [
        ({ event, targets }) => {
          const [giver, receiver] = (event.targets = targets.toSorted((a, b) => b.countCards('h') - a.countCards('h')))
          giver.chooseCard(true, '选择一张手牌交给' + get.translation(receiver)).orEnd()
        },
        ({ targets: [giver, receiver], result }) => giver.give(result.cards, receiver),
        ({ player, targets: [giver, receiver] }) => {
          if (giver.countCards('h') === receiver.countCards('h')) player.chooseDrawRecover(true)
        },
      ],
      ai: {
        order: 10.5,
        threaten: 2,
        result: {
          player: 0.1,
          target: (player, target) => {
            if (ui.selected.targets.length) return 1
            const couldReceiveCards = (seat: Player): boolean =>
              get.attitude(player, seat) >= 0 && seat.countCards('h') < target.countCards('h')
            return get.attitude(player, target) > 0 || game.hasPlayer(couldReceiveCards) ? -1 : 0
          },
        },
      },
    },
    zhuiyi: {
      audio: 2,
      trigger: { player: 'dieBegin' },
      direct: true,
      among: (event, player) => game.filterPlayer((seat) => seat !== player && seat !== event.source),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 0 ? attitude + (target.hp === 1 ? 2 : 0) + (target.isDamaged() ? 2 : 0) : attitude
            },
          }),
        ({ target }) => {
          target.recover()
          target.draw(3)
        },
      ],
      ai: { expose: 0.5 },
    },
  },
  texts: {
    bulianshi: '步练师',
    anxu: '安恤',
    anxu_info:
      '出牌阶段限一次，你可以选择两名手牌数不同的其他角色，令手牌多的一方将一张手牌交给另一方；然后若两人手牌数相等，你摸一张牌或回复1点体力。',
    zhuiyi: '追忆',
    zhuiyi_info: '当你死亡时，你可以令一名其他角色（杀死你的角色除外）回复1点体力并摸三张牌。',
  },
}
