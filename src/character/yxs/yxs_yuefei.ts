export const yxs_yuefei: Character = {
  entry: ['male', 'qun', 4, ['longdan', 'wumu']],
  intro:
    '字鹏举，相州汤阴人，南宋抗金名将。他治军严明，所部号称岳家军，金人有“撼山易，撼岳家军难”之叹。北伐连捷于郾城、颍昌，却被十二道金牌召回，以“莫须有”的罪名遇害，孝宗时得到昭雪，追谥武穆。',
  skills: {
    wumu: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }) => card.name === 'sha' && get.color(card) === 'red',
      content: [({ player }) => player.refundCard('sha')],
      mod: {
        targetInRange: (card) => (card.name === 'sha' && get.color(card) === 'black' ? true : undefined),
        cardUsable: (card) => (card.name === 'sha' && get.color(card) === 'red' ? Infinity : undefined),
      },
    },
  },
  texts: {
    yxs_yuefei: '岳飞',
    wumu: '武穆',
    wumu_info: '锁定技，你使用黑色【杀】无距离限制，使用红色【杀】不受次数限制且不计入次数。',
  },
}
