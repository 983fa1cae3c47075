import { readFile } from 'node:fs/promises'
import { strFromU8, unzipSync } from 'fflate'
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

const SCENE_NAME = 'a/b<i>'
const SANITIZED_SCENE_NAME = 'a/b＜i＞'

const createActions = (page: Page) => ({
  press: (text: string) => page.getByText(text, { exact: true }).locator('visible=true').first().click(),
  select: (index: number, value: string) => page.locator('.launcher select:visible').nth(index).selectOption(value),
})

test('a scene can be created, played in a stage, exported and installed on another device', { timeout: 180_000 }, async () => {
  const { page, run, restart, dialogs, problems } = await openTable({ mode: 'brawl' })
  const { press, select } = createActions(page)
  await press('创建关卡')
  await press('创建场景')
  await page.getByLabel('场景名称').fill(SCENE_NAME)
  await page.getByLabel('场景描述').fill('<b>rules</b>')
  for (const [role, character] of [
    ['zhu', 'zhangfei'],
    ['zhu', 'guanyu'],
  ]) {
    await press('添加角色')
    await select(0, role)
    await select(2, character)
    if (character === 'zhangfei') await page.getByLabel('翻面').check()
    await press('确定')
  }
  await select(0, 'fan')
  await page.getByLabel('玩家').check()
  await press('确定')
  await press('场景选项')
  await select(4, 'win')
  await press('确定')
  await press('保存场景')
  expect(dialogs).toEqual(['请创建至少1个场景', '不能有两个主公'])
  expect(await page.locator('.page > .text').textContent()).toBe('（身份模式）<b>rules</b>')

  await press('创建关卡')
  await page.getByLabel('关卡名称').fill('coin')
  for (const text of ['添加场景', '添加场景', '保存关卡']) await press(text)
  await expect.poll(() => page.locator('.level.unselectable').count()).toBe(1)
  await press('斗')
  await page.locator('.control:not(.disabled)', { hasText: '下一关' }).waitFor()
  await restart(() => press('下一关'))
  await page.locator('.control:not(.disabled)', { hasText: '重新开始' }).waitFor()
  await restart(() => press('返回'))
  expect(await page.locator('.level').evaluateAll((levels) => levels.map(({ classList }) => classList[3]))).toEqual([undefined, 'active'])
  expect(await run(({ lib }) => [lib.config.mode, lib.storage.stage.coin.level])).toEqual(['brawl', 1])

  const archives: number[][] = []
  for (const entry of ['coin', SANITIZED_SCENE_NAME]) {
    await press(entry)
    const [download] = await Promise.all([page.waitForEvent('download'), press('导出扩展')])
    archives.push([...(await readFile(await download.path()))])
  }
  const other = await openTable({ mode: 'brawl' })
  for (const bytes of archives)
    await other.run(({ game }, bytes) => new Promise<void>((done) => game.importExtension(new Uint8Array(bytes), done)), bytes)
  await other.restart()
  expect(await other.run(({ lib }) => [Object.keys(lib.storage.scene), lib.storage.stage.coin.level])).toEqual([[SANITIZED_SCENE_NAME], 0])
  await createActions(other.page).press('coin')
  await createActions(other.page).press('管理扩展')
  await other.page.locator('.menu-container .active', { hasText: 'coin关卡' }).waitFor()
  expect([...problems, ...other.problems]).toEqual([])
})

