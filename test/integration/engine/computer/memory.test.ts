import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

test('the AI computes an attitude only once per choice', () => {
  const [other, seat] = sit(['caocao'], ['guanyu'])
  let liking = 1
  const asked: number[] = []
  const noted: number[] = []
  _status.ai.customAttitude = [
    (_from, to) => {
      if (to === other) asked.push(liking)
      return liking
    },
  ]
  play(() => {
    for (const next of [-1, 2, 0]) {
      const choice = seat.chooseTarget((_card: CardLike, player: Player, target: Player) => target !== player)
      choice.ai = (target: Player) => {
        noted.add((ai.choiceCache().liking ??= liking))
        return get.attitude(seat, target)
      }
      game.createEvent('change', false).setContent([() => void (liking = next)])
    }
  })
  _status.ai.customAttitude = undefined
  expect(asked).toEqual([1, -1, 2])
  expect(noted).toEqual([1, -1, 2])
})
