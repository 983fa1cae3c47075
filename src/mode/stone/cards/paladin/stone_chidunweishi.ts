import { onEntry } from '../../triggers.ts'

export const stone_chidunweishi: Character = {
  entry: ['male', 'qun', 3, ['paladin_chidun'], ['minskin', 'stone'], [3, 2, 'paladin']],
  skills: {
    paladin_chidun: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getFellow(true).some((seat) => seat.countCards('he')),
      content: [
        ({ event, player }) =>
          player.askLeader({
            among: player.getFellow(true).filter((seat) => seat.countCards('he')),
            prompt: `${get.translation(event.name)}：弃置对方一名随从的所有牌`,
            ai: (seat) => seat.countCards('he'),
          }),
        ({ target }) => target.discardAll(),
      ],
    },
  },
  texts: { stone_chidunweishi: '持盾卫士', paladin_chidun: '持盾', paladin_chidun_info: '你出场时，己方主将可以弃置一名敌方随从的所有牌' },
}
