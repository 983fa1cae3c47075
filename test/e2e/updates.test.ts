import { appendFileSync, existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'
import { writeAssets } from '../../tools/build/manifests.mjs'
import { openTable } from './browser.ts'
import { openMenu, openPhone, startUpdateServer } from './phone.ts'

const writeFiles = (folder: string, files: Record<string, string>): void => {
  for (const [file, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, file)), { recursive: true })
    writeFileSync(join(folder, file), text)
  }
}

const CHANGED_FILES = ['game/game.js', 'layout/default/menu.css']

test('an interrupted or damaged update keeps the old version', async () => {
  const source = await startUpdateServer()
  const phone = await openPhone(source)
  const { page, run, restart, folder, calls, dialogs, problems } = phone
  const paths = [...CHANGED_FILES, 'game/update.js']
  const readChangedFiles = (tree: string): string[] => paths.map((path) => readFileSync(join(tree, path), 'utf8'))
  const [before, names] = [readChangedFiles(folder), readdirSync(folder)]
  source.release({ version: '0.2', update: '0.1', changeLog: ['一', 'players://[]', '二'], files: CHANGED_FILES })
  await openMenu(phone, '其它', '更新')
  const checkForUpdate = (): Promise<void> => run(({ game }) => game.checkForUpdate!())

  for (source.cut of ['game/update.js', 'game/source.js', 'game/sums.js', ...CHANGED_FILES]) await checkForUpdate()
  expect(dialogs).toEqual(['连接失败', '更新地址有误', '更新地址有误'])
  source.cut = undefined
  const sound = readFileSync(join(source.master, CHANGED_FILES[0]))
  appendFileSync(join(source.master, CHANGED_FILES[0]), 'spoilt')
  await checkForUpdate()
  expect(await page.locator('.updates .failed').textContent()).toBe('游戏更新失败，当前版本未改动（2/3）')
  expect([readChangedFiles(folder), readdirSync(folder), await run(({ lib }) => lib.version)]).toEqual([before, names, '0.1'])

  writeFileSync(join(source.master, CHANGED_FILES[0]), sound)
  await page.getByText('检查游戏更新').click()
  await page.getByText('游戏更新完毕（3/3）').waitFor()
  expect(calls.at(-1)).toEqual(['confirm', '一；二', '有新版本0.2可用，是否下载？', ['确定', '取消']])
  expect(readChangedFiles(folder)).toEqual(readChangedFiles(source.master))
  await restart(() => page.getByRole('button', { name: '重新启动' }).click())
  expect(await run(({ lib }) => lib.version)).toBe('0.2')

  writeFiles(join(folder, '~update'), { '~contents': '["game/gone.js","layout/new/a.css"]', 'layout/new/a.css': 'new' })
  await page.evaluate(() => localStorage.setItem('tavrik_moving', ''))
  await restart()
  expect([readFileSync(join(folder, 'layout/new/a.css'), 'utf8'), readdirSync(folder)]).toEqual(['new', names])

  await openMenu(phone, '其它', '更新')
  dialogs.length = 0
  for (source.cut of ['game/update.js', undefined]) await run(({ game }) => game.checkForUpdate!(false))
  await checkForUpdate()
  expect(dialogs, 'automatic checks show each message once, and no failures').toEqual(['当前版本已是最新'])
  expect(problems).toEqual([])
})

test('an update of assets downloads only the selected assets that are missing', async () => {
  const source = await startUpdateServer()
  const wanted = ['image/character/caocao.jpg', 'image/card/sha.png', 'image/skin/caocao/1.jpg', 'font/a b.ttf']
  const others = ['image/character/nobody.jpg', 'audio/effect/win.mp3', 'image/mode/stone/a.jpg']
  writeFiles(source.master, Object.fromEntries([...wanted, ...others].map((path) => [path, 'content'])))
  writeAssets(source.master, '0.2')
  const phone = await openPhone(source)
  const { page, dialogs, folder } = phone
  await openMenu(phone, '其它', '更新')
  await page.getByText('皮肤素材').click()
  source.cut = 'sha.png'
  await page.getByText('检查素材更新').click()
  await page.getByText('部分素材下载失败，请重新检查（3/4）').waitFor()
  await page.getByText('素材版本：无').waitFor()
  source.cut = undefined
  await page.getByText('检查素材更新').click()
  await page.getByText('素材更新完毕（1/1）').waitFor()
  await page.getByText('素材版本：0.2').waitFor()
  expect([[...wanted, ...others].filter((path) => existsSync(join(folder, path))), dialogs]).toEqual([wanted, []])
})

