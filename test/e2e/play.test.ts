import type { Locator, Page } from 'playwright'
import { expect, test } from 'vitest'
import { openTable, type OpenedGame } from './browser.ts'

/** Plays until the local player's turn, then replaces their cards with a 杀. Returns a selector for the next seat. */
const playToFirstTurn = async ({ page, run }: OpenedGame, press: (character: Locator) => Promise<void>): Promise<string> => {
  await press(page.locator('.dialog .button.character').first())
  await page.waitForFunction(() => {
    const { _status, game, ui } = window.shared
    // Restore all hit points, so that all seats live until the local player's turn.
    for (const seat of game.players) seat.hp = seat.maxHp
    if (!_status.paused || !_status.imchoosing) return false
    if (_status.event.type === 'phase') return true
    for (let i = 0; i < 2; i++) ui.click.auto('forced')
  })
  return run(({ game, ui, _status }) => {
    for (const seat of game.players) {
      seat.clearSkills()
      for (const card of seat.getCards('hej')) card.discard()
    }
    ui.create.card(game.me.node.handcards1).init(['spade', 7, 'sha']).id = 'attack'
    ui.updatehl()
    delete _status.event._cardChoice
    game.uncheck()
    game.check()
    return `.player[data-position='${game.me.next.dataset.position}']`
  })
}

/** Waits until the node stops moving, then returns its centre. */
const findCenter = async (page: Page, selector: string): Promise<{ x: number; y: number }> => {
  const node = page.locator(selector)
  await node.hover({ trial: true })
  const { x, y, width, height } = (await node.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

const CARD = '#handcards1 #attack'

test('a card can be dragged onto a seat with the mouse', async () => {
  const opened = await openTable({})
  const { page, problems } = opened
  const target = await playToFirstTurn(opened, (character) => character.click())

  await page.locator(CARD).hover()
  await page.mouse.down()
  const { x, y } = await findCenter(page, target)
  await page.mouse.move(x, y, { steps: 5 })
  await page.mouse.up()

  await expect.poll(() => page.locator(CARD).count()).toBe(0)
  expect(problems).toEqual([])
})

test('a card can be dragged onto a seat with a finger on a phone', async () => {
  const phone = { viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true }
  const opened = await openTable({ touchscreen: true, totouched: true, phonelayout: true }, phone)
  const { page, problems } = opened
  const target = await playToFirstTurn(opened, (character) => character.tap())

  const client = await page.context().newCDPSession(page)
  const dispatchTouch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]): Promise<unknown> =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints })
  const [from, to] = [await findCenter(page, CARD), await findCenter(page, target)]
  await dispatchTouch('touchStart', from)
  await dispatchTouch('touchMove', { x: from.x, y: from.y - 30 })
  await dispatchTouch('touchMove', to)
  await dispatchTouch('touchEnd')

  await expect.poll(() => page.locator(CARD).count()).toBe(0)
  expect(problems).toEqual([])
})

test('a double click answers only one question', { retry: 1 }, async () => {
  const opened = await openTable({})
  const { page, run, problems } = opened
  await playToFirstTurn(opened, (character) => character.click())
  await run(({ game, _status }) => {
    for (const question of ['甲', '乙', '丙']) game.me.chooseBool(question)
    _status.event.finish()
    game.uncheck()
    game.resume()
  })
  const waitForQuestion = (question: string): Promise<unknown> =>
    page.waitForFunction((text) => window.shared.ui.dialog?.textContent === text, question)

  await waitForQuestion('甲')
  const { x, y } = await findCenter(page, '#control .control:not(.removing) > div:text-is("取消")')
  const clickCancel = (): Promise<void> => page.mouse.click(x, y)
  await Promise.all([clickCancel(), page.waitForTimeout(200).then(clickCancel)])
  await page.waitForTimeout(400)
  await waitForQuestion('乙')
  await clickCancel()
  await waitForQuestion('丙')
  // A player who clicks again and again must also be able to answer the question.
  const clickAndReadQuestion = async (): Promise<string | undefined> => {
    await clickCancel()
    return run(({ ui }) => ui.dialog?.textContent)
  }
  await expect.poll(clickAndReadQuestion, { interval: 100, timeout: 5000 }).not.toBe('丙')
  expect(problems).toEqual([])
})

test('a click does not answer a question that a slow device has not shown yet', { retry: 1 }, async () => {
  const opened = await openTable({})
  const { page, run } = opened
  await playToFirstTurn(opened, (character) => character.click())
  await run(({ game, ui, _status }) => {
    const drawSlowly = (): void => {
      const end = performance.now() + 800
      while (performance.now() < end);
    }
    ui.updates.push(() => {
      if (ui.dialog?.textContent === '乙') requestAnimationFrame(drawSlowly)
    })
    for (const question of ['甲', '乙']) game.me.chooseBool(question)
    _status.event.finish()
    game.uncheck()
    game.resume()
  })
  await page.waitForFunction(() => window.shared.ui.dialog?.textContent === '甲')
  const { x, y } = await findCenter(page, '#control .control:not(.removing) > div:text-is("取消")')
  const clickCancel = (): Promise<void> => page.mouse.click(x, y)
  await Promise.all([clickCancel(), page.waitForTimeout(500).then(clickCancel)])
  await page.waitForTimeout(500)
  expect(await run(({ ui }) => ui.dialog?.textContent)).toBe('乙')
})
