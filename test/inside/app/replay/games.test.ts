import { expect, test, vi } from 'vitest'
import { clock } from '../../../open.ts'
import { playGame } from '../../../page.ts'
import { clearTable, seeded } from '../../../table.ts'

/** What a person sees of every seat: of other hands only the number of cards. */
const tableNow = (): unknown =>
  [...game.players, ...game.dead].sort(lib.sort.position).map((seat) => ({
    name: seat.name,
    dead: seat.isDead(),
    hp: [seat.hp, seat.maxHp, seat.hujia],
    cards: seat.node.count.textContent,
    hand: seat === game.me && get.cardsInfo(seat.getCards('h')),
    others: ['e', 'j'].map((zone) => get.cardsInfo(seat.getCards(zone))),
    marks: Object.keys(seat.marks).sort(),
    states: ['turnedover', 'linked', 'linked2'].filter((state) => seat.classList.contains(state)),
  }))

test.each(Array.from({ length: 12 }, (_, seed) => seed))('a replay ends on the same table as its game, seed %i', (seed) => {
  Math.random = seeded(seed)
  lib.video.length = 0
  playGame()
  const end = tableNow()
  const video = JSON.parse(JSON.stringify(lib.video))

  clearTable()
  const failures = vi.spyOn(console, 'error').mockImplementation(() => {})
  game.playVideoContent(video)
  while (!_status.over) clock.tick()
  expect(failures.mock.calls).toEqual([])
  expect(tableNow()).toEqual(end)
})
