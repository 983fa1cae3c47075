/** Form fields for the editors and for the pages of scenes and stages. */
import { createTextElement } from './launcher.ts'

export type Choices = Record<string, string> | [value: string, text: string][]

export const addRow = (parent: Element): HTMLDivElement => ui.create.div('.row', parent)

export const addButton = (parent: Element, text: string, press: () => void): HTMLButtonElement => {
  const node: HTMLButtonElement = ui.create.node('button.menubutton', parent, press)
  node.textContent = text
  return node
}

const addInput = (parent: Element, text: string, type: string): HTMLInputElement =>
  Object.assign(ui.create.node('input', createTextElement('label', text, parent)), { type })

export const addTextField = (parent: Element, text: string): HTMLInputElement => addInput(parent, text, 'text')

export const addCheckBox = (parent: Element, text: string): HTMLInputElement => addInput(parent, text, 'checkbox')

export const addSelect = (parent: Element, choices: Choices): HTMLSelectElement =>
  ui.create.selectlist(Array.isArray(choices) ? choices : Object.entries(choices), undefined, parent)

/** Adds text fields for the name and the description of a scene or stage. */
export const addHeadingFields = (parent: Element, kind: string): Record<'name' | 'intro', HTMLInputElement> => {
  const line = ui.create.div('.row.heading', parent)
  return { name: addTextField(line, kind + '名称：'), intro: addTextField(line, kind + '描述：') }
}
