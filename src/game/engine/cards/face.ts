/** The face of a card: the picture or glyph that its definition asks for, and the words on it. */
import { inNextFrame } from '../../base/redraw.ts'

declare global {
  interface CardKind {
    epic?: boolean
    legend?: boolean
    gold?: boolean
    /** The mode whose folder holds the picture. */
    modeimage?: string
    /** Fills a line of its own. */
    addinfo?: string
    /** The face shows no name. */
    tavrik?: boolean
    color?: string
    textShadow?: string
    opacity?: number
  }
  interface CardFields {
    _parts?: Record<string, HTMLDivElement>
  }
}

const PARTS = ['image', 'info', 'name', 'name2', 'background', 'intro', 'range']

/** Copied for every card: a pile has more than a hundred. */
let blank: HTMLDivElement | undefined

const buildBlank = (): HTMLDivElement => {
  const face = ui.create.div()
  for (const part of PARTS) ui.create.div('.' + part, face)
  face.querySelector('.intro')!.textContent = lib.config.intro
  return face
}

const buildParts = (card: Card): Record<string, HTMLDivElement> => {
  const parts = Array.from((blank ??= buildBlank()).cloneNode(true).childNodes) as HTMLDivElement[]
  // Under whatever was put on the card before.
  card.prepend(...parts)
  return Object.fromEntries(parts.map((part) => [part.className, part]))
}

const RARITIES = ['epic', 'legend', 'gold', 'unique'] as const
/** Faces that are filled by a picture. */
const FACES = ['fullskin', 'fullimage', 'fullborder']
const BORDERS: Record<string, string> = { gold: 'metalmm', silver: 'watermm' }

/** Pictures that came with an extension: in its folder, or in the database. */
const isOwn = (image = ''): boolean => /^(ext|db):/.test(image)

const showOwn = (node: Card | HTMLDivElement, image: string): void => {
  if (!image.startsWith('ext:')) return node.setBackgroundDB(image.slice('db:'.length))
  node.setBackgroundImage(image.replace('ext:', 'extension/'))
  node.style.backgroundSize = 'cover'
}

/** Shows the picture that the definition names; without one, that of the card in the mode's folder or in the common one. */
const showLarge = (node: Card | HTMLDivElement, name: string, image?: string): void => {
  const mode = get.mode()
  if (isOwn(image)) showOwn(node, image!)
  else if (image?.startsWith('character:')) node.setBackground(image.slice('character:'.length), 'character')
  else if (image) node.setBackground(image)
  else node.setBackground(lib.cardPack['mode_' + mode]?.includes(name) ? `mode/${mode}/card/${name}` : 'card/' + name)
}

const showGlyph = (node: HTMLDivElement, name: string): void => {
  const { translate } = lib
  const text = translate[name + '_cbg'] || translate[name + '_bg'] || get.translation(name)[0]
  node.textContent = text
  if (text.length > 1) node.classList.add('tight')
}

const showFrame = (card: Card, name: string, { fullborder, image }: CardKind): void => {
  const { node } = card
  node.name.dataset.nature = BORDERS[fullborder!] ?? ''
  node.framebg = ui.create.div('.cardframebg', card, 0)
  node.framebg.dataset.auto = fullborder
  node.avatar = ui.create.div('.cardavatar', card, 1)
  showLarge(node.avatar, name, image)
}

/** These have a name and a picture of their own. */
const isNaturedSha = (name: string, nature?: string | null): boolean => name === 'sha' && (nature === 'fire' || nature === 'thunder')

const showPicture = (card: Card, name: string, nature?: string | null): void => {
  const { node, classList } = card
  const kind = lib.card[name] ?? {}
  const { fullskin, modeimage, fullimage, fullborder, image } = kind
  const natured = nature ? `${name}_${nature}` : name
  if (fullskin && !lib.config.hide_card_image) {
    classList.add('fullskin')
    if (isOwn(image)) showOwn(node.image, image!)
    else
      node.image.setBackgroundImage(`image/${modeimage ? `mode/${modeimage}/` : ''}card/${isNaturedSha(name, nature) ? natured : name}.png`)
  } else if (image === 'background') node.background.setBackground(natured, 'card')
  else if (fullimage) {
    classList.add('fullimage')
    showLarge(card, name, image)
  } else if (fullborder) {
    classList.add('fullborder')
    showFrame(card, name, kind)
  } else if (image === 'card') card.setBackground(natured, 'card')
  else if (image && !fullskin) showLarge(card, name, image)
  else showGlyph(node.background, name)
}

const showWords = (card: Card, kind: CardKind): void => {
  const { node, suit, name, nature } = card
  const suitText = get.translation(suit)
  const number = card.number || ''
  if (kind.modinfo) node.info.innerHTML = kind.modinfo
  else node.info.textContent = suit ? `${suitText} ${number}` : (card.caption ?? '')
  if (suit === 'heart' || suit === 'diamond') node.info.classList.add('red')
  if (kind.addinfo) {
    node.addinfo ??= ui.create.div('.range', card)
    node.addinfo.innerHTML = kind.addinfo
  }
  const prefix = isNaturedSha(name, nature) ? nature : undefined
  if (prefix) node.image.classList.add(prefix)
  const text = (prefix ? get.translation(prefix) : '') + get.translation(name)
  const letters = [...text]
  node.name.innerText = letters.join('\n')
  if (letters.length >= 5) node.name.classList.add('long')
  if (letters.length >= 7) node.name.classList.add('longlong')
  node.name2.replaceChildren(text)
  // Narrow seats leave the suit out.
  if (suit) node.name2.prepend(Object.assign(document.createElement('span'), { textContent: `${suitText}${number} ` }))
}

