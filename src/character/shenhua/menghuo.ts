export const menghuo: Character = {
  entry: ['male', 'shu', 4, ['huoshou', 'zaiqi']],
  pairs: ['zhurong'],
  intro:
    '南中豪强，为当地夷人和汉人所敬服。刘备死后随雍闿起兵反蜀。公元225年诸葛亮南征，七次擒获又七次释放，孟获终于叹服：“公天威也，南人不复反矣。”后官至御史中丞。',
  skills: {
    huoshou: {
      locked: true,
      group: ['huoshou1', 'huoshou2'],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'nanman') return 0
          },
        },
      },
    },
    huoshou1: {
      audio: 2,
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 15,
      filter: ({ card }) => card.name === 'nanman',
      content: [({ trigger }) => trigger.cancel()],
    },
    huoshou2: {
      audio: 2,
      trigger: { global: 'damageBefore' },
      forced: true,
      filter: ({ card }) => card?.name === 'nanman',
      content: [({ player, trigger }) => void (trigger.source = player)],
    },
    zaiqi: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      filter: (_event, player) => player.isDamaged(),
      check: (_event, player) => {
        const lost = player.maxHp - player.hp
        return lost > 2 || (lost === 2 && player.countCards('h') >= 2)
      },
      content: [
        ({ event, player, trigger }) => {
          trigger.cancel()
          event.takeTop(player.maxHp - player.hp)
          player.showCards(event.cards)
        },
        ({ player, cards }) => {
          const hearts = cards.filter((card) => get.suit(card) === 'heart')
          const others = cards.filter((card) => !hearts.includes(card))
          for (const card of hearts) card.discard()
          player.recover(hearts.length)
          if (others.length) player.gain(others, 'gain2')
          game.delay()
        },
      ],
      ai: { threaten: (_player, target) => (target.hp === 1 ? 2 : target.hp === 2 ? 1.5 : 1) },
    },
  },
  texts: {
    menghuo: '孟获',
    huoshou: '祸首',
    huoshou_info: '锁定技，【南蛮入侵】对你无效；你视为【南蛮入侵】造成的伤害的来源。',
    huoshou1: '祸首',
    huoshou2: '祸首',
    zaiqi: '再起',
    zaiqi_info:
      '摸牌阶段，若你已受伤，你可以改为亮出牌堆顶的X张牌（X为你已损失的体力值），回复等同于其中红桃牌数的体力，然后获得其余的牌。',
  },
}
