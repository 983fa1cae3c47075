export const tongzhougongji: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    cardimage: 'lulitongxin',
    enable: true,
    notarget: true,
    content: [
      ({ event, player }) => {
        event.num = get.treasures(player.side)
        const alone = event.num > (player.getFriends().length ? 2 : 1)
        player.chooseControlList([`摸${get.cnNumber(event.num)}张牌`, '你和队友各摸一张牌'], true).set('choice', alone ? 0 : 1)
      },
      ({ player, num, result }) => {
        const mates = player.getFriends()
        if (result.index === 1) {
          player.line(mates)
          game.asyncDrawAuto([player, ...mates])
        } else if (num) player.draw(num)
      },
    ],
    ai: {
      basic: { order: 7.2, useful: 4, value: 9.2 },
      result: { player: 2 },
      tag: { draw: 1 },
    },
  },
  texts: {
    tongzhougongji: '同舟共济',
    tongzhougongji_info: '出牌阶段使用，选择一项：1.摸X张牌（X为你所在势力拥有的龙船至宝数）；2.你和队友各摸一张牌',
  },
}
