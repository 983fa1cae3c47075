import { play } from '../../../page.ts'

/** The names of events that are not recorded: global skills, choices, and the use of a card on each target. */
const IGNORED_EVENTS = /^(_|choose|useCardTo|\w+PlayerCard)/

/**
 * Runs an action and returns the triggers that it fires, in order. Example: `discard(lose() discard)` means `discardBefore`, `loseBefore`,
 * `loseAfter`, `discard` and `discardAfter`. If a `)` is missing, the event has ended without its last stages.
 */
export const recordTriggers = (act: () => void): string => {
  const triggers: string[] = []
  const { trigger } = lib.element.event
  lib.element.event.trigger = function (this: GameEvent, name: string): void {
    const [, event, stage] = name.match(/^(.*?)(Before|Begin|End|After)?$/)!
    const word = stage === 'Before' ? event + '(' : stage === 'After' ? ')' : name
    // Skills react to a trigger after earlier child events have run, so record it then.
    if (event !== 'test' && !IGNORED_EVENTS.test(event) && stage !== 'Begin' && stage !== 'End')
      game.createEvent('recorded', false, this).setContent([() => void triggers.push(word)])._trigger = this
    trigger.call(this, name)
  }
  try {
    play(act)
  } finally {
    lib.element.event.trigger = trigger
  }
  return triggers.join(' ').replaceAll('( ', '(').replaceAll(' )', ')')
}
