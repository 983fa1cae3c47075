// Finds missing pictures, emblems and glyphs: npm run pictures
// Build the game first. To check only some modes, name them: npm run pictures -- boss stone
// The paths come from the page, so a picture in the wrong folder counts as missing.
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { openGame } from './screenshot.mjs'
import { bundleMediaCode, CACHE } from './media/build.mjs'
import { readGlyphs } from './media/glyphs.mjs'
import { listPackFolders } from './run/flags.mjs'

const dist = process.env.DIST ?? 'dist'
/** The play packs that contain cards or characters. */
const PLAY_PACKS = ['play/boss', 'play/wuxing']
const MODES = ['identity', 'guozhan', 'versus', 'boss', 'chess', 'tafang', 'stone', 'brawl']

/** Runs in the page. Returns each character and card with the path of its picture. Does not add nodes to the document, so no picture is loaded. */
const listPictures = () => {
  const findPicturePath = (node) =>
    [node, ...node.children].map(({ style }) => style.backgroundImage.match(/image\/[^"]+/)?.[0]).find(Boolean)
  const findCardPicture = (name, nature) => {
    const card = ui.create.card().init(['spade', 1, name, nature])
    void card.node
    return [`card ${name}`, findPicturePath(card)]
  }
  const characters = Object.keys(Object.assign({}, lib.character, ...Object.values(lib.characterPack)))
  // Skip cards that show a glyph instead of a picture, such as formations.
  const cards = Object.keys(lib.card).filter((name) => ['fullskin', 'fullimage', 'fullborder', 'image'].some((key) => lib.card[name][key]))
  return [
    ...characters.map((id) => [`character ${id}`, findPicturePath(ui.create.div().setBackground(id, 'character'))]),
    ...cards.map((name) => findCardPicture(name)),
    ...['fire', 'thunder'].map((nature) => findCardPicture('sha', nature)),
  ]
}

const problems = new Set()
const checkedNames = new Set()
for (const mode of process.argv.length > 2 ? process.argv.slice(2) : MODES) {
  const { page, close } = await openGame({ mode, packs: [...['character', 'card'].flatMap(listPackFolders), ...PLAY_PACKS] })
  // Wait, because some modes create their characters and cards in their first steps.
  await page.waitForTimeout(1500)
  for (const [what, path] of await page.evaluate(listPictures).finally(close)) {
    checkedNames.add(what)
    if (!path) problems.add(`${what} has no picture`)
    else if (!existsSync(join(dist, path))) problems.add(`${what}: ${path} is missing`)
  }
}

const { findCardEmblem } = await import(pathToFileURL((await bundleMediaCode(CACHE)).appearances.file).href)
const files = readdirSync(dist, { recursive: true }).map((path) => path.replaceAll('\\', '/'))
for (const path of files) {
  const id = path.match(/^image\/(?:mode\/\w+\/)?card\/(\w+)\./)?.[1]
  if (checkedNames.has(`card ${id}`) && !findCardEmblem(id).emblem)
    problems.add(`card ${id} has no emblem in tools/media/paint/appearances/cards.ts`)
}

// Check only `lishu`, the fallback of all other fonts.
const glyphs = readGlyphs(join(dist, 'font/lishu.ttf'))
for (const path of files.filter((path) => /^(game\/game|(character|card|mode|play)\/\w+)\.js$|\.css$/.test(path))) {
  const text = readFileSync(join(dist, path), 'utf8')
  const missingGlyphs = [...new Set(text.match(/\p{sc=Han}/gu))].filter((letter) => !glyphs.has(letter))
  if (missingGlyphs.length) problems.add(`${path}: the fonts lack ${missingGlyphs.join('')}`)
  // Also check the pictures that skills show with `setAvatar`.
  for (const [call] of text.matchAll(/\.setAvatar\([^)]*\)/g))
    for (const [, id] of call.matchAll(/["'`](\w+)["'`]/g))
      if (!existsSync(join(dist, `image/character/${id}.jpg`))) problems.add(`${path}: the picture of ${id} is missing`)
}

for (const problem of problems) console.log(problem)
console.log(`${checkedNames.size} characters and cards, ${problems.size} problems`)
process.exitCode = problems.size ? 1 : 0
