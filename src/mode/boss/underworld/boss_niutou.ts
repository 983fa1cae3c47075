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
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 6,
      filter: ({ player: user, card }, player) => lib.skill.boss_manjia1.$stops(card, user, player),
      $stops: (card: CardLike, user: Player, player: Player) =>
        (['nanman', 'wanjian'].includes(card.name) || (card.name === 'sha' && !card.nature)) &&
        !player.getEquip(2) &&
        !user.ignoresArmour(player, card),
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: { target: (card, player, target) => (lib.skill.boss_manjia1.$stops(card, player, target) ? 'zerotarget' : undefined) },
      },
    },
    boss_manjia2: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ nature }, player) => nature === 'fire' && !player.getEquip(2),
      content: [({ trigger }) => void trigger.num++],
      ai: {
        effect: {
          target: (card, _player, target, current) => (get.tag(card, 'fireDamage') && current < 0 && !target.getEquip(2) ? 2 : undefined),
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
