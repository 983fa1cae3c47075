/** Shows a conversation on the back of a scene's card. Each press shows the next item. */

declare global {
  /** Narration, a line of dialogue, or a function to call. The speaker `player` is the local player's character. */
  type Conversation = (string | [speaker: string, text: string] | ((node: HTMLDivElement) => void))[]
  interface Game {
    loadConversation: typeof loadConversation
  }
}

const MAX_CENTRED_LENGTH = 12

const showNarration = (node: HTMLElement, text: string): void => {
  node.replaceChildren(ui.create.div(text.length > MAX_CENTRED_LENGTH ? '.narration' : '.narration.center', text))
}

/** Shows a line of dialogue. A new speaker appears opposite the last one. Later lines of a speaker stay on the same side. */
const showDialogueLine = (node: HTMLElement, speaker: string, text: string): void => {
  if (!node.firstElementChild?.classList.contains('speech')) node.replaceChildren()
  const lines = [...node.children] as HTMLElement[]
  const isRight = (line: Element): boolean => line.classList.contains('right')
  const earlierLine = lines.find(({ dataset }) => dataset.speaker === speaker)
  const line = ui.create.div('.speech', node)
  line.dataset.speaker = speaker
  line.classList.toggle('right', earlierLine ? isRight(earlierLine) : lines.length > 0 && !isRight(lines.at(-1)!))
  ui.create.div('.avatar', line).setBackgroundImage(`image/mode/story/character/${speaker}.jpg`)
  ui.create.div('.text', text, line)
  node.scrollTop = node.scrollHeight
}

/**
 * Shows the first item of a conversation, and the next one after each press. Cards stay locked, even after the last item, until an item or
 * `onfinish` sets `_status.lockScene` to false.
 */
const loadConversation = (node: HTMLDivElement, conversation: Conversation, onfinish?: () => void): void => {
  const remaining = conversation.slice()
  const showNextItem = (): void => {
    const item = remaining.shift()
    if (typeof item === 'function') item(node)
    else if (typeof item === 'string') showNarration(node, item)
    else if (Array.isArray(item)) showDialogueLine(node, ...item)
    if (remaining.length) return
    if (_status.lockScene === showNextItem) _status.lockScene = true
    onfinish?.()
  }
  _status.lockScene = showNextItem
  showNextItem()
}

export default { game: { loadConversation } } satisfies Partial<ModeModule>
