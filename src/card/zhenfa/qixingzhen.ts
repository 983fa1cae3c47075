export const qixingzhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: (_card, player) => player.siege!() || player.sieged!(),
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    content: [
      ({ player }) =>
        player.oneByOne(
          game.filterPlayer((seat) => seat.siege!(player)),
          [
            ({ player, target }) => {
              player.line(target, 'green')
              player.discardPlayerCard(target, true)
            },
          ],
        ),
      ({ player }) => {
        const besieged = game.filterPlayer((seat) => seat.sieged!(player))
        if (besieged.length) player.useCard({ name: 'sha' }, besieged, false)
      },
    ],
    ai: { order: 7, result: { target: 1 } },
  },
  texts: {
    qixingzhen: '七星阵',
    qixingzhen_info: '弃置所有围攻你的角色各一张牌，然后视为对所有你围攻的角色使用一张不计入出杀次数的杀',
  },
}
