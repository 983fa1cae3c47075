import { onEntry } from '../../triggers.ts'

export const stone_conglinshouwei: Character = {
  entry: ['male', 'wu', 3, ['druid_huwei'], ['minskin', 'stone'], [4, 2, 'druid']],
  skills: {
    druid_huwei: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getEnemy().hasFellow(),
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getFellow(true),
            prompt: '护卫：选择一名敌方随从，对其造成一点伤害，或弃置其所有牌并将其体力上限减至2',
            ai: ({ hp }) => Math.max(1, 10 - hp),
          }),
        ({ player, target }) => player.getLeader().chooseControl('造成伤害', 'discard_card', target.hp > 1 ? 1 : 0),
        ({ player, target, result }) => {
          if (result.control === '造成伤害') return target.damage(player.getLeader())
          target.discardAll()
          target.shrinkTo(2)
        },
      ],
    },
  },
  texts: {
    stone_conglinshouwei: '从林守卫',
    druid_huwei: '护卫',
    druid_huwei_info: '你出场时，己方主将可以对一名敌方随从造成一点伤害，或弃置其所有牌并将其体力上限减至2',
  },
}
