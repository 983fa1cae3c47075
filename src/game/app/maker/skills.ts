import { EntryEditor } from './editor.ts'
import { type Choice, createChoices, setChoices, listCharacters } from './fields.ts'
import { RulesForm } from './rules.ts'
import type { MakerBoard, MakerScreen } from './screen.ts'

const UNASSIGNED_SKILLS = 'others'

/** Skills that no character has. They are listed by id, because few of them have a name. */
const listUnassignedSkills = (): Choice[] => {
  const held = new Set(lib.skilllist)
  const ids = Object.keys(lib.skill).filter((id) => !held.has(id) && !get.is.empty(lib.skill[id]))
  return ids.sort().map((id) => [id, id])
}

const createSkillSelects = (): HTMLSelectElement[] => {
  const source = ui.create.selectlist([...listCharacters(), [UNASSIGNED_SKILLS, '其它']])
  const skill = ui.create.selectlist([])
  const updateSkillChoices = (): void =>
    setChoices(skill, source.value === UNASSIGNED_SKILLS ? listUnassignedSkills() : createChoices(lib.character[source.value][3]))
  source.onchange = updateSkillChoices
  updateSkillChoices()
  return [source, skill]
}

export class SkillEditor extends EntryEditor<'skill', Skill> {
  /** Called after the skills have changed, with the id of the created or edited skill. */
  onchange?: (id?: string) => void
  onrename?: (former: string, id: string) => void
  readonly #rules = new RulesForm<Skill>(
    'skill',
    this.fields,
    createSkillSelects,
    () => (this.changes.typed = true),
    () => this.id,
  )
  /** The screen that has asked for a new skill. */
  #caller?: MakerScreen
  /** Passes the id of the new skill to the caller. */
  #deliver?: (id: string) => void
  #stored?: string

  constructor(board: MakerBoard) {
    super(board, 'skill')
  }
  reset(extension?: string): void {
    super.reset(extension)
    this.#caller = undefined
    this.onchange?.()
  }
  async createFor(caller: MakerScreen, deliver: (id: string) => void): Promise<void> {
    if (this.open !== undefined) {
      if (!(await this.confirmDiscard())) return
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
  protected renameReferences(former: string, id: string): void {
    this.onrename?.(former, id)
  }
  protected afterChange(): void {
    this.onchange?.(this.#stored)
    if (!this.#deliver) return
    this.#deliver(this.#stored!)
    this.leave()
  }
}
