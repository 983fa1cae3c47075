export const xk_guyuexuan: Character = {
  entry: ['male', 'qun', 4, ['rouquan', 'gzhenji']],
  skills: {
    rouquan: {
      enable: 'phaseUse',
      locked: false,
      filter: (_event, player) => player.countCards('e') > 0,
      filterCard: true,
      position: 'e',
      prompt: '将要重铸的牌置入弃牌堆并摸一张牌',
      discard: false,
      lose: false,
      delay: 0.5,
      prepare: (cards, player) => player.$throw(cards, 1000),
      check: (card) =>
        Number(
          _status.event.player.hasCard((held) => get.subtype(held) === get.subtype(card) && get.equipValue(held) >= get.equipValue(card)),
        ),
      content: [
        ({ player, cards }) => {
          player.lose(cards)
          player.draw()
        },
      ],
      mod: {
        selectTarget: (card, player, range) => {
          if (card.name === 'sha' && range[1] !== -1 && !player.getEquip(1)) range[1] = Infinity
        },
      },
      ai: { order: 9.5, result: { player: 1 } },
    },
    gzhenji: {
      trigger: { source: 'damageEnd' },
      frequent: true,
      filter: ({ card, player: hurt, _notrigger }, player) =>
        card?.name === 'sha' && _status.currentPhase === player && !_notrigger.includes(hurt),
      content: [
        ({ player }) => {
          player.draw()
          player.addTempSkill('gzhenji3')
        },
      ],
    },
    gzhenji3: { mod: { cardUsable: (card, _player, uses) => (card.name === 'sha' ? uses + 1 : undefined) } },
  },
  texts: {
    xk_guyuexuan: '谷月轩',
    rouquan: '柔拳',
    rouquan_info: '出牌阶段，你可以重铸装备区里的牌；若你没有武器，你使用【杀】可以指定任意名目标。',
    gzhenji: '震击',
    gzhenji_info: '当你于回合内使用【杀】造成伤害后，你可以摸一张牌，且本回合可以多使用一张【杀】（不叠加）。',
  },
}
