import { readFile } from 'node:fs/promises'
import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

test('a replay can be exported, imported and watched at another speed', { timeout: 120_000 }, async () => {
  const { page, run, restart, problems, dialogs } = await openTable()
  const pressButton = (text: string): Promise<void> => page.locator('#system').getByText(text, { exact: true }).click()
  const result = page.locator('.dialog:has(.statistics) .content')
  const character = page.locator('.dialog .button.character').first()
  await character.click()
  await pressButton('托管')
  // Leave each seat one hit point, so that the game ends soon.
  await run(({ game, lib }) => {
    lib.config.duration = 20
    for (const seat of game.players) seat.hp = 1
  })
  const end = await result.textContent({ timeout: 60_000 })
  expect(end).toMatch(/^战斗(胜利|失败)伤害受伤摸牌出牌杀敌/)

  await pressButton('选项')
  const menu = page.locator('.menu-container')
  for (const text of ['其它', '录像']) await menu.getByText(text, { exact: true }).click()
  const replay = menu.locator('.replay')
  await replay.click()
  const [download] = await Promise.all([page.waitForEvent('download'), menu.getByText('存', { exact: true }).click()])
  const file = await readFile(await download.path(), 'utf8')
  for (const text of ['删', '确定']) await menu.locator('.replays > .corner').getByText(text).click()
  await expect.poll(() => replay.count()).toBe(0)
  await menu.getByText('导入录像...').click()
  for (const content of [file, file.slice(9), file]) {
    // Import a file with the name that older versions gave to replays.
    await menu.locator('.replays input').setInputFiles({ name: 'replay', mimeType: '', buffer: Buffer.from(content) })
    await menu.locator('.replays button').click()
    await replay.waitFor()
  }
  await expect.poll(() => dialogs).toEqual(['导入失败', '录像已存在'])
  expect(await run(({ lib }) => lib.videos!.length)).toBe(1)
  await replay.click()
  await restart(() => menu.getByText('播', { exact: true }).click())
  await pressButton('加速')
  expect(await page.locator('#system .glow').textContent()).toBe('加速')
  expect(await result.textContent({ timeout: 60_000 })).toBe(end)

  await restart(() => pressButton('返回'))
  await character.waitFor()
  expect(problems).toEqual([])
})
