export const re_luxun: Character = {
  entry: ['male', 'wu', 3, ['reqianxun', 'relianying']],
  skills: {
    reqianxun: {
      audio: 2,
      trigger: { target: 'useCardToBegin', player: 'judgeBefore' },
      filter: (event, player) => {
        if (!player.countCards('h')) return false
        if (event.name === 'judge') return event.getParent().name === 'phaseJudge'
        return event.player !== player && get.type(event.card) === 'trick' && !(event.targets?.length > 1)
      },
      content: [
        ({ player }) => {
          const cards = player.getCards('h')
          ;(player.storage.reqianxun2 ??= []).push(...cards)
          player.lose(cards, ui.special)
          player.addSkill('reqianxun2')
          player.markSkill('reqianxun2', true)
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (player === target || !target.hasFriend()) return
            const type = get.type(card)
            if (type === 'delay') return [0.5, 0.5]
            if (type !== 'trick' || (get.tag(card, 'multitarget') && !get.info(card).singleCard)) return
            const hand = target.countCards('h')
            return get.tag(card, 'damage') && (hand < 3 || target.hp <= 2) ? 0.8 : [1, hand]
          },
        },
      },
    },
    reqianxun2: {
      temp: true,
      audio: false,
      trigger: { global: 'phaseAfter' },
      forced: true,
      mark: true,
      intro: { content: 'cardCount' },
      onremove: 'discard',
      content: [
        ({ player }) => {
          player.gain(player.storage.reqianxun2)
          player.storage.reqianxun2 = []
          player.syncStorage('reqianxun2')
          player.removeSkill('reqianxun2')
        },
      ],
    },
    relianying: {
      audio: 2,
      trigger: { player: 'loseEnd' },
      direct: true,
      filter: ({ cards }, player) => !player.countCards('h') && cards.some((card) => card.original === 'h'),
      content: [
        ({ player, trigger }) => {
          const lost = trigger.cards.filter((card) => card.original === 'h').length
          player.askTarget({
            count: [1, lost],
            prompt: '选择发动连营的目标',
            prompt2: '令这些角色各摸一张牌',
            ai: (target, player) => get.attitude(player, target) + (target === player ? 10 : 0),
          })
        },
        ({ targets }) => game.asyncDraw(targets),
      ],
      ai: {
        threaten: 0.8,
        noh: true,
        effect: {
          target: (card) => {
            if (card.name === 'guohe' || card.name === 'liuxinghuoyu') return 0.5
          },
        },
      },
    },
  },
  texts: {
    re_luxun: '界陆逊',
    reqianxun: '谦逊',
    reqianxun_info:
      '当一张其他角色使用的普通锦囊牌仅对你生效时，或你的延时锦囊牌判定前，你可以将所有手牌扣置于武将牌上，然后于此回合结束时获得这些牌。',
    reqianxun2: '谦逊',
    relianying: '连营',
    relianying_info: '当你失去最后的手牌后，你可以令至多X名角色各摸一张牌（X为你此次失去的手牌数）。',
  },
}
