import { createArtifact, createWeapon } from './gear.ts'

export const xuanyuanjian: CardFile = {
  kind: {
    ...createArtifact(createWeapon(3, ['xuanyuanjian', 'xuanyuanjian2', 'xuanyuanjian3'], 9)),
    $canWield: (player: Player): boolean => player.hp > 2 || player.hasSkill('xuanyuan'),
    enable: (_card, player) => lib.card.xuanyuanjian.$canWield(player),
    onEquip: [({ player, card }) => (lib.card.xuanyuanjian.$canWield(player) ? player.changeHujia() : player.discard(card))],
  },
  skills: {
    xuanyuanjian: {
      trigger: { player: 'changeHp' },
      forced: true,
      popup: false,
      filter: (_event, player) => !lib.card.xuanyuanjian.$canWield(player),
      content: [({ player }) => player.discard(player.getEquip('xuanyuanjian'))],
      ai: { threaten: 1.5 },
    },
    xuanyuanjian2: {
      trigger: { source: 'damageBefore' },
      forced: true,
      filter: (event) => event.notLink(),
      content: [
        ({ trigger }) => {
          trigger.num++
          trigger.nature ??= 'thunder'
          trigger.$bySword = true
        },
      ],
    },
    xuanyuanjian3: {
      trigger: { source: 'damageAfter' },
      forced: true,
      popup: false,
      filter: (event, player) => event.$bySword && !player.hasSkill('xuanyuan'),
      content: [({ player }) => player.loseHp()],
    },
  },
  texts: {
    xuanyuanjian: '轩辕剑',
    xuanyuanjian2: '轩辕剑',
    xuanyuanjian_info:
      '装备时获得1点护甲；每当你即将造成伤害，此伤害+1，无属性则变为雷属性，结算后你失去1点体力；当你的体力值不大于2时，你弃置此牌。',
  },
}
