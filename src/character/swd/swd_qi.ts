const withOddHand: Skill = {
  enable: ['chooseToUse', 'chooseToRespond'],
  filterCard: true,
  viewAsFilter: (player) => player.countCards('h') % 2 === 1,
  check: (card) => 6 - get.value(card),
}
export const withEvenHand: Skill = {
  enable: 'chooseToUse',
  filterCard: true,
  viewAsFilter: (player) => player.countCards('h') > 0 && player.countCards('h') % 2 === 0,
}

export const swd_qi: Character = {
  entry: ['male', 'qun', 3, ['yaotong', 'heihuo', 'pojian']],
  pairs: ['swd_huzhongxian'],
  intro: '由黑火孕育而生的木甲人，只以编号为名，生着一双妖异的眼睛。他在一次次破茧重生之间，寻找自己存在的意义。',
  skills: {
    yaotong: {
      alter: true,
      group: ['yaotong1', 'yaotong2', 'yaotong3'],
      ai: {
        respondSha: true,
        respondShan: true,
        threaten: 1.3,
        skillTagFilter: (player, tag) => player.countCards('h') % 2 === 1 && !(tag === 'respondShan' && get.is.altered('yaotong')),
      },
    },
    yaotong1: { ...withOddHand, viewAs: { name: 'sha' }, prompt: '将一张手牌当作杀打出' },
    yaotong2: { ...withOddHand, viewAs: { name: 'shan' }, prompt: '将一张手牌当作闪打出', filter: () => !get.is.altered('yaotong') },
    yaotong3: { ...withEvenHand, viewAs: { name: 'wuxie' }, prompt: '将一张手牌当作无懈可击使用', check: (card) => 7 - get.value(card) },
    heihuo: {
      enable: 'phaseUse',
      position: 'he',
      filterCard: { type: 'equip' },
      filter: (_event, player) =>
        player.countCards('h') > 0 && player.countCards('he', { type: 'equip' }) > 0 && !player.hasSkill('heihuo2'),
      check: (card) => {
        const { player } = _status.event
        const hand = player.countCards('h')
        const isWorn = get.position(card) === 'e'
        if (hand < 2 || hand > 4 || (hand === 4 && isWorn)) return 0
        const isSpare = player.countCards('he', { subtype: get.subtype(card)! }) > 1
        return (isSpare ? 11 - get.equipValue(card) : 5.5 - get.value(card)) + (isWorn ? 0.4 : 0)
      },
      content: [
        ({ player }) => {
          if (player.countCards('h')) player.draw(player.countCards('h'))
        },
        ({ player }) => {
          if (player.countCards('h') < 8) return
          player.damage(3, 'fire')
          player.addTempSkill('heihuo2')
        },
      ],
      ai: { order: 10, threaten: 1.4, result: { player: 1 } },
    },
    heihuo2: {},
    pojian: {
      trigger: { player: 'loseEnd' },
      filter: ({ cards }, player) => !player.countCards('h') && cards.some(({ original }) => original === 'h'),
      content: [({ player }) => player.equipFromPiles()],
    },
  },
  texts: {
    swd_qi: '柒',
    yaotong: '妖瞳',
    yaotong_info: '当你的手牌数为奇数时，你可以将一张手牌当【杀】或【闪】使用或打出；为偶数时，你可以将一张手牌当【无懈可击】使用。',
    yaotong_info_alter: '当你的手牌数为奇数时，你可以将一张手牌当【杀】使用或打出；为偶数时，你可以将一张手牌当【无懈可击】使用。',
    yaotong1: '妖瞳',
    yaotong2: '妖瞳',
    yaotong3: '妖瞳',
    heihuo: '黑火',
    heihuo_info: '出牌阶段，你可以弃置一张装备牌，令你的手牌数加倍；若你的手牌因此达到八张，你受到3点火焰伤害，且本回合不能再发动。',
    pojian: '破茧',
    pojian_info: '每当你失去最后的手牌后，你可以从牌堆中装备一张装备牌。',
  },
}
