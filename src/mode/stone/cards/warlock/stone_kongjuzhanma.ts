import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_kongjuzhanma: Character = {
  entry: ['male', 'qun', 1, ['warlock_yongsheng'], ['minskin', 'stone'], [3, 1, 'warlock']],
  skills: {
    warlock_yongsheng: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('warlock_yongsheng2')],
      ai: { threaten: 0.1 },
    },
    warlock_yongsheng2: {
      ...afterDeath(({ player }) => {
        game.delay()
        player.addFellowAuto('stone_kongjuzhanma')
      }),
      filter: (event) => event.player.hasSkill('warlock_yongsheng'),
    },
  },
  texts: { stone_kongjuzhanma: '恐惧战马', warlock_yongsheng: '永生', warlock_yongsheng_info: '你死亡后，己方主将召唤一匹恐惧战马' },
}
