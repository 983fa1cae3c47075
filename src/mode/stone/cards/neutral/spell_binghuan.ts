import { targetsMinion, spell } from '../../spells.ts'

export const spell_binghuan: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    stoneact: 1,
    selectTarget: -1,
    content: [({ target }) => target.turnOver()],
    ai: { order: 7, result: { target: (_player, target) => (target.isTurnedOver() ? 1 : -1) } },
  },
  texts: { spell_binghuan: '冰环', spell_binghuan_info: '将场上所有随从翻面' },
}
