export const yunchuizhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.siege!(),
    content: [
      ({ target }) => {
        target.addTempSkill('wushuang', { source: 'damageAfter' })
        target.announceSkill('wushuang')
      },
    ],
    ai: { order: 7, result: { target: 2 } },
  },
  texts: { yunchuizhen: '云垂阵', yunchuizhen_bg: '垂' },
}
