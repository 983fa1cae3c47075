export const old_wangyi: Character = {
  entry: ['female', 'wei', 3, ['oldzhenlie', 'oldmiji']],
  skills: {
    oldzhenlie: {
      audio: 'zhenlie',
      trigger: { player: 'judge' },
      check: ({ judge }, player) => judge(player.judging[0]) < 0,
      content: [
        ({ event, player, trigger }) => {
          event.takeTop(1)
          const [card] = event.cards
          if (!card) return
          player.$throw(card)
          game.addVideo('highlightnode', player, get.cardInfo(card))
          game.broadcastAll((card: Card) => card.clone?.classList.add('thrownhighlight'), card)
          player.judging[0].discard()
          trigger.changeJudged(card)
        },
      ],
    },
    oldmiji: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'black' ? 1 : -1)),
        ({ event, player, result }) => {
          if (result.judge <= 0 || !player.isDamaged()) return event.finish()
          event.takeTop(player.maxHp - player.hp)
          const dialog = ui.create.dialog('选择获得卡牌的目标', 'hidden')
          dialog.add(event.cards, true)
          player.chooseTarget(true, dialog).set('ai', (target: Player) => {
            return get.attitude(_status.event.player, target) / Math.sqrt(1 + target.countCards('h'))
          })
        },
        ({ player, cards, result }) => {
          const [target] = result.targets
          player.line(target, 'green')
          target.gain(cards, 'draw')
          game.log(target, `获得了${get.cnNumber(cards.length)}张牌`)
        },
      ],
      ai: {
        threaten: (_player, target) => (target.hp === 1 ? 3 : target.hp === 2 ? 2 : 1),
        effect: {
          target: (card, _player, target) => {
            const lost = target.maxHp - target.hp
            if (get.tag(card, 'recover') && lost === 1 && target.hp > 0) return [0, 0]
            if (!lost && target.hasFriend() && (get.tag(card, 'damage') === 1 || get.tag(card, 'loseHp'))) return [0, 1]
          },
        },
      },
    },
  },
  texts: {
    old_wangyi: '旧王异',
    oldzhenlie: '贞烈',
    oldzhenlie_info: '当你的判定牌亮出后，你可以亮出牌堆顶的一张牌代替之。',
    oldmiji: '秘计',
    oldmiji_info:
      '准备阶段或结束阶段，若你已受伤，你可以进行一次判定，若结果为黑色，你观看牌堆顶的X张牌（X为你已损失的体力值），然后令一名角色获得之。',
  },
}
