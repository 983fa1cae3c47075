export const boss_baiwuchang: Character = {
  entry: [
    'male',
    'shen',
    9,
    ['boss_baolian', 'boss_qiangzheng', 'boss_zuijiu', 'juece', 'boss_bianshen4'],
    ['shu', 'hiddenboss', 'bossallowed'],
  ],
  skills: {
    boss_qiangzheng: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0)
          player.line(targets, 'green')
          player.oneByOne(targets, (seat) => player.randomGain(seat, 'h'))
        },
      ],
    },
    boss_zuijiu: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => ['sha', 'juedou'].includes(event.card?.name) && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    boss_baiwuchang: '白无常',
    boss_qiangzheng: '强征',
    boss_qiangzheng_info: '锁定技，结束阶段，你随机获得每名其他角色的一张手牌。',
    boss_zuijiu: '醉酒',
    boss_zuijiu_info: '锁定技，你使用【杀】或【决斗】造成的伤害+1。',
  },
}
