import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { strToU8, zipSync } from 'fflate'
import { expect, test } from 'vitest'
import { openGame, type OpenedGame, openOnDesktop } from './browser.ts'
import { openMenu } from './phone.ts'

const script = await readFile('extension/好运/extension.js', 'utf8')

/** Imports an archive as the menu does. Returns whether it was installed. */
const importArchive = ({ page }: OpenedGame, entries: Record<string, string> | Uint8Array): Promise<boolean> => {
  const archive =
    entries instanceof Uint8Array
      ? entries
      : zipSync(Object.fromEntries(Object.entries(entries).map(([name, text]) => [name, strToU8(text)])))
  return page.evaluate(
    (base64) =>
      new Promise<boolean>((resolve) => {
        const { alert } = window
        window.alert = (message) => {
          alert(message)
          resolve(false)
        }
        const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
        window.shared.game.importExtension(bytes, () => resolve(true))
      }),
    Buffer.from(archive).toString('base64'),
  )
}

const createScript = (name: string): string => `game.import('extension', { name: ${JSON.stringify(name)} })`

/** Returns the effects of the example extension, and the values of its options. */
const readEffects = ({ lib }: Window['shared']): unknown[] => [
  lib.character.haoyun_zhaoyun?.[2],
  lib.card.list.filter(([, , name]) => name === 'haoyun_fu').length,
  lib.translate.haoyun_info?.slice(-7),
  lib.config['extension_好运_count'],
]

test('an extension that was installed from an archive keeps its options until it is removed', async () => {
  const opened = await openGame()
  const { run, restart, problems } = opened
  expect(await importArchive(opened, { 'extension.js': script, '好运.jpg': 'picture', '__MACOSX/x': '', '.DS_Store': '' })).toBe(true)
  await restart()
  expect(await run(readEffects)).toEqual([4, 2, '（当前：一张）', '1'])

  await run(({ game }) => {
    game.saveExtensionConfig('好运', 'count', '2')
    game.saveConfig('extensions', ['好运', '好运_续'])
    // Simulate an installation that was interrupted in an older version of the game.
    game.saveConfig('extensionInfo', { 好运: { image: ['好运.jpg'], unsettled: 'code' } })
    game.saveExtensionConfig('好运_续', 'count', '3')
  })
  await restart()
  expect(await run(readEffects)).toEqual([4, 2, '（当前：两张）', '2'])
  expect(await run(({ lib }) => lib.config.extensionInfo)).toEqual({ 好运: { image: ['好运.jpg'] } })

  // Wait for the menu, because it saves the default options of extensions.
  await opened.page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ game }) => game.removeExtension('好运'))
  await restart()
  expect(await run(readEffects)).toEqual([undefined, 0, undefined, undefined])
  const left = await run(
    ({ lib, game }) =>
      new Promise((resolve) =>
        game.getDB('image', null, (images) => resolve([lib.config['extension_好运_续_count'], images, lib.config.extensionInfo])),
      ),
  )
  expect(left).toEqual(['3', {}, {}])
  expect(problems).toEqual([])
})

test('on a desktop, an extension has its own folder, and a failed update keeps the old version', async () => {
  const opened = await openOnDesktop()
  const { run, page, restart, folder } = opened
  expect(await run(({ lib }) => lib.configprefix)).toBe('tavrik_0.9_hua_')
  expect(await importArchive(opened, { 'extension.js': script, 'sound/haoyun1.mp3': 'sound', _notes: '' })).toBe(true)
  await restart()
  expect(await run(readEffects)).toEqual([4, 2, '（当前：一张）', '1'])
  expect((await readdir(join(folder, 'extension'), { recursive: true })).sort()).toEqual([
    '好运',
    '好运/extension.js',
    '好运/sound',
    '好运/sound/haoyun1.mp3',
  ])

  await page.evaluate(() => {
    const { files } = window.shell!
    const { write } = files
    files.write = (path, data) => (path.endsWith('.jpg') ? Promise.reject(new Error('The disk is full')) : write(path, data))
  })
  expect(await importArchive(opened, { 'extension.js': script.replaceAll('haoyun_zhaoyun', 'haoyun_other'), 'a.jpg': 'picture' })).toBe(
    false,
  )
  await restart()
  expect(await run(readEffects)).toEqual([4, 2, '（当前：一张）', '1'])
  expect(await readdir(join(folder, 'extension'))).toEqual(['好运'])

  await run(({ game }) => game.removeExtension('好运'))
  await expect.poll(() => readdir(join(folder, 'extension'))).toEqual([])

  expect(await importArchive(opened, { 'extension.js': createScript('真的100%?#1') })).toBe(true)
  await restart()
  expect(await run(({ lib }) => Object.keys(lib.extensionPack))).toEqual(['真的100%?#1'])
})

