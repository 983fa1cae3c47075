import { expect, test } from 'vitest'
import { openGame } from './browser.ts'

test('a new player can skip the tutorial, choose a role and a character, and start the game', async () => {
  const { page, run, problems } = await openGame()
  const pressText = (text: string): Promise<void> =>
    page.locator('#control .control:not(.removing, .disabled) > div', { hasText: text }).click()
  const listOfferedCharacters = (): Promise<string[]> => page.locator('.dialog:not(.removing) .button.character').allInnerTexts()

  await pressText('跳过向导')
  await page.locator('.dialog .tdnode', { hasText: '反贼' }).click()
  await page.waitForFunction(() => window.shared.game.me.identity === 'fan')
  expect((await listOfferedCharacters()).length).toBe(3)
  expect(
    await run(({ game }) =>
      game.players
        .map((seat) => seat.identity)
        .sort()
        .join(' '),
    ),
  ).toBe('fan fan fan fan nei zhong zhong zhu')

  await pressText('更换')
  await pressText('自由选将')
  await page.locator('.picker .filters div', { hasText: /^吴$/ }).click()
  await page.locator('.picker .button.character:not(.nodisplay)').first().click()

  await page.waitForFunction(() => window.shared._status.gameStarted)
  expect(await run(({ game, lib }) => [game.players.every((seat) => seat.name), game.me.group, lib.config.new_tutorial])).toEqual([
    true,
    'wu',
    true,
  ])
  expect(problems).toEqual([])
})
