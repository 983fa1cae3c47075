export const jiangfei: Character = {
  entry: ['male', 'shu', 3, ['shengxi', 'shoucheng']],
  intro: '蒋琬字公琰，费祎字文伟，皆为诸葛亮所器重。诸葛亮去世后二人相继执掌蜀汉国政，宽和持重，保境息民，使蜀中安定近二十年。',
  skills: {
    shengxi: {
      audio: 2,
      audioname: ['liushan'],
      trigger: { player: 'phaseDiscardBegin' },
      frequent: true,
      filter: (_event, player) => !player.getStat('damage'),
      content: [({ player }) => player.draw(2)],
    },
    shoucheng: {
      audio: 2,
      trigger: { global: 'loseEnd' },
      filter: ({ player: seat, cards }) =>
        seat !== _status.currentPhase && !seat.countCards('h') && cards.some(({ original }) => original === 'h'),
      check: (event, player) => get.attitude(player, event.player) > 0,
      logTarget: 'player',
      content: [({ trigger }) => trigger.player.draw()],
      ai: { threaten: 1.3, expose: 0.2, noh: true },
    },
  },
  texts: {
    jiangfei: '蒋琬费祎',
    shengxi: '生息',
    shengxi_info: '弃牌阶段开始时，若你本回合没有造成过伤害，你可以摸两张牌。',
    shoucheng: '守成',
    shoucheng_info: '当一名角色于其回合外失去最后的手牌后，你可以令其摸一张牌。',
  },
}
