import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const effect: MaterialEffect = [
  '结束阶段，你可以弃置一张红色牌并回复1点体力。',
  {
    trigger: { player: 'phaseEnd' },
    direct: true,
    filter: (_event, player) => player.isDamaged() && player.hasCard({ color: 'red' }, 'he'),
    content: [
      ({ event, player }) =>
        player.askDiscard({
          filterCard: { color: 'red' },
          position: 'he',
          check: (card) => {
            const { player } = _status.event
            return get.recoverEffect(player, player, player) > 0 ? 8 - get.value(card) : 0
          },
          prompt: get.prompt2(event.name),
        }),
      ({ player }) => player.recover(),
    ],
  },
]

export const xuanwuzhihuang = createMaterial('xuanwuzhihuang', '寒晶', [effect], {
  kind: createRelic('g_xuanwuzhihuang'),
  skills: {
    g_xuanwuzhihuang: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ num }, player) => num > 0 && player.isDamaged() && player.countCards('h', 'xuanwuzhihuang') > 0,
      content: [...showRelic, ({ player, trigger }) => player.recover(trigger.num)],
    },
  },
  texts: {
    xuanwuzhihuang: '玄武之璜',
    xuanwuzhihuang_info: '可用于煅造装备；此牌在你手牌中时，每当你造成伤害后，你回复等量的体力。',
    g_xuanwuzhihuang: '玄武之璜',
  },
})
