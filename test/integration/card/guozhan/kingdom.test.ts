import { beforeAll, expect, test, vi } from 'vitest'
import { chiling } from '../../../../src/card/guozhan/chiling.ts'
import { countMissingHp, deal, equip, fillPile, getHandSizes, listCards, play, press, runUntilAsked, useCard } from '../../../page.ts'
import { startEvent } from '../../../table.ts'
import { useKingdomRules, sitKingdoms } from './kingdoms.ts'

useKingdomRules()
beforeAll(() => {
  // The page loads these skills only in the mode 国战.
  Object.assign(lib.skill, chiling.skills)
  for (const id in chiling.skills) game.finishSkill(id)
})

test('勠力同心 chains a major kingdom, and 联军盛宴 unchains it', () => {
  const seats = sitKingdoms('shu', 'wei', 'wei', 'wu', 'wei')
  fillPile(12)
  seats[1].addLink()
  useCard(seats[0], 'lulitongxin', seats[2])
  expect([seats.map((seat) => seat.isLinked()), getHandSizes(...seats)]).toEqual([
    [false, true, true, false, true],
    [0, 1, 0, 0, 0],
  ])

  seats[4].hp = 1
  useCard(seats[0], 'lianjunshengyan', seats[2])
  expect([seats.some((seat) => seat.isLinked()), getHandSizes(...seats), seats[4].hp]).toEqual([false, [3, 2, 1, 0, 0], 2])
})

test('using or discarding 敕令 makes hidden seats reveal a character', () => {
  const [user, target, open] = sitKingdoms('wei', 'unknown', 'shu')
  fillPile(12)
  target.hp = 1
  useCard(user, 'chiling', target)
  expect([target.isUnseen(), ...getHandSizes(target, open)]).toEqual([false, 1, 0])

  target.classList.add('unseen', 'unseen2')
  const edict = ui.create.card(user.node.handcards1).init(['club', 3, 'chiling'])
  user.skipList = ['phaseJudge', 'phaseDraw', 'phaseUse']
  play(() => {
    user.discard(edict)
    user.phase()
  })
  expect([edict.parentNode, target.isUnseen(), _status.chiling]).toEqual([null, false, false])
})

test('玉玺 draws an extra card, and uses 知己知彼 in the play phase', () => {
  const [user, target] = sitKingdoms('wei', 'shu')
  fillPile(12)
  equip(user, 'yuxi')
  user.skipList = ['phaseDiscard']
  play(() => user.phase())
  expect([user.storage.zhibi, getHandSizes(user), user.isMajor!()]).toEqual([undefined, [3], true])

  target.directgain([ui.create.card().init(['heart', 3, 'sha'])])
  play(() => user.phaseUse())
  expect(user.storage.zhibi).toEqual([target])
})

test('火烧连营 damages the next seat and its formation, except the wearer of 明光铠', () => {
  const seats = sitKingdoms('wei', 'shu', 'shu', 'wu', 'shu')
  equip(seats[2], 'minguangkai')
  const card = ui.create.card(seats[0].node.handcards1).init(['heart', 12, 'huoshaolianying', 'fire'])
  play(() => seats[0].chooseUseTarget(card))
  expect(countMissingHp(...seats)).toEqual([0, 1, 0, 0, 0])

  play(() => seats[3].link())
  equip(seats[3], 'minguangkai')
  play(() => seats[3].link())
  play(() => seats[3].link())
  expect([seats[3].isMinor!(), seats[3].isLinked()]).toEqual([true, false])
})

test("太平要术 raises the hand limit of all seats in its owner's kingdom", () => {
  const [bearer, friend, enemy] = sitKingdoms('shu', 'shu', 'wei')
  fillPile(12)
  equip(bearer, 'taipingyaoshu')
  play(() => bearer.damage('fire', enemy))
  expect([...countMissingHp(bearer), bearer.getHandcardLimit(), friend.getHandcardLimit(), enemy.getHandcardLimit()]).toEqual([0, 6, 6, 4])
  play(() => bearer.equip(ui.create.card().init(['club', 2, 'renwang'])))
  expect([...countMissingHp(bearer), ...getHandSizes(bearer)]).toEqual([1, 2])
})

