import { expect, test } from 'vitest'
import { befriend, choose, deal, equip, fillPile, getHandSizes, listCards, play, sit, stack, takeTurn, useSkill } from '../../../page.ts'

/** Returns the owner of a card, or the pile that it is in. */
const getOwnerOrPile = (card: Card): unknown => get.owner(card) ?? get.position(card)

test.each([
  ['takes one point of damage', '选项一'],
  ['loses one hit point', '选项二'],
])('天香: instead of the owner, another seat %s', (_loss, option) => {
  const [qiao, foe, other] = sit(['xiaoqiao', 'tao'], ['xuzhu'], ['dongzhuo'])
  const [card] = qiao.getCards('h')
  other.hp = 3
  fillPile(9)
  choose(() => qiao.damage(foe, 3), card, other, option)
  expect([qiao.hp, other.hp]).toEqual([3, 2])
  // The damaged seat draws a card for each missing hit point, at most five.
  expect([other.countCards('h'), getOwnerOrPile(card)]).toEqual(option === '选项一' ? [5, 'd'] : [1, other])
})

test('天香: the AI does not discard 毒 if that would kill it', () => {
  const [qiao, foe] = sit(['xiaoqiao'], ['xuzhu'])
  deal(qiao, ['heart', 2, 'du'], ['heart', 3, 'shan'])
  qiao.hp = 1
  fillPile(9)
  play(() => qiao.damage(foe))
  expect([qiao.hp, listCards(qiao)]).toEqual([1, 'du'])
})

