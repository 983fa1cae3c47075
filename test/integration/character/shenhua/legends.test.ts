import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  equip,
  fillPile,
  findButton,
  findSelectable,
  listCards,
  play,
  press,
  sit,
  stack,
  startTurn,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

test.each([
  ['with 杀 attacks the owner', ['sha'], 3, 0],
  ['without 杀 loses a card', ['tao'], 4, 0],
])('挑衅: a target %s', (_name, held, hp, left) => {
  const [wei, foe] = sit(['jiangwei'], ['xuzhu', ...held])
  useSkill('tiaoxin', wei, [], foe)
  expect([wei.hp, foe.countCards('h')]).toEqual([hp, left])
})

test('志继 lowers the maximum hit points by one', () => {
  const [wei] = sit(['jiangwei'], ['xuzhu'])
  fillPile(9)
  takeTurn(wei)
  expect([wei.hp, wei.maxHp, wei.countCards('h'), wei.hasSkill('guanxing')]).toEqual([3, 3, 2, true])
})

test.each([
  ['protects its owner from a seat without basic cards', [], [3, 3]],
  ['does not protect its owner from a seat that discards a basic card', ['shan'], [2, 3]],
])('享乐 %s', (_name, held, hp) => {
  const [foe, shan, other] = sit(['xuzhu', ...held], ['liushan'], ['xuzhu'])
  const [card] = foe.getCards('h')
  choose(() => useCard(foe, 'sha', shan, other), ...(card ? [card] : ['取消']))
  expect([shan.hp, other.hp]).toEqual(hp)
})

test('放权 trades the play phase for a full turn of another seat', () => {
  const [shan, friend] = sit(['liushan', 'sha', 'sha'], ['liushan', 'sha'])
  fillPile(20)
  const turns = friend.stat.length
  choose(
    () => startTurn(shan, () => shan.phaseUse()),
    friend,
    () => shan.getCards('h')[0],
  )
  expect([shan.countCards('h'), friend.stat.length - turns]).toEqual([1, 1])
  expect([friend.hasSkill('fangquan3'), friend.marks.fangquan]).toEqual([false, undefined])
})

test('放权 costs no card if the chosen seat has died', () => {
  const [shan, friend] = sit(['liushan', 'sha', 'sha'], ['xuzhu'], ['xuzhu'])
  choose(
    () =>
      startTurn(
        shan,
        () => shan.phaseUse(),
        () => friend.die(),
      ),
    friend,
  )
  expect([friend.isAlive(), shan.countCards('h'), shan.hasSkill('fangquan2'), friend.marks.fangquan]).toEqual([false, 2, false, undefined])
})

test('若愚 awakens a lord with the fewest hit points', () => {
  const [shan] = sit(['liushan'], ['caopi'], ['liushan'])
  takeTurn(shan)
  takeTurn(shan)
  expect([shan.hp, shan.maxHp, shan.hasZhuSkill('jijiang')]).toEqual([4, 4, true])
  const [, other] = game.players
  takeTurn(other)
  expect(other.hasSkill('jijiang')).toBe(false)
})

test('巧变 skips phases for one card each', () => {
  const [he, first, second] = sit(['zhanghe', 'sha', 'sha', 'sha', 'sha'], ['xuzhu', 'tao'], ['xuzhu', 'jiu'])
  equip(he, 'lebu')
  fillPile(9)
  const getNextSha = (): Card => he.getCards('h', 'sha')[0]
  choose(() => he.phaseJudge(), getNextSha)
  choose(() => he.phaseDraw(), getNextSha, first, second, '确定')
  choose(() => he.phaseUse(), getNextSha, he, first, '确定')
  expect([listCards(he), listCards(first, 'hj')]).toEqual(['jiu sha tao', 'lebu'])
})

test('屯田 stores judged cards, which reduce distances and can be used as 顺手牵羊', () => {
  const [ai, foe, , far] = sit(['dengai', ...Array<string>(4).fill('sha')], ['xuzhu'], ['xuzhu'], ['xuzhu', 'tao'], ['xuzhu'])
  fillPile(9)
  stack(['heart', 1, 'shan'], ['spade', 2, 'shan'], ['spade', 3, 'shan'], ['club', 4, 'shan'])
  const [heart, field] = Array.from(ui.cardPile.children) as unknown as Card[]
  for (let i = 0; i < 4; i++) takeTurn(foe, () => ai.discard(ai.getCards('h')[0]))
  expect([ai.storage.tuntian.length, get.position(heart), get.distance(ai, far)]).toEqual([3, 's', -1])
  takeTurn(ai)
  expect([ai.maxHp, ai.hasSkill('jixi')]).toEqual([3, true])
  choose(
    () => ai.phaseUse(),
    '急袭',
    () => findButton(field),
    far,
  )
  press('结束回合')
  expect([listCards(ai), ai.storage.tuntian.length, get.position(field)]).toEqual(['tao', 2, 'd'])
})

