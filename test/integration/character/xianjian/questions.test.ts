/** Tests choices of the local player that are rare in simulated games. */
import { expect, test } from 'vitest'
import { choose, deal, equip, fillPile, findButton, listCards, play, press, sit, takeTurn, triggerSkill, useCard } from '../../../page.ts'

const getPromptText = (): string => ui.dialog!.textContent!

test('双刃 sets the replaced weapon aside', () => {
  const [owner] = sit(['pal_xuejian'], ['xuzhu'])
  owner.removeSkill('duci')
  equip(owner, 'zhuge')
  choose(() => owner.equip(game.createCard('qinggang')), '确定')
  expect(owner.hasSkill('zhuge_skill')).toBe(true)
  owner.removeSkill('xshuangren')
  expect([owner.hasSkill('zhuge_skill'), owner.stashed('xshuangren2'), owner.marks.xshuangren2]).toEqual([false, [], undefined])
})

test('障目 dodges by showing a 闪, which stays in the hand', () => {
  const [owner, foe] = sit(['pal_nangonghuang', 'shan'], ['xuzhu'])
  const attackOwner = (): unknown => foe.useCard({ name: 'sha' }, owner)
  choose(attackOwner, '取消', '取消')
  choose(attackOwner, owner.getCards('h')[0])
  expect([owner.hp, listCards(owner)]).toEqual([2, 'shan'])
  choose(attackOwner)
  expect(getPromptText()).not.toContain('障目')
})

