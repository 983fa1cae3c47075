export const swd_chenjingchou: Character = {
  entry: ['male', 'wu', 3, ['youyin', 'yihua']],
  pairs: ['swd_yuxiaoxue', 'swd_tuobayuer'],
  intro: '南朝陈国的遗孤，自幼被师父寄予复国的厚望，本性却只爱诗文山水。为救师父踏上寻找上古神器的旅途，由此卷入天下的劫数。',
  skills: {
    youyin: {
      trigger: { global: 'discardAfter' },
      frequent: true,
      filter: (event, player) =>
        event.player !== player && player.countCards('h') < 5 && event.cards.some((card) => get.type(card) !== 'basic'),
      content: [
        ({ trigger }) => {
          if (trigger.delay === false) game.delay()
        },
        ({ player }) => player.draw(),
      ],
    },
    yihua: {
      trigger: { target: 'useCardToBefore' },
      direct: true,
      popup: false,
      filter: (event, player) =>
        !event.finished &&
        event.target === player &&
        !event.addedTargets &&
        event.targets.length === 1 &&
        event.player !== player &&
        player.countCards('h') >= 2,
      content: [
        ({ player, trigger: { player: user, card } }) => {
          const worth = card.name === 'liuxinghuoyu' ? 7 : 5
          player.askDiscard({
            target: user,
            selectCard: 2,
            worth: get.effect(player, card, user, player) < 0 && worth,
            prompt2: `反弹${get.translation(user)}的${get.translation(card)}`,
          })
        },
        ({ player, trigger }) => {
          trigger.target = trigger.player
          trigger.player = player
          trigger.dropReactions()
          trigger.trigger('useCardToBefore')
        },
      ],
      ai: { threaten: (_player, target) => 2 / Math.max(1, target.countCards('h') - 1) },
    },
  },
  texts: {
    swd_chenjingchou: '陈靖仇',
    youyin: '游吟',
    youyin_info: '每当其他角色弃置非基本牌后，若你的手牌少于五张，你可以摸一张牌。',
    yihua: '移花',
    yihua_info: '每当你成为其他角色使用的牌的唯一目标时，你可以弃置两张手牌，将此牌反弹：改为由你对其使用。',
  },
}
