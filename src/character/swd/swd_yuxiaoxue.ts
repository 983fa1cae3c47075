export const swd_yuxiaoxue: Character = {
  entry: ['female', 'wei', 3, ['huanhun', 'daixing', 'yinyue']],
  pairs: ['swd_yuwentuo'],
  intro: '月河村的白发少女，自小受人冷眼，却始终温柔善良。她是女娲石的转世，为救治他人从不吝惜自己的力量。',
  skills: {
    huanhun: {
      alter: true,
      trigger: { global: 'dying' },
      direct: true,
      priority: 6,
      filter: (event, player) =>
        event.player.hp <= 0 && (get.is.altered('huanhun') ? player.countCards('h', { color: 'red' }) : player.countCards('he')) > 0,
      content: [
        ({ player, trigger: { player: dying } }) => {
          const question = get.prompt2('huanhun', dying)
          const choice = get.is.altered('huanhun')
            ? player.chooseToDiscard({ color: 'red' }, question)
            : player.chooseToDiscard('he', question)
          choice
            .set('logSkill', ['huanhun', dying])
            .set('$cares', get.attitude(player, dying) > 0)
            .set('ai', (card) => (_status.event.$cares && card.name !== 'tao' ? 8 - get.value(card) : 0))
            .orEnd()
        },
        ({ event, trigger, result }) => {
          event.cards = result.cards
          trigger.player.judge((card) => Number(get.color(card) === 'red'))
        },
        ({ trigger, cards: [card], result }) => {
          if (result.bool) trigger.player.recover()
          else if (card.isInPile()) trigger.player.gain(card, 'gain2')
        },
      ],
      ai: { threaten: 1.6, expose: 0.2 },
    },
    daixing: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askDiscard({
            position: 'he',
            selectCard: [1, player.countCards('he')],
            check: (card) => {
              const { player } = _status.event
              const chosen = ui.selected.cards.length
              if (!chosen) return 6 - get.value(card)
              return chosen === 1 && player.countCards('h') > player.hp ? 3 - get.value(card) : 0
            },
            prompt: get.prompt2('daixing'),
          }),
        ({ player, result }) => {
          player.storage.daixing = result.cards.length
          player.changeHujia(result.cards.length)
          player.addSkill(['daixing2', 'daixing3'])
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return 1.5
            if (player.hasSkillTag('jueqing', false, target)) return
            const { daixing } = target.storage
            return daixing > 1 ? 0.1 : daixing ? 0.5 : 1.5
          },
        },
      },
    },
    /** Removes what is left of the armour. A skill of its own, because the owner can lose 代形 before. */
    daixing2: {
      temp: true,
      trigger: { player: 'phaseBegin' },
      silent: true,
      filter: (_event, player) => player.storage.daixing > 0,
      content: [
        ({ player }) => {
          if (player.hujia) player.changeHujia(-Math.min(player.hujia, player.storage.daixing))
          player.storage.daixing = 0
          player.removeSkill(['daixing2', 'daixing3'])
        },
      ],
    },
    daixing3: {
      temp: true,
      trigger: { player: ['damageEnd', 'damageZero'] },
      silent: true,
      filter: ({ hujia }, player) => hujia && player.storage.daixing > 0,
      content: [({ player, trigger }) => void (player.storage.daixing = Math.max(0, player.storage.daixing - trigger.hujia!))],
    },
    yinyue: {
      trigger: { global: 'recoverAfter' },
      logTarget: 'player',
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [
        ({ player, trigger: { player: healed } }) => {
          if (healed === player || healed.countCards('h') < player.countCards('h')) return healed.draw()
          game.asyncDraw([healed, player])
          game.delay()
        },
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    swd_yuxiaoxue: '于小雪',
    huanhun: '唤魂',
    huanhun_info: '当一名角色进入濒死状态时，你可以弃置一张牌令其判定：若为红色，其回复1点体力，否则其获得你弃置的牌。',
    huanhun_info_alter: '当一名角色进入濒死状态时，你可以弃置一张红色手牌令其判定：若为红色，其回复1点体力，否则其获得你弃置的牌。',
    daixing: '代形',
    daixing_info: '结束阶段，你可以弃置任意张牌并获得等量的护甲，直到你的下回合开始。',
    yinyue: '引月',
    yinyue_info: '每当一名角色回复体力后，你可以令其摸一张牌；若其不是你且手牌数不少于你，你也摸一张牌。',
    yinyue_info_alter: '每当一名角色回复体力后，你可以令其摸一张牌。',
  },
}
