import { createWanderingTrick } from '../wandering.ts'

export const fulei: CardFile = {
  kind: {
    ...createWanderingTrick(),
    cardnature: 'thunder',
    judge: (card) => (get.suit(card) === 'spade' ? -6 : 0),
    effect: [
      ({ event, player, card, result }) => {
        // 浮雷 moves on even if it kills the seat that it damages.
        event.forceDie = true
        if (result.bool !== false) return
        const { storage } = card as Card
        storage.fulei = (storage.fulei ?? 0) + 1
        player.damage(storage.fulei, 'thunder', 'nosource')
      },
      // Moves the card after the damage, so that the card skips seats killed by the damage.
      ({ player, card }) => player.addJudgeNext(card as Card),
    ],
  },
  texts: {
    fulei: '浮雷',
    fulei_info:
      '出牌阶段，对你使用。将【浮雷】放置于你的判定区里，若判定结果为黑桃，则目标角色受到X点雷电伤害（X为此锦囊判定结果为黑桃的次数）。判定完成后，将此牌移动到下家的判定区里。',
  },
}
