/** The base of the editors for characters, cards and skills: a button for each entry, and a form that creates or changes one. */
import { showConfirm, confirmOnSecondClick, showAlert } from '../../view/screen/modals.ts'
import { registeredPacks } from '../extensions/load.ts'
import { addFormButton, addTextField } from './fields.ts'
import { type MakerBoard, MakerScreen } from './screen.ts'

type EntryKind = 'character' | 'card' | 'skill'
/** The characters, cards or skills in the package of an extension. */
export type PackageSection<K extends EntryKind, Definition> = Record<K, Record<string, Definition>> & { translate: Record<string, string> }

const KIND_LABELS = {
  character: { mark: '将', noun: '武将', label: '姓名：' },
  card: { mark: '卡', noun: '卡牌', label: '名称：' },
  skill: { mark: '技', noun: '技能', label: '名称：' },
}

export abstract class EntryEditor<K extends EntryKind, Definition> extends MakerScreen {
  pack!: PackageSection<K, Definition>
  /** The id of the character, card or skill in the form; undefined for a new one. */
  protected open?: string
  protected readonly form: HTMLDivElement
  protected readonly fields: HTMLDivElement
  readonly #kind: K
  readonly #list: HTMLDivElement
  readonly #buttons = new Map<string, HTMLDivElement>()
  readonly #toggle: HTMLDivElement
  readonly #name: HTMLInputElement
  readonly #submitButton: HTMLButtonElement
  readonly #secondaryButton: HTMLButtonElement

