/** 在线: everybody who is connected, each with a line that they have posted. */
import { define } from '../../base/define.ts'
import { type ClientEntry, nicknameOf, readText } from '../../base/protocol.ts'
import { avatarOf } from '../waiting.ts'
import { addInput, addText, openPanel } from './panel.ts'

/** Seconds between two lines, and letters of one. */
const REST = 10
const SHOWN = 80

/** It goes on while the panel is closed. */
let resting = 0

const rest = (seconds: number): void => {
  resting = seconds
  ui.connectClients?.refresh?.()
  if (seconds) setTimeout(rest, 1000, seconds - 1)
}

const buildForm = (form: HTMLElement): (() => void) => {
  const caption = ui.create.div('.caption', form)
  const input = addInput(form, () => {
    game.send('server', 'status', input.value)
    input.value = ''
    rest(REST)
  })
  return () => {
    caption.textContent = resting ? `发状态(${resting})` : '发状态'
    input.disabled = resting > 0
  }
}

const addPerson = (list: HTMLElement, [nickname, avatar, inLobby, status, id]: ClientEntry): void => {
  const entry = ui.create.div('.person', list)
  entry.classList.toggle('own', id === game.wsid)
  entry.classList.toggle('away', !inLobby)
  ui.create.div('.face', entry).setBackground(avatarOf(avatar), 'character')
  addText(entry, '.title', nicknameOf(nickname))
  addText(entry, '.detail', readText(status, SHOWN) ?? '')
}

const click = { connectClients: (): void => openPanel(ui.connectClients, buildForm, addPerson) }
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
