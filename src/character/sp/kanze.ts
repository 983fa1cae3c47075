export const kanze: Character = {
  entry: ['male', 'wu', 3, ['xiashu', 'kuanshi']],
  intro: '字德润，会稽山阴人。家贫好学，替人抄书而博览群籍，兼通历数，官至太子太傅。演义中曾为黄盖下诈降书，又以全家性命保举陆逊。',
  skills: {
    xiashu: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      /** Returns the cards that the AI reveals. A friend sees the better half of the hand. */
      $chooseRevealedCards: (player: Player, target: Player): Card[] => {
        const hand = target.getCards('h').sort((a, b) => get.value(b, player, 'raw') - get.value(a, player, 'raw'))
        if (get.attitude(target, player) <= 0) {
          const parity = Number(Math.random() < 0.6)
          return hand.filter((_card, place) => place % 2 === parity).slice(0, Math.floor(hand.length / 2))
        }
        const getWorth = (card: Card): number =>
          get.value(card, target) + (get.tag(card, 'damage') ? 1.5 : 0) + (get.tag(card, 'draw') && player.isHealthy() ? 2 : 0)
        return hand.sort((a, b) => getWorth(b) - getWorth(a)).slice(0, Math.ceil(hand.length / 2))
      },
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const [lead, attitude] = [target.countCards('h') - player.countCards('h'), get.attitude(player, target)]
              const best = Math.max(...player.getCards('h').map((card) => get.value(card)))
              if (lead <= 0 || target.hasSkill('qingjian')) return 0
              if (attitude > 0) return 0.1
              if (best >= 8) return 0
              if (!attitude) return 0.2
              return lead >= 3 || best <= 5 + lead ? lead : 0
            },
          }),
        ({ player, target }) => player.give(player.getCards('h'), target),
        ({ event, player, target }) => {
          if (!target.countCards('h')) return event.finish()
          target
            .chooseCard([1, target.countCards('h')], true, '展示至少一张手牌')
            .set('$shown', lib.skill.xiashu.$chooseRevealedCards(player, target))
            .set('ai', (card) => Number(_status.event.$shown.includes(card)))
            .orEnd()
        },
        ({ event, player, target, result: { cards } }) => {
          const hidden = target.getCards('h').filter((card) => !cards.includes(card))
          const lead = cards.length - hidden.length
          const trusts = lead >= 2 || (lead >= 0 && get.attitude(target, player) > 0)
          const takesShown = trusts || (lead > -2 && Math.random() < [0.4, 0.45, 0.6][lead + 1])
          const name = get.translation(target)
          event.$halves = [cards, hidden]
          target.showCards(cards)
          player.chooseControl(takesShown ? 0 : 1).set('choiceList', [`获得${name}展示的牌`, `获得${name}未展示的牌`])
        },
        ({ event, player, target, result }) => target.give(event.$halves[result.index], player, result.index === 0),
      ],
      ai: { expose: 0.1 },
    },
    kuanshi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => player.askTarget({ ai: (target, player) => (get.attitude(player, target) > 0 ? 1 / Math.sqrt(target.hp + 1) : 0) }),
        ({ player, target }) => {
          target.removeSkill('kuanshi2')
          target.storage.kuanshi2 = player
          target.addSkill('kuanshi2')
        },
      ],
    },
    kuanshi2: {
      mark: 'character',
      intro: { content: '下一次受到超过1点的伤害时，防止此伤害，然后$跳过下个回合的摸牌阶段' },
      onremove: true,
      trigger: { player: 'damageBegin' },
      forced: true,
      priority: -11,
      filter: ({ num, finished }) => num > 1 && !finished,
      content: [
        ({ player, trigger }) => {
          trigger.dropReactions()
          trigger.cancel()
          player.storage.kuanshi2.skip('phaseDraw')
          player.removeSkill('kuanshi2')
        },
      ],
      group: 'kuanshi2_remove',
      subSkill: {
        remove: {
          trigger: { global: ['phaseBegin', 'dieAfter'] },
          forced: true,
          popup: false,
          filter: (event, player) => event.player === player.storage.kuanshi2,
          content: [({ player }) => player.removeSkill('kuanshi2')],
        },
      },
    },
  },
  texts: {
    kanze: '阚泽',
    xiashu: '下书',
    xiashu_info: '出牌阶段开始时，你可以将所有手牌交给一名其他角色，然后其展示至少一张手牌，你选择获得其展示的或未展示的所有手牌。',
    kuanshi: '宽释',
    kuanshi_info: '结束阶段，你可以选择一名角色。直到你的下个回合开始，其下一次受到大于1点的伤害时，防止此伤害，然后你跳过下个摸牌阶段。',
    kuanshi2: '宽释',
  },
}
