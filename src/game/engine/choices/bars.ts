/** What a person can press to answer a question. It goes when there is an answer, whoever gives it: nothing is left that would answer the next one. */

declare global {
  interface GameEvent {
    /** The control that ends the play phase. */
    endButton?: Control
    /** The control that lets the computer select. */
    promptdiscard?: Control
    /** The options, when they stand on the bar. */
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
  // While such a skill does its work, it hears the cancel itself.
  if (!result?.skill || !lib.skill[result.skill]?.preservecancel) ui.confirm?.close()
  endButton?.close()
  event.endButton = undefined
  promptdiscard?.close()
  for (const bar of controlbars ?? []) bar.close()
  panel?._close()
}
