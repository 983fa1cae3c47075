/** The history bar: uses of cards and skills, and deaths, as small pictures at the edge of the window. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { cachedSize } from '../screen/sizes.ts'
import { inNextFrame } from '../../base/redraw.ts'

declare global {
  interface HistoryEntry extends HTMLDivElement {
    logvid: string
    /** What is told about it: the lines of the log that belong to the same action. */
    added: (string | Node)[]
    node: Record<string, HTMLDivElement>
    skill?: string
    /** A death, and who brought it about. */
    dead?: boolean
    player?: Player
    source?: Player
    cards?: Card[]
    /** Nullifications in a row are one entry. */
    type?: string
    players?: Player[]
    /** Seats, or the card that was nullified. */
    targets?: any
  }
}

type CardUse = [card: CardLike, cards?: Card[]]

const SIZE = 42
const LEAST_GAP = 8

/** Entries tell more on a touch, or while the mouse is on them. */
const listen = (entry: HistoryEntry): void => {
  const { touchscreen, pop_logv } = lib.config
  if (touchscreen) entry.addEventListener('touchstart', (event) => void ui.click.intro.call(entry, event))
  else {
    entry.addEventListener(pop_logv ? 'mousemove' : 'click', ui.click.logv)
    entry.addEventListener('mouseleave', ui.click.logvleave)
  }
}

/** Gives every entry its place, the newest on top; those that no longer fit leave at the bottom. */
const arrange = (): void => {
  const height = cachedSize(ui.historybar, arrange)?.height
  if (!height) return
  const room = Math.round((height - LEAST_GAP) / (SIZE + LEAST_GAP))
  const gap = (height - SIZE * room) / (room + 1)
  Array.from(ui.historybar.children as unknown as HistoryEntry[]).forEach((entry, i) => {
    if (entry.classList.contains('removing')) return
    entry.style.transform = `translateY(${i < room ? gap + i * (SIZE + gap) - 4 : height}px)`
    if (i >= room) entry.delete()
  })
}

/** The portrait of a seat that everybody may see. */
const portraitOf = (seat: Player): string | undefined => {
  const { avatar, avatar2 } = seat.node
  const shown = !seat.isUnseen(0) ? avatar : seat.isUnseen(1) === false ? avatar2 : undefined
  return shown?.style.backgroundImage
}

/** A round picture of a seat on an entry; in kingdom war, where both characters may be hidden, the first glyph of its name. */
const badge = (entry: HistoryEntry, seat: Player, className: string): boolean => {
  const picture = portraitOf(seat)
  if (!picture && get.mode() !== 'guozhan') return false
  const node = ui.create.div('.avatar.' + className, entry)
  if (picture) node.style.backgroundImage = picture
  else node.textContent = get.translation(seat)[0]
  return true
}

const fillSkill = (entry: HistoryEntry, seat: Player, skill: string): boolean => {
  const picture = portraitOf(seat)
  if (!picture) return false
  entry.skill = skill
  entry.node.avatar = ui.create.div('.avatar', entry, { backgroundImage: picture })
  const text = ui.create.div('.text', entry, lib.translate[skill + '_ab'] ?? lib.translate[skill].slice(0, 2))
  text.dataset.nature = 'water'
  entry.node.text = text
  return true
}

const fillDeath = (entry: HistoryEntry, seat: Player, killer?: Player): boolean => {
  const picture = portraitOf(seat)
  if (!picture) return false
  Object.assign(entry, { dead: true, player: seat })
  entry.classList.add('dead')
  entry.node.avatar = ui.create.div('.avatar', entry, { backgroundImage: picture })
  if (!killer || killer === seat) return true
  entry.source = killer
  return badge(entry, killer, 'user')
}

const faceOf = ({ suit, number, name, nature }: CardLike): Card =>
  ui.create.card(null, 'noclick', true).init([suit, number, name, nature] as PileRow)

