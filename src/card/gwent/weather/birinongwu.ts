import { createClearSkill, createWeather, weatherFrontCard } from './weather.ts'

export const gw_birinongwu: CardFile = {
  kind: { ...weatherFrontCard },
  skills: {
    gw_birinongwu: createWeather('不能使用杀直到下一个出牌阶段结束', {
      marktext: '雾',
      mod: { cardEnabled: ({ name }) => (name === 'sha' ? false : undefined) },
      group: 'gw_birinongwu_clear',
      subSkill: createClearSkill('phaseUseAfter'),
    }),
  },
  texts: {
    gw_birinongwu: '蔽日浓雾',
    gw_birinongwu_info: '天气牌，出牌阶段对一名角色及其相邻角色使用。目标不能使用【杀】，直到其下一个出牌阶段结束。',
  },
}
