/** The words above a question, and the line that counts what is selected. */
declare global {
  interface GameEvent {
    /** The line that counts, as in "1/2". */
    promptbar?: HTMLElement
  }
}

/** Second lines up to this length stand in the middle. */
const SHORT = 20

/** 两, 至少一, 一至三 */
export const countWords = (select: unknown): string => {
  const [fewest, most] = get.select(select)
  if (fewest === most) return get.cnNumber(fewest)
  return most === Infinity ? `至少${get.cnNumber(fewest)}` : `${get.cnNumber(fewest)}至${get.cnNumber(most)}`
}

/** 一张手牌, 两张牌 */
export const cardWords = (select: unknown, position?: string): string => {
  const zone = !position || position === 'h' ? '手' : position === 'e' ? '装备' : ''
  return `${countWords(select)}张${zone}牌`
}

/** What a skill does, for a question that only says its name. */
const rulesOf = (question: string, player: Player): string => {
  const name = /发动【(.+)】？$/.exec(question)?.[1]
  const rules = (skill: string): string => (get.skillTranslation(skill, player) === name ? get.skillInfoTranslation(skill) : '')
  return player.getSkills().map(rules).find(Boolean) ?? ''
}

/** Opens the dialog of a question: the event's own words, or this title. */
export const openPrompt = (event: GameEvent, title: string, centred?: boolean): void => {
  const { prompt, player } = event
  const question = typeof prompt === 'string' && prompt ? prompt : title
  const prompt2 = event.prompt2 ?? rulesOf(question, player)
  const dialog = ui.create.dialog(question)
  if (prompt2) dialog.addText(prompt2, centred || prompt2.length <= SHORT)
  event.dialog = dialog
}

/** The same for a title that only counts: what the cards or seats are for, the rules of the skill or card say. */
export const openPlainPrompt = (event: GameEvent, title: string): void => {
  if (!event.prompt) event.prompt2 ??= get.skillInfoTranslation(event.getParent().name)
  openPrompt(event, title)
}

/** Adds the line that counts the selected cards or seats. */
export const addCounter = (event: GameEvent, kind: 'card' | 'target'): void => {
  const { add } = event.custom
  const before = add[kind]
  const state = (): string => {
    const [, most] = get.select(kind === 'card' ? event.selectCard : event.selectTarget)
    const { length } = kind === 'card' ? ui.selected.cards : ui.selected.targets
    return `${length}/${get.numStr(most < 0 ? Infinity : most, kind)}`
  }
  const bar: HTMLElement = event.dialog.add(state())
  event.promptbar = bar
  add[kind] = () => {
    before?.()
    bar.textContent = state()
  }
}

/** Where the computer chose, the dialog is still the text or the list that it was to be built of. */
export const closeDialog = (event: GameEvent): void => event.dialog?.close?.()
