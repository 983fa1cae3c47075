/** An app's start page runs the installed game. When that is not there, the installer gets its turn. */
import { addScript, DESKTOP, MARKER } from './marker.ts'

const start = async (base: string): Promise<void> => {
  try {
    for (const script of ['update', 'config', 'package', 'game']) await addScript(`${base}game/${script}.js`)
  } catch {
    localStorage.removeItem(MARKER)
    location.reload()
  }
}

const installed = localStorage.getItem(MARKER)
if (installed) void start(installed === DESKTOP ? '' : installed)
