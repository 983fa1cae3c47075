export const sp_caiwenji: Character = {
  entry: ['female', 'wei', 3, ['chenqing', 'mozhi']],
  skills: {
    chenqing: {
      trigger: { global: 'dying' },
      direct: true,
      among: (event, player) => game.filterPlayer((seat) => seat !== player && seat !== event.player),
      priority: 6,
      filter: (event, player) => event.player.hp <= 0 && !player.hasSkill('chenqing2'),
      content: [
        ({ player, trigger }) =>
          player
            .askTarget({
              ai: (target, player) => {
                const { dying } = _status.event
                const attitude = get.attitude(player, target)
                return get.attitude(player, dying) <= 0 || attitude < 0
                  ? 0
                  : get.attitude(target, player) / 2 + get.attitude(target, dying) + attitude
              },
            })
            .set('dying', trigger.player),
        ({ player, target }) => {
          player.addTempSkill('chenqing2', { player: 'phaseBegin' })
          target.draw(4)
        },
        ({ event, target, trigger }) => {
          if (!target.isIn()) return event.finish()
          target
            .chooseToDiscard(4, 'he', true)
            .set('prompt2', `若花色各不相同，视为你对${get.translation(trigger.player)}使用一张桃`)
            .set('$attitude', get.attitude(target, trigger.player))
            .set('ai', (card) => {
              const { player, $attitude } = _status.event
              const { cards } = ui.selected
              const isRepeatedSuit = cards.some((each) => get.suit(each) === get.suit(card))
              if ($attitude > 0 && isRepeatedSuit && !player.countCards('h', 'tao')) return -4 - get.value(card)
              return ($attitude < 0 && cards.length === 3 && !isRepeatedSuit ? -10 : 0) - get.value(card)
            })
            .orEnd()
        },
        ({ target, trigger, result }) => {
          if (new Set(result.cards.map((card) => get.suit(card))).size === 4) target.useCard({ name: 'tao' }, trigger.player)
        },
      ],
      ai: { save: true, expose: 0.2, threaten: 1.5, skillTagFilter: (player) => !player.hasSkill('chenqing2') },
    },
    chenqing2: {},
    mozhi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      init: (player) => void (player.storage.mozhi = []),
      filter: (_event, player) => player.storage.mozhi.length > 0 && player.countCards('h') > 0,
      content: [
        ({ event, player }) => {
          const used: CardLike | undefined = player.storage.mozhi.shift()
          if (!used || !player.countCards('h')) return
          const card = { name: used.name, nature: used.nature }
          if (player.hasUseTarget(card))
            player.chooseUseAs(card, {
              prompt: `默识：将一张手牌当${get.translation(card)}使用`,
              logSkill: 'mozhi',
              ai1: (held) => get.order(held),
            })
          event.redo()
        },
      ],
      // Lists the cards by name, because virtual cards cannot be shown as pictures.
      intro: { content: (cards: CardLike[] = []) => cards.map((card) => get.translation(card)).join('、') },
      group: ['mozhi2', 'mozhi3'],
    },
    mozhi2: {
      trigger: { player: 'phaseAfter' },
      silent: true,
      content: [
        ({ player }) => {
          player.storage.mozhi = []
          player.unmarkSkill('mozhi')
        },
      ],
    },
    mozhi3: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: (event, player) =>
        _status.currentPhase === player &&
        event.getParent(2).name === 'phaseUse' &&
        player.storage.mozhi.length < 2 &&
        ['basic', 'trick'].includes(get.type(event.card)!),
      content: [
        ({ player, trigger }) => {
          player.storage.mozhi.add(trigger.card)
          if (player.hasSkill('mozhi')) player.markSkill('mozhi')
        },
      ],
    },
  },
  texts: {
    sp_caiwenji: 'sp蔡文姬',
    chenqing: '陈情',
    chenqing_info:
      '当一名角色进入濒死状态时，你可以令另一名其他角色摸四张牌，然后弃置四张牌；若这四张牌花色各不相同，其视为对濒死角色使用一张【桃】。此后直到你的下个回合开始，你不能再发动此技能。',
    mozhi: '默识',
    mozhi_info: '结束阶段，你可以依次将一张手牌当你于本回合出牌阶段使用的第一张、第二张基本牌或普通锦囊牌使用。',
  },
}
