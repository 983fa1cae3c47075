/** What the maker's forms are made of. */

export type Choice = [value: string, label: string]

export const addButton = (label: string, position: Element, press: () => void): HTMLButtonElement =>
  ui.create.node('button', label, position, press)

/** A line of a form: its label, and what is put in after it. */
export const addLine = (label: string, position: Element, tag = 'label'): HTMLElement => {
  const line = ui.create.node(tag + '.line', position)
  ui.create.node('span', label, line)
  return line
}

/** A line in which somebody looks for something: what is selected there changes nothing yet. */
export const addSearch = (label: string, position: Element): HTMLElement => {
  const line = addLine(label, position, 'div')
  line.addEventListener('input', (event) => event.stopPropagation())
  return line
}

export const addField = (label: string, position: Element, hint = ''): HTMLInputElement =>
  Object.assign(ui.create.node('input', addLine(label, position)), { type: 'text', placeholder: hint, spellcheck: false })

export const addCheckBox = (label: string, position: Element): HTMLInputElement => {
  const line = ui.create.node('label.check', position)
  const box = Object.assign(ui.create.node('input', line), { type: 'checkbox' })
  line.append(label)
  return box
}

export const offer = (select: HTMLSelectElement, choices: Choice[]): void =>
  select.replaceChildren(...choices.map(([value, label]) => new Option(label, value)))

/** Something of a short list, which a press takes away. */
export const addChip = (label: string, position: Element, remove: () => void): void => {
  ui.create.node('button.chip', position, remove).textContent = label
}

/** Versions of one character or card stand together: what comes before the first "_" of an id only breaks ties. */
const byStem = (a: string, b: string): number => {
  const [one, other] = [a, b].map((id) => `${id.slice(id.indexOf('_') + 1)}\0${id}`)
  return one < other ? -1 : 1
}

export const named = (ids: string[]): Choice[] => ids.map((id) => [id, get.translation(id)])

export const skilledCharacters = (): Choice[] =>
  named(
    Object.keys(lib.character)
      .filter((id) => lib.character[id][3].length)
      .sort(byStem),
  )

export const namedCards = (): Choice[] =>
  named(
    Object.keys(lib.card)
      .filter((id) => lib.translate[id])
      .sort(byStem),
  )
