export const yxs_yujix: Character = {
  entry: ['female', 'shu', 3, ['ysheshen', 'changnian']],
  intro:
    '西楚霸王项羽的爱姬，容貌出众，能歌善舞，常年随军征战。垓下被围之夜，四面楚歌，项羽慷慨悲歌“虞兮虞兮奈若何”，相传她起舞相和，随即拔剑自刎，以免拖累霸王。“霸王别姬”的故事由此流传至今。',
  skills: {
    ysheshen: { inherit: 'yiji' },
  },
  texts: {
    yxs_yujix: '虞姬',
    ysheshen: '舍身',
    ysheshen_info: '当你受到1点伤害后，你可以观看牌堆顶的两张牌，并将这些牌分配给任意角色。',
  },
}
