import { createAdventure } from './adventure.ts'

export const gwmaoxian_jieluote: CardFile = {
  kind: createAdventure('gw_jieluote', {
    filterTarget: true,
    content: [({ target }) => target.damage(target.isMaxHp() && target.hp > 2 ? 2 : 1)],
    ai: {
      tag: { damage: 1 },
      result: {
        player: (player, target) => {
          const gain = target ? get.damageEffect(target, player, player) : 0
          if (gain <= 0) return 0
          if (!target.isMaxHp() || target.hp <= 2) return Math.sqrt(gain) * ([1.6, 1.1][target.hp - 1] ?? 1)
          return get.attitude(player, target) > 0 ? 0 : Math.sqrt(gain) * ([2, 1.5][target.hp - 3] ?? 1.1)
        },
      },
    },
  }),
  texts: {
    gwmaoxian_jieluote: '杰洛特',
    gwmaoxian_jieluote_info: '对一名角色造成1点伤害，若其体力值大于2且为全场最多（或之一）则改为2点，然后结束出牌阶段',
  },
}
