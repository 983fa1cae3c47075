export const liyan: Character = {
  entry: ['male', 'shu', 3, ['duliang', 'fulin']],
  intro:
    '字正方，南阳人，以才干著称，与诸葛亮同受刘备遗诏辅政。为人难以亲近，乡里说他“腹中有鳞甲”。北伐时督运粮草不继，又谎言推卸责任，被废为平民。',
  skills: {
    duliang: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => target.give(target.getCards('h').randomGets(1), player),
        ({ player, target }) => {
          const name = get.translation(target)
          player
            .chooseControlList('督粮', [`令${name}观看牌堆顶的两张牌，然后获得其中的基本牌`, `令${name}于下个摸牌阶段额外摸一张牌`], true)
            .set('choice', [0, 1].randomGet())
        },
        ({ event, target, result }) => {
          if (result.index === 1) {
            target.addSkill('duliang2')
            return event.finish()
          }
          event.takeTop(2)
          target.viewCards('督粮', event.cards)
        },
        ({ target, cards }) => {
          const basics = cards.filter((card) => get.type(card) === 'basic')
          for (const card of cards) if (!basics.includes(card)) card.discard()
          if (!basics.length) return
          target.gain(basics, 'draw')
          game.log(target, `获得了${get.cnNumber(basics.length)}张牌`)
        },
      ],
      ai: { order: 4, result: { target: -1, player: 0.1 } },
    },
    duliang2: {
      audio: false,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      mark: true,
      intro: { content: '下个摸牌阶段额外摸一张牌' },
      content: [
        ({ player, trigger }) => {
          trigger.num++
          player.removeSkill('duliang2')
        },
      ],
    },
    fulin: {
      trigger: { player: 'phaseDiscardBegin' },
      silent: true,
      content: [({ player }) => player.addTempSkill('fulin2', 'phaseDiscardAfter')],
      group: ['fulin_count', 'fulin_reset'],
      subSkill: {
        reset: {
          trigger: { player: ['phaseBegin', 'phaseEnd'] },
          silent: true,
          priority: 10,
          content: [({ player }) => void (player.storage.fulin = [])],
        },
        count: {
          trigger: { player: 'gainEnd' },
          silent: true,
          filter: (_event, player) => _status.currentPhase === player,
          content: [({ player, trigger }) => (player.storage.fulin ??= []).addArray(trigger.cards)],
        },
      },
    },
    fulin2: { mod: { ignoredHandcard: (card, player) => player.storage.fulin?.includes(card) || undefined } },
  },
  texts: {
    liyan: '李严',
    duliang: '督粮',
    duliang_info:
      '出牌阶段限一次，你可以随机获得一名其他角色的一张手牌，然后选择一项：令其观看牌堆顶的两张牌并获得其中的基本牌；或令其于下个摸牌阶段多摸一张牌。',
    duliang2: '督粮',
    fulin: '腹鳞',
    fulin_info: '锁定技，弃牌阶段，你本回合获得的牌不计入手牌数。',
  },
}
