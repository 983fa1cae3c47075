/** While a seat's role is hidden, the local player can note a guess on its role badge. Other players do not see the guess. */
import { define } from '../../base/define.ts'

declare global {
  interface Seat {
    /** The kingdoms that the local player still considers possible. */
    _guozhanguess?: string[]
    /** Everybody knows the role of this seat. */
    forceShown?: boolean
  }
  interface Game {
    /** Returns the roles that the local player can guess for a seat, each with the glyph for its badge. */
    getIdentityList?(player: Player): Record<string, string> | void
    /** Replaces the glyphs with longer labels. */
    getIdentityList2?(list: Record<string, string>): void
  }
}

/** `key` is the role or kingdom that sets the badge's colour. */
type GuessEntry = HTMLDivElement & { link: [badge: HTMLElement, glyph: string, key: string] }

const KINGDOMS = { wei: '魏', shu: '蜀', wu: '吴', qun: '群' }
const KINGDOM_COLOURS: Record<string, string> = { wei: '#8fc3ec', shu: '#c8402f', wu: '#4b9a4a', qun: '#e0bd45' }

const setBadgeGlyph = (badge: HTMLElement, glyph: string, key: string): void => {
  badge.firstChild!.textContent = glyph
  badge.dataset.color = key
}

const showNextGuess = (badge: HTMLElement, list: Record<string, string>): void => {
  const guesses = Object.entries(list)
  const currentIndex = guesses.findIndex(([, glyph]) => glyph === badge.firstChild!.textContent)
  if (currentIndex < 0) return
  const [key, glyph] = guesses[(currentIndex + 1) % guesses.length]
  setBadgeGlyph(badge, glyph, key)
}

/** Fills the badge's panel with the guesses. In the `guozhan` mode, players can keep several guesses, so the panel stays open. */
const fillGuessPanel = (dialog: Dialog, badge: HTMLElement, list: Record<string, string>): void => {
  const { _guozhanguess } = badge.parentNode as Player
  const several = get.mode() === 'guozhan'
  const glyphs: Record<string, string> = several ? KINGDOMS : list
  const labels = { ...glyphs }
  game.getIdentityList2?.(labels)
  dialog.classList.add('guesses')
  dialog[several ? 'clickintro' : 'touchclose'] = true
  for (const [key, glyph] of Object.entries(glyphs)) {
    const entry = ui.create.div('.guessidentity.menubutton.large', labels[key], dialog.content) as GuessEntry
    entry.link = [badge, glyph, key]
    if (several && _guozhanguess && !_guozhanguess.includes(key)) entry.classList.add('transparent')
    entry.listen(several ? ui.click.identitycircle : () => setBadgeGlyph(...entry.link))
  }
}

/** Returns the roles that the local player can note on a badge, or nothing if the role is known. */
export const listGuesses = (badge: Element): Record<string, string> | void => {
  const seat = badge.parentNode as Player
  if (!_status.video && !seat.forceShown) return game.getIdentityList?.(seat)
}

const clickHandlers = {
  identity(this: HTMLElement & Moves): void {
    const list = listGuesses(this)
    // If the role is known, let the seat handle the press.
    if (_status.dragged || !list) return
    _status.clicked = true
    if (lib.config.mark_identity_style === 'click') return showNextGuess(this, list)
    this._customintro = (dialog: Dialog) => fillGuessPanel(dialog, this, list)
    const { right, top } = get.area(this.parentNode as Player)
    ui.click.touchpop()
    ui.click.intro.call(this, { clientX: right, clientY: top })
  },
  /** Toggles a kingdom in the guess. */
  identitycircle(this: GuessEntry): void {
    this.classList.toggle('transparent')
    const entries = Array.from(this.parentElement!.children as HTMLCollectionOf<GuessEntry>)
    const possible = entries.filter(({ link, classList }) => link && !classList.contains('transparent')).map(({ link }) => link)
    const [badge] = this.link
    ;(badge.parentNode as Player)._guozhanguess = possible.map(([, , key]) => key)
    if (possible.length === 1) return setBadgeGlyph(...possible[0])
    setBadgeGlyph(badge, '', '')
    ui.create.identitycircle(
      possible.map(([, , key]) => key),
      badge.firstChild as Element,
    )
  },
}

const createMethods = {
  /** Draws a pie chart of the kingdoms that are still possible. */
  identitycircle(kingdoms: string[], position: Element): void {
    const slice = 100 / kingdoms.length
    const slices = kingdoms.map((kingdom, i) => `${KINGDOM_COLOURS[kingdom]} ${slice * i}% ${slice * (i + 1)}%`)
    const circle = ui.create.div('.identitycircle', position)
    if (slices.length) circle.style.background = `conic-gradient(${slices})`
  },
}

const methods = {
  /** Closes the guess panel if it is open on this seat, because the role is now known. */
  closeGuesses(this: Player): void {
    // Without `_customintro`, the guess panel was never opened on this seat.
    if (!this.node.identity._customintro) return
    const panel = Array.from(ui.window.children).find(({ classList }) => classList.contains('guesses')) as Dialog | undefined
    const entry = panel?.querySelector<HTMLElement & { link: HTMLElement[] }>('.guessidentity')
    if (entry?.link[0] === this.node.identity) panel!._close()
  },
}
define(lib.element.player, methods)
define(ui.click, clickHandlers)
define(ui.create, createMethods)

declare global {
  interface Player extends Of<typeof methods> {}
  interface Click extends Of<typeof clickHandlers> {}
  interface Create extends Of<typeof createMethods> {}
}
