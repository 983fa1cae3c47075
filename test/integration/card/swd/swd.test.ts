import { expect, test, vi } from 'vitest'
import { countMissingHp, equip, fillPile, getHandSizes, listCards, play, run, sit, stack, useCard } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

test.each<[string, { worn?: string[]; armour?: string[]; hand?: string[]; card?: string | PileRow }, number[]]>([
  ['an attack with 轩辕剑 damages both the target and the attacker', { worn: ['xuanyuanjian'] }, [1, 2]],
  ['赤龙牙 increases fire damage', { worn: ['chilongya'], card: ['club', 7, 'sha', 'fire'] }, [0, 2]],
  ['星君眼 adds two points of damage if both attacker and target wear it', { worn: ['xingjunyan'], armour: ['xingjunyan'] }, [0, 3]],
  ['青莲心灯 prevents the damage of a trick', { armour: ['qinglianxindeng'], card: 'liuxinghuoyu' }, [0, 0]],
  ['青莲心灯 does not stop an attack with 青釭剑', { worn: ['qinggang'], armour: ['qinglianxindeng'] }, [0, 1]],
  ['封雪刃 turns the target over instead of damaging it', { worn: ['fengxueren'] }, [0, 0]],
  ['萨登荆环 requires a second dodge', { worn: ['sadengjinhuan'], hand: ['shan'] }, [0, 1]],
  ['萨登荆环 is stopped by two dodges', { worn: ['sadengjinhuan'], hand: ['shan', 'shan'] }, [0, 0]],
  ['玉符 is played as a dodge', { hand: ['hufu'] }, [0, 0]],
  ['神草结 reduces the damage of a trick', { hand: ['shencaojie'], card: 'chiyuxi' }, [0, 0]],
  ['吸魔壶 prevents thunder damage', { armour: ['ximohu'], card: 'jingleishan' }, [0, 0]],
  ['朱雀之璋 damages the attacker', { hand: ['zhuquezhizhang'] }, [1, 1]],
  ['翔羽叶 damages a seat without a black card', { card: 'xiangyuye' }, [0, 1]],
])('%s', (_name, { worn = [], armour = [], hand = [], card = 'sha' }, hurt) => {
  const [user, foe] = sit(['liubei'], ['zhangfei', ...hand])
  equip(user, ...worn)
  equip(foe, ...armour)
  stack(['heart', 5, 'wuxie'])
  useCard(user, card, foe)
  expect(countMissingHp(user, foe)).toEqual(hurt)
})

test.each([
  ['玉符', ['hufu'], [], 1],
  ['天仙酒', ['tianxianjiu'], [], 1],
  ['崆峒印', [], ['kongdongyin'], 3],
])('a dying seat is saved by %s', (_name, hand, worn, blow) => {
  const [, seat] = sit(['liubei'], ['zhangfei', ...hand], ['guanyu'])
  equip(seat, ...worn)
  stack(['heart', 5, 'wuxie'])
  seat.hp = 1
  play(() => seat.damage(blow, 'nosource'))
  expect([seat.isAlive(), seat.hp, listCards(seat, 'e'), _status.dying]).toEqual([true, 1, '', []])
})

test('if two cards can save a dying seat, only one of them is used', () => {
  const [, seat] = sit(['liubei'], ['zhangfei'], ['guanyu'])
  useCard(seat, 'huanpodan', seat)
  equip(seat, 'kongdongyin')
  stack(['heart', 5, 'wuxie'], ['heart', 6, 'wuxie'])
  play(() => seat.loseHp(4))
  expect([seat.hp, listCards(seat)]).toEqual([1, 'wuxie'])
})

test('轩辕剑 is lost when its wearer falls to two hit points', () => {
  const [, seat] = sit(['liubei'], ['zhangfei'])
  seat.hp = 3
  useCard(seat, 'xuanyuanjian', seat)
  play(() => seat.damage(2, 'nosource'))
  expect([seat.hp, listCards(seat, 'e')]).toEqual([2, ''])
})

