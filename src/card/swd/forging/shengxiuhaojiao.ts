import { createMaterial, createPart, discardOncePerPhase, type MaterialEffects } from './material.ts'

const effects: MaterialEffects = [
  [
    '有嘲讽的角色不能闪避你的【杀】。',
    {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ target }) => target.hasSkill('hslingjian_chaofeng'),
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
  ],
  [
    '有嘲讽的角色不能指定你为卡牌的目标。',
    { mod: { targetEnabled: (_card, player) => (player.hasSkill('hslingjian_chaofeng') ? false : undefined) } },
  ],
  [
    '若你的手牌数大于你的体力值，你的防御距离+1。',
    { mod: { globalTo: (_from, to, distance) => distance + Number(to.hp < to.countCards('h')) } },
  ],
  [
    '若你的手牌数大于你的体力值，你的进攻距离+1。',
    { mod: { globalFrom: (from, _to, distance) => distance - Number(from.hp < from.countCards('h')) } },
  ],
  [
    '出牌阶段限一次，你可以弃置两张牌，然后令一名角色获得或解除嘲讽。',
    {
      ...discardOncePerPhase,
      selectCard: 2,
      filterTarget: true,
      content: [
        ({ target }) =>
          target.hasSkill('hslingjian_chaofeng') ? target.removeSkill('hslingjian_chaofeng') : target.addSkill('hslingjian_chaofeng'),
      ],
      ai: {
        order: 2,
        result: {
          target: (_player, target) => (target.hasSkill('hslingjian_chaofeng') ? -Math.sqrt(target.hp + target.countCards('h')) : 0),
        },
      },
    },
  ],
]

export const hslingjian_shengxiuhaojiao = createMaterial('hslingjian_shengxiuhaojiao', '号角', effects, {
  kind: createPart({
    filterTarget: (_card, _player, target) => !target.hasSkill('hslingjian_chaofeng'),
    content: [({ target }) => target.addTempSkill('hslingjian_chaofeng', { player: 'phaseBegin' })],
    ai: {
      order: 2,
      result: {
        target: (player, target) => {
          if (get.distance(player, target, 'absolute') <= 1) return 0
          return target.countCards('h') <= target.hp ? -0.1 : -1
        },
      },
    },
  }),
  skills: {
    hslingjian_chaofeng: {
      nopop: true,
      unique: true,
      mark: true,
      intro: { content: 'info' },
      global: 'hslingjian_chaofeng_disable',
      subSkill: {
        disable: {
          mod: {
            targetEnabled: (card, player, target) => {
              const isTaunting = (seat: Player): boolean => seat.hasSkill('hslingjian_chaofeng')
              if (card.name !== 'sha' || isTaunting(player) || isTaunting(target)) return
              if (game.hasPlayer((seat) => isTaunting(seat) && seat.hp < seat.countCards('h') && get.distance(player, seat, 'attack') <= 1))
                return false
            },
          },
        },
      },
    },
  },
  texts: {
    hslingjian_shengxiuhaojiao: '生锈号角',
    hslingjian_shengxiuhaojiao_info: '可用于煅造装备；令一名角色获得技能〖嘲讽〗直到其下一回合开始。',
    hslingjian_chaofeng: '嘲讽',
    hslingjian_chaofeng_info: '锁定技，若你的手牌数大于你的体力值，攻击范围内包含你的其他角色使用【杀】时，不能指定你以外的角色为目标。',
  },
})
