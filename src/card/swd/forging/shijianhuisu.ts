import { createMaterial, createPart, discardOncePerPhase, type MaterialEffects } from './material.ts'

const unequip: Steps = [({ target }) => target.gain(target.getCards('e'), 'gain2')]
const drawsOnEquip: Skill = { trigger: { player: 'equipEnd' }, forced: true, content: [({ player }) => player.draw()] }

const effects: MaterialEffects = [
  ['当你装备一张防具牌时，你摸一张牌。', { ...drawsOnEquip, filter: ({ card }) => get.subtype(card) === 'equip2' }],
  ['当你装备一张武器牌时，你摸一张牌。', { ...drawsOnEquip, filter: ({ card }) => get.subtype(card) === 'equip1' }],
  [
    '当你的装备区里没有其他牌时，你的防御距离+1。',
    { mod: { globalTo: (_from, to, distance) => distance + Number(to.countCards('e') === 1) } },
  ],
  [
    '当你的装备区里没有其他牌时，你的进攻距离+1。',
    { mod: { globalFrom: (from, _to, distance) => distance - Number(from.countCards('e') === 1) } },
  ],
  [
    '出牌阶段限一次，你可以弃置一张牌，然后令一名其他角色将其装备区里的牌收回手牌。',
    {
      ...discardOncePerPhase,
      check: (card) => 4 - get.value(card),
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: unequip,
      ai: { order: 5, result: { target: (_player, target) => target.countCards('e') * (target.hasSkillTag('noe') ? 2 : -1) } },
    },
  ],
]

export const hslingjian_shijianhuisu = createMaterial('hslingjian_shijianhuisu', '回溯', effects, {
  kind: createPart({
    filterTarget: (_card, player, target) => target !== player && target.countCards('e') > 0,
    content: unequip,
    ai: {
      order: 5,
      result: {
        target: (_player, target) => {
          if (target.hasSkillTag('noe') || target.hasSkillTag('reverseEquip')) return 2 * target.countCards('e')
          if (target.getEquip('baiyin') && target.isDamaged()) return 2
          if (target.getEquip('xuanyuanjian') || target.getEquip('qiankundai')) return 1
          if (target.hasSkill('jiguanyaoshu_skill')) return 0.5
          return -target.countCards('e', { subtype: ['equip1', 'equip3'] }) - (target.getEquip('muniu')?.cards?.length ?? 0)
        },
      },
      tag: { loseCard: 1 },
    },
  }),
  texts: { hslingjian_shijianhuisu: '时间回溯', hslingjian_shijianhuisu_info: '可用于煅造装备；令一名其他角色将其装备区里的牌收回手牌。' },
})
