/** Plays whole games and their replays, for tests and for `npm run games`. */
import { resetLoopCount, clock, loadingScripts, opening, takeSnapshot } from './harness.ts'
import { clearTable } from './table.ts'

const MINUTE_MS = 60_000
/** The longest delay in a game. A game that pauses for longer is waiting for a player. */
const MAX_DELAY_MS = 5000

/** Returns a function that restores the page. The engine does not clean up, because a player's page runs only one game. */
export const takePageSnapshot = (): (() => void) => {
  const restoreObjects = takeSnapshot([lib, game, ui, get, ai, _status, ...Object.values(lib.element)])
  const childNodes = [ui.window, ui.system1, ui.system2].map((node) => [node, [...node.childNodes]] as const)
  const classNames = [ui.window, ui.arena, ui.system, ui.system1, ui.system2].map((node) => [node, [...node.classList]] as const)
  return () => {
    clearTable()
    clock.drop()
    restoreObjects()
    for (const [node, children] of childNodes) {
      for (const child of [...node.childNodes]) if (!children.includes(child)) child.remove()
      node.append(...children.filter((child) => child.parentNode !== node))
    }
    for (const [node, classes] of classNames) node.className = classes.join(' ')
  }
}

/** Starts a game of the current mode. */
export const beginGame = (): void => {
  game.createEvent('game', false).setContent(opening)
  game.loop()
}

/** Advances the clock until the game is over or waits for a script. Calls `answer` while the game waits for a player. */
export const advanceGame = (answer?: () => boolean | void): void => {
  let { event, timeout } = _status
  let since = Date.now()
  while (!_status.over && !loadingScripts.size) {
    if (_status.event !== event || _status.timeout !== timeout) [event, timeout, since] = [_status.event, _status.timeout, Date.now()]
    resetLoopCount()
    const waited = Date.now() - since
    if ((_status.imchoosing || waited > MAX_DELAY_MS) && answer?.()) since = Date.now() - MAX_DELAY_MS
    else if (waited > MINUTE_MS)
      throw new Error(
        _status.paused ? `"${event.name}" of "${event.parent?.name}" waits and no timer will wake it` : 'The game ended without a result',
      )
    else if (!clock.tick()) clock.pass(1000)
  }
}

/** Plays until the game is over, and waits for the scripts that it loads. */
export const playToEnd = async (answer?: () => boolean | void): Promise<void> => {
  for (advanceGame(answer); loadingScripts.size; advanceGame(answer)) await Promise.all(loadingScripts)
}

/** Starts the current mode with a replay instead of a game. */
export const beginReplay = (video: Lib['video']): void => {
  localStorage.setItem(lib.configprefix + 'playback', '1')
  game.getDB = (store, _id, take) => void setTimeout(() => take?.(store === 'video' ? { video } : null))
  beginGame()
  if (!_status.playback && !loadingScripts.size) throw new Error('The mode started a game instead of the replay')
}

/** Returns the state of all seats as the local player sees it: other players' hands are only counted. */
export const describeTable = (): unknown =>
  [...game.players, ...game.dead].sort(lib.sort.position).map((seat) => ({
    name: seat.name,
    dead: seat.isDead(),
    hp: [seat.hp, seat.maxHp, seat.hujia].join(),
    cards: _status.video ? Number(seat.node.count.textContent) : seat.countCards('h'),
    hand: seat === game.me && get.cardsInfo(seat.getCards('h')).map(String).sort(),
    equips: get.cardsInfo(seat.getCards('e')).map(String),
    judges: get.cardsInfo(seat.getCards('j')).map(String),
    marks: Object.entries(seat.marks)
      .map(([id, { markcount }]) => id + (markcount ? ` ${markcount.textContent}` : ''))
      .sort(),
    states: ['turnedover', 'linked', 'linked2', 'glow_phase'].filter((state) => seat.classList.contains(state)),
  }))

/** Returns a hash of the game's log and of the state of the random numbers. */
export const fingerprint = (): number => {
  const lines = lib.video.flatMap((record) => (record.type === 'log' && 'content' in record ? record.content : []))
  let hash = 0
  for (const letter of lines.join() + Math.random()) hash = Math.imul(hash, 31) + letter.charCodeAt(0)
  return hash >>> 0
}
