import { targetsMinion, spell } from '../../spells.ts'

export const spell_xiaoguibaopo: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 3,
    content: [
      ({ player, target }) => {
        const roll = get.rand(1, 3)
        target.damage(roll)
        player.addFellows('stone_xiaogui', roll)
      },
    ],
    ai: { order: 6, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_xiaoguibaopo: '小鬼爆破', spell_xiaoguibaopo_info: '对一名随从造成一至三点伤害，并召唤等量的小鬼' },
}
