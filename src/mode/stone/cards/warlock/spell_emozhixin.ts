import { targetsMinion, spell } from '../../spells.ts'

export const spell_emozhixin: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 4,
    content: [
      ({ player, target }) => {
        if (target.side === player.side) target.draw(4)
        else target.damage(4)
      },
    ],
    ai: { order: 4, value: 3, useful: 3, result: { target: (player, target) => (target.side === player.side ? 2 : -3) } },
  },
  texts: { spell_emozhixin: '恶魔之心', spell_emozhixin_info: '对一名敌方随从造成四点伤害，或令一名友方随从摸四张牌' },
}
