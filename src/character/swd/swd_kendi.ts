export const swd_kendi: Character = {
  entry: ['male', 'qun', 3, ['zhanxing', 'kbolan']],
  intro: '大食的学者，博览群书，精通星象与医理。他对东方的学问充满向往，为赛特的远行指点了方向。',
  skills: {
    zhanxing: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he') > 0,
      filterCard: true,
      selectCard: [1, Infinity],
      check: (card) => {
        const worth = [8, 6, 3][ui.selected.cards.length]
        return worth ? worth - get.value(card) : 0
      },
      content: [
        ({ event, player, cards }) => {
          event.takeTop(cards.length)
          player.showCards(event.cards)
        },
        ({ event, player, cards }) => {
          const suits = (event.$suits = cards.map((card) => get.suit(card)))
          for (const card of cards) card.discard()
          if (suits.includes('diamond')) player.draw(2)
          if (!suits.includes('heart')) return
          if (player.isDamaged()) player.recover()
          else player.changeHujia()
        },
        ({ event, player }) => {
          if (!event.$suits.includes('club')) return
          for (const foe of player.getEnemies()) {
            foe.randomDiscard()
            foe.addExpose(0.1)
            player.line(foe, 'green')
          }
        },
        ({ event, player }) => {
          if (!event.$suits.includes('spade')) return event.finish()
          player.askTarget({
            prompt: '令一名角色受到一点无来源的雷属性伤害',
            skill: false,
            ai: (target, player) => get.damageEffect(target, target, player, 'thunder'),
          })
        },
        ({ player, target }) => {
          player.line(target, 'thunder')
          target.damage('thunder', 'nosource', 'nocard')
        },
      ],
      ai: { order: 5, threaten: 1.5, result: { player: 1 } },
    },
    kbolan: {
      trigger: { player: 'drawBegin' },
      frequent: true,
      priority: 5,
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.storage.kbolan2 = trigger.id ??= get.id()
          player.addTempSkill('kbolan2')
        },
      ],
    },
    kbolan2: {
      trigger: { player: 'drawEnd' },
      silent: true,
      onremove: true,
      filter: ({ id }, player) => id === player.storage.kbolan2,
      content: [
        ({ event, player }) => {
          player.removeSkill('kbolan2')
          if (!player.countCards('h')) return event.finish()
          player.chooseCard(true, '将一张手牌置于牌堆顶').set('ai', (card) => -get.value(card))
        },
        ({ player, result }) => {
          player.$throw(1, 1000)
          game.putOnPile(result.cards)
          if (player === game.me) game.delay(0.5)
        },
      ],
    },
  },
  texts: {
    swd_kendi: '肯迪',
    zhanxing: '占星',
    zhanxing_info:
      '出牌阶段限一次，你可以弃置任意张牌并亮出牌堆顶等量的牌。若其中有：方片，你摸两张牌；红桃，你回复1点体力（未受伤则获得1点护甲）；梅花，所有敌方角色各随机弃置一张牌；黑桃，你可以令一名角色受到1点无来源的雷电伤害。',
    kbolan: '博览',
    kbolan_info: '每当你摸牌时，你可以多摸一张，然后将一张手牌置于牌堆顶。',
  },
}
