import { createWanderingTrick } from '../wandering.ts'

export const shandian: CardFile = {
  kind: {
    ...createWanderingTrick(),
    audio: true,
    cardnature: 'thunder',
    judge: (card) => (get.suit(card) === 'spade' && get.number(card) >= 2 && get.number(card) <= 9 ? -6 : 0),
    effect: [
      ({ player, card, result }) => {
        if (result.bool === false) player.damage(3, 'thunder', 'nosource')
        else player.addJudgeNext(card as Card)
      },
    ],
  },
  texts: {
    shandian: '闪电',
    shandian_bg: '电',
    shandian_info: '出牌阶段，对自己使用。判定阶段进行判定，若结果为黑桃2~9，受到3点雷电伤害，否则将此牌移动到下家的判定区里。',
  },
}
