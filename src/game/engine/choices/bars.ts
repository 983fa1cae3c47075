/** The controls that answer a question. All are closed as soon as there is an answer, so that none of them can answer the next question. */
import { findAncestor } from '../events/ancestors.ts'

declare global {
  interface GameEvent {
    /** The control that ends the play phase. */
    endButton?: Control
    /** The control that lets the AI select cards. */
    promptdiscard?: Control
    /** The options of the choice, unless the dialog shows them. */
    controlbars?: Control[]
    /** On phones: the panel in which equipment is selected. */
    panel?: Dialog
  }
}

export const closeSkills = (): void => {
  for (const row of [ui.skills, ui.skills2, ui.skills3]) row?.close()
}

/** Whether a skill runs, or is about to run, that uses the cancel button itself. */
const needsCancel = (event: GameEvent): boolean =>
  !!findAncestor(({ result, skill }) => !!lib.skill[result?.skill ?? skill!]?.preservecancel, event)

export const closeBars = (event: GameEvent): void => {
  const { endButton, promptdiscard, controlbars, panel } = event
  closeSkills()
  if (ui.confirm && !(ui.confirm.str === 'c' && needsCancel(event))) ui.confirm.close()
  endButton?.close()
  event.endButton = undefined
  promptdiscard?.close()
  for (const bar of controlbars ?? []) bar.close()
  panel?._close()
}
