export const kongrong: Character = {
  entry: ['male', 'qun', 3, ['lirang', 'mingshi']],
  intro: '字文举，鲁国人，孔子二十世孙，建安七子之一。四岁让梨，少有异才；曾任北海相，好客爱士。入许都后屡屡讥讽曹操，终被处死。',
  skills: {
    lirang: {
      audio: 2,
      trigger: { player: 'discardAfter' },
      direct: true,
      popup: false,
      filter: ({ cards }) => get.spent(cards).length > 0,
      content: [
        ({ event, trigger }) => {
          event.$left = trigger.cards.slice()
          if (trigger.delay === false) game.delay()
        },
        // Offers the cards that are still in the discard pile.
        ({ event, player }) => {
          const left: Card[] = get.spent(event.$left)
          if (!left.length) return event.finish()
          const gives =
            left.some(({ name }) => name === 'du') || game.hasPlayer((seat) => seat !== player && get.attitude(player, seat) > 1)
          player
            .chooseButton([get.prompt('lirang'), '<div class="text center">将其中任意张牌交给其他角色</div>', left], [1, left.length])
            .set('$gives', gives)
            .set('ai', ({ link }) => (!_status.event.$gives || ui.selected.buttons.length ? 0 : link.name === 'du' ? 2 : 1))
            .orEnd()
        },
        ({ event, player, result: { links } }) => {
          event.$gift = links.slice()
          player
            .askTarget({
              forced: true,
              prompt: `将${get.translation(links)}交给一名角色`,
              filter: lib.filter.notMe,
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                return _status.event.$harms ? -attitude : attitude / Math.sqrt(1 + target.countCards('h')) / (attitude > 2 ? 1 : 5)
              },
            })
            .set('$harms', get.value(links[0]) < 0)
        },
        ({ event, player, target }) => {
          event.$left.removeArray(event.$gift)
          target.gain(event.$gift, player, 'gain2')
          event.goto(1)
        },
      ],
      ai: {
        expose: 0.1,
        effect: {
          target: (card, _player, target, current) => {
            if (get.tag(card, 'discard') && target.hasFriend()) return current < 0 ? 0 : [1, 1]
          },
        },
      },
    },
    mingshi: {
      audio: 2,
      trigger: { player: 'damageBegin' },
      direct: true,
      filter: ({ source }, player) => source && source.hp > player.hp && player.countCards('h') > 0,
      content: [({ player }) => player.askDiscard({ filterCard: { color: 'black' }, worth: 9 }), ({ trigger }) => void trigger.num--],
      ai: { threaten: 0.8 },
    },
  },
  texts: {
    kongrong: '孔融',
    lirang: '礼让',
    lirang_info: '当你的牌因弃置而置入弃牌堆后，你可以将其中任意张牌交给其他角色。',
    mingshi: '名士',
    mingshi_info: '当你受到伤害时，若伤害来源的体力值大于你，你可以弃置一张黑色手牌，令此伤害-1。',
  },
}
