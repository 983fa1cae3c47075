/** The face of a card: its picture or glyph, and its texts. */
import { drawInNextFrame } from '../../base/redraw.ts'

declare global {
  interface CardKind {
    epic?: boolean
    legend?: boolean
    gold?: boolean
    /** The mode whose folder contains the card's picture. */
    modeimage?: string
    /** Text that the card shows on a separate line. */
    addinfo?: string
    /** The card does not show its name. */
    tavrik?: boolean
    color?: string
    textShadow?: string
    opacity?: number
  }
  interface CardFields {
    _parts?: Record<string, HTMLDivElement>
  }
}

const FACE_PARTS = ['image', 'info', 'name', 'name2', 'background', 'intro', 'range']

/** The empty parts of a card's face, which are built once and copied for every card. */
let blankParts: HTMLDivElement | undefined

const buildBlankParts = (): HTMLDivElement => {
  const face = ui.create.div()
  for (const part of FACE_PARTS) ui.create.div('.' + part, face)
  face.querySelector('.intro')!.textContent = lib.config.intro
  return face
}

const addFaceParts = (card: Card): Record<string, HTMLDivElement> => {
  const partNodes = Array.from((blankParts ??= buildBlankParts()).cloneNode(true).childNodes) as HTMLDivElement[]
  // The parts come first, so that the nodes that the card already has are drawn on top.
  card.prepend(...partNodes)
  return Object.fromEntries(partNodes.map((part) => [part.className, part]))
}

const RARITY_CLASSES = ['epic', 'legend', 'gold', 'unique'] as const
/** The CSS classes of cards with a large picture. */
const LARGE_PICTURE_CLASSES = ['fullskin', 'fullimage', 'fullborder']
const BORDER_CLASSES: Record<string, string> = { gold: 'metalmm', silver: 'watermm' }

/** Whether a picture belongs to an extension. It is in the extension's folder (`ext:`) or in the database (`db:`). */
const isFromExtension = (image = ''): boolean => /^(ext|db):/.test(image)

const showExtensionPicture = (node: Card | HTMLDivElement, image: string): void => {
  if (!image.startsWith('ext:')) return node.setBackgroundDB(image.slice('db:'.length))
  node.setBackgroundImage(image.replace('ext:', 'extension/'))
  node.style.backgroundSize = 'cover'
}

/** Shows the given picture. The default is the card's picture in the mode's folder, or else in the common folder. */
const showLargePicture = (node: Card | HTMLDivElement, name: string, image?: string): void => {
  const mode = get.mode()
  if (isFromExtension(image)) showExtensionPicture(node, image!)
  else if (image?.startsWith('character:')) node.setBackground(image.slice('character:'.length), 'character')
  else if (image) node.setBackground(image)
  else node.setBackground(lib.cardPack['mode_' + mode]?.includes(name) ? `mode/${mode}/card/${name}` : 'card/' + name)
}

const showCardGlyph = (node: HTMLDivElement, name: string): void => {
  const { translate } = lib
  const text = translate[name + '_cbg'] || translate[name + '_bg'] || get.translation(name)[0]
  node.textContent = text
  if (text.length > 1) node.classList.add('tight')
}

const showCardFrame = (card: Card, name: string, { fullborder, image }: CardKind): void => {
  const { node } = card
  node.name.dataset.nature = BORDER_CLASSES[fullborder!] ?? ''
  node.framebg = ui.create.div('.cardframebg', card, 0)
  node.framebg.dataset.auto = fullborder
  node.avatar = ui.create.div('.cardavatar', card, 1)
  showLargePicture(node.avatar, name, image)
}

/** Fire and thunder 杀 have their own name and picture. */
const isFireOrThunderSha = (name: string, nature?: string | null): boolean => name === 'sha' && (nature === 'fire' || nature === 'thunder')

const showCardPicture = (card: Card, name: string, nature?: string | null): void => {
  const { node, classList } = card
  const kind = lib.card[name] ?? {}
  const { fullskin, modeimage, fullimage, fullborder, image } = kind
  const nameWithNature = nature ? `${name}_${nature}` : name
  if (fullskin && !lib.config.hide_card_image) {
    classList.add('fullskin')
    if (isFromExtension(image)) showExtensionPicture(node.image, image!)
    else
      node.image.setBackgroundImage(
        `image/${modeimage ? `mode/${modeimage}/` : ''}card/${isFireOrThunderSha(name, nature) ? nameWithNature : name}.png`,
      )
  } else if (image === 'background') node.background.setBackground(nameWithNature, 'card')
  else if (fullimage) {
    classList.add('fullimage')
    showLargePicture(card, name, image)
  } else if (fullborder) {
    classList.add('fullborder')
    showCardFrame(card, name, kind)
  } else if (image === 'card') card.setBackground(nameWithNature, 'card')
  else if (image && !fullskin) showLargePicture(card, name, image)
  else showCardGlyph(node.background, name)
}