test('an unfinished stage or scene is not lost without a question', { timeout: 120_000 }, async () => {
  const { page, restart, dialogs, problems } = await openTable({ mode: 'brawl' })
  const { press, select } = createActions(page)
  const saveScene = async (name: string): Promise<void> => {
    await press('创建场景')
    await page.getByLabel('场景名称').fill(name)
    for (const _ of '两人') for (const text of ['添加角色', '确定']) await press(text)
    await press('保存场景')
    await page.locator('.page > .caption', { hasText: name }).waitFor()
  }
  await saveScene('甲')
  await press('创建关卡')
  await page.getByLabel('关卡名称').fill('coin')
  await press('添加场景')
  await saveScene('乙')
  await press('创建关卡')
  await select(0, '乙')
  await press('添加场景')
  await press('保存关卡')
  expect(await page.locator('.page .level').allTextContents()).toEqual(['甲', '乙'])

  await press('创建场景')
  await page.getByLabel('场景名称').fill('丙')
  await press('甲')
  await press('编辑场景')
  await page.getByLabel('场景名称').fill('丁')
  await restart()
  await press('创建关卡')
  await page.getByLabel('关卡名称').fill('戊')
  await restart()
  expect(dialogs).toEqual([...Array(2).fill('编辑中的场景还没有保存，是否放弃？'), '编辑中的关卡还没有保存，是否放弃？'])
  expect(problems).toEqual([])
})

test("an installed scene can be updated, and never replaces the player's own scenes", async () => {
  const { page, run, restart, problems } = await openTable({ mode: 'brawl' })
  const seat = { name: 'guanyu', name2: 'none', identity: 'fan', position: 0, handcards: [], equips: [], judges: [] }
  const createScene = (intro: string, players: unknown[] = [seat, seat]): Record<string, unknown> => {
    return { name: '甲', intro, players, cardPileTop: [], cardPileBottom: [], discardPile: [] }
  }
  const storeScenes = (scenes: Record<string, unknown>): Promise<unknown> =>
    run(({ game }, scenes) => game.changeSaved('scene', {}, (all) => void Object.assign(all, scenes)), scenes)
  const importExtension = (script: string): Promise<unknown> =>
    run(({ game }, script) => new Promise<void>((done) => game.importExtension({ 'extension.js': script }, done)), script)
  const restartAndListScenes = async (): Promise<string[]> => {
    await restart()
    const scenes = await run(({ lib }) => Object.entries((lib as any).brawl).filter(([id]) => id.startsWith('scene_')))
    return scenes.map(([id, { intro }]: any) => id.slice(6) + intro)
  }
  const broken = {
    空: { name: '空', intro: '' },
    多: createScene('', Array(3000).fill(seat)),
    错: createScene('', [seat, { ...seat, equips: 5 }]),
  }
  await storeScenes({ 甲: createScene('old'), ...broken })
  await run(({ game }) => game.save('currentBrawl', 'scene_多'))
  expect(await restartAndListScenes()).toEqual(['甲old'])

  await createActions(page).press('甲')
  const [download] = await Promise.all([page.waitForEvent('download'), createActions(page).press('导出扩展')])
  const script = strFromU8(unzipSync(await readFile(await download.path()))['extension.js'])
  await run(({ game }) => game.changeSaved('scene', {}, (all: any) => void delete all.甲))
  await importExtension(script)
  expect(await restartAndListScenes()).toEqual(['甲old'])
  await importExtension(script.replace('old', 'new'))
  expect(await restartAndListScenes()).toEqual(['甲new'])
  await storeScenes({ 甲: createScene('own') })
  for (const _ of ['added', 'known']) expect(await restartAndListScenes()).toEqual(['甲own', '甲(1)new'])
  await createActions(page).press('甲')
  await createActions(page).press('删除场景')
  expect(await restartAndListScenes()).toEqual(['甲(1)new'])
  expect(problems).toEqual([])
})

test('the replay of a brawl shows a mark that exists only in that brawl', { timeout: 120_000 }, async () => {
  const { page, run, restart, problems } = await openTable({ mode: 'brawl' })
  for (const text of ['唯我独尊', '斗']) await createActions(page).press(text)
  await page.waitForFunction(() => window.shared._status.imchoosing)
  await run(({ ui }) => ui.click.auto('forced'))
  await page.waitForFunction(() => window.shared.game.phaseNumber)
  await run(({ game }) => game.over(true))
  await restart(() =>
    run(({ game }) =>
      game.getDB('video', null, (replays) => Object.values<SavedReplay>(replays).forEach(({ time, mode }) => game.playVideo(time, mode))),
    ),
  )
  await page.locator('.mark', { hasText: '尊' }).waitFor()
  expect(problems).toEqual([])
})
