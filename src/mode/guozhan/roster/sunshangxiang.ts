export const gz_sunshangxiang: Character = {
  entry: ['female', 'wu', 3, ['jieyin', 'gzxiaoji']],
  skills: {
    gzxiaoji: { inherit: 'xiaoji', content: [({ player }) => player.draw(2)] },
  },
  texts: {
    gz_sunshangxiang: '孙尚香',
    gzxiaoji: '枭姬',
    gzxiaoji_info: '当你失去装备区里的牌后，你可以摸两张牌。',
  },
}
