import { createGoldSpell } from '../tiers.ts'

export const gw_yigeniyin: CardFile = {
  kind: createGoldSpell({
    $findStrongest: (player: Player): Player[] =>
      player.getEnemies().filter(({ hp }, _i, enemies) => enemies.every((other) => other.hp <= hp)),
    content: [
      ({ player }) => {
        const enemy: Player | undefined = lib.card.gw_yigeniyin.$findStrongest(player).randomGet()
        if (!enemy) return
        player.line(enemy, 'fire')
        enemy.damage('fire')
        game.delay()
      },
      ({ player }) => {
        const strongest = game.filterPlayer((seat) => seat.isMaxHp()).sortBySeat(player)
        player.line(strongest, 'fire')
        for (const seat of strongest) seat.damage('fire')
      },
    ],
    ai: {
      order: 0.7,
      result: {
        player: (player) => {
          const [enemy]: Player[] = lib.card.gw_yigeniyin.$findStrongest(player)
          if (!enemy) return 0
          const getBurnEffect = (seat: Player): number => get.damageEffect(seat, player, player, 'fire')
          const highestOtherHp = Math.max(...game.filterPlayer((seat) => seat !== enemy).map(({ hp }) => hp))
          if (enemy.hp - 1 > highestOtherHp) return getBurnEffect(enemy)
          const first = enemy.hp > highestOtherHp ? Math.sign(getBurnEffect(enemy)) : Number(enemy.hp < highestOtherHp)
          return first + game.countPlayer((seat) => seat.hp >= highestOtherHp && Math.sign(getBurnEffect(seat)))
        },
      },
    },
  }),
  texts: {
    gw_yigeniyin: '伊格尼印',
    gw_yigeniyin_info:
      '对敌方角色中体力值最大的一名随机角色造成1点火焰伤害，然后对场上体力值最大的所有角色各造成1点火焰伤害，然后结束出牌阶段。',
  },
}
