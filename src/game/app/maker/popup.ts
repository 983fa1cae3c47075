/** The window for typing code. Its editor is a separate script, loaded when it is first needed. */
import type { CodeField } from '../../../page/editor.ts'
import { showAlert } from '../../view/screen/modals.ts'
import { type CodeKind, findCodeError } from './run.ts'
import { CODE_TEMPLATES, CODE_TITLES } from './templates.ts'

const loadCodeEditor = (): Promise<void> | void => {
  if (!window.tavrik_editor) return new Promise((resolve) => void lib.init.js(lib.assetURL + 'game', 'editor', resolve, resolve))
}

const createPlainField = (position: HTMLElement): CodeField => {
  const area: HTMLTextAreaElement = Object.assign(ui.create.node('textarea', position), { spellcheck: false })
  lib.setScroll(area as never)
  return { read: () => area.value, write: (text) => (area.value = text), focus: () => area.focus() }
}

const createCodeField = (position: HTMLDivElement): CodeField => {
  const { tavrik_editor: editor } = window
  if (!editor || lib.device === 'ios') return createPlainField(position)
  const field = editor.create(position, !lib.config.touchscreen && !!lib.config.mousewheel)
  lib.setScroll(position)
  return field
}

const dimPage = (dimmed: boolean): void => {
  for (const look of ['shortcutpaused', 'systempaused']) ui.window.classList.toggle(look, dimmed)
}

/** The window for typing code, while it is open. */
let currentPopup: CodePopup | undefined
export const isTypingCode = (): boolean => !!currentPopup?.isTyping

export class CodePopup {
  /** The code as last saved, without unsaved input. */
  code: string
  readonly #kind: CodeKind
  readonly #saved: () => void
  readonly #layer = ui.create.div('.popup-container.codepopup', () => (_status.clicked = true))
  readonly #area: HTMLDivElement
  #field?: CodeField

  constructor(kind: CodeKind, saved: () => void) {
    this.code = CODE_TEMPLATES[kind]
    this.#kind = kind
    this.#saved = saved
    const frame = ui.create.div('.menu', this.#layer)
    const bar = ui.create.div('.bar', frame)
    ui.create.div('.menubutton.large', '取消', bar, () => this.#close())
    ui.create.div('.title', CODE_TITLES[kind], bar)
    ui.create.div('.menubutton.large.highlight', '保存', bar, () => this.#save())
    this.#area = ui.create.div('.area', frame)
  }
  get isTyping(): boolean {
    return this.#field!.read() !== this.code
  }
  async open(): Promise<void> {
    await loadCodeEditor()
    dimPage(true)
    window.saveTavrikInput = () => this.#save()
    ui.window.append(this.#layer.fix())
    this.#field ??= createCodeField(this.#area)
    this.#field.write(this.code)
    // The field may change line endings, which must not count as typing.
    this.code = this.#field.read()
    this.#field.focus()
    currentPopup = this
  }
  #save(): void {
    const code = this.#field!.read()
    const error = findCodeError(this.#kind, code)
    if (error) {
      this.#field!.focus(error.line)
      return showAlert(error.text)
    }
    const isChanged = this.isTyping
    this.code = code
    this.#close()
    if (isChanged) this.#saved()
  }
  #close(): void {
    dimPage(false)
    delete window.saveTavrikInput
    currentPopup = undefined
    this.#layer.delete()
  }
}
