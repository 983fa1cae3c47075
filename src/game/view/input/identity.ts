/** The role badge of a seat takes the person's own guess while the role is hidden: a private note that nobody else sees. */
import { define } from '../../base/define.ts'

declare global {
  interface Seat {
    /** The kingdoms that the person still thinks possible. */
    _guozhanguess?: string[]
    /** Everybody knows the role of this seat. */
    forceShown?: boolean
  }
  interface Game {
    /** The guesses that the person may note on a seat, each with its glyph, and longer words for them. */
    getIdentityList?(player: Player): Record<string, string> | void
    getIdentityList2?(list: Record<string, string>): void
  }
}

/** The badge, the glyph that it takes, and the role or kingdom that gives it its colour. */
type Entry = HTMLDivElement & { link: [badge: HTMLElement, glyph: string, key: string] }

const KINGDOMS = { wei: '魏', shu: '蜀', wu: '吴', qun: '群' }
const COLOURS: Record<string, string> = { wei: '#8fc3ec', shu: '#c8402f', wu: '#4b9a4a', qun: '#e0bd45' }

const write = (badge: HTMLElement, glyph: string, key: string): void => {
  badge.firstChild!.textContent = glyph
  badge.dataset.color = key
}

/** Shows the guess that follows the present one. */
const step = (badge: HTMLElement, list: Record<string, string>): void => {
  const guesses = Object.entries(list)
  const now = guesses.findIndex(([, glyph]) => glyph === badge.firstChild!.textContent)
  if (now < 0) return
  const [key, glyph] = guesses[(now + 1) % guesses.length]
  write(badge, glyph, key)
}

/** Puts the guesses into the badge's panel. In kingdom war several may be left, and the panel stays open. */
const fillMenu = (dialog: Dialog, badge: HTMLElement, list: Record<string, string>): void => {
  const { _guozhanguess } = badge.parentNode as Player
  const several = get.mode() === 'guozhan'
  const glyphs: Record<string, string> = several ? KINGDOMS : list
  const labels = { ...glyphs }
  game.getIdentityList2?.(labels)
  dialog.classList.add('guesses')
  dialog[several ? 'clickintro' : 'touchclose'] = true
  for (const [key, glyph] of Object.entries(glyphs)) {
    const entry = ui.create.div('.guessidentity.menubutton.large', labels[key], dialog.content) as Entry
    entry.link = [badge, glyph, key]
    if (several && _guozhanguess && !_guozhanguess.includes(key)) entry.classList.add('transparent')
    entry.listen(several ? ui.click.identitycircle : () => write(...entry.link))
  }
}

const click = {
  identity(this: HTMLElement & Moves): void {
    if (_status.dragged) return
    _status.clicked = true
    const seat = this.parentNode as Player
    const list = !_status.video && !seat.forceShown && game.getIdentityList?.(seat)
    if (!list) return
    if (lib.config.mark_identity_style === 'click') return step(this, list)
    this._customintro = (dialog: Dialog) => fillMenu(dialog, this, list)
    const { right, top } = get.area(seat)
    ui.click.touchpop()
    ui.click.intro.call(this, { clientX: right, clientY: top })
  },
  /** Takes a kingdom out of the guess, or back into it. */
  identitycircle(this: Entry): void {
    this.classList.toggle('transparent')
    const entries = Array.from(this.parentElement!.children as HTMLCollectionOf<Entry>)
    const left = entries.filter(({ link, classList }) => link && !classList.contains('transparent')).map(({ link }) => link)
    const [badge] = this.link
    ;(badge.parentNode as Player)._guozhanguess = left.map(([, , key]) => key)
    if (left.length === 1) return write(...left[0])
    write(badge, '', '')
    ui.create.identitycircle(
      left.map(([, , key]) => key),
      badge.firstChild as Element,
    )
  },
}

const create = {
  /** A pie of the kingdoms that are still possible. */
  identitycircle(kingdoms: string[], position: Element): void {
    const slice = 100 / kingdoms.length
    const slices = kingdoms.map((kingdom, i) => `${COLOURS[kingdom]} ${slice * i}% ${slice * (i + 1)}%`)
    const circle = ui.create.div('.identitycircle', position)
    if (slices.length) circle.style.background = `conic-gradient(${slices})`
  },
}

const methods = {
  /** Nothing is left to guess: a list of guesses that is open on this seat closes. */
  closeGuesses(this: Player): void {
    // It was never opened.
    if (!this.node.identity._customintro) return
    const panel = Array.from(ui.window.children).find(({ classList }) => classList.contains('guesses')) as Dialog | undefined
    const entry = panel?.querySelector<HTMLElement & { link: HTMLElement[] }>('.guessidentity')
    if (entry?.link[0] === this.node.identity) panel!._close()
  },
}
define(lib.element.player, methods)
define(ui.click, click)
define(ui.create, create)

declare global {
  interface Player extends Of<typeof methods> {}
  interface Click extends Of<typeof click> {}
  interface Create extends Of<typeof create> {}
}
