import { mkdtempSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { bundleMediaCode, createMediaFiles } from '../../tools/media/build.mjs'
import { readGlyphs } from '../../tools/media/glyphs.mjs'
import { planMedia } from '../../tools/media/plan.mjs'
import { createLook } from '../../tools/media/paint/portrait/looks.ts'
import { findPeak, measureLoudness, SAMPLE_RATE, SOUNDS } from '../../tools/media/sound/index.ts'

const folder = mkdtempSync(join(tmpdir(), 'media-'))
let bundles: Awaited<ReturnType<typeof bundleMediaCode>>
beforeAll(async () => void (bundles = await bundleMediaCode(folder)))
afterAll(() => rmSync(folder, { recursive: true }))

/** Creates the media files that match `wanted`, for a game with these characters. */
async function createFilesFor(characters: Record<string, object>, wanted: RegExp, texts = '') {
  const cards = { sha: { type: 'basic', name: '杀', fullskin: true }, yixi: { type: 'trick', name: '逸', fullskin: true } }
  const plan = await planMedia({ characters, cards, texts } as Parameters<typeof planMedia>[0], bundles)
  return createMediaFiles(
    plan.filter(({ path }) => wanted.test(path)),
    { bundles, cache: folder, dist: join(folder, 'dist') },
  )
}

test('after a character is added, only its picture is created', async () => {
  const [liubei, dragon] = [
    { sex: 'male', group: 'shu', name: '刘备' },
    { sex: 'male', group: 'qun', name: '小黄龙', mode: 'boss' },
  ]
  const pictures = /^image\/(character|card|mode\/boss)\//
  expect(await createFilesFor({ liubei }, pictures)).toEqual(
    expect.arrayContaining(['image/character/liubei.jpg', 'image/card/sha.png', 'image/card/yixi.png']),
  )
  expect(await createFilesFor({ liubei, dragon }, pictures)).toEqual(['image/mode/boss/character/dragon.jpg'])
  expect(await createFilesFor({ liubei, dragon }, pictures)).toEqual([])
  expect(statSync(join(folder, 'dist/image/mode/boss/character/dragon.jpg')).size).toBeGreaterThan(5000)
}, 30_000)

test('the pictures of two versions of a character show the same face, but different clothes', () => {
  const createLookOf = (id: string) => createLook({ id, name: '张宝', sex: 'male', group: 'qun' })
  const [plain, later] = [createLookOf('zhangbao'), createLookOf('re_zhangbao')]
  const pickFace = ({ skin, eye, brow, features, beard }: typeof plain) => ({ skin, eye, brow, features, beard })
  expect(pickFace(later)).toEqual(pickFace(plain))
  expect(later).not.toEqual(plain)
})

test('a character with an entry in appearances/ gets that appearance instead of a random one', () => {
  const createLookFrom = (appearance: string, sex = 'male') => createLook({ id: 'yxs_yujix', name: '虞姬', sex, appearance })
  expect(createLookFrom('dwarf knight hammer horns wings')).toMatchObject({
    garb: 'plate',
    weapon: 'hammer',
    beard: 'full',
    extras: ['horns', 'wings'],
  })
  expect(createLookFrom('dwarf royal', 'female')).toMatchObject({ garb: 'gown', beard: 'none' })
  // 虞姬 must not get the appearance "priest" of 于吉, whose id `yuji` is similar.
  expect(createLookFrom('', 'female').occupation).not.toBe('priest')
  // The hands of an unarmed character must not look as if they held a weapon.
  const getHands = (appearance: string) => createLook({ id: 'guanyu', name: '关羽', sex: 'male', appearance }).hands
  expect([getHands(''), getHands('unarmed')]).toEqual(['proud', expect.not.stringMatching(/proud|grip/)])
  expect(() => createLookFrom('knigth')).toThrow('knigth')
})

test('the fonts contain every glyph that the game shows', async () => {
  const texts = '荀彧张郃夏侯惇费祎对一名角色使用【杀】'
  await createFilesFor({}, /^font\/.*ttf/, texts)
  const [brush, help] = ['xinwei', 'lishu'].map((id) => readGlyphs(join(folder, `dist/font/${id}.ttf`)))
  expect([...texts].filter((glyph) => !help.has(glyph))).toEqual([])
  expect(brush).toContain('杀')
  expect(help).not.toContain('龘')
}, 30_000)

test('sound effects have a moderate volume, and begin and end in silence', () => {
  const effects = Object.entries(SOUNDS).filter(([path]) => !path.startsWith('background'))
  for (const [path, sound] of effects) {
    const [samples] = sound()
    const end = samples.subarray(-SAMPLE_RATE * 0.01)
    expect([
      path,
      measureLoudness(samples) < -18,
      measureLoudness(samples) > -32,
      findPeak(samples) <= 0.8,
      findPeak(end) < 0.01,
      Math.abs(samples[0]) < 0.001,
    ]).toEqual([path, true, true, true, true, true])
  }
})
