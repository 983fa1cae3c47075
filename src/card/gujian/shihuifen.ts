export const shihuifen: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    global: 'g_shihuifen',
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ target }) =>
        target
          .chooseToRespond({ name: 'shan' })
          .set('prompt2', '否则本回合无法对其他角色使用卡牌')
          .set('autochoose', lib.filter.autoRespondShan),
      ({ target, result }) => {
        if (!result.bool && target.isIn()) target.addTempSkill('shihuifen', ['phaseUseAfter', 'phaseAfter'])
      },
    ],
    ai: {
      order: 1,
      value: [5, 1],
      useful: [5, 1],
      result: { target: (_player, target) => (target.countCards('h') >= 3 || target.needsToDiscard() ? -1.5 : 0) },
      tag: { respond: 1, respondShan: 1 },
    },
  },
  skills: {
    g_shihuifen: {
      trigger: { global: 'phaseUseBegin' },
      direct: true,
      filter: ({ player: acting, finished }, player) =>
        !finished &&
        (player.hasCard('shihuifen') || player.hasSkillTag('shihuifen')) &&
        !acting.hasSkill('shihuifen') &&
        lib.filter.targetEnabled({ name: 'shihuifen' }, player, acting),
      content: [({ player, trigger }) => player.offerCard('shihuifen', trigger.player)],
    },
    shihuifen: {
      mark: true,
      intro: { content: '使用卡牌无法指定其他角色为目标' },
      mod: { playerEnabled: (_card, player, target) => (target === player ? undefined : false) },
    },
  },
  texts: {
    shihuifen: '石灰粉',
    shihuifen_info: '其他角色的出牌阶段开始时，对其使用。其须打出一张【闪】，否则此阶段内使用牌不能指定其他角色为目标。',
  },
}
