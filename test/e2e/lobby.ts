/** Players who meet in a lobby. Each has their own browser context, and all use the same relay. */
import { expect, onTestFinished } from 'vitest'
import type { RunningServer } from '../../src/server/listen.ts'
import { type RelayOptions, startRelay } from '../../src/server/relay.ts'
import { type OpenedGame, openGame } from './browser.ts'
import { type NetworkProxy, startProxy } from './proxy.ts'

export interface LobbyPlayer extends OpenedGame {
  /** Waits until the function returns true in the page. The page may reload meanwhile. */
  waitUntil(condition: Parameters<OpenedGame['run']>[0]): Promise<void>
  press(label: string): Promise<void>
}

const TIMEOUT = 60_000

const startOwnRelay = (port: number, times: RelayOptions['times'] = { key: TIMEOUT }): Promise<RunningServer> =>
  startRelay({ port, host: '127.0.0.1', times })

export const openLobby = async (start = startOwnRelay) => {
  let relay = await start(0)
  onTestFinished(() => relay.close())
  const { port } = relay
  const address = `127.0.0.1:${port}`
  const restartRelay = async (times?: RelayOptions['times']): Promise<void> => {
    relay.close()
    relay = await start(port, times)
  }

  /** Opens a page at the entry screen. `room` contains options for rooms of the role game. */
  const openEntryScreen = async (nickname: string, room: object = {}, moreSettings: object = {}): Promise<LobbyPlayer> => {
    const options = Object.entries(room).map(([key, value]) => [`connect_${key}_mode_config_identity`, value])
    const settings = { mode: 'connect', connect_mode: 'identity', connect_nickname: nickname, show_splash: 'off', game_speed: 'vvfast' }
    const stored = JSON.stringify(JSON.stringify({ ...settings, ...Object.fromEntries(options), ...moreSettings }))
    const opened = await openGame({
      // Reduce animations and the window size, because several pages are open at the same time.
      device: { reducedMotion: 'reduce', viewport: { width: 1000, height: 640 } },
      prepare: (page) =>
        page.addInitScript(`
          if (!localStorage.getItem('tavrik_0.9_loadtime')) localStorage.setItem('tavrik_0.9_config', ${stored})
          localStorage.setItem('tavrik_0.9_loadtime', ${TIMEOUT})`),
    })
    return {
      ...opened,
      waitUntil: (condition) =>
        expect.poll(() => opened.run(condition).then(Boolean, () => false), { timeout: TIMEOUT, message: String(condition) }).toBe(true),
      press: (label) => opened.page.getByText(label, { exact: true }).locator('visible=true').last().click(),
    }
  }

  /** Opens a page in the lobby. Its connection to the relay can be interrupted. */
  const joinLobby = async (...args: Parameters<typeof openEntryScreen>): Promise<LobbyPlayer & { connection: NetworkProxy }> => {
    const person = await openEntryScreen(...args)
    const connection = await startProxy(port)
    onTestFinished(connection.close)
    await person.page.fill('.addressform input', connection.address)
    await person.press('连接')
    await person.waitUntil(({ ui }) => ui.rooms)
    return { ...person, connection }
  }
  return { address, openEntryScreen, join: joinLobby, restart: restartRelay }
}

/** Presses the first room. An empty room opens with the settings of the menu. */
export const enterRoom = async (person: LobbyPlayer): Promise<void> => {
  await person.page.click('.player.room')
  const start = person.page.locator('.menu-container:not(.hidden) .menubutton.round')
  if (await start.count()) await start.click()
}

export const takeSeat = async (person: LobbyPlayer): Promise<void> => {
  await enterRoom(person)
  await person.waitUntil(({ _status }) => _status.waitingForPlayer)
}

export const chooseCharacter = async ({ page, run }: LobbyPlayer): Promise<void> => {
  await page.locator('.dialog .button.character.selectable').first().click({ timeout: 60_000 })
  await run(({ ui, _status }) => _status.imchoosing && ui.click.ok())
}
