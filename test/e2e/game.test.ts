import { expect, test } from 'vitest'
import { openTable } from './browser.ts'

/** Selectors of the controls to press, in order of preference: confirm a complete answer, select something, cancel. */
const PRESSES = [
  '#control .control:not(.removing) > div:text-is("确定")',
  '.dialog:not(.removing) .button.selectable:not(.selected)',
  '.player.selectable:not(.selected)',
  ':is(#me, .equips) .card.selectable:not(.selected)',
  '#control .control:not(.removing) > div:text-matches("^(取消|结束回合)$")',
  '#control .control:not(.removing) > div:not(:text-matches("更换|自由选将|提示|重新开始"))',
  '.dialog:not(.removing) .pointerdiv',
]

test('a player can play a whole game with the mouse', { retry: 1 }, async () => {
  const { page, run, problems } = await openTable({ characters: ['standard'], cards: ['standard'], doubleclick_intro: false })
  await page.locator('.dialog .button.character').first().click()
  await page.waitForFunction(() => window.shared._status.gameStarted)
  // Give the other seats few hit points, so that the game is short.
  await run(({ game, lib }) => {
    lib.config.duration = 20
    for (const seat of game.players) if (seat !== game.me) seat.hp = 2
  })
  const end = page.locator('.dialog:has(.statistics) .content')
  let presses = 0
  while (!(await end.isVisible())) {
    for (const selector of PRESSES) {
      const [item] = await page.locator(selector).all()
      if (!(await item?.isVisible())) continue
      // Press near the left edge, because the next card may cover the rest.
      const pressed = await item.click({ position: { x: 12, y: 20 }, timeout: 2000 }).then(
        () => true,
        () => false,
      )
      if (pressed && ++presses) break
    }
  }

  expect(await end.textContent()).toMatch(/^战斗(胜利|失败)/)
  expect(await run(({ game, _status }) => [_status.auto, game.players.length])).toEqual([false, 1])
  // Expect only a few presses, because the game can be over soon.
  expect(presses).toBeGreaterThan(2)
  expect(problems).toEqual([])
})
