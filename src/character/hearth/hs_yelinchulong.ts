export const hs_yelinchulong: Character = {
  entry: ['male', 'qun', 1, [], ['unseen']],
  texts: {
    hs_yelinchulong: '雏龙',
  },
}
