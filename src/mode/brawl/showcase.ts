/** The animation below the rules of an entry. Its seats and cards are not part of a game. */

declare global {
  interface Showcase extends HTMLDivElement {
    /** The id of the entry that the animation belongs to. */
    link: string
    showcaseinterval?: ReturnType<typeof setInterval>
    _showcased?: boolean
  }
}

const REMOVAL_DELAY_MS = 500

export const stopShowcase = (area: Showcase): void => {
  clearInterval(area.showcaseinterval)
  delete area.showcaseinterval
}

/** Repeats `step` every `pause` milliseconds, until `stopShowcase` is called. */
export const repeatStep = (area: Showcase, pause: number, step: () => void): void => {
  area.showcaseinterval = setInterval(step, pause)
}

export const showPortrait = ({ node }: Player, id: string, second = false): void => {
  const name = node[second ? 'name2' : 'name']
  node[second ? 'avatar2' : 'avatar'].setBackground(id, 'character').show()
  if (!lib.character[id]) return
  name.innerHTML = get.slimName(id)
  name.dataset.nature = get.groupnature(lib.character[id][1])
}

export const createTile = (id: string): Player => {
  const seat = ui.create.player(null, true)
  seat.classList.add('fullskin')
  showPortrait(seat, id)
  return seat
}

/** Creates a card that is not part of a game. Without a name, it is face down. */
export const createDisplayCard = (name?: string, suit?: string, number?: number | string): Card => {
  const card = ui.create.card(null, 'noclick', true)
  // The class `button` prevents `init` from adding the card's skills to the game.
  card.classList.add('button', 'noclick')
  return name ? card.init([suit, number, name]) : card
}

/** Returns the characters whose packs are enabled. */
export const filterEnabled = (ids: string[]): string[] => ids.filter((id) => lib.character[id])

export const setCssVariables = (node: Div, variables: Record<string, string | number>): void => {
  for (const [name, value] of Object.entries(variables)) node.style.setProperty('--' + name, String(value))
}

/** Puts a node at a random position, slightly rotated. */
export const scatterNode = (area: Showcase, node: Div): void => {
  node.classList.add('scattered')
  setCssVariables(node, { across: Math.random(), down: Math.random(), turn: get.rand(-20, 20) + 'deg' })
  area.append(node as Node)
}

/** Adds a node every second. If there are more than `max`, only the newest `kept` stay. */
export const scatterRepeatedly = (area: Showcase, next: () => Div | undefined, max: number, kept: number): void => {
  const listVisibleNodes = (): HTMLDivElement[] => [...area.querySelectorAll<HTMLDivElement>(':scope > :not(.removing)')]
  const scatterNext = (): void => {
    const node = next()
    if (node) scatterNode(area, node)
    if (listVisibleNodes().length > max)
      setTimeout(() => {
        for (const old of listVisibleNodes().slice(0, -kept)) old.delete()
      }, REMOVAL_DELAY_MS)
  }
  if (!area._showcased) for (let i = 0; i < kept; i++) scatterNext()
  repeatStep(area, 1000, scatterNext)
}

/** Moves a card between two points, in pixels from the middle of the top edge. */
export const flyCard = (area: Showcase, card: Card, [x0, y0]: number[], [x1, y1]: number[], time: number): void => {
  card.classList.add('flying')
  setCssVariables(card, { from: `${x0}px ${y0}px`, to: `${x1}px ${y1}px` })
  area.append(card)
  setTimeout(() => (card as Div as HTMLDivElement).delete(), time)
}
