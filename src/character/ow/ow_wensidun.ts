export const ow_wensidun: Character = {
  entry: ['male', 'shu', 4, ['feitiao', 'dianji']],
  intro:
    '在实验基地里长大的猩猩科学家，戴着养父留下的眼镜，性情温和，嗜好甜食。他背着自制的喷射背包跃入敌阵，用电弧驱散对手，始终相信世界可以变得更好。',
  skills: {
    feitiao: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            position: 'he',
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              if (attitude >= 0) return 0
              return target.countCards('he') ? Math.min(2, Math.max(0, get.distance(player, target) - 1)) - attitude : -0.01
            },
          }),
        ({ player, target }) => {
          player.storage.feitiao2 = target
          player.addTempSkill('feitiao2')
          target.randomDiscard()
        },
      ],
    },
    feitiao2: {
      mark: 'character',
      intro: { content: '与$的距离视为1直到回合结束' },
      onremove: true,
      mod: { globalFrom: (from, to) => (to === from.storage.feitiao2 ? -Infinity : undefined) },
    },
    dianji: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      viewAs: { name: 'jingleishan', nature: 'thunder' },
      check: (card) => 8 - get.value(card),
      mod: {
        playerEnabled: (_card, player, target) =>
          _status.event.skill === 'dianji' && get.distance(player, target) > 2 ? false : undefined,
      },
      ai: { order: 8, expose: 0.2, threaten: 1.2 },
    },
  },
  texts: {
    ow_wensidun: '温斯顿',
    feitiao: '飞跳',
    feitiao_info: '出牌阶段开始时，你可以弃置一张牌并选择一名其他角色：其随机弃置一张牌，本回合你与其的距离视为1。',
    feitiao2: '飞跳',
    dianji: '电击',
    dianji_info: '出牌阶段限一次，你可以将一张手牌当【惊雷闪】对距离2以内的其他角色使用。',
  },
}
