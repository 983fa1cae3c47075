import { allTargetsAtOnce, targetsOwnMinion, spell } from '../../spells.ts'

export const spell_canying: CardFile = {
  kind: {
    ...spell,
    ...targetsOwnMinion,
    ...allTargetsAtOnce,
    career: 'mage',
    stoneact: 1,
    enable: (_card, player) => player.hasFellow(),
    content: [({ player, targets }) => player.gainNew(targets.map(({ name }) => get.minionCard(name)))],
    ai: { order: 2, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_canying: '残影', spell_canying_info: '复制你的所有随从，并将它们置入你的手牌' },
}
