export const gw_kaxier: Character = {
  entry: ['male', 'shu', 4, ['gwfengchi']],
  skills: {
    gwfengchi: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const skills = get.gainableSkills(({ enable }, skill) => [enable].flat().includes('phaseUse') && !player.hasSkill(skill), player)
          player.chooseSkill(skills.randomGets(3), { prompt: '风驰：选择获得一项技能' }).orEnd()
        },
        ({ player, result: { control: skill } }) => {
          player.addTempSkill(skill, 'phaseUseAfter')
          player.announceSkill(skill)
          player.flashAvatar('gwfengchi', skill)
          game.delay()
        },
      ],
    },
  },
  texts: {
    gw_kaxier: '卡西尔',
    gwfengchi: '风驰',
    gwfengchi_info: '锁定技，出牌阶段开始时，你从三个随机的出牌阶段技能中选择一个获得，直到此阶段结束。',
  },
}
