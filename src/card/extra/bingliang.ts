export const bingliang: CardFile = {
  kind: {
    type: 'delay',
    audio: true,
    fullskin: true,
    range: { global: 1 },
    filterTarget: (card, player, target) => target !== player && lib.filter.judge(card, player, target),
    judge: (card) => (get.suit(card) === 'club' ? 0 : -3),
    effect: [
      ({ player, result }) => {
        if (result.bool === false) player.skip('phaseDraw')
      },
    ],
    ai: {
      basic: { order: 1, useful: 1, value: 4 },
      result: { target: (_player, target) => (target.hasJudge('caomu') ? 0 : -1.5 / Math.sqrt(target.countCards('h') + 1)) },
      tag: { skip: 'phaseDraw' },
    },
  },
  texts: {
    bingliang: '兵粮寸断',
    bingliang_bg: '粮',
    bingliang_info: '目标角色判定阶段进行判定：若判定结果不为梅花，则跳过该角色的摸牌阶段。',
  },
}
