import { expect, test } from 'vitest'
import { openGame, setTable } from './browser.ts'

const RESET_WARNING = '\n重置将清除所有设置、战绩、存档、录像和扩展，且无法恢复'

/** Returns what is left of the settings, saved data, online identity and installation. */
const readRemaining = ({ lib }: Window['shared']): unknown[] => [
  lib.config.volumn_audio,
  lib.storage.wins,
  localStorage.getItem('tavrik_0.9_key'),
  localStorage.getItem('tavrik_inited'),
]

const storeData = ({ game }: Window['shared']): void => {
  game.saveConfig('volumn_audio', 3)
  game.save('wins', 5)
  localStorage.setItem('tavrik_0.9_key', 'me')
  localStorage.setItem('tavrik_inited', 'desktop')
}

test('Shift+F5 clears everything except the installation and the online identity', async () => {
  const { page, run, restart, dialogs } = await openGame()
  await run(storeData)

  await restart(() => page.keyboard.press('Shift+F5'))

  expect(dialogs).toEqual(['是否重置游戏？' + RESET_WARNING])
  expect(await run(readRemaining)).toEqual([8, undefined, 'me', 'desktop'])
})

test('when a pack does not load, the player can reset the game', async () => {
  const { page, run, restart, dialogs } = await openGame()
  await run(storeData)
  await run(() => localStorage.setItem('tavrik_0.9_loadtime', '300'))
  await page.route('**/card/standard.js', () => {}, { times: 1 })
  await restart()

  expect(dialogs).toEqual(['游戏似乎未正常载入，是否重置游戏？' + RESET_WARNING])
  expect(await run(readRemaining)).toEqual([8, undefined, 'me', null])
})

test('the game does not offer a reset while it asks the player a question', async () => {
  const delayAnswers = (): void => {
    localStorage.setItem('tavrik_0.9_loadtime', '3000')
    const asked: string[] = Object.assign(window, { asked: [] }).asked
    window.confirm = (question) => {
      const end = Date.now() + 4000
      while (Date.now() < end);
      return !asked.push(question!)
    }
  }
  const { run } = await openGame({ device: { hasTouch: true }, prepare: (page) => page.addInitScript(delayAnswers) })
  expect(await run(() => (window as any).asked)).toEqual([expect.stringMatching('^是否切换到触屏模式')])
})

test('the game does not offer a reset while it waits for a slow database', async () => {
  const delayDatabase = (): void => {
    localStorage.setItem('tavrik_0.9_loadtime', '3000')
    const { open } = IDBFactory.prototype
    const { set } = Object.getOwnPropertyDescriptor(IDBRequest.prototype, 'onsuccess')!
    IDBFactory.prototype.open = function (...place) {
      const request = open.apply(this, place)
      const setDelayedListener = (opened: (event: Event) => void): void =>
        set!.call(request, (event: Event) => setTimeout(opened, 4000, event))
      return Object.defineProperty(request, 'onsuccess', { set: setDelayedListener })
    }
  }
  const { run, dialogs } = await openGame({ prepare: (page) => page.addInitScript(delayDatabase) })
  expect([await run(({ lib }) => !!lib.db), dialogs]).toEqual([true, []])
})

test('when a pack does not load, the game offers to disable extensions before it offers a reset', async () => {
  const restoreLoadTimeout = (): void => {
    if (localStorage.getItem('tavrik_0.9_disable_extension')) localStorage.removeItem('tavrik_0.9_loadtime')
  }
  const { page, run, restart, dialogs } = await openGame({ prepare: (page) => page.addInitScript(restoreLoadTimeout) })
  await run(({ game }) => {
    localStorage.setItem('tavrik_0.9_extension_慢', `game.import('extension', { name: '慢', precontent: function () { lib.slow = true } })`)
    // Set a timeout that is long enough to load the extensions on a busy machine.
    localStorage.setItem('tavrik_0.9_loadtime', '3000')
    // Disable the start screen, on which the next page would wait for the choice of a mode.
    game.saveConfig('show_splash', 'off')
    game.saveConfig('extensions', ['慢', '关'])
    game.saveExtensionConfig('慢', 'enable', true)
    game.saveExtensionConfig('关', 'enable', false)
    game.saveConfig('volumn_audio', 3)
  })
  await page.route('**/card/standard.js', () => {}, { times: 1 })
  await restart()

  expect(dialogs).toEqual(['游戏似乎未正常载入，是否禁用扩展并重新打开？'])
  const seen = await run(({ lib }) => [
    (lib as any).slow,
    lib.config.extension_慢_enable,
    lib.config.extensions,
    !!lib.extensionMenu.extension_慢,
    lib.config.volumn_audio,
  ])
  expect(seen).toEqual([undefined, false, ['慢', '关'], true, 3])

  // A new version may be repaired, but stays off if the player had switched the extension off.
  const isOnAfterUpdate = (name: string): Promise<boolean> =>
    run(({ game }, name) => {
      const update = { 'extension.js': `game.import('extension', { name: '${name}' })` }
      return new Promise<boolean>((resolve) => game.importExtension(update, () => resolve(game.getExtensionConfig(name, 'enable'))))
    }, name)
  expect([await isOnAfterUpdate('慢'), await isOnAfterUpdate('关')]).toEqual([true, false])
})

test('when a mode does not start, the menu still works, and the player is not asked about a reset', async () => {
  const { page, run, dialogs } = await openGame({ prepare: (page) => setTable(page) })
  await page.route('**/mode/chess.js', async (route) => {
    const script = await (await route.fetch()).text()
    const failingStart = 'window.shared.lib.imported.mode.chess.start = [() => { throw new Error("broken") }]'
    await route.fulfill({ body: `${script};${failingStart}`, contentType: 'text/javascript' })
  })
  await run(({ game }) => {
    localStorage.setItem('tavrik_0.9_loadtime', '1000')
    game.startMode('chess')
  })
  await page.waitForFunction(() => window.shared?.lib.config.mode === 'chess' && window.shared.ui.menuContainer)
  expect(dialogs).toEqual([])
})

test('a reset on the settings page deletes settings and saved data, but keeps custom pictures', async () => {
  const { page, run, restart } = await openGame()
  await run(storeData)
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ game, lib, ui }) => {
    game.saveConfig('customBackgroundPack', ['custom_sea'])
    game.saveConfig('video', '10000')
    // Simulate a page that was opened before another tab changed these settings.
    Object.assign(lib.config, { customBackgroundPack: [], video: '20' })
    for (const id of ['card_style', 'custom_sea', 'extension-x:a.jpg']) game.putDB('image', id, 'data:,')
    ui.click.config()
    ui.click.menuTab!('选项')
  })
  await page.locator('.page:visible .left').getByText('其它').click()
  await page.getByText('重置游戏设置').click()
  await restart(() => page.getByText('单击以确认').click())

  const readPictures = (): Promise<unknown> => run(({ game }) => new Promise((resolve) => game.getDB('image', null, resolve)))
  expect([
    await run(readRemaining),
    await readPictures(),
    await run(({ lib }) => [lib.config.customBackgroundPack, lib.config.video]),
  ]).toEqual([[8, undefined, 'me', 'desktop'], { card_style: 'data:,', custom_sea: 'data:,' }, [['custom_sea'], '10000']])
})
