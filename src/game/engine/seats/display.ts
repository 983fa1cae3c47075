/** Updates what a seat shows: hit points, number of hand cards, armour and marks. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { drawInNextFrame } from '../../base/redraw.ts'
import { LAYOUTS } from '../queries/layouts.ts'

/** Returns how the hit points are shown: as pips, as text on one line, or as text on three lines. */
const getHpStyle = ({ maxHp, classList, dataset }: Player): 'pips' | 'text' | 'textstyle' => {
  const { layout } = game
  if (maxHp === Infinity) return 'text'
  if (layout === 'default') return maxHp > 14 ? 'text' : 'pips'
  if (maxHp <= 5) return 'pips'
  const own = dataset.position === '0' && !!LAYOUTS[layout].corner
  return maxHp > (classList.contains('minskin') ? 5 : own ? 7 : 9) ? 'textstyle' : 'pips'
}

/** The hit points that each seat shows now. They are only rendered again after a change. */
const displayedHp = new WeakMap<HTMLElement, string>()

const renderHp = (player: Player): void => {
  const { hp, maxHp } = player
  const { hp: node } = player.node
  const form = getHpStyle(player)
  const wanted = `${hp}/${maxHp} ${form} ${game.layout}`
  if (displayedHp.get(node) === wanted && node.firstChild) return
  displayedHp.set(node, wanted)
  const written = node.classList.contains('text') || node.classList.contains('textstyle')
  node.classList.toggle('text', form === 'text')
  node.classList.toggle('textstyle', form === 'textstyle')
  if (form === 'text') node.textContent = maxHp === Infinity ? '∞' : `${hp}/${maxHp}`
  else if (form === 'textstyle') {
    const last = hp === 0 ? '<div class="lost"></div>' : '<div></div>'
    node.innerHTML = `<div>${hp}</div><div>/</div><div>${maxHp}</div>${last}`
  } else {
    if (written) node.textContent = ''
    while (node.childElementCount > Math.max(0, maxHp)) node.lastChild!.remove()
    while (node.childElementCount < maxHp) ui.create.div(node)
    const { children } = node
    for (let i = 0; i < maxHp; i++) children[game.layout === 'default' ? i : maxHp - 1 - i].classList.toggle('lost', i >= hp)
  }
}

/** Sets `data-condition` only if its value changes, because browsers restyle the node whenever it is set. */
const setConditionAttribute = ({ dataset }: HTMLElement, condition: string): void => {
  if (dataset.condition !== condition) dataset.condition = condition
}

const getHpCondition = ({ hp, maxHp, node }: Player): string => {
  if (node.hp.classList.contains('room')) return 'high'
  if (hp === 0) return ''
  if (hp === maxHp || hp > Math.ceil(maxHp / 2)) return 'high'
  return hp > Math.floor(maxHp / 3) ? 'mid' : 'low'
}

const renderHandCount = ({ node: { count: node } }: Player, count: number): void => {
  const text = String(count)
  if (node.textContent !== text) node.textContent = text
  setConditionAttribute(node, count >= 10 ? 'low' : count > 5 ? 'higher' : count > 2 ? 'high' : count > 0 ? 'mid' : 'none')
}

const renderSeat = (player: Player, cards: number): void => {
  const { hp, maxHp, node } = player
  renderHp(player)
  player.classList.toggle('dying', hp <= 0 && maxHp > 0)
  setConditionAttribute(node.hp, getHpCondition(player))
  renderHandCount(player, cards)
}

const renderAllSeats = (): void => {
  for (const seat of [...game.players, ...game.dead]) renderSeat(seat, seat.countCards('h'))
}

/** Returns the point of a seat at which lines start and end: its middle or, for the local player, the portrait. */
const getLineEnd = (seat: Player): string[] => {
  const [x, y] = get.middleOf(seat)
  return [get.is.mobileMe(seat) ? `var(--portrait, ${x})` : x, y]
}

const playerMethods = {
  /** Updates what this seat shows. In replays, `count` must be the recorded number of hand cards; calls without it are ignored. */
  update(this: Player, count?: number): Player {
    const { video } = _status
    if (video && count === undefined) return this
    if (this.hp >= this.maxHp) this.hp = this.maxHp
    const { hp, maxHp, hujia } = this
    game.broadcast(
      (player: Player, hp: number, maxHp: number, hujia: number) => {
        player.hp = hp
        player.maxHp = maxHp
        player.hujia = hujia
        player.update()
      },
      this,
      hp,
      maxHp,
      hujia,
    )
    const armoured = !!this.marks.ghujia
    if (!video && hujia && !armoured) this.markSkill('ghujia')
    if (!video && !hujia && armoured) this.unmarkSkill('ghujia')
    const cards = video ? count! : this.countCards('h')
    if (document.hidden && !video && game.players.includes(this)) drawInNextFrame(renderAllSeats)
    else renderSeat(this, cards)
    for (const run of this.updates ?? []) run(this)
    if (!video) game.addVideo('update', this, [cards, hp, maxHp, hujia])
    this.updateMarks()
    return this
  },
  setNickname(this: Player, text?: string): Player {
    this.node.nameol.textContent = text || this.nickname || ''
    return this
  },
  /** Shows the role badge. For a revealed ruler in kingdom war, the badge is always 君. */
  setIdentity(this: Player, identity?: string): Player {
    identity ??= this.identity
    const { identity: badge } = this.node
    const text = get.is.jun(this) ? '君' : get.translation(identity)
    if (badge.firstChild!.textContent !== text) badge.firstChild!.textContent = text
    if (badge.getAttribute('data-color') !== identity) badge.dataset.color = identity
    return this
  },
  /** Draws lines to other seats. */
  line(this: Player, target: Player | Player[], config?: any): void {
    if (Array.isArray(target)) {
      for (const seat of target) this.line(seat, config)
      return
    }
    if (target === this) return
    game.broadcast((player: Player, target: Player, config: any) => player.line(target, config), this, target, config)
    game.addVideo('line', this, [target.getAttribute('data-position'), config])
    if (shouldAnimate()) game.linexy([...getLineEnd(this), ...getLineEnd(target)], config)
  },
  /** Draws a line to the first seat, and from each seat to the next one. */
  line2(this: Player, targets: Player[], config?: any): void {
    let from: Player = this
    targets.forEach((to, i) => {
      const draw = from.line.bind(from, to, config)
      if (i) setTimeout(draw, lib.config.duration * i)
      else draw()
      from = to
    })
  },
  /** Highlights this seat for `time` milliseconds. */
  playerfocus(this: Player, time = 1000): Player {
    for (const node of [this, ui.arena]) {
      node.classList.add('playerfocus')
      setTimeout(() => node.classList.remove('playerfocus'), time)
    }
    game.addVideo('playerfocus', this, time)
    game.broadcast((player: Player, time: number) => player.playerfocus(time), this, time)
    return this
  },
  /** Allows the player of this seat to give up, and shows the button for it. */
  showGiveup(this: Player): void {
    this.mayGiveUp = true
    if (this === game.me) ui.create.giveup()
    else if (this.isOnline2()) this.send(() => ui.create.giveup())
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
