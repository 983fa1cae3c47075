export const gjqt_xiangling: Character = {
  entry: ['female', 'wu', 3, ['xlqianhuan', 'meihu', 'xidie']],
  intro:
    '在红叶湖畔长大的小狐妖，有一半九尾天狐的血脉。她为寻找母亲走出山林，天真娇憨，爱使小性子，一路跟着曾经救过自己的少年，慢慢懂得了人间的聚散。',
  skills: {
    xlqianhuan: {
      trigger: { player: 'phaseAfter' },
      filter: (_event, player) => player.isDamaged(),
      check: (_event, player) => player.hp === 1 || player.isTurnedOver(),
      content: [({ player }) => player.recover(), ({ player }) => player.turnOver()],
      mod: {
        targetEnabled: (_card, _player, target) => (target.isTurnedOver() ? false : undefined),
        cardEnabled: (_card, player) => (player.isTurnedOver() ? false : undefined),
      },
    },
    meihu: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source !== player && source.countCards('h') > 0,
      check: ({ source }, player) => get.attitude(player, source) < 4,
      content: [
        ({ player, trigger }) =>
          trigger.source
            .chooseCard(true, `交给${get.translation(player)}一张手牌`)
            .set('ai', (card) => -get.value(card))
            .orEnd(),
        ({ player, trigger, result }) => trigger.source.give(result.cards, player),
      ],
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage')) return player.hasSkillTag('jueqing', false, target) ? [1, -1.5] : [1, 0, 0, -0.5]
          },
        },
      },
    },
    xidie: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      group: 'xidie2',
      filter: (_event, player) => player.countCards('h') > player.hp,
      content: [
        ({ player }) => player.askDiscard({ selectCard: [1, Math.min(3, player.countCards('h') - player.hp)], worth: 6 }),
        ({ player, result }) => void (player.storage.xidie = result.cards.length),
      ],
    },
    xidie2: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.storage.xidie > 0,
      content: [
        ({ player }) => {
          player.draw(player.storage.xidie)
          player.storage.xidie = 0
        },
      ],
    },
  },
  texts: {
    gjqt_xiangling: '襄铃',
    xlqianhuan: '千幻',
    xlqianhuan_info: '回合结束后，若你已受伤，你可以回复1点体力并翻面。当你的武将牌背面朝上时，你不能使用牌，也不能成为牌的目标。',
    meihu: '魅狐',
    meihu_info: '当你受到其他角色造成的伤害后，你可以令其交给你一张手牌。',
    xidie: '戏蝶',
    xidie_info: '准备阶段，若你的手牌数大于体力值，你可以弃置至多X张手牌（X为两者之差且至多为3），并于结束阶段摸等量的牌。',
    xidie2: '戏蝶',
  },
}
