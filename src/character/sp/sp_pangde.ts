export const sp_pangde: Character = {
  entry: ['male', 'wei', 4, ['mashu', 'juesi']],
  skills: {
    juesi: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ target }) => target.chooseToDiscard('he', true).orEnd(),
        ({ player, target, result }) => {
          if (target.isIn() && target.hp >= player.hp && result.cards[0].name !== 'sha') player.useCard({ name: 'juedou' }, target)
        },
      ],
      ai: {
        order: 2,
        result: {
          target: (player, target) => {
            if (get.effect(target, { name: 'juedou' }, player, player) <= 0) return 0
            if (target.hp < player.hp) return player.countCards('h') > player.hp ? -0.1 : 0
            const [own, theirs, hand] = [player.getCards('h', 'sha'), target.getCards('h', 'sha'), target.getCards('h')]
            const isLast = own.length <= 1
            // Uses card numbers instead of random numbers, so that repeated evaluations give the same result.
            if (theirs.length > own.length || (isLast && (hand.length > 3 || (hand.length > 2 && get.number(hand[0]) < 6)))) return 0
            const isTied = theirs.length > 0 && theirs.length === own.length
            return isTied && (isLast || get.number(theirs[0]) > get.number(own[0])) ? 0 : -1
          },
        },
      },
    },
  },
  texts: {
    sp_pangde: 'sp庞德',
    juesi: '决死',
    juesi_info:
      '出牌阶段，你可以弃置一张【杀】，令一名其他角色弃置一张牌。若其弃置的不是【杀】且其体力值不小于你，视为你对其使用一张【决斗】。',
  },
}
