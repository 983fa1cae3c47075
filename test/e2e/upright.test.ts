import { expect, test } from 'vitest'
import { openGame } from './browser.ts'

/** Returns the seats, controls and menu entries that overlap each other or leave the window. */
const findMisplaced = (): string[] =>
  ['#arena > .player', '#arena > .dialog, #control .control > div, #roundmenu', '.tabs > div:not(.underline), .page .round, .knob'].flatMap(
    (group) => {
      const nodes = [...document.querySelectorAll(group)].filter(
        (node) => node.checkVisibility({ opacityProperty: true }) && !node.closest('.removing'),
      )
      const boxes = nodes.map((node) => node.getBoundingClientRect())
      const isBeside = (a: DOMRect, b: DOMRect): boolean =>
        a.right <= b.left + 1 || b.right <= a.left + 1 || a.bottom <= b.top + 1 || b.bottom <= a.top + 1
      return nodes
        .filter((_, i) => boxes[i].left < 0 || boxes[i].right > innerWidth || !boxes.every((box, j) => j === i || isBeside(box, boxes[i])))
        .map((node) => node.id || node.textContent)
    },
  )

test('on an upright phone nothing overlaps or leaves the screen: in the tour, in the menu and at a table of eight', async () => {
  const { page, problems, run } = await openGame({ device: { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true } })
  const controls = page.locator('#control .control:not(.removing) > div')
  const checkLayout = async (): Promise<void> => {
    // Polls because opening and closing takes a moment.
    for (const [width, height] of [
      [360, 640],
      [844, 390],
      [390, 844],
    ]) {
      await page.setViewportSize({ width, height })
      await expect
        .poll(() => page.evaluate(findMisplaced), { message: `${await controls.allInnerTexts()} at ${width}x${height}` })
        .toEqual([])
    }
  }
  const words = (): Promise<string> => page.locator('#arena').innerText()
  for (let label = ''; label !== '完成';) {
    await checkLayout()
    const before = await words()
    label = await controls.last().innerText()
    // On a busy machine the page may miss a tap while the screen rotates.
    const answer = async (): Promise<string> => {
      if ((await words()) === before) await controls.last().tap()
      return words()
    }
    await expect.poll(answer, { interval: 3000 }).not.toBe(before)
  }
  await page.locator('.dialog .button.character.selectable').first().waitFor()
  await checkLayout()
  await page.locator('.dialog .button.character.selectable').first().tap()
  await expect.poll(() => run(({ game }) => game.me.name)).toBeTruthy()
  expect(problems).toEqual([])
})
