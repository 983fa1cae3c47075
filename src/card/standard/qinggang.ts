const info = '锁定技，你使用的【杀】无视目标角色的防具。'

export const qinggang: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    distance: { attackFrom: -1 },
    skills: ['qinggang_skill'],
    ai: { basic: { equipValue: 2 } },
  },
  skills: {
    qinggang_skill: {
      ai: { unequip: true, skillTagFilter: (_player, _tag, arg) => arg?.name === 'sha' },
    },
  },
  texts: {
    qinggang: '青釭剑',
    qinggang_info: info,
    qinggang_skill: '青釭剑',
    qinggang_skill_info: info,
  },
}
