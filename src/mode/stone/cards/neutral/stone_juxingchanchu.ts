import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_juxingchanchu: Character = {
  entry: ['male', 'qun', 2, ['stone_juxingchanchu1'], ['minskin', 'stone'], [2, 1]],
  skills: {
    stone_juxingchanchu1: {
      ...onDeath,
      unique: true,
      filter: (_event, player) => player.getEnemy().hasFellow(),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getFellow(true),
            prompt: '毒液：令一名敌方随从失去一点体力',
            ai: ({ hp }) => Math.max(1, 10 - hp),
          }),
        ({ target }) => target.addSkill('stone_juxingchanchu2'),
      ],
    },
    stone_juxingchanchu2: { ...afterDeath(({ player }) => player.loseHp()), unique: true },
  },
  texts: {
    stone_juxingchanchu: '巨型蟾蜍',
    stone_juxingchanchu1: '毒液',
    stone_juxingchanchu1_info: '你死亡时，己方主将可以令一名敌方随从失去一点体力',
  },
}
