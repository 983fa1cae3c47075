export const lianjunshengyan: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    mode: ['guozhan'],
    enable: (_card, player) => !player.isUnseen(),
    filterTarget: (_card, player, { identity }) => identity !== 'unknown' && (identity !== player.identity || identity === 'ye'),
    changeTarget: (player, targets) => {
      const [{ identity }] = targets
      targets.push(player)
      if (identity !== 'ye') targets.addArray(game.filterPlayer((seat) => seat.identity === identity && !seat.hasSkill('diaohulishan')))
    },
    content: [
      ({ event, player, target, targets }) => {
        if (target !== player) return target.chooseDrawRecover(true)
        player.draw(targets.length - 1)
        event.finish()
      },
      ({ target }) => target.link(false),
    ],
    ai: {
      basic: { order: 3, useful: 2, value: 4 },
      result: { target: (player, target) => (player === target ? 0.8 : 1) },
    },
  },
  texts: {
    lianjunshengyan: '联军盛宴',
    lianjunshengyan_info:
      '出牌阶段，对你和你选择的除你的势力外的一个势力的所有角色。若目标角色：为你，你摸X张牌（X为该势力的角色数）；不为你，其选择一项：1、回复1点体力；2、摸一张牌，然后重置',
  },
}
