import { createWeather, stormCard } from './weather.ts'

export const gw_nuhaifengbao: CardFile = {
  kind: {
    ...stormCard,
    ai: { order: 1.2, value: [7, 1], useful: [4, 1], result: { target: (_player, { hp }) => -2 / Math.sqrt(1 + Math.max(0, hp)) } },
  },
  skills: {
    gw_nuhaifengbao: createWeather('结束阶段随机弃置一张牌（剩余#回合）', {
      trigger: { player: 'phaseEnd' },
      forced: true,
      marktext: '海',
      init: (player) => {
        player.storage.gw_nuhaifengbao = 2
        player.syncStorage('gw_nuhaifengbao')
      },
      onremove: true,
      content: [
        ({ player }) => {
          player.randomDiscard()
          player.countDown('gw_nuhaifengbao')
        },
      ],
      ai: { neg: true },
    }),
  },
  texts: {
    gw_nuhaifengbao: '怒海风暴',
    gw_nuhaifengbao_info: '天气牌，出牌阶段对一名角色使用。目标在结束阶段随机弃置一张牌，持续两回合。',
  },
}
