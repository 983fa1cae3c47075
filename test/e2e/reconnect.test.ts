/** Players keep their game after a short disconnect. */
import { setTimeout as sleep } from 'node:timers/promises'
import { expect, test, vi } from 'vitest'
import { connectClient } from '../server/client.ts'
import { type LobbyPlayer, chooseCharacter, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const listNicknames = ({ run }: LobbyPlayer): Promise<unknown> =>
  run(({ game }) => game.connectPlayers!.flatMap(({ playerid, nickname }) => (playerid ? [nickname] : [])))

test('guests and host reconnect to the running game, or are told why they cannot', async () => {
  const { address, join, restart } = await openLobby()
  const [host, guest, other] = await Promise.all([join('房主', { player_number: '3', choose_timeout: '90' }), join('甲'), join('乙')])
  await takeSeat(host)
  await takeSeat(guest)
  await takeSeat(other)
  guest.connection.freeze()
  await guest.restart(() => guest.page.reload())
  await guest.waitUntil(({ _status }) => _status.waitingForPlayer)
  expect(await listNicknames(host)).toEqual(['房主', '甲', '乙'])

  await host.press('开始游戏')
  await guest.waitUntil(({ game }) => game.me)
  const seats = await host.run(({ lib }) => Object.keys(lib.playerOL!).sort())
  const waitForReconnects = async (): Promise<void> => {
    await host.waitUntil(({ game, ui }) => !ui.connecting && game.players.every(({ ws }) => !ws?.closed))
    for (const { waitUntil, run } of [guest, other]) {
      await waitUntil(({ game, ui }) => game.me && !ui.connecting)
      expect(await run(({ lib }) => Object.keys(lib.playerOL!).sort())).toEqual(seats)
    }
  }
  guest.connection.block(true)
  await guest.restart(guest.connection.cut)
  await guest.page.getByText('连接中断，正在返回房间...').waitFor()
  guest.connection.block(false)
  await guest.waitUntil(({ ui }) => ui.rooms)
  // Drop all data without closing the connection, as when a device switches to another network.
  guest.connection.freeze()
  await guest.restart(() => guest.run(() => void window.dispatchEvent(new Event('online'))))
  await waitForReconnects()

  const refuseSlowConnections = async (): Promise<void> => {
    await restart({ greeting: 1, key: 1 })
    await sleep(5000)
    await restart()
  }
  for (const disconnect of [host.connection.cut, restart, refuseSlowConnections]) {
    await Promise.all([guest.restart(() => {}), other.restart(() => {}), disconnect()])
    await waitForReconnects()
  }

  // After the game all players can return to the room, even if the host restarts at once.
  await host.run(({ game }) => game.over())
  for (const { waitUntil } of [guest, other]) await waitUntil(({ _status }) => _status.over)
  host.connection.cut()
  await guest.page.getByText('返回房间').waitFor()
  // Close the connection with an unusual code, so that the relay treats it as lost.
  await host.run(({ game }) => window.addEventListener('pagehide', () => game.ws!.close(4000)))
  await host.restart(() => host.press('重新开始'))
  for (const person of [guest, other]) {
    await person.restart(() => person.press('返回房间'))
    await person.waitUntil(({ _status }) => _status.waitingForPlayer)
  }
  await host.page.close()
  for (const { dialogs } of [guest, other]) await expect.poll(() => dialogs).toEqual(['房主已离开，房间已关闭'])
  await guest.waitUntil(({ ui }) => ui.rooms?.[0].roomempty)
  const late = await connectClient(address, 'key')
  late.send('server', 'enter', 0, '房主')
  late.send('server', 'config', { mode: 'identity', number: 3, version: 27, gameStarted: true })
  await guest.page.getByText('房主已返回房间，游戏继续').waitFor()
  // After more than a minute of refused attempts, the guest is told why and returns to the entry screen.
  await guest.run(({ game }) => game.saveConfig('refused_at', Date.now() - 90_000))
  await restart({ greeting: 1, key: 1 })
  await expect.poll(() => guest.dialogs).toContain('您的游戏版本过低，请升级到最新版')
  await guest.page.locator('.addressform').waitFor()
  for (const { problems } of [host, guest, other]) expect(problems).toEqual([])
})

test('a host without guests can keep playing after a disconnect', async () => {
  const { join } = await openLobby()
  const host = await join('房主', { player_number: '2' })
  await takeSeat(host)
  await host.press('开始游戏')
  await host.waitUntil(({ game }) => game.me)
  host.connection.block(true)
  host.connection.cut()
  await host.waitUntil(({ game }) => !game.ws)
  expect(await host.run(({ ui, _status }) => !ui.connecting && !_status.paused2)).toBe(true)
  host.connection.block(false)
  await host.waitUntil(({ game }) => game.ws)
  expect(host.problems).toEqual([])
})

/** Opens a room for two, and presses its start button. */
const openRoom = async (choose_timeout: string) => {
  const { join } = await openLobby()
  const people = await Promise.all([join('房主', { player_number: '2', choose_timeout }), join('甲')])
  for (const person of people) await takeSeat(person)
  await people[0].press('开始游戏')
  return people
}

const startGame = async (choose_timeout: string) => {
  const people = await openRoom(choose_timeout)
  for (const person of people) await person.waitUntil(({ game }) => game.me)
  return people
}

test('a guest whose connection is lost as the game starts still gets a seat', async () => {
  const [, guest] = await openRoom('90')
  await guest.restart(guest.connection.cut)
  await guest.waitUntil(({ game, ui }) => game.me && !ui.connecting)
  expect([...guest.problems, ...guest.dialogs]).toEqual([])
})

test("guests keep their seats while the host's messages are delayed", async () => {
  const [host, guest] = await startGame('10')
  await host.page.click('#autobutton')
  await guest.waitUntil(({ _status }) => _status.imchoosing)
  host.connection.delay(true)
  await guest.page.click('#autobutton')
  await sleep(20_000)
  expect(await host.run(({ game, _status }) => [_status.paused, game.players.some(({ ws }) => ws?.closed)])).toEqual([true, false])
  host.connection.delay(false)
  await guest.waitUntil(({ game }) => game.phaseNumber > 1)
  expect([...host.problems, ...guest.problems]).toEqual([])
})

test('a page that has lost its network reloads when the network is back', async () => {
  const [host, guest] = await startGame('90')
  await guest.page.context().setOffline(true)
  guest.connection.cut()
  await guest.page.getByText('正在重连...').waitFor()
  await sleep(3000)
  await guest.page.route('**/game/functions.js', (route) => route.abort(), { times: 1 })
  // Let three requests fail: the first page requests this pack twice, the reloaded page once.
  await guest.page.route('**/character/standard.js', (route) => route.abort(), { times: 3 })
  await guest.restart(() => guest.page.context().setOffline(false))
  await guest.waitUntil(({ game, ui }) => game.me && !ui.connecting)
  expect(await guest.run(({ lib }) => 'standard' in lib.characterPack)).toBe(true)
  expect([...host.problems, ...guest.problems, ...guest.dialogs]).toEqual([])
})

test('a guest rejoins the game after two disconnects in quick succession', async () => {
  const people = await startGame('90')
  const [, guest] = people
  await Promise.all(people.map(chooseCharacter))
  await guest.waitUntil(({ game }) => game.me.countCards('h'))
  let wasCut = false
  await guest.page.route('**/mode/identity.js', async (route) => {
    if (!wasCut && (await guest.run(({ _status }) => _status.joinState === 'seated').catch(() => false))) {
      wasCut = true
      guest.connection.cut()
      await guest.waitUntil(({ game }) => !game.ws)
    }
    await route.continue()
  })
  // Delay the reload, so that the script of the mode arrives first.
  await guest.page.route('**/index.html', async (route) => {
    await sleep(1000)
    await route.continue()
  })
  await guest.restart(guest.connection.cut)
  await guest.waitUntil(({ game, ui }) => game.me && !ui.connecting)
  expect([wasCut, ...guest.problems, ...guest.dialogs]).toEqual([true])
})

test('a tab whose seat was taken over by another tab stays in the lobby', async () => {
  const [host, guest] = await startGame('90')
  const other = await guest.page.context().newPage()
  // Disable the hang check, which would keep the second tab from reconnecting.
  await other.addInitScript(`localStorage.removeItem('trial_tavrik_0.9_')`)
  await guest.restart(() => other.goto(guest.page.url()))
  await guest.waitUntil(({ ui }) => ui.rooms)
  const expectSeatTaken = async (): Promise<void> => {
    await other.locator('#autobutton').waitFor()
    await host.waitUntil(({ game }) => game.players.every(({ ws }) => !ws?.closed))
    expect(guest.dialogs).toEqual(['你已在另一个页面回到房间'])
  }
  await expectSeatTaken()

  await guest.restart(guest.connection.cut)
  await guest.waitUntil(({ ui }) => ui.rooms)
  await expectSeatTaken()
  expect([...host.problems, ...guest.problems]).toEqual([])
})

test('a guest keeps their seat if they open a second tab while they join', async () => {
  const { join } = await openLobby()
  const [host, guest] = await Promise.all([join('房主', { player_number: '2', choose_timeout: '90' }), join('甲')])
  await takeSeat(host)
  await guest.run(() => {
    const { setTimeout: start } = window
    const pending: (() => void)[] = []
    Object.assign(window, {
      setTimeout: (work: () => void, delay: number, ...args: unknown[]) =>
        delay === 10_000 ? pending.push(work) : start(work, delay, ...args),
      endJoining: () => pending.forEach((work) => work()),
    })
  })
  await takeSeat(guest)
  await host.press('开始游戏')
  await guest.waitUntil(({ game }) => game.me)
  const other = await guest.page.context().newPage()
  await other.goto(guest.page.url())
  await other.locator('.addressform').waitFor()

  await guest.page.evaluate('endJoining()')
  await guest.restart(guest.connection.cut)
  await guest.waitUntil(({ game, ui }) => game.me && !ui.connecting)
  expect([...host.problems, ...guest.problems, ...guest.dialogs]).toEqual([])
})

test('a host opens the room again while a guest uses another tab of the same browser', async () => {
  const { join } = await openLobby()
  const host = await join('房主', { player_number: '2', choose_timeout: '90' })
  await takeSeat(host)
  const guest = await host.page.context().newPage()
  await guest.goto(host.page.url())
  await guest.click('.player.room')
  await host.waitUntil(({ game }) => game.connectPlayers![1].ws?.inited)
  await host.press('开始游戏')
  await host.waitUntil(({ game }) => game.me)
  await host.run(({ game }) => game.over())
  await guest.getByText('退出房间').waitFor()
  await host.waitUntil(({ ui }) => ui.restart?.matches(':not(.disabled)'))
  await host.restart(() => host.press('重新开始'))
  await host.waitUntil(({ _status }) => _status.waitingForPlayer)
  await guest.getByText('返回房间').click()
  await host.waitUntil(({ game }) => game.connectPlayers![1].ws?.inited)
  expect(host.problems).toEqual([])
})
