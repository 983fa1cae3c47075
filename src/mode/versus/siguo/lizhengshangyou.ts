export const lizhengshangyou: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    cardimage: 'lianjunshengyan',
    enable: true,
    selectTarget: -1,
    reverseOrder: true,
    filterTarget: (_card, _player, target) => (get.treasures(target.side) ? target.isDamaged() : target.countCards('he') > 0),
    content: [({ target }) => (get.treasures(target.side) ? target.recover() : target.chooseToDiscard('he', true))],
    ai: {
      basic: { order: 9, useful: [3, 1], value: 0 },
      result: { target: (_player, target) => (get.treasures(target.side) ? 1.5 : -1) },
      tag: { recover: 0.5, multitarget: 1 },
    },
  },
  texts: {
    lizhengshangyou: '力争上游',
    lizhengshangyou_info: '出牌阶段对所有角色使用，若目标角色的势力拥有龙船至宝，其回复1点体力，若目标角色的势力没有龙船至宝，其弃置一张牌',
  },
}
