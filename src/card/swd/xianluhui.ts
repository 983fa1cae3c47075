export const xianluhui: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    selectTarget: -1,
    reverseOrder: true,
    filterTarget: (_card, _player, target) => target.isDamaged(),
    content: [({ target }) => target.changeHujia()],
    ai: {
      value: 3,
      useful: 3,
      order: 7,
      result: { target: (_player, { hp }) => (hp <= 1 ? 1.5 : hp === 2 ? 1.2 : 1) },
      tag: { multitarget: 1 },
    },
  },
  texts: { xianluhui: '仙炉灰', xianluhui_info: '出牌阶段，对所有已受伤的角色使用。每名目标角色获得1点护甲。' },
}
