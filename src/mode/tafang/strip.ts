/** A row of tall cards: maps in tower defence, and scenes in the story. A press opens a card, which turns over to show its back. */

declare global {
  interface SceneCard extends HTMLDivElement {
    /** The card is turning and ignores presses. */
    turning?: boolean
    /** Adds the content of the card's back when the card turns over. */
    fillBack(back: HTMLDivElement, wasNew: boolean): void
  }
  interface Click {
    scene(this: SceneCard): void
    scene2(card: SceneCard, forced?: boolean): void
  }
  interface Status {
    /** Set during a conversation, when cards cannot be turned. If it is a function, the next press calls it. */
    lockScene?: boolean | (() => void)
  }
}

const TURN_DURATION_MS = 700

const lockWhileTurning = (card: SceneCard): void => {
  card.turning = true
  setTimeout(() => (card.turning = false), TURN_DURATION_MS)
}

function openCard(this: SceneCard): void {
  const { classList, parentElement: strip } = this
  if (_status.lockScene || this.turning || classList.contains('unselectable')) return
  _status.clicked = true
  if (classList.contains('flipped')) return
  closeOpenCard(strip!, true)
  const back = this.lastElementChild as HTMLDivElement
  const wasNew = classList.contains('glow3')
  classList.remove('glow3')
  classList.add('flipped')
  strip!.classList.add('lockscroll')
  strip!.scrollTo({ left: this.offsetLeft + (this.offsetWidth - strip!.clientWidth) / 2, behavior: 'smooth' })
  lockWhileTurning(this)
  back.replaceChildren()
  this.fillBack(back, wasNew)
}

const closeCard = (card: SceneCard, forced?: boolean): void => {
  if (_status.lockScene || (card.turning && !forced)) return
  lockWhileTurning(card)
  card.classList.remove('flipped')
  card.parentElement!.classList.remove('lockscroll')
}

export const closeOpenCard = (strip: Element, forced?: boolean): void => {
  const card = strip.querySelector<SceneCard>('.flipped')
  if (card) closeCard(card, forced)
}

export const buildStrip = (): HTMLDivElement => {
  Object.assign(ui.click, { scene: openCard, scene2: closeCard })
  const strip = Object.assign(lib.setScroll(ui.create.div('.storyscene')), { _scrollspeed: 30, _scrollnum: 10 })
  strip.addEventListener('wheel', (event) => {
    if (lib.config.mousewheel && !lib.config.touchscreen && !strip.classList.contains('lockscroll')) ui.click.mousewheel.call(strip, event)
  })
  return strip
}

export const showSceneName = (card: SceneCard, name: string, enabled: boolean): void => {
  const label = card.querySelector<HTMLElement>('.name')!
  label.textContent = enabled ? name : '未开启'
  label.dataset.nature = enabled ? 'soilm' : ''
  card.classList.toggle('unselectable', !enabled)
}

interface Scene extends Pick<SceneCard, 'fillBack'> {
  name: string
  enabled: boolean
  isNew: boolean
  picture?: string
}

export const addScene = (strip: HTMLElement, { name, enabled, isNew, picture, fillBack }: Scene): SceneCard => {
  const card: SceneCard = Object.assign(ui.create.div('.scene', strip, openCard), { fillBack })
  const front = ui.create.div('.front', card)
  if (picture) front.setBackgroundImage(picture)
  ui.create.div('.name', front)
  lib.setScroll(ui.create.div('.back', card))
  card.classList.toggle('glow3', enabled && isNew)
  showSceneName(card, name, enabled)
  return card
}
