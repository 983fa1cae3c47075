export const huangyueying: Character = {
  entry: ['female', 'shu', 3, ['xinjizhi', 'xinqicai']],
  intro:
    '沔南名士黄承彦之女，诸葛亮之妻。相传黄发黑肤，而才学与丈夫相当，乡里谚云：“莫作孔明择妇，正得阿承丑女。”民间传说木牛流马等巧器出自她的手艺。',
  skills: {
    jizhi: {
      audio: 2,
      audioname: ['jianyong'],
      trigger: { player: 'useCard' },
      frequent: true,
      filter: ({ card, cards }) => get.type(card) === 'trick' && cards[0] === card,
      content: [({ player }) => player.draw()],
      ai: { threaten: 1.4, noautowuxie: true },
    },
    xinjizhi: {
      inherit: 'jizhi',
      alter: true,
      init: (player) => void (player.storage.xinjizhi = 0),
      filter: ({ card, cards }) => (get.is.altered('xinjizhi') ? get.type2(card) : get.type(card)) === 'trick' && cards[0] === card,
      content: [
        ({ player }) => player.draw(),
        ({ event, player, result }) => {
          const [card] = result as unknown as Card[]
          if (!get.is.altered('xinjizhi') || get.type(card) !== 'basic') return event.finish()
          event.card = card
          const isWorthIt = _status.currentPhase === player && player.needsToDiscard(-3) > 0 && get.value(card) < 6
          player.chooseBool(`是否弃置${get.translation(card)}并令本回合手牌上限+1？`, isWorthIt)
        },
        ({ player, card, result }) => {
          if (!result.bool) return
          player.discard(card)
          player.storage.xinjizhi++
          if (_status.currentPhase === player) player.markSkill('xinjizhi')
        },
      ],
      locked: false,
      mod: {
        maxHandcard: (player, limit) => {
          if (get.is.altered('xinjizhi') && _status.currentPhase === player) return limit + player.storage.xinjizhi
        },
      },
      intro: { content: '本回合手牌上限+#' },
      group: 'xinjizhi_clear',
      subSkill: {
        clear: {
          trigger: { global: 'phaseAfter' },
          silent: true,
          content: [({ player }) => player.clearMarks('xinjizhi')],
        },
      },
    },
    qicai: {
      mod: {
        targetInRange: (card) => {
          if (get.type2(card) === 'trick') return true
        },
      },
    },
    xinqicai: {
      alter: true,
      mod: {
        targetInRange: (card) => {
          if (get.type2(card) === 'trick') return true
        },
        canBeDiscarded: (card) => {
          if (get.is.altered('xinqicai') && get.position(card) === 'e') return false
        },
        cardDiscardable: (card) => {
          if (get.is.altered('xinqicai') && get.position(card) === 'e') return false
        },
      },
    },
  },
  texts: {
    huangyueying: '黄月英',
    jizhi: '集智',
    jizhi_info: '当你使用一张非转化的普通锦囊牌时，你可以摸一张牌。',
    xinjizhi: '集智',
    xinjizhi_info: '当你使用一张非转化的普通锦囊牌时，你可以摸一张牌。',
    xinjizhi_info_alter: '当你使用一张非转化的锦囊牌时，你可以摸一张牌，若此牌为基本牌，你可以弃置之，然后本回合你的手牌上限+1。',
    qicai: '奇才',
    qicai_info: '锁定技，你使用锦囊牌无距离限制。',
    xinqicai: '奇才',
    xinqicai_info: '锁定技，你使用锦囊牌无距离限制。',
    xinqicai_info_alter: '锁定技，你使用锦囊牌无距离限制；你装备区里的牌不能被弃置。',
  },
}
