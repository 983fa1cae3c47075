import { onEntry } from '../../triggers.ts'

export const stone_damoshatuo: Character = {
  entry: ['male', 'qun', 3, ['hunter_dusha'], ['minskin', 'stone'], [3, 3, 'hunter']],
  skills: {
    hunter_dusha: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => {
          for (const leader of [player.getLeader(), player.getEnemy()])
            player.oneByOne([leader], () => leader.summonFrom(leader.deckMinions().filter(({ name }) => lib.card[name].stoneact === 1)))
        },
      ],
    },
  },
  texts: {
    stone_damoshatuo: '大漠沙驼',
    hunter_dusha: '渡沙',
    hunter_dusha_info: '你出场时，双方主将各将牌库中一名消耗为1的随机随从置入战场',
  },
}
