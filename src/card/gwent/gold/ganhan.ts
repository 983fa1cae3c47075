import { createGoldSpell, drawLinesToAll } from '../tiers.ts'

export const gw_ganhan: CardFile = {
  kind: createGoldSpell({
    contentBefore: drawLinesToAll,
    content: [
      ({ player }) => {
        ui.clear()
        // Queues all events in one step, so that the effect continues even if it kills the user.
        for (const seat of game.filterPlayer().sortBySeat(player)) seat.loseMaxHp(true)
      },
    ],
    ai: {
      value: 7,
      useful: [5, 1],
      order: 0.5,
      result: {
        player: (player) => {
          const getHarm = ({ hp, maxHp }: Player): number => {
            if (hp === maxHp) return [3, 2, 1.5, 1][hp - 1] ?? 0.5
            return hp === maxHp - 1 ? ([0.5, 0.3, 0.2][hp - 1] ?? 0.15) : 0.1
          }
          return player.hasUnknown() ? 0 : game.countPlayer((seat) => -Math.sign(get.attitude(player, seat)) * getHarm(seat))
        },
      },
    },
  }),
  texts: { gw_ganhan: '干旱', gw_ganhan_info: '所有角色减少1点体力上限，然后结束出牌阶段。' },
}
