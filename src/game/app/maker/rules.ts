/** What a card or a skill does: its rules text and its code, typed or cited from one that the game has. */
import { addButton, addField, addLine, addSearch } from './fields.ts'
import { CodePopup } from './popup.ts'
import { tryCode } from './run.ts'
import { TEMPLATES } from './templates.ts'

type Kind = 'card' | 'skill'

const isWord = (id: string): boolean => /^[\p{L}_][\p{L}\p{N}_]*$/u.test(id)

/** Code calls its card or skill by the id, also where that begins the id of a part of it. The tags of `ai` are none. */
const withId = (code: string, from: string, to: string, parts: string[]): string => {
  if (!isWord(from) || !isWord(to)) return code
  const whole = `(?<![\\p{L}\\p{N}_$])${from}(?=(?:_(?:${parts.join('|')}))?(?![\\p{L}\\p{N}_$]))(?!:(?:true|1)\\b)`
  return code.replace(new RegExp(whole, 'gu'), to)
}

export class Rules<Definition> {
  readonly #kind: Kind
  readonly #text: HTMLInputElement
  readonly #popup: CodePopup
  readonly #turn: (citing: boolean) => void
  /** By what the code calls itself. */
  #id?: string

  /**
   * The last of the selects holds the id to cite. They offer all that the game has, so they are created when somebody wants to cite.
   * `changed` hears of other code, and `getId` tells the id in the form, if there is one yet.
   */
  constructor(kind: Kind, position: Element, createSelects: () => HTMLSelectElement[], changed: () => void, getId: () => string) {
    this.#kind = kind
    this.#text = addField('描述：', position)
    this.#popup = new CodePopup(kind, changed)
    const [buttons, citing] = [addLine('', position, 'div'), addSearch('', position)]
    this.#turn = (isCiting) => {
      buttons.hidden = isCiting
      citing.hidden = !isCiting
    }
    const cite = (id: string): void => {
      this.show(id, lib[kind][id], lib.translate[id + '_info'] || this.text)
      const own = getId()
      if (own) this.#call(own)
      changed()
      void this.#popup.open()
    }
    const fillCiting = (): void => {
      const selects = createSelects()
      citing.append(...selects)
      addButton('引用', citing, () => cite(selects.at(-1)!.value))
      addButton('取消', citing, () => this.#turn(false))
    }
    addButton('编辑代码', buttons, () => void this.#popup.open())
    addButton('引用代码', buttons, () => {
      if (!citing.querySelector('select')) fillCiting()
      this.#turn(true)
    })
  }
  get text(): string {
    return this.#text.value
  }
  /** The definition for an id: an empty one when the code gives none. */
  read(id: string): Definition {
    this.#call(id)
    return (tryCode(this.#kind, this.#popup.code) ?? {}) as Definition
  }
  /** Without a definition: the template. */
  show(id?: string, definition?: object, text = ''): void {
    this.#id = id
    this.#popup.code = definition ? `${this.#kind}=${get.stringify(definition)}` : TEMPLATES[this.#kind]
    this.#text.value = text
    this.#turn(false)
  }
  #call(id: string): void {
    const former = this.#id
    this.#id = id
    if (former === undefined || former === id) return
    const { subSkill = {} }: { subSkill?: object } = tryCode(this.#kind, this.#popup.code) ?? {}
    this.#popup.code = withId(this.#popup.code, former, id, Object.keys(subSkill))
  }
}
