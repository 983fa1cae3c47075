/** Saved data survives second tabs, storage errors and invalid values. If nothing can be saved, the game warns the player and continues. */
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openGame, openTable, setTable } from './browser.ts'
import { openMenu } from './phone.ts'

const waitForNotice = (page: Page, text: string): Promise<void> => page.locator('.notice', { hasText: text }).waitFor()

const saveWinAndDeck = ({ game }: Window['shared']): Promise<boolean[]> =>
  Promise.all([
    game.changeRecord(({ data }) => void (data.wins = (data.wins ?? 0) + 1)),
    game.changeSaved('decks', [] as string[], (decks) => [...decks, 'deck' + decks.length]),
  ])
const readWinsAndDecks = ({ lib }: Window['shared']): unknown[] => [lib.config.gameRecord.identity.data.wins, lib.storage.decks]

test.each([
  ['the database', ''],
  ['localStorage', 'window.nodb = true'],
])('saving in one tab keeps what another tab has saved in %s', async (_name, script) => {
  const { run, restart } = await openGame({ prepare: (page) => page.addInitScript(script || ';') })
  await run(saveWinAndDeck)
  // Simulate a page that was opened before this data was saved.
  await run(({ lib }) => void ((lib.storage = {}), (lib.config.gameRecord = {})))
  await run(({ game }) => game.save('other', 1))
  expect([await run(saveWinAndDeck), await run(readWinsAndDecks)]).toEqual([
    [true, true],
    [2, ['deck0', 'deck1']],
  ])
  await restart()
  expect(await run(readWinsAndDecks)).toEqual([2, ['deck0', 'deck1']])
})

test('changing settings in one tab keeps the changes made in another tab', async () => {
  const { run, restart } = await openTable()
  await run(({ game }) => game.putDB('config', 'autoskilllist', [5]))
  await restart()
  await run(({ game, ui }) => {
    game.putDB('config', 'favouriteCharacter', ['liubei'])
    game.putDB('config', 'guozhan_banned', ['liubei'])
    game.putDB('config', 'skin', { liubei: 1 })
    ui.click.charactercard('caocao', undefined, 'guozhan')
    for (const button of document.querySelectorAll<HTMLElement>('.charactercard :is(.fav, .ban)')) button.click()
    ui.click.autoskill(false, { link: 'biyue' } as never)
    return new Promise((resolve) => ui.click.skin(ui.create.div(ui.create.player()), 'nobody', resolve))
  })
  await restart()
  const both = ['liubei', 'caocao']
  const kept = { favouriteCharacter: both, guozhan_banned: both, skin: { liubei: 1 }, autoskilllist: ['biyue'] }
  expect(await run(({ lib }) => lib.config)).toMatchObject(kept)
})

test('after a storage error, the player is warned, and the saved data stays unchanged', async () => {
  const breakStorageOnce = (): void => {
    if (!sessionStorage.getItem('fail')) return
    sessionStorage.clear()
    const { prototype } = IDBObjectStore
    const openCursor = Reflect.get(prototype, 'openCursor')
    prototype.openCursor = () => {
      prototype.openCursor = openCursor
      throw new Error('The disk is busy')
    }
  }
  const { page, run, restart } = await openGame({ prepare: (page) => page.addInitScript(breakStorageOnce) })
  await run(saveWinAndDeck)
  await run(() => {
    sessionStorage.setItem('fail', 'true')
    IDBObjectStore.prototype.put = () => {
      throw new Error('The disk is full')
    }
  })
  expect([await run(saveWinAndDeck), await run(readWinsAndDecks)]).toEqual([
    [false, false],
    [1, ['deck0']],
  ])
  await waitForNotice(page, '保存失败')

  await restart()
  await waitForNotice(page, '无法读取已保存的数据')
  await run(saveWinAndDeck)
  await restart()
  expect(await run(readWinsAndDecks)).toEqual([1, ['deck0']])
})

