export const guanping: Character = {
  entry: ['male', 'shu', 4, ['longyin']],
  pairs: ['guanyu'],
  intro:
    '关羽的长子，演义中是他在河北收下的义子。自少随父征战，曾随刘备入川，后回荆州助父北攻襄樊，与庞德大战不分胜负。兵败麦城，与父亲一同遇害。',
  skills: {
    longyin: {
      trigger: { global: 'shaBegin' },
      direct: true,
      filter: (event, player) =>
        event.target === event.targets[0] &&
        event.player === _status.currentPhase &&
        event.getParent(2).type === 'phase' &&
        player.countCards('he') > 0,
      /** Returns whether the player profits from letting `user` attack once more. */
      $isWorthExtraAttack: (player: Player, user: Player, card: CardLike) => {
        if (get.attitude(player, user) <= 0) return false
        if (get.color(card) === 'red') return true
        if (user.getEquip('zhuge') || ['paoxiao', 'tanlin3', 'zhaxiang2', 'fengnu'].some((skill) => user.hasSkill(skill))) return false
        const holdsOne = player.countCards('h', 'sha') > 0
        if (user === player) return holdsOne
        return Math.random() < ((holdsOne ? [0, 0, 0.5, 0.8] : [0, 0, 0.2, 0.5])[user.countCards('h')] ?? 1)
      },
      content: [
        ({ player, trigger: { player: user, card } }) =>
          player.askDiscard({ target: user, position: 'he', worth: lib.skill.longyin.$isWorthExtraAttack(player, user, card) && 6 }),
        ({ player, trigger }) => {
          trigger.player.refundCard('sha')
          if (get.color(trigger.card) === 'red') player.draw()
        },
      ],
    },
  },
  texts: {
    guanping: '关平',
    longyin: '龙吟',
    longyin_info: '当一名角色于其出牌阶段使用【杀】时，你可以弃置一张牌，令此【杀】不计入使用次数；若此【杀】为红色，你摸一张牌。',
  },
}
