import { play } from '../../../page.ts'

/** Choices and global skills are left out. */
const SILENT = /^(_|choose|useCardTo|\w+PlayerCard)/

/**
 * Runs an action and returns all that skills can react to, in its order: `lose(` is the Before stage and `)` the After stage. Names in
 * brackets are triggered by the event itself. If a closing bracket is missing, the event ended without its last stages.
 */
export const recordTriggers = (act: () => void): string => {
  const triggers: string[] = []
  const { trigger } = lib.element.event
  lib.element.event.trigger = function (this: GameEvent, name: string): void {
    const [, event, stage] = name.match(/^(.*?)(Before|Begin|End|After)?$/)!
    const word = stage === 'Before' ? event + '(' : stage === 'After' ? ')' : name
    // Like skills, wait until the earlier children of the event have run.
    if (event !== 'test' && !SILENT.test(event) && stage !== 'Begin' && stage !== 'End')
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
