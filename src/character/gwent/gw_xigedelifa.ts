export const gw_xigedelifa: Character = {
  entry: ['female', 'qun', 3, ['gwfusheng']],
  skills: {
    gwfusheng: {
      enable: 'chooseToUse',
      filter: ({ type, dying }) => type === 'dying' && !dying.isTurnedOver(),
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      selectTarget: -1,
      content: [
        ({ player, target }) => {
          target.turnOver()
          target.recover()
          if (target === player) player.draw(2)
          else game.asyncDraw([player, target])
        },
      ],
      ai: {
        order: 0.1,
        threaten: 1.6,
        save: true,
        skillTagFilter: () => _status.dying.some((seat) => !seat.isTurnedOver()),
        result: { target: 3 },
      },
    },
  },
  texts: {
    gw_xigedelifa: '希格德莉法',
    gwfusheng: '复生',
    gwfusheng_info: '当一名武将牌正面朝上的角色濒死时，你可以令其翻面并回复1点体力，然后你与其各摸一张牌。',
  },
}
