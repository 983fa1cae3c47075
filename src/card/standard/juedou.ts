export const juedou: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player,
    content: [
      ({ event, target }) => {
        event.turn ??= target
      },
      ({ event }) => event.trigger('juedou'),
      ({ event, player, target }) => {
        if (event.directHit) {
          event._result = { bool: false } as Result
          return
        }
        const { turn } = event
        turn!
          .chooseToRespond({ name: 'sha' })
          .set('autochoose', lib.filter.autoRespondSha)
          .set('source', turn === target ? player : target)
          .set('splayer', player)
          .set('starget', target)
          .set('ai', (card: Card) => {
            const { player, source, splayer, starget } = _status.event
            if (splayer.hasSkillTag('notricksource') || starget.hasSkillTag('notrick')) return 0
            // A seat with 纳蛮 gains every attack played against it, so it cannot lose the duel.
            if (source.hasSkill('naman')) return -1
            return get.attitude(player, source) < 0 || player.hp <= 1 ? get.unuseful2(card) : -1
          })
      },
      ({ event, player, target, result }) => {
        if (player.isDead() || target.isDead()) return event.finish()
        const { turn } = event
        const other = turn === target ? player : target
        if (!result.bool) return turn!.damage(other)
        event.turn = other
        event.goto(1)
      },
    ],
    ai: {
      basic: { order: 5, useful: 1, value: 5.5 },
      result: {
        target: -1.5,
        player: (player, target) => {
          if (get.damageEffect(target, player, target) > 0 && get.attitude(player, target) > 0 && get.attitude(target, player) > 0) return 0
          const hand = target.getCards('h')
          const [own, theirs] = [player, target].map((seat) => seat.getCards('h', 'sha'))
          if (theirs.length > own.length + 1) return -2
          if (!own.length && (hand.length > 3 || (hand.length > 2 && hand[0].number < 6))) return -2
          if (theirs.length > own.length && (!own.length || theirs[0].number > own[0].number)) return -2
          return -0.5
        },
      },
      tag: { respond: 2, respondSha: 2, damage: 1 },
    },
  },
  texts: {
    juedou: '决斗',
    juedou_bg: '斗',
    juedou_info: '出牌阶段，对一名其他角色使用。由其开始，你与其轮流打出一张【杀】，首先不打出【杀】的一方受到另一方造成的1点伤害。',
  },
}

declare global {
  interface GameEvent {
    /** The seat that has to play the next attack in a duel. */
    turn?: Player
    /** The seat that started the duel. */
    splayer: Player
    /** The seat that was challenged to the duel. */
    starget: Player
  }
}
