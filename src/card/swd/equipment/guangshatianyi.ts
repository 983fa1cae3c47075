import { createArmour } from './gear.ts'

export const guangshatianyi: CardFile = {
  kind: createArmour(['guangshatianyi'], 6),
  skills: {
    guangshatianyi: {
      trigger: { player: 'damageBegin' },
      forced: true,
      // The filter may run more than once. `getRand` always returns the same number for an event.
      filter: (event, player) => !event.source?.ignoresArmour(player, event.card) && event.getRand() < 1 / 3,
      content: [({ trigger }) => void trigger.num--],
    },
  },
  texts: {
    guangshatianyi: '光纱天衣',
    guangshatianyi_bg: '纱',
    guangshatianyi_info: '锁定技，每当你即将受到伤害，有三分之一的概率令此伤害-1。',
  },
}
