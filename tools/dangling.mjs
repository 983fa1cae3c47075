// Finds references to skills, cards, triggers, stored values and online messages that nothing defines: npm run dangling
// To list only those of some packs or modes, name them: npm run dangling -- standard boss
import { build as bundle } from 'esbuild'
import { loadRecord } from './build.mjs'
import { launchChromium } from './run/chromium.mjs'
import { findDangling } from './lint/references.mjs'
import { listScripts } from './build/scripts.mjs'

/** References that are undefined on purpose, with the reason. */
const EXCEPTIONS = {
  'skill wy_meirenji': 'a card, not a skill: moucheng lists it to show its rules',
  'skill wy_xiaolicangdao': 'a card, not a skill: moucheng lists it to show its rules',
  'skill busi2': 'busi_old refers to it, and has no effect',
  'skill swd_xiuluo': 'swd_satan lists it only for its text',
  'skill zuijian': 'xk_fujianhan lists it, and works without it',
}

const buildScript = async ({ code, open, close }) => {
  const { outputFiles } = await bundle({
    stdin: { contents: code, resolveDir: 'src', loader: 'ts' },
    banner: { js: open },
    footer: { js: close },
    bundle: true,
    write: false,
    format: 'esm',
    tsconfigRaw: '{}',
  })
  return outputFiles[0].text
}

/** Runs the engine in an empty page, and reads its definitions. */
const readEngine = async (script) => {
  const text = await buildScript({ ...script, close: 'return lib\n})()' })
  const browser = await launchChromium()
  try {
    const page = await browser.newPage()
    await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
    await page.goto('http://localhost/')
    const tables = `JSON.stringify({
      skill: lib.skill,
      card: lib.card,
      translate: lib.translate,
      bodies: Object.keys(lib.element.content),
      messages: Object.values(lib.message).flatMap(Object.keys),
    })`
    const { bodies, messages, ...record } = JSON.parse(await page.evaluate(`((lib) => ${tables})(${text})`))
    return { name: 'engine', id: 'engine', text, record, bodies, messages }
  } finally {
    await browser.close()
  }
}

const scripts = listScripts()
const fakeWindow = {}
new Function('window', await buildScript(scripts.find(({ file }) => file === 'game/package.js')))(fakeWindow)
const listedPacks = fakeWindow.tavrik_package

const readPack = async (script) => {
  const { type, id, file } = script
  const text = await buildScript(script)
  const record = loadRecord(text, file)
  return {
    name: `${type}/${id}`,
    id,
    text,
    record,
    bodies: Object.keys(record.element?.content ?? {}),
    unlisted: !(id in listedPacks[type]),
  }
}

const sources = await Promise.all([
  readEngine(scripts.find(({ file }) => file === 'game/game.js')),
  ...scripts.filter(({ type }) => type).map(readPack),
])

const selected = process.argv.slice(2)
const isNamed = ({ name, id }, word) => word === name || word === id
const unknown = selected.filter((word) => !sources.some((source) => isNamed(source, word)))
for (const word of unknown) console.error(`Unknown pack or mode: ${word}`)

const findings = findDangling(sources).filter(
  ({ source, kind, name }) => !(`${kind} ${name}` in EXCEPTIONS) && (!selected.length || selected.some((word) => isNamed(source, word))),
)
for (const { source, place, kind, name } of findings)
  console.log(`${source.name}: nothing ${kind === 'trigger' ? 'fires' : 'defines'} the ${kind} ${name} (${place})`)
if (findings.length)
  console.log('Define or correct these ids. If they are undefined on purpose, add them to EXCEPTIONS in tools/dangling.mjs.')
console.log(`${findings.length} undefined references`)
process.exitCode = findings.length || unknown.length ? 1 : 0
