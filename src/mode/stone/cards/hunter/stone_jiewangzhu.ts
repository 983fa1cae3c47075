import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_jiewangzhu: Character = {
  entry: ['male', 'wu', 1, ['hunter_jiewang'], ['minskin', 'stone'], [1, 2, 'hunter']],
  skills: {
    hunter_jiewang: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('hunter_jiewang2')],
    },
    hunter_jiewang2: {
      ...afterDeath(({ player }) => player.gainNew(get.minionCard(lib.beastList.randomGet()), 'draw')),
      filter: (event) => event.player.hasSkill('hunter_jiewang'),
    },
  },
  texts: { stone_jiewangzhu: '结网蛛', hunter_jiewang: '结网', hunter_jiewang_info: '你死亡后，己方主将获得一张随机野兽的随从牌' },
}
