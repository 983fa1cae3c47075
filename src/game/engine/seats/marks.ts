/** Marks: small icons on a seat for skills, stored cards and characters. Pressing a mark explains it. */
import { define } from '../../base/define.ts'

/** Adds a mark. The mark for the iron chain always stays first, followed by the newest mark. */
const insertMark = (player: Player, node: HTMLDivElement | Card): Mark => {
  const { marks } = player.node
  marks.insertBefore(node, marks.firstChild && marks.firstChild.nextSibling)
  node.listen(ui.click.card)
  if (!lib.config.touchscreen) {
    if (lib.config.hover_all) lib.setHover(node, ui.click.hoverplayer)
    if (lib.config.right_info) node.addEventListener('contextmenu', ui.click.rightplayer)
  }
  return node as unknown as Mark
}

const getFirstGlyph = (id: string): string => Array.from(get.translation(id) as string)[0] ?? ''

/** Returns the glyph that a mark shows. Horses have `_bg` texts such as "+马", which are too long for a mark. */
const getMarkGlyph = (id: string): string => {
  const glyph = lib.translate[id + '_bg']
  return glyph && !/^[+-]/.test(glyph) ? glyph : getFirstGlyph(id)
}

const createGlyphMark = (glyph: string): HTMLDivElement => {
  const node = ui.create.div('.card.mark.drawinghidden')
  ui.create.div('.background.skillmark', node).textContent = glyph
  return node
}

const createCardMark = (card: Card): Card => {
  const node = card.copy('mark', 'drawinghidden', false)
  if (card.classList.contains('fullborder')) {
    node.classList.add('fakejudge', 'fakemark')
    node.node.background.textContent = lib.translate[card.name + '_bg'] ?? getFirstGlyph(card.name)
  }
  return node
}

const toCharacterId = (character: string | { name: string }): string => (typeof character === 'string' ? character : character.name)

const playerMethods = {
  /** Adds a mark for a card, several cards, or a name. Changes only this page, unlike `markSkill()`. */
  mark(this: Player, name: any, info?: any, skill?: string): any {
    const kind = get.itemtype(name)
    if (kind === 'cards') return name.map((card: Card) => this.mark(card, info, skill))
    const node = insertMark(this, kind === 'card' ? createCardMark(name) : createGlyphMark(getMarkGlyph(name)))
    node.name = kind === 'card' ? name.name : name
    if (kind === 'card') Object.assign(node, { suit: name.suit, number: name.number })
    node.skill = skill ?? node.name
    // Style sheets can change the look of a seat that has the mark of a certain skill.
    node.dataset.skill = node.skill
    if (typeof info === 'string') node.markidentifer = info
    else if (info) node.info = info
    this.updateMarks()
    ui.updatem(this)
    return node
  },
  /** Removes the first mark with this name. With `info`, only removes a mark that was added with the same text as `info`. */
  unmark(this: Player, name: any, info?: string): void {
    if (Array.isArray(name)) {
      for (const card of name) this.unmark(card, info)
      return
    }
    const id = typeof name === 'string' ? name : name.name
    game.addVideo('unmarkname', this, id)
    const nodes = Array.from(this.node.marks.childNodes) as Mark[]
    const node = nodes.find((node) => node.name === id && !node.classList.contains('removing') && (!info || node.markidentifer === info))
    if (!node) return
    node.delete()
    node.style.transform += ' scale(0.2)'
    ui.updatem(this)
  },
  /** Adds a mark with a character's portrait. Pressing the mark shows the character's skills. */
  markCharacter(this: Player, name: string | Player, info: any = {}, learn?: boolean, learn2?: boolean): Mark | void {
    const id = toCharacterId(name)
    let node: HTMLDivElement
    if (id.startsWith('unknown')) node = createGlyphMark(getFirstGlyph(id))
    else if (lib.character[id]) node = ui.create.div('.card.mark.drawinghidden').setBackground(id, 'character')
    else return
    const mark = insertMark(this, node)
    mark.name = id + '_charactermark'
    mark.info = info
    info.name ??= get.translation(id)
    info.content ??= get.skillintro(id, learn, learn2)
    ui.updatem(this)
    return mark
  },
  /**
   * Shows the mark of a skill on this seat, with the text and number from its `intro`. If `info` is true, also records the stored value for
   * the replay.
   */
  markSkill(this: Player, name: string, info?: any, card?: Card): Player {
    if (info === true) {
      this.syncStorage(name)
      info = undefined
    }
    game.addVideo('markSkill', this, get.itemtype(card) === 'card' ? [name, get.cardInfo(card!)] : [name])
    game.broadcastAll(
      (player: Player, name: string, info: any, card: Card | undefined, stored: any) => {
        const mark = player.marks[name]
        if (stored) player.storage[name] = stored
        if (mark && !info) return player.updateMarks()
        info ||= lib.skill[name]?.intro
        if (!info) return
        if (mark) mark.info = info
        else player.marks[name] = card ? player.mark(card, info, name) : player.mark(name, info)
        player.updateMarks()
      },
      this,
      name,
      info,
      card,
      this.storage[name],
    )
    return this
  },
  /** Removes the mark of a skill. Changes only this page, unlike `unmarkSkill()`. */
  dropMark(this: Player, name: string): void {
    const mark = this.marks[name]
    if (!mark) return
    mark.delete()
    mark.style.transform += ' scale(0.2)'
    delete this.marks[name]
    ui.updatem(this)
  },
  unmarkSkill(this: Player, name: string): Player {
    const marked = !!this.marks[name]
    game.addVideo('unmarkSkill', this, name)
    game.broadcastAll((player: Player, name: string) => player.dropMark(name), this, name)
    if (!marked) return this
    const onunmark = lib.skill[name]?.intro?.onunmark
    const stored = this.storage[name]
    if (typeof onunmark === 'function') onunmark(stored, this)
    else if (onunmark === 'throw' && get.itemtype(stored) === 'cards') {
      this.$throw(stored)
      while (stored.length) stored.shift().discard()
    }
    return this
  },
  /** Shows the mark of a skill as the portrait of a character, for example of a follower. */
  markSkillCharacter(this: Player, id: string, target: string | { name: string }, name: any, content: any): Player {
    const character = toCharacterId(target)
    const type = this.marks[id] ? 'changeMarkCharacter' : 'markCharacter'
    game.broadcastAll(
      (player: Player, id: string, target: string, name: any, content: any) => {
        const info = { name, content, id }
        const old = player.marks[id]
        if (old) {
          old.setBackground(target, 'character')
          old.info = info
        }
        const mark = old ?? player.markCharacter(target, info)
        if (!mark) return
        mark._name = target
        player.marks[id] = mark
      },
      this,
      id,
      character,
      name,
      content,
    )
    game.addVideo(type, this, { id, name, content, target: character })
    return this
  },
  /** Removes the marks of skills that this seat no longer has. */
  checkMarks(this: Player): Player {
    const skills = game.expandSkills(this.getSkills())
    for (const id in this.marks) if (!skills.includes(id) && !this.marks[id].info?.fixed) this.unmarkSkill(id)
    return this
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
