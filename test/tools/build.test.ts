import { execFile } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

const BUILD = resolve('tools/build.mjs')
const SMALL_GAME = {
  'game/objects.ts': `window.game = game`,
  'page/index.html': '<script src="game/game.js"></script>',
  'page/config.ts': `export default { mode: 'identity' }`,
  'page/update.ts': 'export default {}',
  'page/packages.ts': `export default { card: { extra: '军争', standard: '标准' }, character: {}, mode: {}, play: {}, theme: { music: '音乐' } }`,
  'card/standard/sha.ts': `export const sha = { kind: { type: 'basic' }, skills: { sha_skill: {} }, texts: { sha: '杀' } }`,
  'card/standard/index.ts': `export default { connect: true, skill: { _rule: { filter: () => game.players.length > 2 } } }`,
}

/** Builds a small game with these additional files. Returns the printed errors, and a function that reads built files. */
const buildSmallGame = async (files: Record<string, string>): Promise<{ output: string; read(file: string): string }> => {
  const folder = mkdtempSync(join(tmpdir(), 'velkar-build-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  for (const [file, text] of Object.entries({ ...SMALL_GAME, ...files })) {
    const path = join(folder, 'src', file)
    mkdirSync(dirname(path), { recursive: true })
    writeFileSync(path, text)
  }
  cpSync('src/pack.ts', join(folder, 'src/pack.ts'))
  const output = await new Promise<string>((done) =>
    execFile(process.execPath, [BUILD], { cwd: folder, env: { ...process.env, DIST: 'dist' } }, (_error, stdout, stderr) =>
      done(stdout + stderr),
    ),
  )
  return { output, read: (file) => readFileSync(join(folder, 'dist', file), 'utf8') }
}

test('all files of a pack are merged, and packs without files are left out of the pack list', async () => {
  const { output, read } = await buildSmallGame({})
  expect(output).toBe('')

  let record
  const importPack = (_type: string, make: () => object): void => void (record = make())
  new Function('game', read('card/standard.js'))({ import: importPack })
  expect(record).toEqual({
    name: 'standard',
    connect: true,
    card: { sha: { type: 'basic' } },
    skill: { sha_skill: {}, _rule: { filter: expect.any(Function) } },
    translate: { sha: '杀' },
  })

  const page: Record<string, object> = {}
  new Function('window', read('game/package.js'))(page)
  expect(page.tavrik_package).toEqual({ card: { standard: '标准' }, character: {}, mode: {}, play: {}, theme: { music: '音乐' } })
})

test('merging the files of a mode keeps empty objects, and sorts entries as listed in order.ts', async () => {
  const { output, read } = await buildSmallGame({
    'mode/boss/a.ts': `export const a = { entry: ['male'], texts: {} }`,
    'mode/boss/b.ts': `export const b = { entry: ['male'], texts: {} }\nexport default { boss: { b: {}, c: {} } }`,
    'mode/boss/index.ts': `export default { posmap: {}, boss: {}, characterPack: { mode_boss: { c: ['female'] } } }`,
    'mode/boss/order.ts': `export default { order: { character: ['c', 'b'], boss: ['c', 'b'] } }`,
  })
  expect(output).toBe('')

  let record: Record<string, any> = {}
  new Function('game', read('mode/boss.js'))({ import: (_type: string, make: () => object) => (record = make()) })
  expect(Object.keys(record.characterPack.mode_boss)).toEqual(['c', 'b', 'a'])
  expect(Object.keys(record.boss)).toEqual(['c', 'b'])
  expect([record.posmap, record.order, record.character]).toEqual([{}, undefined, undefined])
})

test.each([
  [
    'an id that two files define',
    `export default { skill: { sha_skill: {} } }`,
    /src\/card\/standard\/more\.ts and src\/card\/standard\/sha\.ts both define skill\.sha_skill/,
  ],
  ['an unknown id in order.ts', `export default { order: { card: ['shaa'] } }`, /order\.ts names card\.shaa/],
  ['a missing file', `import { worth } from './worth.ts'\nexport default { list: worth }`, /Could not resolve ".\/worth.ts"/],
  [
    'a variable with the name of a shared object',
    `const get = (id) => id\nexport default { list: () => get(1), help: { a: () => globalThis.get } }\nexport const f = () => { const game = 1; return game }`,
    /more\.ts:3: "game" is one of the shared objects/,
  ],
  [
    'a shared object that is used while the script loads',
    `\nexport default { list: lib.card.list }`,
    /lib\.card is used while the script loads[^]*more\.ts:2/,
  ],
])('the build reports %s', async (_mistake, text, message) => {
  expect((await buildSmallGame({ 'card/standard/more.ts': text })).output).toMatch(message)
})