test('昊天塔 chooses the judgement card without triggering skills', () => {
  const [guojia, simayi] = sit(['guojia'], ['simayi', 'sha'])
  equip(guojia, 'haotianta')
  stack(['spade', 5, 'sha'], ['heart', 5, 'tao'])
  let judgement!: GameEvent
  play(() => (judgement = guojia.judge((card) => (get.suit(card) === 'heart' ? 1 : -1))))
  expect([judgement.result!.bool, listCards(guojia), listCards(simayi), ui.discardPile.childElementCount]).toEqual([true, '', 'sha', 2])
})

test('昆仑镜 swaps a hand card with a card of the draw pile', () => {
  const [seat] = sit(['liubei', 'du'], ['zhangfei'])
  stack(['club', 2, 'sha'], ['club', 3, 'wuzhong'], ['club', 4, 'sha'])
  play(() => seat.useSkill('kunlunjingc'))
  expect([listCards(seat), get.cards(3).map(({ name }: Card) => name)]).toEqual(['wuzhong', ['sha', 'du', 'sha']])
})

test('炼妖壶 keeps its stored cards when another seat equips it', () => {
  const [first, second] = sit(['liubei'], ['zhangfei', 'sha', 'bagua'])
  useCard(first, 'lianyaohu', first)
  play(() => [first.useSkill('shouna', [second]), first.useSkill('shouna', [second])])
  play(() => second.equip(first.getEquip(5)!))
  stack(['club', 2, 'shan'], ['club', 3, 'lebu'])
  play(() => second.useSkill('lianhua'))
  expect([listCards(second), second.getEquip(5)!.storage.shouna]).toEqual(['lebu', []])
})

test('神秘果 can be used only once per turn', () => {
  const [user, foe] = sit(['liubei', 'sha', 'shenmiguo', 'shenmiguo'], ['zhangfei'])
  user.removeSkill('rende')
  play(() => user.phaseUse())
  _status.currentPhase = user
  user.directgain([game.createCard('juedou')])
  play(() => user.phaseUse())
  expect([countMissingHp(foe), listCards(user)]).toEqual([[3], 'shenmiguo'])
})

test('神秘果 repeats 声东击西 on the same two seats', () => {
  const [user, giver, taker] = sit(['liubei', 'shengdong', 'shenmiguo', 'shan', 'shan'], ['zhangfei', 'shan', 'shan', 'shan'], ['guanyu'])
  // This seat cannot be the first target of a trick, but it can be the second.
  taker.addSkill('weimu')
  _status.currentPhase = user
  const runInEvent = (name: string, then: () => unknown): GameEvent => game.createEvent(name).setContent([() => void then()])
  play(() => runInEvent('phaseUse', () => runInEvent('chooseToUse', () => user.useCard(user.getCards('h')[0], [giver, taker]))))
  expect(getHandSizes(user, giver, taker)).toEqual([0, 1, 4])
})

test('神秘果 repeats 声东击西 for each seat that it affects', () => {
  const [user, other, giver, taker] = sit(['liubei', 'shan', 'shan'], ['caocao'], ['zhangfei', 'shan', 'shan'], ['guanyu'])
  user.storage.shenmiguo = [{ name: 'shengdong' }, [giver, taker]]
  useCard(user, 'shenmiguo', user, other)
  expect(getHandSizes(user, giver, taker)).toEqual([0, 0, 4])
})

test('机关鸢 gives cards to its target at the end of the turn, unless the target has died', () => {
  const [user, friend, doomed] = sit(['liubei', 'shan', 'shan'], ['zhangfei'], ['guanyu'])
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  useCard(user, 'jiguanyuan', doomed)
  const cards = doomed.stashed('jiguanyuan')
  play(() => doomed.die())
  expect(cards.map((card) => get.position(card))).toEqual(['d', 'd'])
  useCard(user, 'jiguanyuan', friend)
  for (const phase of ['phaseDraw', 'phaseUse']) friend.skip(phase)
  play(() => friend.phase())
  expect([friend.countCards('h'), friend.hasSkill('jiguanyuan')]).toEqual([2, false])
})

