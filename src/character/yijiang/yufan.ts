export const yufan: Character = {
  entry: ['male', 'wu', 3, ['zhiyan', 'zongxuan']],
  intro:
    '字仲翔，会稽余姚人，精研《周易》，兼通医术。先后事王朗、孙策、孙权，性情疏直，屡屡犯颜谏争，终被流放交州；在那里讲学不倦，门徒常有数百人。',
  skills: {
    zhiyan: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => player.askTarget(),
        ({ target }) => {
          const [card] = get.cards()
          if (!card) return
          if (get.type(card) !== 'equip') return target.gain(card, 'gain2')
          target.equip(card, true).delay = true
          target.recover()
        },
      ],
      ai: { expose: 0.2, threaten: 1.2 },
    },
    zongxuan: {
      audio: 2,
      trigger: { player: 'discardAfter' },
      frequent: true,
      popup: false,
      filter: ({ cards }) => get.spent(cards).length > 0,
      content: [
        ({ player, trigger }) => {
          const cards = get.spent(trigger.cards)
          player
            .chooseCardButton(cards, [1, cards.length], '纵玄：将弃置的牌按任意顺序置于牌堆顶（先选择的在上）')
            .set('inOrder', true)
            .set('ai', () => -1)
            .orEnd()
        },
        ({ player, result }) => {
          game.putOnPile(result.links)
          player.logSkill('zongxuan')
        },
      ],
    },
  },
  texts: {
    yufan: '虞翻',
    zhiyan: '直言',
    zhiyan_info: '结束阶段，你可以令一名角色亮出并获得牌堆顶的一张牌；若为装备牌，其改为装备之，然后回复1点体力。',
    zongxuan: '纵玄',
    zongxuan_info: '当你的牌因弃置而进入弃牌堆后，你可以将其中任意张按任意顺序置于牌堆顶。',
  },
}
