/** Older skills of 赤龙牙, 东皇钟, 炼妖壶 and 机关要术 that no card gives any more. */
export default {
  skill: {
    chilongya2: {
      trigger: { source: 'damageBegin' },
      silent: true,
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ trigger }) => {
          if (Math.random() < 0.5) return
          trigger.num++
          trigger.player.addSkill('chilongfengxue')
        },
      ],
    },
    chilongfengxue: {
      trigger: { global: 'shaAfter' },
      silent: true,
      content: [
        ({ player }) => {
          player.draw()
          player.removeSkill('chilongfengxue')
        },
      ],
    },

    /** Removes a dead seat from the table, or adds a new player. */
    donghuangzhong_old: {
      mode: ['identity', 'guozhan'],
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player === game.me && (game.dead.length > 0 || game.players.length < 8),
      content: [
        ({ event, player }) => {
          event._result = { bool: false } as Result
          if (!game.dead.length) return
          const hasRoom = game.players.length + game.dead.length < 8
          if (hasRoom && event.isMine()) event.$control = ui.create.control('新角色', () => ui.click.cancel())
          player.chooseButton(['东皇钟', game.dead.slice()], !hasRoom).set('ai', ({ link }) => -get.attitude(_status.event.player, link))
        },
        ({ event, player, result }) => {
          event.$control?.close()
          if (result.bool) {
            game.removePlayer(result.links[0])
            return player.recover()
          }
          const group = player.group === 'unknown' ? lib.group.randomGet() : player.group
          const [main, vice] = get.gainableCharacters((entry) => entry[1] === group).randomGets(2)
          if (!main) return
          const seat = game.addPlayer(undefined, main, get.config('double_character') ? vice : undefined)
          seat.identity = player.identity === 'zhu' ? 'zhong' : player.identity
          seat.setIdentity(seat.identity)
          seat.identityShown = true
          player.loseHp(seat.maxHp)
        },
      ],
    },

    shouna_old: {
      trigger: { global: 'discardAfter' },
      forced: true,
      filter: ({ player: owner, cards }, player) =>
        owner !== player &&
        owner !== _status.currentPhase &&
        !player.hasSkill('shouna2') &&
        player.getEquip('lianyaohu') &&
        get.spent(cards).length > 0,
      content: [
        ({ player, trigger }) => {
          const cards = get.spent(trigger.cards)
          player.$gain2(cards)
          lib.card.lianyaohu.$storeCards(player, cards)
          game.log(player, '将', cards, '收入炼妖壶')
          player.addTempSkill('shouna2')
        },
      ],
    },
    /** Marks that 炼妖壶 has stored cards this turn. */
    shouna2: {},

    /** Tries to capture a wounded seat, at the cost of a card. */
    shouhua: {
      mode: ['identity', 'infinity'],
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player === game.me && player.getEquip('lianyaohu'),
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target !== game.zhu && target.isDamaged(),
      discard: false,
      prepare: 'throw',
      content: [
        ({ target }) => {
          const x = ui.arena.offsetWidth / 2 - 120 - target.offsetLeft
          const y = ui.arena.offsetHeight / 2 - 60 - target.offsetTop
          target.style.transform = `translate(${x}px, ${y}px) rotate(1turn)`
          game.delay(0, 2500)
        },
        ({ event, player, target, cards }) => {
          const { hp, maxHp } = target
          const caught = Math.random() < ((get.value(cards[0], player) + 1) * (maxHp - hp)) / (60 * maxHp)
          target.style.transform = caught
            ? `translate(${player.offsetLeft - target.offsetLeft}px, ${player.offsetTop - target.offsetTop}px) scale(0)`
            : ''
          player.popup(caught ? '收化成功' : '收化失败')
          if (caught) return game.delay()
          target.gain(cards, 'gain2')
          event.finish()
        },
        ({ player, target, cards }) => {
          cards[0].discard()
          game.log(player, '将', target, '收化')
          const pot = player.getEquip('lianyaohu')
          if (pot) (pot.storage.shouhua ??= []).push(target)
          game.removePlayer(target)
          ;(game as { checkResult?(): void }).checkResult?.()
        },
      ],
      ai: { order: 1, result: { player: () => _status.event.getRand() - 0.4 } },
    },

    jiguanyaoshu_skill_old: {
      enable: 'phaseUse',
      filterCard: { type: ['trick', 'delay'] },
      viewAs: { name: 'jiguanshu' },
      viewAsFilter: (player) => player.countCards('h', { type: ['trick', 'delay'] }) > 0,
      check: (card) => 5 - get.value(card),
    },
  },
  translate: { donghuangzhong_old: '东皇钟', shouna_old: '收纳', shouhua: '收化', jiguanyaoshu_skill_old: '巧匠' },
} satisfies Partial<CardPack>
