import { EntryEditor } from './editor.ts'
import { addCheckBox, addTextField, addFormLine, createChoices, setChoices } from './fields.ts'
import { CharacterSkillsForm } from './held.ts'
import { showPictureOn, PicturePicker, Pictures } from './pictures.ts'
import type { MakerBoard } from './screen.ts'
import type { SkillEditor } from './skills.ts'

const SEX_LABELS = { male: '男', female: '女', none: '无' }
const KINGDOM_LABELS = { wei: '魏', shu: '蜀', wu: '吴', qun: '群', shen: '神' }
const CHARACTER_TAGS = { zhu: '主公', boss: 'BOSS', forbidai: 'AI禁选' }
/** The prefix of the tag that contains a character's introduction. */
const INTRO_PREFIX = 'des:'
/** Matches the tags that the form sets, and those that the portrait in the form replaces. */
const FORM_TAGS = /^(zhu|boss|bossallowed|forbidai|(des|ext|db|mode|character):.*)$/s

const getPictureFile = (id: string): string => id + '.jpg'

export class CharacterEditor extends EntryEditor<'character', CharacterEntry> {
  pictures = new Pictures()
  readonly #portrait = new PicturePicker('选择头像', 'image/jpeg', this.form, () => this.updateSubmitButton())
  readonly #intro = addTextField('介绍：', this.fields)
  readonly #figures = ui.create.div('.figures', this.fields)
  readonly #hp = addTextField('体力：', this.#figures, '1')
  readonly #sex = ui.create.selectlist(Object.entries(SEX_LABELS), undefined, addFormLine('性别：', this.#figures))
  readonly #group = ui.create.selectlist(Object.entries(KINGDOM_LABELS), undefined, addFormLine('势力：', this.#figures))
  readonly #options = addFormLine('', this.fields, 'div')
  readonly #boxes = (Object.keys(CHARACTER_TAGS) as (keyof typeof CHARACTER_TAGS)[]).map((tag) => ({
    tag,
    box: addCheckBox(CHARACTER_TAGS[tag], this.#options),
  }))
  readonly #skills: CharacterSkillsForm

  constructor(board: MakerBoard, skills: SkillEditor) {
    super(board, 'character')
    this.#skills = new CharacterSkillsForm(this.fields, skills, this)
    skills.onrename = (former, id) => {
      const renameSkill = (held: string[]): string[] => held.map((skill) => (skill === former ? id : skill))
      for (const entry of Object.values(this.entries)) entry[3] = renameSkill(entry[3])
      this.#skills.ids = renameSkill(this.#skills.ids)
    }
  }
  enter(): void {
    this.#skills.offerCharacters()
    super.enter()
  }
  reset(extension?: string): void {
    const pictures = (this.pictures = new Pictures())
    super.reset(extension)
    for (const id of Object.keys(this.entries)) pictures.read(extension!, getPictureFile(id), () => id in this.entries && this.draw(id))
  }
  protected clearFields(): void {
    this.#portrait.show()
    this.#intro.value = this.#hp.value = ''
    this.#skills.show([])
  }
  protected fillFields(id: string, [sex, group, hp, skills, tags = []]: CharacterEntry): void {
    this.#portrait.show(this.pictures.get(getPictureFile(id)))
    this.#sex.value = sex
    // An extension can have kingdoms of its own.
    setChoices(this.#group, [...Object.entries(KINGDOM_LABELS), ...createChoices(group in KINGDOM_LABELS ? [] : [group])])
    this.#group.value = group
    this.#hp.value = String(hp)
    this.#intro.value = tags.find((tag) => tag.startsWith(INTRO_PREFIX))?.slice(INTRO_PREFIX.length) ?? ''
    for (const { tag, box } of this.#boxes) box.checked = tags.includes(tag)
    this.#skills.show(skills)
  }
  protected findMissing(): string | void {
    if (!this.#portrait.picture) return '请选择武将头像'
  }
  protected readFields(id: string): CharacterEntry {
    this.pictures.set(getPictureFile(id), this.#portrait.picture!)
    const [, , , , oldTags = []] = this.entries[this.open!] ?? []
    const tags = oldTags.filter((tag) => !FORM_TAGS.test(tag))
    tags.push(...this.#boxes.filter(({ box }) => box.checked).map(({ tag }) => tag))
    if (tags.includes('boss')) tags.push('bossallowed')
    if (this.#intro.value) tags.push(`${INTRO_PREFIX}${this.#intro.value}`)
    return [this.#sex.value || 'none', this.#group.value || 'qun', Number.parseInt(this.#hp.value) || 1, [...this.#skills.ids], tags]
  }
  protected decorate(button: HTMLDivElement, id: string): void {
    showPictureOn(button, this.pictures.get(getPictureFile(id)))
  }
  protected deletePictures(id: string): void {
    this.pictures.delete(getPictureFile(id))
  }
}
