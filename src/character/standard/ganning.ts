export const ganning: Character = {
  entry: ['male', 'wu', 4, ['qixi']],
  pairs: ['lingtong'],
  intro:
    '字兴霸，巴郡临江人。少年时腰悬铜铃，率众纵横江上，人称“锦帆贼”，后归孙权。濡须口率百骑夜袭曹营，全身而退，孙权说：“孟德有张辽，孤有兴霸，足相敌也。”',
  skills: {
    qixi: {
      audio: 4,
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'guohe' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      prompt: '将一张黑色牌当过河拆桥使用',
      check: (card) => 4 - get.value(card),
    },
  },
  texts: {
    ganning: '甘宁',
    qixi: '奇袭',
    qixi_info: '你可以将一张黑色牌当【过河拆桥】使用。',
  },
}
