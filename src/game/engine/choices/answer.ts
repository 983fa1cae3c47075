/** An online guest's answer is made here once more, item by item: only what may be selected counts. */
import { free } from './check.ts'

declare global {
  interface Result {
    /** A guest's way through a skill with buttons: the skill that they made, and the links of the buttons. */
    _sendskill?: [skill: string, links: any[]]
  }
}

const BACKUP = '_backup'

/** Selects an item as a press would; false when it may not be selected now. */
const select = (kind: keyof typeof free, item: unknown): boolean => {
  const chosen: unknown[] = ui.selected[kind]
  if (chosen.includes(item)) return true
  if (!(free[kind] as unknown[]).includes(item)) return false
  chosen.push(item)
  game.check()
  return true
}

const written = (link: unknown): string => JSON.stringify(get.stringifiedResult(link))

const selectButton = (event: GameEvent, link: unknown): boolean => {
  const { buttons: chosen } = ui.selected
  const buttons: Button[] = event.dialog.buttons
  return select(
    'buttons',
    buttons.find((button) => !chosen.includes(button) && (button.link === link || written(button.link) === written(link))),
  )
}

const selectAll = (event: GameEvent, { links = [], cards = [], targets = [] }: Partial<Result>): boolean => {
  const { filterButton, filterCard, filterTarget } = event
  if (filterButton && !links.every((link) => selectButton(event, link))) return false
  if (filterCard && !cards.every((card) => select('cards', card))) return false
  return !filterTarget || targets.every((seat) => select('targets', seat))
}

/** Replaces the answer in the event's result by the same one made here; false when it does not answer the question. */
export const repeatAnswer = (event: GameEvent): boolean => {
  const { result: answer, skill: taken } = event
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
  // A skill with buttons is taken up twice: as itself, and then as what the buttons made of it.
  const first = !!skill && skill === _sendskill?.[0] && skill !== taken
  const wanted = first ? skill.slice(0, -BACKUP.length) : skill
  let holds = true
  if (wanted && wanted !== taken) {
    holds = get.skills().includes(wanted)
    if (holds) ui.click.skill(wanted)
  }
  if (holds && (first || selectAll(event, answer)) && game.check()) ui.click.ok()
  else {
    if (event.skill !== taken) ui.click.cancel()
    game.uncheck()
  }
  return !!event.result
}
