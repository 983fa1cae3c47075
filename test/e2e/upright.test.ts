import { expect, test } from 'vitest'
import { openGame, openTable } from './browser.ts'
import { openMenu } from './phone.ts'

const PHONE = { viewport: { width: 360, height: 640 }, hasTouch: true, isMobile: true }
const TOUCH = { touchscreen: true, totouched: true, phonelayout: true }

/** Returns the nodes that overlap another node of their group, leave the window, or are too small to press. */
const findMisplaced = (): string[] => {
  const MIN_BUTTON_PX = 36
  const buttons = '#control .control > div, .dialog .tdnode'
  const groups = [
    '#arena > .player, #arena > .card.thrown',
    '#arena:not(.choose-character) > :is(.player, .dialog)',
    '#arena > .dialog, #control .control > div, #roundmenu',
    '.tabs > div:not(.underline), .page .round, .knob',
    '.choices > div',
    '.deckbuilder > div',
    '.tdnode',
  ]
  return groups.flatMap((group) => {
    const nodes = [...document.querySelectorAll(group)].filter(
      (node) => node.checkVisibility({ opacityProperty: true }) && !node.closest('.removing'),
    )
    const boxes = nodes.map((node) => node.getBoundingClientRect())
    const isBeside = (a: DOMRect, b: DOMRect): boolean =>
      a.right <= b.left + 1 || b.right <= a.left + 1 || a.bottom <= b.top + 1 || b.bottom <= a.top + 1
    return nodes
      .filter((node, i) => {
        const { left, right, width, height } = boxes[i]
        const isSmall = node.matches(buttons) && Math.min(width, height) < MIN_BUTTON_PX
        return isSmall || left < 0 || right > innerWidth || !boxes.every((box, j) => j === i || isBeside(box, boxes[i]))
      })
      .map((node) => node.id || node.textContent || node.className)
  })
}

test('on a phone, nothing overlaps in the tutorial, in the menu and at a table of eight', async () => {
  const { page, problems, run } = await openGame({ device: PHONE })
  const controls = page.locator('#control .control:not(.removing) > div')
  const checkLayout = async (): Promise<void> => {
    // Poll the layout, because opening and closing panels takes a moment.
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
  const readText = (): Promise<string> => page.locator('#arena').innerText()
  for (let label = ''; label !== '完成';) {
    await checkLayout()
    const before = await readText()
    label = await controls.last().innerText()
    // Tap again if the page has not reacted. On a busy machine, a tap can get lost while the screen rotates.
    const repeatMissedTap = async (): Promise<string> => {
      if ((await readText()) === before) await controls.last().tap()
      return readText()
    }
    await expect.poll(repeatMissedTap, { interval: 3000 }).not.toBe(before)
  }
  await page.locator('.dialog .button.character.selectable').first().waitFor()
  await checkLayout()
  await page.locator('.dialog .button.character.selectable').first().tap()
  await expect.poll(() => run(({ game }) => game.me.name)).toBeTruthy()
  expect(problems).toEqual([])
})

test.each([5, 8])('with %i seats on an upright phone, nothing covers the seats', async (count) => {
  const { page, run, problems } = await openTable(TOUCH, PHONE)
  await page.locator('.dialog .button').first().waitFor()
  await run(({ game, ui }, count) => {
    for (const seat of ui.arena.querySelectorAll('.player')) seat.remove()
    game.players = Array.from({ length: count }, (_, position) => {
      const seat = ui.create.player(ui.arena)
      seat.dataset.position = String(position)
      return seat
    })
    ui.arena.setNumber(count)
    game.me.$throw([1, 2, 3, 4].map((number) => game.createCard('sha', 'spade', number)))
  }, count)
  await expect.poll(() => page.evaluate(findMisplaced)).toEqual([])
  await run(({ game, ui }) => {
    ui.clear()
    for (const [i, seat] of game.players.entries()) if (i % 2) seat.$dieflip('move')
  })
  await expect.poll(() => page.evaluate(findMisplaced)).toEqual([])
  await run(({ game, ui }) => {
    ui.dialog!.close()
    ui.arena.classList.remove('choose-character')
    const cards = [1, 2, 3, 4, 5, 6].map((number) => game.createCard('sha', 'spade', number))
    ui.create.dialog('弃置一张牌', '手牌区', cards, '装备区', cards, '判定区', cards)
  })
  await expect.poll(() => page.evaluate(findMisplaced)).toEqual([])
  expect(problems).toEqual([])
})

test('a long row of options does not cover the question after the phone rotates', async () => {
  const { page, run, problems } = await openTable(TOUCH, PHONE)
  await page.locator('.dialog .button').first().waitFor()
  await run(({ ui }) => {
    ui.dialog!.close()
    ui.create.control('手牌区的牌', '装备区的牌', '判定区的牌', '失去体力', '摸两张牌')
    ui.create.dialog('选择一项')
  })
  for (const [width, height] of [
    [844, 390],
    [390, 844],
    [640, 360],
    [360, 640],
  ]) {
    await page.setViewportSize({ width, height })
    await expect.poll(() => page.evaluate(findMisplaced), { message: `${width}x${height}` }).toEqual([])
  }
  expect(problems).toEqual([])
})

test('buttons that modes add to the top row are not cut off on an upright phone, and their panels open below them', async () => {
  const { page, run, problems } = await openTable(TOUCH, PHONE)
  await page.locator('.dialog .button').first().waitFor()
  await run(({ lib, ui }) => {
    for (const label of ['卡组', '友军: 一', '敌军: 一'])
      lib.setPopped(ui.create.system(label, null, true), () => ui.create.dialog('hidden', label))
  })
  await page.locator('#roundmenu').tap()
  const button = page.getByText('敌军: 一')
  await button.waitFor()
  const { x, y, width, height } = (await button.boundingBox())!
  expect(x + width).toBeLessThanOrEqual(PHONE.viewport.width)
  await button.tap()
  expect((await page.locator('.popped').boundingBox())!.y).toBeGreaterThanOrEqual(y + height)
  expect(problems).toEqual([])
})

test('the deck builder and the list of backgrounds fit on an upright phone', async () => {
  const opened = await openTable({ mode: 'stone', ...TOUCH }, PHONE)
  const { page, problems } = opened
  await openMenu(opened, '选项', '外观')
  await page.locator('.config', { hasText: '游戏背景' }).tap()
  await page.locator('.choices').waitFor()
  await expect.poll(() => page.evaluate(findMisplaced)).toEqual([])

  await opened.restart()
  await page.locator('#roundmenu').tap()
  await page.getByText('卡组管理').tap()
  await page.locator('.deckbuilder').waitFor()
  await expect.poll(() => page.evaluate(findMisplaced)).toEqual([])
  expect(problems).toEqual([])
})
