export const hs_amala: Character = {
  entry: ['female', 'wu', 3, ['azaowu', 'shouwang']],
  skills: {
    azaowu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (event, player) =>
        player.countCards('h', { type: 'basic' }) > 0 && ['sha', 'jiu', 'tao'].some((name) => event.accepts({ name })),
      chooseButton: {
        dialog: (event) => {
          const attacks = [undefined, 'fire', 'thunder'].map((nature) => ['基本', '', 'sha', nature])
          const others = get.inpile('basic', (name) => name !== 'sha').map((name) => ['基本', '', name])
          return ['造物', [[...attacks, ...others].filter(([, , name]) => event.accepts({ name: name! })), 'vcard']]
        },
        check: ({ link: [, , name, nature] }) => {
          const { player } = _status.event
          const card = { name, nature }
          if (!game.hasPlayer((seat) => player.canUse(card, seat) && get.effect(seat, card, player, player) > 0)) return 0
          const worth: Record<string, number> = { tao: 5, xuejibingbao: 4, jiu: 3.01, fire: 2.95, thunder: 2.92, sha: 2.9 }
          return worth[nature ?? name] ?? 2 + 2 * _status.event.getRand()
        },
        backup: ([[, , name, nature]]) => ({
          filterCard: { type: 'basic' },
          viewAs: { name, nature },
          popname: true,
          ai1: (card) => 6 - get.value(card),
        }),
        prompt: ([[, , name, nature]]) => `将一张基本牌当作${nature ? get.translation(nature) : ''}${get.translation(name)}使用`,
      },
      ai: {
        order: () => {
          const { event } = _status
          const { player } = event
          return event.accepts({ name: 'jiu' }) && get.effect(player, { name: 'jiu' }, player, player) > 0 ? 3.1 : 2.9
        },
        result: { player: 1 },
      },
    },
    shouwang: {
      enable: 'chooseToUse',
      filter: ({ type, dying }) => type === 'dying' && !dying!.hasSkill('shouwang2'),
      selectTarget: -1,
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      content: [
        ({ target }) => {
          target.recover()
          target.changeHujia()
          target.addSkill('shouwang2')
        },
      ],
      ai: {
        order: 6,
        save: true,
        skillTagFilter: () => _status.dying.some((seat) => !seat.hasSkill('shouwang2')),
        result: { target: 3 },
        threaten: 1.6,
      },
    },
    shouwang2: { mark: true, intro: { content: '已发动' } },
  },
  texts: {
    hs_amala: '阿玛拉',
    azaowu: '造物',
    azaowu_info: '出牌阶段限一次，你可以将一张基本牌当任意一张基本牌使用。',
    azaowu_backup: '造物',
    shouwang: '守望',
    shouwang_info: '每名角色每局限一次，当一名角色处于濒死状态时，你可以令其回复1点体力并获得1点护甲。',
    shouwang2: '守望',
  },
}
