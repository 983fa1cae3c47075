export const hs_tgolem: Character = {
  entry: ['male', 'wu', 4, ['xinwuyan', 'guozaix']],
  title: '设计：玩家投稿',
  skills: {
    guozaix: { inherit: 'guozai', alter: false, usable: 2, $getHandSize: () => 4, filter: (_event, player) => player.countCards('h') < 4 },
    guozaix2: { inherit: 'guozai2' },
  },
  texts: {
    hs_tgolem: '图腾魔像',
    guozaix: '过载',
    guozaix_info: '出牌阶段限两次，你可以将手牌补至四张，并于此阶段结束时弃置等量的牌。',
    guozaix2: '过载',
  },
}
