export const swd_lilian: Character = {
  entry: ['female', 'qun', 3, ['swd_wuxie', 'lqingcheng']],
  intro: '法兰克王宫里的金发少女，心地纯真，容貌倾城。她是赛特远行之前最牵挂的人，也一直在故乡等他归来。',
  skills: {
    swd_wuxie: {
      mod: {
        targetEnabled: (card, player, target) => {
          if (player !== target && get.type(card) === 'delay') return false
        },
      },
    },
    lqingcheng: {
      trigger: { player: 'phaseEnd' },
      frequent: true,
      content: [
        ({ event, player }) => {
          event.cards ??= []
          event._oncancel = () => {
            for (const card of event.cards) if (get.position(card) === 's') card.discard()
          }
          player.judge((card) => (get.color(card) === 'red' ? 1.5 : -1.5), ui.special)
        },
        ({ event, player, cards, result }) => {
          const card = result.card as Card
          if (result.bool) cards.push(card)
          else if (get.position(card) === 's') card.setAside()
          if (!result.bool || cards.length === 3) event.goto(3)
          else if (lib.config.autoskilllist.includes('lqingcheng')) player.chooseBool('是否再次发动【倾城】？')
        },
        ({ event, result }) => {
          if (result.bool) event.goto(0)
        },
        ({ event, player, cards }) => {
          event._oncancel = undefined
          player.gain(
            cards.filter((card) => get.position(card) === 's'),
            'draw',
          )
        },
      ],
      ai: { threaten: 1.4 },
    },
  },
  texts: {
    swd_lilian: '莉莲',
    swd_wuxie: '无邪',
    swd_wuxie_info: '锁定技，你不能成为其他角色使用的延时锦囊牌的目标。',
    lqingcheng: '倾城',
    lqingcheng_info: '结束阶段，你可以进行判定，若为红色，你可以重复此流程（至多三次）；最后你获得所有红色的判定牌。',
  },
}
