import { expect, test, vi } from 'vitest'
import { chooseCharacter, enterRoom, openLobby, takeSeat } from './lobby.ts'
import { startPlainRelay } from './third-party-relay.ts'

vi.setConfig({ testTimeout: 240_000 })

test('matches, rooms, bans and reconnects work with a relay by another author', async () => {
  const { join } = await openLobby(startPlainRelay)
  const [host, guest, rude] = await Promise.all([join('房主', { player_number: '3', choose_timeout: '90' }), join('甲'), join('乙')])
  for (const { page } of [host, guest]) await page.click('.lobbybar > :has-text("约战")')
  await host.page.fill('.lobbypanel input', '今晚')
  await host.press('确定')
  await guest.page.click('.match')
  await guest.press('确定')
  await host.page.getByText('已有2人加入').waitFor()
  for (const { page } of [host, guest]) await page.mouse.click(5, 300)

  for (const person of [host, rude, guest]) await takeSeat(person)
  await host.page.click('.player.connect[data-position="1"]')
  await rude.restart(() => host.press('确定'))
  await host.press('开始游戏')
  await Promise.all([host, guest].map(chooseCharacter))
  await guest.waitUntil(({ game }) => game.phaseNumber)
  const id = await guest.run(({ game }) => game.me.playerid)
  const hasSeat = ({ game }: { game: Game }, id: unknown): unknown => game.me?.name && game.me.playerid === id
  const waitForSeat = (): Promise<void> => expect.poll(() => guest.run(hasSeat, id).catch(() => false), { timeout: 60_000 }).toBe(true)

  await guest.restart(guest.connection.cut)
  await waitForSeat()
  await guest.restart(host.connection.cut)
  await guest.waitUntil(({ ui }) => ui.rooms?.[0].config)
  await enterRoom(guest)
  await waitForSeat()
  await host.waitUntil(({ ui, game }) => !ui.connecting && game.players.every(({ ws }) => !ws?.closed))
  expect([host, guest, rude].flatMap(({ problems, dialogs }) => [...problems, ...dialogs])).toEqual([
    '房主已离开，房间已关闭',
    '你已被移出房间',
  ])
})
