import { onEntry } from '../../triggers.ts'

export const stone_tegong: Character = {
  entry: ['male', 'qun', 2, ['rogue_touxi'], ['minskin', 'stone'], [3, 3, 'rogue']],
  skills: {
    rogue_touxi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().countCards('e'),
      content: [
        ({ player }) => {
          player.line(player.getLeader())
          player.getLeader().askCardTarget({
            position: 'e',
            among: player.getSide(true),
            prompt: '偷袭：弃置一张装备区内的牌并对一名敌方角色一点伤害',
            skill: false,
            check: (worn) => 9 - get.value(worn),
            ai: (seat, leader) => get.damageEffect(seat, leader, leader),
          })
        },
        ({ player, target }) => {
          player.getLeader().line(target)
          target.damage(player.getLeader())
        },
      ],
    },
  },
  texts: {
    stone_tegong: '特工',
    rogue_touxi: '偷袭',
    rogue_touxi_info: '你出场时，己方主将可以弃置一张装备区内的牌，对一名敌方角色造成一点伤害',
  },
}