test('changes are saved after the browser has closed the database of the page', async () => {
  const { run, restart, problems } = await openGame()
  const countWin = (): Promise<boolean> => run(({ game }) => game.changeRecord(({ data }) => void (data.wins = (data.wins ?? 0) + 1)))
  await countWin()
  await run(({ game }) => game.changeList('favouriteCharacter', ['liubei', 'caocao'], true))
  await run(({ lib }) => {
    // Safari opens the database only for new documents.
    IDBFactory.prototype.open = () => {
      throw new Error('The connection is lost')
    }
    lib.db!.close()
  })
  await run(({ game }) => game.changeList('favouriteCharacter', 'liubei', false))
  expect(await countWin()).toBe(true)
  await restart()
  expect(await run(({ lib }) => [lib.config.gameRecord.identity.data.wins, lib.config.favouriteCharacter])).toEqual([2, ['caocao']])
  expect(problems).toEqual([])
})

test('invalid stored values do not prevent a start, and valid ones are kept', async () => {
  const opened = await openTable()
  const { page, run, restart, problems } = opened
  const good = { background_music: 'music_off', name_font: 'lishu', own: { a: 5 } }
  const bad = { characters: 5, extensions: 5, all: {}, image_background: 5, customcardpile: { 当前牌堆: 5 }, global_font: 'x}{' }
  await run(
    ({ game }, settings) => {
      for (const [key, value] of Object.entries(settings)) game.putDB('config', key, value)
      game.putDB('config', 'player_number_mode_config_identity', '99')
      game.putDB('config', 'cardpilename_mode_config_identity', '__proto__')
      const replay = { name: ['<b>甲</b>', '乙'], mode: 'identity', video: [], name1: 'caocao' }
      for (const more of [{ time: 0 }, { time: 1, starred: true }, { time: 2, name2: 5 }]) game.putDB('video', 0, { ...replay, ...more })
    },
    { ...good, ...bad },
  )
  await restart()
  expect(await run(({ lib }) => lib.config)).toMatchObject({ ...good, global_font: 'default', extensions: [] })
  await openMenu(opened, '其它', '录像')
  await expect.poll(() => page.locator('.replay').allTextContents()).toEqual([expect.stringContaining('<b>甲</b>'), expect.any(String)])
  const remaining = await run(({ game, get }) => {
    game.removeReplay({ time: 0 } as never)
    const uniqueNames = ['__proto__', 'a<b', '甲'].map((name) => get.uniqueName(name, { 甲: 1 }))
    return new Promise((resolve) => game.getDB('video', 1, (starred) => resolve([game.players.length, starred?.time, ...uniqueNames])))
  })
  expect([remaining, problems]).toEqual([[2, 1, '(__proto__)', 'a＜b', '甲(1)'], []])
})

test.each([
  [
    'forbidden',
    `for (const name of ['localStorage', 'indexedDB']) Object.defineProperty(window, name, { configurable: true, get() { throw new Error('No') } })`,
    '不会保存任何数据',
  ],
  ['full', `IDBFactory.prototype.open = Storage.prototype.setItem = () => { throw new Error('Full') }`, '数据库无法打开'],
])('when storage is %s, the game warns the player, starts, and can be restarted', async (_name, script, words) => {
  const { page, restart, problems } = await openGame({ prepare: (page) => page.addInitScript(script) })
  await waitForNotice(page, words)
  await restart(() => page.keyboard.press('F5'))
  expect(problems).toEqual([])
})

test('without any storage, the player can still choose another mode', async () => {
  const forbidStorage = (): void => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        configurable: true,
        get() {
          throw new Error('No')
        },
      })
  }
  const { run, restart } = await openGame({ prepare: (page) => page.addInitScript(forbidStorage) })
  await restart(() => run(({ game }) => game.startMode('boss')))
  expect(await run(({ lib }) => lib.config.mode)).toBe('boss')
})

test('after an extension has frozen the page at startup, the next start offers to disable extensions', async () => {
  const { page, run } = await openTable()
  await run(({ game }) => {
    localStorage.setItem('tavrik_0.9_extension_环', `console.log('looping'); for (;;);`)
    return game.changeList('extensions', '环', true)
  })
  const address = page.url()
  await Promise.all([page.waitForEvent('console', (line) => line.text() === 'looping'), run(({ game }) => game.reload())])
  await page.close()

  const next = await page.context().newPage()
  const asked: string[] = []
  next.on('dialog', (dialog) => {
    asked.push(dialog.message())
    void dialog.accept()
  })
  // Advance the clock past the heartbeat timeout, after which the first page counts as frozen.
  await next.clock.setFixedTime(Date.now() + 10_000)
  await next.goto(address)
  await next.locator('#window, #splash').first().waitFor()
  expect(asked).toEqual(['游戏似乎未正常载入，是否禁用扩展并重新打开？'])
})

