import { expect, test } from 'vitest'
import { choose, fillPile, triggerSkill, listCards, play, sit, useCard } from '../../../page.ts'

test("通念 copies an enemy's card, and the copy is destroyed after use", () => {
  const [jiesi, foe] = sit(['mtg_jiesi'], ['xuzhu', 'sha'])
  play(() => triggerSkill('mtongnian', jiesi))
  const [substitute] = jiesi.getCards('h')
  expect([substitute.name, substitute.classList.contains('glow')]).toEqual(['sha', true])
  play(() => jiesi.useCard(substitute, foe))
  expect([listCards(jiesi), listCards(foe), foe.hp, !!substitute.destroyed]).toEqual(['', '', 3, true])
})

test('the copy created by 通念 turns into another card whenever a card is used', () => {
  const [jiesi] = sit(['mtg_jiesi'], ['xuzhu', 'sha', 'tao'])
  fillPile(2)
  play(() => triggerSkill('mtongnian', jiesi))
  const [substitute] = jiesi.getCards('h')
  const { name } = substitute
  useCard(jiesi, 'wuzhong', jiesi)
  expect([name, substitute.name].sort()).toEqual(['sha', 'tao'])
})

test('幻逸 redirects one card to another seat', () => {
  const [jiesi, user, decoy] = sit(['mtg_jiesi'], ['xuzhu'], ['xuzhu'])
  jiesi.storage.mhuanyi_target = [decoy, 0]
  jiesi.addTempSkill('mhuanyi_target')
  useCard(user, 'sha', jiesi)
  useCard(user, 'sha', jiesi)
  expect([jiesi.hp, decoy.hp]).toEqual([2, 3])
})

test('the cards of a follower that was not summoned are discarded when its owner dies', () => {
  const [, witch, dead] = sit(['xuzhu'], ['mtg_lilianna'], ['xuzhu'], ['xuzhu'])
  fillPile(2)
  play(() => dead.die())
  const cards: Card[] = witch.storage[witch.getSubPlayers()[0]].hs.slice()
  play(() => witch.die())
  expect(cards.map(get.position)).toEqual(['d', 'd'])
})

test.each([
  ['can calculate 4 - 3 = 1 from the cards 4 and 3', [4, 3], 1, true],
  ['cannot calculate 4 - 3 = 1 from the cards 3 and 4, because their order counts', [3, 4], 1, false],
  ['can calculate 2 × 3 + 4 = 10 from the cards 2, 3 and 4', [2, 3, 4], 10, true],
])('the older 塑灵 %s', (_name, numbers, goal, holds) => {
  expect(lib.skill.msuoling_old.$canCombineInto(numbers, goal)).toBe(holds)
})

test('塑灵 takes over the trick of an enemy', () => {
  const [jiesi, foe] = sit(['mtg_jiesi', 'shan'], ['xuzhu', 'wuzhong'])
  fillPile(2)
  game.roundNumber = 1
  choose(() => foe.useCard(foe.getCards('h')[0], foe), ...jiesi.getCards('h'))
  expect([listCards(jiesi), listCards(foe)]).toEqual(['shan shan', ''])
})

test("塑灵 cancels a 无懈可击 against the owner's trick", () => {
  const [jiesi, foe] = sit(['mtg_jiesi', 'shan'], ['xuzhu', 'wuxie'])
  game.roundNumber = 1
  choose(() => jiesi.useCard({ name: 'juedou' }, foe), ...jiesi.getCards('h'))
  expect([listCards(foe), foe.hp]).toEqual(['', 3])
})

test('the local player chooses between two followers', () => {
  const [witch, ...others] = sit(['mtg_lilianna'], ['xuzhu'], ['guanyu'], ['xuzhu'])
  fillPile(10)
  for (const seat of others.slice(0, 2)) play(() => seat.die())
  choose(
    () => witch.useSkill('lingyong'),
    () => ui.dialog!.buttons[1],
  )
  expect([witch.hp, witch.hasSkill('wusheng'), listCards(witch)]).toEqual([1, true, 'shan shan'])
})

test('when a summoned follower dies, its owner gets the original character back', () => {
  const [, witch, dead] = sit(['xuzhu'], ['mtg_lilianna'], ['xuzhu'], ['xuzhu'])
  fillPile(2)
  play(() => dead.die())
  play(() => witch.useSkill('lingyong'))
  witch.reinit(witch.name, 'guanyu')
  play(() => witch.loseHp(witch.hp))
  expect([witch.name, witch.hp, witch.hasSkill('wusheng')]).toEqual(['mtg_lilianna', 3, false])
})
