import { mechSkill, findTargets, createMechEntry } from './mech.ts'

export const tafang_mech_gongchengche: Character = {
  entry: createMechEntry('tafang_mech_gongchengche', 4),
  skills: {
    tafang_mech_gongchengche_skill: {
      ...mechSkill,
      $targets: (mech: Player) => mech.within(2, _status.enemies),
      $one: true,
      line: 'fire',
      content: [
        ...findTargets,
        ({ event, target }) => {
          event.cards = target.getCards('he')
          target.damage('fire', 'nosource')
        },
        ({ target, cards }) => {
          const discardable = target.getCards('he', (card) => cards.includes(card) && lib.filter.cardDiscardable(card, target))
          if (discardable.length) target.discard(discardable.randomGet())
        },
      ],
    },
  },
  texts: {
    tafang_mech_gongchengche: '攻城车',
    tafang_mech_gongchengche_skill: '攻坚',
    tafang_mech_gongchengche_skill_info: '每轮对距离2格以内的一名随机敌方角色造成1点火焰伤害，并随机弃置其一张牌。',
  },
}
