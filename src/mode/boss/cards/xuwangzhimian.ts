import { createRelic } from './relic.ts'

export const xuwangzhimian: CardFile = {
  kind: createRelic('xuwangzhimian', 'equip5'),
  skills: { xuwangzhimian: { inherit: 'boss_taiping', mod: { maxHandcard: (_player, limit) => limit - 1 } } },
  texts: { xuwangzhimian: '虚妄之冕', xuwangzhimian_info: '锁定技，摸牌阶段，你额外摸两张牌；你的手牌上限-1。' },
}
