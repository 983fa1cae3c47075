import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

const phone = { viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true }

test.each([
  ['a mouse', {}, undefined],
  ['a finger', { touchscreen: true, totouched: true, phonelayout: true }, phone],
])('a game can be set up and started in the menu with %s', async (_name, settings, device) => {
  const { page, run, restart, problems } = await openTable(settings, device)
  const pressText = async (text: string): Promise<void> => {
    const node = page.getByText(text, { exact: true }).filter({ visible: true }).first()
    await (device ? node.tap() : node.click())
  }
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ ui }) => ui.click.config())
  await pressText('游戏人数')
  await pressText('五人')
  await restart(() => pressText('启'))

  expect(await run(({ game, get }) => [get.config('player_number'), game.players.length])).toEqual(['5', 5])
  expect(problems).toEqual([])
})

test('on a phone, a nickname is stored if the player starts a game immediately after typing it', async () => {
  const { page, run, restart } = await openTable({ touchscreen: true, totouched: true, phonelayout: true }, phone)
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ ui }) => ui.click.config())
  await page.locator('.page:visible .left').getByText('联机', { exact: true }).tap()
  await page.locator('.field').first().tap()
  await page.keyboard.press('Control+A')
  await page.keyboard.type('子龙')
  await restart(() => page.getByText('启', { exact: true }).tap())
  expect(await run(({ lib }) => lib.config.connect_nickname)).toBe('子龙')
})

test('on a phone, players can return from a game to the choice of modes', async () => {
  const { page, run, problems } = await openTable({ touchscreen: true, totouched: true, phonelayout: true }, phone)
  await run(({ game }) => game.saveConfig('show_splash', 'init'))
  await page.locator('#roundmenu').tap()
  await page.getByText('退出', { exact: true }).tap()
  await page.locator('#splash').waitFor()
  expect(problems).toEqual([])
})

test('custom button heights are applied at the start', async () => {
  const { run } = await openTable({ custom_button: true, custom_button_system_top: '5x' })
  expect(await run(({ ui }) => getComputedStyle(ui.config2).paddingTop)).toBe('11px')
})

test('on a phone, players can write at once when they open a long chat', async () => {
  const { page, run, problems } = await openTable({ touchscreen: true, totouched: true, phonelayout: true }, phone)
  await run(({ lib, game, ui }) => {
    lib.chatHistory = Array.from({ length: 20 }, (_, i) => ['曹操', `第${i + 1}句`])
    game.me ??= game.players[0]
    ui.create.chat()
  })
  await page.locator('#roundmenu').tap()
  await page.getByText('聊天', { exact: true }).tap()
  const input = page.locator('.hoverdialog input')
  await expect.poll(() => input.evaluate((node) => node === document.activeElement)).toBe(true)
  const { y, height } = (await input.boundingBox())!
  expect(y + height).toBeLessThan(phone.viewport.height)
  await page.keyboard.type('你好')
  expect(await input.inputValue()).toBe('你好')
  expect(problems).toEqual([])
})

test('importing exported settings changes only the settings in the file', async () => {
  const { page, run, restart, dialogs } = await openTable()
  await page.waitForFunction(() => window.shared.ui.menuContainer)
  await run(({ game, ui }) => {
    game.saveConfig('game_speed', 'vslow')
    game.saveConfig('difficulty', 'hard', 'identity')
    game.save('deckList', { 甲: { career: 'mage', deck: ['a'] } }, 'stone')
    game.save('save1', { money: 1, character: ['caocao'] }, 'chess')
    ui.click.config()
    ui.click.menuTab!('选项')
  })
  const others = page.locator('.page:visible .left').getByText('其它')
  await others.click()
  const download = page.waitForEvent('download')
  await page.getByText('导出游戏设置').click()
  const file = await download
  expect(file.suggestedFilename()).toMatch(/^Velkar - 数据 - .*\.txt$/)

  await run(({ game }) => {
    game.saveConfig('game_speed', 'fast')
    game.saveConfig('difficulty', 'easy', 'identity')
    game.saveConfig('tao_enemy', true)
    game.saveConfig('coin', 7)
    game.save('deckList', { 甲: { career: 'mage', deck: ['b'] } }, 'stone')
    void game.changeSaved<object>('save1', {}, (campaign) => ({ ...campaign, money: 2 }), 'chess')
  })
  await page.getByText('导入游戏设置').click()
  await page.locator('.config input[type=file]').setInputFiles(await file.path())
  await page.getByRole('button', { name: '确定' }).click()
  const question = page.locator('.prompt-container')
  await question.getByText('替换为较早的卡组（甲）').click()
  await restart(() => question.getByText('导入').click())

  expect(dialogs).toEqual(['导入成功'])
  const values = await run(({ lib, get }) => [lib.config.game_speed, get.config('difficulty'), lib.config.tao_enemy, lib.config.coin])
  expect(values).toEqual(['vslow', 'hard', false, 7])
  const { stone, chess } = await run(({ game }) => new Promise<any>((resolve) => game.getDB('data', null, resolve)))
  expect(stone.deckList).toEqual({ 甲: { career: 'mage', deck: ['a'] } })
  // The file contains an older state of the same campaign, which must not become a second campaign.
  expect([chess.save1.money, chess.save2]).toEqual([2, undefined])
})
