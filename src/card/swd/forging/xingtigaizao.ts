import { selfTargetCard } from '../../self.ts'
import { createMaterial, createPart, attackHitTrigger, attackHurtTrigger, type MaterialEffects } from './material.ts'

const draws: Skill = { forced: true, content: [({ player }) => player.draw()] }

const effects: MaterialEffects = [
  ['每当你用【杀】造成伤害，你摸一张牌。', { ...attackHitTrigger, ...draws }],
  ['每当你受到【杀】造成的伤害，你摸一张牌。', { ...attackHurtTrigger, ...draws }],
  [
    '你的防御距离+1，进攻距离-1。',
    { mod: { globalTo: (_from, _to, distance) => distance + 1, globalFrom: (_from, _to, distance) => distance + 1 } },
  ],
  [
    '你的防御距离-1，进攻距离+1。',
    { mod: { globalTo: (_from, _to, distance) => distance - 1, globalFrom: (_from, _to, distance) => distance - 1 } },
  ],
  [
    '摸牌阶段，你额外摸一张牌；你的手牌上限-1。',
    {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void trigger.num++],
      mod: { maxHandcard: (_player, limit) => limit - 1 },
    },
  ],
]

export const hslingjian_xingtigaizao = createMaterial('hslingjian_xingtigaizao', '移形', effects, {
  kind: createPart({
    ...selfTargetCard,
    content: [
      ({ target }) => {
        target.draw()
        target.storage.hslingjian_xingtigaizao = (target.storage.hslingjian_xingtigaizao ?? 0) + 1
        target.addSkill('hslingjian_xingtigaizao')
        target.markSkill('hslingjian_xingtigaizao', true)
      },
    ],
    ai: { order: 9, result: { target: (player) => (player.needsToDiscard() ? 0 : 1) } },
  }),
  skills: {
    hslingjian_xingtigaizao: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      temp: true,
      vanish: true,
      nopop: true,
      mark: true,
      intro: { content: '手牌上限-#' },
      onremove: true,
      content: [({ player }) => player.removeSkill('hslingjian_xingtigaizao')],
      mod: { maxHandcard: (player, limit) => limit - (player.storage.hslingjian_xingtigaizao ?? 0) },
    },
  },
  texts: { hslingjian_xingtigaizao: '型体改造', hslingjian_xingtigaizao_info: '可用于煅造装备；摸一张牌，本回合你的手牌上限-1。' },
})
