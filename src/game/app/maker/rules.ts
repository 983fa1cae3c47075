/** The text and code of a card or skill. The code can be typed, or copied from an existing card or skill. */
import { addFormButton, addTextField, addFormLine, addSearchLine } from './fields.ts'
import { CodePopup } from './popup.ts'
import { tryCode } from './run.ts'
import { CODE_TEMPLATES } from './templates.ts'

type RuleKind = 'card' | 'skill'

const isValidIdentifier = (id: string): boolean => /^[\p{L}_][\p{L}\p{N}_]*$/u.test(id)

/**
 * Replaces the id of a card or skill in its code, also at the start of the ids of its sub-skills (`parts`).
 * Keeps `ai` tags with the same name, such as `save:true`.
 */
const replaceId = (code: string, from: string, to: string, parts: string[]): string => {
  if (!isValidIdentifier(from) || !isValidIdentifier(to)) return code
  const whole = `(?<![\\p{L}\\p{N}_$])${from}(?=(?:_(?:${parts.join('|')}))?(?![\\p{L}\\p{N}_$]))(?!:(?:true|1)\\b)`
  return code.replace(new RegExp(whole, 'gu'), to)
}

export class RulesForm<Definition> {
  readonly #kind: RuleKind
  readonly #text: HTMLInputElement
  readonly #popup: CodePopup
  readonly #turn: (isCopying: boolean) => void
  /** The id of the card or skill, as currently written in the code. */
  #id?: string

  /** `createSelects` is called when the player first copies code. The value of the last select is the id of the card or skill to copy. */
  constructor(kind: RuleKind, position: Element, createSelects: () => HTMLSelectElement[], changed: () => void, getId: () => string) {
    this.#kind = kind
    this.#text = addTextField('描述：', position)
    this.#popup = new CodePopup(kind, changed)
    const [buttons, copyLine] = [addFormLine('', position, 'div'), addSearchLine('', position)]
    this.#turn = (isCopying) => {
      buttons.hidden = isCopying
      copyLine.hidden = !isCopying
    }
    const copyCode = (id: string): void => {
      this.show(id, lib[kind][id], lib.translate[id + '_info'] || this.text)
      const own = getId()
      if (own) this.#changeId(own)
      changed()
      void this.#popup.open()
    }
    const createCopyControls = (): void => {
      const selects = createSelects()
      copyLine.append(...selects)
      addFormButton('引用', copyLine, () => copyCode(selects.at(-1)!.value))
      addFormButton('取消', copyLine, () => this.#turn(false))
    }
    addFormButton('编辑代码', buttons, () => void this.#popup.open())
    addFormButton('引用代码', buttons, () => {
      if (!copyLine.querySelector('select')) createCopyControls()
      this.#turn(true)
    })
  }
  get text(): string {
    return this.#text.value
  }
  /** Changes the id in the code, and returns the definition that the code creates. */
  read(id: string): Definition {
    this.#changeId(id)
    return (tryCode(this.#kind, this.#popup.code) ?? {}) as Definition
  }
  /** Shows the code of a card or skill, or the template if there is no definition. */
  show(id?: string, definition?: object, text = ''): void {
    this.#id = id
    this.#popup.code = definition ? `${this.#kind}=${get.stringify(definition)}` : CODE_TEMPLATES[this.#kind]
    this.#text.value = text
    this.#turn(false)
  }
  #changeId(id: string): void {
    const former = this.#id
    this.#id = id
    if (former === undefined || former === id) return
    const { subSkill = {} }: { subSkill?: object } = tryCode(this.#kind, this.#popup.code) ?? {}
    this.#popup.code = replaceId(this.#popup.code, former, id, Object.keys(subSkill))
  }
}
