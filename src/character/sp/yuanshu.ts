export const yuanshu: Character = {
  entry: ['male', 'qun', 4, ['xinyongsi', 'yjixi']],
  intro:
    '字公路，汝南汝阳人，出身四世三公之家，袁绍之弟。割据淮南，得传国玉玺后于寿春称帝，骄奢无度，众叛亲离。兵败途中欲饮蜜水而不得，呕血而死。',
  skills: {
    xinyongsi: { group: ['xinyongsi1', 'xinyongsi2'] },
    xinyongsi1: {
      audio: 'yongsi1',
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void (trigger.num += game.countGroup() - 2)],
    },
    xinyongsi2: {
      audio: 'yongsi2',
      trigger: { player: 'phaseDiscardBegin' },
      forced: true,
      content: [
        ({ player }) =>
          player
            .chooseToDiscard('he', '庸肆：弃置一张牌，或取消并失去一点体力')
            .set('ai', (card) => (_status.event.player.hp > 1 ? 8 : 10) - get.value(card)),
        ({ player, result }) => {
          if (!result.bool) player.loseHp()
        },
      ],
    },
    yjixi: {
      unique: true,
      skillAnimation: true,
      derivation: 'wangzun',
      trigger: { player: 'phaseEnd' },
      forced: true,
      group: ['yjixi_count1', 'yjixi_count2'],
      init: (player) => void (player.storage.yjixi = 0),
      filter: (_event, player) => player.storage.yjixi >= 3,
      content: [
        ({ player }) => {
          player.awakenSkill('yjixi')
          player.gainMaxHp()
          player.recover()
        },
        ({ event, player }) => {
          const skills: string[] = (event.$skills = lib.skill.yjixi.$listLordSkills(player))
          const skillsText = skills.length ? '并获得技能' + skills.map((skill) => get.translation(skill)).join('、') : ''
          player.chooseControlList(['获得技能妄尊', '摸两张牌' + skillsText], true).choice = skillsText ? 1 : 0
        },
        ({ event, player, result }) => {
          const skills: string[] = result.index === 0 ? ['wangzun'] : event.$skills
          if (result.index === 1) {
            player.draw(2)
            player.storage.zhuSkill_yjixi = skills
          }
          player.addSkill(skills)
          if (skills.length) player.popup(skills[0])
        },
      ],
      /** Returns the lord skills of the lord, unless the seat itself is the lord. */
      $listLordSkills: (player: Player): string[] => {
        const lord = get.mode() === 'guozhan' ? null : get.zhu(player)
        return lord && lord !== player ? lord.getSkills().filter((skill) => lib.skill[skill].zhuSkill) : []
      },
      subSkill: {
        count1: { trigger: { player: 'phaseBegin' }, silent: true, content: [({ player }) => void player.storage.yjixi++] },
        count2: { trigger: { player: 'loseHpAfter' }, silent: true, content: [({ player }) => void (player.storage.yjixi = 0)] },
      },
    },
    weidi: {
      available: (mode) => mode === 'identity' || (mode === 'versus' && _status.mode === 'four'),
      trigger: { global: ['gameStart', 'zhuUpdate'] },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          player.storage.zhuSkill_weidi = lib.skill.yjixi.$listLordSkills(player)
          player.addAdditionalSkill('weidi', player.storage.zhuSkill_weidi)
        },
      ],
    },
  },
  texts: {
    yuanshu: '袁术',
    xinyongsi: '庸肆',
    xinyongsi_info: '锁定技，摸牌阶段，你改为摸X张牌（X为存活的势力数）；弃牌阶段开始时，你须弃置一张牌，否则失去1点体力。',
    xinyongsi1: '庸肆',
    xinyongsi2: '庸肆',
    yjixi: '觊玺',
    yjixi_info:
      '觉醒技，结束阶段，若你已连续三个回合没有失去过体力，你加1点体力上限并回复1点体力，然后选择一项：1.获得技能【妄尊】；2.摸两张牌并获得当前主公的主公技。',
    weidi: '伪帝',
    weidi_info: '锁定技，你视为拥有当前主公的主公技。',
  },
}
