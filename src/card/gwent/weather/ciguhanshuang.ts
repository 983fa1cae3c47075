import { createWeather, weatherFrontCard, stormCard } from './weather.ts'

export const gw_ciguhanshuang: CardFile = {
  kind: { ...weatherFrontCard },
  skills: {
    gw_ciguhanshuang: createWeather('下个摸牌阶段摸牌数-1', {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      marktext: '霜',
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.removeSkill('gw_ciguhanshuang')
        },
      ],
    }),
  },
  texts: { gw_ciguhanshuang: '刺骨寒霜', gw_ciguhanshuang_info: '天气牌，出牌阶段对一名角色及其相邻角色使用。目标下个摸牌阶段摸牌数-1。' },
}

export const gw_baishuang: CardFile = {
  kind: {
    ...stormCard,
    $weather: 'gw_ciguhanshuang',
    selectTarget: [1, 3],
    ai: { order: 1.2, value: [7.5, 1], useful: [5, 1], result: { target: -1 } },
  },
  texts: { gw_baishuang: '白霜', gw_baishuang_info: '天气牌，出牌阶段对至多三名角色使用。目标下个摸牌阶段摸牌数-1。' },
}
