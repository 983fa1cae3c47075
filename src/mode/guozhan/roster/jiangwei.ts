export const gz_jiangwei: Character = {
  entry: ['male', 'shu', 4, ['tiaoxin', 'yizhi', 'tianfu']],
  skills: {
    yizhi: {
      inherit: 'guanxing',
      viceSkill: true,
      init: (player, skill) => player.bindSkill(skill, 'half'),
      filter: (_event, player) => !player.hasSkill('guanxing'),
    },
    tianfu: {
      inherit: 'kanpo',
      mainSkill: true,
      zhenfa: 'inline',
      init: (player, skill) => player.bindSkill(skill),
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) =>
        !!_status.currentPhase?.inline!(player) && !player.hasSkill('kanpo') && player.countCards('h', { color: 'black' }) > 0,
    },
  },
  texts: {
    gz_jiangwei: '姜维',
    yizhi: '遗志',
    yizhi_info: '副将技，此武将牌上的体力上限减少半点；你视为拥有技能【观星】。',
    tianfu: '天覆',
    tianfu_info: '主将技，阵法技，若当前回合角色与你处于同一队列，你可以将一张黑色手牌当【无懈可击】使用。',
  },
}
