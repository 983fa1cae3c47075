/** Skills that set cards aside must not lose them. */
import { expect, test } from 'vitest'
import {
  useSkill,
  findButton,
  choose,
  deal,
  equip,
  fillPile,
  triggerSkill,
  replacePile,
  listCards,
  listPile,
  play,
  sit,
  stack,
  takeTurn,
  useCard,
} from '../../../page.ts'

test('连计 discards the revealed card if the draw pile has no weapon', () => {
  const [wang, other] = sit(['wangyun', 'sha'], ['xuzhu'])
  const cards = wang.getCards('h')
  replacePile('shan')
  useSkill('wylianji', wang, cards, other)
  expect(get.position(cards[0])).toBe('d')
})

test('连计 makes a seat equip a weapon, attack with it and give it away', () => {
  const [wang, agent, victim] = sit(['wangyun', 'sha'], ['xuzhu'], ['xuzhu'])
  wang.storage.moucheng = 2
  replacePile('qinggang')
  useSkill('wylianji', wang, wang.getCards('h'), agent)
  expect([victim.hp, listCards(victim), wang.hasSkill('wylianji'), wang.hasSkill('jingong')]).toEqual([3, 'qinggang', false, true])
})

test('连计: the owner attacks the chosen seat if that seat can attack nobody else', () => {
  const [wang, agent] = sit(['wangyun', 'sha'], ['xuzhu'])
  replacePile('qinggang')
  useSkill('wylianji', wang, wang.getCards('h'), agent)
  expect([agent.hp, listCards(agent, 'he'), listCards(wang), wang.storage.moucheng]).toEqual([3, 'sha', 'qinggang', 0])
})

test('矜功: the local player can use 杀 as a trick', () => {
  const [wang, foe] = sit(['wangyun', 'sha'], ['xuzhu', 'tao'])
  wang.addSkill('jingong')
  foe.hp = 2
  Math.random = () => 0.9
  fillPile(4)
  choose(
    () => wang.useSkill('jingong'),
    () => ui.dialog!.buttons.at(-1)!,
    wang.getCards('h')[0],
    foe,
  )
  expect([foe.hp, foe.countCards('h'), wang.hasSkill('jingong2')]).toEqual([1, 3, true])
})

test('美人计: each woman takes a card from the target and gives one to the user', () => {
  const [wang, man] = sit(['wangyun'], ['xuzhu', 'sha', 'sha', 'sha', 'sha', 'sha'], ['diaochan'], ['daqiao'])
  useCard(wang, 'wy_meirenji', man)
  expect([wang.countCards('h'), man.countCards('h'), wang.hp, man.hp]).toEqual([2, 3, 4, 3])
})

test('破橹 creates a catapult that cannot be stolen', () => {
  const [liu, thief] = sit(['liuye'], ['xuzhu'])
  takeTurn(liu)
  expect(listCards(liu, 'e')).toBe('ly_piliche')
  play(() => thief.gain(liu.getCards('e'), liu))
  expect([listCards(liu, 'e'), listCards(thief)]).toEqual(['', ''])
})

test('筹略 creates a new card for each attack', () => {
  const [liu, friend, foe] = sit(['liuye'], ['xuzhu', 'shan', 'shan', 'shan', 'shan'], ['caocao'])
  friend.identity = 'zhong'
  replacePile('jiu', 'jiu', 'jiu')
  useCard(foe, 'sha', liu)
  for (let uses = 2; uses--;) choose(() => triggerSkill('choulve', liu), friend, foe)
  expect([foe.hp, foe.countCards('h', 'sha')]).toEqual([2, 2])
})

test('咒缚 replaces the judgement card of the cursed seat', () => {
  const [bao, cursed] = sit(['zhangbao', 'sha'], ['xuzhu'])
  useSkill('zhoufu', bao, bao.getCards('h'), cursed)
  equip(cursed, 'lebu')
  stack(['heart', 3, 'tao'])
  takeTurn(cursed, () => cursed.phaseJudge())
  expect([cursed.skipList, cursed.hp, cursed.hasSkill('zhoufu2')]).toEqual([['phaseUse'], 3, false])
})

test('影兵 discards the card placed by 咒缚 after drawing two cards', () => {
  const [bao, cursed] = sit(['zhangbao', 'sha'], ['xuzhu'])
  const cards = bao.getCards('h')
  useSkill('zhoufu', bao, cards.slice(), cursed)
  fillPile(4)
  for (const name of ['bagua', 'qinggang', 'jueying']) useCard(cursed, ['spade', 2, name], cursed)
  expect([bao.countCards('h'), get.position(cards[0])]).toEqual([2, 'd'])
})

test.each([
  ['a seat that gives a card of the same type gains the stored card', 'tao', ['tao', 'sha', 4]],
  ['a seat that gives no card loses a hit point', 'wuzhong', ['', 'wuzhong', 3]],
])('笔伐: %s', (_name, held, expected) => {
  const [chen, foe] = sit(['chenlin', 'sha'], ['xuzhu', held])
  takeTurn(chen)
  choose(() => game.swapPlayer(foe))
  if (held === 'tao') choose(() => triggerSkill('bifa2', foe), foe.getCards('h')[0])
  else choose(() => triggerSkill('bifa2', foe), '取消')
  expect([listCards(chen), listCards(foe), foe.hp, foe.storage.bifa]).toEqual([...expected, undefined])
})

test('醉乡 blocks card types until two revealed cards have the same number', () => {
  const [pang, foe] = sit(['sp_pangtong'], ['xuzhu'])
  stack(['club', 1, 'sha'], ['club', 2, 'sha'], ['club', 3, 'lebu'], ['club', 5, 'tao'], ['club', 5, 'tao'], ['club', 6, 'tao'])
  takeTurn(pang)
  expect([foe.canUse('sha', pang), pang.canUse('juedou', foe), pang.canUse('bagua', pang)]).toEqual([false, false, true])
  takeTurn(pang)
  expect([listCards(pang), foe.canUse('sha', pang)]).toEqual(['tao tao tao', true])
})

test('米道 replaces a judgement card with a stored card', () => {
  const [zhang] = sit(['zhanglu'], ['xuzhu'])
  deal(zhang, ['heart', 3, 'shan'])
  zhang.hp = 2
  play(() => zhang.stash('yishe', zhang.getCards('h')))
  equip(zhang, 'lebu')
  fillPile(1)
  play(() => zhang.phaseJudge())
  expect([zhang.skipList, zhang.hp, zhang.stashed('yishe')]).toEqual([[], 3, []])
})

test('傲才 responds to an attack with a card from the top of the pile', () => {
  const [ke, foe] = sit(['zhugeke'], ['xuzhu'])
  replacePile('sha', 'shan', 'jiu')
  useCard(foe, { name: 'sha' }, ke)
  expect([ke.hp, listPile()]).toEqual([3, ['sha', 'jiu']])
})

test('傲才: the dying player can use a peach from the top of the pile', () => {
  const [ke, foe] = sit(['zhugeke'], ['xuzhu'])
  replacePile('sha', 'tao', 'shan')
  const peach = ui.cardPile.children[1] as unknown as Card
  choose(
    () => ke.damage(3, foe),
    '傲才',
    () => findButton(peach),
  )
  expect([ke.hp, listPile(), get.position(peach)]).toEqual([1, ['sha', 'shan'], 'd'])
})
