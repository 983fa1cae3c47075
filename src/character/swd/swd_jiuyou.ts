const learnRandomSkill: Skill = {
  forced: true,
  popup: false,
  content: [
    ({ event, player }) => {
      const skill: string = lib.skill[event.name].$skills.randomGet()
      player.addAdditionalSkill('lexue', skill)
      if (!lib.skill[skill]) return
      player.storage.lexue = skill
      player.popup(skill)
    },
  ],
}

export const swd_jiuyou: Character = {
  entry: ['male', 'wei', 3, ['lexue']],
  pairs: ['swd_zhiyin'],
  intro: '铜雀尊者中的青衣，来历成谜，终日笑吟吟的。他对人间的学问样样好奇，见什么学什么，转眼又丢在一旁。',
  skills: {
    lexue: { group: ['lexue1', 'lexue2'], keepSkill: true },
    lexue1: { ...learnRandomSkill, trigger: { player: 'phaseBegin' }, $skills: ['zhiheng', 'jizhi', 'dimeng', 'quhu'] },
    lexue2: { ...learnRandomSkill, trigger: { player: 'phaseEnd' }, $skills: ['yiji', 'jijiu', 'guidao', 'fankui'] },
  },
  texts: {
    swd_jiuyou: '久悠',
    lexue: '乐学',
    lexue_info: '锁定技，你在回合内随机拥有制衡、集智、缔盟、驱虎中的一项技能，在回合外随机拥有遗计、急救、鬼道、反馈中的一项技能。',
  },
}
