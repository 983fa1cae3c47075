import { createClearSkill, createWeather, weatherFrontCard } from './weather.ts'

export const gw_qinpendayu: CardFile = {
  kind: { ...weatherFrontCard, $weight: (seat: Player): number => [1, 0.7, 0.4].find((_weight, more) => seat.needsToDiscard(more)) ?? 0.1 },
  skills: {
    gw_qinpendayu: createWeather('手牌上限-1直到下一个弃牌阶段结束', {
      marktext: '雨',
      mod: { maxHandcard: (_player, limit) => limit - 1 },
      group: 'gw_qinpendayu_clear',
      subSkill: createClearSkill('phaseDiscardAfter'),
    }),
  },
  texts: {
    gw_qinpendayu: '倾盆大雨',
    gw_qinpendayu_info: '天气牌，出牌阶段对一名角色及其相邻角色使用。目标手牌上限-1，直到其下一个弃牌阶段结束。',
  },
}
