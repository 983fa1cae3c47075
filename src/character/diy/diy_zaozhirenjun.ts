export const diy_zaozhirenjun: Character = {
  entry: ['male', 'wei', 3, ['liangce', 'jianbi', 'juntun']],
  intro:
    '枣祗，颍川阳翟人，曾为曹操坚守东阿，首倡屯田；任峻字伯达，河南中牟人，任典农中郎将主持其事。数年之间所在积粟、仓廪皆满，史称军国之饶，起于枣祗而成于任峻。',
  skills: {
    liangce: {
      enable: 'phaseUse',
      usable: 1,
      filterCard: { type: 'basic' },
      viewAs: { name: 'wugu' },
      viewAsFilter: (player) => player.countCards('h', { type: 'basic' }) > 0,
      check: (card) => 6 - get.value(card),
      group: 'liangce2',
    },
    liangce2: {
      trigger: { global: 'wuguRemained' },
      direct: true,
      filter: ({ remained }) => remained?.length,
      content: [
        ({ event, player, trigger }) => {
          const left = trigger.remained!
          event.videoId = game.openCardDialog(get.prompt('liangce') + '（令一名角色获得这些牌）', left.slice())
          player
            .chooseTarget()
            .set('prompt', false)
            .set('$sign', left.filter(({ name }) => name === 'du').length * 2 >= left.length ? -1 : 1)
            .set('ai', (target) => _status.event.$sign * get.attitude(_status.event.player, target))
        },
        ({ event, player, trigger, result }) => {
          game.closeCardDialog(event.videoId!)
          if (!result.bool) return
          player.logSkill('liangce', result.targets)
          result.targets[0].gain(trigger.remained!.splice(0), 'gain2', 'log')
        },
      ],
    },
    jianbi: {
      trigger: { global: 'useCard' },
      direct: true,
      among: (event) => event.targets.slice(),
      priority: 5,
      filter: ({ card, targets, finished }, player) =>
        !finished && get.type(card) === 'trick' && !lib.card[card.name].multitarget && targets.length > 1 && targets.includes(player),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const { card, player: user } = _status.event.getTrigger()
              const worth = get.effect(target, card, user, player)
              return card.name === 'wugu' && !worth && get.attitude(player, target) < 0 ? 0.01 : -worth
            },
          }),
        ({ event, target, trigger }) => {
          trigger.targets.remove(target)
          if (!event.isMine()) game.delay()
        },
      ],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (get.tag(card, 'multineg')) return 'zerotarget'
            const kind = lib.card[card.name]
            if (get.tag(card, 'multitarget') && kind?.selectTarget === -1 && !kind.multitarget)
              return [1, Math.min(3, 1 + target.maxHp - target.hp)]
          },
        },
      },
    },
    juntun: {
      enable: 'phaseUse',
      position: 'he',
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      filterCard: { type: 'equip' },
      prompt: '将一张装备牌置入弃牌堆并摸一张牌',
      check: (card) => {
        const { player } = _status.event
        const worth = get.equipValue(card)
        const isAsGood = (other: Card): boolean =>
          other !== card && get.subtype(other) === get.subtype(card) && get.equipValue(other) >= worth
        if (player.countCards('he', isAsGood)) return 10
        return player.needsToDiscard() ? 0 : 4 - worth
      },
      discard: false,
      delay: 0.5,
      prepare: (cards, player) => player.$throw(cards, 1000),
      content: [({ player }) => player.draw(), ({ cards }) => cards[0].discard()],
      ai: { order: 8.5, result: { player: 1 } },
    },
  },
  texts: {
    diy_zaozhirenjun: '枣祗任峻',
    liangce: '粮策',
    liangce_info:
      '出牌阶段限一次，你可以将一张基本牌当【五谷丰登】使用；当任意【五谷丰登】结算后有剩余的牌时，你可以令一名角色获得这些牌。',
    jianbi: '坚壁',
    jianbi_info: '当一张普通锦囊牌指定了包括你在内的多个目标时，你可以取消其中一个目标。',
    juntun: '军屯',
    juntun_info: '出牌阶段，你可以重铸装备牌。',
  },
}
