/** Shows short texts beside a seat, one after the other. Only extensions use these methods. */
import { define } from '../../base/define.ts'

const POPUP_DURATION_MS = 1000

/** Whether a text is horizontal. Texts beside seats on the left and right of the table are vertical. */
const isHorizontalText = (player: Player, text: unknown): boolean => {
  const { position } = player.dataset
  const opposite = Number(ui.arena.dataset.number) / 2
  return position === '0' || Number(position) === opposite || typeof text === 'number' || player.classList.contains('minskin')
}

const createPopup = (player: Player, text: any, className?: string): HTMLDivElement => {
  const node = ui.create.div('.popup', player.parentElement!)
  if (className) node.classList.add(className)
  node.dataset.position = player.dataset.position
  node.append(
    ...(isHorizontalText(player, text)
      ? [String(text)]
      : Array.from(String(text)).flatMap((glyph) => [glyph, document.createElement('br')])),
  )
  return node
}

const playerMethods = {
  prompt_old(this: Player, name2: any, className?: string): void {
    this.unprompt()
    this.node.prompt = createPopup(this, name2, className)
  },
  popup_old(this: Player, name: any, className?: string): HTMLDivElement {
    const text = get.translation(name)
    const node = createPopup(this, text, className)
    if (!text) {
      node.remove()
      return node
    }
    game.addVideo('popup', this, [name, className])
    this.popups.push(node)
    if (this.popups.length > 1) node.hide()
    else setTimeout(() => this._popup(), POPUP_DURATION_MS)
    return node
  },
  _popup(this: Player): void {
    this.popups.shift()?.delete()
    if (!this.popups.length) return
    this.popups[0].show()
    setTimeout(() => this._popup(), POPUP_DURATION_MS)
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