test("吴六剑 raises the attack range of all seats in its owner's kingdom", () => {
  const [bearer, friend, enemy] = sitKingdoms('shu', 'shu', 'wei')
  equip(bearer, 'wuliu')
  expect([bearer, friend, enemy].map((seat) => seat.getAttackRange())).toEqual([2, 2, 1])
})

test.each<[string, string[], boolean]>([
  ["returns as a character of its killer's kingdom", ['guanyu', 'zhangliao'], true],
  ["stays dead if no character of its killer's kingdom is available", ['guanyu'], false],
])('飞龙夺凤: a killed seat %s', (_name, pool, returns) => {
  const [killer, fallen] = sitKingdoms('wei', 'shu', 'shu', 'shu')
  fillPile(12)
  _status.characterlist = pool.slice()
  equip(killer, 'feilongduofeng')
  Object.assign(fallen, { hp: 1, maxHp: 1 })
  useCard(killer, 'sha', fallen)
  expect([fallen.isAlive(), fallen.identity, fallen.name1]).toEqual(returns ? [true, 'wei', 'zhangliao'] : [false, 'shu', 'guanyu'])
  if (returns) expect([fallen.hp, listCards(fallen), _status.characterlist]).toEqual([1, 'shan', ['guanyu']])
})

test.each([
  ['refuse to return', false],
  ['return', true],
])('飞龙夺凤: a killed player can %s', (_name, returns) => {
  const [me, killer] = sitKingdoms('shu', 'wei', 'shu', 'shu')
  _status.characterlist = ['zhangliao']
  equip(killer, 'feilongduofeng')
  me.hp = 1
  runUntilAsked(() => killer.useCard(ui.create.card().init(['club', 3, 'sha']), me))
  expect(ui.dialog!.textContent).toContain('是否选择一名角色重新加入游戏？')
  press(returns ? ui.dialog!.buttons[0] : '取消')
  expect(me.isAlive()).toBe(returns)
})

test('飞龙夺凤: the page of a killed guest shows the question', () => {
  const [killer, fallen] = sitKingdoms('wei', 'shu', 'shu', 'shu')
  _status.characterlist = ['zhangliao']
  equip(killer, 'feilongduofeng')
  const send = vi.fn()
  fallen.ws = { inited: true, send }
  _status.connectMode = true
  Object.assign(lib, {
    configOL: { mode: 'guozhan', choose_timeout: '30' },
    host: { clients: [], torespond: {}, torespondtimeout: {} },
  })
  const reason = { card: { name: 'sha' }, source: killer }
  startEvent(() => void fallen.die(reason))
  const findQuestion = (): unknown[] | undefined => send.mock.calls.find(([, name]) => name === 'chooseButton')
  while (!findQuestion() && vi.getTimerCount()) vi.advanceTimersToNextTimer()
  // Without this field, the page would skip the question, because its player is dead.
  expect(findQuestion()?.[3]).toContainEqual(['forceDie', true])
})

test('无懈可击·国 can cancel 诱敌深入', () => {
  const [user, target] = sitKingdoms('wei', 'shu')
  user.directgain([ui.create.card().init(['spade', 11, 'wuxie', null, ['guo']])])
  target.directgain([ui.create.card().init(['club', 2, 'youdishenru'])])
  useCard(user, 'sha', target)
  expect([...countMissingHp(user, target), ...getHandSizes(user, target)]).toEqual([0, 1, 0, 0])
})

test('the AI does not replace 太平要术, which would cost a hit point', () => {
  const [seat] = sitKingdoms('wei', 'shu')
  equip(seat, 'taipingyaoshu')
  seat.hp = 1
  deal(seat, ['spade', 2, 'tengjia'], ['spade', 3, 'shan'], ['spade', 4, 'shan'], ['spade', 5, 'shan'])
  play(() => seat.phaseUse())
  expect(listCards(seat, 'e')).toBe('taipingyaoshu')
})
