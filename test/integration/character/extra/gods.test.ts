import { expect, test, vi } from 'vitest'
import {
  choose,
  deal,
  enableOlderSkills,
  equip,
  fillPile,
  findButton,
  findSelectable,
  getHp,
  listCards,
  play,
  press,
  sit,
  stack,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'
import { startEvent } from '../../../table.ts'

test.each([
  ['武魂 kills the seat that dealt the most damage to its owner', 'sha', false, [true, false, true]],
  ['武魂 does not kill a seat whose judgement is a peach', 'tao', false, [true, true, true]],
  ['the older 武魂 kills the seat that killed its owner', 'sha', true, [false, true, true]],
] as [string, string, boolean, boolean[]][])('%s', (_name, judged, older, alive) => {
  if (older) enableOlderSkills('wuhun')
  const [, guan, killer, worst, other] = sit(['xuzhu'], ['shen_guanyu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  play(() => {
    guan.damage(worst, 3)
    guan.damage(other, 2)
  })
  stack(...Array<PileRow>(9).fill(['spade', 2, judged]))
  play(() => guan.damage(killer))
  expect([guan, killer, worst, other].map((seat) => seat.isAlive())).toEqual([false, ...alive])
})

test('武神 turns hearts into 杀 with unlimited range', () => {
  const [guan, , far] = sit(['shen_guanyu'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  deal(guan, ['heart', 3, 'tao'], ['diamond', 3, 'tao'])
  guan.hp = 1
  const [heart, diamond] = ['heart', 'diamond'].map((suit) => guan.getCards('h', { suit })[0])
  choose(() => guan.phaseUse())
  expect(findSelectable([heart, diamond])).toEqual([diamond])
  for (const item of ['武神', heart, far]) press(item)
  press('结束回合')
  expect([far.hp, listCards(guan)]).toEqual([3, 'tao'])
})

test.each([
  ['two hit points', 'two cards', 2],
  ['one hit point', 'one card', 1],
] as const)('with %s, 龙魂 needs %s to dodge', (_points, _cards, hp) => {
  const [zhao, foe] = sit(['shen_zhaoyun'], ['xuzhu'])
  deal(zhao, ['club', 3, 'tao'], ['club', 4, 'tao'])
  zhao.hp = hp
  fillPile(9)
  choose(() => useCard(foe, 'sha', zhao), '龙魂♣︎', ...zhao.getCards('h').slice(0, hp), ...(hp > 1 ? ['确定'] : []))
  expect([zhao.hp, zhao.countCards('h')]).toEqual([hp, 2 - hp])
  play(() => zhao.phaseDraw())
  expect([zhao.countCards('h'), zhao.getHandcardLimit()]).toEqual([2 - hp + (4 - hp), hp + 2])
})

test('大雾 prevents all damage except thunder, and 狂风 increases fire damage', () => {
  const [liang, misty, windy] = sit(['shen_zhugeliang'], ['xuzhu'], ['xuzhu'])
  fillPile(20)
  takeTurn(liang)
  const stars: Card[] = liang.storage.qixing
  expect([stars.length, liang.countCards('h')]).toEqual([7, 0])
  choose(
    () => takeTurn(liang),
    '大雾',
    misty,
    '确定',
    () => findButton(stars[0]),
    windy,
    () => findButton(stars[1]),
  )
  expect([stars.length, liang.countCards('h')]).toEqual([5, 0])
  play(() => {
    for (const nature of ['fire', 'thunder', undefined] as const) misty.damage(liang, nature)
    windy.damage(liang, 'fire')
  })
  expect(getHp(misty, windy)).toEqual([3, 2])
  choose(() => takeTurn(liang), '大雾', '取消', '取消')
  play(() => misty.damage(liang))
  expect(misty.hp).toBe(2)
})

test('七星: hand cards can be exchanged for stars', () => {
  const [liang] = sit(['shen_zhugeliang'], ['xuzhu'])
  fillPile(20)
  takeTurn(liang)
  stack(['heart', 1, 'tao'], ['heart', 2, 'tao'])
  const [star] = liang.storage.qixing
  choose(
    () => liang.phaseDraw(),
    () => liang.getCards('h')[0],
    '确定',
    () => findButton(star),
  )
  expect([listCards(liang), liang.storage.qixing.length]).toEqual(['shan tao', 7])
})

test('涉猎 takes one card of each suit', () => {
  const [meng] = sit(['shen_lvmeng'], ['xuzhu'])
  stack(['heart', 1, 'tao'], ['heart', 2, 'tao'], ['spade', 1, 'wuxie'], ['club', 1, 'jiu'], ['club', 2, 'wuzhong'])
  play(() => meng.phaseDraw())
  expect(listCards(meng)).toBe('tao wuxie wuzhong')
})

test('攻心 shows a hand, and can put one of its hearts on the draw pile', () => {
  const [meng, foe] = sit(['shen_lvmeng'], ['xuzhu', 'sha'])
  deal(foe, ['heart', 5, 'tao'])
  const [heart] = foe.getCards('h', 'tao')
  choose(() => meng.phaseUse(), '攻心', foe)
  expect(findSelectable(ui.dialog!.buttons).map(({ link }) => link)).toEqual([heart])
  press(findButton(heart))
  press('牌堆顶')
  expect([listCards(foe), ui.cardPile.firstChild]).toEqual(['sha', heart])
  expect(ui.dialogs.some(({ buttons }) => buttons.length)).toBe(false)
  press('结束回合')
})

test('the page of a guest runs the functions that 攻心 sends', async () => {
  await new Promise((resolve) => lib.init.js('game', 'functions', resolve as () => void))
  const [meng, foe] = sit(['shen_lvmeng'], ['caocao', 'tao'])
  const send = vi.fn()
  meng.ws = { inited: true, send }
  startEvent(() => meng.useSkill('gongxin', [foe]))
  vi.advanceTimersByTime(5000)
  const sent = send.mock.calls.map(([call]) => get.funcInfoOL(call))
  Object.assign(_status, { connectMode: true })
  game.online = true

  expect(sent.map((text) => get.infoFuncOL(text).name === 'noop')).toEqual([false, false])
})

test('业炎 deals more damage if its owner discards a card of each suit and loses three hit points', () => {
  const useYeyan = (...items: (Card | Player | string)[]): number[] => {
    choose(() => zhou.phaseUse(), '业炎', ...items, '确定')
    return getHp(...game.players)
  }
  let [zhou, first, second] = sit(['shen_zhouyu'], ['xuzhu'], ['xuzhu'])
  expect(useYeyan(first, second)).toEqual([4, 3, 3])
  expect(ui.control.innerText).not.toContain('业炎')
  ;[zhou, first, second] = sit(['shen_zhouyu'], ['xuzhu'], ['xuzhu'])
  deal(zhou, ['heart', 1, 'sha'], ['spade', 1, 'sha'], ['club', 1, 'sha'], ['diamond', 1, 'sha'])
  // Selecting cards deselects the first target, so only the second target is damaged.
  expect(useYeyan(first, ...zhou.getCards('h'), second)).toEqual([1, 4, 1])
})

test.each([
  ['has no effect if its owner discards only one card', 1, [2, 2]],
  ['costs all seats a hit point if its owner discards two cards', 2, [1, 3]],
])('琴音 %s', (_name, count, hp) => {
  const [zhou, friend] = sit(['shen_zhouyu', ...Array<string>(2 + count).fill('sha')], ['xuzhu'])
  zhou.hp = friend.hp = 2
  choose(() => zhou.phaseDiscard(), ...zhou.getCards('h').slice(0, count), ...(count > 1 ? ['确定', '失去体力'] : []))
  expect(getHp(zhou, friend)).toEqual(count > 1 ? [1, 1] : hp)
})

test('拜印 awakens if its owner has enough marks, and 极略 spends the marks', () => {
  const [foe, yi] = sit(['xuzhu'], ['shen_simayi', ...Array<string>(5).fill('sha')])
  fillPile(9)
  play(() => yi.damage(foe, 2))
  play(() => yi.phaseDiscard())
  expect(yi.storage.renjie).toBe(5)
  takeTurn(yi)
  takeTurn(yi)
  expect([yi.maxHp, yi.hasSkill('jilue_jizhi')]).toEqual([3, true])
  useCard(yi, 'wuzhong', yi)
  expect([yi.storage.renjie, yi.countCards('h')]).toEqual([4, 5])
})

test('连破 gives only one extra turn for several kills', () => {
  const [lord, yi, first, second] = sit(['xuzhu'], ['shen_simayi'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  fillPile(20)
  const turns = yi.stat.length
  takeTurn(lord, () => [first, second].forEach((seat) => seat.die({ source: yi })))
  expect(yi.stat.length - turns).toBe(1)
})

test.each([
  ['归心 takes a random card of every seat', false],
  ['the older 归心 takes chosen cards', true],
])('the owner of %s, and is turned over', (_name, older) => {
  if (older) enableOlderSkills('guixin')
  const [cao, first, second, third] = sit(['shen_caocao'], ['xuzhu', 'sha'], ['xuzhu'], ['xuzhu'])
  equip(second, 'zhuge')
  equip(third, 'lebu')
  choose(() => cao.damage(first), '确定')
  expect([listCards(cao), cao.isTurnedOver()]).toEqual(['lebu sha zhuge', true])
})

test('无前 disables the armour of its target against all attacks until the end of the turn', () => {
  const [bu, foe, third] = sit(['shen_lvbu'], ['xuzhu'], ['xuzhu'])
  equip(foe, 'renwang')
  const attackWithSha = (): number => {
    useCard(third, ['spade', 5, 'sha'], foe)
    return foe.hp
  }
  expect(attackWithSha()).toBe(4)
  takeTurn(
    bu,
    () => bu.useSkill('ol_wuqian', [foe]),
    () => third.useCard({ name: 'sha', suit: 'spade' }, foe),
  )
  expect([bu.storage.baonu, bu.hasSkill('wushuang'), foe.hp, attackWithSha()]).toEqual([0, false, 3, 3])
})

test('神愤 damages all other seats, and each of them discards four cards', () => {
  const [bu, first, second] = sit(['shen_lvbu'], ['xuzhu', 'sha'], ['xuzhu', 'sha', 'sha', 'sha', 'sha', 'sha'])
  bu.storage.baonu = 6
  useSkill('ol_shenfen', bu, [])
  expect([...getHp(first, second), first.countCards('h'), second.countCards('h'), bu.storage.baonu]).toEqual([3, 3, 0, 1, 2])
})
