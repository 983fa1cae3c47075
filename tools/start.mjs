// Builds the game, opens it in the browser, and builds again when a source changes: npm start
// PORT sets the port of the web server (default: 8000, or the next free one).
import './run/cwd.mjs'
import { watch } from 'node:fs'
import { preview } from 'vite'
import { createBuild } from './build.mjs'
import { exitWithTerminal } from './run/shutdown.mjs'

exitWithTerminal()
const dist = process.env.DIST ?? 'dist'
const build = createBuild({ dist })

const rebuild = async (changed) => {
  const begin = performance.now()
  const problems = await build(changed)
  console.log(problems.length ? problems.join('\n') : `Built in ${Math.round(performance.now() - begin)} ms.`)
}

let changed = new Set()
let currentBuild = rebuild()
watch('src', { recursive: true }, (_event, file) => {
  if (!changed.size)
    // Debounce: editors save in several steps, and a checkout changes many files.
    setTimeout(() => {
      const files = [...changed]
      changed = new Set()
      currentBuild = currentBuild.then(() => rebuild(files))
    }, 30)
  changed.add(`src/${file.replaceAll('\\', '/')}`)
})

await currentBuild
const server = await preview({
  configFile: false,
  appType: 'mpa',
  build: { outDir: dist },
  preview: {
    host: 'localhost',
    port: Number(process.env.PORT ?? 8000),
    strictPort: 'PORT' in process.env,
    open: process.platform === 'win32' || process.platform === 'darwin' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY),
  },
}).catch(({ message }) => {
  console.error(`${message}. Stop the program that uses it, or set PORT to another port.`)
  process.exit(1)
})
server.printUrls()
