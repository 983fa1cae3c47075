export const yxs_sunwu: Character = {
  entry: ['male', 'wu', 3, ['bingsheng', 'taolue']],
  intro:
    '字长卿，春秋末年齐国人，后世尊为兵圣。他带着兵法十三篇求见吴王阖闾，以操练宫女显示军令如山，被任为将军，与伍子胥一同率吴军五战五胜，攻入楚国郢都。所著《孙子兵法》至今仍被奉为兵家的经典。',
  skills: {
    bingsheng: {
      enable: 'phaseUse',
      usable: 1,
      selectCard: 2,
      complexCard: true,
      filterCard: (card) => ui.selected.cards.every((chosen) => get.suit(chosen) !== get.suit(card)),
      filterTarget: (_card, player, target) =>
        Number.isFinite(target.hp) && (target.hp > player.hp || (target.hp < player.hp && target.isDamaged())),
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, target }) => {
          const lead = Math.max(-2, Math.min(2, target.hp - player.hp))
          if (lead > 0) target.damage(lead)
          else if (lead < 0 && target.isDamaged()) target.recover(-lead)
        },
      ],
      ai: {
        order: 8.5,
        result: {
          target: (player, target) => {
            const change = player.hp - (player.hp > target.maxHp ? target.maxHp : target.hp)
            return change && target.hp === 1 ? change + 1 : change
          },
        },
      },
    },
    taolue: { mod: { maxHandcard: (_player, limit) => limit + 1 } },
  },
  texts: {
    yxs_sunwu: '孙武',
    bingsheng: '兵圣',
    bingsheng_info:
      '出牌阶段限一次，你可以弃置两张花色不同的手牌，令一名角色的体力值向你靠拢：高于你则受到伤害，低于你则回复体力，数值为你们的体力差（至多为2）。',
    taolue: '韬略',
    taolue_info: '锁定技，你的手牌上限+1。',
  },
}
