export const hs_jinglinglong: Character = {
  entry: ['male', 'wu', 3, ['moyao']],
  intro: '生着蝶翼的小龙，最爱捉弄法师：咒语还没念完，它已经闪到另一重天地里去了。',
  skills: {
    moyao: {
      mod: { targetEnabled: (card, player, target) => (player !== target && get.type(card, 'trick') === 'trick' ? false : undefined) },
    },
  },
  texts: {
    hs_jinglinglong: '精灵龙',
    moyao: '魔曜',
    moyao_info: '锁定技，你不能成为其他角色使用锦囊牌的目标。',
  },
}
