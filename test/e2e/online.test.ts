import type { AddressInfo } from 'node:net'
import { chromium } from 'playwright'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocketServer } from 'ws'
import { startHosts } from '../../src/server/hosts.ts'
import { findChromium } from '../../tools/run/chromium.mjs'
import { type LobbyPlayer, chooseCharacter, enterRoom, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const MARKUP = '<img src=x onerror=a()>'

const readHand = ({ run }: LobbyPlayer, id: string): Promise<unknown> =>
  run(
    ({ lib }, id) =>
      lib
        .playerOL![id].getCards('h')
        .map(({ cardid }) => cardid)
        .sort(),
    id,
  )

test('players chat and play, reconnect, watch as spectators, and return to the room after the game', async () => {
  const { join } = await openLobby()
  const [host, guest, third] = await Promise.all([join('房主', { player_number: '4', choose_timeout: '90' }), join(MARKUP), join('看客')])
  await takeSeat(host)
  await guest.waitUntil(({ ui }) => !ui.rooms![0].roomempty)
  expect(await guest.page.innerText('.player.room')).toMatch(/1\/4[^]*四人身份[^]*房主[^]*等待中/)
  await takeSeat(guest)

  await guest.page.getByText('聊天', { exact: true }).hover()
  await guest.page.keyboard.type(MARKUP)
  await guest.page.keyboard.press('Enter')
  await expect.poll(() => host.run(({ lib }) => lib.chatHistory)).toEqual([[MARKUP, MARKUP]])

  await host.press('开始游戏')
  await Promise.all([host, guest].map(chooseCharacter))
  await host.page.click('#autobutton')
  await guest.waitUntil(({ game, _status }) => game.phaseNumber && _status.imchoosing)
  const id = await guest.run(({ game }) => game.me.playerid)
  await host.run(({ game }) => game.reload())
  await host.page.getByText('其他玩家的游戏也会结束，是否离开？').waitFor()
  await host.press('取消')

  // Pause the game, so that it does not end before the guest has reconnected.
  await host.run(({ _status }) => (_status.paused2 = true))
  const dialogId = await host.run(({ game, get }) => {
    const cards = get.topCards(3)
    const dialog = game.openCardDialog('五谷丰登', cards)
    game.pickFromDialog(dialog, cards[1], game.me)
    return dialog
  })
  await enterRoom(third)
  await third.waitUntil(({ game }) => game.me?.name)
  await guest.restart(() => guest.page.reload())
  await guest.waitUntil(({ game }) => game.me?.name)
  expect(await guest.run(({ game }) => [game.me.playerid, game.me.dataset.position])).toEqual([id, '0'])
  expect(await readHand(guest, id)).toEqual(await readHand(host, id))
  const readCardDialog = ({ run }: LobbyPlayer): Promise<unknown> =>
    run(
      ({ game, get }, dialogId) => [
        game.roundNumber,
        get.idDialog(dialogId)?.buttons.map((card) => [card.textContent, card.matches('.unselectable')]),
      ],
      dialogId,
    )
  for (const late of [guest, third]) await expect.poll(() => readCardDialog(late)).toEqual(await readCardDialog(host))
  await host.run(({ game }, dialogId) => game.closeCardDialog(dialogId), dialogId)
  await host.press('移除旁观')
  await third.waitUntil(({ ui }) => ui.rooms?.[0].roomgaming)
  expect(third.dialogs).toEqual(['连接已断开，旁观结束'])

  await host.run(({ lib }, id) => lib.playerOL![id].showGiveup(), id)
  await guest.press('投降')
  await host.waitUntil(({ _status }) => _status.event.next.some(({ name }) => name === 'giveup'))
  await host.run(({ game, _status }) => {
    _status.paused2 = false
    game.zhu!.die()
    game.loop()
  })
  await guest.waitUntil(({ game, _status }) => _status.over && game.me.isDead())
  expect(await guest.page.innerText('.dialog .caption')).toMatch(/战斗(胜利|失败)/)
  await host.waitUntil(({ ui }) => ui.restart?.matches(':not(.disabled)'))
  await host.restart(() => host.press('重新开始'))
  await guest.restart(() => guest.press('返回房间'))
  await guest.waitUntil(({ _status }) => _status.waitingForPlayer)

  await host.page.close()
  await guest.waitUntil(({ ui }) => ui.rooms?.[0].roomempty)
  expect([host, guest].flatMap(({ problems, dialogs }) => [...problems, ...dialogs])).toEqual(['房主已离开，房间已关闭'])
})

test.each(['on a relay', 'in the desktop app'])('a kingdom war for two %s has two seats again in the next game', async (place) => {
  const { join, openEntryScreen } = await openLobby()
  // The option for the number of seats begins at three.
  const settings = { connect_mode: 'guozhan', connect_player_number_mode_config_guozhan: '3' }
  const host = await (place === 'on a relay' ? join : openEntryScreen)('房主', {}, settings)
  if (place === 'on a relay') await takeSeat(host)
  else {
    await host.page.addInitScript(`window.shell = { listen: async () => '10.0.0.7' }`)
    await host.restart()
    await host.press('启动服务器')
    await host.page.click('.menu-container:not(.hidden) .menubutton.round')
    await host.waitUntil(({ _status }) => _status.waitingForPlayer)
  }
  await host.page.click('.player.connect[data-position="2"]')
  await host.press('开始游戏')
  await host.waitUntil(({ game }) => game.me)
  await host.run(({ game }) => game.over())
  await host.waitUntil(({ ui }) => ui.restart?.matches(':not(.disabled)'))
  await host.restart(() => host.press('重新开始'))
  await host.waitUntil(({ _status }) => _status.waitingForPlayer)
  expect(await host.run(({ lib }) => lib.configOL.number)).toBe(2)
})

test('a banned guest cannot return, and the AI replaces a guest who does not answer', async () => {
  const { join } = await openLobby()
  const [host, rude, silent] = await Promise.all([join('房主', { player_number: '2', choose_timeout: '10' }), join('甲'), join('乙')])
  await takeSeat(host)
  await takeSeat(rude)
  await host.page.click('.player.connect[data-position="1"]')
  await rude.restart(() => host.press('确定'))
  await rude.page.fill('.addressform input', await host.run(({ _status }) => _status.ip!))
  await rude.press('连接')
  await rude.waitUntil(({ ui }) => ui.rooms)
  await rude.restart(() => enterRoom(rude))
  expect(rude.dialogs).toEqual(['你已被移出房间', '加入失败：房间拒绝你加入'])

  await takeSeat(silent)
  // Make this guest ignore all messages, and prevent it from reconnecting.
  await silent.run(({ game }) => void Object.assign(game.ws!, { onmessage: null, onclose: null }))
  await host.press('开始游戏')
  // The countdown of other players is shown even with reduced motion.
  await host.waitUntil(({ ui }) => ui.arena.querySelector('.timerbar > :last-child')?.clientWidth)
  await host.waitUntil(({ game }) => game.phaseNumber)
  expect(await host.run(({ game }) => game.me.next.node.nameol.textContent)).toBe('乙 - 离线')
  expect(host.problems).toEqual([])
})

test('guests can set up the room of a dedicated host and play several games in it', async () => {
  const { address, join } = await openLobby()
  const browser = await chromium.launch({ executablePath: findChromium() })
  // Extend the grace periods, because the machine may be busy.
  const extendLongTimers = `{
    const start = setTimeout
    window.setTimeout = (work, delay, ...args) => start(work, delay < 10000 ? delay : delay * 6, ...args)
  }`
  const hosts = await startHosts({ launch: async () => browser, root: process.env.DIST!, lobby: address })
  onTestFinished(() => hosts.close())
  const [first, second] = await Promise.all([join('甲', { player_number: '2' }), join('乙')])
  await first.waitUntil(({ ui }) => ui.rooms!.filter(({ serving }) => serving).length === 3)
  for (const pages of [second.page, ...browser.contexts()]) await pages.addInitScript(extendLongTimers)
  await takeSeat(first)
  await takeSeat(second)
  await first.restart(() => first.press('退出房间'))
  await first.waitUntil(({ ui }) => ui.rooms?.[0].node.nameol.textContent === '乙')

  for (let games = 0; games < 2; games++) {
    await second.press('开始游戏')
    await chooseCharacter(second)
    await second.waitUntil(({ game }) => game.phaseNumber)
    await second.restart(second.connection.cut)
    await second.waitUntil(({ game }) => game.me?.name)
    const pages = browser.contexts().flatMap((context) => context.pages())
    // `lib.node.clients` must list the guests, because other server programs read it.
    expect(await Promise.all(pages.map((page) => page.evaluate('lib.node?.clients.length')))).toContain(1)
    await second.page.click('#autobutton')
    for (const page of pages) await page.evaluate('lib.host && void lib.game.zhu.die()')
    await second.waitUntil(({ _status }) => _status.over)
    await second.restart(() => second.press('返回房间'))
    await second.waitUntil(({ game }) => game.onlinezhu)
  }
  expect([...second.problems, ...second.dialogs]).toEqual([])
})

test('a desktop app can host without a relay, and its timers are not throttled while the window is hidden', async () => {
  const { openEntryScreen } = await openLobby()
  const [host, guest] = await Promise.all([openEntryScreen('房主', { player_number: '2', choose_timeout: '10' }), openEntryScreen('甲')])
  const server = new WebSocketServer({ port: 0, host: '127.0.0.1' })
  onTestFinished(() => server.close())
  server.on('connection', async (socket) => {
    await host.page.exposeFunction('pass', (text: string) => socket.send(text))
    // Ignore errors, because the last messages may arrive after the page has closed.
    const forwardMessage = (text: string): unknown => host.page.evaluate(`listeners.message(${JSON.stringify(text)})`).catch(() => {})
    socket.on('message', (data) => void forwardMessage(String(data)))
    await host.page.evaluate('accept({ send: pass, close() {}, on: (type, listener) => ((window.listeners ??= {})[type] = listener) })')
  })
  await host.page.addInitScript(`
    window.shell = { listen: async (port, accept) => ((window.accept = accept), '10.0.0.7') }
    for (const name of ['setTimeout', 'setInterval']) {
      const start = window[name]
      window[name] = (work, delay, ...args) => start(work, window.throttled ? 60000 : delay, ...args)
    }`)
  await host.restart()
  await host.press('启动服务器')
  await host.page.click('.menu-container:not(.hidden) .menubutton.round')
  await host.waitUntil(({ _status }) => _status.waitingForPlayer)
  await host.restart()
  await expect.poll(() => host.page.innerText('.connectbar')).toBe('10.0.0.7')

  await guest.page.fill('.addressform input', `127.0.0.1:${(server.address() as AddressInfo).port}`)
  await guest.press('连接')
  await guest.waitUntil(({ _status }) => _status.waitingForPlayer)
  await host.page.evaluate(`Object.defineProperty(document, 'hidden', { value: (window.throttled = true) })`)
  // The time limit of the host's choice starts auto-play.
  await host.run(({ ui }) => ui.connectStartButton!.click())
  await chooseCharacter(guest)
  await guest.waitUntil(({ game }) => game.phaseNumber)
  expect([...host.problems, ...guest.problems]).toEqual([])
})

test('the lobby shows players and matches as plain text', async () => {
  const { join } = await openLobby()
  const [one, other] = await Promise.all([join('_tavrik_func:a()'), join('乙')])
  await one.page.click('.lobbybar > :has-text("在线")')
  await one.page.fill('.lobbypanel input', MARKUP + '长'.repeat(100))
  await one.page.keyboard.press('Enter')
  await one.page.getByText(/发状态\(\d+\)/).waitFor()
  await other.page.click('.lobbybar > :has-text("在线")')
  await expect
    .poll(() => other.page.innerText('.lobbypanel .list'))
    .toContain('_tavrik_func:a()\n' + (MARKUP + '长'.repeat(100)).slice(0, 80))

  for (const { page } of [one, other]) {
    await page.mouse.click(5, 300)
    await page.click('.lobbybar > :has-text("约战")')
  }
  await one.page.selectOption('.lobbypanel select >> nth=1', '19')
  for (const title of ['一', '二', MARKUP]) {
    await one.page.fill('.lobbypanel input', title)
    await one.press('确定')
  }
  await other.page.getByText(MARKUP).click()
  await other.press('确定')
  await expect.poll(() => one.page.innerText('.match')).toMatch(/^<img.*\n已有2人加入\n时间：下?周. 晚上7点$/)
  expect([await one.page.isDisabled('.lobbypanel input'), await other.page.isDisabled('.lobbypanel input')]).toEqual([true, false])
  expect([...one.problems, ...other.problems]).toEqual([])
})
