export const pangtong: Character = {
  entry: ['male', 'shu', 3, ['xinlianhuan', 'niepan']],
  intro:
    '字士元，襄阳人，与诸葛亮齐名，人称“凤雏”。初任耒阳县令，不理政事，经鲁肃、诸葛亮力荐方得重用，随刘备入蜀，献上中下三策取益州。围攻雒城时中流矢而亡，年仅三十六岁。',
  skills: {
    xinlianhuan: { group: ['lianhuan3', 'lianhuan2', 'lianhuan4'] },
    lianhuan: { group: ['lianhuan1', 'lianhuan2'] },
    lianhuan1: {
      audio: 2,
      enable: 'phaseUse',
      filterCard: { suit: 'club' },
      viewAs: { name: 'tiesuo' },
      viewAsFilter: (player) => player.countCards('h', { suit: 'club' }) > 0,
      prompt: '将一张梅花牌当铁锁连环使用',
      check: (card) => 4 - get.value(card),
    },
    lianhuan2: {
      audio: 2,
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', { suit: 'club' }) > 0,
      filterCard: { suit: 'club' },
      prompt: '将一张梅花牌置入弃牌堆并摸一张牌',
      check: (card) => 5 - get.useful(card),
      discard: false,
      delay: 0.5,
      prepare: (cards, player) => player.$throw(cards, 1000),
      content: [
        ({ player }) => player.draw(),
        ({ cards }) => {
          for (const card of cards) card.discard()
        },
      ],
      ai: { order: 1, result: { player: 1 } },
    },
    lianhuan3: {
      audio: 'lianhuan1',
      enable: 'phaseUse',
      filterCard: { suit: 'club' },
      viewAs: { name: 'tiesuo' },
      viewAsFilter: (player) => player.countCards('h', { suit: 'club' }) > 0,
      prompt: '将一张梅花牌当铁锁连环使用',
      check: (card) => 6 - get.value(card),
      // The AI chooses only one target, because `lianhuan4` then draws a card.
      ai2: (target: Player) => get.effect(target, 'lianhuan3'),
      ai: {
        order: 7.5,
        result: {
          target: (_player, target) => (ui.selected.targets.length ? 0 : target.isLinked() ? 1 : -1),
        },
      },
    },
    lianhuan4: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ skill, targets }) => skill === 'lianhuan3' && targets.length === 1,
      content: [({ player }) => player.draw()],
    },
    niepan: {
      audio: 2,
      unique: true,
      limited: true,
      animationStr: '涅盘',
      animationColor: 'fire',
      enable: 'chooseToUse',
      filter: (event, player) => {
        if (player.storage.niepan) return false
        return event.type === 'dying' ? event.dying === player : event.getParent().name === 'phaseUse'
      },
      content: [
        ({ player }) => {
          player.hp = Math.min(3, player.maxHp)
          player.update()
          player.discard(player.getCards('hej'))
        },
        ({ player }) => player.draw(3),
        ({ event, player }) => {
          player.awakenSkill(event.name)
          player.link(false)
          player.turnOver(false)
        },
      ],
      ai: {
        order: 0.5,
        save: true,
        skillTagFilter: (player) => !player.storage.niepan && player.hp <= 0,
        result: { player: (player) => (player.hp <= 0 || (player.hp === 1 && player.countCards('he') <= 1) ? 10 : 0) },
        threaten: (_player, target) => (target.storage.niepan ? 1 : 0.6),
      },
    },
    oldniepan: {
      inherit: 'niepan',
      filter: ({ type, dying }, player) => !player.storage.oldniepan && type === 'dying' && dying === player,
      ai: {
        order: 1,
        save: true,
        skillTagFilter: (player) => !player.storage.oldniepan && player.hp <= 0,
        result: { player: 10 },
        threaten: (_player, target) => (target.storage.oldniepan ? 1 : 0.6),
      },
    },
  },
  texts: {
    pangtong: '庞统',
    xinlianhuan: '连环',
    xinlianhuan_info: '出牌阶段，你可以将一张梅花手牌当【铁锁连环】使用，若你以此法仅指定了一个目标，你摸一张牌；你可以重铸一张梅花手牌。',
    lianhuan: '连环',
    lianhuan_info: '出牌阶段，你可以将一张梅花手牌当【铁锁连环】使用或重铸。',
    lianhuan1: '连环',
    lianhuan2: '连铸',
    lianhuan3: '连环',
    niepan: '涅槃',
    niepan_info:
      '限定技，出牌阶段，或当你处于濒死状态时，你可以将体力值调整至3点，弃置你区域里的所有牌，摸三张牌，然后重置你的武将牌并翻至正面。',
    oldniepan: '涅槃',
    oldniepan_info: '限定技，当你处于濒死状态时，你可以将体力值调整至3点，弃置你区域里的所有牌，摸三张牌，然后重置你的武将牌并翻至正面。',
  },
}