/** How far a weapon reaches, and what a horse does to distances. */
const showRange = ({ node }: Card, { subtype, distance = {} }: CardKind): void => {
  const { range, name2 } = node
  range.textContent = ''
  if (subtype === 'equip1') range.textContent = '范围: ' + (1 - (distance.attackFrom ?? 0))
  else if (subtype === 'equip3' && distance.globalTo) {
    range.textContent = '防御: ' + distance.globalTo
    name2.append('+')
  } else if (subtype === 'equip4' && distance.globalFrom) {
    range.textContent = '进攻: ' + -distance.globalFrom
    name2.append('-')
  }
}

/** Cards with a face that nobody has seen, and the nature that it shows. Many lie in the pile for a whole game. */
const unseen = new Map<Card, string | null | undefined>()

/** The cards of the last game are gone. */
export const forgetFaces = (): void => unseen.clear()

/** Takes the last face off a card that gets another one. */
export const clearFace = (card: Card): void => {
  const { classList, nature } = card
  classList.remove(...RARITIES, ...FACES, lib.card[card.name].subtype ?? 'equip')
  if (nature) classList.remove(nature)
  if (unseen.delete(card)) return
  const { node } = card
  if (nature) node.image.classList.remove(nature)
  for (const part of ['avatar', 'framebg', 'addinfo']) {
    node[part]?.remove()
    delete node[part]
  }
  Object.assign(card.style, { background: '', color: '', textShadow: '' })
  for (const part of [node.image, node.background, node.info, node.name]) part.removeAttribute('style')
  node.background.textContent = ''
  node.background.classList.remove('tight')
  node.info.classList.remove('red')
  node.name.classList.remove('long', 'longlong')
  node.name.dataset.nature = ''
}

const drawFace = (card: Card, nature?: string | null): void => {
  const { node, classList, dataset, name } = card
  const kind = lib.card[name] ?? {}
  const { type = '', subtype = '', multitarget, tavrik, color, textShadow, opacity, cardimage = name } = kind
  Object.assign(dataset, { cardName: name, cardType: type, cardSubype: subtype, cardMultitarget: multitarget ? '1' : '0' })
  for (const mark of [RARITIES.find((rarity) => kind[rarity]), subtype, nature]) if (mark) classList.add(mark)
  showPicture(card, cardimage, nature)
  if (tavrik && !classList.contains('button')) node.name.style.display = 'none'
  if (color) card.style.color = color
  if (textShadow) card.style.textShadow = textShadow
  if (opacity) node.info.style.opacity = node.name.style.opacity = String(opacity)
  showWords(card, kind)
  showRange(card, kind)
}

/** In one frame: those on the table first, then those in the pile, of which there are hundreds. */
const MAX_AT_ONCE = 24

const drawFaces = (): void => {
  const cards = [...unseen.keys()].sort((a, b) => Number(b.isConnected) - Number(a.isConnected))
  for (const card of cards.slice(0, MAX_AT_ONCE)) void card.node
  if (unseen.size) inNextFrame(drawFaces)
}

/** Shows a card as what its fields say that it is, when somebody looks. A nature that deals no damage of its own shows all the same. */
export const showFace = (card: Card, nature?: string | null): void => {
  unseen.set(card, nature)
  inNextFrame(drawFaces)
}

/** A copy has the face that its card had, or that nobody has seen. */
export const copyFace = (card: Card, copy: Card): void => {
  if (unseen.has(card)) showFace(copy, unseen.get(card))
}

/** True when a picture fills the face. */
export const showsPicture = ({ node, classList }: Card): boolean => !!node && FACES.some((face) => classList.contains(face))

const partOf = (card: Card, name: string): HTMLDivElement => card.querySelector(':scope > .' + name)!

/** A copy brings its parts along when its card had them. */
const copiedParts = (copy: Card): Record<string, HTMLDivElement> | undefined =>
  partOf(copy, 'image') ? Object.fromEntries(PARTS.map((name) => [name, partOf(copy, name)])) : undefined

/** The parts of a card, or of its copy, are there when somebody asks for them. */
const parts: PropertyDescriptor & ThisType<Card> = {
  configurable: true,
  get() {
    const parts = (this._parts ??= copiedParts(this) ?? buildParts(this))
    const nature = unseen.get(this)
    if (unseen.delete(this)) drawFace(this, nature)
    return parts
  },
  set(parts: Record<string, HTMLDivElement>) {
    this._parts = parts
  },
}
Object.defineProperty(lib.element.card, 'node', parts)

/** What copies of cards are, beside the fields that they take over. */
export const picture: object = Object.create(HTMLDivElement.prototype, { node: parts })