test('激昂 draws a card for each target of a duel or a red attack', () => {
  const [ce, first, second] = sit(['sunce'], ['xuzhu'], ['xuzhu'])
  fillPile(9)
  const countDrawnCards = (act: () => void): number => {
    const before = ce.countCards('h')
    act()
    return ce.countCards('h') - before
  }
  expect(countDrawnCards(() => useCard(ce, ['heart', 5, 'sha'], first, second))).toBe(2)
  expect(countDrawnCards(() => useCard(ce, ['spade', 5, 'sha'], first, second))).toBe(0)
  expect(countDrawnCards(() => useCard(first, ['spade', 5, 'juedou'], ce))).toBe(1)
})

test('魂姿 awakens at one hit point', () => {
  const [ce] = sit(['sunce'], ['xuzhu'])
  fillPile(9)
  ce.hp = 1
  takeTurn(ce)
  expect([ce.hp, ce.maxHp, ce.hasSkill('reyingzi'), ce.hasSkill('yinghun')]).toEqual([1, 3, true, true])
})

test('the AI is less willing to attack a seat if that would awaken its skill 魂姿', () => {
  const [ce, friend, foe] = sit(['sunce'], ['xuzhu'], ['xuzhu'])
  befriend(friend)
  _status.currentPhase = foe
  const { target } = lib.skill.hunzi.ai!.effect as { target: SkillEffect }
  const effects = [2, 3].map((hp) => target({ name: 'sha' }, foe, Object.assign(ce, { hp }), 1))
  expect(effects).toEqual([[0.5, 1], undefined])
})

test.each([
  ['the lord gains both cards after a tie', 5, false, 2],
  ['the lord gains no cards if the vassal wins', 9, false, 0],
  ['the lord can refuse the comparison after using 魂姿', 5, true, 1],
] as [string, number, boolean, number][])('制霸: %s', (_name, number, refused, cards) => {
  const [ce, vassal] = sit(['sunce'], ['sunquan'])
  deal(ce, ['spade', 5, 'jiu'])
  deal(vassal, ['spade', number, 'jiu'])
  if (refused) ce.storage.hunzi = true
  const [card] = ce.getCards('h')
  choose(() => void vassal.useSkill('zhiba2', [], [ce]), refused ? '拒绝' : card)
  expect(ce.countCards('h')).toBe(cards)
})

test("only seats of the lord's kingdom can use 制霸", () => {
  const [, subject, other] = sit(['sunce', 'sha'], ['sunquan', 'sha'], ['xuzhu', 'sha'])
  expect([subject, other].map((seat) => lib.skill.zhiba2.filter!(_status.event, seat, ''))).toEqual([true, false])
})

test('直谏 equips other seats only in empty slots', () => {
  const [zhang, free, worn] = sit(['zhangzhang', 'zhuge'], ['xuzhu'], ['xuzhu'])
  equip(worn, 'qinggang')
  fillPile(2)
  choose(() => zhang.phaseUse(), '直谏', zhang.getCards('h')[0])
  expect(findSelectable([zhang, free, worn])).toEqual([free])
  press(free)
  press('结束回合')
  expect([listCards(free, 'e'), listCards(zhang)]).toEqual(['zhuge', 'shan'])
})

test.each([
  ['lets the owner return one discarded card and gain the others', true],
  ['ignores cards that are discarded outside the discard phase', false],
])('固政 %s', (_name, phase) => {
  const [zhang, foe] = sit(['zhangzhang'], ['xuzhu', 'sha', 'tao', 'jiu'])
  foe.hp = 0
  const cards = foe.getCards('h')
  if (phase)
    choose(
      () => foe.phaseDiscard(),
      () => findButton(cards[0]),
    )
  else play(() => foe.discard(cards))
  expect([listCards(foe), listCards(zhang)]).toEqual(phase ? [cards[0].name, 'jiu tao'] : ['', ''])
})

test.each([
  ['heals the damaged seat if a heart is judged', 'heart', [3, 0, 2, false]],
  ['lets the damaged seat draw cards if a diamond is judged', 'diamond', [2, 2, 2, false]],
  ['makes the attacker discard cards if a club is judged', 'club', [2, 0, 0, false]],
  ['turns the attacker over if a spade is judged', 'spade', [2, 0, 2, true]],
])('悲歌 %s', (_name, suit, outcome) => {
  const [wen, hurt, foe] = sit(['caiwenji', 'sha'], ['xuzhu'], ['xuzhu', 'tao', 'tao'])
  befriend(hurt)
  hurt.hp = 3
  fillPile(9)
  stack([suit, 5, 'jiu'])
  choose(() => useCard(foe, 'sha', hurt), wen.getCards('h')[0])
  expect([hurt.hp, hurt.countCards('h'), foe.countCards('h'), foe.isTurnedOver()]).toEqual(outcome)
})

test('断肠 removes all skills of the killer', () => {
  const [, wen, killer] = sit(['xuzhu'], ['caiwenji'], ['caocao'], ['xuzhu'])
  fillPile(9)
  play(() => wen.damage(killer, 3))
  expect([wen.isDead(), killer.getSkills()]).toEqual([true, []])
})
