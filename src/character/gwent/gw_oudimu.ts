export const gw_oudimu: Character = {
  entry: ['male', 'shu', 3, ['gwjingshi']],
  skills: {
    gwjingshi: {
      enable: 'phaseUse',
      usable: 1,
      direct: true,
      delay: 0,
      filter: () => game.hasPlayer((seat) => seat.countCards('h') > 0),
      content: [
        ({ event, player }) => {
          const among = game.filterPlayer((seat) => seat.countCards('h') > 0)
          const most = Math.max(...among.map((seat) => seat.countCards('h', { color: 'black' })))
          event.$correctSeats = among.filter((seat) => seat.countCards('h', { color: 'black' }) === most)
          // The AI usually guesses the seat with the largest hand, sometimes a correct seat, and sometimes a random one.
          const luck = player === game.me ? 0 : Math.random()
          event.$guess = (luck < 0.6 ? among.filter((seat) => seat.isMaxHandcard()) : luck < 0.8 ? event.$correctSeats : among).randomGet()
          player.askTarget({
            among,
            forced: true,
            skill: false,
            prompt: '猜测手牌中黑色牌最多的角色',
            ai: (target) => Number(target === _status.event.getParent().$guess),
          })
        },
        ({ event, player, target }) => {
          const isCorrect = event.$correctSeats.includes(target)
          player.popup(isCorrect ? '成功' : '失败')
          game.log(player, '发动', '【血契】', isCorrect ? '成功' : '失败')
          const others = game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0).sortBySeat(player)
          if (!isCorrect || !others.length) return event.finish()
          player
            .chooseButton(['获得任意一名角色的一张手牌', ...others.flatMap((seat) => [get.translation(seat), seat.getCards('h')])], true)
            .set('ai', ({ link }) => (get.attitude(_status.event.player, get.owner(link)!) > 0 ? -1 : get.value(link)))
            .orEnd()
        },
        ({ player, result }) => {
          const holder = get.owner(result.links[0])
          if (!holder) return player.gain(result.links, 'gain2')
          holder.give(result.links, player)
          player.line(holder)
        },
      ],
      ai: { order: 10, result: { player: 10 } },
    },
  },
  texts: {
    gw_oudimu: '欧迪姆',
    gwjingshi: '血契',
    gwjingshi_info: '出牌阶段限一次，你可以猜测谁的黑色手牌最多；若猜对，你观看所有其他角色的手牌，并获得其中一张。',
  },
}
