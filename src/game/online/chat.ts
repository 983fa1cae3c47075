/** Chat messages: a speech bubble at the player's seat, and an entry in the chat history. */
import { define } from '../base/define.ts'
import { shouldAnimate } from '../base/visibility.ts'

const BUBBLE_DURATION_MS = 2000
const MAX_COMPACT_TEXT_WIDTH_PX = 190

const chatBubbles = new WeakMap<Player, HTMLDivElement>()

/** Shows a speech bubble at a seat, and removes the seat's previous one. */
const showBubble = (seat: Player, text: string): void => {
  chatBubbles.get(seat)?.remove()
  const bubble = ui.create.div('.bubble', ui.window)
  chatBubbles.set(seat, bubble)
  const line: HTMLElement = ui.create.node('span', bubble)
  line.textContent = text
  bubble.classList.toggle('compact', line.offsetWidth < MAX_COMPACT_TEXT_WIDTH_PX)
  const portrait = get.area(seat.node.avatar)
  const { left, top, width, height } = portrait.width ? portrait : get.area(seat)
  lib.placePoppedDialog(bubble as Dialog, { clientX: left + width / 2, clientY: top + height / 4 })
  setTimeout(() => bubble.delete(), BUBBLE_DURATION_MS)
}

const chatMethods = {
  /** Shows a chat message on this page only. The text is never treated as HTML. */
  say(this: Player, text: string): void {
    const line: Spoken = [this.name ? get.translation(this) : (this.nickname ?? ''), String(text)]
    if (shouldAnimate()) showBubble(this, line[1])
    lib.chatHistory.push(line)
    if (_status.addChatEntry?._origin.isConnected) _status.addChatEntry(line)
    else delete _status.addChatEntry
  },
  /** Sends a chat message to everybody. */
  chat(this: Player, text: string): void {
    this.say(text)
    game.broadcast(
      (id: string, text: string) => (lib.playerOL![id] ?? game.connectPlayers?.find(({ playerid }) => playerid === id))?.say(text),
      this.playerid,
      text,
    )
  },
}
define(lib.element.player, chatMethods)

declare global {
  interface Player extends Of<typeof chatMethods> {}
}
