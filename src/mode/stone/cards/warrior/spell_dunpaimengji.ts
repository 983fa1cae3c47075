import { targetsMinion, spell } from '../../spells.ts'

export const spell_dunpaimengji: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warrior',
    stoneact: 2,
    enable: (_card, player) => player.hujia > 0,
    content: [({ player, target }) => target.damage(player.hujia)],
    ai: { order: 7.2, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_dunpaimengji: '盾牌猛击', spell_dunpaimengji_info: '对一名随从造成等同于你护甲值的伤害' },
}
