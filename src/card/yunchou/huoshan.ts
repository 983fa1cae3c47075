import { createWanderingTrick } from '../wandering.ts'

export const huoshan: CardFile = {
  kind: {
    ...createWanderingTrick(),
    cardcolor: 'red',
    cardnature: 'fire',
    judge: (card) => (get.suit(card) === 'heart' && get.number(card) >= 2 && get.number(card) <= 9 ? -6 : 0),
    effect: [
      ({ player, card, result }) => {
        if (result.bool !== false) return player.addJudgeNext(card as Card)
        const near = game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1).sortBySeat(player)
        player.damage(2, 'fire', 'nosource')
        for (const seat of near) seat.damage('fire', 'nosource')
      },
    ],
  },
  texts: {
    huoshan: '火山',
    huoshan_info:
      '出牌阶段，对自己使用。若判定结果为红桃2~9，则目标角色受到2点火焰伤害，距离目标1以内的其他角色受到1点火焰伤害。若判定不为红桃2~9，将之移动到下家的判定区里。',
  },
}
