import { targetsMinion, spell } from '../../spells.ts'

export const spell_yaoshu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'shaman',
    stoneact: 1,
    content: [
      ({ target }) => {
        target.become('stone_qingwa')
        target.noPhaseDelay = true
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: { target: (_player, target) => -target.hp } },
  },
  texts: { spell_yaoshu: '妖术', spell_yaoshu_info: '将一名随从变成一只青蛙' },
}
