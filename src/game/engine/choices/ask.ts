/** Functions for all kinds of choices: they get the answer from the local player, an online guest or the AI. */
import { queueEvent, type ArgumentReaders } from '../../base/arguments.ts'
import { withChoiceCache } from '../ai/cache.ts'
import { validateAnswer } from './answer.ts'

declare global {
  interface GameEvent {
    /** The answer that an online guest has already sent. The choice validates this answer instead of asking. */
    received?: Result
    /** The result comes from another page and must still be validated. */
    remote?: boolean
    /** The length of the pause after an answer of the AI, in half seconds. `true` means 1. */
    autodelay?: boolean | number
    /** The skill to log, or the arguments of `player.logSkill()`. */
    logSkill?: string | any[]
  }
}

/** A result with this value means that the AI has to answer. */
export const AI_ANSWER = 'ai' as unknown as Result

export const getExactRange = (count: number): [number, number] => [count, count]

/** Creates a choice. Its arguments are kept, because an online guest's page creates the same choice from them. */
export const createChoice = (player: Player, name: string, args: unknown[]): GameEvent => {
  const next = queueEvent(player, name)
  next._args = args
  return next
}

/**
 * Returns functions that read the arguments of a choice between a seat's own cards. In these arguments, the filter must come before the
 * function for the AI.
 */
export const createCardReaders = (next: GameEvent): ArgumentReaders<GameEvent> => ({
  number: (count) => ({ selectCard: getExactRange(count) }),
  range: 'selectCard',
  flag: 'forced',
  position: 'position',
  callback: (test) => (next.filterCard ? { ai: test } : { filterCard: test }),
  record: (filter) => ({ filterCard: get.filter(filter) }),
})

/** Switches to the seat that must choose, if the local player commands that seat. */
export const switchToAskedSeat = (event: GameEvent): void => {
  const { player } = event
  if (game.modeSwapPlayer && !_status.auto && player.isUnderControl() && !lib.filter.wuxieSwap(event)) game.modeSwapPlayer(player)
}

/** Starts a choice. Returns true if the question must now be shown to the local player. */
export const startChoice = (event: GameEvent): boolean => {
  event.result = event.received
  event.remote = !!event.received && event.received !== AI_ANSWER
  if (event.received) return false
  if (event.isMine()) {
    // `check()` returns undefined if the choice only has controls to press.
    if (game.check() === undefined) {
      game.countChoose()
      event.choosing = true
    }
    // `check()` may have confirmed the choice automatically.
    if (event.result) return false
    game.pause()
    return true
  }
  if (event.isOnline()) {
    event.remote = true
    event.send()
  } else event.result = AI_ANSWER
  return false
}

/** Whether the AI has to choose again. */
let mustAiRetry = false

/** Completes a choice: validates a guest's answer, and lets the AI answer if necessary. */
export const completeChoice = (
  event: GameEvent,
  answerForAi: (event: GameEvent) => void,
  validate: (event: GameEvent) => boolean = validateAnswer,
): void => {
  if (event.remote && (!event.result || event.result === AI_ANSWER || !validate(event))) event.result = event.received = AI_ANSWER
  event.remote = false
  if (event.result === AI_ANSWER)
    withChoiceCache(() => {
      do {
        mustAiRetry = false
        answerForAi(event)
      } while (mustAiRetry)
    })
  event.choosing = _status.imchoosing = false
  event.resume()
}

/** Excludes the selected skill or card, because the AI has found no complete selection for it. The AI then chooses again. */
export const excludeAndRetry = (event: GameEvent): void => {
  const { skill } = event
  if (skill) {
    // `cancel()` restores the old `_aiexclude`, so add the skill afterwards.
    ui.click.cancel()
    ;(event._aiexclude as unknown[]).addArray([skill, lib.skill[skill].sourceSkill ?? skill])
  } else {
    if (!ui.selected.cards.length) return ui.click.cancel()
    event._aiexclude.add(ui.selected.cards[0])
    game.uncheck()
  }
  mustAiRetry = event.result === AI_ANSWER
}

/** Lets the AI answer a choice between a seat's own cards. */
export const chooseCardsForAi = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseCard(event.ai) || event.forced) ui.click.ok()
  else if (event.skill) excludeAndRetry(event)
  else ui.click.cancel()
}

/** Lets the AI answer a choice of buttons. */
export const chooseButtonsForAi = (event: GameEvent): void => {
  game.check()
  if (ai.basic.chooseButton(event.ai) || event.forced) ui.click.ok()
  else ui.click.cancel()
}

/** Pauses after an answer of the AI, so that players can follow the game. */
export const pauseAfterAi = (event: GameEvent): void => {
  const { autodelay, result } = event
  if (autodelay && result?.bool && !event.isMine()) game.delayx(typeof autodelay === 'number' ? autodelay : undefined)
}

/** Logs the skill that has caused a choice. */
export const logSkillOfChoice = ({ logSkill }: GameEvent, player: Player): void => {
  if (Array.isArray(logSkill)) player.logSkill(...(logSkill as [string]))
  else if (logSkill) player.logSkill(logSkill)
}
