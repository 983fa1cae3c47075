export const diy_xizhenxihong: Character = {
  entry: ['male', 'shu', 4, ['fuchou', 'jinyan']],
  intro:
    '襄阳习氏兄弟。习珍为刘备的零陵北部都尉，孙权袭取荆州后举兵不降，困守月余，粮尽箭绝而自刎。其弟习宏身陷东吴，凡有所问，终身不为孙权发一言。',
  skills: {
    fuchou: {
      trigger: { target: 'shaBefore' },
      direct: true,
      group: 'fuchou2',
      init: (player) => void (player.storage.fuchou2 = []),
      filter: ({ finished }, player) => !finished && player.countCards('he') > 0,
      content: [
        ({ player, trigger }) =>
          player
            .chooseCard('he', get.prompt('fuchou', trigger.player))
            .set('$hurts', !player.hasShan() && get.effect(player, trigger.card, trigger.player, player) < 0)
            .set('ai', (card) => {
              const { player, $hurts } = _status.event
              if (!$hurts) return -get.value(card)
              if (player.hp > 1) return 6 - get.value(card)
              return get.tag(card, 'save') ? 0 : 8 - get.value(card)
            })
            .orEnd(),
        ({ player, trigger, result }) => {
          trigger.cancel()
          player.logSkill('fuchou', trigger.player)
          trigger.player.gain(result.cards, player, 'giveAuto')
          player.storage.fuchou2.add(trigger.player)
        },
      ],
    },
    fuchou2: {
      trigger: { global: 'phaseAfter' },
      forced: true,
      filter: (_event, player) => player.storage.fuchou2?.some((seat: Player) => seat.isAlive()),
      content: [
        ({ event, player }) => {
          event.target = player.storage.fuchou2.shift()
          if (!event.target) event.finish()
          else if (event.target.isAlive()) player.draw()
          else event.redo()
        },
        ({ event, player, target }) => {
          event.$asked = player.canUse('sha', target, false) && player.hasSha()
          if (event.$asked) player.chooseToUse(`对${get.translation(target)}使用一张杀，或失去一点体力`, { name: 'sha' }, target, -1)
        },
        ({ event, player, result }) => {
          if (!event.$asked || !result.bool) player.loseHp()
          event.goto(0)
        },
      ],
    },
    jinyan: {
      $isBlackTrick: (card: CardLike): boolean => get.type(card, 'trick') === 'trick' && get.color(card) === 'black',
      $forbidsCard: (card: CardLike, player: Player): false | undefined =>
        player.hp <= 2 && _status.event.skill !== 'jinyan' && lib.skill.jinyan.$isBlackTrick(card) ? false : undefined,
      mod: {
        cardEnabled: (card, player) => lib.skill.jinyan.$forbidsCard(card, player),
        cardUsable: (card, player) => lib.skill.jinyan.$forbidsCard(card, player),
        cardRespondable: (card, player) => lib.skill.jinyan.$forbidsCard(card, player),
        cardSavable: (card, player) => lib.skill.jinyan.$forbidsCard(card, player),
      },
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: (card) => lib.skill.jinyan.$isBlackTrick(card),
      viewAs: { name: 'sha' },
      viewAsFilter: (player) => player.hp <= 2 && player.countCards('h', lib.skill.jinyan.$isBlackTrick) > 0,
      prompt: '将一张黑色锦囊牌当作杀使用或打出',
      check: () => 1,
      ai: { respondSha: true, skillTagFilter: (player) => lib.skill.jinyan.viewAsFilter!(player) },
    },
  },
  texts: {
    diy_xizhenxihong: '习珍习宏',
    fuchou: '负仇',
    fuchou2: '负仇',
    fuchou_info:
      '当你成为【杀】的目标时，你可以交给使用者一张牌，令此【杀】对你无效。若如此做，此回合结束后你摸一张牌，然后需对其使用一张【杀】，否则失去1点体力。',
    jinyan: '噤言',
    jinyan_info: '锁定技，若你的体力值不大于2，你的黑色锦囊牌只能当【杀】使用或打出。',
  },
}
