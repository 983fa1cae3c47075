import { createWanderingTrick } from '../wandering.ts'

export const hongshui: CardFile = {
  kind: {
    ...createWanderingTrick(),
    judge: (card) => (get.suit(card) === 'club' && get.number(card) >= 2 && get.number(card) <= 9 ? -3 : 0),
    effect: [
      ({ player, card, result }) => {
        if (result.bool !== false) return player.addJudgeNext(card as Card)
        for (const seat of game.filterPlayer().sortBySeat(player)) {
          const taken = seat === player ? 3 : 3 - Math.max(1, get.distance(player, seat))
          if (taken <= 0) continue
          if (seat.countCards('he')) seat.randomDiscard(taken)
          else seat.loseHp()
        }
      },
    ],
  },
  texts: {
    hongshui: '洪水',
    hongshui_info:
      '出牌阶段，对自己使用。若判定结果为梅花2~9，该角色随机弃置3张牌，距离该角色为X的角色随机弃置3-X张牌，若没有牌则失去一点体力，X至少为1',
  },
}
