import { expect, test } from 'vitest'
import { fill, fire, names, play, sit, use } from '../table.ts'

test('a substitute of 通念 is played as the enemy’s own card, and is gone', () => {
  const [jiesi, foe] = sit(['mtg_jiesi'], ['xuzhu', 'sha'])
  play(() => fire('mtongnian', jiesi))
  const [substitute] = jiesi.getCards('h')
  expect([substitute.name, substitute.classList.contains('glow')]).toEqual(['sha', true])
  play(() => jiesi.useCard(substitute, foe))
  expect([names(jiesi), names(foe), foe.hp, !!substitute.destroyed]).toEqual(['', '', 3, true])
})

test('a substitute takes another face with each card that is used', () => {
  const [jiesi] = sit(['mtg_jiesi'], ['xuzhu', 'sha', 'tao'])
  fill(2)
  play(() => fire('mtongnian', jiesi))
  const [substitute] = jiesi.getCards('h')
  const { name } = substitute
  use(jiesi, 'wuzhong', jiesi)
  expect([name, substitute.name].sort()).toEqual(['sha', 'tao'])
})

test('幻逸 turns one card aside', () => {
  const [jiesi, user, decoy] = sit(['mtg_jiesi'], ['xuzhu'], ['xuzhu'])
  jiesi.storage.mhuanyi_target = [decoy, 0]
  jiesi.addTempSkill('mhuanyi_target')
  use(user, 'sha', jiesi)
  use(user, 'sha', jiesi)
  expect([jiesi.hp, decoy.hp]).toEqual([2, 3])
})

test('the cards of a follower that was never called are discarded with its mistress', () => {
  const [, witch, dead] = sit(['xuzhu'], ['mtg_lilianna'], ['xuzhu'], ['xuzhu'])
  fill(2)
  play(() => dead.die())
  const cards: Card[] = witch.storage[witch.getSubPlayers()[0]].hs.slice()
  play(() => witch.die())
  expect(cards.map(get.position)).toEqual(['d', 'd'])
})

test.each([
  [[4, 3], 1, true],
  [[3, 4], 1, false],
  [[2, 3, 4], 10, true],
])('the older 塑灵 makes of %j a %i: %s', (numbers, goal, holds) => {
  expect(lib.skill.msuoling_old.$calc(numbers, goal)).toBe(holds)
})
