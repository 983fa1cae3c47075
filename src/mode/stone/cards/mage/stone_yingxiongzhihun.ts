export const stone_yingxiongzhihun: Character = {
  entry: ['male', 'wei', 1, ['mage_minghuo'], ['minskin', 'stone'], [1, 2, 'mage']],
  skills: {
    mage_minghuo: {
      trigger: { global: 'damageBegin' },
      forced: true,
      filter: (event, player) => event.source === player.getLeader() && event.getParent().name === '_mage_skill',
      content: [({ trigger }) => trigger.num++],
    },
  },
  texts: { stone_yingxiongzhihun: '英雄之魂', mage_minghuo: '冥火', mage_minghuo_info: '己方法师的职业技能造成的伤害+1' },
}
