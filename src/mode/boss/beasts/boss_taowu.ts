export const boss_taowu: Character = {
  entry: [
    'male',
    'shen',
    16,
    ['boss_xiongshou', 'boss_minwan', 'boss_nitai', 'boss_luanchang', 'boss_luanchang_switch'],
    ['qun', 'boss', 'bossallowed'],
    'qun',
  ],
  skills: {
    boss_minwan: {
      locked: true,
      group: ['boss_minwan_add', 'boss_minwan_draw', 'boss_minwan_clear'],
      mod: {
        playerEnabled: (_card, player, target) => {
          if (_status.currentPhase === player && player.storage.boss_minwan?.includes(target) === false) return false
        },
      },
      subSkill: {
        add: {
          trigger: { source: 'damageAfter' },
          silent: true,
          filter: (_event, player) => _status.currentPhase === player,
          content: [({ player, trigger }) => (player.storage.boss_minwan ??= [player]).add(trigger.player)],
        },
        draw: {
          trigger: { player: 'useCard' },
          forced: true,
          filter: (_event, player) => _status.currentPhase === player && player.storage.boss_minwan,
          content: [({ player }) => player.draw()],
        },
        clear: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.boss_minwan] },
      },
    },
    boss_nitai: {
      group: 'boss_nitai_fire',
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: (_event, player) => _status.currentPhase === player,
      content: [({ trigger }) => trigger.cancel()],
      subSkill: {
        fire: {
          trigger: { player: 'damageBegin' },
          forced: true,
          filter: ({ nature }, player) => nature === 'fire' && _status.currentPhase !== player,
          content: [({ trigger }) => void trigger.num++],
        },
      },
    },
    boss_luanchang: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      forced: true,
      content: [
        ({ event, player }) => {
          const card = { name: event.triggername === 'phaseBegin' ? 'nanman' : 'wanjian' }
          const targets = get.players(player).filter((seat) => player.canUse(card, seat))
          if (targets.length) player.useCard(card, targets)
        },
      ],
    },
    boss_luanchang_switch: { inherit: 'boss_yinzei_switch' },
  },
  texts: {
    boss_taowu: '梼杌',
    boss_minwan: '冥顽',
    boss_minwan_info: '锁定技，你于回合内造成伤害后，本回合你使用牌只能指定你与被你伤害过的角色为目标，且每使用一张牌便摸一张牌。',
    boss_nitai: '拟态',
    boss_nitai_info: '锁定技，防止你于回合内受到的伤害；你于回合外受到的火焰伤害+1。',
    boss_luanchang: '乱常',
    boss_luanchang_info: '体力值首次减至一半或更少时获得。锁定技，回合开始时，你视为使用【南蛮入侵】；回合结束时，你视为使用【万箭齐发】。',
    boss_luanchang_switch: '乱常',
  },
}
