export const gz_caohong: Character = {
  entry: ['male', 'wei', 4, ['huyuan', 'heyi']],
  skills: {
    huyuan: {
      audio: 'yuanhu',
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player
            .chooseCardTarget({
              prompt: get.prompt('huyuan'),
              position: 'he',
              complexTarget: true,
              filterCard: (card) => get.type(card) === 'equip',
              filterTarget: (_card, _player, target) => target.canEquip(ui.selected.cards[0]),
              ai1: (card) => 6 - get.value(card),
              ai2: (target) => get.attitude(_status.event.player, target) - 3,
            })
            .orEnd(),
        ({
          event,
          player,
          result: {
            cards: [card],
            targets: [armed],
          },
        }) => {
          event.$armed = armed
          player.logSkill('huyuan', armed)
          if (armed !== player) player.$give(card, armed)
          armed.equip(card)
          game.delay(2)
        },
        ({ event: { $armed: armed }, player }) =>
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== armed && get.distance(armed, seat) <= 1 && seat.countCards('he')),
            prompt: '弃置一名角色的一张牌',
            ai: (target, player) => -get.attitude(player, target),
            skill: false,
          }),
        ({ event, player, target }) => {
          event.$armed.line(target, 'green')
          player.discardPlayerCard(target, 'he', true)
        },
      ],
    },
    heyi: { zhenfa: 'inline', global: 'heyi_distance' },
    heyi_distance: {
      mod: {
        globalTo: (_from, to, distance) => {
          if (game.hasPlayer((seat) => seat !== to && seat.hasSkill('heyi') && seat.inline!(to))) return distance + 1
        },
      },
    },
  },
  texts: {
    gz_caohong: '曹洪',
    huyuan: '护援',
    huyuan_info: '结束阶段，你可以将一张装备牌置入一名角色的装备区，然后你可以弃置该角色距离为1的一名角色的一张牌。',
    heyi: '鹤翼',
    heyi_info: '阵法技，其他角色计算与你所在队列中除你以外的角色的距离+1。',
  },
}
