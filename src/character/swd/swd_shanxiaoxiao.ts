export const swd_shanxiaoxiao: Character = {
  entry: ['female', 'wu', 3, ['shehun', 'xiaomoyu']],
  intro: '独孤宁珂身边的侍女，看似乖巧伶俐，实为魔界的妖物。她能摄人魂魄来滋养自身，对主人忠心不二。',
  skills: {
    shehun: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      selectCard: [1, 4],
      complexCard: true,
      check: (card) => 7 - get.value(card),
      filterCard: (card) => ui.selected.cards.every((chosen) => get.suit(chosen) !== get.suit(card)),
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ event, target, cards }) => {
          const suits = (event.$suits = cards.map((card) => get.suit(card)))
          const safe = target.getCards('he', (card) => !suits.includes(get.suit(card)))
          target
            .chooseToDiscard('he', cards.length, true)
            .set('$safe', safe.length >= cards.length ? safe : [])
            .set('ai', (card) => (_status.event.$safe.includes(card) ? 20 : 0) - get.value(card))
        },
        ({ event, target, result }) => {
          if (result.cards?.some((card) => event.$suits.includes(get.suit(card)))) target.damage()
        },
      ],
      ai: {
        order: 6,
        expose: 0.2,
        result: {
          target: (player, target) => {
            const spare = target.countCards('he') - ui.selected.cards.length
            return get.damageEffect(target, player) - (spare === 0 ? 2 : spare > 0 ? 1.5 : 1)
          },
        },
      },
    },
    xiaomoyu: {
      trigger: { source: 'damageEnd' },
      forced: true,
      priority: 1,
      filter: (_event, player) => !player.hasSkill('xiaomoyu2'),
      content: [
        ({ player }) => {
          player.addTempSkill('xiaomoyu2')
          if (player.isDamaged()) player.recover()
          else player.draw()
        },
      ],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'sha' && get.color(card) === 'red') return [1, -2]
          },
        },
      },
    },
    xiaomoyu2: {},
  },
  texts: {
    swd_shanxiaoxiao: '单小小',
    shehun: '摄魂',
    shehun_info:
      '出牌阶段限一次，你可以弃置任意张花色各不相同的手牌，令一名其他角色弃置等量的牌；若其弃置的牌与你的有相同花色，你对其造成1点伤害。',
    xiaomoyu: '魔愈',
    xiaomoyu_info: '锁定技，每回合限一次，当你造成伤害后，你回复1点体力（未受伤则摸一张牌）。',
  },
}
