import { expect, test } from 'vitest'
import { openGame, openTable } from './browser.ts'

test('the first start opens a game of the default mode without errors', async () => {
  const { run, problems } = await openGame()

  expect(await run(({ lib, game }) => [lib.config.mode, game.players.length > 1, 'init' in lib.init])).toEqual(['identity', true, false])
  expect(problems).toEqual([])
})

test("a new player on a friend's server starts at the entry screen", async () => {
  const { page, run, restart } = await openGame()
  await run(({ game }) => {
    game.saveConfig('mode', 'connect')
    game.saveConfig('new_tutorial', false)
  })
  await restart()
  await page.reload()
  await page.locator('.addressform').waitFor()
})

test('pressing a picture on the start screen chooses and stores a mode', async () => {
  const { page, run, waitForGame, restart, problems } = await openGame()
  // Reset the tutorial, so that the game shows it again in the next mode that has one.
  await run(({ game }) => {
    game.saveConfig('mode', 'boss')
    game.saveConfig('new_tutorial', false)
  })
  await restart()
  expect(await page.locator('#splash').count()).toBe(0)
  await page.reload()

  const picture = page.locator('#splash > div', { hasText: /身\s*份/ })
  await picture.dblclick()
  await waitForGame()

  await expect.poll(() => page.locator('#splash').count()).toBe(0)
  expect(await run(({ lib }) => lib.config.mode)).toBe('identity')
  expect(await page.locator('#arena').count()).toBe(1)
  await page.getByText('跳过向导').waitFor()
  expect(problems).toEqual([])
})

const stores = {
  'in the database': () => {},
  'in localStorage when the database is disabled': () => localStorage.setItem('tavrik_0.9_nodb', 'true'),
  'in localStorage when the database cannot be opened': () => {
    IDBFactory.prototype.open = () => {
      const request = {} as IDBOpenDBRequest
      setTimeout(() => request.onerror!(new Event('error')))
      return request
    }
  },
}

test.each(Object.entries(stores))('settings and saved data are stored %s', async (_where, prepare) => {
  const { run, restart } = await openGame({ prepare: (page) => page.addInitScript(prepare) })
  await restart(() =>
    run(({ game }) => {
      game.saveConfig('volumn_audio', 3)
      game.saveConfig('favouriteCharacter', ['caocao'])
      game.saveConfig('difficulty', 'hard', true)
      game.save('wins', { zhu: 2 })
      game.reload()
      game.saveConfig('volumn_audio', 7)
    }),
  )

  const readSettings = ({ lib, get }: Window['shared']): unknown[] => [
    lib.config.volumn_audio,
    lib.config.favouriteCharacter,
    get.config('difficulty'),
    lib.storage.wins,
  ]
  expect(await run(readSettings)).toEqual([3, ['caocao'], 'hard', { zhu: 2 }])
})

test('data of older versions moves from localStorage to the database', async () => {
  const { run, restart } = await openGame({
    prepare: (page) =>
      page.addInitScript(() => {
        if (sessionStorage.length) return
        sessionStorage.setItem('prepared', 'true')
        localStorage.setItem(
          'tavrik_0.9_config',
          JSON.stringify({ volumn_audio: 2, difficulty_mode_config_identity: 'easy', odd_mode_config___proto__: 1 }),
        )
        localStorage.setItem('tavrik_0.9_identity', JSON.stringify({ wins: 5 }))
      }),
  })
  const readSettings = ({ lib, get }: Window['shared']): unknown[] => [
    lib.config.volumn_audio,
    get.config('difficulty'),
    lib.storage.wins,
    localStorage.getItem('tavrik_0.9_config'),
    localStorage.getItem('tavrik_0.9_identity'),
    'odd' in {},
  ]

  expect(await run(readSettings)).toEqual([2, 'easy', 5, null, null, false])
  await restart()
  expect(await run(readSettings)).toEqual([2, 'easy', 5, null, null, false])
})

