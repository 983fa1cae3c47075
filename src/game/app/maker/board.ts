/** The maker's first screen: the name and details of an extension, buttons to save and export it, and the four editors. */
import { URLS, isConfigured } from '../../../shell/urls.ts'
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { findNameProblem, reportImportError, installAs, readInstalledNames } from '../extensions/archive.ts'
import { completeExtensionPackage, registeredPacks } from '../extensions/load.ts'
import { MAIN_SCRIPT } from '../extensions/pending.ts'
import { askBeforeLeaving } from '../storage/reload.ts'
import { CardEditor } from './cards.ts'
import { UnsavedChanges } from './changes.ts'
import { CharacterEditor } from './characters.ts'
import { CodeEditor } from './code.ts'
import { confirmOverwrite, savedScripts } from './consent.ts'
import { addFormButton, addTextField } from './fields.ts'
import { isTypingCode } from './popup.ts'
import type { MakerBoard, MakerScreen } from './screen.ts'
import { type MakerEditors, type ExtensionDetails, writeExtension } from './script.ts'
import { SkillEditor } from './skills.ts'
import { readOtherFiles } from './stored.ts'

const DEFAULT_NAME = 'Tavrik扩展'
const DISCARD_QUESTION = '制作的扩展有改动还没有保存，是否放弃这些改动？'
const DETAIL_LABELS: ExtensionDetails = {
  author: '扩展作者',
  intro: '扩展描述',
  version: '扩展版本',
  diskURL: '网盘地址',
  forumURL: '讨论地址',
}

/** The states of the maker's first screen. The style sheet shows different parts of the screen in each. */
type BoardState = 'naming' | 'working' | 'options'

const addNotice = (position: Element, text: string, link?: string, follow?: () => void): HTMLDivElement => {
  const line = ui.create.div('.form.told', text, position)
  if (link) ui.create.div('.linked', link, line, follow)
  ui.create.div('.linked.close', '×', line, () => (line.hidden = true))
  return line
}

export class Maker implements MakerBoard {
  readonly home = ui.create.div('.board')
  /** The name under which the extension was last opened, saved or exported. */
  currentExtension?: string
  readonly #pane: HTMLDivElement
  readonly #heading: HTMLDivElement
  readonly #name: HTMLInputElement
  readonly #info: [key: keyof ExtensionDetails, field: HTMLInputElement][]
  readonly #savedLine: HTMLDivElement
  readonly #shareLine: HTMLDivElement
  readonly #editors: MakerEditors
  /** Unsaved changes of the extension's name and details. */
  readonly #changes = new UnsavedChanges()
  #lastCall: Promise<unknown> = Promise.resolve()

