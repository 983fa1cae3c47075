import { needsSlot, targetsCaster, spell } from '../../spells.ts'

export const spell_jingxiang: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    ...targetsCaster,
    career: 'mage',
    stoneact: 2,
    content: [({ player }) => player.addFellows('stone_jingxiang', 2, false)],
    ai: { order: 4, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_jingxiang: '镜像', spell_jingxiang_info: '召唤两个具有嘲讽且不摸牌的镜像' },
}