test('an archive with file names in GBK can be installed and updated', async () => {
  const opened = await openGame()
  const { run, restart } = opened
  const archive = zipSync({ 'extension.js': strToU8(createScript('name')), 'name.JPG': strToU8('picture') }, { level: 0 })
  // The bytes B2 DC B2 D9 are 曹操 in GBK.
  const written = Buffer.from(archive).toString('latin1').replaceAll('name.', '\xb2\xdc\xb2\xd9.').replace('"name"', '"\xb2\xdc\xb2\xd9"')
  expect(await importArchive(opened, Buffer.from(written, 'latin1'))).toBe(true)
  await restart()
  expect(await run(({ lib }) => lib.config.extensionInfo)).toEqual({ 曹操: { image: ['曹操.jpg'] } })

  await run(({ game }) => game.saveExtensionConfig('曹操', 'enable', false))
  expect(await importArchive(opened, { 'extension.js': createScript('曹操') })).toBe(true)
  await restart()
  expect(await run(({ lib }) => lib.config['extension_曹操_enable'])).toBe(false)
})

test('an update keeps the options that the player has changed, and what the extension has saved', async () => {
  const opened = await openGame()
  const createVersion = (options: string): Record<string, string> => ({
    'extension.js': `game.import('extension', { name: '甲', config: { ${options} } })`,
  })
  const item = "item: { 1: '一', 2: '二' }"
  const old = `a: { name: 'a', init: '1', ${item} }, b: { name: 'b', init: '1', ${item} }, c: { name: 'c', init: '1', ${item} }`
  // Without a restart in between, the first update replaces a default that nobody has changed.
  for (const options of [old.replaceAll("init: '1'", "init: '2'"), old])
    expect(await importArchive(opened, createVersion(options))).toBe(true)
  await opened.restart()
  expect(await opened.run(({ game }) => game.getExtensionConfig('甲', 'a'))).toBe('1')
  await opened.run(({ game }) => {
    // Another tab may have changed an option.
    game.putDB('config', 'extension_甲_a', '2')
    for (const [key, value] of Object.entries({ b: '2', stage: 5 })) game.saveExtensionConfig('甲', key, value)
  })
  // In the new version, `b` has other choices, and `c` has another default.
  const changed = `a: { name: 'a', init: '1', ${item} }, b: { name: 'b', init: '3', item: { 3: '三' } }, c: { name: 'c', init: '2', ${item} }`
  expect(await importArchive(opened, createVersion(changed))).toBe(true)
  await opened.restart()
  const readSettings = (): Promise<unknown> =>
    opened.run(({ game }) => ['a', 'b', 'c', 'stage'].map((key) => game.getExtensionConfig('甲', key)))
  expect(await readSettings()).toEqual(['2', '3', '2', 5])

  // If the extension has kept the game from starting, an option may be the cause.
  await opened.run(({ game }) => {
    for (const [key, value] of Object.entries({ enable: false, suspended: true })) game.saveExtensionConfig('甲', key, value)
  })
  expect(await importArchive(opened, createVersion(changed))).toBe(true)
  expect(await readSettings()).toEqual(['1', '3', '2', 5])
})

test('archives that are invalid or contain paths outside their own folder are rejected', async () => {
  const opened = await openGame()
  const archives: [entries: Record<string, string>, reason: string][] = [
    [{ '好运/extension.js': script }, '压缩包的最外层没有extension.js'],
    [{ 'extension.js': '\nthrow new Error("broken")' }, '第2行，Error: broken'],
    [{ 'extension.js': 'lib.x = 1' }, "extension.js中没有扩展，应写成game.import('extension', function (…) { return { … } })"],
    [{ 'extension.js': createScript('boss') }, '“boss”是游戏自带的扩展，请换一个名称'],
    [{ 'extension.js': createScript('../card') }, '“../card”不能用作扩展名'],
    [{ 'extension.js': createScript('') }, '“”不能用作扩展名'],
    [{ 'extension.js': script, '../../index.html': '' }, '“../../index.html”不在扩展自己的文件夹中'],
    [{ 'extension.js': script, 'a\\..\\..\\index.html': '' }, '“a\\..\\..\\index.html”不在扩展自己的文件夹中'],
  ]
  for (const [entries] of archives) expect(await importArchive(opened, entries), JSON.stringify(entries)).toBe(false)
  expect(
    await opened.run(({ lib }) => [lib.config.extensions, Object.keys(lib.config).filter((key) => key.startsWith('extension_'))]),
  ).toEqual([[], []])
  expect(opened.dialogs).toEqual(archives.map(([, reason]) => `导入失败：${reason}`))
})