  constructor(board: MakerBoard, kind: K) {
    const { mark, noun, label } = KIND_LABELS[kind]
    super(board, mark, '编辑' + noun)
    this.#kind = kind
    this.#list = ui.create.div(`.entries.of-${kind}`, this.node)
    this.#toggle = ui.create.div('.config.more', this.node, () => this.#toggle.classList.toggle('on'))
    const fold = ui.create.div('.fold', this.node)
    fold.addEventListener('input', () => (this.changes.typed = true))
    this.form = ui.create.div('.entryform', fold)
    this.fields = ui.create.div('.fields', this.form)
    this.#name = addTextField(label, this.fields, 'id|中文名')
    this.#name.oninput = () => this.updateSubmitButton()
    const buttons = ui.create.div('.form.actions', fold)
    this.#submitButton = addFormButton('', buttons, () => this.#submit())
    const remove = confirmOnSecondClick(() => this.#delete(this.open!))
    this.#secondaryButton = addFormButton('', buttons, () => (this.open === undefined ? this.cancel() : remove.call(this.#secondaryButton)))
  }

  /** Clears all fields of the form except the name. */
  protected abstract clearFields(): void
  protected abstract fillFields(id: string, definition: Definition): void
  /** Returns the definition in the form, and stores its picture and description. */
  protected abstract readFields(id: string): Definition
  /** Returns a message for the player if a required field is empty, such as the picture. */
  protected findMissing(): string | void {}
  protected decorate(_button: HTMLDivElement, _id: string): void {}
  /** Deletes the pictures of a deleted character or card. */
  protected deletePictures(_id: string): void {}
  /** Called after a character, card or skill was stored or deleted. */
  protected afterChange(): void {}
  /** Updates references to a character, card or skill whose id has changed. */
  protected renameReferences(_former: string, _id: string): void {}

  get entries(): Record<string, Definition> {
    return this.pack[this.#kind]
  }
  getName(id: string): string {
    return this.pack.translate[id] ?? id
  }
  reset(extension?: string): void {
    const section = extension === undefined ? {} : get.copy(registeredPacks[extension][this.#kind] ?? ({} as any))
    section[this.#kind] ??= {}
    section.translate ??= {}
    this.pack = section
    this.#buttons.clear()
    this.#list.replaceChildren()
    this.resetForm()
    for (const id of Object.keys(this.entries)) this.draw(id)
  }
  enter(): void {
    super.enter()
    if (!this.#buttons.size) this.unfold()
  }
  protected unfold(): void {
    this.#toggle.classList.add('on')
  }
  protected cancel(): void {
    this.resetForm()
  }
  /** Asks the player before unsaved input is discarded. Returns false to keep the input. */
  protected async confirmDiscard(): Promise<boolean> {
    return !this.changes.typed || showConfirm('表单中的改动还没有保存，是否放弃？')
  }
  protected resetForm(): void {
    this.#toggle.classList.remove('on')
    this.#name.value = ''
    this.clearFields()
    this.#openEntry()
    this.changes.typed = false
  }
  /** Dims the form's button if the input is invalid. Pressing the dimmed button shows the reason. */
  protected updateSubmitButton(): void {
    this.#submitButton.classList.toggle('dimmed', !!this.#findProblem())
  }
  protected draw(id: string): void {
    const button = this.#buttons.get(id) ?? ui.create.div('.entry', this.#list, 0, () => void this.#press(button.dataset.id!))
    this.#buttons.set(id, button)
    button.dataset.id = id
    button.replaceChildren()
    ui.create.node('span', button).textContent = this.getName(id)
    this.decorate(button, id)
  }

  protected get id(): string {
    return this.#idAndName[0]
  }
  /** Splits "id|name", as typed in the form. Chinese input methods write the separator as a full-width "｜". */
  get #idAndName(): string[] {
    return this.#name.value.trim().split(/\s*[|｜]\s*/)
  }
  #openEntry(id?: string): void {
    this.open = id
    this.#toggle.textContent = this.#submitButton.textContent = (id === undefined ? '创建' : '编辑') + KIND_LABELS[this.#kind].noun
    this.#secondaryButton.textContent = id === undefined ? '取消' : '删除'
    for (const [other, button] of this.#buttons) button.classList.toggle('open', other === id)
    this.updateSubmitButton()
  }
  async #press(id: string): Promise<void> {
    const wasOpen = id === this.open
    if (!(await this.confirmDiscard())) return
    this.resetForm()
    if (wasOpen) return
    const name = this.getName(id)
    this.#name.value = name === id ? id : `${id}|${name}`
    this.fillFields(id, this.entries[id])
    this.#openEntry(id)
    this.unfold()
  }
  #findProblem(): string | void {
    const { noun } = KIND_LABELS[this.#kind]
    const hint = `\n提示：${noun}名格式为id+|+中文名，其中id必须惟一`
    const [id] = this.#idAndName
    if (!id) return `请填写${noun}名${hint}`
    if (id !== this.open) {
      if (id in lib[this.#kind] || id in this.entries) return `${noun}名与现有${noun}重复，请更改${hint}`
      // `lib.translate` has one name for each id, so a card and a skill must not have the same id.
      const taken = lib.translate[id] ?? this.board.getName(id)
      if (taken) return `“${id}”已是“${taken}”的id，请更改${hint}`
    }
    return this.findMissing()
  }
  #submit(): void {
    const problem = this.#findProblem()
    if (problem) showAlert(problem)
    else this.#store()
  }
  /** Stores unsaved input, as if the form's button had been pressed. Returns a message if the input is incomplete. */
  storeInput(): string | void {
    if (!this.changes.typed) return
    const problem = this.#findProblem()
    if (problem) return problem
    this.#store()
  }
  #store(): void {
    const [id, name] = this.#idAndName
    const { open } = this
    this.entries[id] = this.readFields(id)
    this.pack.translate[id] = name || id
    if (open !== undefined && open !== id) {
      this.#buttons.set(id, this.#buttons.get(open)!)
      this.#removeEntry(open)
      this.renameReferences(open, id)
    }
    this.draw(id)
    this.#finish()
  }
  #delete(id: string): void {
    this.#buttons.get(id)!.remove()
    this.#removeEntry(id)
    this.#finish()
  }
  #removeEntry(id: string): void {
    this.#buttons.delete(id)
    delete this.entries[id]
    delete this.pack.translate[id]
    delete this.pack.translate[id + '_info']
    this.deletePictures(id)
  }
  #finish(): void {
    this.afterChange()
    this.resetForm()
    this.changes.add()
  }
}
