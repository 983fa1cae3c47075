export const swd_chunyuheng: Character = {
  entry: ['male', 'wei', 2, ['jueqing', 'shengshou', 'xuying']],
  intro: '医术通神的隐士，为救挚爱耗尽心血，形骸已如虚影。他看似断绝了七情，一双圣手却从未停止救人。',
  skills: {
    shengshou: {
      enable: 'phaseUse',
      filterCard: { color: 'black' },
      viewAs: { name: 'caoyao' },
      viewAsFilter: (player) => player.countCards('h', { color: 'black' }) > 0,
      prompt: '将一张黑色手牌当作草药使用',
      check: (card) => 6 - get.value(card),
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    swd_chunyuheng: '淳于恒',
    shengshou: '圣手',
    shengshou_info: '出牌阶段，你可以将一张黑色手牌当【草药】使用。',
  },
}
