export const hs_xuanzhuanjijia: Character = {
  entry: ['male', 'shu', 2, ['jixuan']],
  intro: '侏儒工匠造出的小机器，转起来就停不下。别人动一次的工夫，它能动两次。',
  skills: {
    jixuan: {
      trigger: { player: 'phaseAfter' },
      forced: true,
      priority: -50,
      filter: ({ skill }) => skill !== 'jixuan',
      content: [
        ({ player }) => {
          player.draw()
          player.insertPhase()
        },
      ],
      ai: { threaten: 1.8 },
    },
  },
  texts: {
    hs_xuanzhuanjijia: '旋转机甲',
    jixuan: '疾旋',
    jixuan_info: '锁定技，回合结束后，若此回合不是由此技能获得的，你摸一张牌并进行一个额外的回合。',
  },
}
