export const yxs_xiaoqiao: Character = {
  entry: ['female', 'wu', 3, ['chujia', 'zhijie']],
  intro:
    '庐江皖县人，桥公的小女儿，与姐姐大乔都有倾国之色。孙策攻下皖城后，她嫁给了年轻的周瑜，英雄美人，传为佳话。杜牧的“铜雀春深锁二乔”与苏轼的“小乔初嫁了”，使她的名字在诗词中流传了千年。',
  skills: {
    chujia: {
      enable: 'phaseUse',
      usable: 1,
      selectCard: 2,
      complexCard: true,
      filterCard: (card) => ui.selected.cards.every((chosen) => get.color(chosen) === get.color(card)),
      filterTarget: (_card, _player, target) => target.isDamaged(),
      check: (card) => 6 - get.value(card),
      content: [({ target }) => target.draw(target.maxHp - target.hp)],
      ai: { order: 2, result: { target: (_player, { hp, maxHp }) => (maxHp - hp > 2 ? maxHp - hp : 0) } },
    },
    zhijie: {
      enable: 'phaseUse',
      usable: 1,
      viewAs: { name: 'wuzhong' },
      filterCard: { suit: 'heart' },
      viewAsFilter: (player) => player.hasCard({ suit: 'heart' }),
      check: (card) => 8 - get.value(card),
    },
  },
  texts: {
    yxs_xiaoqiao: '小乔',
    chujia: '初嫁',
    chujia_info: '出牌阶段限一次，你可以弃置两张颜色相同的手牌，令一名角色摸X张牌（X为其已损失的体力值）。',
    zhijie: '知节',
    zhijie_info: '出牌阶段限一次，你可以将一张红桃手牌当【无中生有】使用。',
  },
}
