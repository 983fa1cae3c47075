export const dongbai: Character = {
  entry: ['female', 'qun', 3, ['lianzhu', 'xiehui']],
  pairs: ['dongzhuo'],
  intro: '董卓的孙女。董卓专权时，她尚未及笄便受封渭阳君，于郿坞筑坛受印，百官导从。董卓伏诛后，与族人一同被杀。',
  skills: {
    lianzhu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => {
        const value = get.value(card)
        if (get.color(card) === 'black') return value >= 6 ? 0 : 20 - value
        return _status.event.player.needsToDiscard() ? 7 - value : 0
      },
      content: [
        ({ event, player, target, cards }) => {
          if (get.color(cards[0]) !== 'black') event.finish()
          target.gain(cards, player)
        },
        ({ player, target }) =>
          target
            .chooseToDiscard('he', 2, `弃置两张牌，或令${get.translation(player)}摸两张牌`)
            .set('$resists', get.attitude(target, player) < 0)
            .set('ai', (card) => (_status.event.$resists ? 7 - get.value(card) : 0)),
        ({ player, result }) => {
          if (!result.bool) player.draw(2)
        },
      ],
      ai: {
        order: 8,
        expose: 0.2,
        result: {
          target: (player, target) => {
            const [card] = ui.selected.cards
            if (!card || get.color(card) === 'black') return -1
            return target.countCards('h') < player.countCards('h') ? 1 : 0.5
          },
        },
      },
    },
    xiehui: {
      mod: { maxHandcard: (player, limit) => limit + player.countCards('h', { color: 'black' }) },
      trigger: { global: 'gainBegin' },
      forced: true,
      popup: false,
      filter: ({ source, player: gainer, cards }, player) =>
        source === player && gainer !== player && cards.some((card) => get.color(card) === 'black'),
      content: [
        ({ trigger: { player: gainer, cards } }) => {
          gainer.storage.xiehui2 ??= []
          gainer.storage.xiehui2.addArray(cards.filter((card) => get.color(card) === 'black'))
          gainer.addSkill('xiehui2')
          gainer.updateMarks('xiehui2')
        },
      ],
    },
    xiehui2: {
      mark: true,
      intro: { content: '不能使用、打出或弃置获得的黑色牌', nocount: true },
      onremove: true,
      group: ['xiehui3', 'xiehui4'],
      $forbidsOthers: (card: CardLike, player: Player): false | undefined => (player.storage.xiehui2?.includes(card) ? false : undefined),
      mod: {
        cardEnabled: (card, player) => lib.skill.xiehui2.$forbidsOthers(card, player),
        cardUsable: (card, player) => lib.skill.xiehui2.$forbidsOthers(card, player),
        cardRespondable: (card, player) => lib.skill.xiehui2.$forbidsOthers(card, player),
        cardSavable: (card, player) => lib.skill.xiehui2.$forbidsOthers(card, player),
        cardDiscardable: (card, player) => lib.skill.xiehui2.$forbidsOthers(card, player),
      },
    },
    xiehui3: {
      trigger: { player: 'changeHp' },
      silent: true,
      filter: ({ num }) => num < 0,
      content: [({ player }) => player.removeSkill('xiehui2')],
    },
    xiehui4: {
      trigger: { player: 'loseEnd' },
      silent: true,
      content: [({ player, trigger }) => player.storage.xiehui2?.removeArray(trigger.cards)],
    },
  },
  texts: {
    dongbai: '董白',
    lianzhu: '连诛',
    lianzhu_info: '出牌阶段限一次，你可以展示一张牌并交给一名其他角色。若此牌为黑色，其选择一项：1.弃置两张牌；2.令你摸两张牌。',
    xiehui: '黠慧',
    xiehui_info: '锁定技，你的黑色牌不占用手牌上限；其他角色获得你的黑色牌后，不能使用、打出或弃置这些牌，直到其体力值减少。',
    xiehui2: '黠慧',
  },
}
