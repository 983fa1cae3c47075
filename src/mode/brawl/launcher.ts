/** The list of brawls, and the page of the selected brawl. Names and rules may come from others, so they are shown as plain text. */
import { getSaved } from './saved.ts'
import { stopShowcase } from './showcase.ts'

interface Entry extends HTMLDivElement {
  link: string
  /** The nodes of the entry's page. The last node is the showcase. */
  nodes: HTMLElement[]
}

let dialog: Dialog
let column: HTMLDivElement
let page: HTMLDivElement
let startButton: HTMLDivElement

const listEntries = (): Entry[] => [...column.children] as Entry[]
const findEntry = (id: string): Entry | undefined => listEntries().find(({ link }) => link === id)

export const getSelectedEntry = (): Entry | undefined => listEntries().find((entry) => entry.classList.contains('active'))
export const getShowcase = ({ nodes }: Entry): Showcase => nodes.at(-1) as Showcase
export const isInLauncher = (id: string): boolean => !!findEntry(id)

export const createTextElement = (spec: string, text: string, parent?: Element): HTMLDivElement =>
  Object.assign(ui.create.node(spec, parent), { textContent: text })

/** Creates the text of the rules (`intro`). If `modeLine` is set, it comes first. */
export const createRulesText = (intro: Brawl['intro'] = '', modeLine?: string): HTMLElement => {
  if (!Array.isArray(intro)) return createTextElement('.text.center', (modeLine ? `（${modeLine}）` : '') + intro)
  const list: HTMLElement = ui.create.node('ul.text')
  for (const line of modeLine ? [modeLine, ...intro] : intro) createTextElement('li', line, list)
  return list
}

const describeMode = ({ mode, submode }: Brawl): string | undefined =>
  mode && `${get.translation(mode)}模式${submode ? ' - ' + submode : ''}`

/** Selects an entry of the launcher and shows its page. Returns false if the entry does not exist or cannot be opened. */
export const selectEntry = (id: string): boolean => {
  const entry = findEntry(id)
  const last = getSelectedEntry()
  if (!entry || entry === last) return !!entry
  if (id === 'stage' && !Object.keys(getSaved('scene')).length) {
    game.showAlert('请创建至少1个场景')
    return false
  }
  if (last) stopShowcase(getShowcase(last))
  last?.classList.remove('active')
  entry.classList.add('active')
  entry.scrollIntoView({ block: 'nearest' })
  page.replaceChildren(...entry.nodes)
  const { showcase, nostart } = lib.brawl[id]
  const area = getShowcase(entry)
  showcase.call(area, !area._showcased)
  area._showcased = true
  startButton.classList.toggle('hidden', !!nostart)
  game.save('currentBrawl', id)
  return true
}

export const selectFirstEntry = (): void => void selectEntry(listEntries()[0].link)

export const addEntry = (id: string): void => {
  const brawl = lib.brawl[id]
  const area = Object.assign(lib.setScroll(ui.create.div('.showcase')), { link: id })
  const nodes = brawl.fullshow
    ? [area]
    : [createTextElement('.caption', brawl.name), createRulesText(brawl.intro, describeMode(brawl)), area]
  const entry = Object.assign(createTextElement('.menubutton.large', brawl.name, column), { link: id, nodes })
  entry.listen(() => selectEntry(id))
  if (lib.storage.currentBrawl === id) selectEntry(id)
}

/** Removes an entry from the launcher. If it was selected, selects the first entry of `instead` that exists. */
export const removeEntry = (id: string, ...instead: string[]): void => {
  const entry = findEntry(id)
  if (entry === getSelectedEntry() && !instead.some(selectEntry)) page.replaceChildren()
  entry?.remove()
  delete lib.brawl[id]
}

export const buildLauncher = (start: () => void): Dialog => {
  dialog = ui.create.dialog('hidden', 'notouchscroll')
  dialog.classList.add('fixed', 'fullwidth', 'fullheight', 'launcher')
  column = lib.setScroll(ui.create.div('.entries', dialog.content))
  page = ui.create.div('.page', dialog.content)
  startButton = ui.create.div('.menubutton.highlight.fight', '斗', dialog.content, start)
  return dialog
}

export const closeLauncher = (): void => {
  const entry = getSelectedEntry()
  if (entry) stopShowcase(getShowcase(entry))
  dialog.close().remove()
}
