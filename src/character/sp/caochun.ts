export const caochun: Character = {
  entry: ['male', 'wei', 4, ['shanjia']],
  intro: '字子和，曹仁之弟。统领曹军精锐“虎豹骑”，南皮斩袁谭，北征擒蹋顿，又于长坂追及刘备。死后曹操叹再难得此人，从此亲自统领虎豹骑。',
  skills: {
    shanjia: {
      trigger: { player: 'phaseUseBegin' },
      frequent: true,
      group: 'shanjia2',
      init: (player) => void (player.storage.shanjia = 0),
      mark: true,
      intro: { content: (used: number) => (used ? `已使用过${used}张装备牌` : '未使用过装备牌') },
      filter: (_event, player) => player.storage.shanjia > 0,
      content: [
        ({ player }) => player.draw(player.storage.shanjia),
        ({ player }) => player.chooseToDiscard('he', player.storage.shanjia, true).orEnd(),
        ({ player, result }) => {
          if (result.cards.some(({ original }) => original === 'e'))
            player.askUse({ name: 'sha' }, { prompt: '是否视为使用一张杀？', skill: false })
        },
      ],
      ai: { threaten: (_player, target) => Math.min(2, Math.sqrt(1 + (target.storage.shanjia ?? 0))) },
    },
    shanjia2: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ card }, player) => get.type(card) === 'equip' && player.storage.shanjia < 7,
      content: [({ player }) => player.changeMarks('shanjia')],
    },
  },
  texts: {
    caochun: '曹纯',
    shanjia: '缮甲',
    shanjia_info:
      '出牌阶段开始时，你可以摸X张牌，然后弃置等量的牌（X为你本局使用过的装备牌数且至多为7）。若你以此法弃置了装备区里的牌，你可以视为使用一张无距离限制且不计入次数的【杀】。',
  },
}
