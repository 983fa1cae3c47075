/** Repeats the judgement while the card is black. Collects the black cards in `event.cards`. */
const judgeWhileBlack: Steps = [
  ({ event, player }) => {
    event.cards ??= []
    player.judge((card) => (get.color(card) === 'black' ? 1.5 : -1.5), ui.special)
  },
  ({ event, player, result }) => {
    const { card, judge } = result
    event._result = { bool: judge > 0 } as Result
    if (judge > 0) {
      event.cards.push(card as Card)
      if (lib.config.autoskilllist.includes(event.name)) player.chooseBool('是否再次发动【洛神】？')
    } else if (get.position(card) === 's') (card as Card).setAside()
  },
  ({ event, result }) => {
    // Stop after 20 cards. With 鬼才 and 天妒, the AI could play and regain the same black card forever.
    if (result.bool && event.cards.length < 20) event.goto(0)
    else event.cards = event.cards.filter((card) => get.position(card) === 's')
  },
]

export const zhenji: Character = {
  entry: ['female', 'wei', 3, ['xinluoshen', 'qingguo']],
  pairs: ['caopi'],
  intro:
    '中山无极人，史称文昭甄皇后，以美貌贤德闻名。原为袁绍次子袁熙之妻，邺城破后嫁与曹丕，生魏明帝曹叡，后失宠被赐死。后人传说曹植的《洛神赋》为她而作。',
  skills: {
    luoshen: {
      audio: 2,
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [
        ...judgeWhileBlack,
        ({ player, cards }) => {
          if (cards.length) player.gain(cards, 'draw')
        },
      ],
    },
    xinluoshen: {
      audio: 'luoshen',
      alter: true,
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [
        ...judgeWhileBlack,
        ({ player, cards }) => {
          player.storage.xinluoshen = cards.slice()
          if (cards.length) player.gain(cards, 'gain2')
        },
      ],
      locked: false,
      mod: {
        ignoredHandcard: (card, player) => {
          if (get.is.altered('xinluoshen') && player.storage.xinluoshen?.includes(card)) return true
        },
      },
      group: 'xinluoshen_clear',
      subSkill: {
        clear: {
          trigger: { player: 'phaseAfter' },
          silent: true,
          content: [({ player }) => void delete player.storage.xinluoshen],
        },
      },
    },
    qingguo: {
      audio: 2,
      enable: 'chooseToRespond',
      filterCard: { color: 'black' },
      viewAs: { name: 'shan' },
      viewAsFilter: (player) => player.countCards('h', { color: 'black' }) > 0,
      prompt: '将一张黑色手牌当闪打出',
      check: () => 1,
      ai: {
        respondShan: true,
        skillTagFilter: (player) => player.countCards('h', { color: 'black' }) > 0,
        effect: {
          target: (card, _player, _target, current) => {
            if (current < 0 && get.tag(card, 'respondShan')) return 0.6
          },
        },
      },
    },
  },
  texts: {
    zhenji: '甄姬',
    luoshen: '洛神',
    luoshen_info: '准备阶段，你可以进行判定，若结果为黑色，你可以重复此流程；最后你获得所有判定结果为黑色的牌。',
    xinluoshen: '洛神',
    xinluoshen_info: '准备阶段，你可以进行判定，若结果为黑色，你可以重复此流程；最后你获得所有判定结果为黑色的牌。',
    xinluoshen_info_alter:
      '准备阶段，你可以进行判定，若结果为黑色，你可以重复此流程；最后你获得所有判定结果为黑色的牌，这些牌于本回合内不计入手牌上限。',
    qingguo: '倾国',
    qingguo_info: '你可以将一张黑色手牌当【闪】打出。',
  },
}
