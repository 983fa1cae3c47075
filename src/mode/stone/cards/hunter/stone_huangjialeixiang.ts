import { onEntry } from '../../triggers.ts'

export const stone_huangjialeixiang: Character = {
  entry: ['male', 'qun', 2, ['hunter_chuanlin'], ['minskin', 'stone'], [2, 3, 'hunter']],
  skills: {
    hunter_chuanlin: {
      ...onEntry,
      unique: true,
      content: [
        ({ player }) => {
          const leader = player.getLeader()
          const found = leader.deckMinions().randomGets(1)
          leader.deckCards!.removeArray(found)
          leader.gain(found, 'gain2')
        },
      ],
    },
  },
  texts: {
    stone_huangjialeixiang: '皇家雷象',
    hunter_chuanlin: '穿林',
    hunter_chuanlin_info: '你出场时，己方主将从牌库中获得一张随机随从牌',
  },
}
