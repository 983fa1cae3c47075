/** The methods of a card: its face, id, marks and place. */
import { define } from '../../base/define.ts'
import { clearFace, showFace, showsPicture } from './face.ts'
import { NATURES } from './natures.ts'

declare global {
  interface CardKind {
    /** For forged equipment: the names of the cards that it was made from. */
    source?: string[]
    /** Runs whenever a card gets this face. */
    init?(this: CardKind): void
  }
}

/** Describes a card in the format of `lib.card.list`, but the suit and number can be missing. */
type FaceRow =
  | PileRow
  | [suit: string | null | undefined, number: number | string | null | undefined, name: string, nature?: string | null, tags?: string[]]

const toFaceRow = (info: FaceRow | VirtualCard): FaceRow => {
  if (!Array.isArray(info)) return [info.suit, info.number, info.name, info.nature]
  const nature = NATURES[info[2]]
  if (nature) {
    info[2] = 'sha'
    info[3] = nature
  }
  return info
}

/** Gives all seats the `global` skills of a card. Called only for the first card with this name. */
const addGlobalSkills = (kind: CardKind): void => {
  for (const skill of [kind.global!].flat()) game.addGlobalSkill(skill)
  delete kind.global
}

/** Gives a card its id, except in replays. Online guests receive all ids from the host. */
const assignCardId = (card: Card): void => {
  const { cardOL } = lib
  if (!_status.connectMode) {
    if (!_status.video) card.cardid = get.id()
  } else if (!game.online && cardOL && !card.cardid) {
    card.cardid = get.id()
    cardOL[card.cardid] = card
  }
}

const addCardTags = (card: Card, newTags: unknown): void => {
  const { cardid: id } = card
  if (!id) return
  const lists = (_status.cardtag ??= {})
  const tags = Array.isArray(newTags) ? newTags.slice() : []
  for (const tag in lists) if (lists[tag].includes(id)) tags.add(tag)
  if (!tags.length) return
  for (const tag of tags) (lists[tag] ??= []).add(id)
  ui.create.div('.cardtag', tags.map((tag) => lib.translate[tag + '_tag'] ?? '').join(''), card.node.range)
}

const cardMethods = {
  /** Turns this card into the card that `info` describes. */
  init(this: Card, info: FaceRow | VirtualCard): Card {
    const row = toFaceRow(info)
    const [suit, number, name, nature] = row
    const kind = (lib.card[name] ??= {})
    if (kind.global && !this.classList.contains('button')) addGlobalSkills(kind)
    if (this.name) clearFace(this)
    this.suit = suit!
    this.number = Number(number) || 0
    this.caption = !this.number && typeof number === 'string' ? number : undefined
    this.name = name
    this.nature = nature && lib.nature.includes(nature) ? (nature as Nature) : undefined
    showFace(this, nature)
    for (const init of lib.element.card.inits ?? []) init(this)
    kind.init?.()
    assignCardId(this)
    addCardTags(this, row[4])
    return this
  },
  /** Stops the AI from picking this card in the running choice. */
  aiexclude(this: Card): void {
    _status.event._aiexclude.add(this)
  },
  /** Returns whether this card has that name, or was forged from a card with that name. */
  getSource(this: Card, name: string): boolean {
    return this.name === name || !!lib.card[this.name].source?.includes(name)
  },
  /** Makes this card unselectable until `recheck` is called with the same skill. */
  uncheck(this: Card, skill?: string): void {
    if (skill) this._uncheck.add(skill)
    this.classList.add('uncheck')
  },
  recheck(this: Card, skill?: string): void {
    if (skill) this._uncheck.remove(skill)
    else this._uncheck.length = 0
    if (!this._uncheck.length) this.classList.remove('uncheck')
  },
  /** Makes this card stand for the delayed trick with that name. Without a name, the card is itself again. */
  standFor(this: Card, trick?: string): void {
    const { classList } = this
    const disguised = !!trick && trick !== this.name && showsPicture(this)
    if (disguised) this.node.background.textContent = lib.translate[trick + '_bg'] || get.translation(trick)[0]
    else if (classList.contains('fakejudge')) this.node.background.textContent = ''
    classList.toggle('fakejudge', disguised)
    this.viewAs = trick
  },
  /** Undoes `standFor()`, except while this card is being judged. */
  beItself(this: Card): void {
    if (this.viewAs && _status.event.getParent('phaseJudge').card !== this) this.standFor()
  },
  /** Puts this card on the discard pile or, if `discarded` is false, at a random place in the draw pile. */
  discard(this: Card, discarded?: boolean): void {
    if (this.destroyed) return
    this.fix()
    this.classList.remove('glow')
    if (discarded === false) ui.cardPile.insertBefore(this, ui.cardPile.childNodes[get.rand(ui.cardPile.childNodes.length)] ?? null)
    else {
      ui.discardPile.appendChild(this)
      _status.discarded?.add(this)
    }
  },
  /** Takes this card out of play until the next reshuffle. */
  setAside(this: Card): void {
    ui.special.append(this)
    lib.onwash.push(() => {
      if (this.parentNode === ui.special) this.discard()
      return 'remove'
    })
  },
  hasTag(this: Card, tag: string): boolean {
    return !!_status.cardtag?.[tag]?.includes(this.cardid)
  },
  /** Returns whether a seat holds this card. */
  hasPosition(this: Card): boolean {
    return ['h', 'e', 'j'].includes(get.position(this))
  },
  isInPile(this: Card): boolean {
    return ['c', 'd'].includes(get.position(this))
  },
}
define(lib.element.card, cardMethods)

declare global {
  interface Card extends Of<typeof cardMethods> {
    /** Functions that run for every card that gets a face. Modes and play packs add to them. */
    inits?: ((card: Card) => void)[]
  }
}
