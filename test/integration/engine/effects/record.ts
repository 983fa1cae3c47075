import { play } from '../../../page.ts'

/** The names of events that are not recorded: global skills, choices, and the use of a card on each target. */
const IGNORED_EVENTS = /^(_|choose|useCardTo|\w+PlayerCard)/

/**
 * Runs an action and returns the triggers that it fires, in order. `lose(` stands for `loseBefore`, and the matching `)` for `loseAfter`.
 * If a `)` is missing, the event ended without its last stages.
 */
export const recordTriggers = (act: () => void): string => {
  const triggers: string[] = []
  const { trigger } = lib.element.event
  lib.element.event.trigger = function (this: GameEvent, name: string): void {
    const [, event, stage] = name.match(/^(.*?)(Before|Begin|End|After)?$/)!
    const word = stage === 'Before' ? event + '(' : stage === 'After' ? ')' : name
    // Record the trigger in a child event to keep the order in which skills react.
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
