import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_weijisifu: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    career: 'rogue',
    stoneact: 2,
    content: [
      ({ player, target }) => {
        const spiders = target.addToDeck('spell_zhumo', 'spell_zhumo', 'spell_zhumo')
        if (!spiders.length) return
        player.$give(spiders, target)
        game.addGlobalSkill('rogue_zhumo')
        game.delay()
      },
    ],
    ai: { order: 6, value: 5, useful: 5, result: { target: -1 } },
  },
  skills: {
    rogue_zhumo: {
      trigger: { player: 'discardAfter' },
      silent: true,
      filter: (event) => event.cards.some(({ name }) => name === 'spell_zhumo'),
      content: [
        ({ player, trigger }) => {
          const spiders = get.spent(trigger.cards).filter((lost) => lost.name === 'spell_zhumo')
          player.getEnemy().addFellows('stone_zhumo', spiders.length)
        },
      ],
    },
  },
  texts: { spell_weijisifu: '危机四伏', spell_weijisifu_info: '将三张蛛魔置入敌方牌库；每当敌方弃置一张蛛魔，你召唤一个蛛魔' },
}
