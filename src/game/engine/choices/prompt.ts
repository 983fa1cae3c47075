/** The texts of choices: the question, its explanation, and the counter of selected items. */
import { findRelatedSkills } from '../queries/texts.ts'

declare global {
  interface GameEvent {
    /** The counter of selected items, such as "1/2". */
    promptbar?: HTMLElement
  }
}

/** Explanations up to this length are centred. */
const MAX_CENTRED_LENGTH = 20

/** Returns how many items to select, such as 两, 至少一 or 一至三. */
export const describeCount = (select: unknown): string => {
  const [min, max] = get.select(select)
  if (min === max) return get.cnNumber(min)
  return max === Infinity ? `至少${get.cnNumber(min)}` : `${get.cnNumber(min)}至${get.cnNumber(max)}`
}

/** Returns which cards to select, such as 一张手牌 or 两张牌. */
export const describeCards = (select: unknown, position?: string): string => {
  const zone = !position || position === 'h' ? '手' : position === 'e' ? '装备' : ''
  return `${describeCount(select)}张${zone}牌`
}

/** Returns the rules of a skill or card. If it belongs to another seat, adds the name of that seat, because the rules say "you". */
const describeRules = (asked: Player, owner: Player | undefined, name: string): string | undefined => {
  const ownRules = (owner && lib.skill[name]?.changedInfo?.(owner)) ?? get.translation(name, 'info')
  // `get.translation()` returns the name if there are no rules.
  if (typeof ownRules !== 'string' || ownRules === get.translation(name)) return undefined
  if (!owner || owner === asked) return ownRules
  // A part of a skill may have no name. Then show the name of the whole skill.
  const title = get.translation(findRelatedSkills(name).find((id) => lib.translate[id]))
  return `${get.translation(owner)}${title && `的【${title}】`}：${ownRules}`
}

/** Returns the id of the skill or card that asks, even if it asks through `chooseButton` or `event.insert()`. */
const findAsker = (event: GameEvent): string => {
  const { name, buttoned } = event.getParent()
  return buttoned ?? name?.replace(/(Inserted)+$/, '')
}

/** Returns the seat that has a skill. For a global skill, this is the seat that has brought the skill into the game. */
const findOwner = (skill: string, user?: Player): Player | undefined => {
  const bringsSkill = (seat?: Player): boolean => !!seat && findRelatedSkills(skill).some((id) => seat.hasSkill(id))
  return (lib.skill.global.includes(skill) && !bringsSkill(user) && game.players.find(bringsSkill)) || user
}

/** Returns the rules of the skill or card that asks. */
export const findAskerRules = (event: GameEvent): string | undefined => {
  const asker = findAsker(event)
  return describeRules(event.player, findOwner(asker, event.getParent().player), asker)
}

/** If the question only names a skill, returns the rules of that skill. */
const findNamedRules = (question: string, event: GameEvent): string | undefined => {
  const name = /发动【(.+)】？$/.exec(question)?.[1]
  if (!name) return undefined
  if (get.translation(findAsker(event)) === name) return findAskerRules(event)
  const { player } = event
  for (const owner of [player, ...game.players]) {
    const findRules = (skill: string) => (get.skillTranslation(skill, owner) === name ? describeRules(player, owner, skill) : undefined)
    // Players also know the skills of their own hidden characters.
    const found = owner
      .getSkills(owner === player)
      .map(findRules)
      .find(Boolean)
    if (found) return found
  }
  return undefined
}

export const addQuestion = (dialog: Dialog, event: GameEvent, question: string, centred?: boolean): void => {
  const explanation = event.prompt2 ?? findNamedRules(question, event)
  dialog.add(question)
  if (explanation) dialog.addText(explanation, centred || explanation.length <= MAX_CENTRED_LENGTH)
}

/** Opens a dialog with the question of a choice. `title` is the default question. */
export const openPrompt = (event: GameEvent, title: string, centred?: boolean): void => {
  const { prompt, player } = event
  const { player: asking } = event.getParent()
  const question = typeof prompt === 'string' && prompt ? prompt : title
  // A question from another seat needs an explanation, unless it names that seat.
  if (asking !== player && !question.includes(get.translation(asking))) event.prompt2 ??= findAskerRules(event)
  event.dialog = ui.create.dialog()
  addQuestion(event.dialog, event, question, centred)
}

/**
 * Like `openPrompt()`, for a title that only says how many items to select. The dialog also shows the rules of the skill or card, to
 * explain what the items are for.
 */
export const openPlainPrompt = (event: GameEvent, title: string): void => {
  if (!event.prompt) event.prompt2 ??= findAskerRules(event)
  openPrompt(event, title)
}

/** The default title of a choice of buttons. */
export const PLAIN_TITLE = '请选择卡牌'

/** Adds the rules of the skill or card if the title of the dialog does not explain the choice. */
export const explainTitle = (event: GameEvent): void => {
  if (!event.isMine()) return
  const title: string = event.dialog.querySelector('.caption')?.textContent ?? ''
  const isPlain = title === PLAIN_TITLE && !event.dialog.querySelector('.text')
  const rules = isPlain || title === get.translation(findAsker(event)) ? findAskerRules(event) : findNamedRules(title, event)
  if (rules) event.dialog.addText(rules)
}

export const addCounter = (event: GameEvent, kind: 'card' | 'target'): void => {
  const { add } = event.custom
  const before = add[kind]
  const getCounterText = (): string => {
    const [, max] = get.select(kind === 'card' ? event.selectCard : event.selectTarget)
    const { length } = kind === 'card' ? ui.selected.cards : ui.selected.targets
    return `${length}/${get.numStr(max < 0 ? Infinity : max, kind)}`
  }
  const bar: HTMLElement = event.dialog.add(getCounterText())
  event.promptbar = bar
  add[kind] = () => {
    before?.()
    bar.textContent = getCounterText()
  }
}

/** Closes the dialog of a choice. For choices of the AI, `dialog` can also be a text or an array. */
export const closeDialog = (event: GameEvent): void => event.dialog?.close?.()

/** Closes the question of a seat that will not answer any more. Dialogs that are shared with other pages stay open. */
export const closeQuestion = (event: GameEvent): void => {
  const { dialog, skillDialog, choosing } = event
  if (typeof skillDialog === 'object') skillDialog.close()
  if (dialog?.videoId === undefined) closeDialog(event)
  if (choosing) _status.imchoosing = false
}