test('乱剑 uses two 杀 as one attack on several seats', () => {
  const [owner, ...others] = sit(['pal_changqing', 'sha', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  choose(() => owner.phaseUse(), '乱剑', ...owner.getCards('h'), others[0], others[1], '确定')
  expect([listCards(owner), ...others.map((seat) => seat.isDamaged())]).toEqual(['', true, true, false])
})

test('雷狱 damages the seats that were targeted during the turn', () => {
  const [owner, aimed, spared] = sit(['pal_xingxuan', 'shan'], ['xuzhu'], ['xuzhu'])
  _status.currentPhase = owner
  play(() => triggerSkill('leiyu2', owner))
  useCard(owner, { name: 'juedou' }, aimed)
  choose(() => triggerSkill('leiyu', owner), owner.getCards('h')[0])
  expect([aimed.hp, spared.hp]).toEqual([2, 4])
})

test('declining 破云 does not spend a mark', () => {
  const [owner, foe] = sit(['pal_murongziying'], ['xuzhu', 'guohe'])
  owner.removeSkill('xuanning')
  owner.storage.xuanning = 3
  choose(() => foe.damage(owner), '取消')
  choose(() => triggerSkill('qianfang', owner), '确定')
  expect([foe.hp, owner.storage.xuanning, listCards(foe)]).toEqual([2, 0, 'guohe'])
  owner.storage.xuanning = 1
  choose(
    () => foe.damage(owner),
    () => findButton(foe.getCards('h')[0]),
  )
  expect([owner.storage.xuanning, listCards(foe)]).toEqual([0, ''])
})

test('破云 does not lower the number of marks below zero', () => {
  const [owner, foe] = sit(['pal_murongziying'], ['old_lingtong'])
  equip(foe, 'zhuge', 'renwang', 'dilu')
  owner.storage.xuanning = 1
  play(() => foe.damage(owner))
  expect([owner.isDamaged(), owner.storage.xuanning]).toEqual([true, 0])
})

test('澄心 rescues a seat and prevents damage to it', () => {
  const [owner, friend] = sit(['pal_mingxiu'], ['xuzhu'], ['xuzhu'])
  game.roundNumber = 1
  choose(() => friend.loseHp(6), '澄心')
  play(() => friend.damage(owner))
  expect([friend.hp, owner.hasSkillTag('save')]).toEqual([1, false])
})

test('御甲 offers three new machine cards if its owner has used three before', () => {
  const [owner] = sit(['pal_jushifang'], ['xuzhu'])
  owner.storage.yujia = 3
  lib.inpile.add('bagua')
  choose(() => owner.useCard(game.createCard('bagua'), owner))
  expect(ui.dialog!.buttons).toHaveLength(3)
  press(ui.dialog!.buttons[0])
  expect(owner.getCards('h').map((card) => get.type(card))).toEqual(['jiguan'])
})

test('逝影 prevents a death, but both seats lose all skills', () => {
  const [owner, friend] = sit(['pal_yueqi', 'sha'], ['xuzhu', 'shan'], ['xuzhu'])
  fillPile(6)
  choose(() => friend.loseHp(4), '确定')
  expect([owner, friend].map((seat) => [seat.hp, seat.maxHp, seat.countCards('h'), seat.skills])).toEqual(Array(2).fill([3, 3, 3, []]))
  expect(_status.dying).toEqual([])
})

test('虎袭 does not attack if its cost kills the owner', () => {
  const [, owner, foe] = sit(['xuzhu'], ['pal_wenhui'], ['xuzhu'])
  game.me = owner
  owner.hp = 1
  choose(() => owner.phaseUse(), '虎袭', foe)
  expect([owner.isDead(), foe.hp]).toEqual([true, 4])
})

test("鬼降 prevents rescues by cards until its owner's next turn", () => {
  const [owner, ...foes] = sit(['xuzhu', 'sha', 'sha'], ['xuzhu', 'tao', 'jiu'], ['xuzhu', 'tao'], ['xuzhu'])
  owner.addSkill('guijiang')
  for (const foe of foes.slice(0, 2)) play(() => owner.useSkill('guijiang', [owner.getCards('h')[0]], [foe]))
  play(() => foes[0].loseHp(4))
  takeTurn(owner)
  play(() => foes[1].loseHp(4))
  expect(foes.map((foe) => foe.isAlive())).toEqual([false, true, true])
})

test('the older 绮霞 gives cards and armour to one damaged seat per turn', () => {
  const [owner, friend] = sit(['xuzhu'], ['xuzhu'])
  owner.addSkill('qixia_old')
  deal(owner, ['heart', 2, 'shan'], ['heart', 3, 'shan'])
  fillPile(2)
  choose(() => friend.damage(3, 'nosource'), owner.getCards('h')[0])
  expect([friend.countCards('h'), friend.hujia, owner.hasSkill('qixia2')]).toEqual([2, 1, true])
})

test('神木 discards all red cards of its owner to rescue a seat', () => {
  const [owner, friend] = sit(['pal_xuejian', 'sha'], ['xuzhu'], ['xuzhu'])
  deal(owner, ['heart', 2, 'shan'], ['diamond', 3, 'shan'])
  fillPile(2)
  choose(() => friend.loseHp(4), '确定')
  expect([listCards(owner), friend.hp, friend.countCards('h')]).toEqual(['sha', 1, 2])
})

test('蝶舞 draws a card only for the first card given in a turn', () => {
  const [owner, friend] = sit(['pal_longkui', 'sha', 'sha'], ['xuzhu'])
  const [first, second] = owner.getCards('h')
  fillPile(2)
  choose(() => owner.phaseUse(), '蝶舞', first, friend, '蝶舞', second, friend)
  expect([listCards(owner), listCards(friend)]).toEqual(['shan', 'sha sha'])
})

test('龙翔 makes the target of an attack discard cards until both hands have the same size', () => {
  const [owner, foe] = sit(['pal_wenhui', 'shan'], ['xuzhu', 'sha', 'sha', 'sha'])
  choose(() => owner.useCard({ name: 'sha' }, foe), '确定')
  expect(listCards(foe)).toBe('sha')
})

test('after a black judgement, 蛇影 takes back the card that dealt damage', () => {
  const [owner, foe] = sit(['pal_sumei', 'sha'], ['xuzhu'])
  fillPile(1)
  choose(() => owner.useCard(owner.getCards('h')[0], foe), '确定')
  expect(listCards(owner)).toBe('sha')
})

test('烟瘴 can be used in the play phase of another seat', () => {
  const [owner, foe] = sit(['pal_hanlingsha', 'sha'], ['xuzhu', 'guohe'])
  choose(() => foe.phaseUse(), '烟瘴', owner.getCards('h')[0])
  expect([listCards(owner), listCards(foe)]).toEqual(['', 'guohe'])
})