test('an extension is not updated if its new settings cannot be stored', async () => {
  const opened = await openGame()
  const createVersion = (config: string, picture: string): Record<string, string> => ({
    '甲.jpg': picture,
    'extension.js': `game.import('extension', { name: '甲', config: ${config}, precontent: function (set) { lib.level = set.level } })`,
  })
  expect(await importArchive(opened, createVersion(`{ odd: '1', none: null, level: { name: '级', init: 'old' } }`, 'old'))).toBe(true)
  expect(
    await importArchive(opened, createVersion(`{ level: { name: '级', init: 'new' }, odd: { init: function () {} } }, content: 5`, 'new')),
  ).toBe(false)
  await opened.restart()
  const remaining = await opened.run(({ lib, game }) => {
    const { level, extensionPack } = lib as any
    return new Promise((resolve) =>
      game.getDB('image', 'extension-甲:甲.jpg', (data) => resolve([level, !!extensionPack.甲.code.content, data])),
    )
  })
  expect(remaining).toEqual(['old', false, `data:image/jpeg;base64,${btoa('old')}`])
})

test.each([
  ['on a desktop', openOnDesktop],
  ['in a browser', openGame],
])('%s, the next start finishes an interrupted update or deletion of an extension', async (_place, open) => {
  const opened: OpenedGame & { folder?: string } = await open()
  const { page, run, restart, folder } = opened
  const createVersion = (name: string): Record<string, string> => ({
    [name + '.jpg']: name,
    'extension.js': `game.import('extension', { name: '甲', precontent: function () { lib.level = '${name}' } })`,
  })
  /** Prevents deletions, so that the update or deletion of an extension stops halfway. */
  const blockDeletions = (): void => {
    const { removeItem } = Storage.prototype
    Storage.prototype.removeItem = function (key) {
      if (key.includes('extension_')) throw new Error('The page has ended')
      removeItem.call(this, key)
    }
    const waitForever = (): Promise<never> => new Promise(() => {})
    if (window.shell) Object.assign(window.shell.files, { move: waitForever, remove: waitForever })
  }
  const changeAndRestart = async (begin: () => unknown): Promise<unknown[]> => {
    await run(blockDeletions)
    void begin()
    await page.waitForFunction(() => {
      const { unsettled = '', image = [] } = window.shared.lib.config.extensionInfo.甲 ?? {}
      return /^(files|gone)$/.test(unsettled) || image.includes('new.jpg')
    })
    await restart()
    const seen = await run(({ lib, game }) => {
      const kept = [Object.keys(localStorage).filter((key) => key.includes('extension_')).length, lib.config.extensionInfo]
      return new Promise<unknown[]>((resolve) =>
        game.getDB('image', null, (images) => resolve([(lib as any).level, lib.config.extensions, ...kept, Object.keys(images)])),
      )
    })
    return [...seen, ...(folder ? [(await readdir(join(folder, 'extension'), { recursive: true })).sort()] : [])]
  }
  await importArchive(opened, createVersion('old'))
  await restart()
  expect(await changeAndRestart(() => importArchive(opened, createVersion('new')).catch(() => {}))).toEqual(
    folder
      ? ['new', ['甲'], 0, {}, [], ['甲', '甲/extension.js', '甲/new.jpg', '甲/old.jpg']]
      : ['new', ['甲'], 0, { 甲: { image: ['new.jpg'] } }, ['extension-甲:extension.js', 'extension-甲:new.jpg']],
  )
  expect(await changeAndRestart(() => run(({ game }) => game.removeExtension('甲')))).toEqual([
    undefined,
    [],
    0,
    {},
    [],
    ...(folder ? [[]] : []),
  ])
  expect(await page.locator('.notice').count()).toBe(0)
})

test('a game speed added by an extension stays selected until the extension is removed', async () => {
  const opened = await openGame()
  const { run, restart } = opened
  const content = `function () { lib.seen = lib.config.game_speed; lib.configMenu.general.config.game_speed.item.warp = '飞快' }`
  expect(await importArchive(opened, { 'extension.js': `game.import('extension', { name: '甲', content: ${content} })` })).toBe(true)
  await restart()
  const readSpeeds = ({ lib }: Window['shared']): unknown[] => [(lib as any).seen, lib.config.game_speed]
  const initialSpeeds = await run(readSpeeds)
  await run(({ game }) => game.saveConfig('game_speed', 'warp'))
  await restart()
  expect(await run(readSpeeds)).toEqual(['warp', 'warp'])
  await run(({ game }) => game.removeExtension('甲'))
  await restart()
  expect(await run(readSpeeds)).toEqual([undefined, initialSpeeds[1]])
})

