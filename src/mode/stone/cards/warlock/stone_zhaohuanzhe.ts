import { afterDeath, onDeath } from '../../triggers.ts'

export const stone_zhaohuanzhe: Character = {
  entry: ['male', 'qun', 3, ['warlock_zhaohuan'], ['minskin', 'stone'], [4, 2, 'warlock']],
  skills: {
    warlock_zhaohuan: {
      ...onDeath,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('warlock_zhaohuan2')],
      ai: { threaten: 0.9 },
    },
    warlock_zhaohuan2: {
      ...afterDeath(({ player }) => {
        game.delay()
        player.summonFrom(player.heldMinions())
      }),
      filter: (event) => event.player.hasSkill('warlock_zhaohuan'),
    },
  },
  texts: {
    stone_zhaohuanzhe: '召唤者',
    warlock_zhaohuan: '召唤',
    warlock_zhaohuan_info: '你死亡后，己方主将将手牌中的一张随机随从牌置入战场',
  },
}
