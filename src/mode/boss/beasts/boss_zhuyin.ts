export const boss_zhuyin: Character = {
  entry: ['male', 'shen', 4, ['boss_xiongshou'], ['qun', 'hiddenboss', 'bossallowed'], 'qun'],
  skills: {
    boss_xiongshou: {
      locked: true,
      group: ['boss_xiongshou_damage', 'boss_xiongshou_turn'],
      mod: { globalFrom: (_from, _to, distance) => distance - 1 },
      subSkill: {
        damage: {
          trigger: { source: 'damageBegin' },
          forced: true,
          filter: (event, player) => event.notLink() && event.card?.name === 'sha' && event.player.hp < player.hp,
          content: [({ trigger }) => void trigger.num++],
        },
        turn: { inherit: 'boss_shenyi', mod: {}, ai: {} },
      },
      ai: { noturn: true },
    },
  },
  texts: {
    boss_zhuyin: '烛阴',
    boss_xiongshou: '凶兽',
    boss_xiongshou_info: '锁定技，你使用【杀】对体力值小于你的角色造成的伤害+1；你与其他角色的距离-1；你不能被翻面。',
  },
}
