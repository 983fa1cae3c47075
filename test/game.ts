/** One whole game between computer seats: tests play some, and `npm run games` as many as you like. */
import { opening, remember, run } from './open.ts'
import { clearTable } from './table.ts'

const MOST_TURNS = 1000
const TURNS_BETWEEN_COUNTS = 8

const countCards = (): void => {
  const seats = [...game.players, ...game.dead]
  const zones = seats.flatMap(({ node }) => [node.handcards1, node.handcards2, node.equips, node.judges])
  const cards = [ui.cardPile, ui.discardPile, ui.special, ...zones].reduce((sum, zone) => sum + zone.childElementCount, 0)
  if (cards !== lib.card.list.length) throw new Error(`${cards} of ${lib.card.list.length} cards are left`)
}

/** Every living seat has hit points left, and each card lies somewhere: they are many, and counted now and then. */
const watch = (): void => {
  if (game.phaseNumber % TURNS_BETWEEN_COUNTS === 0) countCards()
  for (const { name, hp, maxHp } of game.players)
    if (!(hp > 0 && hp <= maxHp)) throw new Error(`${name} lives with ${hp} of ${maxHp} hit points`)
  if (game.phaseNumber > MOST_TURNS) throw new Error(`No end after ${MOST_TURNS} turns`)
}

/**
 * A player's page holds one game, so the engine takes nothing of this back: the names in the pile and the skills that its cards
 * give to everybody, both in the order of the shuffle, and the names that skills have heard.
 */
const rememberFreshPage = (): (() => void) =>
  remember([lib.inpile, lib.skill.global, lib.hook.globalskill, lib.hookmap, ...Object.values(lib.card).filter((kind) => 'global' in kind)])
let freshen: (() => void) | undefined

/** Throws what goes wrong. The game is the same whichever ones were played before it. */
export const playGame = (): void => {
  if (!lib.onphase.includes(watch)) lib.onphase.push(watch)
  clearTable()
  freshen ??= rememberFreshPage()
  freshen()
  game.createEvent('game', false).setContent(opening)
  game.loop()
  run()
  if (!_status.over) throw new Error(`"${_status.event.name}" ended the game without a result`)
}

/** A number for the game that was played: another line in its log, or another count of random numbers, gives another one. */
export const fingerprint = (): number => {
  const lines = lib.video.flatMap((record) => (record.type === 'log' && 'content' in record ? record.content : []))
  let hash = 0
  for (const letter of lines.join() + Math.random()) hash = Math.imul(hash, 31) + letter.charCodeAt(0)
  return hash >>> 0
}
