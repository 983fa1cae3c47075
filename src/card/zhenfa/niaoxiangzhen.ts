export const niaoxiangzhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, player, { identity, next, previous }) =>
      !['unknown', 'ye', player.identity].includes(identity) && [next.identity, previous.identity].includes(identity),
    content: [
      ({ target }) =>
        target
          .chooseToRespond({ name: 'shan' })
          .set('autochoose', lib.filter.autoRespondShan)
          .set('ai', (card: Card) => {
            const { player, source } = _status.event
            return get.damageEffect(player, source, player) < 0 ? get.unuseful2(card) : -1
          }),
      ({ target, result }) => {
        if (!result.bool) target.damage()
      },
    ],
    ai: {
      basic: { useful: 1 },
      order: 9,
      result: { target: -1.5 },
      tag: { respond: 1, respondShan: 1, damage: 1 },
    },
  },
  texts: {
    niaoxiangzhen: '鸟翔阵',
    niaoxiangzhen_info: '令所有非你阵营的队列的角色今次打出一张闪，或者受到一点伤害',
  },
}
