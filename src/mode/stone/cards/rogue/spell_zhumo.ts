import { spell } from '../../spells.ts'

export const spell_zhumo: CardFile = {
  kind: {
    ...spell,
    stoneact: 0,
    stonehidden: true,
    enable: false,
  },
  texts: { spell_zhumo: '蛛魔', spell_zhumo_info: '不能使用。当你弃置此牌后，敌方主将召唤一个蛛魔' },
}
