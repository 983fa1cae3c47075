/** Team battles up to their first turn, and what is needed to end lives in them. */
import { afterEach } from 'vitest'
import { beginGame, takePageSnapshot } from '../../../game.ts'
import { clock } from '../../../harness.ts'
import { play } from '../../../page.ts'
import { clearTable } from '../../../table.ts'

/** Long enough for the computer to make all its picks. */
export const proceed = (): void => clock.pass(20_000)

let freshen: (() => void) | undefined
afterEach(() => freshen?.())

/** Begins a game, and goes on until the person is asked or something waits for a press. */
export const open = (versus_mode: string, options = {}, saved = {}, auto = false, brawl?: BrawlHooks): void => {
  clearTable()
  freshen = takePageSnapshot()
  Object.assign(_status, { auto, brawl })
  lib.config.mode_config.versus = { ...lib.config.mode_config.versus, versus_mode, ...options }
  lib.storage = saved
  // Whoever takes no turn stays as they were dealt.
  lib.element.content.phaseLoop = lib.element.content.phasing = [() => game.pause()]
  beginGame()
  proceed()
}

/** A table that the computer has filled. All have four hit points, their opening hands and no skills. */
export const table = (versus_mode: string, options = {}, saved = {}): Player[] => {
  open(versus_mode, options, saved, true)
  while (_status.event.parent) _status.event = _status.event.parent
  _status.event.next.length = 0
  _status.event.finish()
  _status.paused = false
  for (const seat of game.players) {
    for (const skill of seat.skills.slice()) if (skill !== 'longchuanzhibao') seat.removeSkill(skill)
    seat.hp = seat.maxHp = 4
  }
  return game.players.slice()
}

export const kill = (victim: Player, source?: Player): void => play(() => victim.die({ source }))

/** Holds how the game has ended for the person, once it has. */
export const watchEnd = (): { won?: unknown } => {
  const end: { won?: unknown } = {}
  game.over = (won) => void (end.won = won)
  return end
}

export const foes = (): Player[] => game.me.getEnemies()
export const hands = (...seats: Player[]): number[] => seats.map((seat) => seat.countCards('h'))
