export const chengong: Character = {
  entry: ['male', 'qun', 3, ['mingce', 'zhichi']],
  pairs: ['lvbu'],
  intro:
    '字公台，东郡人，性情刚直。早年助曹操取得兖州，后转迎吕布，屡献计策而多不被采用，曹操说他“有智而迟”。下邳城破被擒，拒不归降，从容赴死。',
  skills: {
    mingce: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.hasCard((card) => card.name === 'sha' || get.type(card) === 'equip', 'he'),
      filterCard: (card) => card.name === 'sha' || get.type(card) === 'equip',
      check: (card) => 8 - get.value(card),
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      targetprompt: ['得到牌', '出杀目标'],
      filterTarget: (_card, player, target) => {
        const [first] = ui.selected.targets
        return first ? lib.filter.filterTarget({ name: 'sha' }, first, target) : target !== player
      },
      discard: false,
      prepare: 'give',
      content: [
        ({ player, targets, cards }) => targets[0].gain(cards, player),
        ({ event, targets: [advised, victim] }) => {
          if (!advised.isIn()) return event.finish()
          advised
            .chooseControl('draw_card', '出杀')
            .set('prompt', `对${get.translation(victim)}使用一张杀，或摸一张牌`)
            .set('choice', get.effect(victim, { name: 'sha' }, advised, advised) > 0 ? 1 : 0)
        },
        ({ targets: [advised, victim], result }) =>
          result.control === 'draw_card' ? advised.draw() : advised.useCard({ name: 'sha' }, victim),
      ],
      ai: {
        order: 8.5,
        expose: 0.2,
        result: {
          player: (player) =>
            Number(game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) > 1 && get.attitude(seat, player) > 1)),
          target: () => (ui.selected.targets.length ? -0.1 : 1),
        },
      },
    },
    zhichi: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [({ player }) => player.addTempSkill('zhichi2', ['phaseAfter', 'phaseBefore'])],
    },
    zhichi2: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 15,
      mark: true,
      intro: { content: '杀或普通锦囊牌对你无效' },
      filter: ({ card, finished }) => !finished && (card.name === 'sha' || get.type(card) === 'trick'),
      content: [
        ({ player, trigger }) => {
          game.log(player, '发动了智迟，', trigger.card, '对', trigger.target, '失效')
          trigger.cancel()
        },
      ],
      ai: { effect: { target: (card) => (card.name === 'sha' || get.type(card) === 'trick' ? 'zeroplayertarget' : undefined) } },
    },
  },
  texts: {
    chengong: '陈宫',
    mingce: '明策',
    mingce_info:
      '出牌阶段限一次，你可以将一张【杀】或装备牌交给一名其他角色，并指定其攻击范围内的一名角色；其选择一项：视为对该角色使用一张【杀】，或摸一张牌。',
    zhichi: '智迟',
    zhichi_info: '锁定技，当你于回合外受到伤害后，本回合【杀】和普通锦囊牌对你无效。',
    zhichi2: '智迟',
    zhichi2_info: '智迟已发动',
  },
}
