export const mamian: Character = {
  entry: ['male', 'qun', 4, ['lianyu', 'guiji']],
  skills: {
    lianyu: {
      enable: 'phaseUse',
      usable: 1,
      line: 'fire',
      filterCard: { color: 'red' },
      filter: (_event, player) => player.hasCard({ color: 'red' }),
      filterTarget: true,
      selectTarget: -1,
      check: (card) => 6 - get.value(card),
      content: [({ target }) => target.damage('fire')],
      ai: {
        order: 1,
        expose: 0.1,
        result: { player: (player) => game.countPlayer((seat) => get.damageEffect(seat, player, player, 'fire')) },
      },
    },
    guiji: {
      trigger: { player: 'phaseJudgeBegin' },
      forced: true,
      filter: (_event, player) => player.countCards('j') > 0,
      content: [({ player }) => player.randomDiscard('j')],
      ai: { effect: { target: (card, _player, target) => (get.type(card) === 'delay' && !target.countCards('j') ? 0.1 : undefined) } },
    },
  },
  texts: {
    mamian: '马面',
    lianyu: '炼狱',
    lianyu_info: '出牌阶段限一次，你可以弃置一张红色手牌，从你开始对所有角色各造成1点火焰伤害。',
    guiji: '诡计',
    guiji_info: '锁定技，判定阶段开始时，你随机弃置判定区里的一张牌。',
  },
}
