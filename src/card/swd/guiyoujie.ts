export const guiyoujie: CardFile = {
  kind: {
    type: 'delay',
    fullskin: true,
    filterTarget: (card, player, target) => target !== player && lib.filter.judge(card, player, target),
    judge: (card) => (get.color(card) === 'black' ? -3 : 0),
    effect: [
      ({ player, result }) => {
        if (result.bool !== false) return
        player.turnOver()
        player.draw()
      },
    ],
    ai: { value: 6, useful: 1, order: 1, result: { target: (_player, target) => (target.hasSkillTag('noturn') ? 0 : -3) } },
  },
  texts: {
    guiyoujie: '鬼幽结',
    guiyoujie_bg: '结',
    guiyoujie_info: '出牌阶段，对一名其他角色使用。其判定阶段进行判定，若结果为黑色，其翻面并摸一张牌。',
  },
}
