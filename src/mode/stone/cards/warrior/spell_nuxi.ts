import { spell } from '../../spells.ts'

export const spell_nuxi: CardFile = {
  kind: {
    ...spell,
    career: 'warrior',
    stoneact: 3,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        target.damage()
        player.changeHujia(2)
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_nuxi: '怒袭', spell_nuxi_info: '造成一点伤害，获得两点护甲' },
}
