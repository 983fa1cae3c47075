export const yxs_yingzheng: Character = {
  entry: ['male', 'qun', 4, ['jianxiong', 'batu']],
  intro:
    '秦庄襄王之子，十三岁即位，用十年时间先后灭掉六国，公元前221年统一天下，自称始皇帝。他废分封、行郡县，统一文字、货币与度量衡，北筑长城，南征百越；又焚书坑儒，役使民力无度，死后三年秦朝即告灭亡。',
  texts: {
    yxs_yingzheng: '嬴政',
  },
}
