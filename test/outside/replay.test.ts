import { readFile } from 'node:fs/promises'
import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

test('a person ends a game, keeps its replay as a file, watches it at another pace and begins anew', { timeout: 120_000 }, async () => {
  const { page, run, restart, problems, dialogs } = await openTable()
  const press = (text: string): Promise<void> => page.locator('#system').getByText(text, { exact: true }).click()
  const result = page.locator('.dialog:has(.statistics) .content')
  const character = page.locator('.dialog .button.character').first()
  await character.click()
  await press('托管')
  // The first hit ends it, and soon.
  await run(({ game, lib }) => {
    lib.config.duration = 20
    for (const seat of game.players) seat.hp = 1
  })
  const end = await result.textContent({ timeout: 60_000 })
  expect(end).toMatch(/^战斗(胜利|失败)伤害受伤摸牌出牌杀敌/)

  const isListed = (): Promise<unknown> => page.waitForFunction(() => window.shared.lib.videos?.length === 1)
  await isListed()
  const [download] = await Promise.all([page.waitForEvent('download'), run(({ game, lib }) => game.exportReplay(lib.videos![0]))])
  await run(
    ({ game, lib }, file) => {
      game.importReplay(file)
      game.removeReplay(lib.videos![0])
      game.importReplay(file.slice(9))
      game.importReplay(file)
    },
    await readFile(await download.path(), 'utf8'),
  )
  await isListed()
  expect(dialogs).toEqual(['录像已存在', '导入失败'])

  await press('选项')
  const menu = page.locator('.menu-container')
  for (const text of ['其它', '录像']) await menu.getByText(text, { exact: true }).click()
  await menu.locator('.replay').click()
  await restart(() => menu.getByText('播', { exact: true }).click())
  await press('加速')
  expect(await page.locator('#system .glow').textContent()).toBe('加速')
  expect(await result.textContent({ timeout: 60_000 })).toBe(end)

  await restart(() => press('返回'))
  await character.waitFor()
  expect(problems).toEqual([])
})
