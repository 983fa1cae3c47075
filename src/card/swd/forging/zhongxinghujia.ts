import { createMaterial, createPart, discardOncePerPhase, attackHitTrigger, attackHurtTrigger, type MaterialEffects } from './material.ts'

const effects: MaterialEffects = [
  [
    '每当你用【杀】造成伤害，你可以随机装备一件防具。',
    {
      ...attackHitTrigger,
      check: (_event, player) => !player.getEquip(2),
      content: [({ player }) => player.equipNew(get.inpile('equip2'))],
    },
  ],
  [
    '每当你受到【杀】造成的伤害，你可以弃置伤害来源的防具。',
    {
      ...attackHurtTrigger,
      $findArmour: (player: Player, source?: Player): Card | undefined =>
        source?.getDiscardableCards(player, 'e', { subtype: 'equip2' })[0],
      filter: ({ card, source }, player) => card?.name === 'sha' && lib.skill.hslingjian_zhongxinghujia_equip2.$findArmour(player, source),
      check: ({ source }, player) => get.attitude(player, source) < 0,
      logTarget: 'source',
      content: [
        ({ player, trigger: { source } }) => source.discard(lib.skill.hslingjian_zhongxinghujia_equip2.$findArmour(player, source)),
      ],
    },
  ],
  ['当你的装备区里有防具时，你的防御距离+1。', { mod: { globalTo: (_from, to, distance) => distance + (to.getEquip(2) ? 1 : 0) } }],
  ['当你的装备区里有防具时，你的进攻距离+1。', { mod: { globalFrom: (from, _to, distance) => distance - (from.getEquip(2) ? 1 : 0) } }],
  [
    '出牌阶段限一次，你可以弃置两张牌，然后令一名角色随机装备一件防具。',
    {
      ...discardOncePerPhase,
      selectCard: 2,
      filter: (_event, player) => player.countCards('he') > 1,
      filterTarget: true,
      content: [({ target }) => target.equipNew(get.inpile('equip2'))],
      ai: { order: 1, result: { target: (_player, target) => (target.getEquip(2) ? 0 : 1) } },
    },
  ],
]

export const hslingjian_zhongxinghujia = createMaterial('hslingjian_zhongxinghujia', '重甲', effects, {
  kind: createPart({
    filterTarget: (_card, _player, target) => !target.isMin(),
    content: [({ target }) => target.equipNew(get.inpile('equip2')), ({ target }) => target.randomDiscard('h')],
    ai: {
      order: 4,
      result: {
        target: (player, target) => {
          const hand = target.getCards('h')
          const base = Number(target.hasSkillTag('noe'))
          if (target.getEquip(2)) return hand.length && !base ? -0.6 : 0
          // Does not count the used card, which is still in the user's hand.
          const left = hand.length - Number(target === player)
          if (left <= 0) return base + 1
          if (left > 3) return base + 0.5
          return base + Number(target === player && left > 1 && hand.every((card) => get.value(card) <= 6))
        },
      },
    },
  }),
  texts: {
    hslingjian_zhongxinghujia: '重型护甲',
    hslingjian_zhongxinghujia_info: '可用于煅造装备；令一名角色装备一件随机防具，然后其随机弃置一张手牌。',
  },
})