test('a campaign in localStorage moves to the database as soon as the database has a free slot', async () => {
  const { run, restart } = await openGame()
  const readCampaigns = (): Promise<unknown> =>
    run(
      ({ game, lib }) =>
        new Promise((resolve) =>
          game.getDB('data', 'chess', (saved) =>
            resolve([
              ['save1', 'save2', 'save3', 'save4', 'save5'].map((slot) => saved[slot]?.money),
              localStorage.getItem(lib.configprefix + 'chess') !== null,
            ]),
          ),
        ),
    )
  await run(({ game, lib }) => {
    for (const slot of [1, 2, 3, 4, 5]) game.save('save' + slot, { money: slot, character: ['caocao'] }, 'chess')
    localStorage.setItem(lib.configprefix + 'chess', JSON.stringify({ save1: { money: 6, character: ['caocao'] } }))
  })
  for (const _ of ['first', 'second']) {
    await restart()
    expect(await readCampaigns()).toEqual([[1, 2, 3, 4, 5], true])
  }
  await run(({ game }) => game.save('save4', undefined, 'chess'))
  await restart()
  expect(await readCampaigns()).toEqual([[1, 2, 3, 6, 5], false])
})

test('missing style sheets, packs, extensions and backgrounds do not prevent a start', async () => {
  const { page, run, restart } = await openGame()
  await run(({ lib, game }) => {
    game.saveConfig('theme', 'gone')
    game.saveConfig('image_background_random', true)
    game.saveConfig('hiddenBackgroundPack', Object.keys(lib.configMenu.appearence.config.image_background.item!))
    game.saveConfig('extensions', ['不见'])
    game.saveExtensionConfig('不见', 'enable', true)
  })
  await page.route('**/card/extra.js', (route) => route.abort())
  await restart()

  await expect.poll(() => page.locator('.notice').textContent()).toContain('不见')
  expect(await run(({ lib }) => [lib.config.extensions, lib.config.extension_不见_enable])).toEqual([['不见'], true])
})

/** Extensions that keep the game from starting. The first one replaces the functions of the game and of the browser. */
const hostile = {
  'breaks everything': `
    const fail = function () { throw new Error('broken') }
    const prototypes = [Storage, IDBFactory, IDBDatabase, Array, Promise, Function, EventTarget, Document].map((owner) => owner.prototype)
    for (const table of [lib, lib.init, lib.config, game, ui, get, ai, _status, JSON, Date, Reflect, ...prototypes])
      for (const name of Object.getOwnPropertyNames(table)) try { table[name] = fail } catch {}
    for (const name of ['setTimeout', 'setInterval', 'confirm', 'Promise', 'Date', 'String']) window[name] = fail`,
  'reloads the page again and again': `location.reload()`,
  'breaks the menu': `game.import('extension', () => ({ name: '坏', content() { ui.click = {} } }))`,
  'removes the table': `game.import('extension', () => ({ name: '坏', content() { lib.arenaReady.push(() => ui.window.remove()) } }))`,
}

test.each(Object.entries(hostile))('an extension that %s can be disabled at the next start, and stays disabled', async (_what, code) => {
  const { page, run, waitForGame, restart, dialogs } = await openTable()
  await run(({ game }, code) => {
    localStorage.setItem('tavrik_0.9_loadtime', '1000')
    localStorage.setItem('tavrik_0.9_extension_坏', code)
    game.saveConfig('extension_坏_enable', true)
    return game.changeList('extensions', '坏', true)
  }, code)
  for (const _ of ['broken', 'repaired']) {
    // Ignore errors, because the extension may reload the page at the same time.
    await page.reload({ waitUntil: 'commit' }).catch(() => {})
    await page.waitForTimeout(3000)
  }
  await waitForGame()
  await restart()
  expect([await run(({ lib }) => [lib.config.extension_坏_enable, !!lib.extensionMenu.extension_坏]), dialogs]).toEqual([
    [false, true],
    ['游戏似乎未正常载入，是否禁用扩展并重新打开？'],
  ])
})

test('a second tab does not offer to disable extensions while the first tab is still loading them', async () => {
  const { page, run, dialogs } = await openTable()
  await run(({ game }) => {
    localStorage.setItem('tavrik_0.9_loadtime', '60000')
    localStorage.setItem('tavrik_0.9_extension_好', `game.import('extension', { name: '好' })`)
    return game.changeList('extensions', '好', true)
  })
  await page.route('**/card/extra.js', () => {})
  await page.reload({ waitUntil: 'commit' })
  await page.waitForTimeout(12_000)

  const second = await page.context().newPage()
  second.on('dialog', (dialog) => {
    dialogs.push(dialog.message())
    void dialog.accept()
  })
  await second.goto(page.url())
  await second.locator('#window').waitFor()
  expect(dialogs).toEqual([])
})
