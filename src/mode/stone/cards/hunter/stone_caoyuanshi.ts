import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_caoyuanshi: Character = {
  entry: ['male', 'qun', 5, ['hunter_nuhou'], ['minskin', 'stone'], [5, 2, 'hunter']],
  skills: {
    hunter_nuhou: {
      ...onDeath,
      unique: true,
      content: [
        ({ player }) => {
          for (const seat of player.getSide(true)) seat.addSkill('hunter_nuhou2')
        },
      ],
    },
    hunter_nuhou2: { ...afterDeath(({ player }) => player.damage('nosource')), unique: true },
  },
  texts: { stone_caoyuanshi: '草原狮', hunter_nuhou: '怒吼', hunter_nuhou_info: '你死亡后，所有敌方角色受到一点无来源的伤害' },
}
