import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { planUpdate } from '../../src/game/app/updates/plan.ts'
import { readAssets, readCatalogue, readChecksums, readUpdate } from '../../src/shell/manifests.ts'

test('manifests may have comments, trailing commas and both kinds of quotes', () => {
  const script = `// new\nwindow.tavrik_update = { version: '1.2', /* } */ changeLog: ['a]};', "b\\"c",], };`
  expect(readUpdate(script)).toEqual({ version: '1.2', changeLog: ['a]};', 'b"c'] })
  expect(readCatalogue(`extension['..']={};extension["a"]={files:['../b']};extension['c']={intro:5}`)).toMatchObject([
    { name: 'c', intro: '' },
  ])
})

test.each([
  ['code after the object', '{version:"1"};alert(1)'],
  ['a function call', '{version:alert(1)}'],
  ['a missing bracket', '{version:"1"'],
  ['a number as the version', '{version:1}'],
  ['a path as the version', '{version:"../1"}'],
  ['a string as the change log', '{version:"1",changeLog:"a"}'],
  ...['../a.js', 'a/../../a.js', '/a.js', 'a\\\\b.js', 'https://a.invalid/a.js', 'c:a.js'].map((path) => [
    `the path "${path}"`,
    `{version:"1",files:["${path}"]}`,
  ]),
])('readUpdate rejects %s', (_name, record) => {
  expect(() => readUpdate('window.tavrik_update=' + record)).toThrow()
})

test('readAssets rejects a script in the list of assets', () => {
  expect(() => readAssets('window.tavrik_asset_list=["1","extension/a/extension.js"];window.tavrik_skin_list={}')).toThrow()
})

const SOURCES = ['card/a.js', 'game/update.js', 'mode/a.js', 'mode/b.js', 'theme/a.css', 'theme/a.png', 'node_modules/a.js']
const CHANGED_FILES = ['card/a.js', 'game/update.js', 'mode/a.js', 'mode/b.js']
const ALL_FILES = [...CHANGED_FILES, 'theme/a.css']

test.each<[running: string, downloads: string, since: string, paths: string[], update?: string]>([
  ['1.9.9', 'all files', '1.9.10', ALL_FILES],
  ['1.9.10', 'only changed files', '1.9.9', CHANGED_FILES],
  ['1.9', 'all files', '1.9.1', ALL_FILES],
  ['1.9.1', 'only changed files', '1.9', CHANGED_FILES],
  ['1.9', 'only changed files', '1.9', CHANGED_FILES],
  ['1.9', 'all files', 'an unknown version', ALL_FILES, ''],
])('version %s downloads %s if the update only lists changes since %s', (running, _downloads, since, paths, update = since) => {
  expect(planUpdate({ version: '2', update, changeLog: [], files: ['mode/*', 'card/a.js', 'none/*'] }, SOURCES, running)).toEqual(paths)
})

test('the release tool updates the lists of changed files and assets', () => {
  const cwd = mkdtempSync(join(tmpdir(), 'velkar-'))
  onTestFinished(() => rmSync(cwd, { recursive: true }))
  const writeFiles = (text: string, ...files: string[]): void => {
    for (const file of files) {
      mkdirSync(dirname(join(cwd, file)), { recursive: true })
      writeFileSync(join(cwd, file), text)
    }
  }
  const readManifestFile = (name: string): string => readFileSync(join(cwd, `game/${name}.js`), 'utf8')
  const runReleaseTool = (version: string): void => {
    writeFiles(`window.tavrik_update={version:'${version}',changeLog:["it's"],dev:true}`, 'game/update.js')
    execFileSync(process.execPath, [join(process.env.DIST!, 'game/directory.js')], { cwd })
  }
  writeFiles(
    '',
    'card/杀.js',
    'card/gone.js',
    'card/same.js',
    'image/a.jpg',
    'image/B/c.png',
    '_old/a.jpg',
    'image/skin/x/1.jpg',
    'image/skin/x/2.png',
  )
  execFileSync('git', ['init', '-q'], { cwd })
  runReleaseTool('1')
  execFileSync('git', ['add', '.'], { cwd })

  writeFiles('other', 'card/杀.js', 'card/new.js', 'image/a.jpg')
  rmSync(join(cwd, 'card/gone.js'))
  runReleaseTool('2')
  expect(readUpdate(readManifestFile('update'))).toEqual({
    version: '2',
    update: '',
    changeLog: ["it's"],
    files: ['card/杀.js', 'card/new.js'],
  })
  expect(Object.keys(readChecksums(readManifestFile('sums')))).toEqual(['card/杀.js', 'card/new.js', 'game/update.js'])
  expect(readAssets(readManifestFile('asset'))).toEqual({ version: '1', paths: ['image/B/c.png', 'image/a.jpg'], skins: { x: 1 } })
  writeFiles(`window.tavrik_update={version:'2',dev:['card/same.js']}`, 'game/update.js')
  execFileSync(process.execPath, [join(process.env.DIST!, 'game/directory.js'), '--sums'], { cwd })
  expect(Object.keys(readChecksums(readManifestFile('sums'))), 'files that were added by hand have checksums').toEqual([
    'card/same.js',
    'game/update.js',
  ])
  writeFiles('', 'image/skin/x/2.jpg')
  runReleaseTool('3')
  expect(readAssets(readManifestFile('asset'))).toMatchObject({ version: '3', skins: { x: 2 } })
})
