/** The history bar at the edge of the window: small pictures of used cards and skills, and of deaths. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { getCachedSize } from '../screen/sizes.ts'
import { drawInNextFrame } from '../../base/redraw.ts'

declare global {
  interface HistoryEntry extends HTMLDivElement {
    logvid: string
    /** The log lines about the entry's action, shown in its info panel. */
    added: (string | Node)[]
    node: Record<string, HTMLDivElement>
    skill?: string
    /** The entry is a death, caused by `source`. */
    dead?: boolean
    player?: Player
    source?: Player
    cards?: Card[]
    /** Set to 'wuxie' for nullifications, because consecutive nullifications share an entry. */
    type?: string
    players?: Player[]
    /** The seats that the action targeted, or the card that was nullified. */
    targets?: any
  }
}

type CardUse = [card: CardLike, cards?: Card[]]

const ENTRY_HEIGHT_PX = 42
const MIN_GAP_PX = 8

/** Makes an entry's info panel open on touch, on hover or on a click. */
const addInfoListeners = (entry: HistoryEntry): void => {
  const { touchscreen, pop_logv } = lib.config
  if (touchscreen) entry.addEventListener('touchstart', (event) => void ui.click.intro.call(entry, event))
  else {
    entry.addEventListener(pop_logv ? 'mousemove' : 'click', ui.click.logv)
    entry.addEventListener('mouseleave', ui.click.logvleave)
  }
}

/** Positions all entries with the newest on top, and removes those that no longer fit. */
const arrangeEntries = (): void => {
  const height = getCachedSize(ui.historybar, arrangeEntries)?.height
  if (!height) return
  const room = Math.round((height - MIN_GAP_PX) / (ENTRY_HEIGHT_PX + MIN_GAP_PX))
  const gap = (height - ENTRY_HEIGHT_PX * room) / (room + 1)
  Array.from(ui.historybar.children as unknown as HistoryEntry[]).forEach((entry, i) => {
    if (entry.classList.contains('removing')) return
    entry.style.transform = `translateY(${i < room ? gap + i * (ENTRY_HEIGHT_PX + gap) - 4 : height}px)`
    if (i >= room) entry.delete()
  })
}

/** Returns a revealed portrait of a seat. */
const findRevealedPortrait = (seat: Player): string | undefined => {
  const { avatar, avatar2 } = seat.node
  const shown = !seat.isUnseen(0) ? avatar : seat.isUnseen(1) === false ? avatar2 : undefined
  return shown?.style.backgroundImage
}

const addRoundPortrait = (entry: HistoryEntry, seat: Player, className: string): boolean => {
  const picture = findRevealedPortrait(seat)
  if (!picture && get.mode() !== 'guozhan') return false
  const node = ui.create.div('.avatar.' + className, entry)
  if (picture) node.style.backgroundImage = picture
  else node.textContent = get.translation(seat)[0]
  return true
}

const fillSkill = (entry: HistoryEntry, seat: Player, skill: string): boolean => {
  const picture = findRevealedPortrait(seat)
  if (!picture) return false
  entry.skill = skill
  entry.node.avatar = ui.create.div('.avatar', entry, { backgroundImage: picture })
  const text = ui.create.div('.text', entry, lib.translate[skill + '_ab'] ?? lib.translate[skill].slice(0, 2))
  text.dataset.nature = 'water'
  entry.node.text = text
  return true
}

const fillDeath = (entry: HistoryEntry, seat: Player, killer?: Player): boolean => {
  const picture = findRevealedPortrait(seat)
  if (!picture) return false
  Object.assign(entry, { dead: true, player: seat })
  entry.classList.add('dead')
  entry.node.avatar = ui.create.div('.avatar', entry, { backgroundImage: picture })
  if (!killer || killer === seat) return true
  entry.source = killer
  return addRoundPortrait(entry, killer, 'user')
}

const createCardFace = ({ suit, number, name, nature }: CardLike): Card =>
  ui.create.card(null, 'noclick', true).init([suit, number, name, nature] as PileRow)

