import { expect, test } from 'vitest'
import {
  deal,
  equip,
  fillPile,
  findButton,
  findSelectable,
  listCards,
  listPile,
  play,
  press,
  replacePile,
  runUntilAsked,
  sit,
  stack,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

/** Runs an action until the local player is asked yes or no, and accepts. */
const acceptPrompt = (begin: () => void): void => {
  runUntilAsked(begin)
  press('确定')
}

test('恂恂 keeps two of four cards and puts the others under the pile', () => {
  const [li] = sit(['re_lidian'], ['xuzhu'])
  replacePile('sha', 'shan', 'tao', 'jiu', 'wuxie')
  acceptPrompt(() => li.phaseDraw())
  for (const name of ['shan', 'jiu']) press(findButton(name))
  press('确定')
  expect([listCards(li), listPile()]).toEqual(['jiu shan', ['wuxie', 'sha', 'tao']])
})

test('cancelling 恂恂 leaves the four cards in their place', () => {
  const [li] = sit(['re_lidian'], ['xuzhu'])
  replacePile('sha', 'shan', 'tao', 'jiu', 'wuxie')
  acceptPrompt(() => li.phaseDraw())
  press('取消')
  expect([listCards(li), listPile()]).toEqual(['', ['sha', 'shan', 'tao', 'jiu', 'wuxie']])
})

test('突袭 takes cards from hands of at least the same size instead of drawing cards', () => {
  const [liao, rich, poor] = sit(['re_zhangliao', 'sha', 'sha'], ['xuzhu', 'tao', 'tao'], ['xuzhu', 'tao'])
  replacePile('shan', 'shan', 'shan')
  play(() => liao.phaseDraw())
  expect([listCards(liao), rich.countCards('h'), poor.countCards('h')]).toEqual(['sha sha shan tao', 1, 1])
})

test('裸衣 keeps basic cards and weapons, and increases damage until the next turn', () => {
  const [xu, foe] = sit(['re_xuzhu', 'sha'], ['sunquan'])
  replacePile('sha', 'zhuge', 'renwang', 'tao', 'tao')
  play(() => xu.phaseDraw())
  const damages = [foe, xu].map((next) => {
    takeTurn(next)
    const { hp } = foe
    useCard(xu, 'juedou', foe)
    return hp - foe.hp
  })
  expect([listCards(xu), damages]).toEqual(['sha sha zhuge', [2, 1]])
})

test.each([
  ['disables the skills of the target after a win', 13, 5, true],
  ['has no effect after a tie', 9, 9, false],
])('义绝 %s', (_name, own, theirs, silenced) => {
  const [guan, foe] = sit(['re_guanyu'], ['xuzhu'])
  deal(guan, ['spade', own, 'sha'])
  deal(foe, ['spade', theirs, 'sha'], ['heart', theirs, 'shan'], ['heart', theirs, 'tao'])
  foe.hp = 1
  useSkill('yijue', guan, [], foe)
  expect([foe.hasSkill('yijue2'), foe.hasSkill('fengyin')]).toEqual([silenced, silenced])
  useCard(guan, ['spade', 5, 'sha'], foe)
  expect(foe.isDead()).toBe(silenced)
})

test.each([
  ['a seat without a card of the judged suit cannot dodge', 'club', 3],
  ['a seat that discards a card of the judged suit can dodge', 'spade', 4],
])('铁骑: %s', (_name, suit, hp) => {
  const [ma, foe] = sit(['re_machao'], ['xuzhu'])
  deal(foe, ['heart', 2, 'shan'], [suit, 5, 'sha'])
  stack(['spade', 9, 'tao'])
  useCard(ma, 'sha', foe)
  expect(foe.hp).toBe(hp)
})

test('诛害 attacks a seat at the end of a turn in which that seat has dealt damage', () => {
  const [xushu, , attacker, victim] = sit(['re_xushu', 'sha', 'sha'], ['caocao'], ['xuzhu'], ['sunquan'], ['caocao'], ['caocao'])
  takeTurn(attacker)
  expect(attacker.hp).toBe(4)
  takeTurn(attacker, () => victim.damage(attacker))
  expect([attacker.hp, xushu.countCards('h')]).toEqual([3, 1])
})

test('仁德 lets its owner use a basic card after giving away two cards', () => {
  const [liu, first, second] = sit(['re_liubei', ...Array.from({ length: 6 }, () => 'shan')], ['xuzhu'], ['xuzhu'])
  liu.hp = 1
  const giveCards = (target: Player, count: number): void => useSkill('rerende', liu, liu.getCards('h').slice(0, count), target)
  const canReceiveCards = (target: Player): boolean => !!(lib.skill.rerende.filterTarget as Function)(undefined, liu, target)
  giveCards(first, 1)
  expect([liu.hp, canReceiveCards(first), canReceiveCards(second)]).toEqual([1, false, true])
  giveCards(second, 1)
  expect(liu.hp).toBe(2)
  giveCards(second, 2)
  expect([liu.hp, liu.countCards('h')]).toEqual([2, 2])
})

test.each([
  ['the AI discards the given card to avoid losing a hit point', 'diamond', 4, 2],
  ['the AI loses a hit point to avoid discarding a peach', 'heart', 3, 3],
])('反间: %s', (_name, suit, hp, left) => {
  const [zhou, foe] = sit(['re_zhouyu'], ['xuzhu'])
  deal(zhou, [suit, 2, 'shan'])
  deal(foe, ['spade', 2, 'sha'], ['heart', 5, 'tao'])
  useSkill('refanjian', zhou, zhou.getCards('h'), foe)
  expect([foe.hp, foe.countCards('h')]).toEqual([hp, left])
})

test('once a game, 奋威 protects friends from a trick with several targets', () => {
  const [ning, friend, foe, other] = sit(['re_ganning'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  friend.identity = 'zhong'
  game.phaseNumber = 9
  for (let i = 0; i < 2; i++) useCard(foe, 'nanman', ning, friend, other)
  expect([ning.hp, friend.hp, other.hp]).toEqual([3, 3, 2])
})

test('谦逊 sets the hand aside until the end of the turn', () => {
  const [thief, lu] = sit(['xuzhu'], ['re_luxun', 'tao', 'tao'])
  replacePile('sha', 'sha', 'sha')
  equip(lu, 'chitu')
  useCard(thief, 'shunshou', lu)
  const { length } = lu.storage.reqianxun2
  takeTurn(thief)
  expect([length, listCards(thief), listCards(lu)]).toEqual([2, 'chitu', 'sha tao tao'])
})

test('国色 uses a diamond as 乐不思蜀, or discards a diamond to remove 乐不思蜀', () => {
  const [qiao, friend] = sit(['re_daqiao'], ['xuzhu'])
  replacePile('sha', 'shan')
  deal(qiao, ['diamond', 5, 'tao'], ['diamond', 6, 'tao'])
  const [first, second] = qiao.getCards('h')
  useSkill('reguose', qiao, [first], friend)
  expect([friend.hasJudge('lebu'), get.position(first), listCards(qiao)]).toEqual([true, 'j', 'sha tao'])
  useSkill('reguose', qiao, [second], friend)
  expect([friend.countCards('j'), get.position(first), get.position(second), listCards(qiao)]).toEqual([0, 'd', 'd', 'sha shan'])
})

test("诈降: during the owner's turn, red attacks have unlimited range and cannot be dodged", () => {
  const [gai, , far] = sit(['re_huanggai'], ['xuzhu'], ['xuzhu', 'shan'], ['xuzhu'], ['xuzhu'])
  replacePile('tao', 'tao', 'tao', 'tao', 'tao', 'tao')
  play(() => gai.loseHp())
  expect([gai.countCards('h'), gai.hasSkill('zhaxiang2')]).toEqual([3, false])
  _status.currentPhase = gai
  play(() => gai.loseHp())
  const canReach = ['red', 'black'].map((colour) => gai.canUse({ name: 'sha', suit: colour === 'red' ? 'heart' : 'spade' }, far))
  useCard(gai, ['heart', 5, 'sha'], far)
  expect([canReach, far.hp, gai.getCardUsable('sha', true)]).toEqual([[true, false], 3, 2])
})

test('除疠 can target only one seat per kingdom', () => {
  const [tuo, wei, wei2, wu] = sit(['re_huatuo'], ['xuzhu', 'sha'], ['xuzhu', 'sha'], ['sunquan'])
  deal(wu, ['heart', 5, 'tao'])
  deal(tuo, ['spade', 5, 'sha'])
  replacePile('jiu', 'jiu', 'jiu')
  runUntilAsked(() => tuo.phaseUse())
  press('除疠')
  press(tuo.getCards('h')[0])
  press(wei)
  expect(findSelectable(game.players)).toEqual([wei, wu])
  press(wu)
  press('确定')
  expect([listCards(tuo), listCards(wei), listCards(wei2), listCards(wu)]).toEqual(['jiu', 'jiu', 'sha', ''])
})

test('with seven seats, 勤学 needs one fewer card to awaken', () => {
  const canAwaken = [6, 7].map((seatCount) => {
    const [meng] = sit(
      ['re_lvmeng', 'sha', 'sha', 'sha', 'sha', 'sha', 'sha'],
      ...Array.from({ length: seatCount - 1 }, (): [string] => ['xuzhu']),
    )
    return lib.skill.qinxue.filter!(_status.event, meng, '')
  })
  expect(canAwaken).toEqual([false, true])
})

test.each<[string, string, (owner: Player, foe: Player) => unknown]>([
  ['除疠', 're_huatuo', (owner, foe) => owner.useSkill('chulao', owner.getCards('h'), [foe])],
  ['趫猛', 're_gongsunzan', (owner, foe) => owner.useCard(owner.getCards('h')[0], foe)],
  ['反间', 're_zhouyu', (owner, foe) => (foe.loseHp(), owner.useSkill('refanjian', owner.getCards('h'), [foe]))],
  ['霹雳车', 'liuye', (owner, foe) => (equip(owner, 'ly_piliche'), equip(foe, 'renwang'), foe.damage(owner))],
  ['穆穆', 'sunluyu', (owner, foe) => owner.useSkill('mumu', owner.getCards('h'), [foe])],
  ['血蓟', 'hs_xialikeer', (_owner, foe) => foe.randomDiscard(2, 'e')],
])('奇才 protects the equipment of its owner from %s', (_name, character, act) => {
  const [owner, foe] = sit([character, 'sha'], ['huangyueying'])
  foe.hp = 2
  fillPile(2)
  equip(foe, 'zhuge')
  foe.getCards('e')[0].suit = 'spade'
  play(() => act(owner, foe))
  expect(listCards(foe, 'e')).toContain('zhuge')
})
