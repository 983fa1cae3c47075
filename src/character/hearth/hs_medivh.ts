export const hs_medivh: Character = {
  entry: ['male', 'wei', 3, ['jingxiang', 'zuzhou', 'mdzhoufu']],
  intro: '最后的守护者，生来便被恶魔寄居。他亲手打开了灾难之门，死后又化作乌鸦，回来警告世人。',
  skills: {
    jingxiang: {
      alter: true,
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      usable: 1,
      filter: (event, player) => !event.responded && game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      content: [
        ({ player }) => {
          const most = get.is.altered('jingxiang') ? player.countCards('h') : Infinity
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0 && seat.countCards('h') <= most),
            ai: (target, player) => 1 - get.attitude(player, target),
          })
        },
        ({ player, target }) =>
          player
            .chooseCardButton(target.getCards('h'), `选择${get.translation(target)}的一张卡手牌打出`)
            .set('filterButton', ({ link }) => _status.event.getTrigger().accepts(link)),
        ({ player, target, trigger, result }) => {
          if (!result.bool) return player.refundSkill('jingxiang')
          const [card] = result.links
          game.log(player, '使用了', target, '的手牌')
          target.$throw(card)
          target.lose(card)
          trigger.dropReactions()
          Object.assign(trigger, { responded: true, animate: false, result: { bool: true, card } })
        },
      ],
      ai: { effect: { target: (card) => (get.tag(card, 'respondShan') || get.tag(card, 'respondSha') ? 0.4 : undefined) } },
    },
    zuzhou: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      group: 'zuzhou_remove',
      filter: (_event, player) =>
        !!lib.card.fulei && player.countCards('h', { suit: 'spade' }) > 0 && !game.hasPlayer((seat) => seat.hasJudge('fulei')),
      content: [
        ({ player }) => {
          const card = game.createCard('fulei')
          player.addJudge(card)
          player.$draw(card)
          game.delay(2)
        },
      ],
      ai: { threaten: 1.5 },
    },
    zuzhou_remove: {
      trigger: { global: 'damageEnd' },
      forced: true,
      filter: ({ card }) => card?.name === 'fulei',
      content: [
        ({ trigger }) => {
          trigger.card.expired = true
          game.log(trigger.card, '被移去')
        },
      ],
    },
    mdzhoufu: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', { color: 'black' }) > 0,
      filterCard: { color: 'black' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('mdzhoufu2'),
      discard: false,
      lose: false,
      prepare: 'throw',
      check: (card) => (get.suit(card) === 'spade' ? 6 - get.value(card) : -1),
      content: [
        ({ player, target, cards }) => {
          target.$gain2(cards)
          target.storage.mdzhoufu3 = player
          target.stash('mdzhoufu2', cards)
          target.addSkill('mdzhoufu2')
        },
      ],
      ai: { tag: { rejudge: 0.1 }, threaten: 1.5, expose: 0.1, order: 10, result: { target: -1 } },
    },
    mdzhoufu2: {
      mark: 'card',
      intro: { content: 'cards', nocount: true },
      onremove: ['mdzhoufu2', 'mdzhoufu3'],
      trigger: { player: 'judge' },
      forced: true,
      priority: 10,
      filter: (_event, player) => player.stashed('mdzhoufu2').length > 0,
      content: [
        ({ player, trigger }) => {
          const binder: Player = player.storage.mdzhoufu3
          const [revealed] = player.judging
          trigger.replaceJudged(player.unstash('mdzhoufu2')[0], player)
          player.removeSkill('mdzhoufu2')
          if (!binder.isIn()) return
          binder.line(player, 'green')
          binder.gain(revealed, 'gain2')
        },
      ],
    },
  },
  texts: {
    hs_medivh: '麦迪文',
    jingxiang: '镜像',
    jingxiang_info: '每回合限一次，当你需要打出牌时，你可以观看一名其他角色的手牌，并将其中一张打出。',
    jingxiang_info_alter: '每回合限一次，当你需要打出牌时，你可以观看一名手牌数不多于你的其他角色的手牌，并将其中一张打出。',
    zuzhou: '诅咒',
    zuzhou_info: '锁定技，准备阶段，若你有黑桃手牌且场上没有【浮雷】，你将一张【浮雷】置入你的判定区；当【浮雷】造成伤害后，移去之。',
    zuzhou_remove: '诅咒',
    mdzhoufu: '缚魂',
    mdzhoufu_info: '出牌阶段，你可以将一张黑色手牌置于一名其他角色的武将牌上；其下一次判定时，以此牌代替判定牌，你获得原判定牌。',
    mdzhoufu2: '缚魂',
  },
}
