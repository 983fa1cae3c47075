export const jg_simayi: Character = {
  entry: ['male', 'wei', 5, ['xuanlei', 'sfanshi', 'konghun']],
  skills: {
    xuanlei: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('j')),
      content: [
        ({ player }) => {
          for (const seat of game.filterPlayer((seat) => seat !== player && seat.countCards('j')).sortBySeat(player)) seat.damage('thunder')
        },
      ],
    },
    sfanshi: { trigger: { player: 'phaseEnd' }, forced: true, content: [({ player }) => player.loseHp()] },
    konghun: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => game.players.length > 2 && player.hp <= (game.players.length >= 6 ? 2 : 1),
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, Math.min(4, Math.floor((game.players.length - 1) / 2))],
            filter: lib.filter.notMe,
            ai: (target, player) => get.damageEffect(target, player, player, 'thunder') + 1,
            line: 'thunder',
          }),
        ({ player, targets }) => {
          for (const seat of targets.sortBySeat(player)) seat.damage('thunder')
        },
        ({ player, targets }) => player.recover(targets.length),
      ],
    },
  },
  texts: {
    jg_simayi: '断狱仲达',
    xuanlei: '玄雷',
    xuanlei_info: '锁定技，准备阶段，你对判定区里有牌的其他角色各造成1点雷电伤害。',
    sfanshi: '反噬',
    sfanshi_info: '锁定技，结束阶段，你失去1点体力。',
    konghun: '控魂',
    konghun_info:
      '出牌阶段开始时，若你的体力值不大于1（存活角色不少于六名时改为2），你可以对至多X名其他角色各造成1点雷电伤害，然后回复等量的体力（X为其他角色数的一半，向下取整且至多为4）。',
  },
}
