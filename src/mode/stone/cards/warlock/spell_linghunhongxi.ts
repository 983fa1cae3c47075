import { targetsMinion, removalResult, spell } from '../../spells.ts'

export const spell_linghunhongxi: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 4,
    content: [
      ({ player, target }) => {
        target.die()
        player.recover()
      },
    ],
    ai: { order: 7.5, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_linghunhongxi: '灵魂虹吸', spell_linghunhongxi_info: '令一名随从死亡，你回复一点体力' },
}
