import { targetsEnemyMinion, removalResult, spell } from '../../spells.ts'

export const spell_maizang: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'priest',
    stoneact: 3,
    content: [
      ({ player, target }) => {
        target.die().quiet()
        player.addToDeck(get.minionCard(target.name))
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_maizang: '埋葬', spell_maizang_info: '令一名敌方随从死亡（不触发死亡技能），并将它的随从牌置入你的牌库' },
}
