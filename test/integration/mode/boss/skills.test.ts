import { expect, test } from 'vitest'
import { stack } from '../../../page.ts'
import { startFight, countHands, runEvent, kill, listHitPoints, passTurns } from './table.ts'

const giveCard = (seat: Player, name: string, suit = 'spade'): Card => {
  const card = game.createCard(name, suit)
  seat.directgain([card])
  return card
}
const reachStage = (trial: string, kills: number): Player[] => {
  const challengers = startFight(trial)
  for (let i = 0; i < kills; i++) kill(game.boss)
  for (const seat of game.players) for (const card of seat.getCards('h')) card.init(['spade', 7, 'guohe'])
  return challengers
}
const beginTurn = (round: number): void => {
  game.roundNumber = round
  runEvent(() =>
    Object.assign(game.createEvent('phaseStub', false), { player: game.boss }).setContent([({ event }) => event.trigger('phaseBegin')]),
  )
}

test('a beast gains its last skill at half of its hit points', () => {
  const [first] = startFight('boss_taotie')
  runEvent(() => [game.boss.loseHp(9), first.loseHp(2), first.recover()])
  expect(countHands([first])).toEqual([4])
  runEvent(() => [game.boss.loseHp(), first.recover()])
  expect(countHands([first, game.boss])).toEqual([5, 9])
})

test.each([
  ['鬼龙斩月刀 cannot be dodged', 'guilongzhanyuedao', undefined, 'shan', 3],
  ['赤血青锋 ignores 奇门八卦', 'chixueqingfeng', 'qimenbagua', 'shan', 3],
  ['赤焰镇魂琴 is blocked by 奇门八卦', 'chiyanzhenhunqin', 'qimenbagua', 'guohe', 4],
  ['修罗炼狱戟 deals two damage, then heals the target by one', 'xiuluolianyuji', undefined, 'guohe', 3],
])('a red attack with %s', (_name, weapon, armour, held, hp) => {
  const [user, target] = startFight('boss_dongzhuo')
  giveCard(target, held)
  runEvent(() => [user.equip(game.createCard(weapon)), armour && target.equip(game.createCard(armour))])
  runEvent(() => user.useCard(giveCard(user, 'sha', 'heart'), target))
  expect(target.hp).toBe(hp)
})

test.each([
  ['cannot dodge a red attack', 'heart', 3],
  ['can dodge a black attack', 'club', 4],
])('the target of the Vermilion Bird %s', (_name, suit, hp) => {
  const [first] = reachStage('boss_chiyanshilian', 0)
  giveCard(first, 'shan')
  runEvent(() => game.boss.useCard(giveCard(game.boss, 'sha', suit), first))
  expect(first.hp).toBe(hp)
})

test.each([
  ["skips a god's play phase if the judged card is a heart", 'heart', true],
  ["does not skip a god's play phase if the judged card is a club", 'club', false],
])('乐不思蜀 %s', (_name, suit, skips) => {
  reachStage('boss_qingmushilian', 0)
  runEvent(() => game.boss.addJudge(game.createCard('lebu')))
  stack([suit, 5, 'sha'])
  runEvent(() => game.boss.phaseJudge())
  expect(game.boss.skipList.includes('phaseUse')).toBe(skips)
})

test('challengers use a red card to save a flame spirit, because its death would burn them', () => {
  const challengers = reachStage('boss_chiyanshilian', 1)
  const spirit = game.boss.next
  giveCard(challengers[0], 'shan', 'heart')
  runEvent(() => spirit.loseHp(4))
  expect(spirit.hp).toBe(1)
  runEvent(() => spirit.loseHp())
  expect(listHitPoints(challengers)).toEqual([1, 1, 1])
})

test('the emperor of summer weakens the challengers in round three and burns them in round five', () => {
  const challengers = reachStage('boss_chiyanshilian', 2)
  beginTurn(3)
  beginTurn(5)
  expect(listHitPoints(challengers)).toEqual([2, 2, 2])
})

test('the emperor of spring revives the tree spirit in round seven', () => {
  reachStage('boss_qingmushilian', 2)
  const spirit = game.boss.next
  kill(spirit)
  beginTurn(7)
  expect([spirit.isAlive(), spirit.hp, spirit.maxHp, spirit.countCards('h')]).toEqual([true, 3, 3, 3])
})

test('water gods protect their emperor while they are alive', () => {
  const challengers = reachStage('boss_xuanlinshilian', 2)
  const checkUsableCards = (): boolean[] => ['sha', 'juedou'].map((name) => challengers[0].canUse(name, game.boss, false))
  expect(checkUsableCards()).toEqual([false, false])
  kill(game.boss.next)
  expect(checkUsableCards()).toEqual([false, true])
  kill(game.boss.previous)
  challengers[1].hp = 2
  beginTurn(2)
  expect(challengers.map((seat) => seat.isAlive())).toEqual([true, false, true])
})

