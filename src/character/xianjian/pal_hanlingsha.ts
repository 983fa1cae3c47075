export const pal_hanlingsha: Character = {
  entry: ['female', 'shu', 3, ['tannang', 'tuoqiao']],
  intro: '出身盗墓世家的少女，精通风水机关，伶俐爽朗。为替短寿的族人寻求长生之法而四处奔走，误入青鸾峰，成了望舒剑的宿主。',
  skills: {
    tannang: {
      enable: 'chooseToUse',
      usable: 1,
      locked: false,
      viewAs: { name: 'shunshou' },
      filterCard: { suit: 'club' },
      viewAsFilter: (player) => player.hasCard({ suit: 'club' }),
      prompt: '将一张梅花手牌当顺手牵羊使用',
      check: (card) => {
        const { player } = _status.event
        if (get.subtype(card) && player.countCards('h', { subtype: get.subtype(card)! }) > 1) return 11 - get.equipValue(card)
        return player.countCards('h') < player.hp ? 6 - get.value(card) : 2 - get.equipValue(card)
      },
      mod: { targetInRange: (card) => (card.name === 'shunshou' ? true : undefined) },
      ai: { order: 9.5, threaten: 1.5 },
    },
    tuoqiao: {
      enable: 'chooseToUse',
      viewAs: { name: 'shihuifen' },
      filterCard: { color: 'black' },
      position: 'he',
      viewAsFilter: (player) => player.hasCard({ color: 'black' }, 'he'),
      // The card 石灰粉 normally adds this skill, but the pile may not contain the card.
      global: 'g_shihuifen',
      ai: { shihuifen: true, skillTagFilter: (player) => player.hasCard({ color: 'black' }, 'he') },
    },
  },
  texts: {
    pal_hanlingsha: '韩菱纱',
    tannang: '探囊',
    tannang_info: '每回合限一次，你可以将一张梅花手牌当【顺手牵羊】使用；你使用【顺手牵羊】无距离限制。',
    tuoqiao: '烟瘴',
    tuoqiao_info: '其他角色的出牌阶段开始时，你可以将一张黑色牌当【石灰粉】对其使用。',
  },
}
