/** What a card or a skill does: its rules text and its code, typed or cited from one that the game has. */
import { addButton, addField, addLine } from './fields.ts'
import { CodePopup } from './popup.ts'
import { tryCode } from './run.ts'
import { TEMPLATES } from './templates.ts'

type Kind = 'card' | 'skill'

export class Rules<Definition> {
  readonly #kind: Kind
  readonly #text: HTMLInputElement
  readonly #popup: CodePopup
  readonly #turn: (citing: boolean) => void

  /** The last of the selects holds the id to cite. They offer all that the game has, so they are created when somebody wants to cite. */
  constructor(kind: Kind, position: Element, createSelects: () => HTMLSelectElement[], saved: () => void) {
    this.#kind = kind
    this.#text = addField('描述：', position)
    this.#popup = new CodePopup(kind, saved)
    const [buttons, citing] = [addLine('', position, 'div'), addLine('', position, 'div')]
    this.#turn = (isCiting) => {
      buttons.hidden = isCiting
      citing.hidden = !isCiting
    }
    addButton('编辑代码', buttons, () => void this.#popup.open())
    addButton('引用代码', buttons, () => {
      if (!citing.querySelector('select')) fillCiting()
      this.#turn(true)
    })
    const fillCiting = (): void => {
      const selects = createSelects()
      citing.append(...selects)
      addButton('引用', citing, () => this.#cite(selects.at(-1)!.value))
      addButton('取消', citing, () => this.#turn(false))
    }
  }
  get text(): string {
    return this.#text.value
  }
  /** Empty when the code gives none. */
  get definition(): Definition {
    return (tryCode(this.#kind, this.#popup.code) ?? {}) as Definition
  }
  /** Without a definition: the template. */
  show(definition?: object, text = ''): void {
    this.#popup.code = definition ? `${this.#kind}=${get.stringify(definition)}` : TEMPLATES[this.#kind]
    this.#text.value = text
    this.#turn(false)
  }
  #cite(id: string): void {
    this.show(lib[this.#kind][id], lib.translate[id + '_info'] || this.text)
    void this.#popup.open()
  }
}
