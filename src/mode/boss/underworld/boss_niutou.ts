export const boss_niutou: Character = {
  entry: [
    'male',
    'shen',
    7,
    ['boss_baolian', 'niepan', 'boss_manjia', 'boss_xiaoshou', 'boss_bianshen3'],
    ['shu', 'hiddenboss', 'bossallowed'],
  ],
  skills: {
    boss_baolian: { trigger: { player: 'phaseEnd' }, forced: true, content: [({ player }) => player.draw(2)] },
    boss_manjia: { locked: true, group: ['boss_manjia1', 'boss_manjia2'] },
    boss_manjia1: {
      inherit: 'tengjia1',
      filter: (event, player, name) => !player.getEquip(2) && lib.skill.tengjia1.filter!(event, player, name),
      ai: {
        effect: {
          target: (card, player, target, current) => lib.skill.tengjia1?.$getValueWithoutArmour('tengjia1', card, player, target, current),
        },
      },
    },
    boss_manjia2: {
      inherit: 'tengjia2',
      filter: ({ nature }, player) => nature === 'fire' && !player.getEquip(2),
      ai: {
        effect: {
          target: (card, player, target, current) => lib.skill.tengjia1?.$getValueWithoutArmour('tengjia2', card, player, target, current),
        },
      },
    },
    boss_xiaoshou: { inherit: 'boss_guihuo', $damage: 3, $reaches: (seat: Player, player: Player) => seat.hp >= player.hp },
  },
  texts: {
    boss_niutou: '牛头',
    boss_baolian: '暴敛',
    boss_baolian_info: '锁定技，结束阶段，你摸两张牌。',
    boss_manjia: '蛮甲',
    boss_manjia_info: '锁定技，若你没有装备防具，视为你装备着【藤甲】。',
    boss_manjia1: '蛮甲',
    boss_manjia2: '蛮甲',
    boss_xiaoshou: '枭首',
    boss_xiaoshou_info: '结束阶段，你可以对一名体力值不小于你的其他角色造成3点火焰伤害。',
  },
}
