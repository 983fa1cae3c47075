/** What all choices share. A choice goes one of three roads: the person at this page, an online guest, or the computer. */
import { begin, type Readers } from '../../base/arguments.ts'
import { withChoiceCache } from '../ai/cache.ts'
import { repeatAnswer } from './answer.ts'

declare global {
  interface GameEvent {
    /** An answer from elsewhere: it is tried in place of asking. */
    received?: Result
    /** The result came from another page and is not checked yet. */
    remote?: boolean
    /** The computer pauses after its answer, for this many units when it is a number. */
    autodelay?: boolean | number
    /** A skill, or the arguments of `logSkill`. */
    logSkill?: string | any[]
  }
}

/** Stands in the place of a result while the computer still has to answer. */
export const COMPUTER = 'ai' as unknown as Result

export const exactly = (count: number): [number, number] => [count, count]

/** A new choice of a seat. It keeps its arguments: an online guest's page builds the same choice from them. */
export const createChoice = (player: Player, name: string, args: unknown[]): GameEvent => {
  const next = begin(player, name)
  next._args = args
  return next
}

/**
 * What choices of own cards are told in any order: how many, whether it must be, from which zones, a test for the cards, and then
 * how the computer values them.
 */
export const aboutCards = (next: GameEvent): Readers<GameEvent> => ({
  number: (count) => ({ selectCard: exactly(count) }),
  range: 'selectCard',
  flag: 'forced',
  position: 'position',
  callback: (test) => (next.filterCard ? { ai: test } : { filterCard: test }),
  record: (filter) => ({ filterCard: get.filter(filter) }),
})

/** Hands a seat that the person commands to the person, unless they do not want to be asked. */
export const takeSeat = (event: GameEvent): void => {
  const { player } = event
  if (game.modeSwapPlayer && !_status.auto && player.isUnderControl() && !lib.filter.wuxieSwap(event)) game.modeSwapPlayer(player)
}

/** Sends a choice on its road. True when the person at this page must now be shown what is asked. */
export const ask = (event: GameEvent): boolean => {
  event.result = event.received
  event.remote = !!event.received && event.received !== COMPUTER
  if (event.received) return false
  if (event.isMine()) {
    // The check may confirm the choice at once. Where there is nothing to select, the person answers by a button.
    if (game.check() === undefined) {
      game.countChoose()
      event.choosing = true
    }
    if (event.result) return false
    game.pause()
    return true
  }
  if (event.isOnline()) {
    event.remote = true
    event.send()
  } else event.result = COMPUTER
  return false
}

/** The computer has given up what led nowhere, and is to look again. */
let again = false

/** Ends the asking with a result: a guest's answer must hold here too, and where there is none the computer answers. */
export const settle = (
  event: GameEvent,
  compute: (event: GameEvent) => void,
  holds: (event: GameEvent) => boolean = repeatAnswer,
): void => {
  if (event.remote && (!event.result || event.result === COMPUTER || !holds(event))) event.result = event.received = COMPUTER
  event.remote = false
  if (event.result === COMPUTER)
    withChoiceCache(() => {
      do {
        again = false
        compute(event)
      } while (again)
    })
  event.choosing = _status.imchoosing = false
  event.resume()
}

/** Gives up the skill or card that the computer could not complete, so that it looks again without it. */
export const retry = (event: GameEvent): void => {
  const { skill } = event
  if (skill) {
    // What was tried before the skill was taken up comes back with the cancel.
    ui.click.cancel()
    ;(event._aiexclude as unknown[]).addArray([skill, lib.skill[skill].sourceSkill ?? skill])
  } else {
    if (!ui.selected.cards.length) return ui.click.cancel()
    event._aiexclude.add(ui.selected.cards[0])
    game.uncheck()
  }
  again = event.result === COMPUTER
}

/** The computer's answer to a choice of own cards. */
export const computeCards = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseCard(event.ai) || event.forced) ui.click.ok()
  else if (event.skill) retry(event)
  else ui.click.cancel()
}

/** The computer's answer to a choice of buttons. */
export const computeButtons = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseButton(event.ai) || event.forced) ui.click.ok()
  else ui.click.cancel()
}

/** Lets the person follow what a computer seat has chosen. */
export const showPace = (event: GameEvent): void => {
  const { autodelay, result } = event
  if (autodelay && result?.bool && !event.isMine()) game.delayx(typeof autodelay === 'number' ? autodelay : undefined)
}

/** Logs the skill that the effect of a choice is due to. */
export const logSkillOf = ({ logSkill }: GameEvent, player: Player): void => {
  if (Array.isArray(logSkill)) player.logSkill(...(logSkill as [string]))
  else if (logSkill) player.logSkill(logSkill)
}