test('on a desktop, a failed download does not replace the old file', async () => {
  const { page, run, restart, folder } = await openOnDesktop()
  await writeFile(join(folder, 'good.txt'), 'good')
  const missing = new URL('missing.txt', page.url()).href
  const arrived = await run(
    ({ game }, address) =>
      new Promise((resolve) =>
        game.download!(
          address,
          'good.txt',
          () => resolve(true),
          () => resolve(false),
        ),
      ),
    missing,
  )
  await restart()
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  expect([arrived, await readdir(folder), await readFile(join(folder, 'good.txt'), 'utf8')]).toEqual([false, ['good.txt'], 'good'])
})

test('a mode from an extension can be chosen and started', async () => {
  const opened = await openGame()
  const mode = `game.import('extension', {
    name: '新局',
    precontent: function () {
      game.addMode('xinju', { start: function () { 'step 0'; game.prepareArena(3) } }, { translate: '新局', config: {} })
    },
  })`
  expect(await importArchive(opened, { 'extension.js': mode })).toBe(true)
  await opened.run(({ game }) => {
    game.saveConfig('show_splash', 'always')
    game.reload()
  })
  await opened.page.locator('#splash > div', { hasText: /新\s*局/ }).click()
  await expect
    .poll(() => opened.run(({ lib, game }) => [lib.config.mode, game.players.length, 'onfree' in lib]))
    .toEqual(['xinju', 3, false])
})

test('without a database, extensions are saved without their pictures, and the player is warned', async () => {
  const opened = await openGame({ prepare: (page) => page.addInitScript('window.nodb = true') })
  const { page, run, restart, dialogs } = opened
  const createVersion = (name: string): string =>
    `game.import('extension', { name: '甲', precontent: function () { lib.level = '${name}' } })`
  expect(await importArchive(opened, { 'extension.js': createVersion('old'), '甲.jpg': 'picture' })).toBe(true)
  await page.locator('.notice', { hasText: '扩展“甲”的图片未保存' }).waitFor()
  expect(await importArchive(opened, { 'extension.js': createVersion('new') + '//'.padEnd(6_000_000) })).toBe(false)
  expect(dialogs.at(-1)).toBe('导入失败：存储空间已满或不可用')
  await restart()
  expect(await run(({ lib }) => (lib as any).level)).toBe('old')
})

test('on a desktop, importing the settings after a reset restores the extensions', async () => {
  const opened = await openOnDesktop()
  const { page, run, restart, dialogs, folder } = opened
  expect(await importArchive(opened, { 'extension.js': script, '好运.jpg': 'picture' })).toBe(true)
  await restart()
  await run(({ game }) => {
    game.saveExtensionConfig('好运', 'count', '2')
    game.saveExtensionConfig('好运', 'level', 4)
  })
  await openMenu(opened, '选项', '其它')
  const [download] = await Promise.all([page.waitForEvent('download'), page.getByText('导出游戏设置').click()])
  await page.locator('.notice', { hasText: '没有录像' }).waitFor()
  await page.getByText('重置游戏设置').click()
  await restart(() => page.getByText('单击以确认').click())
  expect(await run(readEffects)).toEqual([undefined, 0, undefined, undefined])

  await openMenu(opened, '选项', '其它')
  await page.getByText('导入游戏设置').click()
  await page
    .locator('.page > .right input[type=file]')
    .first()
    .setInputFiles(await download.path())
  await restart(() => page.locator('.page > .right button', { hasText: '确定' }).first().click())
  expect(await run(readEffects)).toEqual([4, 2, '（当前：两张）', '2'])
  expect(await run(({ game }) => game.getExtensionConfig('好运', 'level'))).toBe(4)
  expect(dialogs).toContain('导入成功')
  expect(await readdir(join(folder, 'extension/好运'))).toEqual(['extension.js', '好运.jpg'])
})

test("the positions of loops in a long extension's code are cached", async () => {
  const opened = await openGame()
  const { run, restart } = opened
  const code = `game.import('extension', { name: '长', precontent: function () {
    const guard = window.tavrik_loop
    window.tavrik_loop = (id) => (lib.guarded = guard(id))
    for (const _ of [1]);
  } })`
  const readCachedLoops = () =>
    run(
      ({ lib, game }) =>
        new Promise((resolve) => game.getDB('image', 'extension-loops', (loops) => resolve([!!(lib as any).guarded, loops]))),
    )
  expect(await importArchive(opened, { 'extension.js': `${code}//`.padEnd(200_000) })).toBe(true)
  await restart()
  await expect.poll(readCachedLoops).toEqual([true, expect.any(Object)])
  const loops = await readCachedLoops()
  await restart()
  expect(await readCachedLoops()).toEqual(loops)
  await run(({ game }) => game.removeExtension('长'))
  await expect.poll(readCachedLoops).toEqual([true, undefined])
})
