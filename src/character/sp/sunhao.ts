export const sunhao: Character = {
  entry: ['male', 'wu', 5, ['canshi', 'chouhai', 'guiming']],
  intro: '字元宗，孙权之孙，东吴末代皇帝。即位之初颇有明主之称，得志后骄暴嗜杀，沉湎酒色，上下离心。公元280年晋军压境，他出降受封归命侯。',
  skills: {
    canshi: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      $countDraws: (player: Player): number =>
        game.countPlayer((seat) => seat.isDamaged() || (seat !== player && seat.group === 'wu' && player.hasZhuSkill('guiming'))),
      prompt: (_event, player) => `残蚀：是否改为摸${get.cnNumber(lib.skill.canshi.$countDraws(player))}张牌？`,
      check: (_event, player) => lib.skill.canshi.$countDraws(player) > 3,
      content: [
        ({ player, trigger }) => {
          const count = lib.skill.canshi.$countDraws(player)
          trigger.cancel()
          if (count) player.draw(count)
          player.addTempSkill('canshi2')
        },
      ],
    },
    canshi2: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }, player) => player.countCards('he') > 0 && ['basic', 'trick'].includes(get.type(card, 'trick')!),
      content: [
        ({ player }) => {
          if (player !== game.me || _status.connectMode) game.delay(0.5)
          player.chooseToDiscard('he', true)
        },
      ],
    },
    chouhai: {
      audio: 2,
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: (_event, player) => !player.countCards('h'),
      content: [({ trigger }) => void trigger.num++],
      ai: { effect: { target: (card, _player, target) => (get.tag(card, 'damage') && !target.countCards('h') ? [1, -2] : undefined) } },
    },
    guiming: { unique: true, zhuSkill: true },
  },
  texts: {
    sunhao: '孙皓',
    canshi: '残蚀',
    canshi_info: '摸牌阶段，你可以改为摸X张牌（X为已受伤的角色数）；若如此做，本回合你每使用一张基本牌或锦囊牌，须弃置一张牌。',
    canshi2: '残蚀',
    chouhai: '仇海',
    chouhai_info: '锁定技，当你受到伤害时，若你没有手牌，此伤害+1。',
    guiming: '归命',
    guiming_info: '主公技，你发动“残蚀”时，其他吴势力角色均视为已受伤。',
  },
}
