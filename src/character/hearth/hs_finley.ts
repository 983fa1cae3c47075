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
    maoxian_old: {
      unique: true,
      enable: 'phaseUse',
      usable: 2,
      direct: true,
      delay: 0,
      onremove: (player) => {
        player.removeAdditionalSkill('maoxian')
        player.unmarkSkill('maoxian')
      },
      content: [
        ({ event, player }) => {
          const lenders: Record<string, [Player, string]> = (event.$lenders = {})
          for (const seat of game.filterPlayer((other) => other !== player))
            for (const name of [seat.name, seat.name1, seat.name2])
              for (const skill of lib.character[name!]?.[3] ?? [])
                if (
                  lib.skill[skill] &&
                  !lib.skill[skill].unique &&
                  lib.translate[skill + '_info'] &&
                  !player.additionalSkills.maoxian?.includes(skill)
                )
                  lenders[skill] = [seat, name!]
          player.chooseSkill(Object.keys(lenders).randomGets(3), { prompt: '选择一项作为你的技能' }).orEnd()
        },
        ({ event, player, result: { control: skill } }) => {
          const [lender, name]: [Player, string] = event.$lenders[skill]
          player.addAdditionalSkill('maoxian', skill)
          player.announceSkill(skill)
          if (lender.name !== name && (lender.name2 !== name || lender.isUnseen(1))) return
          player.line(lender, 'green')
          player.markSkillCharacter('maoxian', name, get.translation(skill), get.skillInfoTranslation(skill))
        },
      ],
      ai: { order: 11, result: { player: (player) => (player.countSkill('maoxian_old') ? 0 : 1) } },
    },
  },
  texts: {
    hs_finley: '芬利',
    maoxian: '奇旅',
    maoxian_info: '出牌阶段限两次，你可以从三个随机技能中选择一个获得（替换此前以此法获得的技能）。',
  },
}
