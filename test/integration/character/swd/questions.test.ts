/** Skills with choices that simulated games rarely reach. */
import { expect, test } from 'vitest'
import { choose, countMissingHp, deal, equip, fillPile, listPile, play, replacePile, sit, startTurn, useSkill } from '../../../page.ts'

const leaveOneHitPoint = (...seats: Player[]): void => {
  for (const seat of seats) seat.hp = 1
}

test('投弹: other seats keep their cards if the owner dies first', () => {
  const [foe, owner] = sit(['xuzhu', 'sha'], ['swd_maixing'], ['xuzhu', 'sha'])
  deal(owner, ['spade', 2, 'sha'], ['spade', 3, 'du'])
  leaveOneHitPoint(owner)
  useSkill('toudan', owner, [owner.getCards('h', 'sha')[0]], foe)
  expect([owner.isDead(), foe.countCards('h')]).toEqual([true, 1])
})

test('谐率 heals its owner and removes all delayed tricks', () => {
  const [sage, other] = sit(['swd_huzhongxian', 'sha', 'sha'], ['xuzhu'])
  play(() => other.addJudge(game.createCard('lebu')))
  sage.hp = 2
  choose(() => sage.phaseDiscard(), '确定')
  expect([sage.hp, other.countCards('j')]).toEqual([3, 0])
})

test('轩辕 takes the sword from its wearer', () => {
  const [spirit, other] = sit(['swd_xuanyuanjianxian'], ['xuzhu'])
  equip(other, 'xuanyuanjian')
  choose(() => startTurn(spirit), '确定')
  expect([spirit.countCards('h', 'xuanyuanjian'), other.countCards('e')]).toEqual([1, 0])
})

test('神炎 spreads fire damage to all neighbours of the target except the attacker', () => {
  const seats = sit(['swd_yeyaxi'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  choose(() => seats[1].damage('fire', seats[0]), '确定')
  expect(countMissingHp(...seats)).toEqual([0, 2, 1, 0])
})

test('守印 heals all seats when a seat is dying', () => {
  const [muyue, other] = sit(['swd_muyue'], ['xuzhu'])
  leaveOneHitPoint(muyue, other)
  choose(() => other.loseHp(), '守印')
  expect([muyue.hp, other.hp, muyue.isTurnedOver()]).toEqual([3, 2, true])
})

test('殉志 kills its owner at the end of the play phase', () => {
  const [, monk] = sit(['xuzhu'], ['swd_huiyan'], ['xuzhu'])
  game.me = monk
  choose(() => monk.phaseUse(), '殉志', '结束回合')
  expect(monk.isDead()).toBe(true)
})

test('血凰 attacks once for each red card', () => {
  const [zhiyin, foe] = sit(['swd_zhiyin'], ['xuzhu'])
  deal(zhiyin, ['heart', 2, 'shan'], ['heart', 3, 'shan'])
  choose(() => zhiyin.phaseUse(), '血凰')
  expect([zhiyin.countCards('h'), foe.hp]).toEqual([0, 2])
})

test('天火 discards delayed tricks and deals damage for each', () => {
  const [qiner, foe] = sit(['swd_qiner'], ['xuzhu'])
  for (const name of ['lebu', 'shandian']) play(() => foe.addJudge(game.createCard(name)))
  choose(() => qiner.phaseUse(), '天火')
  expect([foe.countCards('j'), foe.hp]).toEqual([0, 2])
})

test('黑火 damages its owner if it doubles the hand to eight cards', () => {
  const [qi] = sit(['swd_qi', 'zhuge', 'shan', 'shan', 'shan', 'shan'], ['xuzhu'])
  qi.hp = qi.maxHp = 4
  fillPile(4)
  choose(
    () => qi.phaseUse(),
    '黑火',
    () => qi.getCards('h')[0],
  )
  expect([qi.countCards('h'), qi.hp]).toEqual([8, 1])
})

test('断意 discards two attacks to deal damage', () => {
  const [shi, foe] = sit(['swd_murongshi', 'sha', 'sha'], ['xuzhu'])
  choose(
    () => shi.phaseUse(),
    '断意',
    () => shi.getCards('h')[0],
    () => shi.getCards('h')[1],
    foe,
    '确定',
  )
  expect([shi.countCards('h'), foe.hp]).toEqual([0, 3])
})

test('兰芷 heals seats when its owner uses a card of the suit clubs', () => {
  const [qiang, other] = sit(['swd_situqiang'], ['xuzhu'])
  qiang.addSkill('lanzhi')
  deal(qiang, ['club', 2, 'shan'])
  leaveOneHitPoint(qiang, other)
  choose(
    () => qiang.phaseUse(),
    '风泽',
    () => qiang.getCards('h')[0],
    '确定',
  )
  expect([qiang.hp, other.hp]).toEqual([3, 3])
})

test('凌月 removes a dodge before the target can use it', () => {
  const [qiang, foe] = sit(['swd_situqiang'], ['xuzhu', 'shan'])
  choose(() => qiang.useCard({ name: 'sha' }, foe), '确定')
  expect([foe.hp, foe.countCards('h')]).toEqual([3, 0])
})

test('极略 uses a card from the draw pile on a chosen target', () => {
  const [lei, foe] = sit(['swd_huanglei'], ['xuzhu'])
  replacePile('shan', 'sha', 'shan')
  choose(
    () => lei.phaseUse(),
    '极略',
    () => ui.dialog!.buttons[1],
    foe,
  )
  expect([foe.hp, listPile()]).toEqual([3, ['shan', 'shan']])
})
