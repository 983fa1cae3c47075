import { createMaterial, createPart, discardOncePerPhase, attackHitTrigger, attackHurtTrigger, type MaterialEffects } from './material.ts'

const effects: MaterialEffects = [
  [
    '每当你用【杀】造成伤害，受伤角色随机弃置一张牌。',
    {
      ...attackHitTrigger,
      forced: true,
      filter: ({ card, player: hurt, _notrigger }) => card?.name === 'sha' && hurt.countCards('he') > 0 && !_notrigger.includes(hurt),
      content: [({ trigger }) => trigger.player.randomDiscard()],
    },
  ],
  [
    '每当你受到【杀】造成的伤害，伤害来源随机弃置一张牌。',
    {
      ...attackHurtTrigger,
      forced: true,
      filter: ({ card, source }) => card?.name === 'sha' && source?.countCards('he') > 0,
      content: [({ trigger }) => trigger.source.randomDiscard()],
    },
  ],
  [
    '当你于回合外失去牌后，本回合你的防御距离+1。',
    {
      trigger: { player: 'loseAfter' },
      forced: true,
      filter: (_event, player) => _status.currentPhase !== player && !player.hasSkill('hslingjian_xuanfengzhiren_equip3_dist'),
      content: [({ player }) => player.addTempSkill('hslingjian_xuanfengzhiren_equip3_dist')],
    },
  ],
  [
    '当你于回合内失去牌后，本回合你的进攻距离+1。',
    {
      trigger: { player: 'loseAfter' },
      forced: true,
      filter: (_event, player) => _status.currentPhase === player && !player.hasSkill('hslingjian_xuanfengzhiren_equip4_dist'),
      content: [({ player }) => player.addTempSkill('hslingjian_xuanfengzhiren_equip4_dist')],
    },
  ],
  [
    '出牌阶段限一次，你可以弃置一张牌，然后随机弃置一名角色的一张牌。',
    {
      ...discardOncePerPhase,
      filter: (_event, player) => player.countCards('he') > 0,
      filterTarget: (_card, _player, target) => target.countCards('he') > 0,
      content: [({ target }) => target.randomDiscard()],
      ai: { order: 5, result: { target: (player, target) => -Math.sqrt(Math.max(0, player.countCards('he') - target.countCards('he'))) } },
    },
  ],
]

export const hslingjian_xuanfengzhiren = createMaterial('hslingjian_xuanfengzhiren', '风刃', effects, {
  kind: createPart({
    filterTarget: (_card, _player, target) => target.countCards('he') > 0,
    content: [({ target }) => target.randomDiscard()],
    ai: { order: 9, result: { target: -1 } },
  }),
  skills: {
    hslingjian_xuanfengzhiren_equip3_dist: { mod: { globalTo: (_from, _to, distance) => distance + 1 } },
    hslingjian_xuanfengzhiren_equip4_dist: { mod: { globalFrom: (_from, _to, distance) => distance - 1 } },
  },
  texts: { hslingjian_xuanfengzhiren: '旋风之刃', hslingjian_xuanfengzhiren_info: '可用于煅造装备；随机弃置一名角色的一张牌。' },
})
