export const tianfeng: Character = {
  entry: ['male', 'qun', 3, ['sijian', 'suishi']],
  intro: '字元皓，钜鹿人，袁绍谋士，多奇略而性刚直。官渡战前力劝持久，被袁绍下狱。袁军大败后，他料定袁绍羞于见己，果然被杀。',
  skills: {
    sijian: {
      audio: 2,
      trigger: { player: 'loseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      filter: ({ cards }, player) => !player.countCards('h') && cards.some(({ original }) => original === 'h'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
      ai: { expose: 0.2 },
    },
    suishi: {
      trigger: { global: 'dying' },
      forced: true,
      popup: false,
      priority: 12,
      filter: ({ player: dying, reason, source }, player) =>
        dying !== player && reason?.name === 'damage' && source?.isIn() && source !== dying,
      content: [
        ({ player, trigger: { source } }) =>
          source
            .chooseBool(
              source === player ? '随势：是否摸一张牌？' : `随势：是否令${get.translation(player)}摸一张牌？`,
              get.attitude(source, player) > 0,
            )
            .orEnd(),
        ({ player, trigger }) => {
          player.logSkill('suishi')
          trigger.source.line(player, 'green')
          player.draw()
        },
      ],
      group: 'suishi2',
    },
    suishi2: {
      trigger: { global: 'dieAfter' },
      forced: true,
      popup: false,
      filter: ({ player: dead, source }, player) => dead !== player && source?.isIn() && source !== player,
      content: [
        ({ player, trigger: { source } }) =>
          source.chooseBool(`随势：是否令${get.translation(player)}流失一点体力？`, get.attitude(source, player) < 0).orEnd(),
        ({ player, trigger }) => {
          player.logSkill('suishi')
          trigger.source.line(player, 'green')
          player.loseHp()
        },
      ],
    },
  },
  texts: {
    tianfeng: '田丰',
    sijian: '死谏',
    sijian_info: '当你失去最后的手牌后，你可以弃置一名其他角色的一张牌。',
    suishi: '随势',
    suishi_info:
      '锁定技，当其他角色因另一名角色造成的伤害进入濒死状态时，伤害来源可以令你摸一张牌；当其他角色被你以外的角色杀死后，杀死其的角色可以令你失去1点体力。',
    suishi2: '随势',
  },
}
