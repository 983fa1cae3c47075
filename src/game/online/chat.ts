/** What is said at the table shows for a moment at the speaker's seat, and stays in the chat. */
import { define } from '../base/define.ts'
import { shouldAnimate } from '../base/visibility.ts'

const SHOWN = 2000
/** Pixels: a line that is narrower gets a compact bubble. */
const SHORT = 190

const bubbles = new WeakMap<Player, HTMLDivElement>()

/** In the place of the one before. */
const showBubble = (seat: Player, text: string): void => {
  bubbles.get(seat)?.remove()
  const bubble = ui.create.div('.bubble', ui.window)
  bubbles.set(seat, bubble)
  const line: HTMLElement = ui.create.node('span', bubble)
  line.textContent = text
  bubble.classList.toggle('compact', line.offsetWidth < SHORT)
  const portrait = get.area(seat.node.avatar)
  const { left, top, width, height } = portrait.width ? portrait : get.area(seat)
  lib.placePoppedDialog(bubble as Dialog, { clientX: left + width / 2, clientY: top + height / 4 })
  setTimeout(() => bubble.delete(), SHOWN)
}

const speech = {
  /** On this page alone. It is never markup. */
  say(this: Player, text: string): void {
    const line: Spoken = [this.name ? get.translation(this) : (this.nickname ?? ''), String(text)]
    if (shouldAnimate()) showBubble(this, line[1])
    lib.chatHistory.push(line)
    if (_status.addChatEntry?._origin.isConnected) _status.addChatEntry(line)
    else delete _status.addChatEntry
  },
  /** To everybody. */
  chat(this: Player, text: string): void {
    this.say(text)
    game.broadcast(
      (id: string, text: string) => (lib.playerOL![id] ?? game.connectPlayers?.find(({ playerid }) => playerid === id))?.say(text),
      this.playerid,
      text,
    )
  },
}
define(lib.element.player, speech)

declare global {
  interface Player extends Of<typeof speech> {}
}
