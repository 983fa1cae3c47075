export const wangji: Character = {
  entry: ['male', 'wei', 3, ['qizhi', 'jinqu']],
  intro: '字伯舆，东莱曲城人，文武兼备。平毌丘俭之乱时力主速进，抢占南顿粮仓；围寿春时又违诏坚守，终破诸葛诞。官至征南将军，身后家无余财。',
  skills: {
    qizhi: {
      trigger: { player: 'useCard' },
      direct: true,
      among: (event) => game.filterPlayer((seat) => !event.targets.includes(seat) && seat.countCards('he') > 0),
      group: 'qizhi2',
      filter: ({ card, noai }, player) => _status.currentPhase === player && !noai && ['basic', 'trick'].includes(get.type(card, 'trick')!),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => (target === player ? 2 : get.attitude(player, target) <= 0 ? 1 : 0.5),
          }),
        ({ event, player }) => {
          player.storage.qizhi = (player.storage.qizhi ?? 0) + 1
          if (!event.isMine() && !_status.connectMode) game.delay()
        },
        ({ player, target }) => {
          player.discardPlayerCard(target, 'he', true)
          target.draw()
        },
      ],
    },
    qizhi2: { trigger: { player: 'phaseBegin' }, silent: true, content: [({ player }) => void (player.storage.qizhi = 0)] },
    jinqu: {
      trigger: { player: 'phaseEnd' },
      prompt: (_event, player) => `进趋：是否摸两张牌并将手牌弃置至${get.cnNumber(player.storage.qizhi ?? 0)}张？`,
      check: (_event, player) => (player.storage.qizhi ?? 0) >= player.countCards('h'),
      content: [
        ({ player }) => player.draw(2),
        ({ player }) => {
          const surplus = player.countCards('h') - (player.storage.qizhi ?? 0)
          if (surplus > 0) player.chooseToDiscard(surplus, true)
        },
      ],
    },
  },
  texts: {
    wangji: '王基',
    qizhi: '奇制',
    qizhi_info: '当你于回合内使用基本牌或锦囊牌时，你可以弃置不是此牌目标的一名角色的一张牌，然后其摸一张牌。',
    jinqu: '进趋',
    jinqu_info: '结束阶段，你可以摸两张牌，然后将手牌弃置至X张（X为你本回合发动【奇制】的次数）。',
  },
}
