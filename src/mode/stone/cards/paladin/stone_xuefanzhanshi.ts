import { onEntry } from '../../triggers.ts'

export const stone_xuefanzhanshi: Character = {
  entry: ['male', 'qun', 3, ['paladin_jinghua'], ['minskin', 'stone'], [4, 4, 'paladin']],
  skills: {
    paladin_jinghua: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.otherMinions().some((seat) => seat.countCards('h') > 1),
      content: [
        ({ player }) =>
          player.strike(
            player.otherMinions().filter((seat) => seat.countCards('h') > 1),
            2,
          ),
      ],
    },
  },
  texts: {
    stone_xuefanzhanshi: '血帆战士',
    paladin_jinghua: '净化',
    paladin_jinghua_info: '你出场时，对所有手牌数大于1的其他随从造成两点伤害',
  },
}
