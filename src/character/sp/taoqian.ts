export const taoqian: Character = {
  entry: ['male', 'qun', 3, ['zhaohuo', 'yixiang', 'yirang']],
  skills: {
    zhaohuo: {
      trigger: { global: 'dying' },
      forced: true,
      popup: false,
      priority: 12,
      filter: (event, player) => event.player !== player && player.maxHp > 1,
      content: [
        ({ player }) => {
          player.loseMaxHp(player.maxHp - 1, true)
          player.draw(player.maxHp - 1)
        },
      ],
    },
    yixiang: {
      trigger: { target: 'useCardToBegin' },
      frequent: true,
      usable: 1,
      /** Returns the basic cards in the pile that the player has no copy of. */
      $listMissingBasics: (player: Player): Card[] => {
        const names = ['sha', 'shan', 'tao', 'jiu'].filter((name) => !player.countCards('h', name))
        return (Array.from(ui.cardPile.childNodes) as unknown as Card[]).filter(({ name }) => names.includes(name))
      },
      filter: ({ player: user, targets }, player) =>
        user.hp > player.hp && targets?.length === 1 && lib.skill.yixiang.$listMissingBasics(player).length > 0,
      content: [({ player }) => player.gain(lib.skill.yixiang.$listMissingBasics(player).randomGet(), 'draw')],
    },
    yirang: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat.maxHp > player.maxHp),
      filter: (_event, player) => player.hasCard((card) => get.type(card) !== 'basic'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => (get.attitude(player, target) - 2) * target.maxHp,
          }),
        ({ player, target }) => {
          const cards = player.getCards('h', (card) => get.type(card) !== 'basic')
          player.give(cards, target, true)
          player.gainMaxHp(target.maxHp - player.maxHp, true)
          player.recover(new Set(cards.map((card) => get.type(card))).size)
        },
      ],
    },
  },
  texts: {
    taoqian: '陶谦',
    zhaohuo: '招祸',
    zhaohuo_info: '锁定技，当其他角色进入濒死状态时，你将体力上限减至1，然后摸等同于减少量的牌。',
    yixiang: '义襄',
    yixiang_info: '每回合限一次，当你成为体力值大于你的角色使用的牌的唯一目标后，你可以从牌堆中随机获得一张你手牌中没有的基本牌。',
    yirang: '揖让',
    yirang_info:
      '出牌阶段开始时，你可以将手牌中所有的非基本牌交给一名体力上限大于你的角色，然后将体力上限增至与其相同，并回复X点体力（X为这些牌的类别数）。',
  },
}
