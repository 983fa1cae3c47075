import { createAdventure } from './adventure.ts'

export const gwmaoxian_hengsaite: CardFile = {
  kind: createAdventure('gw_hengsaite', {
    content: [
      ({ player }) => {
        const seats = game.filterPlayer((seat) => player.canUse('wanjian', seat)).sortBySeat(player)
        if (!seats.length) return
        player.addTempSkill('gwmaoxian_hengsaite_sha')
        player.useCard({ name: 'wanjian' }, seats)
      },
    ],
    ai: {
      result: {
        player: (player) =>
          Math.sign(
            game
              .filterPlayer((seat) => player.canUse('wanjian', seat))
              .reduce((sum, seat) => sum + Math.sign(get.effect(seat, { name: 'wanjian' }, player, player)) / Math.sqrt(seat.hp + 1), 0),
          ),
      },
    },
  }),
  skills: {
    gwmaoxian_hengsaite_sha: {
      trigger: { global: 'damageAfter' },
      silent: true,
      filter: (event) => event.getParent(3).name === 'gwmaoxian_hengsaite',
      content: [({ player }) => player.gainNew('sha', 'draw')],
    },
  },
  texts: {
    gwmaoxian_hengsaite: '亨赛特',
    gwmaoxian_hengsaite_info: '视为使用一张【万箭齐发】，每有一名角色因此受到伤害，你获得一张【杀】，然后结束出牌阶段',
  },
}
