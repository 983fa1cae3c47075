export const hs_finley: Character = {
  entry: ['male', 'wu', 3, ['maoxian']],
  intro: '一位彬彬有礼的鱼人爵士，通晓十四种语言。每到一处遗迹，他总能学会一样新本事。',
  skills: {
    maoxian: {
      unique: true,
      enable: 'phaseUse',
      usable: 2,
      direct: true,
      delay: 0,
      intro: { content: '当前技能：$' },
      content: [
        ({ player }) => player.chooseSkill(get.gainableSkills().randomGets(3)).orEnd(),
        ({ player, result: { control: skill } }) => {
          player.addAdditionalSkill('maoxian', skill)
          player.storage.maoxian = skill
          player.announceSkill(skill)
          player.markSkill('maoxian', true)
          game.delay()
        },
      ],
      ai: { order: 11, result: { player: (player) => (player.countSkill('maoxian') ? 0 : 1) } },
    },
  },
  texts: {
    hs_finley: '芬利',
    maoxian: '奇旅',
    maoxian_info: '出牌阶段限两次，你可以从三个随机技能中选择一个获得（替换此前以此法获得的技能）。',
  },
}
