import { createMaterial, createPart, attackHitTrigger, attackHurtTrigger, type MaterialEffects } from './material.ts'

/** After an attack between the owner and another seat, the other seat draws two cards and is turned over. */
const drawAndTurnOver: Skill = {
  check: ({ player: hurt, source }, player) => {
    const other: Player = hurt === player ? source : hurt
    return !other.hasSkillTag('noturn') && other.isTurnedOver() === get.attitude(player, other) > 0
  },
  content: [
    ({ player, trigger }) => {
      const other = trigger.player === player ? trigger.source : trigger.player
      other.draw(2)
      other.turnOver()
    },
  ],
}

const effects: MaterialEffects = [
  [
    '每当你用【杀】造成伤害，你可以令受伤角色摸两张牌并翻面。',
    {
      ...attackHitTrigger,
      ...drawAndTurnOver,
      filter: ({ card, player: hurt, _notrigger }) => card?.name === 'sha' && hurt.isAlive() && !_notrigger.includes(hurt),
      logTarget: 'player',
    },
  ],
  [
    '每当你受到【杀】造成的伤害，你可以令伤害来源摸两张牌并翻面。',
    {
      ...attackHurtTrigger,
      ...drawAndTurnOver,
      filter: ({ card, source }) => card?.name === 'sha' && source?.isAlive(),
      logTarget: 'source',
    },
  ],
  ['你的武将牌背面朝上时，你的防御距离+2。', { mod: { globalTo: (_from, to, distance) => distance + (to.isTurnedOver() ? 2 : 0) } }],
  ['你的武将牌背面朝上时，你的进攻距离+2。', { mod: { globalFrom: (from, _to, distance) => distance - (from.isTurnedOver() ? 2 : 0) } }],
  [
    '回合结束后，若你的武将牌正面朝上，你可以与一名武将牌正面朝上的其他角色同时翻面，然后各摸两张牌。',
    {
      trigger: { player: 'phaseAfter' },
      direct: true,
      filter: (_event, player) => !player.isTurnedOver(),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target !== player && !target.isTurnedOver(),
            ai: (target, player) => (target.hasSkillTag('noturn') ? 0 : -get.attitude(player, target) - 2),
          }),
        ({ player, target }) => {
          player.turnOver()
          target.turnOver()
          game.asyncDraw([player, target], 2)
        },
      ],
    },
  ],
]

export const hslingjian_jinjilengdong = createMaterial('hslingjian_jinjilengdong', '冰冻', effects, {
  kind: createPart({
    filterTarget: (_card, player, target) => target !== player && !target.isTurnedOver(),
    content: [
      ({ target }) => {
        target.changeHujia(2)
        target.turnOver()
      },
      // Gives the skill after the seat has turned over, because turning over ends the skill.
      ({ target }) => target.addTempSkill('hslingjian_jinjilengdong', { player: 'turnOverAfter' }),
    ],
    ai: {
      order: 2,
      result: {
        target: (_player, target) => {
          const threat = get.threaten(target)
          if (target.hasSkillTag('noturn')) return 2 * threat
          if (target.hp > 1) return -threat * ([0.5, 0.9, 1][target.hp - 2] ?? 1.2)
          return target.maxHp > 2 ? threat * (target.hujia ? 0.5 : 1) : 0
        },
      },
    },
  }),
  skills: {
    hslingjian_jinjilengdong: {
      mark: true,
      nopop: true,
      temp: true,
      intro: { content: '不能使用卡牌，也不能成为卡牌的目标' },
      mod: { cardEnabled: () => false, cardSavable: () => false, targetEnabled: () => false },
    },
  },
  texts: {
    hslingjian_jinjilengdong: '紧急冷冻',
    hslingjian_jinjilengdong_bg: '冻',
    hslingjian_jinjilengdong_info:
      '可用于煅造装备；令一名武将牌正面朝上的其他角色获得2点护甲并翻面，其不能使用卡牌，也不能成为卡牌的目标，直到其再次翻面。',
  },
})