test('天香 discards the card if the target dies before gaining it', () => {
  const [qiao, foe, other] = sit(['xiaoqiao', 'tao'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  const [card] = qiao.getCards('h')
  other.hp = 1
  choose(() => qiao.damage(foe), card, other, '选项二')
  expect([other.isDead(), getOwnerOrPile(card)]).toEqual([true, 'd'])
})

test('the older 天香 passes all damage to another seat, which can return it with its own 天香', () => {
  const [qiao, foe, other] = sit(['xuzhu', 'tao'], ['xuzhu'], ['xuzhu', 'tao'])
  for (const seat of [qiao, other]) seat.addSkill(['tianxiang', 'hongyan'])
  fillPile(9)
  choose(() => qiao.damage(foe, 2, 'fire'), qiao.getCards('h')[0], other)
  expect([qiao, other].map((seat) => [seat.hp, listCards(seat)])).toEqual([
    [2, 'shan shan'],
    [4, ''],
  ])
})

test('the version "xintianxiang" of 天香 prevents all damage to and from another seat', () => {
  const [qiao, foe, other] = sit(['xuzhu'], ['xuzhu'], ['dongzhuo'])
  qiao.addSkill('xintianxiang')
  equip(qiao, 'zhuge')
  const [card] = qiao.getCards('e')
  card.suit = 'heart'
  choose(() => qiao.damage(foe), card, other, '选项二')
  const damageBoth = (): number[] => {
    play(() => {
      other.damage(foe)
      foe.damage(other)
    })
    return [other.hp, foe.hp]
  }
  expect(damageBoth()).toEqual([7, 4])
  takeTurn(qiao)
  expect(damageBoth()).toEqual([6, 3])
})

test.each([
  ['saves its owner while the stored cards have different numbers', [3, 7, 9], 's', [1, 3]],
  ['does not save its owner if two stored cards have the same number', [3, 7, 7], 'd', undefined],
])('不屈 %s', (_name, numbers, place, state) => {
  const [foe, zhou] = sit(['xuzhu'], ['zhoutai'], ['xuzhu'])
  fillPile(9)
  const storedCards = numbers.map((number) => {
    stack(['club', number, 'shan'])
    const card = ui.cardPile.firstChild as unknown as Card
    zhou.hp = 1
    play(() => zhou.damage(foe))
    return card
  })
  expect(storedCards.map(get.position)).toEqual([place, place, place])
  expect(zhou.isAlive() ? [zhou.hp, zhou.getHandcardLimit()] : undefined).toEqual(state)
})

test('the older 不屈 stores a card for each hit point that its owner loses below one', () => {
  const [foe, zhou] = sit(['xuzhu'], ['xuzhu'], ['xuzhu'])
  zhou.addSkill('gzbuqu')
  zhou.hp = 2
  stack(['club', 1, 'shan'], ['club', 2, 'shan'], ['club', 3, 'shan'], ['club', 5, 'shan'], ['spade', 5, 'shan'])
  const getStateAfter = (act: () => void): unknown[] => {
    play(act)
    return [zhou.hp, zhou.storage.gzbuqu.length, !!zhou.nodying]
  }
  expect(getStateAfter(() => zhou.damage(foe, 3))).toEqual([0, 2, true])
  expect(getStateAfter(() => zhou.loseHp())).toEqual([0, 3, true])
  expect(getStateAfter(() => zhou.recover())).toEqual([0, 2, true])
  expect(getStateAfter(() => zhou.recover(3))).toEqual([2, 0, false])
  // The last two cards have the same number, so the owner dies.
  play(() => zhou.damage(foe, 3))
  expect([zhou.isDead(), ui.special.childElementCount]).toEqual([true, 0])
})

test('if two 不屈 cards have the same number, the owner can survive by removing one with a peach', () => {
  const [foe, zhou] = sit(['xuzhu'], ['xuzhu', 'tao'], ['xuzhu'])
  zhou.addSkill('gzbuqu')
  stack(['club', 5, 'shan'], ['spade', 5, 'shan'])
  zhou.hp = 1
  play(() => zhou.damage(foe, 2))
  expect([zhou.isAlive(), zhou.hp, zhou.storage.gzbuqu.length, listCards(zhou)]).toEqual([true, 0, 1, ''])
})

test('奋激 works only for cards that a seat loses outside its own turn', () => {
  const [zhou, friend] = sit(['zhoutai'], ['xuzhu', 'sha', 'sha'], ['xuzhu'])
  befriend(friend)
  fillPile(9)
  const discardCards = (): number[] => {
    play(() => friend.discard(friend.getCards('h')[0]))
    return [zhou.hp, friend.countCards('h')]
  }
  expect(discardCards()).toEqual([3, 3])
  _status.currentPhase = friend
  expect(discardCards()).toEqual([3, 2])
})

test('节命 fills the hand of one seat for each point of damage', () => {
  const [xun, foe, friend, other] = sit(['xunyu'], ['xuzhu'], ['dongzhuo', 'sha'], ['xuzhu', 'sha', 'sha', 'sha', 'sha'])
  befriend(friend, other)
  fillPile(9)
  play(() => xun.damage(foe, 2))
  expect(getHandSizes(friend, xun, other)).toEqual([5, 3, 4])
})

test('放逐 gives another seat a card for each missing hit point of the owner', () => {
  const [cao, foe] = sit(['caopi'], ['xuzhu'])
  fillPile(9)
  choose(() => cao.damage(foe, 2), foe)
  expect([foe.countCards('h'), foe.isTurnedOver()]).toEqual([2, true])
})

test('行殇 takes the hand cards and equipment of a dead seat', () => {
  const [cao, dead] = sit(['caopi'], ['xuzhu', 'sha', 'shan'], ['xuzhu'])
  equip(dead, 'zhuge', 'lebu')
  play(() => dead.die())
  expect(listCards(cao)).toBe('sha shan zhuge')
})

test.each([
  ['if nobody else is in range', 13, 1],
  ['after a tie', 5, 5],
])('驱虎: the target damages the owner %s', (_name, own, theirs) => {
  const [xun, foe] = sit(['xunyu'], ['xuzhu'])
  deal(xun, ['club', own, 'shan'])
  deal(foe, ['club', theirs, 'shan'])
  fillPile(3)
  useSkill('quhu', xun, [], foe)
  expect([xun.hp, foe.hp, foe.getStat('damage')]).toEqual([2, 4, 1])
})
