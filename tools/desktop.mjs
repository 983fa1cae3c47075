// Builds the game and starts it as a desktop app: npm run desktop
import './run/cwd.mjs'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { createBuild } from './build.mjs'
import { findHeadedChromium, ensureChromium } from './run/chromium.mjs'

const build = createBuild()
const problems = await build()
if (problems.length) {
  console.error(problems.join('\n'))
  process.exit(1)
}
ensureChromium()
process.env.CHROMIUM = findHeadedChromium()
await import(pathToFileURL(resolve(process.env.DIST ?? 'dist', 'main.js')).href)
