export const hs_lrexxar: Character = {
  entry: ['male', 'shu', 4, ['yushou']],
  intro: '食人魔与兽人的后裔，常年独行于荒野。他不信任任何旗帜，只把后背交给与他同行的野兽。',
  skills: {
    yushou: {
      enable: 'phaseUse',
      group: 'yushou_lose',
      position: 'he',
      filterCard: true,
      check: (card) => 5 - get.value(card),
      /** The pets use the portraits of these minions from the stone duel. */
      $minions: {
        stone_misha: ['male', 'shu', 3, ['chaofeng'], ['minskin', 'stone', 'mode:stone'], [3, 3, 'hunter']],
        stone_leiouke: ['male', 'shu', 2, ['hunter_zhanhuo'], ['minskin', 'stone', 'mode:stone'], [3, 1, 'hunter']],
        stone_huofu: ['male', 'qun', 2, ['stone_chongfeng'], ['minskin', 'stone', 'mode:stone'], [3, 4, 'hunter']],
      },
      $pets: ['yushou_misha', 'yushou_leiouke', 'yushou_huofu'],
      process: () => {
        for (const [id, entry] of Object.entries<CharacterEntry>(lib.skill.yushou.$minions)) lib.character[id] ??= entry
      },
      video: () => lib.skill.yushou.process!(undefined),
      filter: (_event, player) => lib.skill.yushou.$pets.some((pet: string) => !player.hasSkill(pet)),
      content: [
        ({ player }) => {
          const pet = lib.skill.yushou.$pets.filter((each: string) => !player.hasSkill(each)).randomGet()
          game.addVideo('skill', player, ['yushou'])
          lib.skill.yushou.process!(undefined)
          player.addSkill(pet)
          player.markSkillCharacter(pet, pet.replace('yushou', 'stone'), get.translation(pet), get.skillInfoTranslation(pet))
        },
      ],
      ai: { order: 9.5, result: { player: 1 } },
    },
    yushou_lose: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [({ player }) => player.removeSkill(lib.skill.yushou.$pets.filter((pet: string) => player.hasSkill(pet)).randomGet())],
    },
    yushou_misha: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [({ player }) => player.changeHujia()],
      ai: {
        effect: {
          target: (card, player, target) => (get.tag(card, 'damage') && !player.hasSkillTag('jueqing', false, target) ? 0.6 : undefined),
        },
      },
    },
    yushou_huofu: {
      enable: 'phaseUse',
      position: 'he',
      filterCard: { color: 'black' },
      viewAs: { name: 'juedou' },
      viewAsFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
      check: (card) => 6 - get.value(card),
      ai: { order: 10 },
    },
    yushou_leiouke: { trigger: { source: 'damageBegin' }, forced: true, usable: 1, content: [({ trigger }) => void trigger.num++] },
  },
  texts: {
    hs_lrexxar: '雷克萨',
    yushou: '御兽',
    yushou_info: '出牌阶段，你可以弃置一张牌，随机召唤一只你没有的野兽宠物（米莎、霍弗、雷欧克）；准备阶段，你随机失去一只宠物。',
    yushou_misha: '米莎',
    yushou_misha_info: '锁定技，当你受到伤害后，你获得1点护甲。',
    yushou_huofu: '霍弗',
    yushou_huofu_info: '出牌阶段，你可以将一张黑色牌当【决斗】使用。',
    yushou_leiouke: '雷欧克',
    yushou_leiouke_info: '锁定技，你每回合造成的首次伤害+1。',
  },
}
