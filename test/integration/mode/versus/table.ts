/** Starts team battles and runs them to the first turn. */
import { afterEach } from 'vitest'
import { beginGame, takePageSnapshot } from '../../../game.ts'
import { clock } from '../../../harness.ts'
import { play } from '../../../page.ts'
import { clearTable } from '../../../table.ts'

/** Waits until the AI has made all its picks. */
export const waitForPicks = (): void => clock.pass(20_000)

let restorePage: (() => void) | undefined
afterEach(() => restorePage?.())

/** Starts a game and runs it until it waits for the local player. */
export const startBattle = (versus_mode: string, options = {}, saved = {}, auto = false, brawl?: BrawlHooks): void => {
  clearTable()
  restorePage = takePageSnapshot()
  Object.assign(_status, { auto, brawl })
  lib.config.mode_config.versus = { ...lib.config.mode_config.versus, versus_mode, ...options }
  lib.storage = saved
  // Pause the game before the first turn.
  lib.element.content.phaseLoop = lib.element.content.phasing = [() => game.pause()]
  beginGame()
  waitForPicks()
}

/** Lets the AI choose all characters, and stops before the first turn. All seats have four hit points and no skills. */
export const startBattleWithoutTurns = (versus_mode: string, options = {}, saved = {}): Player[] => {
  startBattle(versus_mode, options, saved, true)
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

/** Returns an object that receives the result for the local player when the game ends. */
export const watchResult = (): { won?: unknown } => {
  const end: { won?: unknown } = {}
  game.over = (won) => void (end.won = won)
  return end
}

export const listFoes = (): Player[] => game.me.getEnemies()
export const countHands = (...seats: Player[]): number[] => seats.map((seat) => seat.countCards('h'))
