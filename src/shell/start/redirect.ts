/** Runs the installed game from an app's start page. If the game is missing, the page reloads and shows the installer. */
import { Staging } from '../staging.ts'
import { addScript, DESKTOP_MARKER, INSTALLED_KEY, UPDATING_KEY, waitForShell } from './marker.ts'

/** Finishes the interrupted installation of an update. */
const finishUpdate = async (): Promise<void> => {
  if (!window.shell) {
    const ready = waitForShell()
    await addScript('shell.js')
    await ready
  }
  if (!window.shell) throw new Error('Timeout while loading the shell')
  await new Staging(window.shell.files, 'update').finish()
  localStorage.removeItem(UPDATING_KEY)
}

const startInstalledGame = async (base: string): Promise<void> => {
  if (localStorage.getItem(UPDATING_KEY) !== null) await finishUpdate().catch(console.warn)
  try {
    for (const script of ['update', 'config', 'package', 'game']) await addScript(`${base}game/${script}.js`)
  } catch {
    localStorage.removeItem(INSTALLED_KEY)
    location.reload()
  }
}

const installed = localStorage.getItem(INSTALLED_KEY)
if (installed) void startInstalledGame(installed === DESKTOP_MARKER ? '' : installed)
