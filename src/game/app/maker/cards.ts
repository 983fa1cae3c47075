/** The editor of cards. A ".jpg" picture fills the whole card, any other is shown in a frame. */
import { EntryEditor } from './editor.ts'
import { type Choice, listCards } from './fields.ts'
import { showPictureOn, PicturePicker, Pictures } from './pictures.ts'
import { PileForm } from './pile.ts'
import { RulesForm } from './rules.ts'
import type { MakerBoard } from './screen.ts'

const getPictureFile = (id: string, framed?: boolean): string => id + (framed ? '.png' : '.jpg')

export class CardEditor extends EntryEditor<'card', CardKind> {
  pictures = new Pictures()
  readonly pile = new PileForm(this.node, () => this.changes.add())
  readonly #rules = new RulesForm<CardKind>(
    'card',
    this.fields,
    () => [ui.create.selectlist(listCards())],
    () => (this.changes.typed = true),
    () => this.id,
  )
  readonly #face = new PicturePicker('选择背景', 'image/jpeg,image/png', this.form, (name) => {
    this.#frame(!name.includes('.jpg'))
    this.updateSubmitButton()
  })
  #framed = true

  constructor(board: MakerBoard) {
    super(board, 'card')
    this.#face.node.classList.add('face')
  }
  reset(extension?: string): void {
    const pictures = (this.pictures = new Pictures())
    super.reset(extension)
    for (const [id, { fullskin }] of Object.entries(this.entries))
      pictures.read(extension!, getPictureFile(id, fullskin), () => id in this.entries && this.draw(id))
    const { list } = this.pack as { list?: unknown }
    this.pile.rows = Array.isArray(list) ? [...list] : []
    this.afterChange()
  }
  protected clearFields(): void {
    this.#face.show()
    this.#frame(true)
    this.#rules.show()
  }
  protected fillFields(id: string, card: CardKind): void {
    this.#face.show(this.pictures.get(getPictureFile(id, card.fullskin)))
    this.#frame(!!card.fullskin)
    this.#rules.show(id, card, this.pack.translate[id + '_info'])
  }
  protected findMissing(): string | void {
    if (!this.#face.picture && this.open === undefined) return '请选择一个卡牌背景'
  }
  protected readFields(id: string): CardKind {
    const { picture } = this.#face
    this.pictures.delete(getPictureFile(id, !this.#framed))
    if (picture) this.pictures.set(getPictureFile(id, this.#framed), picture)
    this.pack.translate[id + '_info'] = this.#rules.text
    const card = this.#rules.read(id)
    delete card[this.#framed ? 'fullimage' : 'fullskin']
    return Object.assign(card, { [this.#framed ? 'fullskin' : 'fullimage']: true })
  }
  protected decorate(button: HTMLDivElement, id: string): void {
    const { fullskin } = this.entries[id]
    button.classList.toggle('framed', !!fullskin)
    showPictureOn(button, this.pictures.get(getPictureFile(id, fullskin)))
  }
  protected deletePictures(id: string): void {
    for (const framed of [true, false]) this.pictures.delete(getPictureFile(id, framed))
  }
  protected renameReferences(former: string, id: string): void {
    this.pile.rename(former, id)
  }
  protected afterChange(): void {
    this.pile.setCards(Object.keys(this.entries).map((id): Choice => [id, this.getName(id)]))
  }
  #frame(framed: boolean): void {
    this.#framed = framed
    this.#face.node.classList.toggle('framed', framed)
  }
}
