/** An app's start page runs the installed game. When that is not there, the installer gets its turn. */
import { Draft } from '../draft.ts'
import { addScript, DESKTOP, MARKER, MOVING, shellReady } from './marker.ts'

/** The app was closed while an update was moved in. */
const finishUpdate = async (): Promise<void> => {
  if (!window.shell) {
    const ready = shellReady()
    await addScript('shell.js')
    await ready
  }
  if (!window.shell) throw new Error('The shell does not answer')
  await new Draft(window.shell.files, 'update').finish()
  localStorage.removeItem(MOVING)
}

const start = async (base: string): Promise<void> => {
  if (localStorage.getItem(MOVING) !== null) await finishUpdate().catch(console.warn)
  try {
    for (const script of ['update', 'config', 'package', 'game']) await addScript(`${base}game/${script}.js`)
  } catch {
    localStorage.removeItem(MARKER)
    location.reload()
  }
}

const installed = localStorage.getItem(MARKER)
if (installed) void start(installed === DESKTOP ? '' : installed)
