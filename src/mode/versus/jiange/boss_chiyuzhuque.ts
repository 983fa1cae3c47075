export const boss_chiyuzhuque: Character = {
  entry: ['male', 'shu', 5, ['boss_jiguan', 'boss_yuhuojg', 'boss_tianyun'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_tianyun: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target.isEnemyOf(player),
            ai: (target, player) => {
              if (player.hp <= 1 || get.attitude(player, target) > -3) return 0
              const harm = get.damageEffect(target, player, player, 'fire')
              return harm > 0 ? harm + target.countCards('e') / 2 : 0
            },
            line: 'fire',
          }),
        ({ player }) => player.loseHp(),
        ({ target }) => target.damage(2, 'fire'),
        ({ player, target }) => target.discard(target.getDiscardableCards(player, 'e')),
      ],
      ai: { threaten: 2 },
    },
  },
  texts: {
    boss_chiyuzhuque: '炽羽朱雀',
    boss_tianyun: '天陨',
    boss_tianyun_info: '结束阶段，你可以失去1点体力，然后令一名敌方角色受到2点火焰伤害并弃置其装备区里的所有牌',
  },
}
