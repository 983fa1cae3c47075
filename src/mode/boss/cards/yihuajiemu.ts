export const yihuajiemu: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    modeimage: 'boss',
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
    content: [
      ({ event, player, target }) => {
        if (target.hasSha()) event.$attack = target.chooseToUse({ name: 'sha' }, `使用一张杀，或交给${get.translation(player)}两张牌`)
      },
      ({ event, player, target }) => {
        if (event.$attack?.result?.bool || !target.countCards('he')) return event.finish()
        if (target.countCards('he') > 2) return void target.chooseCard('he', 2, true, `将两张牌交给${get.translation(player)}`)
        target.give(target.getCards('he'), player)
        event.finish()
      },
      ({ player, target, result }) => target.give(result.cards, player),
    ],
    ai: { order: 7, result: { target: (_player, target) => (target.hasSha() && _status.event.getRand() < 0.5 ? 1 : -2) } },
  },
  texts: { yihuajiemu: '移花接木', yihuajiemu_info: '出牌阶段对一名有牌的其他角色使用，令其使用一张【杀】，或交给你两张牌。' },
}
