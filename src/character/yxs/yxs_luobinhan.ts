export const yxs_luobinhan: Character = {
  entry: ['male', 'wu', 4, ['xiadao', 'sheshu', 'lguiyin']],
  intro:
    '英格兰民间传说中的绿林好汉，箭术举世无双。他与小约翰等伙伴出没于舍伍德森林，劫富济贫，专同贪婪的诺丁汉郡长作对。后来的故事又说他本是被夺去领地的汉丁顿伯爵，在狮心王归国后才恢复了身份。',
  skills: {
    xiadao: {
      trigger: { source: 'damageEnd' },
      direct: true,
      among: ({ player: hurt }, player) =>
        game.filterPlayer((seat) => seat !== player && seat !== hurt && seat.countCards('h') <= hurt.countCards('h')),
      filter: ({ player: hurt, _notrigger }) => hurt.isAlive() && !_notrigger.includes(hurt) && hurt.countCards('h') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player
            .askTarget({
              line: false,
              prompt2: `令一名角色随机获得${get.translation(hurt)}的一张手牌`,
              ai: (target, player) => (get.attitude(player, _status.event.$robbed) > 0 ? 0 : get.attitude(player, target)),
            })
            .set('$robbed', hurt),
        ({ player, target, trigger }) => {
          player.line2([trigger.player, target], 'green')
          game.delay()
        },
        ({ target, trigger: { player: hurt } }) => hurt.give(hurt.getCards('h').randomGets(1), target),
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
    sheshu: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ target }) => target.hp >= 3,
      content: [({ trigger }) => void (trigger.directHit = true)],
      mod: { targetInRange: (card) => (card.name === 'sha' ? true : undefined) },
    },
    lguiyin: {
      unique: true,
      forceunique: true,
      derivation: ['lzhangyi', 'jimin', 'tongyu'],
      enable: 'phaseUse',
      filter: (_event, player) => !player.hasSkill('tongyu_guiyin') && !player.getStat().damage,
      content: [
        ({ player }) => {
          player.draw()
          lib.skill.lguiyin.$switchForm(player, 'yxs_handingdun')
        },
      ],
      $switchForm: (player: Player, form: string) => {
        const [outlaw, earl] = [
          ['lguiyin', 'sheshu', 'xiadao'],
          ['jimin', 'lzhangyi', 'tongyu'],
        ]
        player.setAvatar('yxs_luobinhan', form)
        player.removeSkill(form === 'yxs_luobinhan' ? earl : outlaw)
        player.addSkill(form === 'yxs_luobinhan' ? outlaw : earl)
        player.addTempSkill('tongyu_guiyin')
      },
      ai: { order: () => (_status.event.player.hp === 1 ? 9 : 0.5), result: { player: (player) => (player.isDamaged() ? 1 : 0) } },
    },
    tongyu: {
      unique: true,
      forceunique: true,
      enable: 'phaseUse',
      filterCard: true,
      position: 'he',
      filter: (_event, player) => player.countCards('he') > 0 && !player.hasSkill('tongyu_guiyin'),
      check: (card) => 7 - get.value(card),
      content: [({ player }) => lib.skill.lguiyin.$switchForm(player, 'yxs_luobinhan')],
      ai: {
        order: 9,
        result: { player: (player) => (game.hasPlayer((seat) => seat !== player && get.attitude(seat, player) > 0) ? 1 : 0) },
      },
    },
    tongyu_guiyin: {},
    jimin: {
      enable: 'chooseToRespond',
      viewAs: { name: 'shan' },
      filterCard: true,
      prompt: '将一张手牌当闪打出',
      check: () => 1,
      viewAsFilter: (player) => player.countCards('h') > 0 && !player.countCards('e'),
      ai: {
        respondShan: true,
        skillTagFilter: (player) => lib.skill.jimin.viewAsFilter!(player),
        effect: {
          target: (card, _player, target, current) =>
            get.tag(card, 'respondShan') && current < 0 && !target.countCards('e') ? 0.6 : undefined,
        },
      },
    },
    lzhangyi: {
      trigger: { player: 'discardAfter' },
      direct: true,
      popup: false,
      filter: ({ cards }) => get.spent(cards).length > 0,
      content: [
        ({ trigger }) => {
          if (trigger.delay === false) game.delay()
        },
        ({ player, trigger: { cards } }) =>
          player
            .askTarget({ filter: lib.filter.notMe, ai: (target, player) => get.attitude(player, target) * _status.event.$weight })
            .set('$weight', !cards.some(({ name }) => name === 'du') ? 1 : cards.length > 2 ? 0 : -1),
        ({ target, trigger }) => {
          target.gain(get.spent(trigger.cards), 'gain2')
          if (target === game.me) game.delay()
        },
      ],
      ai: { threaten: 0.9, expose: 0.1 },
    },
  },
  texts: {
    yxs_luobinhan: '罗宾汉',
    yxs_handingdun: '汉丁顿伯爵',
    xiadao: '侠盗',
    xiadao_info: '当你对一名角色造成伤害后，你可以令另一名手牌数不多于其的其他角色随机获得其一张手牌。',
    sheshu: '射术',
    sheshu_info: '锁定技，你使用【杀】无距离限制；体力值不小于3的角色不能闪避你的【杀】。',
    lguiyin: '归隐',
    lguiyin_info: '出牌阶段，若你本回合未造成伤害也未变身，你可以摸一张牌并变身为汉丁顿伯爵，将技能换成【机敏】、【仗义】和【统御】。',
    tongyu: '统御',
    tongyu_info: '出牌阶段，若你本回合未变身，你可以弃置一张牌，变回罗宾汉。',
    jimin: '机敏',
    jimin_info: '若你的装备区里没有牌，你可以将一张手牌当【闪】打出。',
    lzhangyi: '仗义',
    lzhangyi_info: '当你弃置的牌进入弃牌堆后，你可以令一名其他角色获得之。',
  },
}
