export const boss_gongshenyueying: Character = {
  entry: ['female', 'shu', 4, ['boss_gongshenjg', 'boss_jingmiao', 'boss_zhinang'], ['jiangeboss', 'hiddenboss', 'bossallowed'], 'shu'],
  skills: {
    boss_gongshenjg: {
      audio: 2,
      mode: ['versus'],
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => game.hasPlayer((seat) => seat.type === 'mech' && (seat.isEnemyOf(player) || seat.isDamaged())),
      content: [
        ({ player }) => {
          const mechs = game.filterPlayer((seat) => seat.type === 'mech')
          const damagedFriend = mechs.find((seat) => seat.isFriendOf(player) && seat.isDamaged())
          const target = damagedFriend ?? mechs.findLast((seat) => seat.isEnemyOf(player))!
          player.line(target, damagedFriend ? 'green' : 'fire')
          if (damagedFriend) target.recover()
          else target.damage('fire')
        },
      ],
    },
    boss_jingmiao: {
      trigger: { global: 'useCardAfter' },
      filter: ({ card, player: user }, player) => card.name === 'wuxie' && user.isEnemyOf(player) && user.isAlive(),
      logTarget: 'player',
      check: (event, player) => get.attitude(player, event.player) < 0,
      content: [
        ({ player, trigger }) => {
          player.line(trigger.player, 'green')
          trigger.player.loseHp()
        },
      ],
      ai: { expose: 0.2, threaten: 1.3 },
    },
    boss_zhinang: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      content: [
        ({ event, player }) => {
          event.takeTop(3)
          event.$gifts = event.cards.filter((card) => ['trick', 'equip'].includes(get.type(card)!))
          if (!event.isMine() || !event.$gifts.length) player.showCards(event.cards)
        },
        ({ event, player, cards }) => {
          if (!event.$gifts.length) return event.goto(3)
          if (event.isMine()) {
            event.dialog = ui.create.dialog('将三张牌中的锦囊牌或装备牌交给一己方名角色', cards)
            for (const button of event.dialog.buttons) button.classList.toggle('disabled', !event.$gifts.includes(button.link))
          }
          player
            .chooseTarget(true, (_card, player, target) => target.isFriendOf(player))
            .set('prompt', event.dialog ? false : '将三张牌中的锦囊牌或装备牌交给一己方名角色')
            .set('ai', (target) => {
              const { player } = _status.event
              const attitude = get.attitude(player, target)
              if (target.hasJudge('lebu')) return 0.1
              if (target !== player) return attitude
              return player.countCards('h') > player.hp ? Math.max(1, attitude - 2) : attitude + 5
            })
        },
        ({ event, player, result: { targets } }) => {
          event.dialog?.close()
          player.line(targets, 'green')
          targets[0].gain(event.$gifts, 'gain2', 'log')
        },
        ({ event, cards }) => {
          for (const card of cards) if (!event.$gifts.includes(card)) card.discard()
        },
      ],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    boss_gongshenyueying: '工神月英',
    boss_gongshenjg: '工神',
    boss_gongshenjg_info: '结束阶段，若已方器械已受伤，你可以为其回复一点体力；否则你可以对敌方器械造成一点火焰伤害',
    boss_jingmiao: '精妙',
    boss_jingmiao_info: '锁定技，每当敌方角色使用的无懈可击生效后，你令其失去1点体力',
    boss_zhinang: '智囊',
    boss_zhinang_info: '准备阶段，你可以亮出牌堆顶的三张牌，你可以将其中锦囊或装备牌交给一名己方角色',
  },
}
