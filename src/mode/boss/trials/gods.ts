/** 神裔, a skill of all gods in the trials, and 神恩, a skill of the four emperors. */
export default {
  skill: {
    boss_shenyi: {
      unique: true,
      mod: {
        judge: (_player, result) => {
          if (_status.event.type === 'phase') result.bool = result.bool === false ? undefined : false
        },
      },
      trigger: { player: 'turnOverBefore' },
      priority: 20,
      forced: true,
      filter: (_event, player) => !player.isTurnedOver(),
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          game.log(player, '取消了翻面')
        },
      ],
      ai: { noturn: true, effect: { target: (card) => (get.type(card) === 'delay' ? 0.5 : undefined) } },
    },
    boss_shenen: { mode: ['boss'], unique: true, locked: true, global: 'boss_shenen2' },
    boss_shenen2: {
      mod: {
        targetInRange: (_card, player) => (player.side ? true : undefined),
        maxHandcard: (player, limit) => (player.side ? limit : limit + 1),
      },
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => !player.side,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  translate: {
    boss_shenyi: '神裔',
    boss_shenyi_info: '锁定技，你不能被翻面；你判定区内的牌的判定结果反转。',
    boss_shenen: '神恩',
    boss_shenen_info: '锁定技，己方角色使用牌无距离限制；敌方角色摸牌阶段多摸一张牌，且手牌上限+1。',
    boss_shenen2: '神恩',
  },
} satisfies Partial<ModeModule>
