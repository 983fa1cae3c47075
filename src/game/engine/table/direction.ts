/** In three-against-three games, the user of a card chooses the order of its targets: clockwise or counterclockwise. */
import { define } from '../../base/define.ts'

const steps: Record<string, Steps> = {
  reverseOrder: [
    () => game.delay(),
    ({ player, card }) => {
      const first = get.tag(card, 'multineg') ? player.previous : player.next
      const choice = first.side === player.side ? '逆时针' : '顺时针'
      player
        .chooseControl('顺时针', '逆时针', () => _status.event.choice ?? '逆时针')
        .set('prompt', `选择${get.translation(card.name)}的结算方向`)
        .set('choice', choice)
    },
    ({ event, player, result }) => {
      if (result.control !== '顺时针') return
      const use = event.getParent('useCard')
      use.fixedSeat = true
      use.targets.sortBySeat(player).reverse()
      if (use.targets.at(-1) === player) use.targets.unshift(use.targets.pop()!)
    },
  ],
}
define(lib.element.content, steps)
