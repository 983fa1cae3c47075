export const taoyuan: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    cardcolor: 'red',
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.hp < target.maxHp,
    reverseOrder: true,
    content: [({ target }) => target.recover()],
    ai: {
      basic: { order: 1, useful: [3, 1], value: 0 },
      result: { target: (_player, target) => (target.hp < target.maxHp ? 2 : 0) },
      tag: { recover: 0.5, multitarget: 1 },
    },
  },
  texts: {
    taoyuan: '桃园结义',
    taoyuan_bg: '园',
    taoyuan_info: '出牌阶段，对所有已受伤的角色使用。每名目标角色回复1点体力。',
  },
}
