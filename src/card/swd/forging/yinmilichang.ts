import { createMaterial, createPart, attackHitTrigger, attackHurtTrigger, type MaterialEffects } from './material.ts'

const effects: MaterialEffects = [
  [
    '每当你用【杀】造成伤害，你可以令一名其他角色获得潜行直到其下一回合开始。',
    {
      ...attackHitTrigger,
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target !== player && !target.hasSkill('qianxing'),
            ai: (target, player) => get.attitude(player, target) * lib.card.hslingjian_yinmilichang.$getHidingValue(player, target),
          }),
        ({ target }) => target.addTempSkill('qianxing', { player: 'phaseBegin' }),
      ],
    },
  ],
  [
    '每当你受到伤害，你获得潜行直到当前回合结束。',
    {
      ...attackHurtTrigger,
      forced: true,
      filter: (_event, player) => !player.hasSkill('qianxing'),
      content: [({ player }) => player.addTempSkill('qianxing')],
    },
  ],
  ['当你的体力值为1时，你的防御距离+1。', { mod: { globalTo: (_from, to, distance) => distance + Number(to.hp === 1) } }],
  ['当你的体力值为1时，你的进攻距离+1。', { mod: { globalFrom: (from, _to, distance) => distance - Number(from.hp === 1) } }],
  [
    '当你没有手牌时，你不能成为【杀】或【决斗】的目标。',
    {
      mod: {
        targetEnabled: ({ name }, _player, target) => {
          if ((name === 'sha' || name === 'juedou') && !target.countCards('h')) return false
        },
      },
      ai: { noh: true, skillTagFilter: (player) => player.countCards('h') === 1 },
    },
  ],
]

export const hslingjian_yinmilichang = createMaterial('hslingjian_yinmilichang', '隐力', effects, {
  kind: createPart({
    filterTarget: (_card, player, target) => target !== player && !target.hasSkill('qianxing'),
    content: [({ target }) => target.addTempSkill('qianxing', { player: 'phaseBegin' })],
    /** The AI's value of hiding this seat until its next turn. */
    $getHidingValue: (player: Player, target: Player): number => {
      if (get.distance(player, target, 'absolute') <= 1) return 0
      if (target.hp === 1) return 2
      return target.hp === 2 && target.countCards('h') <= 2 ? 1.2 : 1
    },
    ai: { order: 2, result: { target: (player, target) => lib.card.hslingjian_yinmilichang.$getHidingValue(player, target) } },
  }),
  texts: {
    hslingjian_yinmilichang: '隐秘力场',
    hslingjian_yinmilichang_info: '可用于煅造装备；令一名其他角色获得潜行直到其下一回合开始。',
  },
})
