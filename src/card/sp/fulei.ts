import { shandian } from '../standard/shandian.ts'

export const fulei: CardFile = {
  kind: {
    type: 'delay',
    fullskin: true,
    cardnature: 'thunder',
    enable: (card, player) => player.canAddJudge(card),
    selectTarget: [-1, -1],
    filterTarget: (card, player, target) => target === player && lib.filter.judge(card, player, target),
    modTarget: (card, player, target) => lib.filter.judge(card, player, target),
    judge: (card) => (get.suit(card) === 'spade' ? -6 : 0),
    effect: [
      ({ player, card, result }) => {
        const { storage } = card as Card
        if (result.bool === false) {
          storage.fulei = (storage.fulei ?? 0) + 1
          player.damage(storage.fulei, 'thunder', 'nosource')
        }
        player.addJudgeNext(card as Card)
      },
    ],
    cancel: [({ player, card }) => player.addJudgeNext(card as Card)],
    ai: { basic: { order: 1, useful: 0, value: 0 }, result: shandian.kind.ai!.result },
  },
  texts: {
    fulei: '浮雷',
    fulei_info:
      '出牌阶段，对你使用。将【浮雷】放置于你的判定区里，若判定结果为黑桃，则目标角色受到X点雷电伤害（X为此锦囊判定结果为黑桃的次数）。判定完成后，将此牌移动到下家的判定区里。',
  },
}
