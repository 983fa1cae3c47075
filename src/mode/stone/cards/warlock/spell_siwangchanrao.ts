import { targetsMinion, spell } from '../../spells.ts'

export const spell_siwangchanrao: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 1,
    content: [
      ({ target }) => target.damage(),
      ({ player, target }) => {
        if (target.isDead()) player.drawDeck()
      },
    ],
    ai: { order: 2, value: 5, useful: 5, result: { target: -1 }, tag: { damage: 1 } },
  },
  texts: { spell_siwangchanrao: '死亡缠绕', spell_siwangchanrao_info: '对一名随从造成一点伤害，若其死亡，你从牌库中获得一张牌' },
}
