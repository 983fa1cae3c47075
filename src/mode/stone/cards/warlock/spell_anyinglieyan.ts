import { targetsOwnMinion, spell } from '../../spells.ts'

export const spell_anyinglieyan: CardFile = {
  kind: {
    ...spell,
    ...targetsOwnMinion,
    career: 'warlock',
    stoneact: 3,
    content: [
      ({ event, player, target }) => {
        event.$points = target.hp
        target.die({ source: player })
      },
      ({ event, player }) => player.strike(player.getFellow(true), event.$points),
    ],
    ai: {
      order: 8,
      value: 5,
      useful: 5,
      result: {
        player: (player, target) => {
          if (target === player) return -10
          const enemies = player.getFellow(true)
          if (enemies.length < 2 || (enemies.length === 2 && target.hp >= 4)) return 0
          return enemies.every(({ hp }) => target.hp > hp) ? 1 : target.hp
        },
      },
    },
  },
  texts: { spell_anyinglieyan: '暗影裂焰', spell_anyinglieyan_info: '杀死一名友方随从，并对所有敌方随从造成等同于其体力值的伤害' },
}
