import { atLeaderTurnEnd } from '../../triggers.ts'

export const stone_tuteng2: Character = {
  entry: ['none', 'qun', 2, ['shaman_tuteng', 'shaman_zhuore'], ['minskin', 'stone', 'stonehidden'], [2, 0]],
  skills: {
    shaman_zhuore: {
      ...atLeaderTurnEnd,
      direct: true,
      content: [
        ({ event, player }) => {
          const victim = player.getFellow(true).randomGet()
          if (!victim) return
          player.logSkill(event.name, victim)
          victim.damage()
          game.delay()
        },
      ],
    },
  },
  texts: { stone_tuteng2: '灼热图腾', shaman_zhuore: '灼热', shaman_zhuore_info: '己方主将的结束阶段，你对一名随机敌方随从造成一点伤害' },
}
