/** The form for the skills of a character. Players can add existing skills, or create new ones. */
import { addFormButton, addRemovableLabel, addSearchLine, type Choice, setChoices, listCharacters } from './fields.ts'
import type { MakerScreen } from './screen.ts'
import type { SkillEditor } from './skills.ts'

const THIS_EXTENSION = 'current_extension'

export class CharacterSkillsForm {
  ids: string[] = []
  readonly #own: SkillEditor
  readonly #source: HTMLSelectElement
  readonly #skill: HTMLSelectElement
  readonly #chips: HTMLDivElement
  readonly #change: (ids: string[]) => void

  constructor(position: Element, own: SkillEditor, screen: MakerScreen) {
    this.#own = own
    this.#change = (ids) => {
      this.show(ids)
      screen.changes.typed = true
    }
    const line = addSearchLine('添加技能', position)
    this.#source = ui.create.selectlist([[THIS_EXTENSION, '此扩展']], undefined, line, () => this.#offerSkills())
    this.#source.selectedIndex = -1
    this.#skill = ui.create.selectlist([], undefined, line)
    addFormButton('添加', line, () => this.#add(this.#skill.value))
    addFormButton('创建', line, () => void own.createFor(screen, (id) => this.#add((this.#skill.value = id))))
    this.#chips = ui.create.div('.chips', position)
    own.onchange = (stored) => {
      if (stored) this.#source.value = THIS_EXTENSION
      else if (!Object.keys(own.entries).length) this.#source.selectedIndex = 1
      this.#offerSkills()
      this.updateSkills()
    }
  }
  /** Lists the characters whose skills can be added. The list is long, so it is only created when the editor is first opened. */
  offerCharacters(): void {
    const source = this.#source
    if (source.length > 1) return
    const isChosen = source.selectedIndex >= 0
    for (const [id, name] of listCharacters()) source.add(new Option(name, id))
    if (!isChosen) source.selectedIndex = 1
    this.#offerSkills()
  }
  show(ids: string[]): void {
    this.ids = [...ids]
    this.#chips.replaceChildren()
    for (const id of ids) addRemovableLabel(this.#label(id), this.#chips, () => this.#change(this.ids.filter((other) => other !== id)))
  }
  /** Removes deleted skills from the character in the form, and updates the names of its other skills. */
  updateSkills(): void {
    this.show(this.ids.filter((id) => id in this.#own.entries || id in lib.skill))
  }
  #label(id: string): string {
    return id in this.#own.entries ? this.#own.getName(id) : get.translation(id)
  }
  #offerSkills(): void {
    const { value } = this.#source
    const ids = value === THIS_EXTENSION ? Object.keys(this.#own.entries) : (lib.character[value]?.[3] ?? [])
    setChoices(
      this.#skill,
      ids.map((id): Choice => [id, this.#label(id)]),
    )
  }
  #add(id: string): void {
    if (id && !this.ids.includes(id)) this.#change([...this.ids, id])
  }
}