test('the game ignores a heartbeat from before the last successful start', async () => {
  const restoreStartMarker = (): void => {
    const mark = sessionStorage.getItem('mark')
    if (mark) localStorage.setItem('tavrik_0.9_extensions_running', mark)
  }
  const { run, restart, dialogs } = await openGame({ prepare: (page) => setTable(page).then(() => page.addInitScript(restoreStartMarker)) })
  await run(({ game }) => {
    localStorage.setItem('tavrik_0.9_extension_好', `game.import('extension', { name: '好' })`)
    return game.changeList('extensions', '好', true)
  })
  await restart()
  const readStartMarker = (): Promise<number | undefined> => run(({ lib }) => lib.config.extensions_ran)
  await expect.poll(readStartMarker).toBeGreaterThan(0)
  await run((_shared, mark) => sessionStorage.setItem('mark', String(mark)), await readStartMarker())
  await restart()
  expect([await run(({ lib }) => !!lib.extensionMenu.extension_好), dialogs]).toEqual([true, []])
})

test('data that was saved while the database was unavailable is merged into it later', async () => {
  const disableDatabase = (): void => {
    if (sessionStorage.getItem('closed')) IDBFactory.prototype.open = () => Reflect.get({}, 'database').open()
  }
  const { page, run, restart, problems, dialogs } = await openGame({ prepare: (page) => page.addInitScript(disableDatabase) })
  const saveData = (card: string) =>
    run(({ game, lib }, card) => {
      const code = `game.import('extension', { name: '${card}', precontent: function () { (lib.ran ??= []).push('${card}') } })`
      localStorage.setItem(lib.configprefix + 'extension_' + card, code)
      game.saveConfig(`extension_${card}_enable`, true)
      return Promise.all([
        game.changeList('extensions', card, true),
        game.changeList('favouriteCharacter', card, true),
        game.changeConfig<object>('customcardpile', {}, () => ({ 甲: [{}, { standard: [['heart', 1, card]] }] })),
        game.changeSaved<object>('deckList', {}, () => ({ 甲: { career: 'mage', deck: [card] } }), 'stone'),
        // Save two states of the same campaign (`begun: 1`), as if it had been continued from different backups.
        game.changeSaved<object>('save1', {}, () => ({ begun: 1, changes: card.length, money: 1, character: ['caocao'] }), 'chess'),
      ])
    }, card)
  await saveData('sha')
  await run(({ game }) => {
    game.putDB('image', 'extension-shan:extension.js', 'throw new Error("This is the old one")')
    return game.changeList('extensions', 'shan', true)
  })
  await run(() => sessionStorage.setItem('closed', 'true'))
  await restart()
  await saveData('shan')
  await run(() => sessionStorage.clear())
  await restart()
  await waitForNotice(page, '与现有的重名，另存为：甲(1)、君主历程二、甲(1)')
  const mergedData = [
    ['sha', 'shan'],
    ['sha', 'shan'],
    ['甲', '甲(1)'],
    ['sha', 'shan'],
  ]
  for (const _ of ['at once', 'from now on']) {
    const seen = await run(
      ({ lib, game }) =>
        new Promise((resolve) =>
          game.getDB('data', 'stone', ({ deckList }) => {
            const { extensions, favouriteCharacter, customcardpile } = lib.config
            const cards = Object.values<any>(deckList).map(({ deck }) => deck[0])
            resolve([(lib as any).ran, extensions && favouriteCharacter, Object.keys(customcardpile), cards])
          }),
        ),
    )
    expect(seen).toEqual(mergedData)
    await restart()
  }
  const campaign = await run(({ game }) => new Promise<any>((resolve) => game.getDB('data', 'chess', resolve)))
  expect([campaign.save1.changes, campaign.save2.changes]).toEqual([3, 4])
  expect([dialogs, problems]).toEqual([['已有扩展“shan”，是否覆盖？'], []])
})
