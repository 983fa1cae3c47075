export const boss_qiongqi: Character = {
  entry: [
    'male',
    'shen',
    16,
    ['boss_xiongshou', 'boss_zhue', 'boss_futai', 'boss_yandu', 'boss_yandu_switch'],
    ['qun', 'boss', 'bossallowed'],
    'qun',
  ],
  skills: {
    boss_zhue: {
      trigger: { global: 'damageEnd' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source !== player,
      content: [({ player, trigger }) => game.asyncDraw([player, trigger.source])],
    },
    boss_futai: {
      global: 'boss_futai2',
      trigger: { player: 'phaseBegin' },
      forced: true,
      logTarget: () => game.filterPlayer((seat) => seat.isDamaged()),
      filter: () => game.hasPlayer((seat) => seat.isDamaged()),
      content: [
        ({ player }) => {
          for (const seat of get.players(player)) if (seat.isDamaged()) seat.recover()
        },
      ],
    },
    boss_futai2: {
      $allows: (card: CardLike, player: Player) => {
        if (card.name !== 'tao' || player.hasSkill('boss_futai')) return
        if (game.hasPlayer((seat) => seat !== _status.currentPhase && seat.hasSkill('boss_futai'))) return false
      },
      mod: {
        cardEnabled: (card, player) => lib.skill.boss_futai2.$allows(card, player),
        cardSavable: (card, player) => lib.skill.boss_futai2.$allows(card, player),
      },
    },
    boss_yandu: {
      trigger: { global: 'phaseAfter' },
      forced: true,
      logTarget: 'player',
      filter: ({ player: seat }, player) => seat !== player && !seat.getStat('damage') && seat.countCards('he') > 0,
      content: [({ player, trigger }) => player.gainPlayerCard(trigger.player, 'he', true)],
    },
    boss_yandu_switch: { inherit: 'boss_yinzei_switch' },
  },
  texts: {
    boss_qiongqi: '穷奇',
    boss_zhue: '助恶',
    boss_zhue_info: '锁定技，其他角色造成伤害后，你与其各摸一张牌。',
    boss_futai: '复态',
    boss_futai_info: '锁定技，你的回合外，其他角色不能使用【桃】；你的回合开始时，所有角色各回复1点体力。',
    boss_yandu: '厌笃',
    boss_yandu_info: '体力值首次减至一半或更少时获得。锁定技，其他角色的回合结束后，若其本回合未造成伤害，你获得其一张牌。',
    boss_yandu_switch: '厌笃',
  },
}
