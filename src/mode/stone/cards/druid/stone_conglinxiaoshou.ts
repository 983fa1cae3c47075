export const stone_conglinxiaoshou: Character = {
  entry: ['male', 'wei', 3, ['druid_yuehuo'], ['minskin', 'stone'], [4, 4, 'druid']],
  skills: {
    druid_yuehuo: {
      unique: true,
      trigger: { global: 'damageBegin' },
      forced: true,
      filter: (event) => event.card && get.type(event.card) === 'trick' && event.notLink(),
      content: [({ trigger }) => trigger.num++],
    },
  },
  texts: { stone_conglinxiaoshou: '丛林枭兽', druid_yuehuo: '月火', druid_yuehuo_info: '所有普通锦囊牌造成的伤害+1' },
}
