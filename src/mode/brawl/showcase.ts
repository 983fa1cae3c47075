/** What moves below the rules of an entry. Its seats and cards only look like those of a game: making them changes nothing. */
declare global {
  interface Showcase extends HTMLDivElement {
    /** The id of its entry. */
    link: string
    showcaseinterval?: ReturnType<typeof setInterval>
    _showcased?: boolean
  }
}

const LINGER = 500

export const stopShowcase = (area: Showcase): void => {
  clearInterval(area.showcaseinterval)
  delete area.showcaseinterval
}

/** Until the page is left. */
export const repeat = (area: Showcase, pause: number, step: () => void): void => {
  area.showcaseinterval = setInterval(step, pause)
}

export const showPortrait = ({ node }: Player, id: string, second = false): void => {
  const name = node[second ? 'name2' : 'name']
  node[second ? 'avatar2' : 'avatar'].setBackground(id, 'character').show()
  if (!lib.character[id]) return
  name.innerHTML = get.slimName(id)
  name.dataset.nature = get.groupnature(lib.character[id][1])
}

export const tile = (id: string): Player => {
  const seat = ui.create.player(null, true)
  seat.classList.add('fullskin')
  showPortrait(seat, id)
  return seat
}

/** As a button, a card brings none of its skills into the game. Without a name it shows its back. */
export const face = (name?: string, suit?: string, number?: number | string): Card => {
  const card = ui.create.card(null, 'noclick', true)
  card.classList.add('button', 'noclick')
  return name ? card.init([suit, number, name]) : card
}

/** Characters of packs that are switched off stay out of the picture. */
export const known = (ids: string[]): string[] => ids.filter((id) => lib.character[id])

export const setVariables = (node: Div, variables: Record<string, string | number>): void => {
  for (const [name, value] of Object.entries(variables)) node.style.setProperty('--' + name, String(value))
}

/** Lays it somewhere, a little turned. */
export const scatter = (area: Showcase, node: Div): void => {
  node.classList.add('scattered')
  setVariables(node, { across: Math.random(), down: Math.random(), turn: get.rand(-20, 20) + 'deg' })
  area.append(node as Node)
}

/** One more every second. With more than `most`, the oldest go until `kept` are left. */
export const keepScattering = (area: Showcase, next: () => Div | undefined, most: number, kept: number): void => {
  const lying = (): HTMLDivElement[] => [...area.querySelectorAll<HTMLDivElement>(':scope > :not(.removing)')]
  const step = (): void => {
    const node = next()
    if (node) scatter(area, node)
    if (lying().length > most)
      setTimeout(() => {
        for (const old of lying().slice(0, -kept)) old.delete()
      }, LINGER)
  }
  if (!area._showcased) for (let i = 0; i < kept; i++) step()
  repeat(area, 1000, step)
}

/** Lets a card fly between two points, in pixels from the middle of the top. */
export const fly = (area: Showcase, card: Card, [x0, y0]: number[], [x1, y1]: number[], time: number): void => {
  card.classList.add('flying')
  setVariables(card, { from: `${x0}px ${y0}px`, to: `${x1}px ${y1}px` })
  area.append(card)
  setTimeout(() => (card as Div as HTMLDivElement).delete(), time)
}
