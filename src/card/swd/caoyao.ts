export const caoyao: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    enable: true,
    range: { global: 1 },
    filterTarget: (_card, _player, target) => target.isDamaged(),
    content: [({ target }) => target.recover()],
    ai: { value: [7, 2], useful: [7, 2], order: 2.2, result: { target: 2 }, tag: { recover: 1 } },
  },
  texts: { caoyao: '草药', caoyao_info: '出牌阶段，对距离1以内的一名已受伤的角色使用。其回复1点体力。' },
}
