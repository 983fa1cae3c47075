import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'

/** Returns the final position of a card, relative to the middle of the table. */
const getFinalPosition = (card: Card): [x: number, y: number] => {
  card.style.transition = 'none'
  const { e, f } = new DOMMatrix(getComputedStyle(card as unknown as Element).transform)
  return [Math.round(e + 52 - ui.arena.clientWidth / 2), Math.round(f + 52 - ui.arena.clientHeight / 2)]
}
/** Waits for the next real frame. Until then, `shouldAnimate` may return false because of earlier animations. */
const waitForFrame = async (): Promise<void> => {
  vi.advanceTimersToNextFrame()
  vi.useRealTimers()
  await new Promise(requestAnimationFrame)
  await new Promise((resolve) => setTimeout(resolve, 20))
  vi.useFakeTimers()
}
const countThrownCards = (): number => ui.arena.querySelectorAll('.thrown:not(.removing)').length

test('cards on the table form rows of four, and close the gap when one is removed', async () => {
  await waitForFrame()
  const [seat] = sit(['caocao', ...Array<string>(5).fill('sha')])
  const cards = seat.getCards()
  seat.$throw(cards)
  expect(ui.thrown.map(getFinalPosition)).toEqual([
    [-171, -57],
    [-57, -57],
    [57, -57],
    [171, -57],
    [0, 57],
  ])

  vi.advanceTimersByTime(1000)
  ui.thrown[0].delete()
  seat.$throw(cards[0])
  expect(getFinalPosition(ui.thrown[4])).toEqual([0, 57])
  expect(getFinalPosition(cards[0].clone!)).toEqual([0, 57])

  vi.advanceTimersByTime(1000)
  ui.clear()
  expect(countThrownCards()).toBe(0)
  seat.$throw(cards[1])
  expect(getFinalPosition(cards[1].clone!)).toEqual([0, 0])
})

test('clearing the table does not remove a card that is shown for a fixed time', async () => {
  await waitForFrame()
  const [seat] = sit(['caocao', 'sha'])
  seat.$throw(seat.getCards(), 1500)
  vi.advanceTimersByTime(1000)
  ui.clear()
  expect(countThrownCards()).toBe(1)
  vi.advanceTimersByTime(1000)
  expect(ui.arena.querySelectorAll('.thrown').length).toBe(0)
})

test('`$gain2` returns true if some of the cards are not on the table', async () => {
  await waitForFrame()
  const [seat, other] = sit(['caocao', 'sha', 'shan'], ['guanyu'])
  const [sha, shan] = seat.getCards()
  seat.$throw(sha)
  expect(other.$gain2(sha)).toBeUndefined()
  expect(other.$gain2([sha, shan])).toBe(true)
  vi.advanceTimersByTime(5000)
  expect(ui.arena.querySelectorAll('.thrown').length).toBe(0)
})

test('cards are not animated when the game runs too fast to show them', async () => {
  await waitForFrame()
  const [seat] = sit(['caocao', 'sha'])
  const [sha] = seat.getCards()
  for (let i = 0; i < 500; i++) seat.$throw(sha)
  expect(countThrownCards()).toBeLessThanOrEqual(50)
  expect(sha.clone).toBeUndefined()
})

test('the log does not name the cards that other players give each other', () => {
  const [first, second, third] = sit(['caocao', 'sha', 'shan'], ['guanyu'], ['xiahoudun'])
  const readGiveLog = (from: Player, to: Player): string => {
    from.$giveAuto(first.getCards(), to)
    return ui.sidebar.firstChild!.textContent!
  }
  expect(readGiveLog(second, third)).toBe('夏侯惇从关羽获得了两张牌')
  expect(readGiveLog(first, second)).toMatch(/^关羽从曹操获得了杀.+、闪.+$/)
})

test('the equipment of a seat is sorted by slot', () => {
  const [seat] = sit(['caocao'])
  const slots = [2, 5, 1, 4]
  for (const slot of slots) {
    lib.card['slot' + slot] ??= { type: 'equip', subtype: 'equip' + slot }
    seat.$equip(ui.create.card().init(['spade', 1, 'slot' + slot]))
  }
  expect(seat.getCards('e').map((card) => card.name)).toEqual(['slot1', 'slot2', 'slot4', 'slot5'])
})

test('popups and animations remove their nodes when they end', async () => {
  await waitForFrame()
  const [seat, other] = sit(['caocao', 'sha'], ['guanyu', 'shan'])
  vi.advanceTimersToNextFrame()
  const nodes = ui.arena.querySelectorAll('*').length
  const listPopupTexts = (): string[] => [...seat.querySelectorAll('.damage')].map((pop) => pop.textContent!)
  seat.$damagepop(-1, 'fire')
  seat.$damagepop(2, 'wood')
  expect(listPopupTexts()).toEqual(['-1'])
  vi.advanceTimersByTime(500)
  expect(listPopupTexts()).toEqual(['-1', '+2'])

  seat.$damage(other)
  seat.$fire()
  seat.line(other)
  seat.$compare(seat.getCards()[0], other, other.getCards()[0])
  vi.advanceTimersByTime(2000)
  ui.clear()
  vi.advanceTimersByTime(1000)
  expect(ui.arena.querySelectorAll('*').length).toBe(nodes)
})

test('an event waits for a dice roll and gets the result', async () => {
  await waitForFrame()
  const [seat] = sit(['caocao'], ['guanyu'])
  const shown: unknown[] = []
  game.createEvent('roll', false).setContent([
    () => seat.throwDice(),
    ({ event }: any) => {
      shown.push(event.num)
      seat.throwDice(4)
    },
    ({ event }: any) => shown.push(event.num),
  ] as never)
  game.loop()
  expect(shown).toEqual([])
  vi.advanceTimersByTime(3600)
  expect(ui.window.querySelectorAll('.dice')).toHaveLength(1)
  vi.advanceTimersByTime(3600)
  expect(shown[0]).toBeGreaterThanOrEqual(1)
  expect(shown[1]).toBe(shown[0])
  vi.advanceTimersByTime(1000)
  expect(ui.window.querySelectorAll('.dice')).toHaveLength(0)
})

test('the animation loop stops after a flame has burned out', async () => {
  await waitForFrame()
  sit(['caocao'], ['guanyu'])
  game.animate.flame(100, 100, 700, 'legend')
  expect(lib.canvasUpdates).toHaveLength(1)
  vi.advanceTimersByTime(2000)
  expect([lib.canvasUpdates.length, lib.updates.length]).toEqual([0, 0])
})

test('the next step of an event waits until the animation of `game.animate.window` ends', () => {
  sit(['caocao'], ['guanyu'])
  let done = false
  game.createEvent('zoom', false).setContent([() => game.animate.window(1), () => game.animate.window(2), () => (done = true)] as never)
  game.loop()
  vi.advanceTimersByTime(500)
  expect([ui.window.className.includes('zoomout3'), done]).toEqual([true, false])
  vi.advanceTimersByTime(700)
  expect([/zoom|hidden/.test(ui.window.className), done]).toEqual([false, true])
})
