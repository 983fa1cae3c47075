import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_xunmenglong: Character = {
  entry: ['male', 'wei', 2, ['druid_qicheng'], ['minskin', 'stone'], [3, 3, 'druid']],
  skills: {
    druid_qicheng: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('druid_qicheng2')],
      ai: { threaten: 0.8 },
    },
    druid_qicheng2: {
      ...afterDeath(({ player }) => {
        game.delay()
        player.addFellowAuto(get.minionsCosting(1).randomGet())
      }),
      filter: (event) => event.player.hasSkill('druid_qicheng'),
    },
  },
  texts: { stone_xunmenglong: '迅猛龙', druid_qicheng: '骑乘', druid_qicheng_info: '你死亡后，己方主将召唤一名消耗为1的随机随从' },
}
