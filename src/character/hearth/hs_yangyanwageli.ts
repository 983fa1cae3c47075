export const hs_yangyanwageli: Character = {
  entry: ['female', 'qun', 3, ['hspuzhao', 'hsyanxin']],
  skills: {
    hspuzhao: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { suit: 'heart' }) > 0,
      position: 'he',
      filterCard: { suit: 'heart' },
      check: (card) => 7 - get.value(card),
      content: [
        ({ player }) => {
          if (!player.getFriends().length) return player.draw(2)
          const friends = player.getFriends(true).randomGets(3).sortBySeat(player)
          player.line(friends, 'green')
          for (const friend of friends) friend.addExpose(0.2)
          game.asyncDraw(friends)
        },
      ],
      ai: { order: 10, expose: 0.3, result: { player: 1 } },
    },
    hsyanxin: {
      trigger: { player: 'drawBegin' },
      forced: true,
      popup: false,
      priority: -5,
      filter: ({ num }) =>
        !game.fixedPile && num > 0 && !!ui.cardPile.firstChild && get.color(ui.cardPile.firstChild as unknown as Card) !== 'red',
      content: [
        () => {
          const top = ui.cardPile.firstChild as unknown as Card
          if (!lib.inpile.includes(top.name)) return top.init([['heart', 'diamond'].randomGet(), top.number, top.name, top.nature])
          const red = get.cardPile2((card) => get.color(card) === 'red')
          if (red) ui.cardPile.prepend(red)
        },
      ],
    },
  },
  texts: {
    hs_yangyanwageli: '阳焰瓦格里',
    hspuzhao: '普照',
    hspuzhao_info: '出牌阶段限一次，你可以弃置一张红桃牌，令至多三名随机友方角色（可能包括你）各摸一张牌；若你没有队友，改为你摸两张牌。',
    hsyanxin: '炎心',
    hsyanxin_info: '锁定技，当你摸牌时，只要牌堆中还有红色牌，你摸到的第一张牌为红色。',
  },
}
