import { expect, test } from 'vitest'
import { openGame, openOnDesktop, openTable } from './browser.ts'

test('storage operations run one after the other, and a reload waits for all of them', async () => {
  const { run, restart } = await openGame()
  await restart(() =>
    run(({ lib, game }) => {
      const order: string[] = []
      const recordOrder = (name: string) => (): void => {
        order.push(`${name}:${lib.status.reload}`)
        game.putDB('data', 'order', order.slice())
      }
      game.getDB('data', 'nothing', () => game.putDB('data', 'urgent', 1, recordOrder('urgent')))
      game.putDB('data', 'first', 1, recordOrder('first'))
      game.putDB('data', 'second', 2, recordOrder('second'))
      game.reload()
    }),
  )

  const stored = await run(({ game }) => new Promise<Record<string, unknown>>((resolve) => game.getDB('data', null, resolve)))
  expect(stored).toMatchObject({ urgent: 1, first: 1, second: 2, order: ['urgent:1', 'first:1', 'second:1'] })
})

test('after a failed storage operation the next operation still runs', async () => {
  const { run } = await openGame()
  const results = await run(
    ({ game }) =>
      new Promise((resolve) => {
        const results: string[] = []
        game.putDB(
          'data',
          'refused',
          () => {},
          () => results.push('stored a function'),
        )
        game.putDB('nowhere', 'x', 1, () => results.push('stored nowhere'))
        game.deleteDB('data', null, () => results.push('emptied'))
        game.getDB('data', null, (left) => resolve([...results, Object.keys(left).length]))
      }),
  )
  expect(results).toEqual(['emptied', 0])
})

test('deleting the settings of one mode does not affect other modes', async () => {
  const { run, restart } = await openGame()
  await run(({ game }) => {
    game.saveConfig('difficulty', 'hard', 'boss')
    game.saveConfig('difficulty', 'easy', 'stone')
    game.save('stage', 4, 'brawl')
    game.clearModeConfig('boss')
  })
  await run(({ game }) => new Promise<void>((resolve) => game.getDB('config', null, () => resolve())))
  await restart()

  const seen = await run(
    ({ lib, game, get }) =>
      new Promise((resolve) =>
        game.getDB('data', 'brawl', (brawl) =>
          resolve([get.config('difficulty', 'boss'), get.config('difficulty', 'stone'), brawl, lib.storage]),
        ),
      ),
  )
  expect(seen).toEqual([undefined, 'easy', { stage: 4, version: expect.any(String) }, {}])
})

test('the desktop app keeps its data when the player moves its folder', async () => {
  const { page, run, restart } = await openOnDesktop()
  await run(({ game }) => game.saveConfig('volumn_audio', 3))
  await page.addInitScript(() => void (window.shell!.folder = '/home/user/games/app'))
  await restart()
  expect(await run(({ lib }) => lib.config.volumn_audio)).toBe(3)
})

test('a tab restarts in its own mode after another tab has chosen a different one', async () => {
  const { page, run, restart } = await openTable()
  const other = await page.context().newPage()
  await other.goto(page.url())
  await other.getByText('选项', { exact: true }).click()
  await other.locator('.menu .left').getByText('挑战', { exact: true }).click()
  await other.getByText('启', { exact: true }).click()
  await other.locator('#bosslist').waitFor()
  await restart()
  expect(await run(({ lib }) => lib.config.mode)).toBe('identity')
})
