export const swd_xiyan: Character = {
  entry: ['male', 'qun', 3, ['jiefen', 'datong']],
  intro: '墨家的前辈高人，一生奔走列国，替人排难解纷。他深信损有余以补不足，才是通往天下大同的正道。',
  skills: {
    jiefen: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !player.isMaxHandcard(),
      filterTarget: (_card, player, target) => target.countCards('h') > player.countCards('h'),
      content: [
        ({ player, target }) => target.chooseCard(true, `交给${get.translation(player)}一张牌`).orEnd(),
        ({ player, target, result }) => target.give(result.cards, player),
        ({ event, player }) => {
          if (player.isMinHandcard()) return event.finish()
          player.askCardTarget({
            forced: true,
            discard: false,
            skill: false,
            prompt: '交给一名手牌数少于你的角色一张牌',
            filter: (_card, player, target) => target.countCards('h') < player.countCards('h'),
            check: (card) => 9 - get.value(card),
            ai: (target, player) => get.attitude(player, target) / Math.sqrt(target.countCards('h') + 1),
          })
        },
        ({ player, target, cards }) => {
          player.line(target, 'green')
          player.give(cards, target)
        },
      ],
      ai: { order: 7, result: { target: -1 } },
    },
    datong: {
      trigger: { global: 'phaseEnd' },
      frequent: true,
      filter: () => {
        const handSizes = game.filterPlayer().map((seat) => seat.countCards('h'))
        return Math.max(...handSizes) - Math.min(...handSizes) <= 1
      },
      content: [({ player }) => player.draw(2)],
    },
  },
  texts: {
    swd_xiyan: '犀衍',
    jiefen: '解纷',
    jiefen_info: '出牌阶段限一次，你可以令一名手牌数多于你的角色交给你一张手牌，然后你将一张手牌交给一名手牌数少于你的角色。',
    datong: '大同',
    datong_info: '任意角色的结束阶段，若所有角色的手牌数相差均不超过1，你可以摸两张牌。',
  },
}
