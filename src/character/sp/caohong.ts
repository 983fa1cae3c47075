export const caohong: Character = {
  entry: ['male', 'wei', 4, ['yuanhu']],
  pairs: ['caoren'],
  intro: '字子廉，沛国谯县人，曹操从弟。荥阳兵败时把坐骑让给曹操，说“天下可无洪，不可无君”。此后随军征战多年，屡救危局，官至骠骑将军。',
  skills: {
    yuanhu: {
      audio: 3,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            discard: false,
            filterCard: { type: 'equip' },
            position: 'he',
            filter: (card, _player, target) => !target.getEquip(card),
            check: (card) => 6 - get.value(card),
            ai: (target, player) => get.attitude(player, target) - 3,
          }),
        ({ event, player, target, cards: [card] }) => {
          if (target !== player) player.$give(card, target)
          target.equip(card)
          if (get.subtype(card) === 'equip1') return game.delay()
          if (get.subtype(card) === 'equip2') target.draw()
          else target.recover()
          event.finish()
        },
        ({ player, target }) =>
          player.askTarget({
            forced: true,
            skill: false,
            prompt2: '弃置其区域里的一张牌',
            among: game.filterPlayer((seat) => get.distance(target, seat) <= 1 && seat.countCards('hej') > 0),
            ai: (seat, player) => {
              const attitude = get.attitude(player, seat)
              return attitude > 0 && seat.countCards('j') ? attitude * 1.5 : -attitude
            },
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'hej', true).set('boolline', true),
      ],
    },
  },
  texts: {
    caohong: '曹洪',
    yuanhu: '援护',
    yuanhu_info:
      '结束阶段，你可以将一张装备牌置入一名角色空置的装备栏。若此牌为：武器，你弃置其距离1以内的一名角色区域里的一张牌；防具，其摸一张牌；其他装备，其回复1点体力。',
  },
}
