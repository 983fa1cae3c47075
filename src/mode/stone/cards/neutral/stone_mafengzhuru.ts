import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_mafengzhuru: Character = {
  entry: ['female', 'qun', 1, ['stone_mafengzhuru1'], ['minskin', 'stone'], [1, 2]],
  skills: {
    stone_mafengzhuru1: {
      ...onDeath,
      filter: (event) => event.source?.isMin(),
      content: [({ trigger }) => trigger.source.addSkill('stone_mafengzhuru2')],
    },
    stone_mafengzhuru2: { ...afterDeath(({ player }) => player.loseHp()), unique: true },
  },
  texts: { stone_mafengzhuru: '麻风侏儒', stone_mafengzhuru1: '麻风', stone_mafengzhuru1_info: '杀死你的随从失去一点体力' },
}
