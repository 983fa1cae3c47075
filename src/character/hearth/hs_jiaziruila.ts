export const hs_jiaziruila: Character = {
  entry: ['male', 'wu', 4, ['hannu']],
  intro: '沉睡在沙漠圣池中的多头巨蛇。每挨一下打，它的怒气便翻上一倍。',
  skills: {
    hannu: {
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => player.draw(player.countCards('h')),
        ({ player }) => {
          const hand = player.countCards('h')
          if (hand > Math.max(10, player.hp)) player.randomDiscard(hand - player.hp, 'h')
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (!target.hasFriend()) return
            const hand = target.countCards('h')
            if (hand > 5) return [1, -1]
            if (hand <= 1) return [1, -0.1]
            if (target.hp >= 2) return [1, hand === 2 ? 0.1 : target.hp >= 4 ? 2 : target.hp === 3 ? 1.5 : 0.5]
          },
        },
      },
    },
  },
  texts: {
    hs_jiaziruila: '加兹瑞拉',
    hannu: '寒怒',
    hannu_info: '锁定技，当你受到伤害后，你摸等同于手牌数的牌；然后若你的手牌多于十张，你随机将手牌弃至与体力值相同。',
  },
}