test('勾魂锣 takes effect in the third turn of its user', () => {
  const [user, foe] = sit(['liubei'], ['zhangfei', 'sha'])
  useCard(user, 'gouhunluo', foe)
  const statesAfterTurns = [1, 2, 3].map(() => {
    user.skip('phaseDraw')
    play(() => user.phase())
    return [foe.hp, listCards(foe)]
  })
  expect(statesAfterTurns).toEqual([
    [4, 'sha'],
    [4, 'sha'],
    [3, ''],
  ])
})

test('逆攻 spends three marks to damage another seat and draw a card', () => {
  const [seat, foe] = sit(['liubei'], ['zhangfei'])
  useCard(seat, 'guilingzhitao', seat)
  stack(['club', 2, 'shan'])
  play(() => seat.damage(3, foe))
  play(() => seat.useSkill('nigong2', [foe]))
  expect([countMissingHp(foe), listCards(seat), seat.storage.nigong]).toEqual([[1], 'shan', 0])
})

test('a thrown weapon is discarded if it kills its target', () => {
  const [seat, foe] = sit(['liubei', 'zhuge'], ['zhangfei'], ['guanyu'])
  const [weapon] = seat.getCards('h')
  stack(['club', 2, 'shan'], ['club', 3, 'shan'], ['club', 4, 'shan'])
  foe.hp = 1
  play(() => seat.useSkill('touzhi', [weapon], [foe]))
  expect(get.position(weapon)).toBe('d')
})

test('cards that search the draw pile have no effect if no card matches', () => {
  const [seat] = sit(['liubei'], ['zhangfei'])
  lib.inpile = []
  for (const name of ['jiguanyaoshu', 'yangpijuan', 'fengyinzhidan', 'hslingjian_zhongxinghujia']) useCard(seat, name, seat)
  expect([listCards(seat, 'he'), seat.hasSkill('jiguanyaoshu_skill')]).toEqual(['', true])
})

test('retired cards and skills still work', () => {
  const [me, foe, third, fourth] = sit(['liubei', 'sha'], ['zhangfei', 'sha', 'shan'], ['guanyu'], ['machao'])
  fillPile(9)
  useCard(me, 'dujian', foe)
  expect([listCards(me), countMissingHp(foe)]).toEqual(['', [1]])

  play(() => third.die())
  useCard(me, 'huanpodan_old')
  expect([third.isAlive(), third.hp]).toEqual([true, 1])
  useCard(me, 'shenmiguo_old', me)
  expect(get.info(me.getCards('h')[0]).derivation).toBeTruthy()

  useCard(fourth, 'qipoguyu', fourth)
  game.resetSkills()

  equip(me, 'lianyaohu')
  me.addSkill('shouna_old')
  play(() => foe.discard(foe.getCards('h')))
  expect(me.getEquip(5)!.storage.shouna).toHaveLength(2)

  const [bait] = me.getCards('h')
  Math.random = () => 0
  play(() => me.useSkill('shouhua', [bait], [third]))
  expect([game.players.includes(third), get.position(bait)]).toEqual([false, 'd'])

  me.hp = me.maxHp = 9
  play(() => me.useSkill('donghuangzhong_old'))
  expect([game.players.length, game.countPlayer(({ identity }) => identity === 'zhong')]).toEqual([4, 1])
})

test('龙帆 deals damage if all four reels stop at 3', () => {
  const [me, foe] = sit(['liubei'], ['zhangfei'])
  stack(['club', 2, 'shan'])
  const { control } = ui.create
  let stopReel: (() => void) | undefined
  ui.create.control = (...args: any[]) => {
    stopReel = args.at(-1)
    return control(...args)
  }
  _status.auto = false
  startEvent(() => me.useSkill('old_longfan', [foe]))
  while (!stopReel) vi.advanceTimersToNextTimer()
  vi.advanceTimersByTime(3 * 200)
  for (let reel = 0; reel < 4; reel++) stopReel()
  run()
  expect([countMissingHp(foe), listCards(me)]).toEqual([[1], 'shan'])
})
