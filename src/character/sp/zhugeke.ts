export const zhugeke: Character = {
  entry: ['male', 'wu', 3, ['aocai', 'duwu']],
  intro: '字元逊，诸葛瑾长子，自幼以机辩闻名。平定山越，孙权死后受命辅政，于东兴大破魏军。其后刚愎自用，强攻合肥新城惨败，被孙峻设宴刺杀。',
  skills: {
    aocai: {
      audio: 2,
      trigger: { player: 'chooseToRespondBegin' },
      frequent: true,
      filter: (event, player) => !event.responded && _status.currentPhase !== player,
      content: [
        ({ event, player, trigger }) => {
          const cards = game.peekPile(2)
          if (!cards.length) return event.finish()
          const answers = cards.filter(
            (card) => get.type(card) === 'basic' && trigger.accepts(card) && lib.filter.cardRespondable(card, player, trigger),
          )
          player
            .chooseCardButton(cards, '傲才：选择一张卡牌打出')
            .set('$answers', answers)
            .set('filterButton', ({ link }) => _status.event.$answers.includes(link))
            .orEnd()
        },
        ({
          player,
          trigger,
          result: {
            links: [card],
          },
        }) => {
          game.log(player, '傲才发动成功')
          trigger.dropReactions()
          trigger.responded = true
          trigger.result = { bool: true, card, cards: [card] }
          card.discard()
        },
      ],
      group: 'aocai2',
      ai: { effect: { target: (card) => (get.tag(card, 'respondShan') || get.tag(card, 'respondSha') ? 0.7 : undefined) } },
    },
    aocai2: {
      enable: 'chooseToUse',
      filter: ({ type, $aocaicards }) => type !== 'wuxie' && type !== 'trickuse' && $aocaicards?.length > 0,
      onChooseToUse: (event) => {
        if (!game.online && _status.currentPhase !== event.player && event.type !== 'wuxie') event.set('$aocaicards', game.peekPile(2))
      },
      chooseButton: {
        dialog: (event) => ['傲才：选择一张卡牌使用', event.$aocaicards],
        filter: ({ link }) => get.type(link) === 'basic' && _status.event.getParent().accepts(link),
        backup: ([card]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: { name: card.name, suit: card.suit, number: card.number, nature: card.nature },
          $card: card,
          onuse: (result) => void (result.cards = [(result.card = lib.skill[result.skill!].$card)]),
        }),
        prompt: ([card]) => `选择${get.translation(card)}的目标`,
      },
      ai: { order: 11, save: true, result: { player: (player) => (_status.event.dying ? get.attitude(player, _status.event.dying) : 1) } },
    },
    duwu: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => !player.hasSkill('duwu2'),
      filterCard: () => !ui.selected.targets.length,
      position: 'he',
      selectCard: [1, Infinity],
      complexSelect: true,
      complexCard: true,
      filterTarget: (_card, player, target) =>
        target !== player && target.hp === ui.selected.cards.length && get.distance(player, target, 'attack') <= 1,
      check: (card) => (ui.selected.cards.length < 3 ? [7, 6, 3][ui.selected.cards.length] - get.value(card) : 0),
      content: [
        ({ player, target }) => {
          player.addTempSkill('duwu3')
          target.damage()
        },
        ({ player }) => {
          if (player.hasSkill('duwu3')) return player.removeSkill('duwu3')
          player.addTempSkill('duwu2', { player: 'phaseBegin' })
          player.loseHp()
        },
      ],
      ai: {
        order: 2,
        damage: true,
        threaten: 1.5,
        expose: 0.3,
        result: {
          // The owner would lose its last hit point, which is only worth it to kill a lord.
          target: (player, target) =>
            player.hp <= 1 && target.hp <= 1 && target.identity !== 'zhu' ? 0 : get.damageEffect(target, player),
        },
      },
    },
    duwu2: {},
    duwu3: {
      trigger: { global: 'dying' },
      silent: true,
      priority: 15,
      filter: ({ reason }) => reason?.parent?.name === 'duwu',
      content: [({ player }) => player.removeSkill('duwu3')],
    },
  },
  texts: {
    zhugeke: '诸葛恪',
    aocai: '傲才',
    aocai_info: '当你于回合外需要使用或打出基本牌时，你可以观看牌堆顶的两张牌，并可以使用或打出其中一张所需的基本牌。',
    aocai2: '傲才',
    aocai2_backup: '傲才',
    duwu: '黩武',
    duwu_info:
      '出牌阶段，你可以弃置X张牌，对攻击范围内一名体力值为X的其他角色造成1点伤害；若其因此进入濒死状态，你失去1点体力，且本回合不能再发动此技能。',
  },
}
