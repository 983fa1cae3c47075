import type { BrowserContextOptions } from 'playwright'
import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

const PHONE: BrowserContextOptions = { viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true }
const TOUCH = { touchscreen: true, totouched: true, phonelayout: true }
const WINDOWS = [
  { width: 1280, height: 560 },
  { width: 1000, height: 640 },
  { width: 1280, height: 720 },
  { width: 1920, height: 1080 },
]

/** Creates tables of up to eight seats. Returns the seats that overlap each other or the local player's hand. */
const findOverlaps = ({ ui }: Window['shared']): string[] => {
  const found: string[] = []
  for (const old of ui.arena.querySelectorAll('.player')) old.remove()
  const seats: HTMLElement[] = []
  for (let count = 1; count <= 8; count++) {
    const seat = ui.create.player(ui.arena) as unknown as HTMLElement
    seat.dataset.position = String(count - 1)
    seats.push(seat)
    ui.arena.setNumber(count)
    const areas = [...seats, ui.mebg].map((node) => {
      node.style.transition = 'none'
      return node.getBoundingClientRect()
    })
    areas.forEach((a, i) => {
      for (let j = i + 1; j < areas.length; j++) {
        const b = areas[j]
        const apart = a.right <= b.left || b.right <= a.left || a.bottom <= b.top || b.bottom <= a.top
        if (!apart && !(i === 0 && j === count)) found.push(`${count} seats: ${i} and ${j === count ? 'the hand' : j}`)
      }
    })
  }
  return found
}

test.each([
  ['mobile', 'computer', WINDOWS],
  ['newlayout', 'computer', WINDOWS],
  ['default', 'computer', WINDOWS],
  ['long', 'computer', WINDOWS],
  ['long2', 'computer', WINDOWS],
  ['mobile', 'computer with the largest zoom', WINDOWS],
  ['default', 'computer with the largest zoom', WINDOWS],
  ['mobile', 'phone', [PHONE.viewport!]],
  ['mobile', 'phone with the largest zoom', [PHONE.viewport!]],
  ['long', 'phone', [PHONE.viewport!]],
  ['long', 'phone with the largest zoom', [PHONE.viewport!]],
  ['long2', 'phone', [PHONE.viewport!]],
  ['long2', 'phone with the largest zoom', [{ width: 667, height: 375 }]],
  ['newlayout', 'phone', [PHONE.viewport!]],
  ['default', 'phone', [PHONE.viewport!]],
])('in the layout "%s" on a %s, no seats overlap', async (layout, device, sizes) => {
  const isPhone = device.startsWith('phone')
  const ui_zoom = device.endsWith('zoom') ? 'ebig' : 'normal'
  const { page, run, problems } = await openTable({ layout, ui_zoom, ...(isPhone && TOUCH) }, isPhone ? PHONE : {})
  await page.waitForSelector('#mebg', { state: 'attached' })
  await page.waitForLoadState()
  for (const size of sizes) {
    await page.setViewportSize(size)
    await page.evaluate(() => new Promise(requestAnimationFrame))
    expect(await run(findOverlaps), `${size.width} × ${size.height}`).toEqual([])
  }
  expect(problems).toEqual([])
})

test('every style shows which hit points are lost', async () => {
  const { run } = await openTable()
  await run(({ game }) => Object.assign(game.players[0], { hp: 1, maxHp: 2 }).update())
  for (const style of ['emotion', 'glass', 'round', 'ol']) {
    await run(({ game, lib }, style) => {
      game.saveConfig('hp_style', style)
      ;(lib.configMenu.appearence.config.hp_style.onsave as () => void)()
    }, style)
    const readPictures = (): Promise<string[]> =>
      run(({ game }) => Array.from(game.players[0].node.hp.children, (point) => getComputedStyle(point).backgroundImage))
    await expect.poll(readPictures).toContainEqual(expect.stringContaining(`${style}4.png`))
  }
})

test('on a phone, many options wrap into rows, with the question above them', async () => {
  const { page, run, problems } = await openTable(TOUCH, PHONE)
  await page.waitForSelector('.dialog .button')
  await run(({ ui }) => {
    ui.dialog!.close()
    ui.create.control(...'一二三四五六七八九十')
    ui.create.dialog('选择一个数')
  })
  await page.waitForTimeout(500)
  const coveredLabels = await run(({ ui }) =>
    [...ui.control.querySelectorAll('.control > div'), ui.dialog as unknown as Element]
      .filter((node) => {
        const { x, y, width, height } = node.getBoundingClientRect()
        return !node.contains(document.elementFromPoint(x + width / 2, y + height / 2))
      })
      .map(({ textContent }) => textContent),
  )
  expect(coveredLabels).toEqual([])
  expect(problems).toEqual([])
})
