import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_daomufeizei: Character = {
  entry: ['male', 'qun', 3, ['rogue_xunbao'], ['minskin', 'stone'], [4, 3, 'rogue']],
  skills: {
    rogue_xunbao: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('rogue_xunbao2')],
    },
    rogue_xunbao2: {
      ...afterDeath(({ player }) => player.gainNew('spell_sijidaifa')),
      filter: (event) => event.player.hasSkill('rogue_xunbao'),
    },
  },
  texts: { stone_daomufeizei: '盗墓匪贼', rogue_xunbao: '寻宝', rogue_xunbao_info: '你死亡后，己方主将获得一张伺机待发' },
}