  constructor(pane: HTMLDivElement) {
    this.#pane = pane
    pane.classList.add('maker')
    const { home } = this
    const line = ui.create.div('.form.nameline', home)
    this.#name = addTextField('', line)
    addFormButton('确定', line, () => this.#showState('working')).classList.add('naming')
    const tools = ui.create.div('.form.working', line)
    this.#heading = ui.create.div('.title', tools)
    addFormButton('选项', tools, () => this.#showState('options'))
    addFormButton('重置', tools, async () => (await showConfirm('当前扩展将被清除，是否确定？')) && this.open())
    addFormButton('保存', tools, () => void this.processExtension())
    addFormButton('导出', tools, () => void this.processExtension(true))
    const details = ui.create.div('.fields.options', home)
    this.#info = Object.entries(DETAIL_LABELS).map(([key, label]) => [key as keyof ExtensionDetails, addTextField(label + '：', details)])
    addFormButton('确定', ui.create.div('.form', details), () => this.#showState('working'))
    this.#savedLine = addNotice(home, '扩展已保存，重启后生效。', '重新启动', () => game.reload())
    this.#shareLine = addNotice(home, '已导出扩展。', isConfigured(URLS.forum) ? '分享扩展' : undefined, () => game.open(URLS.forum))

    const skill = new SkillEditor(this)
    this.#editors = { character: new CharacterEditor(this, skill), card: new CardEditor(this), skill, code: new CodeEditor(this) }
    ui.create.div('.tiles', home).append(...this.#screens.map(({ tile }) => tile))
    home.addEventListener('input', () => this.#changes.add())
    askBeforeLeaving(() => this.#isUnsaved && DISCARD_QUESTION)
    this.open()
  }
  get #screens(): MakerScreen[] {
    return Object.values(this.#editors)
  }
  get #parts(): UnsavedChanges[] {
    return [this.#changes, ...this.#screens.map(({ changes }) => changes)]
  }
  get #isUnsaved(): boolean {
    return isTypingCode() || this.#parts.some(({ any }) => any)
  }
  show(screen: HTMLDivElement): void {
    // An invisible layer keeps the current press from reaching the next screen.
    ui.create.templayer()
    this.#pane.replaceChildren(screen)
  }
  getName(id: string): string | undefined {
    const { character, card, skill } = this.#editors
    return [character, card, skill].map(({ pack }) => pack.translate[id]).find(Boolean)
  }
  /** Opens an installed extension, or a new one. Unsaved changes stay open unless the player discards them. */
  async switchTo(name?: string): Promise<void> {
    const isOpen = name !== undefined && name === this.currentExtension
    if (!this.#isUnsaved || (!isOpen && (await showConfirm(DISCARD_QUESTION)))) this.open(name)
  }
  open(name?: string): void {
    const loaded = name === undefined ? undefined : registeredPacks[name]
    const info: Partial<ExtensionDetails> = (loaded as Partial<ExtensionDetails>) ?? { author: lib.config.connect_nickname, version: '1.0' }
    this.currentExtension = name
    this.#name.value = name ?? get.uniqueName(DEFAULT_NAME, {}, lib.config.extensions)
    for (const [key, field] of this.#info) field.value = info[key] ?? ''
    this.#showState(name === undefined ? 'naming' : 'working')
    this.#savedLine.hidden = this.#shareLine.hidden = true
    for (const screen of this.#screens) screen.reset(loaded && name)
    for (const changes of this.#parts) changes.beginSaving()()
    this.#pane.replaceChildren(this.home)
    if (name === undefined) void this.#proposeName()
  }
  /** Proposes an unused name for a new extension. Another tab may have used the default name since this page was opened. */
  async #proposeName(): Promise<void> {
    const names = await readInstalledNames()
    if (this.currentExtension === undefined && !this.#changes.any) this.#name.value = get.uniqueName(DEFAULT_NAME, {}, names)
  }
  /** Installs or exports the open extension. Calls run one after another, so each sees what the previous one has stored. */
  processExtension(exporting = false): Promise<void> {
    const done = this.#lastCall.then(() => this.#process(exporting))
    this.#lastCall = done.catch(() => {})
    return done
  }
  async #process(exporting: boolean): Promise<void> {
    const name = this.#name.value || DEFAULT_NAME
    // Nobody could install such an archive.
    const problem = exporting && findNameProblem(name)
    if (problem) return showAlert(`导出失败：${problem}`)
    if (!(await confirmOverwrite(name, this.currentExtension, exporting))) return
    this.#applyForms()
    this.#savedLine.hidden = true
    const savedCallbacks = this.#parts.map((changes) => changes.beginSaving())
    const info = Object.fromEntries(this.#info.map(([key, { value }]) => [key, value])) as ExtensionDetails
    const createdFiles = await writeExtension(name, info, this.#editors)
    const files = { ...(await this.#readUnmanagedFiles(name, exporting)), ...createdFiles }
    if (exporting) {
      this.#export(name, files, info)
      // If `currentExtension` became another installed extension, saving under a new name would delete that extension.
      if (lib.config.extensions.includes(name)) return
      this.currentExtension = name
    } else {
      try {
        completeExtensionPackage(await installAs(name, files))
      } catch (error) {
        return void reportImportError(error)
      }
      for (const callback of savedCallbacks) callback()
      this.#finishSaving(name)
    }
    savedScripts.set(name, createdFiles[MAIN_SCRIPT] as string)
  }
  /** Returns the files of the opened extension that no editor manages. */
  async #readUnmanagedFiles(name: string, exporting: boolean): Promise<Record<string, Uint8Array>> {
    const { currentExtension: opened } = this
    // In an app, saving under the same name keeps these files, so they need not be copied. In a browser, saving replaces all files.
    if (opened === undefined || (window.shell && !exporting && name === opened)) return {}
    const { character, card } = this.#editors
    return readOtherFiles(opened, (file) => character.pictures.owns(file) || card.pictures.owns(file))
  }
  /** Applies the input in all forms of the extension maker. Incomplete input stays in its form, with a message for the player. */
  #applyForms(): void {
    const { character, card, skill } = this.#editors
    for (const editor of [skill, character, card]) {
      const problem = editor.storeInput()
      if (problem) showAlert(`“${editor.tile.lastChild!.textContent}”中的内容还不完整，没有保存：${problem}`)
    }
  }
  #export(name: string, files: Record<string, string | Uint8Array>, info: ExtensionDetails): void {
    const { intro, author, diskURL: netdisk, forumURL: forum, version } = info
    game.importExtension(files, null, name, { intro, author, netdisk, forum, version })
    this.#shareLine.hidden = !lib.config.show_extensionshare
  }
  /** Shows that the extension has been saved. If its name has changed, deletes the extension with the former name. */
  #finishSaving(name: string): void {
    const { currentExtension: former = name } = this
    // Keeps the folder if only the case has changed, because on some disks both names are the same folder.
    if (former !== name) game.removeExtension(former, former.toLowerCase() === name.toLowerCase())
    this.currentExtension = name
    this.#savedLine.hidden = false
  }
  #showState(state: BoardState): void {
    this.#pane.dataset.state = state
    this.#name.previousElementSibling!.textContent = state === 'naming' ? '扩展名：' : '扩展名称：'
    this.#heading.textContent = this.#name.value || DEFAULT_NAME
  }
}
