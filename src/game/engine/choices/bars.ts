/** The controls that answer a question. All are closed as soon as there is an answer, so that none of them can answer the next question. */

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

export const closeBars = (event: GameEvent): void => {
  const { result, endButton, promptdiscard, controlbars, panel } = event
  closeSkills()
  // These skills use the cancel button themselves while they run.
  if (!result?.skill || !lib.skill[result.skill]?.preservecancel) ui.confirm?.close()
  endButton?.close()
  event.endButton = undefined
  promptdiscard?.close()
  for (const bar of controlbars ?? []) bar.close()
  panel?._close()
}
