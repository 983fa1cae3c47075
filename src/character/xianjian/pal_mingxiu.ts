export const pal_mingxiu: Character = {
  entry: ['female', 'shu', 3, ['linghuo', 'guijin', 'chengxin']],
  skills: {
    linghuo: {
      round: 2,
      trigger: { global: 'phaseEnd' },
      logTarget: 'player',
      line: 'fire',
      filter: ({ player: acting }, player) => acting !== player && acting.isIn() && acting.getStat().damage,
      check: (event, player) => get.damageEffect(event.player, player, player, 'fire') > 0,
      content: [({ trigger }) => trigger.player.damage('fire')],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    guijin: {
      round: 3,
      enable: 'phaseUse',
      delay: 0,
      content: [
        ({ event }) => event.takeTop(4),
        ({ event, player, cards }) => {
          if (!cards.length) return event.finish()
          player
            .chooseCardButton('归烬', cards, [1, cards.length])
            .set('$plan', lib.skill.guijin.$chooseGift(player, cards))
            .set('ai', ({ link }) => {
              const { player, $plan } = _status.event
              const value = get.value(link, player, 'raw')
              if ($plan.helpsFriend) return value - $plan.threshold
              return $plan.canHarm && !ui.selected.buttons.length ? 8 - value : 0
            })
        },
        ({ event, player, cards, result: { bool, links } }) => {
          if (!bool) {
            game.putOnPile(cards)
            return event.finish()
          }
          event.$given = links
          player
            .chooseTarget(`将${get.translation(links)}交给一名角色`, true)
            .set('$count', links.length)
            .set('ai', (target) => {
              const { player, $count } = _status.event
              const wish = get.attitude(player, target) / Math.sqrt(target.countCards('h') + 1)
              if ($count > 1) return target === player && player.needsToDiscard($count) > 1 ? wish / 5 : wish
              return target.skipList.includes('phaseDraw') ? wish / 5 : -wish
            })
        },
        ({
          event,
          player,
          cards,
          result: {
            targets: [target],
          },
        }) => {
          cards.removeArray(event.$given)
          target.gain(event.$given, 'draw')
          target.skip('phaseDraw')
          target.addTempSkill('guijin2', { player: 'phaseBegin' })
          game.log(target, `获得了${get.cnNumber(event.$given.length)}张`, '#g“归烬”牌')
          player.line(target, 'green')
          event.goto(1)
        },
      ],
      /** The AI gives several good cards to help a friend, or a single bad one to make an enemy skip the draw phase. */
      $chooseGift: (player: Player, cards: Card[]) => {
        const values = cards.map((card) => get.value(card, player, 'raw'))
        const canHarm = player.getEnemies((seat) => !seat.skipList.includes('phaseDraw')).length > 0
        const hasHighTotalValue = values.reduce((sum, value) => sum + Math.max(0, value), 0) >= 12
        const helpsFriend = (cards.length >= 3 && Math.max(...values) >= 8) || (!canHarm && hasHighTotalValue)
        return { helpsFriend, canHarm, threshold: cards.length === 4 && Math.min(...values) < 6 ? Math.min(...values) : 0 }
      },
      ai: { order: 1, result: { player: (player) => (game.roundNumber === 1 && player.hasUnknown() ? 0 : 1) } },
    },
    guijin2: {
      mark: true,
      intro: { content: '跳过下一个摸牌阶段' },
      ai: { effect: { target: (card) => (['bingliang', 'caomu'].includes(card.name) ? 0 : undefined) } },
    },
    chengxin: {
      round: 4,
      enable: 'chooseToUse',
      filter: ({ type }) => type === 'dying',
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      selectTarget: -1,
      content: [
        ({ target }) => {
          target.recover(1 - target.hp)
          target.addTempSkill('chengxin2', { player: 'phaseAfter' })
        },
      ],
      ai: {
        order: 6,
        threaten: 1.4,
        save: true,
        skillTagFilter: (player) => game.roundNumber - player.storage.chengxin_roundcount >= 4 && _status.dying.length > 0,
        result: { target: 3 },
      },
    },
    chengxin2: {
      trigger: { player: 'damageBefore' },
      forced: true,
      content: [({ trigger }) => trigger.cancel()],
      mark: true,
      intro: { content: '防止一切伤害' },
      ai: { nofire: true, nothunder: true, nodamage: true, effect: { target: (card) => (get.tag(card, 'damage') ? [0, 0] : undefined) } },
    },
  },
  texts: {
    pal_mingxiu: '明绣',
    linghuo: '灵火',
    linghuo_info: '每两轮限一次，其他角色的结束阶段，若其本回合造成过伤害，你可以对其造成1点火焰伤害。',
    guijin: '归烬',
    guijin_info: '每三轮限一次，出牌阶段，你可以观看牌堆顶的四张牌，将其中任意张分配给任意角色，获得牌的角色跳过下一个摸牌阶段。',
    guijin2: '归烬',
    guijin2_bg: '烬',
    chengxin: '澄心',
    chengxin_info: '每四轮限一次，当一名角色处于濒死状态时，你可以令其将体力回复至1点，并防止其受到的伤害，直到其回合结束。',
    chengxin2: '澄心',
    chengxin2_bg: '心',
  },
}
