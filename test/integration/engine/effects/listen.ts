import { play } from '../../../page.ts'

/** Choices, and the skills that everybody has, are told elsewhere. */
const SILENT = /^(_|choose|useCardTo|\w+PlayerCard)/

/**
 * Lets something happen and tells what skills can react to, in its order: `lose(` is the Before stage and `)` the After stage;
 * a name inside is fired by the event itself. An event without a closing bracket ended without its last stages.
 */
export const hear = (act: () => void): string => {
  const heard: string[] = []
  const { trigger } = lib.element.event
  lib.element.event.trigger = function (this: GameEvent, name: string): void {
    const [, event, stage] = name.match(/^(.*?)(Before|Begin|End|After)?$/)!
    const word = stage === 'Before' ? event + '(' : stage === 'After' ? ')' : name
    // Skills do not react at once, but when the event's earlier children have run.
    if (event !== 'test' && !SILENT.test(event) && stage !== 'Begin' && stage !== 'End')
      game.createEvent('heard', false, this).setContent([() => void heard.push(word)])._trigger = this
    trigger.call(this, name)
  }
  try {
    play(act)
  } finally {
    lib.element.event.trigger = trigger
  }
  return heard.join(' ').replaceAll('( ', '(').replaceAll(' )', ')')
}
