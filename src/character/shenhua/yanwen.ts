export const yanwen: Character = {
  entry: ['male', 'qun', 4, ['shuangxiong']],
  intro:
    '颜良与文丑，河北袁绍帐下最负盛名的两员上将，勇冠三军。公元200年曹袁相争，颜良围攻白马，被关羽于万军之中刺杀；文丑率军追击曹操至延津，中诱敌之计，兵败身亡。',
  skills: {
    shuangxiong: {
      audio: true,
      trigger: { player: 'phaseDrawBefore' },
      check: (_event, player) => player.countCards('h') > Math.min(3, player.hp),
      content: [
        ({ player }) => player.judge(ui.special),
        ({ player, trigger, result }) => {
          player.gain(result.card, 'gain2')
          player.storage.shuangxiong = result.color
          player.addTempSkill('shuangxiong2')
          trigger.cancel()
        },
      ],
    },
    shuangxiong2: {
      audio: true,
      enable: 'phaseUse',
      filterCard: (card, player) => get.color(card) !== player.storage.shuangxiong,
      viewAs: { name: 'juedou' },
      prompt: (_event, player) => `将一张${player.storage.shuangxiong === 'red' ? '黑' : '红'}色手牌当决斗使用`,
      viewAsFilter: (player) => player.countCards('h', (card) => get.color(card) !== player.storage.shuangxiong) > 0,
      check: (card) => 8 - get.value(card),
      ai: { order: 10 },
    },
  },
  texts: {
    yanwen: '颜良文丑',
    shuangxiong: '双雄',
    shuangxiong_info: '摸牌阶段，你可以改为进行一次判定并获得判定牌，然后直到回合结束，你可以将一张与此牌颜色不同的手牌当【决斗】使用。',
    shuangxiong2: '双雄',
  },
}
