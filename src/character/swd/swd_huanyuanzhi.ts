export const swd_huanyuanzhi: Character = {
  entry: ['male', 'qun', 3, ['tianshu', 'lanzhi', 'mufeng']],
  pairs: ['swd_jipeng'],
  intro: '晋国的士人，博学守礼，一心重振周室的秩序。他得到能改写万物的天书，却为此付出了千年孤寂的代价。',
  skills: {
    tianshu: {
      enable: 'phaseUse',
      unique: true,
      group: 'tianshu_remove',
      /** Returns the skills of these characters that the seat can learn. */
      $listNewSkills: (characters: string[], player: Player): string[] =>
        [...new Set(characters.flatMap((id) => lib.character[id]?.[3] ?? []))].filter(
          (id) => lib.translate[id + '_info'] && lib.skill[id] && !lib.skill[id].unique && !player.hasSkill(id),
        ),
      $listLearnableSkills: (player: Player, seat: Player): string[] =>
        lib.skill.tianshu.$listNewSkills(
          [...(seat.isUnseen(0) ? [] : [seat.name, seat.name1]), ...(seat.isUnseen(1) ? [] : [seat.name2])],
          player,
        ),
      /** Replaces the learned skill, and shows its original owner in the mark. */
      $learnSkill: (player: Player, skill: string, teacher: Player | string, mark: string): void => {
        player.addAdditionalSkill('tianshu', skill)
        player.announceSkill(skill)
        player.markSkillCharacter(mark, teacher, get.translation(skill), get.skillInfoTranslation(skill))
        player.checkMarks()
      },
      filter: (_event, player) => player.hasCard((card) => get.type(card, 'trick') === 'trick'),
      filterCard: (card) => get.type(card, 'trick') === 'trick',
      check: (card) => 5 - get.value(card),
      filterTarget: (_card, player, target) => lib.skill.tianshu.$listLearnableSkills(player, target).length > 0,
      content: [
        ({ player, target }) => player.chooseSkill(lib.skill.tianshu.$listLearnableSkills(player, target)).orEnd(),
        ({ player, target, result }) => {
          lib.skill.tianshu.$learnSkill(player, result.control, target, 'tianshu')
          player.storage.tianshu = target
        },
      ],
      ai: { order: 1, result: { player: (player) => Number(player.countCards('h') > player.hp) } },
    },
    tianshu_remove: {
      trigger: { global: 'dieAfter' },
      silent: true,
      filter: (event, player) => event.player === player.storage.tianshu,
      content: [
        ({ player }) => {
          player.unmarkSkill('tianshu')
          player.removeAdditionalSkill('tianshu')
          delete player.storage.tianshu
        },
      ],
    },
    lanzhi: {
      trigger: { player: 'useCard' },
      $findWeak: (player: Player): Player[] => game.filterPlayer((seat) => seat.hp <= player.hp && seat.isDamaged()).sortBySeat(player),
      filter: ({ card }, player) => get.suit(card) === 'club' && lib.skill.lanzhi.$findWeak(player).length > 0,
      logTarget: (_event, player) => lib.skill.lanzhi.$findWeak(player),
      line: 'green',
      check: (_event, player) =>
        lib.skill.lanzhi
          .$findWeak(player)
          .reduce((sum: number, seat: Player) => sum + (get.recoverEffect(seat, player, player) > 0 ? 1 : -1), 0) > 0,
      content: [
        ({ player }) => {
          for (const seat of lib.skill.lanzhi.$findWeak(player)) seat.recover()
        },
      ],
      ai: { expose: 0.3, threaten: 1.5 },
    },
    mufeng: {
      alter: true,
      trigger: { player: 'phaseEnd' },
      frequent: true,
      $countMissingCards: (player: Player): number => (get.is.altered('mufeng') ? player.hp : player.maxHp) - player.countCards('h'),
      filter: (_event, player) => lib.skill.mufeng.$countMissingCards(player) > 0,
      content: [({ player }) => player.draw(lib.skill.mufeng.$countMissingCards(player))],
    },
  },
  texts: {
    swd_huanyuanzhi: '桓远之',
    tianshu: '天书',
    tianshu_info: '出牌阶段，你可以弃置一张锦囊牌，获得一名角色的一项技能（替换上一次以此法获得的技能），直到该角色死亡。',
    tianshu_bg: '书',
    lanzhi: '兰芷',
    lanzhi_info: '每当你使用梅花牌时，你可以令所有体力值不大于你的角色各回复1点体力。',
    mufeng: '沐风',
    mufeng_info: '结束阶段，你可以将手牌补至体力上限。',
    mufeng_info_alter: '结束阶段，你可以将手牌补至当前体力值。',
  },
}
