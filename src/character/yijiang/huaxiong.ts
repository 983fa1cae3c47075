export const huaxiong: Character = {
  entry: ['male', 'qun', 6, ['yaowu']],
  intro: '关西人，董卓帐下的骁将，身长九尺。镇守汜水关，击败孙坚，连斩诸侯数员大将，一时无人敢敌；最终被关羽斩于马下，其酒尚温。',
  skills: {
    yaowu: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      forced: true,
      priority: 1,
      filter: ({ card, source }) => source && card?.name === 'sha' && get.color(card) === 'red',
      content: [({ trigger }) => trigger.source.chooseDrawRecover(true)],
      ai: { effect: { target: (card) => (card.name === 'sha' && get.color(card) === 'red' ? [1, -2] : undefined) } },
    },
  },
  texts: { huaxiong: '华雄', yaowu: '耀武', yaowu_info: '锁定技，当你受到红色【杀】造成的伤害后，伤害来源摸一张牌或回复1点体力。' },
}
