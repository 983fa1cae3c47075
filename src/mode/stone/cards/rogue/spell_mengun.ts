import { targetsEnemyMinion, removalResult, spell } from '../../spells.ts'

export const spell_mengun: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    career: 'rogue',
    stoneact: 2,
    content: [
      ({ player, target }) => {
        target.die().quiet()
        player.getEnemy().gainNew(get.minionCard(target.name))
      },
    ],
    ai: { order: 8.8, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_mengun: '闷棍', spell_mengun_info: '令一名敌方随从死亡（不触发死亡技能），敌方主将获得它的随从牌' },
}
