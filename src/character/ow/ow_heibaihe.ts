export const ow_heibaihe: Character = {
  entry: ['female', 'qun', 3, ['juji', 'duwen', 'dulei']],
  intro:
    '她曾是舞台上的芭蕾舞者，遭人掳走改造后，心跳慢得几乎停止，肌肤也变成了冰冷的蓝色。如今她是耐心最好的杀手，像蜘蛛一样布下毒雷，静静等待猎物走进准星。',
  skills: {
    juji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      selectCard: [1, 4],
      complexCard: true,
      filterCard: (card) => ui.selected.cards.every((other) => get.suit(other) !== get.suit(card)),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      check: (card) => (ui.selected.cards.length > 1 ? 0 : 5 - get.value(card)),
      content: [
        ({ player, target, cards }) => {
          const suits = cards.map((card) => get.suit(card))
          const hasSuit = target.getCards('h').some((card) => suits.includes(get.suit(card)))
          player.popup(hasSuit ? '成功' : '失败')
          if (!hasSuit) return
          player.storage.juji2 = target
          player.addTempSkill('juji2', { player: 'phaseAfter' })
        },
      ],
      ai: {
        order: 4,
        result: {
          target: (player, target) => {
            const isEasy = target.countCards('h') <= 1 && get.distance(player, target, 'attack') <= 1
            if (!player.countCards('h', 'sha') || isEasy || get.attitude(player, target) > 0) return 0
            const victims = game.filterPlayer((seat) => seat !== player && player.canUse('sha', seat, false))
            const effects = victims.map((seat) => get.effect(seat, { name: 'sha' }, player, player))
            const best = Math.max(...effects)
            return best > 0 && victims[effects.indexOf(best)] === target ? -1 : 0
          },
        },
      },
    },
    juji2: {
      mark: 'character',
      intro: { content: '与$的距离视为1且$不能闪避你的杀，直到回合结束' },
      onremove: true,
      group: 'juji3',
      ai: {
        effect: {
          player: (card, player, target) => (card.name === 'sha' && target && target === player.storage.juji2 ? [1, 0, 1, -1] : undefined),
        },
      },
    },
    juji3: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ target }, player) => target === player.storage.juji2,
      content: [({ trigger }) => void (trigger.directHit = true)],
      mod: { globalFrom: (from, to) => (to === from.storage.juji2 ? -Infinity : undefined) },
    },
    duwen: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => player.countCards('h') === event.player.countCards('h') && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
      ai: { threaten: 1.5 },
    },
    dulei: {
      enable: 'phaseUse',
      filter: (_event, player) => !player.hasSkill('dulei2'),
      filterCard: true,
      discard: false,
      lose: false,
      prepare: (_cards, player) => player.$give(1, player, false),
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, cards }) => {
          player.addSkill('dulei2')
          player.stash('dulei2', cards)
        },
      ],
      ai: { order: 1, result: { player: 1 } },
    },
    dulei2: {
      intro: {
        nocount: true,
        mark: (dialog, cards: Card[], player) => {
          if (!player.isUnderControl(true)) return '已发动诡雷'
          dialog.add(cards)
          return get.translation(cards)
        },
      },
      trigger: { target: 'useCardToBegin' },
      forced: true,
      filter: ({ card, player: user }, player) =>
        user !== player && player.stashed('dulei2').some((mine) => get.suit(mine) === get.suit(card)),
      content: [
        ({ player }) => player.showCards(player.stashed('dulei2'), `${get.translation(player)}发动了【诡雷】`),
        ({ player, trigger }) => {
          player.removeSkill('dulei2')
          trigger.player.loseHp()
        },
        ({ trigger }) => trigger.player.randomDiscard(),
      ],
    },
  },
  texts: {
    ow_heibaihe: '黑百合',
    juji: '狙击',
    juji_info:
      '出牌阶段限一次，你可以弃置任意张花色各不相同的牌并选择一名有手牌的其他角色。若其手牌中有其中一种花色，本回合你与其的距离视为1，且其不能闪避你的【杀】。',
    juji2: '狙击',
    juji3: '狙击',
    duwen: '毒吻',
    duwen_info: '锁定技，你对手牌数与你相同的角色造成的伤害+1。',
    dulei: '诡雷',
    dulei_info:
      '出牌阶段，若你没有“诡雷”，你可以将一张手牌背面朝上置于武将牌上。当其他角色对你使用同花色的牌时，你移去此牌，其失去1点体力并随机弃置一张牌。',
    dulei2: '诡雷',
  },
}
