export const hs_khadgar: Character = {
  entry: ['male', 'shu', 3, ['midian', 'fuwen', 'jinzhou']],
  intro: '守护者的学徒，为了阻止堕落的老师，一夜之间白了头。此后他走遍各个世界，口袋里总装着读不完的书。',
  skills: {
    midian: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hasCard((card) => get.type(card, 'trick') === 'trick'),
      filterCard: (card) => get.type(card, 'trick') === 'trick',
      check: (card) => 10 - get.value(card),
      content: [
        ({ player }) =>
          player.gainNew(
            Array.from({ length: 3 }, () => get.inpile2('trick').randomGet()),
            'draw',
          ),
      ],
      ai: { order: 9.8, threaten: 1.8, result: { player: 1 } },
    },
    fuwen: {
      trigger: { player: 'phaseDiscardEnd' },
      frequent: true,
      filter: ({ cards }) => cards?.some((card) => get.type(card, 'trick') === 'trick'),
      content: [({ player }) => player.changeHujia()],
    },
    jinzhou: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h', { suit: 'spade' }) > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target !== player && !target.hasSkill('fengyin'),
            ai: (target, player) => {
              if (get.attitude(player, target) >= 0 || target.getSkills().every((skill) => get.is.locked(skill))) return 0
              return target.hasSkillTag('maixie') ? 2 : get.threaten(target)
            },
          }),
        ({ target }) => target.addTempSkill('fengyin', { player: 'phaseAfter' }),
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
  },
  texts: {
    hs_khadgar: '卡德加',
    midian: '秘典',
    midian_info: '出牌阶段限一次，你可以弃置一张锦囊牌，获得三张随机的锦囊牌。',
    fuwen: '符文',
    fuwen_info: '弃牌阶段结束时，若你于此阶段弃置了锦囊牌，你可以获得1点护甲。',
    jinzhou: '禁咒',
    jinzhou_info: '结束阶段，若你有黑桃手牌，你可以令一名其他角色的非锁定技失效，直到其下个回合结束。',
  },
}
