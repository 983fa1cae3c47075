export const yxs_lishimin: Character = {
  entry: ['male', 'qun', 4, ['kongju']],
  intro:
    '唐高祖李渊的次子，随父起兵太原，率军扫平群雄，玄武门之变后即位，是为唐太宗。他虚心纳谏，任用房玄龄、杜如晦、魏征等人，轻徭薄赋，开创贞观之治；又击灭东突厥，被北方各族尊为“天可汗”。',
  skills: {
    kongju: {
      mod: {
        maxHandcard: (player, limit) => (player.isDamaged() ? limit + player.maxHp - player.hp : limit),
        targetEnabled: ({ name }, _player, target) => {
          if ((name === 'shunshou' || name === 'guohe') && target.countCards('h') < target.maxHp) return false
          if (name === 'lebu' && target.countCards('h') > target.maxHp) return false
        },
      },
    },
  },
  texts: {
    yxs_lishimin: '李世民',
    kongju: '控局',
    kongju_info:
      '锁定技，你的手牌上限加上已损失的体力值；若你的手牌数小于体力上限，你不能成为【顺手牵羊】或【过河拆桥】的目标；若大于，你不能成为【乐不思蜀】的目标。',
  },
}
