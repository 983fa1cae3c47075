export const youdishenru: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    notarget: true,
    wuxieable: true,
    global: 'g_youdishenru',
    content: [
      ({ event, player }) => {
        const info = event.getParent(2).youdiinfo ?? event.getParent(3).youdiinfo
        if (!info) return event.finish()
        info.evt.cancel()
        const source = (event.source = info.source)
        source.addTempSkill('youdishenru')
        source.storage.youdishenru = player
      },
      ({ player, source }) => {
        const question = `对${get.translation(player)}使用一张杀，或受到一点伤害`
        source.chooseToUse(question, { name: 'sha' }, player, -1).set('ai2', () => 1)
      },
      ({ event, player, source, result }) => {
        if (!result.bool) source.damage()
        else if (source.storage.youdishenru === player) return event.goto(1)
        source.removeSkill('youdishenru')
      },
    ],
    ai: {
      basic: { order: 1, useful: [5, 1], value: [5, 1] },
      wuxie: (_target, _card, player, viewer, state) => -state * get.attitude(viewer, player),
      result: {
        player: (player) => {
          const { youdiinfo } = _status.event.getParent()
          return youdiinfo && get.attitude(player, youdiinfo.source) <= 0 ? 1 : 0
        },
      },
    },
  },
  skills: {
    g_youdishenru: {
      trigger: { target: 'shaBefore' },
      direct: true,
      filter: ({ finished }, player) => !finished && player.hasCard('youdishenru'),
      content: [
        ({ event, player, trigger }) => {
          event.youdiinfo = { source: trigger.player, evt: trigger }
          player.chooseToUse({
            prompt: '是否使用诱敌深入？',
            filterCard: (card: CardLike, player: Player) =>
              card.name === 'youdishenru' && lib.filter.cardEnabled(card, player, 'forceEnable'),
            source: trigger.player,
          })
        },
      ],
    },
    /** Ends the repeated attacks once one of them has damaged the user of 诱敌深入. */
    youdishenru: {
      trigger: { source: 'damageEnd' },
      silent: true,
      onremove: true,
      filter: (event, player) => event.card?.name === 'sha' && event.player === player.storage.youdishenru,
      content: [({ player }) => void delete player.storage.youdishenru],
    },
  },
  texts: {
    youdishenru: '诱敌深入',
    youdishenru_info:
      '当以你为目标的【杀】生效前，对此【杀】使用。抵消此【杀】，然后此【杀】的使用者需对你使用【杀】（在此【杀】结算结束之后，若此【杀】未对你造成伤害，其重复此流程），否则受到你造成的1点伤害',
  },
}

declare global {
  interface GameEvent {
    /** The attack that 诱敌深入 responds to, and its user. */
    youdiinfo?: { source: Player; evt: GameEvent }
  }
}
