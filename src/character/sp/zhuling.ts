export const zhuling: Character = {
  entry: ['male', 'wei', 4, ['zhanyi']],
  intro:
    '字文博，清河人。本为袁绍部将，奉命助曹操征陶谦，认定曹操为明主，遂率部留下。从征马超、张鲁，屡立战功，名声仅次于徐晃，官至后将军。',
  skills: {
    zhanyi: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      check: (card) => {
        const { player } = _status.event
        const type = get.type(card, 'trick')
        if (player.hp < 3 || type === 'basic') return 0
        const isGoodVictim = (seat: Player): boolean =>
          player.canUse('sha', seat) && get.attitude(player, seat) < 0 && get.effect(seat, { name: 'sha' }, player, player) > 0
        return type === 'trick' || (type === 'equip' && player.hasSha() && game.hasPlayer(isGoodVictim)) ? 6 - get.value(card) : 0
      },
      content: [
        ({ player }) => player.loseHp(),
        ({ player, cards }) => {
          const type = get.type(cards[0], 'trick')
          player.addTempSkill(`zhanyi_${type}`)
          if (type === 'trick') player.draw(2)
        },
      ],
      ai: { order: 9.1, result: { player: 1 } },
    },
    zhanyi_basic: { group: ['zhanyi_basic_sha', 'zhanyi_basic_jiu', 'zhanyi_basic_tao'] },
    zhanyi_basic_sha: {
      enable: 'chooseToUse',
      filterCard: { type: 'basic' },
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h', { type: 'basic' }) > 0,
      prompt: '将一张基本牌当杀使用',
      check: (card) => 4 - get.value(card),
      ai: { respondSha: true, skillTagFilter: (player) => player.countCards('h', { type: 'basic' }) > 0 },
    },
    zhanyi_basic_jiu: {
      inherit: 'zhanyi_basic_sha',
      viewAs: { name: 'jiu' },
      prompt: '将一张基本牌当酒使用',
      check: (card) => (_status.event.type === 'dying' ? 1 : 4 - get.value(card)),
      ai: { save: true, skillTagFilter: (player) => player.hp <= 0 && player.countCards('h', { type: 'basic' }) > 0 },
    },
    zhanyi_basic_tao: {
      inherit: 'zhanyi_basic_sha',
      viewAs: { name: 'tao' },
      prompt: '将一张基本牌当桃使用',
      check: (card) => 8 - get.value(card),
      ai: { save: true, skillTagFilter: (player) => player.countCards('h', { type: 'basic' }) > 0 },
    },
    zhanyi_equip: {
      trigger: { player: 'shaBegin' },
      forced: true,
      popup: false,
      filter: ({ target }) => target.countCards('he') > 0,
      content: [
        ({ player, trigger }) => {
          player.logSkill('zhanyi', trigger.target)
          trigger.target.chooseToDiscard('he', 2, true)
        },
      ],
    },
    zhanyi_trick: { mod: { targetInRange: () => true } },
  },
  texts: {
    zhuling: '朱灵',
    zhanyi: '战意',
    zhanyi_info:
      '出牌阶段限一次，你可以弃置一张牌并失去1点体力，然后根据此牌的类别，于本回合获得效果：基本牌，你可以将一张基本牌当【杀】、【酒】或【桃】使用；锦囊牌，你摸两张牌且使用牌无距离限制；装备牌，你的【杀】对目标结算时，其弃置两张牌。',
    zhanyi_basic_sha: '战杀',
    zhanyi_basic_jiu: '战酒',
    zhanyi_basic_tao: '战桃',
  },
}
