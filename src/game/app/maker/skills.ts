/** The editor of skills. */
import { Editor } from './editor.ts'
import { type Choice, named, offer, skilledCharacters } from './fields.ts'
import { Rules } from './rules.ts'
import type { Board, Screen } from './screen.ts'

const OTHERS = 'others'

/** Skills that no character has. Few of them have a name of their own, so they go by their ids. */
const unheldSkills = (): Choice[] => {
  const held = new Set(lib.skilllist)
  const ids = Object.keys(lib.skill).filter((id) => !held.has(id) && !get.is.empty(lib.skill[id]))
  return ids.sort().map((id) => [id, id])
}

const citeSelects = (): HTMLSelectElement[] => {
  const source = ui.create.selectlist([...skilledCharacters(), [OTHERS, '其它']])
  const skill = ui.create.selectlist([])
  const refill = (): void => offer(skill, source.value === OTHERS ? unheldSkills() : named(lib.character[source.value][3]))
  source.onchange = refill
  refill()
  return [source, skill]
}

export class SkillEditor extends Editor<'skill', Skill> {
  /** Hears that the skills are others now, and which one was stored. */
  onchange?: (stored?: string) => void
  onrename?: (former: string, id: string) => void
  readonly #rules = new Rules<Skill>(
    'skill',
    this.fields,
    citeSelects,
    () => (this.changes.typed = true),
    () => this.id,
  )
  /** The screen that sent the person here, and, until the form turns to something else, what it does with the new skill. */
  #caller?: Screen
  #deliver?: (id: string) => void
  #stored?: string

  constructor(board: Board) {
    super(board, 'skill')
  }
  reset(extension?: string): void {
    super.reset(extension)
    this.#caller = undefined
    this.onchange?.()
  }
  async createFor(caller: Screen, deliver: (id: string) => void): Promise<void> {
    if (this.open !== undefined) {
      if (!(await this.mayTurn())) return
      this.resetForm()
    }
    this.#caller = caller
    this.#deliver = deliver
    this.enter()
    this.unfold()
  }
  leave(): void {
    this.board.show(this.#caller?.node ?? this.board.home)
    this.#caller = this.#deliver = undefined
  }
  protected cancel(): void {
    if (this.#deliver) this.leave()
    super.cancel()
  }
  protected clearFields(): void {
    this.#rules.show()
    this.#deliver = this.#stored = undefined
  }
  protected fillFields(id: string, skill: Skill): void {
    this.#rules.show(id, skill, this.pack.translate[id + '_info'])
  }
  protected readFields(id: string): Skill {
    this.#stored = id
    this.pack.translate[id + '_info'] = this.#rules.text
    return this.#rules.read(id)
  }
  protected follow(former: string, id: string): void {
    this.onrename?.(former, id)
  }
  protected afterChange(): void {
    this.onchange?.(this.#stored)
    if (!this.#deliver) return
    this.#deliver(this.#stored!)
    this.leave()
  }
}
