export const yinyueqiang: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -2 },
    skills: ['yinyueqiang'],
    ai: { basic: { equipValue: 4 } },
  },
  skills: {
    yinyueqiang: {
      trigger: { player: ['useCard', 'respondAfter'] },
      direct: true,
      filter: ({ cards }, player) =>
        _status.currentPhase !== player && cards.length === 1 && get.color(cards[0]) === 'black' && player.hasSha(true),
      content: [
        ({ player }) => {
          const prompt = get.prompt('yinyueqiang')
          player.chooseToUse({ prompt, filterCard: { name: 'sha' }, logSkill: 'yinyueqiang', noButton: true, aidelay: true })
        },
        ({ result }) => {
          if (result.bool) game.delayx()
        },
      ],
    },
  },
  texts: {
    yinyueqiang: '银月枪',
    yinyueqiang_info:
      '你的回合外，每当你使用或打出了一张黑色手牌（若为使用则在它结算之前），你可以立即对你攻击范围内的任意一名角色使用一张【杀】',
  },
}
