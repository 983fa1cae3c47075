export const fengyangzhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.sieged!(),
    content: [
      ({ target }) => {
        target.addTempSkill('feiying', { player: 'damageAfter' })
        target.announceSkill('feiying')
      },
    ],
    ai: { order: 7, result: { target: 2 } },
  },
  texts: { fengyangzhen: '风扬阵' },
}
