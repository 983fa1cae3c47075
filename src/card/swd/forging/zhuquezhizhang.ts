import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const effect: MaterialEffect = [
  '结束阶段，你可以弃置一张红色牌，对一名体力值不小于你的其他角色造成1点火焰伤害。',
  {
    trigger: { player: 'phaseEnd' },
    direct: true,
    filter: (_event, player) => player.hasCard({ color: 'red' }, 'he') && game.hasPlayer((seat) => seat !== player && seat.hp >= player.hp),
    content: [
      ({ player }) =>
        player.askCardTarget({
          filterCard: { color: 'red' },
          position: 'he',
          check: (card) => 9 - get.value(card),
          filter: (_card, player, target) => target !== player && target.hp >= player.hp,
          ai: (target, player) => get.damageEffect(target, player, player, 'fire'),
          line: 'fire',
        }),
      ({ target }) => target.damage('fire', 'nocard'),
    ],
  },
]

export const zhuquezhizhang = createMaterial('zhuquezhizhang', '炽翎', [effect], {
  kind: createRelic('g_zhuquezhizhang'),
  skills: {
    g_zhuquezhizhang: {
      trigger: { player: 'damageEnd' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }, player) => source?.isAlive() && source !== player && player.countCards('h', 'zhuquezhizhang') > 0,
      content: [...showRelic, ({ trigger }) => trigger.source.damage('fire'), () => game.delay()],
    },
  },
  texts: {
    zhuquezhizhang: '朱雀之璋',
    zhuquezhizhang_info: '可用于煅造装备；此牌在你手牌中时，每当你受到其他角色造成的伤害后，你对其造成1点火焰伤害。',
    g_zhuquezhizhang: '朱雀之璋',
  },
})
