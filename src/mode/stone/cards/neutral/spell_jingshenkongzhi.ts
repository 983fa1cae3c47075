import { needsSlot, targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_jingshenkongzhi: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    ...targetsEnemyMinion,
    stoneact: 6,
    content: [
      ({ player, target }) => {
        player.steal(target)
        target.turnOver(true)
      },
    ],
    ai: { order: 9.5, result: { target: (_player, target) => -target.hp } },
  },
  texts: { spell_jingshenkongzhi: '精神控制', spell_jingshenkongzhi_info: '将一名敌方随从吸收为己方随从，并令其背面朝上' },
}
