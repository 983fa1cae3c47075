export const swd_zhuoshanzhu: Character = {
  entry: ['male', 'wu', 4, ['suiyan', 'wanjun']],
  intro: '古蜀国的王子，魁梧憨厚，力能扛鼎。比起王位，他更爱炉火与铜铁，一锤落下便有万钧之势。',
  skills: {
    wanjun: {
      enable: 'chooseToUse',
      position: 'he',
      filterCard: { type: 'equip' },
      viewAs: { name: 'nanman' },
      viewAsFilter: (player) => player.countCards('he', { type: 'equip' }) > 0,
      prompt: '将一张装备牌当南蛮入侵使用',
      check: (card) => {
        const { player } = _status.event
        if (player.countCards('he', { subtype: get.subtype(card)! }) > 1) return 11 - get.equipValue(card)
        return player.countCards('h') < player.hp ? 6 - get.value(card) : 2 - get.equipValue(card)
      },
      ai: { order: 9, threaten: 1.1 },
    },
  },
  texts: {
    swd_zhuoshanzhu: '浊山铸',
    wanjun: '万钧',
    wanjun_info: '你可以将一张装备牌当【南蛮入侵】使用。',
  },
}
