/** Validates the answer of an online guest: the host makes the same selection again, and accepts only what can be selected. */
import { selectableItems } from './check.ts'

declare global {
  interface Result {
    /** For skills with `chooseButton`: the id of the created skill, and the links of the selected buttons. */
    _sendskill?: [skill: string, links: any[]]
  }
}

const BACKUP_SUFFIX = '_backup'

/** Selects a card, seat or button for an online guest. Returns false if it cannot be selected now. */
const selectItem = (kind: keyof typeof selectableItems, item: unknown): boolean => {
  const chosen: unknown[] = ui.selected[kind]
  if (chosen.includes(item)) return true
  if (!(selectableItems[kind] as unknown[]).includes(item)) return false
  chosen.push(item)
  game.check()
  return true
}

const serializeLink = (link: unknown): string => JSON.stringify(get.stringifiedResult(link))

const selectButton = (event: GameEvent, link: unknown): boolean => {
  const { buttons: chosen } = ui.selected
  const buttons: Button[] = event.dialog.buttons
  return selectItem(
    'buttons',
    buttons.find((button) => !chosen.includes(button) && (button.link === link || serializeLink(button.link) === serializeLink(link))),
  )
}

const selectAnswer = (event: GameEvent, { links = [], cards = [], targets = [] }: Partial<Result>): boolean => {
  const { filterButton, filterCard, filterTarget } = event
  if (filterButton && !links.every((link) => selectButton(event, link))) return false
  if (filterCard && !cards.every((card) => selectItem('cards', card))) return false
  return !filterTarget || targets.every((seat) => selectItem('targets', seat))
}

/** Replaces a guest's answer in `event.result` with a validated one. Returns false if the answer is invalid. */
export const validateAnswer = (event: GameEvent): boolean => {
  const { result: answer, skill: selected } = event
  event.result = undefined
  if (!answer || typeof answer !== 'object') return false
  if (!answer.bool) {
    if (!event.forced) event.result = { confirm: 'cancel', bool: false }
    return !event.forced
  }
  const { skill, _sendskill, links, cards, targets } = answer
  if ([links, cards, targets, _sendskill].some((list) => list !== undefined && !Array.isArray(list))) return false
  if (skill && typeof skill !== 'string') return false
  game.check()
  // A skill with `chooseButton` is validated twice: first the skill itself, later the cards and targets.
  const isFirstValidation = !!skill && skill === _sendskill?.[0] && skill !== selected
  const wanted = isFirstValidation ? skill.slice(0, -BACKUP_SUFFIX.length) : skill
  let isValid = true
  if (wanted && wanted !== selected) {
    isValid = get.skills().includes(wanted)
    if (isValid) ui.click.skill(wanted)
  }
  if (isValid && (isFirstValidation || selectAnswer(event, answer)) && game.check()) ui.click.ok()
  else {
    if (event.skill !== selected) ui.click.cancel()
    game.uncheck()
  }
  return !!event.result
}
