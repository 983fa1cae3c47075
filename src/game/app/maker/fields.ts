/** The form elements of the extension maker. */

export type Choice = [value: string, label: string]

export const addFormButton = (label: string, position: Element, press: () => void): HTMLButtonElement =>
  ui.create.node('button', label, position, press)

/** Adds a line with a label to a form of the extension maker. */
export const addFormLine = (label: string, position: Element, tag = 'label'): HTMLElement => {
  const line = ui.create.node(tag + '.line', position)
  ui.create.node('span', label, line)
  return line
}

/** Adds a search line to a form of the extension maker. Searching does not count as an unsaved change. */
export const addSearchLine = (label: string, position: Element): HTMLElement => {
  const line = addFormLine(label, position, 'div')
  line.addEventListener('input', (event) => event.stopPropagation())
  return line
}

export const addTextField = (label: string, position: Element, hint = ''): HTMLInputElement =>
  Object.assign(ui.create.node('input', addFormLine(label, position)), { type: 'text', placeholder: hint, spellcheck: false })

export const addCheckBox = (label: string, position: Element): HTMLInputElement => {
  const line = ui.create.node('label.check', position)
  const box = Object.assign(ui.create.node('input', line), { type: 'checkbox' })
  line.append(label)
  return box
}

export const setChoices = (select: HTMLSelectElement, choices: Choice[]): void =>
  select.replaceChildren(...choices.map(([value, label]) => new Option(label, value)))

/** Adds a small label to a form. Pressing the label removes it. */
export const addRemovableLabel = (label: string, position: Element, remove: () => void): void => {
  ui.create.node('button.chip', position, remove).textContent = label
}

/** Compares ids so that versions of a character or card are next to each other. The part before the first "_" only breaks ties. */
const compareIds = (a: string, b: string): number => {
  const [one, other] = [a, b].map((id) => `${id.slice(id.indexOf('_') + 1)}\0${id}`)
  return one < other ? -1 : 1
}

export const createChoices = (ids: string[]): Choice[] => ids.map((id) => [id, get.translation(id)])

export const listCharacters = (): Choice[] =>
  createChoices(
    Object.keys(lib.character)
      .filter((id) => lib.character[id][3].length)
      .sort(compareIds),
  )

export const listCards = (): Choice[] =>
  createChoices(
    Object.keys(lib.card)
      .filter((id) => lib.translate[id])
      .sort(compareIds),
  )
