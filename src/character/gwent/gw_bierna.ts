import { applyRandomEffects } from './fates.ts'

export const gw_bierna: Character = {
  entry: ['female', 'qun', 3, ['gwfengshi']],
  skills: {
    gwfengshi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => {
          const wary = player.getEnemies().length < 2 || player.hp <= 1 || (player.hp === 2 && Math.random() < 0.5)
          player
            .chooseControlList(get.prompt('gwfengshi'), [
              '为自己施加一个随机负面效果，并对两名随机敌人施加一个随机负面效果',
              '为自己施加两个随机正面效果，并对一名随机敌人施加一个随机正面效果',
            ])
            .set('choice', wary ? 1 : 0)
            .orEnd()
        },
        ({ event, player, result }) => {
          player.logSkill('gwfengshi')
          event.$good = result.index === 1
          event.$seats = event.$good
            ? [player, player, ...player.getEnemies().randomGets(1)]
            : [player, ...player.getEnemies().randomGets(2)]
        },
        ...applyRandomEffects,
      ],
    },
  },
  texts: {
    gw_bierna: '碧尔娜',
    gwfengshi: '风蚀',
    gwfengshi_info:
      '结束阶段，你可以选择一项：你与两名随机敌人各获得一个随机负面效果；或你获得两个随机正面效果，一名随机敌人获得一个随机正面效果。',
  },
}
