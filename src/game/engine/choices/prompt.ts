/** The words above a question, and the line that counts what is selected. */
import { kinOf } from '../queries/texts.ts'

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

/** The rules of a skill or card. They say "you" to its owner: somebody else is told whose it is. */
const rulesFor = (asked: Player, owner: Player | undefined, name: string): string | undefined => {
  const rules = (owner && lib.skill[name]?.changedInfo?.(owner)) ?? get.translation(name, 'info')
  // Without rules that is only the name.
  if (typeof rules !== 'string' || rules === get.translation(name)) return undefined
  if (!owner || owner === asked) return rules
  // A companion without a name asks in that of its skill.
  const title = get.translation(kinOf(name).find((id) => lib.translate[id]))
  return `${get.translation(owner)}${title && `的【${title}】`}：${rules}`
}

/** The skill or card that asks. A skill's own buttons are chosen before it begins, and steps that it has inserted ask in its name. */
const askerOf = (event: GameEvent): string => {
  const { name, buttoned } = event.getParent()
  return buttoned ?? name?.replace(/(Inserted)+$/, '')
}

/** Whose skill it is: what everybody may do belongs to the seat that has brought it. */
const ownerOf = (skill: string, user?: Player): Player | undefined => {
  const brings = (seat?: Player): boolean => !!seat && kinOf(skill).some((id) => seat.hasSkill(id))
  return (lib.skill.global.includes(skill) && !brings(user) && game.players.find(brings)) || user
}

/** Those of the skill or card that asks. */
export const rulesOfParent = (event: GameEvent): string | undefined => {
  const asker = askerOf(event)
  return rulesFor(event.player, ownerOf(asker, event.getParent().player), asker)
}

/** What a skill does, for a question that only says its name. It is the one that asks, on loan perhaps, or the skill of any seat. */
const rulesOf = (question: string, event: GameEvent): string | undefined => {
  const name = /发动【(.+)】？$/.exec(question)?.[1]
  if (!name) return undefined
  if (get.translation(askerOf(event)) === name) return rulesOfParent(event)
  const { player } = event
  for (const owner of [player, ...game.players]) {
    const rules = (skill: string) => (get.skillTranslation(skill, owner) === name ? rulesFor(player, owner, skill) : undefined)
    // Of their own skills the asked seat knows those face down, too.
    const found = owner
      .getSkills(owner === player)
      .map(rules)
      .find(Boolean)
    if (found) return found
  }
  return undefined
}

/** Adds a question and the line that explains it. */
export const addQuestion = (dialog: Dialog, event: GameEvent, question: string, centred?: boolean): void => {
  const about = event.prompt2 ?? rulesOf(question, event)
  dialog.add(question)
  if (about) dialog.addText(about, centred || about.length <= SHORT)
}

/** Opens the dialog of a question: the event's own words, or this title. When it does not say who asks, the rules do. */
export const openPrompt = (event: GameEvent, title: string, centred?: boolean): void => {
  const { prompt, player } = event
  const { player: asking } = event.getParent()
  const question = typeof prompt === 'string' && prompt ? prompt : title
  if (asking !== player && !question.includes(get.translation(asking))) event.prompt2 ??= rulesOfParent(event)
  event.dialog = ui.create.dialog()
  addQuestion(event.dialog, event, question, centred)
}

/** The same for a title that only counts: what the cards or seats are for, the rules of the skill or card say. */
export const openPlainPrompt = (event: GameEvent, title: string): void => {
  if (!event.prompt) event.prompt2 ??= rulesOfParent(event)
  openPrompt(event, title)
}

/** The title of buttons whose chooser needs no word of its own. */
export const PLAIN_TITLE = '请选择卡牌'

/**
 * Below a dialog whose title is only the name of a skill or card, the question whether to use a skill, or says nothing of what the
 * buttons are for: what that skill or card does.
 */
export const explainTitle = (event: GameEvent): void => {
  if (!event.isMine()) return
  const title: string = event.dialog.querySelector('.caption')?.textContent ?? ''
  const isPlain = title === PLAIN_TITLE && !event.dialog.querySelector('.text')
  const rules = isPlain || title === get.translation(askerOf(event)) ? rulesOfParent(event) : rulesOf(title, event)
  if (rules) event.dialog.addText(rules)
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

/** Takes away the words of a question when nobody is left to answer it. A dialog that others see too is not its own. */
export const closeQuestion = (event: GameEvent): void => {
  const { dialog, skillDialog, choosing } = event
  if (typeof skillDialog === 'object') skillDialog.close()
  if (dialog?.videoId === undefined) closeDialog(event)
  if (choosing) _status.imchoosing = false
}
