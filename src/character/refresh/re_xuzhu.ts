export const re_xuzhu: Character = {
  entry: ['male', 'wei', 4, ['reluoyi']],
  skills: {
    reluoyi: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      check: (_event, player) => player.countCards('h', 'sha') > 0 || Math.random() < 0.5,
      content: [
        ({ event, player, trigger }) => {
          player.addTempSkill('reluoyi2', { player: 'phaseBefore' })
          trigger.cancel()
          event.takeTop(3)
          player.showCards(event.cards, '裸衣')
        },
        ({ player, cards }) => {
          const isWanted = (card: Card): boolean => get.type(card) === 'basic' || card.name === 'juedou' || get.subtype(card) === 'equip1'
          const wanted = cards.filter(isWanted)
          for (const card of cards) if (!wanted.includes(card)) card.discard()
          if (wanted.length) player.gain(wanted, 'gain2')
        },
      ],
    },
    reluoyi2: { inherit: 'luoyi2' },
  },
  texts: {
    re_xuzhu: '界许褚',
    reluoyi: '裸衣',
    reluoyi_info:
      '摸牌阶段，你可以改为亮出牌堆顶的三张牌，获得其中的基本牌、武器牌和【决斗】，然后直到你的下个回合开始，你使用【杀】或【决斗】造成的伤害+1。',
    reluoyi2: '裸衣',
  },
}
