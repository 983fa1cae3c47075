import { targetsCaster, spell } from '../../spells.ts'

export const spell_xianzuzhishi: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'shaman',
    stoneact: 0,
    content: [
      ({ player }) => {
        player.drawDeck(2)
        player.addTempSkill('shaman_xianzuzhishi')
      },
    ],
    ai: { order: 10, result: { player: 1 } },
  },
  skills: {
    shaman_xianzuzhishi: {
      mark: true,
      intro: { content: '本回合手牌上限-1' },
      marktext: '祖',
      mod: { maxHandcard: (_player, limit) => limit - 1 },
    },
  },
  texts: {
    spell_xianzuzhishi: '先祖知识',
    spell_xianzuzhishi_info: '从牌库中获得两张牌，本回合手牌上限-1（多次使用不叠加）',
    shaman_xianzuzhishi: '先祖知识',
    shaman_xianzuzhishi_info: '本回合手牌上限-1',
  },
}
