/** Starts boss fights with empty turns, and records the turns and the result. */
import { afterEach } from 'vitest'
import { beginGame, takePageSnapshot } from '../../../game.ts'
import { clock } from '../../../harness.ts'
import { clearTable } from '../../../table.ts'

let restorePage: (() => void) | undefined
afterEach(() => restorePage?.())

const waitForEvents = (): void => clock.pass(30_000)

/** The character and the round of each turn so far, such as 'guanyu 1'. */
export const turns: string[] = []
/** When the fight ends, `won` is set to the result for the local player. */
export const end: { won?: unknown } = {}

/** Starts a fight and returns the challengers. Their skills are removed. */
export const startFight = (boss: string, { asBoss = false, links = ['guanyu', 'zhangfei', 'zhaoyun'] } = {}): Player[] => {
  clearTable()
  restorePage = takePageSnapshot()
  turns.length = 0
  delete end.won
  game.over = (won) => void (end.won ??= won)
  lib.storage = { current: boss }
  lib.config.continue_name_boss = { boss: asBoss, links }
  lib.element.content.phase = [
    ({ player }) => {
      turns.push(`${player.name} ${game.roundNumber}`)
      game.pause()
    },
    () => {},
  ]
  beginGame()
  waitForEvents()
  const challengers = links.map((id) => game.findPlayer(({ name }) => name === id)!)
  for (const seat of challengers) seat.clearSkills()
  // Replace all hand cards with 过河拆桥, which can neither respond nor rescue.
  for (const seat of game.players) for (const card of seat.getCards('h')) card.init(['spade', 7, 'guohe'])
  return challengers
}

/** Runs `act` as an event of the current turn. */
export const runEvent = (act: () => unknown): void => {
  game.createEvent('test', false).setContent([act, () => game.pause(), () => {}])
  game.resume()
  waitForEvents()
}

export const passTurns = (count: number): void => {
  for (let i = 0; i < count; i++) {
    game.resume()
    waitForEvents()
  }
}

export const kill = (victim: Player, source?: Player): void => runEvent(() => victim.die({ source }))
export const countHands = (seats: Player[]): number[] => seats.map((seat) => seat.countCards('h'))
export const listHitPoints = (seats: Player[]): number[] => seats.map(({ hp }) => hp)
export const describeSeating = (): string[] =>
  [...game.players].sort(lib.sort.position).map(({ name, dataset, maxHp }) => `${dataset.position} ${name.replace('boss_', '')} ${maxHp}`)
