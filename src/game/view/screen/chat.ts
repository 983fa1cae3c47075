/** The chat panel: earlier messages, and an input field for new ones. */
import { define } from '../../base/define.ts'
import { toggleSystemRows } from '../input/actions.ts'
import { createPersistentPanel } from './panels.ts'

declare global {
  type Spoken = [speaker: string, text: string]
  interface Lib {
    /** Messages since the page was loaded. */
    chatHistory: Spoken[]
  }
  interface Status {
    /** Adds a message to the open chat panel. */
    addChatEntry?: ((line: Spoken) => void) & { _origin: Dialog }
  }
}

/** Maximum length of a chat message, in characters. */
export const MAX_MESSAGE_LENGTH = 200

/** Returns the local player's seat. In a waiting room `game.me` is not set yet. */
const findSpeaker = (): Player | undefined => {
  const { me, connectPlayers, online, onlineID } = game
  return me ?? connectPlayers?.find((seat) => !online || seat.playerid === onlineID)
}

const sendMessage = (text: string): boolean => {
  const speaker = findSpeaker()
  if (speaker && game.online) game.send('chat', game.onlineID, text)
  else speaker?.chat(text)
  return !!speaker
}

const clickHandlers = {
  chat(): Dialog {
    const panel = createPersistentPanel()
    const list = lib.setScroll(ui.create.div('.chatlog', panel.content))
    const addMessage = ([speaker, text]: Spoken): void => {
      list.querySelector('.empty')?.remove()
      ui.create.div('.text.chat', list).textContent = `${speaker}: ${text}`
      list.scrollTop = list.scrollHeight
    }
    if (lib.chatHistory.length) lib.chatHistory.forEach(addMessage)
    else ui.create.div('.text.center.empty', '无聊天记录', list)
    _status.addChatEntry = Object.assign(addMessage, { _origin: panel })

    const input: HTMLInputElement = ui.create.node('input', panel.content)
    input.maxLength = MAX_MESSAGE_LENGTH
    input.onkeydown = (event) => {
      event.stopPropagation()
      if (event.key === 'Enter' && !event.isComposing && input.value && sendMessage(input.value)) input.value = ''
    }
    panel._onopen = () => {
      // Keep the button visible, because the end of a touch would otherwise take the focus from the input field.
      toggleSystemRows(true)
      input.focus()
      list.scrollTop = list.scrollHeight
    }
    return panel
  },
}

const createMethods = {
  /** Creates the button that opens the chat in an online game. */
  chat(): void {
    ui.chatButton = ui.create.system('聊天', null, true)
    // Do not take the focus from the chat's input field. The chat is already open, because it opens on hover.
    ui.chatButton.onmousedown = (event) => event.preventDefault()
    lib.setPopped(ui.chatButton, ui.click.chat, 220)
  },
}
define(ui.click, clickHandlers)
define(ui.create, createMethods)
lib.chatHistory = []

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Create extends Of<typeof createMethods> {}
}
