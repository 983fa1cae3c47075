export const zong: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    modeimage: 'versus',
    cardcolor: 'red',
    toself: true,
    enable: (_card, player) => player.isDamaged(),
    savable: (_card, player, dying) => dying.side === player.side,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player && target.isDamaged(),
    modTarget: (_card, _player, target) => target.isDamaged(),
    content: [({ target }) => target.recover()],
    ai: {
      basic: { useful: [8, 6.5, 5, 4], value: [8, 6.5, 5, 4] },
      order: (_card, player) => (player.hasSkillTag('pretao') ? 5 : 2),
      result: {
        target: (player, target) => {
          const excess = player.needsToDiscard()
          const keeps = !excess || (excess === 1 && target.countCards('h', 'tao') <= 1)
          if (target.hp < 2 || !keeps || !target.hasFriend()) return 2
          const isNeeded = game.hasPlayer((seat) => seat !== target && seat.hp <= 1 && get.attitude(target, seat) >= 3)
          return target.hp > 2 || !excess || isNeeded ? 0 : 2
        },
      },
      tag: { recover: 1, save: 1 },
    },
  },
  texts: {
    zong: '粽',
    zong_info: '1. 出牌阶段对自己使用，回复1点体力；2. 自己或队友濒死时对其使用，目标角色回复1点体力',
  },
}