const fillUse = (entry: HistoryEntry, seat: Player, [card, cards = []]: CardUse, targets: any): boolean => {
  entry.cards = cards.length ? cards.slice() : [faceOf(card)]
  if (card.name === 'wuxie') Object.assign(entry, { type: 'wuxie', players: [seat] })
  const face = get.itemtype(card) === 'card' ? (card as Card).copy(false) : faceOf(card)
  entry.node.avatar = entry.appendChild(face as unknown as HTMLDivElement)
  const [target] = get.itemtype(targets) === 'players' && targets.length === 1 ? (targets as Player[]) : []
  if (target && target !== seat) badge(entry, target, 'target')
  return badge(entry, seat, 'user')
}

/** Nullifications that follow each other share one entry. */
const joinsLast = (seat: Player, [card, cards = []]: CardUse): boolean => {
  const last = ui.historybar.firstChild as HistoryEntry | null
  if (card.name !== 'wuxie' || last?.type !== 'wuxie') return false
  last.players!.push(seat)
  last.cards!.push(...(cards.length ? cards : [faceOf(card)]))
  return true
}

const fill = (entry: HistoryEntry, seat: Player, what: string | CardUse, targets: any): boolean => {
  if (what === 'die') return fillDeath(entry, seat, targets)
  return typeof what === 'string' ? fillSkill(entry, seat, what) : fillUse(entry, seat, what, targets)
}

/** Puts an entry on top of the bar; nothing for one that shows nobody. */
const tell = (seat: Player, what: any, targets: any, id: string): HistoryEntry | undefined => {
  if (Array.isArray(what) && joinsLast(seat, what as CardUse)) return undefined
  const entry = Object.assign(ui.create.div('.entry'), { logvid: id, added: [], node: {} }) as HistoryEntry
  if (!fill(entry, seat, what, targets)) return undefined
  if (what !== 'die') entry.targets = Array.isArray(targets) && targets.length === 1 && targets[0] === seat ? [] : targets
  listen(entry)
  ui.historybar.prepend(entry)
  arrange()
  return entry
}

/** More than the bar can show. */
const MAX_MISSED = 20
/** What happened while nobody looked, or the bar was off. */
const missed: { call: Parameters<typeof tell>; logvid: string; added: HistoryEntry['added'] }[] = []

const isOn = (): boolean => ['left', 'right'].includes(lib.config.show_history)

export const catchUp = (): void => {
  for (const { call, added } of missed.splice(0)) tell(...call)?.added.push(...added)
}

const history = {
  /**
   * Tells of a skill's id, of "die" with the killer, or of a card with the cards that it was made of.
   * With an entry's id in place of the seat, a text joins that entry.
   */
  logv(
    seat?: Player | string,
    what?: any,
    targets?: any,
    event: GameEvent = _status.event,
    forced?: boolean,
    id?: string,
  ): HistoryEntry | undefined {
    seat ??= _status.event.getParent().logvid
    if (!seat) return undefined
    id ??= get.id()
    game.broadcast((...entry: any[]) => game.logv(...entry), seat, what, targets, undefined, forced, id)
    if (typeof seat === 'string') {
      for (const entry of [...(ui.historybar.children as unknown as HistoryEntry[]), ...missed])
        if (entry.logvid === seat) entry.added.push(what)
      return undefined
    }
    if (typeof what === 'string' && what !== 'die' && ((lib.skill[what]?.logv === false && !forced) || !lib.translate[what]))
      return undefined
    if (shouldAnimate() && isOn()) {
      catchUp()
      const entry = tell(seat, what, targets, id)
      if (entry && !game.online) event.logvid = id
      return entry
    }
    if (!game.online) event.logvid = id
    missed.push({ call: [seat, what, targets, id], logvid: id, added: [] })
    if (missed.length > MAX_MISSED) missed.shift()
    if (isOn()) inNextFrame(catchUp)
    return undefined
  },
  /** Shows the bar at the edge that the player wants, and the pause button unless `pause` is false. */
  showHistory(pause?: boolean): void {
    const { show_history } = lib.config
    if (show_history === 'left' || show_history === 'right') ui.window.classList.add(show_history + 'bar')
    if (pause !== false) ui.pause.show()
  },
}
define(game, history)

declare global {
  interface Game extends Of<typeof history> {}
}
