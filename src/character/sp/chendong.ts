export const chendong: Character = {
  entry: ['male', 'wu', 4, ['duanxie', 'fenming']],
  intro:
    '陈武字子烈，董袭字元代，同为江东虎臣。陈武在合肥之战中奋命战死；董袭讨黄祖时挥刀斩断拦江的缆绳，后在濡须督船，遇风暴不肯弃船而殉职。',
  skills: {
    duanxie: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && !target.isLinked(),
      content: [({ target }) => target.link(true), ({ player }) => player.link(true)],
      ai: {
        order: 2,
        expose: 0.3,
        result: { target: -1, player: (player) => (player.isLinked() ? 0 : -0.8) },
        effect: { target: (card) => (card.name === 'tiesuo' ? 0.5 : undefined) },
      },
    },
    fenming: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.isLinked(),
      $findChained: (): Player[] => game.filterPlayer((seat) => seat.isLinked() && seat.countCards('he') > 0),
      check: (_event, player) =>
        lib.skill.fenming.$findChained().reduce((sum: number, seat: Player) => sum + get.attitude(player, seat), 0) < 0,
      content: [
        ({ player }) => {
          for (const seat of lib.skill.fenming.$findChained().sortBySeat(player)) {
            if (seat === player) player.chooseToDiscard('he', true)
            else player.discardPlayerCard(seat, 'he', true)
          }
        },
      ],
    },
  },
  texts: {
    chendong: '陈武董袭',
    duanxie: '断绁',
    duanxie_info: '出牌阶段限一次，你可以横置一名未横置的其他角色，然后横置你的武将牌。',
    fenming: '奋命',
    fenming_info: '结束阶段，若你处于横置状态，你可以弃置每名横置角色的一张牌。',
  },
}
