/** A fight up to its first turn. Turns are only noted: nobody plays in them. */
import { afterEach } from 'vitest'
import { beginGame, takePageSnapshot } from '../../../game.ts'
import { clock } from '../../../harness.ts'
import { clearTable } from '../../../table.ts'

let freshen: (() => void) | undefined
afterEach(() => freshen?.())

const proceed = (): void => clock.pass(30_000)

/** Who has had a turn so far, and in which round. */
export const turns: string[] = []
export const end: { won?: unknown } = {}

/** Answers the challengers, who have no skills. */
export const fight = (boss: string, { asBoss = false, links = ['guanyu', 'zhangfei', 'zhaoyun'] } = {}): Player[] => {
  clearTable()
  freshen = takePageSnapshot()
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
  proceed()
  const challengers = links.map((id) => game.findPlayer(({ name }) => name === id)!)
  for (const seat of challengers) seat.clearSkills()
  // No hand answers or saves.
  for (const seat of game.players) for (const card of seat.getCards('h')) card.init(['spade', 7, 'guohe'])
  return challengers
}

/** Lets something happen in the running turn. */
export const happen = (act: () => unknown): void => {
  game.createEvent('test', false).setContent([act, () => game.pause(), () => {}])
  game.resume()
  proceed()
}

export const passTurns = (count: number): void => {
  for (let i = 0; i < count; i++) {
    game.resume()
    proceed()
  }
}

export const kill = (victim: Player, source?: Player): void => happen(() => victim.die({ source }))
export const hands = (seats: Player[]): number[] => seats.map((seat) => seat.countCards('h'))
export const lives = (seats: Player[]): number[] => seats.map(({ hp }) => hp)
export const seating = (): string[] =>
  [...game.players].sort(lib.sort.position).map(({ name, dataset, maxHp }) => `${dataset.position} ${name.replace('boss_', '')} ${maxHp}`)
