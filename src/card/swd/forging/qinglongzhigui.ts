import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const effect: MaterialEffect = [
  '结束阶段，你摸一张牌。',
  { trigger: { player: 'phaseEnd' }, forced: true, content: [({ player }) => player.draw()] },
]

export const qinglongzhigui = createMaterial('qinglongzhigui', '云屏', [effect], {
  kind: createRelic('g_qinglongzhigui'),
  skills: {
    g_qinglongzhigui: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.countCards('h', 'qinglongzhigui') > 0,
      content: [...showRelic, ({ player }) => player.draw(2), ({ player }) => player.chooseToDiscard('he', true)],
    },
  },
  texts: {
    qinglongzhigui: '青龙之圭',
    qinglongzhigui_info: '可用于煅造装备；此牌在你手牌中时，准备阶段，你摸两张牌，然后弃置一张牌。',
    g_qinglongzhigui: '青龙之圭',
  },
})
