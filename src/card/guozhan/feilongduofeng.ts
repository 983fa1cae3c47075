export const feilongduofeng: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    mode: ['guozhan'],
    nomod: true,
    nopower: true,
    unique: true,
    distance: { attackFrom: -1 },
    global: 'g_feilongduofeng_ai',
    skills: ['feilongduofeng', 'feilongduofeng2'],
    ai: {
      basic: { equipValue: 7 },
      equipValue: (_card, player) => {
        if (player.hasSkill('zhangwu')) return 9
        return lib.card.feilongduofeng.$hasRival(player) ? 1 : 8
      },
    },
    /** A rival is an enemy with a skill that needs 飞龙夺凤. */
    $hasRival: (player: Player): boolean => game.hasPlayer((seat) => seat.hasSkill('zhangwu') && get.attitude(player, seat) <= 0),
  },
  skills: {
    feilongduofeng: {
      trigger: { player: 'shaBegin' },
      priority: 5,
      logTarget: 'target',
      filter: ({ target }) => target.countCards('he') > 0,
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [({ trigger }) => trigger.target.chooseToDiscard('he', true)],
    },
    /** A seat killed by an attack can return as another character, in the killer's kingdom. */
    feilongduofeng2: {
      trigger: { source: 'dieAfter' },
      logTarget: 'player',
      filter: ({ player: fallen, reason }, player) =>
        reason?.card?.name === 'sha' && fallen.isDead() && lib.group.includes(player.identity) && player.isMinor!(),
      content: [
        ({ event, player, trigger }) => {
          const fallen = trigger.player
          const kingdom = (event.$kingdom = player.identity)
          const free = _status.characterlist!.filter((id) => lib.character[id][1] === kingdom && !get.is.jun(id))
          const choice = fallen.chooseButton(['是否选择一名角色重新加入游戏？', [free, 'character']])
          // Use `set()`, because the page of an online guest needs this flag, too.
          choice.set('ai', () => Math.random()).set('forceDie', true)
        },
        ({ event, trigger, result }) => {
          const { player: fallen, reason } = trigger
          if (!result.bool) {
            game.log(fallen, '拒绝重新加入游戏')
            return
          }
          const [character] = result.links
          game.log(fallen, '重新加入游戏')
          game.log(fallen, '将主将替换为', '#b' + character)
          _status.characterlist!.remove(character)
          game.broadcastAll(
            (seat, identity) => {
              seat.revive(2, false)
              seat.identity = seat._group = identity
              seat.setIdentity()
              if (seat === game.me) ui.arena.classList.remove('selecting')
            },
            fallen,
            event.$kingdom,
          )
          fallen.draw()
          fallen.reinit(fallen.name1!, character, false)
          fallen.removeCharacter!(1)
          reason.untrigger(false, fallen)
          game.addVideo('setIdentity', fallen, event.$kingdom)
        },
      ],
    },
    g_feilongduofeng_ai: {
      ai: {
        effect: {
          player: (card, player) => {
            if (card.name !== 'feilongduofeng' || player.hasSkill('zhangwu')) return
            if (lib.card.feilongduofeng.$hasRival(player)) return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    feilongduofeng: '飞龙夺凤',
    feilongduofeng_info:
      '当你使用【杀】指定一名角色为目标后，你可令该角色弃置一张牌。你使用【杀】杀死一名角色后，若你所属的势力是全场最少的（或之一），你可令该角色的使用者选择是否从未使用的武将牌中选择一张与你势力相同的武将牌重新加入游戏',
    feilongduofeng2: '飞龙夺凤',
  },
}
