import { needsSlot, spell } from '../../spells.ts'

export const spell_zuozhandongyuan: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    career: 'paladin',
    stoneact: 3,
    notarget: true,
    content: [({ player }) => player.addFellows('stone_xinbing', 2), ({ player }) => player.equip(get.weapon(), true)],
    ai: { order: 8.5, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_zuozhandongyuan: '作战动员', spell_zuozhandongyuan_info: '召唤两个新兵，装备一把随机武器' },
}
