import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { chromium } from 'playwright'
import { expect, onTestFinished, test } from 'vitest'
import { findHeadedChromium } from '../../tools/run/chromium.mjs'
import { setTable } from './browser.ts'

type Point = [x: number, y: number]

test('on a phone, swipes open the menu and scroll lists, without leaving the page or choosing anything', { retry: 1 }, async () => {
  // Open a browser window, because headless browsers do not go back when the player swipes.
  const browser = await chromium.launch({ executablePath: findHeadedChromium() })
  onTestFinished(() => browser.close())
  const page = await browser.newPage({ viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true })
  await setTable(page, { touchscreen: true, totouched: true, phonelayout: true })
  await page.goto('data:text/html,before')
  await page.goto(pathToFileURL(resolve(process.env.DIST ?? 'dist', 'index.html')).href)

  const client = await page.context().newCDPSession(page)
  /** Swipes over the screen. The timestamps always span 0.1 s, because a slow swipe would not open the menu. */
  const swipe = async ([x, y]: Point, [right, down]: Point, moves: number): Promise<void> => {
    const startTime = Date.now() / 1000 - 0.1
    const touch = (
      type: 'touchStart' | 'touchMove' | 'touchEnd',
      share: number,
      ...touchPoints: { x: number; y: number }[]
    ): Promise<unknown> => client.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: startTime + share / 10 })
    await touch('touchStart', 0, { x, y })
    for (let move = 1; move <= moves; move++)
      await touch('touchMove', move / moves, { x: x + (right * move) / moves, y: y + (down * move) / moves })
    await touch('touchEnd', 1)
  }
  const menu = page.locator('.menu-container:not(.hidden)')
  await page.locator('.dialog .button.character').first().waitFor()
  // Swipe beside the dialog, because a swipe over the dialog would scroll it.
  const openMenu = async (): Promise<number> => {
    // A second swipe would close the menu.
    if (!(await menu.count())) await swipe([120, 20], [0, 300], 2)
    return menu.count()
  }
  await expect.poll(openMenu, { interval: 2000 }).toBe(1)
  await swipe([200, 200], [600, 0], 10)
  await page.waitForTimeout(500)
  expect(await menu.count()).toBe(1)
  await page.touchscreen.tap(820, 200)
  await expect.poll(() => menu.count()).toBe(0)

  await page.locator('#control').getByText('自由选将').tap()
  const list = page.locator('.dialog.picker:not(.removing)')
  await list.locator('.button').first().waitFor()
  await page.waitForTimeout(500)
  await swipe([420, 225], [0, -200], 8)
  await expect.poll(() => list.evaluate(({ scrollTop }) => scrollTop), { interval: 20 }).toBeGreaterThan(230)
  // The list still moves. The tap stops it.
  await page.touchscreen.tap(420, 150)
  await page.waitForTimeout(500)
  expect(await list.count()).toBe(1)
})
