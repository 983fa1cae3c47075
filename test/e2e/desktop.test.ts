import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import { dirname, join } from 'node:path'
import { chromium } from 'playwright'
import { expect, onTestFinished, test } from 'vitest'
import { WebSocket } from 'ws'
import { URLS } from '../../src/shell/urls.ts'
import { findHeadedChromium } from '../../tools/run/chromium.mjs'
import { copyGame, startUpdateServer, createTemporaryFolder } from './phone.ts'

test('the desktop app can reinstall and update the game, install extensions, and accept guests', async () => {
  const folder = copyGame(join(createTemporaryFolder(), '游戏'))
  // Simulate an update that was interrupted during its installation.
  const unfinishedUpdate = { '~contents': '["game/moved.js","layout/new/a.css","game/game.js"]', 'layout/new/a.css': 'new' }
  for (const [file, text] of Object.entries(unfinishedUpdate)) {
    mkdirSync(dirname(join(folder, '~update', file)), { recursive: true })
    writeFileSync(join(folder, '~update', file), text)
  }
  const program = spawn(process.execPath, [join(folder, 'main.js'), '--headless', '--remote-debugging-port=0'], {
    env: { ...process.env, CHROMIUM: findHeadedChromium() },
    stdio: 'inherit',
  })
  const ended = once(program, 'exit')
  onTestFinished(() => void program.kill())
  const readDebugPort = (): number => Number.parseInt(readFileSync(join(folder, '.profile/DevToolsActivePort'), 'utf8'))
  await expect.poll(readDebugPort, { timeout: 30_000 }).toBeGreaterThan(0)
  const browser = await chromium.connectOverCDP(`http://127.0.0.1:${readDebugPort()}`)
  const [context] = browser.contexts()
  const page = context.pages()[0] ?? (await context.waitForEvent('page'))
  await page.locator('#arena').waitFor()
  expect([readFileSync(join(folder, 'layout/new/a.css'), 'utf8'), existsSync(join(folder, '~update'))]).toEqual(['new', false])

  const results = await page.evaluate(async () => {
    const { files } = window.shell!
    await files.write('note', new Uint8Array(100_000).fill(200))
    const refused = [
      files.read('../游戏2/note'),
      files.write('../note', new Uint8Array()),
      files.download('http://localhost:1@a.invalid/', 'x'),
    ]
    return [(await files.read('note')).at(-1), ...(await Promise.allSettled(refused)).map((end) => 'reason' in end && end.reason.message)]
  })
  expect(results).toEqual([200, expect.stringMatching('outside'), expect.stringMatching('outside'), expect.stringMatching('not secure')])

  const source = await startUpdateServer()
  const game = join(source.master, 'game/game.js')
  writeFileSync(game, readFileSync(game, 'utf8').replaceAll(URLS.updates, source.address))
  source.release({ version: '0.2', update: '0.1', files: ['game/game.js'] })
  await page.evaluate((site) => localStorage.setItem('tavrik_download_source', site), source.address + 'master/')
  const pressText = (within: string, text: string | RegExp): Promise<void> =>
    page.locator(within).getByText(text).first().dispatchEvent('click')
  await pressText('.menu > .tabs', '选项')
  await pressText('.page > .left', /^其它$/)
  await pressText('.menu', '重新下载游戏')
  await pressText('.menu', '单击以确认')
  await page.getByText('下载Velkar').click()
  await page.locator('#splash > div').first().click()
  expect(readFileSync(join(folder, 'game/game.js'), 'utf8').endsWith('/* 0.2 */')).toBe(true)

  source.release({ version: '0.3', update: '0.2', files: ['game/game.js'] })
  await pressText('.menu > .tabs', '其它')
  await pressText('.page > .left', /^更新$/)
  const question = page.waitForEvent('dialog')
  await pressText('.menu', '检查游戏更新')
  expect((await question).message()).toBe('有新版本0.3可用，是否下载？')
  await (await question).accept()
  await page.getByText('游戏更新完毕（2/2）').waitFor()
  expect(readFileSync(join(folder, 'game/game.js'), 'utf8').endsWith('/* 0.3 */')).toBe(true)

  const catalogue = join(source.root, 'tavrik-extension/master')
  mkdirSync(join(catalogue, '甲'), { recursive: true })
  writeFileSync(join(catalogue, 'catalog.js'), `extension["甲"]={version:'1'};`)
  writeFileSync(join(catalogue, '甲/extension.js'), `game.import('extension', { name: '甲' })`)
  await pressText('.menu > .tabs', '扩展')
  await pressText('.page > .left', '获取扩展')
  await pressText('.offer', '下载扩展')
  await page.getByText('安装成功').waitFor()
  expect(readFileSync(join(folder, 'extension/甲/extension.js'), 'utf8')).toContain('甲')

  const taken = createServer().listen(0)
  const { port } = taken.address() as AddressInfo
  const listenForGuests = (): Promise<unknown> =>
    page.evaluate((port) => window.shell!.listen!(port, (guest) => guest.on('message', (text) => guest.send(text + '!'))), port)
  await expect(listenForGuests()).rejects.toThrow('EADDRINUSE')
  await once(taken.close(), 'close')
  await listenForGuests()
  const guest = new WebSocket(`ws://127.0.0.1:${port}`).on('open', () => guest.send('杀'))
  expect(String((await once(guest, 'message'))[0])).toBe('杀!')
  await Promise.all([once(guest, 'close'), page.reload()])

  await page.evaluate(() => void setTimeout(() => window.shell!.exit!()))
  expect(await ended).toEqual([0, null])
}, 120_000)
