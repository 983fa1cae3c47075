import { mechanismCard } from '../../mechanism.ts'

export const jiguanyuan: CardFile = {
  kind: {
    ...mechanismCard,
    enable: (card, player) => player.countCards('he', (other) => other !== card) > 0,
    filterTarget: (_card, player, target) => target !== player && !target.hasSkill('jiguanyuan'),
    content: [
      ({ event, player, target, card }) => {
        if (!player.countCards('he')) return event.finish()
        const name = get.translation(target)
        const rules = `你将${get.translation(card)}和选择牌置于${name}的武将牌上，然后摸一张牌；${name}于下一结束阶段获得武将牌上的牌`
        player.chooseCard('he', true).set('prompt2', rules)
      },
      ({ player, target, cards, result }) => {
        const sent = [...get.spent(cards), ...result.cards]
        player.$give(sent, target, false)
        target.addSkill('jiguanyuan')
        target.stash('jiguanyuan', sent)
        game.log(target, '从', player, '获得了', sent)
        game.delay()
        player.draw()
      },
    ],
    ai: {
      value: 7,
      useful: 2,
      order: 2,
      result: {
        target: (player, target) => {
          const isCloseFriend = (seat: Player): boolean => get.attitude(player, seat) >= 3 && get.attitude(seat, player) >= 3
          const [first] = game.filterPlayer((seat) => seat !== player && !seat.isTurnedOver() && isCloseFriend(seat)).sortBySeat(player)
          return target === first ? 2 : 0.5
        },
      },
    },
  },
  skills: {
    jiguanyuan: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      temp: true,
      intro: { content: 'cards' },
      onremove: true,
      content: [
        ({ player }) => {
          player.gain(player.unstash('jiguanyuan'), 'gain2')
          player.removeSkill('jiguanyuan')
        },
      ],
    },
  },
  texts: {
    jiguanyuan: '机关鸢',
    jiguanyuan_bg: '鸢',
    jiguanyuan_info: '出牌阶段，对一名其他角色使用。你将此牌和你的另一张牌置于其武将牌上，然后摸一张牌；其于下一结束阶段获得这些牌。',
  },
}
