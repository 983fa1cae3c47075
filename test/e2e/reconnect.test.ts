/** A short loss of the line costs nobody the game. */
import { setTimeout as sleep } from 'node:timers/promises'
import { expect, test, vi } from 'vitest'
import { connectClient } from '../server/client.ts'
import { type Person, openLobby, takeSeat } from './lobby.ts'

vi.setConfig({ testTimeout: 240_000 })

const nicknames = ({ run }: Person): Promise<unknown> =>
  run(({ game }) => game.connectPlayers!.flatMap(({ playerid, nickname }) => (playerid ? [nickname] : [])))

test('guests and host come back to the running game, whoever was cut off, and who cannot is told why', async () => {
  const { address, join, restart } = await openLobby()
  const [host, guest, other] = await Promise.all([join('房主', { player_number: '3', choose_timeout: '90' }), join('甲'), join('乙')])
  await takeSeat(host)
  await takeSeat(guest)
  await takeSeat(other)
  guest.line.freeze()
  await guest.restart(() => guest.page.reload())
  await guest.sees(({ _status }) => _status.waitingForPlayer)
  expect(await nicknames(host)).toEqual(['房主', '甲', '乙'])

  await host.press('开始游戏')
  await guest.sees(({ game }) => game.me)
  const seats = await host.run(({ lib }) => Object.keys(lib.playerOL!).sort())
  const allAreBack = async (): Promise<void> => {
    await host.sees(({ game, ui }) => !ui.connecting && game.players.every(({ ws }) => !ws?.closed))
    for (const { sees, run } of [guest, other]) {
      await sees(({ game, ui }) => game.me && !ui.connecting)
      expect(await run(({ lib }) => Object.keys(lib.playerOL!).sort())).toEqual(seats)
    }
  }
  guest.line.block(true)
  await guest.restart(guest.line.cut)
  await guest.page.getByText('连接中断，正在返回房间...').waitFor()
  guest.line.block(false)
  await guest.sees(({ ui }) => ui.rooms)
  // It has found another network.
  guest.line.freeze()
  await guest.restart(() => guest.run(() => void window.dispatchEvent(new Event('online'))))
  await allAreBack()

  const findLinesTooSlow = async (): Promise<void> => {
    await restart({ greeting: 1, key: 1 })
    await sleep(5000)
    await restart()
  }
  for (const lose of [host.line.cut, restart, findLinesTooSlow]) {
    await Promise.all([guest.restart(() => {}), other.restart(() => {}), lose()])
    await allAreBack()
  }

  // After the game all meet again, also when the host begins anew at once.
  await host.run(({ game }) => game.over())
  for (const { sees } of [guest, other]) await sees(({ _status }) => _status.over)
  host.line.cut()
  await guest.page.getByText('返回房间').waitFor()
  // Not on every way to the relay does the line end as it does for a page that is left.
  await host.run(({ game }) => window.addEventListener('pagehide', () => game.ws!.close(4000)))
  await host.restart(() => host.press('重新开始'))
  for (const person of [guest, other]) {
    await person.restart(() => person.press('返回房间'))
    await person.sees(({ _status }) => _status.waitingForPlayer)
  }
  await host.page.close()
  for (const { dialogs } of [guest, other]) await expect.poll(() => dialogs).toEqual(['房主已离开，房间已关闭'])
  await guest.sees(({ ui }) => ui.rooms?.[0].roomempty)
  const late = await connectClient(address, 'key')
  late.say('server', 'enter', 0, '房主')
  late.say('server', 'config', { mode: 'identity', number: 3, version: 27, gameStarted: true })
  await guest.page.getByText('房主已返回房间，游戏继续').waitFor()
  // Refused for a minute, it is told, and led back to the entry screen.
  await guest.run(({ game }) => game.saveConfig('refused_at', Date.now() - 90_000))
  await restart({ greeting: 1, key: 1 })
  await expect.poll(() => guest.dialogs).toContain('您的游戏版本过低，请升级到最新版')
  await guest.page.locator('.addressform').waitFor()
  for (const { problems } of [host, guest, other]) expect(problems).toEqual([])
})

test('who hosts without guests is not held up by a lost line', async () => {
  const { join } = await openLobby()
  const host = await join('房主', { player_number: '2' })
  await takeSeat(host)
  await host.press('开始游戏')
  await host.sees(({ game }) => game.me)
  host.line.block(true)
  host.line.cut()
  await host.sees(({ game }) => !game.ws)
  expect(await host.run(({ ui, _status }) => !ui.connecting && !_status.paused2)).toBe(true)
  host.line.block(false)
  await host.sees(({ game }) => game.ws)
  expect(host.problems).toEqual([])
})
