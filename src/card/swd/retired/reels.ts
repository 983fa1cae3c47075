/** The older 龙帆: a slot machine that affects the target if all four digits are equal. */
const reels: Skill = {
  enable: 'phaseUse',
  usable: 1,
  prompt: '？',
  filterTarget: true,
  content: [
    ({ event, player, target }) => {
      if (event.isMine()) return
      // The AI gets a random result without the slot machine.
      event.finish()
      const luck = Math.random()
      const friend = get.attitude(player, target) > 0
      if (luck >= 0.8) return
      const kind = luck < 0.4 ? luck < 0.1 || luck >= 0.3 : friend
      const withCards = luck < 0.2 || (luck >= 0.4 && luck < 0.6)
      if (withCards) return kind ? target.draw() : target.chooseToDiscard(true)
      return kind ? target.recover() : target.loseHp()
    },
    ({ event }) => {
      const digits = [0, 0, 0, 0]
      let spinning = digits.length
      const control = ui.create.control('〇', '〇', '〇', '〇', () => spinning--)
      const timer = setInterval(() => {
        for (let reel = 0; reel < spinning; reel++) {
          digits[reel] = (digits[reel] + 1) % 10
          control.children[reel].textContent = '〇一二三四五六七八九'[digits[reel]]
        }
        if (spinning > 0) return
        clearInterval(timer)
        control.close()
        game.resume()
      }, 200)
      event.$digits = digits
      game.pause()
    },
    ({ event, target }) => {
      target.popup(event.$digits.join(''))
      game.delay()
    },
    ({ event, player, target }) => {
      const [first, ...others]: number[] = event.$digits
      if (!others.includes(first)) player.chooseToDiscard(true)
      if (others.some((digit) => digit !== first)) return
      const prizes = [
        () => target.turnOver(),
        () => target.chooseToDiscard(2, true),
        () => target.chooseToDiscard('e', true),
        () => target.damage(),
        () => target.loseHp(),
        () => target.link(),
        () => target.draw(),
        () => target.recover(),
        () => target.discard(target.getCards('j')),
        () => [target.draw(2), target.chooseToDiscard(2, true)],
      ]
      prizes[first]()
      player.draw()
    },
  ],
  ai: { order: 10, result: { target: () => Math.random() - 0.5 } },
}

export default { skill: { old_longfan: reels }, translate: { old_longfan: '龙帆' } } satisfies Partial<CardPack>
