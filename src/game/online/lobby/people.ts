/** 在线: the connected players and their status messages. */
import { define } from '../../base/define.ts'
import { type ClientEntry, readNickname, readText } from '../../base/protocol.ts'
import { getValidAvatar } from '../waiting.ts'
import { addInput, addText, openPanel } from './panel.ts'

const STATUS_COOLDOWN_SECONDS = 10
const MAX_STATUS_LENGTH = 80

let cooldownSecondsLeft = 0

const startCooldown = (seconds: number): void => {
  cooldownSecondsLeft = seconds
  ui.connectClients?.refresh?.()
  if (seconds) setTimeout(startCooldown, 1000, seconds - 1)
}

const buildForm = (form: HTMLElement): (() => void) => {
  const caption = ui.create.div('.caption', form)
  const input = addInput(form, () => {
    game.send('server', 'status', input.value)
    input.value = ''
    startCooldown(STATUS_COOLDOWN_SECONDS)
  })
  return () => {
    caption.textContent = cooldownSecondsLeft ? `发状态(${cooldownSecondsLeft})` : '发状态'
    input.disabled = cooldownSecondsLeft > 0
  }
}

const addPerson = (list: HTMLElement, [nickname, avatar, inLobby, status, id]: ClientEntry): void => {
  const entry = ui.create.div('.person', list)
  entry.classList.toggle('own', id === game.wsid)
  entry.classList.toggle('away', !inLobby)
  ui.create.div('.face', entry).setBackground(getValidAvatar(avatar), 'character')
  addText(entry, '.title', readNickname(nickname))
  addText(entry, '.detail', readText(status, MAX_STATUS_LENGTH) ?? '')
}

const clickHandlers = { connectClients: (): void => openPanel(ui.connectClients, buildForm, addPerson) }
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
