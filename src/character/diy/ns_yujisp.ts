export const ns_yujisp: Character = {
  entry: ['male', 'qun', 3, ['nsguhuo']],
  title: '#g玩家设计·太平道人',
  skills: {
    nsguhuo: {
      trigger: { player: 'useCardAfter' },
      forced: true,
      filter: (event) => event.getParent().name !== 'nsguhuo',
      content: [
        ({ player, trigger }) => {
          const type = get.type(trigger.card, 'trick')
          const useless = new Set<string>()
          const card = get.cardPile((card) => {
            if (get.type(card, 'trick') !== type || lib.card[card.name].multitarget || useless.has(card.name)) return false
            if (player.hasUseTarget(card)) return true
            useless.add(card.name)
            return false
          })
          if (!card) return
          const legal = game.filterPlayer((seat) => lib.filter.filterTarget(card, player, seat)).sortBySeat(player)
          const [fewest, most] = get.select(lib.card[card.name].selectTarget)
          if (fewest === -1 || most === -1) player.useCard(card, legal, 'noai')
          else if (legal.length >= fewest) player.useCard(card, legal.randomGets(get.rand(fewest, Math.min(most, 1000))), 'noai')
        },
      ],
    },
  },
  texts: {
    ns_yujisp: '于吉',
    nsguhuo: '蛊惑',
    nsguhuo_info: '锁定技，当你不因此技能使用一张牌后，你对随机的合法目标使用牌堆或弃牌堆中的一张同类别的牌。',
  },
}
