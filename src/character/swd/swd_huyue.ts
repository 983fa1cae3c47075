export const swd_huyue: Character = {
  entry: ['female', 'wu', 3, ['hyunshen', 'fengming']],
  intro: '青丘的狐族少女，身法轻盈如云，嘴硬而心软。她为了族人的命运来到人间，与凤天凌一路吵闹，一路相知。',
  skills: {
    hyunshen: {
      trigger: { player: 'respond' },
      frequent: true,
      group: 'hyunshen2',
      intro: { content: 'mark' },
      init: (player) => void (player.storage.hyunshen = 0),
      filter: ({ card }) => card?.name === 'shan',
      content: [({ player }) => player.changeMarks('hyunshen')],
      ai: {
        threaten: 0.8,
        effect: {
          target: (card, _player, target) => {
            if (!get.tag(card, 'respondShan')) return
            const [dodges, hand] = [target.countCards('h', 'shan'), target.countCards('h')]
            if (dodges) return [1, dodges > 1 || hand > 2 ? 1 : 0.5]
            return hand > 1 ? [1, hand > 2 ? 0.3 : 0.2] : [1.2, 0]
          },
        },
      },
    },
    hyunshen2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      filter: (_event, player) => player.storage.hyunshen > 0,
      content: [
        ({ player }) => {
          player.draw(player.storage.hyunshen)
          player.clearMarks('hyunshen')
        },
      ],
      mod: { globalTo: (_from, to, distance) => distance + (to.storage.hyunshen ?? 0) },
    },
    fengming: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      filterCard: { type: 'equip' },
      filterTarget: true,
      content: [
        ({ target }) => {
          target.recover()
          target.draw()
        },
      ],
      ai: { order: 9, result: { target: (player, target) => (target.isDamaged() ? get.recoverEffect(target, player, target) : 0) } },
    },
  },
  texts: {
    swd_huyue: '瑚月',
    hyunshen: '云身',
    hyunshen_info: '每当你打出【闪】时，你可以令你的防御距离+1；准备阶段，你将累计的加成清零并摸等量的牌。',
    hyunshen2: '云身',
    fengming: '凤鸣',
    fengming_info: '出牌阶段限一次，你可以弃置一张装备牌，令一名角色回复1点体力并摸一张牌。',
  },
}
