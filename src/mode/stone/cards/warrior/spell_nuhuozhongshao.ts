import { targetsMinion, spell } from '../../spells.ts'

export const spell_nuhuozhongshao: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warrior',
    stoneact: 0,
    content: [
      ({ target }) => target.damage(),
      ({ target }) => {
        if (target.isAlive()) target.draw(2)
      },
    ],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: {
        target: (_player, target) => {
          if (target.hp === 1) return -1
          if (target.hp >= 4) return 1.5
          return target.hp === 3 && target.countCards('h') < 3 ? 1 : 0
        },
      },
    },
  },
  texts: { spell_nuhuozhongshao: '怒火中烧', spell_nuhuozhongshao_info: '对一名随从造成一点伤害，然后令其摸两张牌' },
}