test('on a phone, the game is installed only after all its files are downloaded', async () => {
  const source = await startUpdateServer()
  const phone = await openPhone(source, async (page, folder) => {
    await page.evaluate((site) => (window.prompt = () => site), source.address + 'master')
    await page.getByText('选择下载源').click()
    source.cut = 'card/standard.js'
    await page.getByText('下载Velkar').click()
    await page.getByText('游戏文件下载失败').waitFor()
    expect([readdirSync(folder), await page.evaluate(() => localStorage.tavrik_inited)]).toEqual([[], undefined])
    source.cut = undefined
    await page.getByText('重试').click()
    await page.getByText('下载Velkar').click()
  })
  await openMenu(phone, '其它', '更新')
  expect(await phone.run(({ lib }) => [lib.device, lib.assetURL])).toEqual(['android', '/data/'])
  rmSync(join(phone.folder, 'game/game.js'))
  await phone.run(({ game }) => game.reload())
  await phone.page.getByText('下载Velkar').waitFor()
  expect(phone.problems).toEqual([])
})

const createCatalogueEntry = (name: string, moreFields = ''): string =>
  `extension["${name}"]={author:'某',size:'1KB',version:'2',intro:'<b>好</b><img src=x onerror="window.ran=1">',${moreFields}};`
const createScript = (name: string): string => `game.import('extension', { name: '${name}' })`

test('the game starts on a phone even if an update cannot be finished yet', async () => {
  const { page, run, restart } = await openPhone(await startUpdateServer())
  await page.addInitScript(`if (localStorage.tavrik_moving) window.shellHost = { postMessage() {} }`)
  await run(() => localStorage.setItem('tavrik_moving', 'true'))
  await restart()
  expect(await run(() => localStorage.getItem('tavrik_moving'))).toBe('true')
})

test('the catalogue installs an extension only if it is complete and has the expected name', async () => {
  const source = await startUpdateServer()
  writeFiles(join(source.root, 'tavrik-extension/master'), {
    'catalog.js':
      createCatalogueEntry('甲', `files:['图/a.jpg'],netdisk:'https://disk.invalid/'`) +
      createCatalogueEntry('乙', `files:['b.jpg']`) +
      createCatalogueEntry('丙'),
    '甲/extension.js': createScript('甲'),
    '甲/图/a.jpg': 'picture',
    '乙/extension.js': createScript('乙'),
    '丙/extension.js': createScript('甲'),
  })
  const phone = await openPhone(source)
  const { page, run, restart, folder, calls, dialogs } = phone
  const openCatalogue = async (): Promise<void> => {
    await run(({ lib }) => (lib.updateURL = lib.config.updateURL!))
    await openMenu(phone, '扩展', '获取扩展')
  }
  const findButton = (name: string) => page.locator('.offer', { hasText: name }).getByRole('button')
  // Simulate that the player already has an extension with the name 甲.
  await run(({ game }) => game.changeList('extensions', '甲', true))
  await openCatalogue()
  await page.getByText('网盘链接').click()
  for (const [name, end] of Object.entries({ 甲: '安装成功', 乙: '下载失败', 丙: '安装失败' })) {
    await findButton(name).click()
    await expect.poll(() => findButton(name).textContent()).toBe(end)
  }
  expect(dialogs).toEqual(['已有扩展“甲”，是否覆盖？'])
  expect([calls, await page.evaluate('window.ran')]).toEqual([[['open', 'https://disk.invalid/', '_system']], undefined])
  await restart(() => page.locator('.catalogue').getByText('重新启动').click())
  await openCatalogue()
  expect(await findButton('甲').textContent()).toBe('已安装')
  expect([await run(({ lib }) => Object.keys(lib.extensionPack)), existsSync(join(folder, 'extension/甲/图/a.jpg'))]).toEqual([
    ['甲'],
    true,
  ])
})

test('the extension catalogue cannot run code in a browser', async () => {
  const source = await startUpdateServer()
  const writeCatalogue = (text: string): void => writeFiles(source.root, { 'tavrik-extension/master/catalog.js': text })
  const opened = await openTable()
  const { page, run } = opened
  await openMenu(opened, '其它', '关于')
  await page.evaluate('window.open = (address) => (window.ran = address)')
  await run(({ lib }, address) => (lib.updateURL = address), source.address)
  writeCatalogue(createCatalogueEntry('甲') + 'window.ran = alert(1)')
  await openMenu(opened, '扩展', '获取扩展')
  await page.getByText('连接失败').waitFor()
  writeCatalogue(createCatalogueEntry('甲', `netdisk:'javascript:alert(1)'`))
  await openMenu(opened, '扩展', '获取扩展')
  await page.getByText('下载扩展').click()
  expect([await page.evaluate('window.ran'), opened.dialogs]).toEqual([undefined, []])
})
