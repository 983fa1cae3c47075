/**
 * The controls with which the player answers a choice. They are closed as soon as there is an answer, so that a late press cannot answer
 * the next choice.
 */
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

export const closeSkillControls = (): void => {
  for (const row of [ui.skills, ui.skills2, ui.skills3]) row?.close()
}

/** Whether the player has selected a skill with `preservecancel`, in this choice or in one that led to it. */
const keepsCancelButton = (event: GameEvent): boolean =>
  !!findAncestor(({ result, skill }) => !!lib.skill[result?.skill ?? skill!]?.preservecancel, event)

/** Closes all buttons and panels of a choice that has been answered. */
export const closeChoiceControls = (event: GameEvent): void => {
  const { endButton, promptdiscard, controlbars, panel } = event
  closeSkillControls()
  if (ui.confirm && !(ui.confirm.str === 'c' && keepsCancelButton(event))) ui.confirm.close()
  endButton?.close()
  event.endButton = undefined
  promptdiscard?.close()
  for (const bar of controlbars ?? []) bar.close()
  panel?._close()
}
