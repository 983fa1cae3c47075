import { expect, test, vi } from 'vitest'
import { run } from '../../../page.ts'
import { opening } from '../../../harness.ts'
import { listPlayableDecks } from '../../../../src/mode/stone/decks.ts'

test('the older stone duel allows a deck of thirty identical cards', () => {
  game.save('test', true)
  game.save('deckList', { plain: { career: 'mage', deck: Array(30).fill('sha') } })
  const firstTurn = vi.spyOn(game, 'stoneLoop').mockImplementation(() => {})
  game.createEvent('game', false).setContent(opening)
  game.loop()
  run()
  expect(firstTurn).toHaveBeenCalledOnce()
  expect([game.me.countCards('h'), game.enemy.countCards('h'), ui.discardPile.childElementCount]).toEqual([4, 4, 4])
  expect(listPlayableDecks().map(([name]) => name)).toEqual(['plain'])
  expect(ui.deckBuilder!.querySelectorAll('.button').length).toBeGreaterThan(50)
})
