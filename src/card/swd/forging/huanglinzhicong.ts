import { createMaterial, createRelic, showRelic, type MaterialEffect } from './material.ts'

const effect: MaterialEffect = [
  '结束阶段，若你没有护甲，你可以弃置一张黑色牌并获得1点护甲。',
  {
    trigger: { player: 'phaseEnd' },
    direct: true,
    filter: (_event, player) => !player.hujia && player.hasCard({ color: 'black' }, 'he'),
    content: [
      ({ event, player }) =>
        player.askDiscard({ filterCard: { color: 'black' }, position: 'he', worth: 8, prompt: get.prompt2(event.name) }),
      ({ player }) => player.changeHujia(),
    ],
  },
]

export const huanglinzhicong = createMaterial('huanglinzhicong', '玄甲', [effect], {
  kind: createRelic('g_huanglinzhicong'),
  skills: {
    g_huanglinzhicong: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => !player.hujia && player.countCards('h', 'huanglinzhicong') > 0,
      content: [...showRelic, ({ player }) => player.changeHujia()],
    },
  },
  texts: {
    huanglinzhicong: '黄麟之琮',
    huanglinzhicong_info: '可用于煅造装备；此牌在你手牌中时，准备阶段，若你没有护甲，你获得1点护甲。',
    g_huanglinzhicong: '黄麟之琮',
  },
})
