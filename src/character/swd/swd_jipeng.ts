export const swd_jipeng: Character = {
  entry: ['male', 'wu', 3, ['reyingzi', 'guozao']],
  pairs: ['swd_duopeng'],
  intro: '一只修炼成精的大鹏，自封为鸟中之王，整日喋喋不休。它虽爱吹嘘，飞起来却快如疾风，是伙伴们离不开的信使。',
  skills: {
    guozao: {
      alter: true,
      trigger: { global: 'damageEnd' },
      forced: true,
      logv: false,
      filter: (event, player) =>
        event.source !== player && get.distance(player, event.player) <= 1 && game.hasPlayer((seat) => seat.countCards('h')),
      content: [
        ({ event, player }) => {
          event.cards = game.peekPile(3)
          const reach = get.is.altered('guozao') ? 1 : 2
          player
            .askTarget({
              forced: true,
              skill: false,
              among: game.filterPlayer((seat) => seat.countCards('h') && get.distance(player, seat) <= reach),
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                const hand = target.getCards('h')
                const getValues = (cards: Card[]): number[] => cards.map((card) => get.value(card, target, 'raw'))
                const sumValues = (cards: Card[]): number => getValues(cards).reduce((all, value) => all + value, 0)
                const { cards } = _status.event.getParent()
                if (hand.length === 1) return 2 * attitude
                if (hand.length === 2) return getValues(cards).some((value) => value > 6) ? attitude : attitude / 2
                if (hand.length > 3) return -attitude / 2
                return target === player ? Math.sign(sumValues(cards) - sumValues(hand)) / 2 : 0
              },
            })
            .set('prompt', false)
            .set('dialog', ui.create.dialog('聒噪：选择一个目标将手牌替换', event.cards, 'hidden'))
        },
        ({ player, target, cards }) => {
          const hand = target.getCards('h')
          player.line(target, 'green')
          target.lose(hand).quiet()
          target.$throw(hand, 1000)
          game.log(target, '弃置了', hand, '，并获得三张牌')
          target.gain(cards, 'draw').quiet()
        },
      ],
      ai: { expose: 0.1 },
    },
  },
  texts: {
    swd_jipeng: '疾鹏',
    guozao: '聒噪',
    guozao_info:
      '锁定技，每当距离1以内的角色受到不是由你造成的伤害后，你观看牌堆顶的三张牌，然后令距离2以内的一名有手牌的角色弃置所有手牌并获得这三张牌。',
    guozao_info_alter:
      '锁定技，每当距离1以内的角色受到不是由你造成的伤害后，你观看牌堆顶的三张牌，然后令距离1以内的一名有手牌的角色弃置所有手牌并获得这三张牌。',
  },
}
