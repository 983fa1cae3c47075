export const yxs_luzhishen: Character = {
  entry: ['male', 'wei', 4, ['dili', 'kuangchan']],
  intro:
    '《水浒传》中的好汉，本名鲁达，原是渭州的提辖。因打抱不平，三拳打死镇关西，逃到五台山出家，人称“花和尚”。他倒拔垂杨柳，大闹野猪林，嫉恶如仇，后上梁山，最终在杭州六和寺听潮而圆寂。',
  skills: {
    dili: {
      alter: true,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player: { hp, maxHp }, trigger }) => {
          trigger.num += get.is.altered('dili') ? Math.ceil((maxHp - hp) / 2) : maxHp - hp
        },
      ],
      ai: {
        maixie: true,
        threaten: (_player, { hp }) => (hp === 1 ? 2.5 : hp === 2 ? 1.5 : 0.5),
        effect: {
          target: (card, player, target) => {
            if (target.maxHp <= 3) return
            if (get.tag(card, 'damage') && target.isHealthy() && target.hasFriend()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
    kuangchan: {
      locked: true,
      init: (player) => {
        if (lib.config.mode !== 'identity' || !player.isZhu) return
        player.maxHp--
        player.update()
      },
      ai: { neg: true },
    },
  },
  texts: {
    yxs_luzhishen: '鲁智深',
    dili: '底力',
    dili_info: '锁定技，摸牌阶段，你多摸X张牌（X为你已损失的体力值）。',
    dili_info_alter: '锁定技，摸牌阶段，你多摸X张牌（X为你已损失体力值的一半，向上取整）。',
    kuangchan: '狂禅',
    kuangchan_info: '锁定技，若你是身份模式的主公，你的体力上限-1。',
  },
}