test('Zhuge Liang loses one of his seven star marks for every seven points of damage', () => {
  const challengers = startFight('boss_zhugeliang')
  const sumHitPoints = (): number => listHitPoints(challengers).reduce((sum, hp) => sum + hp)
  for (const seat of challengers) seat.hp = seat.maxHp = 20
  runEvent(() => game.boss.damage(10, 'nosource'))
  runEvent(() => game.boss.damage(7, 'fire', 'nosource'))
  expect([game.boss.storage.xiangxing, sumHitPoints()]).toEqual([5, 53])
  for (let star = 5; star; star--) runEvent(() => game.boss.loseHp(7))
  expect([game.boss.hp, game.boss.maxHp, sumHitPoints()]).toEqual([3, 3, 25])
})

test('Cai Wenji is revived once, and the turns continue in seat order', () => {
  const [first] = startFight('boss_caiwenji')
  first.addSkill('wusheng')
  first.disableSkill('boss_hujia', 'wusheng')
  runEvent(() => game.boss.loseHp(5))
  passTurns(2)
  expect([game.boss.hp, first.hasSkill('wusheng'), _status.currentPhase!.name]).toEqual([4, true, 'zhangfei'])
})

test('the target of 胡笳 cannot use 落英 to take the discarded card', () => {
  const [first] = startFight('boss_caiwenji', { links: ['caozhi', 'zhangfei', 'zhaoyun'] })
  first.addSkill('luoying')
  game.boss.hp = 1
  for (const card of game.boss.getCards('h')) card.init(['club', 7, 'guohe'])
  const held = game.boss.countCards('h')
  runEvent(() => Object.assign(game.createEvent('phase'), { player: game.boss }).setContent([() => {}]))
  expect([game.boss.countCards('h'), first.countCards('h'), first.storage.boss_hujia]).toEqual([held - 1, 4, true])
})

test('麻醉 reduces the next damage that its target deals', () => {
  const [first, second] = startFight('boss_huatuo')
  const [one, other] = game.boss.getCards('h')
  runEvent(() => [game.boss.useSkill('mazui', [one], [first]), game.boss.useSkill('mazui', [other], [second])])
  runEvent(() => second.damage(first))
  expect([second.hp, get.owner(one)]).toEqual([4, first])
  kill(second)
  expect(get.position(other)).toBe('d')
})

test('the card used for 连计 is discarded if the targets cannot compare cards', () => {
  const [first, second] = startFight('boss_diaochan')
  const [card] = game.boss.getCards('h')
  runEvent(() => second.discard(second.getCards('h')))
  runEvent(() => game.boss.useSkill('lianji', [card], [first, second]))
  expect(get.position(card)).toBe('d')
})

test('the AI uses 顺手牵羊 at most five times in a row, even if each use steals another 顺手牵羊', () => {
  const [first] = startFight('boss_liubei')
  runEvent(() => [game.boss.discard(game.boss.getCards('h').slice(1)), first.discard(first.getCards('h'))])
  game.boss.getCards('h')[0].init(['spade', 3, 'shunshou'])
  giveCard(first, 'shunshou')
  runEvent(() => first.phaseUse())
  expect(first.countUsed('shunshou')).toBeGreaterThanOrEqual(3)
  expect(first.countUsed('shunshou')).toBeLessThan(6)
})

test.each([
  ['save 焰灵 if two peaches are enough', 5, true],
  ['do not save 焰灵 if it needs three peaches', 6, false],
])('challengers %s', (_name, loss, saves) => {
  const [helper] = reachStage('boss_chiyanshilian', 1)
  const flame = game.findPlayer(({ name }) => name === 'boss_yanling')!
  for (let i = 0; i < 3; i++) giveCard(helper, 'tao')
  runEvent(() => flame.loseHp(loss))
  expect(flame.isAlive()).toBe(saves)
})

test.each([
  [1, 2],
  [2, 1],
])('火神祝融 does not burn himself through a chained 焰灵 (hit points of the chained and the other one: %i, %i)', (...hps) => {
  reachStage('boss_chiyanshilian', 1)
  const { boss } = game
  const spirits = game.filterPlayer(({ name }) => name === 'boss_yanling')
  spirits.forEach((spirit, i) => (spirit.hp = hps[i]))
  boss.hp = 2
  for (const seat of [boss, spirits[0]]) seat.addLink()
  runEvent(() => boss.phaseUse())
  expect(listHitPoints([boss, ...spirits])).toEqual([2, ...hps])
})

test.each([
  ['丹术', 'boss_danshu'],
  ['伤逝', 'shangshix'],
])('a boss with %s does not discard its own equipment', (_name, skill) => {
  startFight('boss_dongzhuo')
  const { boss } = game
  boss.addSkill(skill)
  const horse = game.createCard('jueying')
  giveCard(boss, 'qijia')
  runEvent(() => boss.equip(horse))
  runEvent(() => boss.phaseUse())
  expect(get.position(horse)).toBe('e')
})

test.each([
  ['踏水', 'spade'],
  ['皎霞', 'diamond'],
])('洛水仙子 does not use 毒 to trigger %s', (_name, suit) => {
  startFight('boss_zhenji')
  const { boss } = game
  boss.hp = 2
  runEvent(() => boss.discard(boss.getCards('h')))
  giveCard(boss, 'du', suit)
  runEvent(() => boss.phaseUse())
  expect(boss.hp).toBe(2)
})
