export const ns_yanliang: Character = {
  entry: ['male', 'qun', 4, ['nsduijue', 'nsshuangxiong', 'dualside'], ['dualside:ns_wenchou']],
  title: '#r玩家设计·河北双雄',
  skills: {
    nsduijue: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) =>
          player
            .askDiscard({
              check: (card) => {
                const { player, $hasFoe } = _status.event
                const duelCount = player.countCards('h', (other) => get.color(other) !== get.color(card) && get.value(other) < 8)
                return $hasFoe && duelCount ? 7 + duelCount - get.value(card) : 0
              },
            })
            .set(
              '$hasFoe',
              game.hasPlayer((seat) => player.canUse('juedou', seat) && get.effect(seat, { name: 'juedou' }, player, player) > 0),
            ),
        ({ player, result }) => {
          player.storage.nsduijue_use = get.color(result.cards[0])
          player.syncStorage('nsduijue_use')
          player.addTempSkill('nsduijue_use')
        },
      ],
      subSkill: {
        use: {
          enable: 'phaseUse',
          usable: 2,
          filterCard: (card, player) => get.color(card) !== player.storage.nsduijue_use,
          viewAs: { name: 'juedou' },
          viewAsFilter: (player) => player.countCards('h', (card) => get.color(card) !== player.storage.nsduijue_use) > 0,
          check: (card) => 8 - get.value(card),
          ai: { order: 10 },
        },
      },
    },
    nsshuangxiong: {
      trigger: { player: 'juedouBegin', target: 'juedouBegin' },
      check: (_event, player) => player.isTurnedOver(),
      content: [({ player }) => player.turnOver()],
    },
  },
  texts: {
    ns_yanliang: '颜良',
    nsduijue: '对决',
    nsduijue_info: '出牌阶段开始时，你可以弃置一张手牌，若如此做，本回合限两次，你可以将一张与之颜色不同的手牌当【决斗】使用。',
    nsshuangxiong: '双雄',
    nsshuangxiong_info: '当你使用【决斗】或成为【决斗】的目标时，你可以翻面。',
    nsshuangxiong_append: '背面武将：文丑，2体力，你可以将一张牌当[杀]打出',
  },
}

/** The character that 颜良 turns into. */
export const ns_wenchou: Character = {
  entry: ['male', 'qun', 2, ['nsguanyong', 'dualside'], ['unseen']],
  title: '#r玩家设计·河北双雄',
  skills: {
    nsguanyong: {
      enable: 'chooseToRespond',
      filterCard: true,
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.countCards('h') > 0,
      prompt: '将一张手牌当杀打出',
      check: (card) => 7 - get.value(card),
      ai: { respondSha: true, skillTagFilter: (player, _tag, use) => use === 'respond' && player.countCards('h') > 0 },
    },
  },
  texts: { ns_wenchou: '文丑', nsguanyong: '冠勇', nsguanyong_info: '你可以将一张手牌当【杀】打出。' },
}
