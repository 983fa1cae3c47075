export const re_yuanshu: Character = {
  entry: ['male', 'qun', 4, ['wangzun', 'tongji']],
  intro:
    '字公路，汝南汝阳人，出身四世三公之家。割据淮南，得传国玉玺后于寿春称帝，国号仲氏。骄奢无度，众叛亲离，兵败后求蜜水而不得，呕血而死。',
  skills: {
    wangzun: {
      audio: 2,
      trigger: { global: 'phaseBegin' },
      filter: (event, player) => event.player !== player && !player.storage.wangzun,
      check: (event, player) => !game.hasPlayer((seat) => get.attitude(player, seat) < get.attitude(player, event.player)),
      logTarget: 'player',
      content: [
        ({ player, trigger }) => {
          player.draw()
          player.storage.wangzun = trigger.player
          player.markSkill('wangzun')
          trigger.player.addTempSkill('wangzun3')
        },
      ],
      group: 'wangzun2',
      onremove: true,
      intro: { content: 'player' },
      ai: { expose: 0.2 },
    },
    wangzun2: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      filter: (_event, player) => player.storage.wangzun,
      content: [
        ({ player }) => {
          player.unmarkSkill('wangzun')
          player.storage.wangzun = null
        },
      ],
    },
    wangzun3: { mod: { maxHandcard: (_player, limit) => limit - 1 } },
    tongji: {
      unique: true,
      gainable: true,
      global: 'tongji_disable',
      subSkill: {
        disable: {
          mod: {
            targetEnabled: (card, player, target) => {
              if (card.name !== 'sha' || player.hasSkill('tongji') || target.hasSkill('tongji')) return
              const mustBeAttacked = (seat: Player): boolean =>
                seat.hasSkill('tongji') && seat.hp < seat.countCards('h') && get.distance(player, seat, 'attack') <= 1
              if (game.hasPlayer(mustBeAttacked)) return false
            },
          },
        },
      },
    },
    // The skill 庸肆 of 旧袁术, who is defined in the pack `old`.
    yongsi: { group: ['yongsi1', 'yongsi2'], ai: { threaten: 2.2 } },
    yongsi1: {
      audio: 2,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void (trigger.num += game.countGroup())],
    },
    yongsi2: {
      audio: 2,
      trigger: { player: 'phaseDiscardBegin' },
      forced: true,
      content: [({ player }) => player.chooseToDiscard(game.countGroup(), 'he', true)],
    },
  },
  texts: {
    re_yuanshu: '新袁术',
    wangzun: '妄尊',
    wangzun_info: '其他角色的准备阶段，你可以摸一张牌，令其本回合的手牌上限-1；若如此做，直到你的下个回合开始，你不能再发动此技能。',
    tongji: '同疾',
    tongji_info: '锁定技，若你的手牌数大于体力值，攻击范围内含有你的其他角色使用【杀】时只能以你为目标。',
    yongsi: '庸肆',
    yongsi_info: '锁定技，摸牌阶段，你多摸X张牌；弃牌阶段开始时，你弃置X张牌（X为场上的势力数）。',
    yongsi1: '庸肆',
    yongsi2: '庸肆',
  },
}
