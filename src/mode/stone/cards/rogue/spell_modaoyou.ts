import { targetsCaster, spell } from '../../spells.ts'

export const spell_modaoyou: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'rogue',
    stoneact: 2,
    content: [
      ({ player }) => {
        player.changeMarks('spell_modaoyou')
        game.asyncDrawAuto([player, ...player.getFellow().randomGets(1)], 2)
      },
    ],
    ai: { order: 1, value: 5, useful: 5, result: { player: 1 } },
  },
  skills: {
    spell_modaoyou: { intro: { content: '下次剑刃乱舞的伤害+#' } },
  },
  texts: { spell_modaoyou: '磨刀油', spell_modaoyou_info: '令你的下一张剑刃乱舞伤害+1，并与一名随机友方随从各摸两张牌' },
}
