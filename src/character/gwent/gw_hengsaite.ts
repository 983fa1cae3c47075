export const gw_hengsaite: Character = {
  entry: ['male', 'wei', 3, ['jielue']],
  skills: {
    jielue: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      $listUsableCards: (friend: Player, player: Player): Card[] => friend.getCards('h', (card) => player.hasUseTarget(card)),
      filter: (_event, player) => player.getFriends().some((friend) => lib.skill.jielue.$listUsableCards(friend, player).length > 0),
      content: [
        ({ event, player }) => {
          const { $listUsableCards } = lib.skill.jielue
          event.targets = player.getFriends((friend) => $listUsableCards(friend, player).length > 0).randomGets(2)
          for (const friend of event.targets) {
            const card: Card = $listUsableCards(friend, player).randomGet()
            friend.$give(card, player)
            player.line(friend, 'green')
            player.stash('jielue', card)
          }
          event._oncancel = () => void player.discardStash('jielue')
          game.delayx(1.5)
        },
        ({ event, player }) => {
          const [card] = player.stashed('jielue')
          if (!card) return
          player.unstash('jielue', card)
          player.chooseUseTarget(card, undefined, false)
          event.redo()
        },
        ({ targets }) => {
          game.asyncDraw(targets.filter((friend) => friend.isIn()))
          game.delay()
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    gw_hengsaite: '亨赛特',
    jielue: '劫掠',
    jielue_info:
      '锁定技，出牌阶段开始时，你从至多两名随机友方角色的手牌中各随机取一张你能使用的牌并依次使用（不计入次数），然后这些角色各摸一张牌。',
  },
}