const fillCardUse = (entry: HistoryEntry, seat: Player, [card, cards = []]: CardUse, targets: any): boolean => {
  entry.cards = cards.length ? cards.slice() : [createCardFace(card)]
  if (card.name === 'wuxie') Object.assign(entry, { type: 'wuxie', players: [seat] })
  const face = get.itemtype(card) === 'card' ? (card as Card).copy(false) : createCardFace(card)
  entry.node.avatar = entry.appendChild(face as unknown as HTMLDivElement)
  const [target] = get.itemtype(targets) === 'players' && targets.length === 1 ? (targets as Player[]) : []
  if (target && target !== seat) addRoundPortrait(entry, target, 'target')
  return addRoundPortrait(entry, seat, 'user')
}

/** Merges consecutive nullifications into one entry. */
const mergeIntoLast = (seat: Player, [card, cards = []]: CardUse): boolean => {
  const last = ui.historybar.firstChild as HistoryEntry | null
  if (card.name !== 'wuxie' || last?.type !== 'wuxie') return false
  last.players!.push(seat)
  last.cards!.push(...(cards.length ? cards : [createCardFace(card)]))
  return true
}

const fillEntry = (entry: HistoryEntry, seat: Player, what: string | CardUse, targets: any): boolean => {
  if (what === 'die') return fillDeath(entry, seat, targets)
  return typeof what === 'string' ? fillSkill(entry, seat, what) : fillCardUse(entry, seat, what, targets)
}

/** Adds an entry at the top of the bar. Returns undefined if there is nothing to show. */
const addEntry = (seat: Player, what: any, targets: any, id: string): HistoryEntry | undefined => {
  if (Array.isArray(what) && mergeIntoLast(seat, what as CardUse)) return undefined
  const entry = Object.assign(ui.create.div('.entry'), { logvid: id, added: [], node: {} }) as HistoryEntry
  if (!fillEntry(entry, seat, what, targets)) return undefined
  if (what !== 'die') entry.targets = Array.isArray(targets) && targets.length === 1 && targets[0] === seat ? [] : targets
  addInfoListeners(entry)
  ui.historybar.prepend(entry)
  arrangeEntries()
  return entry
}

/** Maximum number of missed entries to add later. In most windows, the history bar has no room for more. */
const MAX_MISSED_ENTRIES = 20
/** History entries from the time when the page was hidden or the history bar was switched off. */
const missedEntries: { call: Parameters<typeof addEntry>; logvid: string; added: HistoryEntry['added'] }[] = []

const isHistoryShown = (): boolean => ['left', 'right'].includes(lib.config.show_history)

export const addMissedEntries = (): void => {
  for (const { call, added } of missedEntries.splice(0)) addEntry(...call)?.added.push(...added)
}

const historyFunctions = {
  /**
   * Adds an entry to the history bar. `what` is the id of a skill, a used card, or "die".
   * If `seat` is the id of an existing entry, adds the text `what` to that entry instead.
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
      for (const entry of [...(ui.historybar.children as unknown as HistoryEntry[]), ...missedEntries])
        if (entry.logvid === seat) entry.added.push(what)
      return undefined
    }
    if (typeof what === 'string' && what !== 'die' && ((lib.skill[what]?.logv === false && !forced) || !lib.translate[what]))
      return undefined
    if (shouldAnimate() && isHistoryShown()) {
      addMissedEntries()
      const entry = addEntry(seat, what, targets, id)
      if (entry && !game.online) event.logvid = id
      return entry
    }
    if (!game.online) event.logvid = id
    missedEntries.push({ call: [seat, what, targets, id], logvid: id, added: [] })
    if (missedEntries.length > MAX_MISSED_ENTRIES) missedEntries.shift()
    if (isHistoryShown()) drawInNextFrame(addMissedEntries)
    return undefined
  },
  /** Shows the history bar if it is switched on. Also shows the pause button, unless `pause` is false. */
  showHistory(pause?: boolean): void {
    const { show_history } = lib.config
    if (show_history === 'left' || show_history === 'right') ui.window.classList.add(show_history + 'bar')
    if (pause !== false) ui.pause.show()
  },
}
define(game, historyFunctions)

declare global {
  interface Game extends Of<typeof historyFunctions> {}
}
