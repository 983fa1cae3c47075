import { onEntry } from '../../triggers.ts'

export const stone_lifaji: Character = {
  entry: ['male', 'qun', 2, ['rogue_lifa'], ['minskin', 'stone'], [2, 2, 'rogue']],
  skills: {
    rogue_lifa: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => {
          const leader = player.getLeader()
          if (leader.getEquip(1)) return player.strike(player.getEnemy())
          player.line(leader, 'green')
          leader.equip(get.weapon(), true)
        },
      ],
    },
  },
  texts: {
    stone_lifaji: '理发机',
    rogue_lifa: '理发',
    rogue_lifa_info: '你出场时，若己方主将有武器，对敌方主将造成一点伤害；否则己方主将装备一把随机武器',
  },
}
