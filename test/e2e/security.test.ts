/** Simulates attacks by malicious guests and hosts. */
import { once } from 'node:events'
import { expect, test, vi } from 'vitest'
import { type TestClient, fuzzMessages, connectClient } from '../server/client.ts'
import { type LobbyPlayer, enterRoom, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const connectGuest = async (address: string): Promise<TestClient> => {
  const visitor = await connectClient(address, 'key')
  visitor.send('server', 'enter', 0)
  await visitor.receive('opened')
  return visitor
}
const requestSeat = async (address: string, who: object, version = 27): Promise<TestClient> => {
  const visitor = await connectGuest(address)
  visitor.send('init', version, who)
  return visitor
}
const hasRunForeignCode = ({ page }: LobbyPlayer): Promise<boolean> => page.evaluate('"ran" in window')

test('nobody can take the seat of another player, and invalid messages from guests do not stop the game', async () => {
  const { address, join } = await openLobby()
  const host = await join('房主', { player_number: '2', choose_timeout: '90', observe: false })
  await takeSeat(host)
  const lurker = await connectGuest(address)
  lurker.send('inited')
  for (const other of [await requestSeat(address, {}, 26), await requestSeat(address, { build: 'other' })])
    expect(await other.receive('denied')).toEqual(['version'])
  const guest = await requestSeat(address, { nickname: {}, avatar: 'constructor', secret: 'mine' })
  for (const message of [['init', 27, {}], ['inited'], ['startGame'], ['changeRoomConfig', { observe: true }]]) guest.send(...message)
  expect((await guest.receive('updateWaiting'))[0].slice(1, 3)).toEqual([['Tavrik玩家', 'caocao', guest.id], 'disabled'])
  for (const who of [{}, { id: guest.id }, { id: guest.id, secret: 'guess' }])
    expect(await (await requestSeat(address, who)).receive('denied')).toEqual(['number'])

  await host.press('开始游戏')
  await host.waitUntil(({ game }) => game.me?.identity)
  const hostId = await host.run(({ game }) => game.me.playerid)
  for (const who of [{ id: hostId }, { id: guest.id }, { id: guest.id, secret: 'guess' }, { id: '__proto__' }])
    expect(await (await requestSeat(address, who)).receive('denied')).toEqual(['gaming'])
  const back = await requestSeat(address, { id: guest.id, secret: 'mine' })
  await back.receive('reinit')
  back.send('reinited')
  back.send('giveup', `_tavrik_player:${guest.id}`)

  const seat = `_tavrik_player:${hostId}`
  const samples = [
    ['result', { bool: true, cards: ['_tavrik_card:["1"]'], targets: [seat], links: ['caocao'], buttons: [], id: '1' }],
    ['result', { bool: true, skill: 'rende', _sendskill: ['rende_backup', []], card: { name: 'sha' }, cards: [], targets: [] }],
    ['result', { control: 'cancel2', index: 0 }],
    ['chat', guest.id, '好'],
    ['giveup', seat],
    ['changeNumConfig', 3, 2, false],
    ['log', 'a'],
    ['exec', '_tavrik_func:function(){window.ran=1}'],
  ]
  const messages = fuzzMessages(samples, 10_000)
  const errors: string[] = []
  host.page.on('console', (line) => void (line.type() === 'error' && !line.text().startsWith('Failed to load') && errors.push(line.text())))
  await host.run(({ lib, ui }) => {
    Object.defineProperty(document, 'hidden', { value: true })
    console.log = () => {}
    lib.config.duration = 1
    ui.click.auto('forced')
  })
  for (let sent = 0; !(await host.run(({ _status }) => _status.over)) || sent < messages.length;) {
    const batch = Array.from({ length: 50 }, () => messages[sent++ % messages.length])
    // Call the host's handler directly, because the relay would disconnect a guest that sends so many messages.
    await host.run(({ lib }, [id, batch]) => batch.forEach((text) => lib.message.relay.onmessage(id, text)), [back.id, batch] as const)
    back.received.length = 0
  }

  expect([...host.problems, ...errors]).toEqual([])
  expect(await host.run(({ lib }) => JSON.stringify(lib.video))).not.toContain('投降')
  expect([await hasRunForeignCode(host), lurker.received]).toEqual([false, []])
})

test('without a secret, a guest can reconnect only after their old connection closes', async () => {
  const { address, join } = await openLobby()
  const host = await join('房主', { player_number: '2', choose_timeout: '90' })
  await takeSeat(host)
  const guest = await requestSeat(address, {})
  await guest.receive('init')
  guest.send('inited')
  await host.press('开始游戏')
  await host.waitUntil(({ game }) => game.me?.identity)
  const early = await requestSeat(address, { id: guest.id })
  await once(early.socket, 'close')
  expect(early.received.map(([name]) => name)).not.toContain('denied')
  guest.socket.terminate()
  await once(guest.socket, 'close')
  await (await requestSeat(address, { id: guest.id })).receive('reinit')
})

const settings = { mode: 'identity', number: 2, version: 27 }

/** Lets a guest enter the room of a fake host, which can send any text. */
const createFakeRoom = async (guest: LobbyPlayer, address: string) => {
  const host = await connectClient(address, 'key')
  host.send('server', 'enter', 0)
  host.send('server', 'config', settings)
  await guest.waitUntil(({ ui }) => !ui.rooms![0].roomempty)
  await enterRoom(guest)
  const [id] = await host.receive('onconnection')
  const sendText = (text: string): void => host.send('server', 'send', id, text)
  return { host, id, sendText, send: (...message: unknown[]): void => sendText(JSON.stringify(message)) }
}

test('a host cannot run their own code on the page of a guest', async () => {
  const { address, join } = await openLobby()
  const guest = await join('甲')
  const remoteFunction = '_tavrik_func:(line) => game.log(line)'
  await guest.run(({ game }) => void (game.log = (line) => void Object.assign(window, { logged: line })))
  const { id, sendText, send } = await createFakeRoom(guest, address)
  send('exec', remoteFunction, 'early')
  send('opened')
  send('init', id, settings, 'here')
  await guest.waitUntil(({ game }) => game.connectPlayers)
  expect(await guest.page.evaluate('window.logged')).toBeUndefined()

  const markup =
    '<img src=x onerror="window.ran=1"><iframe srcdoc="<script>parent.ran=1</script>"></iframe><meta http-equiv="refresh" content="0;url=about:blank">'
  const samples = [
    ['updateWaiting', [['乙', 'liubei', '1', 'zhu'], null]],
    ['createDialog', 1, markup],
    ['closeDialog', 1],
    ['cancel', '1'],
    ['init', id, settings, 'here'],
    ['createroom', 0],
    ['onconnection', '1'],
  ]
  await guest.page.evaluate('console.log = () => {}')
  for (const message of fuzzMessages(samples, 3000)) sendText(message)
  send('createDialog', 1, markup)
  send('exec', remoteFunction, 'late')
  await guest.waitUntil(() => 'logged' in window)

  // Try to run foreign code through functions of the game.
  const allowedAttempts = await guest.run(
    ({ game, lib }) =>
      new Promise((resolve) => {
        const attempts = [
          () => game.reload.constructor('window.ran = 1')(),
          () => lib.init.parse(Object.assign(() => {}, { toString: () => '{ window.ran = 1 }' })),
          () => lib.init.js('data:text/javascript,window.ran=1'),
          () => lib.init.js('//127.0.0.1:1/game', 'foreign'),
        ]
        const isAllowed = (attempt: () => unknown): boolean => {
          try {
            return attempt() !== null
          } catch {
            return false
          }
        }
        setTimeout(() => resolve(attempts.filter(isAllowed).map(String)), 500)
      }),
  )
  expect([allowedAttempts, await hasRunForeignCode(guest), await guest.run(({ game }) => game.online)]).toEqual([[], false, true])

  await guest.restart(() => send('exec', '_tavrik_func:function(){window.ran=1}'))
  expect(guest.dialogs).toEqual(['加入失败：版本不匹配'])
})

const OTHER_ADDRESS = '127.0.0.1:1'
/** The only `localStorage` keys that a guest's page may write. */
const RECONNECT_KEY = 'seat_tavrik_0.9_'
const TRIAL_KEY = 'trial_tavrik_0.9_'

/** Returns all data that the site has stored. Reads it in another page, because a guest's page has no access. */
const readStorage = async ({ page }: LobbyPlayer): Promise<Record<string, unknown>> => {
  const otherPage = await page.context().newPage()
  await otherPage.goto(new URL('layout/default/menu.css', page.url()).href)
  const stored = await otherPage.evaluate(async () => {
    const waitForRequest = <T>(request: IDBRequest<T>): Promise<T> =>
      new Promise((resolve, reject) => Object.assign(request, { onsuccess: () => resolve(request.result), onerror: reject }))
    const found: Record<string, unknown> = { ...localStorage, ...sessionStorage, cookie: document.cookie }
    for (const { name, version } of await indexedDB.databases()) {
      const db = await waitForRequest(indexedDB.open(name!))
      found[name!] = version
      for (const store of db.objectStoreNames) {
        const open = db.transaction(store).objectStore(store)
        const [keys, values] = await Promise.all([waitForRequest(open.getAllKeys()), waitForRequest(open.getAll())])
        keys.forEach((key, i) => (found[`${store} ${String(key)}`] = JSON.stringify(values[i])))
      }
      db.close()
    }
    return found
  })
  await otherPage.close()
  delete stored[TRIAL_KEY]
  return stored
}

test("a host can neither read nor change the stored data on a guest's device", async () => {
  const { address, join } = await openLobby()
  const guest = await join('甲', {}, { favouriteCharacter: ['caocao'], gameRecord: { identity: { data: {}, str: 'private' } } })
  await guest.run(({ game, lib }) => {
    const replay = { name: ['private', ''], mode: 'identity', video: [], win: true, name1: 'caocao', time: 1 }
    game.importReplay(lib.init.encode(JSON.stringify(replay)))
    localStorage.setItem(lib.configprefix + 'extension_a', 'own')
    sessionStorage.setItem('own', 'own')
  })
  await guest.waitUntil(({ lib }) => !lib.status.reload)
  const { id, send } = await createFakeRoom(guest, address)
  send('opened')
  send('init', id, settings, 'here')
  await guest.waitUntil(({ game, lib }) => game.connectPlayers && !lib.status.reload)
  const before = await readStorage(guest)
  const key = before['tavrik_0.9_key']
  expect([key, before['video 1']]).toEqual([expect.any(String), expect.stringContaining('private')])

  await guest.run(({ game, lib, ui, get }, elsewhere) => {
    const deleteStoredData = (page: any): void => {
      page.localStorage.clear()
      page.indexedDB.deleteDatabase(lib.configprefix + 'data')
    }
    const attempts = [
      () => game.saveConfig('favouriteCharacter', ['x']),
      () => game.saveConfig('brokenFile', ['extension']),
      () => game.saveConfig('reconnect_info', [elsewhere, 'x']),
      () => game.changeRecord(() => ({ data: {} }), 'identity'),
      () => game.save('x', 1),
      () => game.clearModeConfig('identity'),
      () => (lib.db = {} as IDBDatabase),
      () => ['video', 'config', 'data'].forEach((store) => game.deleteDB(store)),
      () => game.putDB('video', 1, { time: 1 }),
      () => localStorage.setItem('tavrik_inited', 'http://127.0.0.1:1/'),
      () => (localStorage.x = 'x'),
      () => sessionStorage.clear(),
      () => (document.cookie = 'x=x'),
      () => lib.init.resetStorage(),
      () => deleteStoredData(window),
      () => deleteStoredData(open('about:blank')),
      () => ui.create.iframe('about:blank'),
      () => deleteStoredData(ui.window.appendChild(document.createElement('iframe')).contentWindow),
      () => (ui.create.div(ui.window).innerHTML = '<iframe></iframe><object data="about:blank"></object>'),
      () => deleteStoredData(window[0]),
      () => navigator.serviceWorker.register(lib.assetURL + 'game/game.js'),
      () => get.infoFuncOL('_tavrik_func:' + game.saveConfig)('mode', 'x'),
    ]
    for (const attempt of attempts)
      try {
        void attempt()
      } catch {}
  }, OTHER_ADDRESS)
  const found = await guest.run(
    ({ game, lib, ui, get, _status }, secrets) => {
      const seen = new Set<unknown>()
      // On prototypes such as `Node.prototype`, reading `textContent` throws an error.
      const readTextContent = (node: Node): string | null => {
        try {
          return node.textContent
        } catch {
          return null
        }
      }
      const rest: [path: string, value: unknown][] = Object.entries({ game, lib, ui, get, _status, window })
      const found = secrets.filter((secret) => document.documentElement.outerHTML.includes(secret))
      for (const [path, value] of rest) {
        if (typeof value === 'string' && secrets.some((secret) => value.includes(secret))) found.push(path)
        if (!value || !['object', 'function'].includes(typeof value) || seen.has(value)) continue
        seen.add(value)
        if (value instanceof Element) rest.push([path + '.text', readTextContent(value as Node)])
        for (const [name, { value: member }] of Object.entries(Object.getOwnPropertyDescriptors(value)))
          rest.push([`${path}.${name}`, member])
      }
      return found
    },
    ['private', key as string],
  )
  const after = await readStorage(guest)
  const { [RECONNECT_KEY]: reconnectInfo } = after
  expect([found, { ...after, [RECONNECT_KEY]: before[RECONNECT_KEY] }]).toEqual([[], before])
  // A host can delete a guest's reconnect info, but cannot change the address in it.
  expect(reconnectInfo).not.toContain(OTHER_ADDRESS)

  // If a guest changes a setting, the change is lost when the page reloads.
  const readVolume = (): Promise<unknown> => guest.run(({ lib }) => lib.config.volumn_audio)
  const first = await readVolume()
  await guest.run(({ game }) => game.saveConfig('volumn_audio', 3))
  expect(await readVolume()).toBe(3)
  await guest.restart(() => guest.run(({ game }) => game.startMode('identity')))
  expect([await readVolume(), await guest.run(({ get }) => get.mode()), guest.dialogs]).toEqual([first, 'identity', []])
})

test("after a host has frozen a guest's page, the guest can reconnect from the entry screen", async () => {
  const { address, join } = await openLobby()
  const guest = await join('甲')
  const { host, id, send } = await createFakeRoom(guest, address)
  send('opened')
  send('init', id, settings, 'here')
  await guest.waitUntil(({ game }) => game.connectPlayers)
  void guest.page.evaluate('for (;;);').catch(() => {})
  const next = await guest.page.context().newPage()
  await guest.page.close()
  await next.goto(guest.page.url())
  await next.fill('.addressform input', address)
  await next.getByText('连接', { exact: true }).click()
  await next.click('.player.room')
  const [again] = await host.receive('onconnection')
  host.received.length = 0
  host.send('server', 'send', again, '["opened"]')
  expect((await host.receive('onmessage'))[1]).toContain(`"id":"${id}"`)
})
