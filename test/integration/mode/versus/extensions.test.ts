import { expect, test } from 'vitest'
import { listFoes, kill, startBattleWithoutTurns, watchResult } from './table.ts'

test.each([
  ['standard', ['chooseCharacter', 'versusPhaseLoop', 'replacePlayer']],
  ['three', ['chooseCharacterThree', 'phaseLoopThree']],
  ['jiange', ['chooseCharacterJiange', 'phaseLoopJiange']],
  ['two', ['chooseCharacterTwo', 'replacePlayerTwo']],
  ['four', ['chooseCharacterFour']],
  ['endless', ['chooseCharacterEndless']],
] as const)('extensions can replace the methods of the sub-mode "%s"', (subMode, names) => {
  const called: string[] = []
  for (const name of names) {
    const method = game[name] as (...args: unknown[]) => any
    game[name] = (...args: unknown[]) => {
      called.push(name)
      return method(...args)
    }
  }
  startBattleWithoutTurns(subMode, { replace_character_two: true })
  watchResult()
  kill(listFoes()[0])
  expect(called).toEqual(names)
})

test('extensions can show the reserves in a dialog, and can let the player control another seat', () => {
  startBattleWithoutTurns('standard')
  game.versusCheckEnemy()
  expect([_status.paused2, ui.intro!.buttons.map(({ link }) => link)]).toEqual([true, _status.enemy])
  game.versusCheckEnemy()
  game.versusSwapPlayer()
  const [button] = ui.intro!.buttons
  button.click()
  game.versusSwapPlayer()
  expect([game.me === button.link, _status.paused2, ui.intro]).toEqual([true, false, undefined])
  game.updateLineMe()
  expect(ui.linemectx!.getImageData(0, 0, ui.lineme!.width, ui.lineme!.height).data.some(Boolean)).toBe(true)
})