const showCardTexts = (card: Card, kind: CardKind): void => {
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
  const prefix = isFireOrThunderSha(name, nature) ? nature : undefined
  if (prefix) node.image.classList.add(prefix)
  const text = (prefix ? get.translation(prefix) : '') + get.translation(name)
  const letters = [...text]
  node.name.innerText = letters.join('\n')
  if (letters.length >= 5) node.name.classList.add('long')
  if (letters.length >= 7) node.name.classList.add('longlong')
  node.name2.replaceChildren(text)
  // The suit is in a separate node, because narrow seats hide it.
  if (suit) node.name2.prepend(Object.assign(document.createElement('span'), { textContent: `${suitText}${number} ` }))
}

/** Shows the range of a weapon, or how a horse changes distances. */
const showCardRange = ({ node }: Card, { subtype, distance = {} }: CardKind): void => {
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

/** The cards whose faces are not drawn yet, each with the nature to show. Many cards never leave the pile and never need a face. */
const undrawnFaces = new Map<Card, string | null | undefined>()

/** Cancels the drawing of all faces that are not drawn yet. Called when the table is cleared. */
export const clearUndrawnFaces = (): void => undrawnFaces.clear()

/** Removes the old face of a card that gets a new one. */
export const clearFace = (card: Card): void => {
  const { classList, nature } = card
  classList.remove(...RARITY_CLASSES, ...LARGE_PICTURE_CLASSES, lib.card[card.name].subtype ?? 'equip')
  if (nature) classList.remove(nature)
  if (undrawnFaces.delete(card)) return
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
  for (const mark of [RARITY_CLASSES.find((rarity) => kind[rarity]), subtype, nature]) if (mark) classList.add(mark)
  showCardPicture(card, cardimage, nature)
  if (tavrik && !classList.contains('button')) node.name.style.display = 'none'
  if (color) card.style.color = color
  if (textShadow) card.style.textShadow = textShadow
  if (opacity) node.info.style.opacity = node.name.style.opacity = String(opacity)
  showCardTexts(card, kind)
  showCardRange(card, kind)
}

/** Maximum number of card faces that are drawn in one animation frame. */
const MAX_FACES_PER_FRAME = 24

const drawFaces = (): void => {
  const cards = [...undrawnFaces.keys()].sort((a, b) => Number(b.isConnected) - Number(a.isConnected))
  for (const card of cards.slice(0, MAX_FACES_PER_FRAME)) void card.node
  if (undrawnFaces.size) drawInNextFrame(drawFaces)
}

/** Draws the face of a card soon: in one of the next frames, or when `card.node` is read. */
export const showFace = (card: Card, nature?: string | null): void => {
  undrawnFaces.set(card, nature)
  drawInNextFrame(drawFaces)
}

/** Called after a card was copied. If the card has no face yet, the copy draws its own. */
export const copyFace = (card: Card, copy: Card): void => {
  if (undrawnFaces.has(card)) showFace(copy, undrawnFaces.get(card))
}

export const showsPicture = ({ node, classList }: Card): boolean => !!node && LARGE_PICTURE_CLASSES.some((name) => classList.contains(name))

const findFacePart = (card: Card, name: string): HTMLDivElement => card.querySelector(':scope > .' + name)!

/** Returns the parts of a copied card's face, if the original card had any. */
const findCopiedParts = (copy: Card): Record<string, HTMLDivElement> | undefined =>
  findFacePart(copy, 'image') ? Object.fromEntries(FACE_PARTS.map((name) => [name, findFacePart(copy, name)])) : undefined

/** The property `node` of a card. Reading it draws the face of the card. */
const lazyFaceParts: PropertyDescriptor & ThisType<Card> = {
  configurable: true,
  get() {
    const parts = (this._parts ??= findCopiedParts(this) ?? addFaceParts(this))
    const nature = undrawnFaces.get(this)
    if (undrawnFaces.delete(this)) drawFace(this, nature)
    return parts
  },
  set(parts: Record<string, HTMLDivElement>) {
    this._parts = parts
  },
}
Object.defineProperty(lib.element.card, 'node', lazyFaceParts)

/** The prototype of copied cards. */
export const cardCopyPrototype: object = Object.create(HTMLDivElement.prototype, { node: lazyFaceParts })
