// Names what is used and defined nowhere: skills, cards, triggers, stored values, and the messages of online games:
// npm run dangling [-- PACK_OR_MODE …]
import { build as bundle } from 'esbuild'
import { chromium } from 'playwright'
import { recordOf } from './build.mjs'
import { findChromium, ensureChromium } from './run/chromium.mjs'
import { findDangling } from './lint/references.mjs'
import { listScripts } from './build/scripts.mjs'

/** What dangles on purpose, as "kind name", with the reason. */
const INTENDED = {
  'skill wy_meirenji': 'a card, whose rules are shown with those of moucheng',
  'skill wy_xiaolicangdao': 'the same',
  'skill busi2': 'busi_old names it, and is without effect',
  'skill swd_xiuluo': 'swd_satan lists it for its text alone',
  'skill zuijian': 'xk_fujianhan lists it, and plays without it',
}

const textOf = async ({ code, open, close }) => {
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

/** The engine fills its tables only in a page. They are read before it starts anything. */
const readEngine = async (script) => {
  const text = await textOf({ ...script, close: 'return lib\n})()' })
  ensureChromium()
  const browser = await chromium.launch({ executablePath: findChromium() })
  try {
    const page = await browser.newPage()
    await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
    await page.goto('http://localhost/')
    const tables = `JSON.stringify({
      skill: lib.skill,
      card: lib.card,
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
const window = {}
new Function('window', await textOf(scripts.find(({ file }) => file === 'game/package.js')))(window)
const listed = window.tavrik_package

const readContent = async (script) => {
  const { type, id, file } = script
  const text = await textOf(script)
  const record = recordOf(text, file)
  return { name: `${type}/${id}`, id, text, record, bodies: Object.keys(record.element?.content ?? {}), unlisted: !(id in listed[type]) }
}

const sources = await Promise.all([
  readEngine(scripts.find(({ file }) => file === 'game/game.js')),
  ...scripts.filter(({ type }) => type).map(readContent),
])

const wanted = process.argv.slice(2)
const answersTo = ({ name, id }, word) => word === name || word === id
const unknown = wanted.filter((word) => !sources.some((source) => answersTo(source, word)))
for (const word of unknown) console.error(`There is no pack or mode "${word}".`)

const findings = findDangling(sources).filter(
  ({ source, kind, name }) => !(`${kind} ${name}` in INTENDED) && (!wanted.length || wanted.some((word) => answersTo(source, word))),
)
for (const { source, place, kind, name } of findings)
  console.log(`${source.name}: nothing ${kind === 'trigger' ? 'fires' : 'defines'} the ${kind} ${name} (${place})`)
if (findings.length) console.log('Define or correct them; what dangles on purpose goes into the list in tools/dangling.mjs.')
console.log(`${findings.length} dangling`)
process.exitCode = findings.length || unknown.length ? 1 : 0
