import { needsSlot, spell } from '../../spells.ts'

export const spell_yexinglanghun: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    career: 'shaman',
    stoneact: 4,
    notarget: true,
    content: [({ player }) => player.addFellows('stone_youlinglang', 2)],
    ai: { order: 9, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_yexinglanghun: '野性狼魂', spell_yexinglanghun_info: '召唤两个具有嘲讽的幽灵狼' },
}
