import { expect, test } from 'vitest'
import {
  befriend,
  choose,
  deal,
  fillPile,
  findButton,
  listCards,
  listPile,
  play,
  replacePile,
  runUntilAsked,
  sit,
  startTurn,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

test('法印 costs a card and has a random effect', () => {
  const [me, foe] = sit(['gw_jieluote', 'tao'], ['xuzhu'])
  fillPile(2)
  choose(
    () => me.useCard({ name: 'sha' }, foe),
    () => me.getCards('h')[0],
  )
  expect([listCards(me), foe.hp === 2 || foe.isTurnedOver() || foe.isMad() || me.hujia === 1 || !foe.countCards('h')]).toEqual(['', true])
})

test('穿心 asks before revealing each card', () => {
  const [me, foe] = sit(['gw_yioufeisi'], ['xuzhu'])
  fillPile(3)
  choose(() => me.useCard({ name: 'sha' }, foe), '确定', '取消')
  expect(foe.hp).toBe(2)
})

test('骏驰 lets its owner join an attack at any distance', () => {
  const [me, user, far] = sit(['gw_luobo', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  replacePile('jiu')
  choose(
    () => user.useCard({ name: 'sha' }, far),
    () => me.getCards('h')[0],
  )
  expect([far.hp, listCards(me)]).toEqual([2, 'jiu'])
})

test('with 傲才, 骏驰 can use a card from the draw pile', () => {
  const [me, user, far] = sit(['gw_luobo', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  me.addSkill('aocai')
  _status.currentPhase = user
  replacePile('sha', 'jiu', 'tao')
  choose(
    () => user.useCard({ name: 'sha' }, far),
    '傲才',
    () => ui.dialog!.buttons[0],
  )
  expect([far.hp, listCards(me)]).toEqual([2, 'jiu sha'])
})

test('灵计 gives two spells for two cards of the same suit and number', () => {
  const [me] = sit(['gw_mieren'], ['xuzhu'])
  fillPile(2)
  choose(
    () => me.useSkill('lingji'),
    () => me.getCards('h')[0],
    () => me.getCards('h')[1],
  )
  expect(
    me
      .getCards('h')
      .map((card) => get.subtype(card))
      .sort(),
  ).toEqual(['spell_bronze', 'spell_silver'])
})

test('复生 can rescue a dying seat', () => {
  const [me, dying] = sit(['gw_xigedelifa'], ['xuzhu'])
  fillPile(2)
  choose(() => dying.loseHp(4), '复生')
  expect([dying.hp, dying.isTurnedOver(), listCards(me), listCards(dying)]).toEqual([1, true, 'shan', 'shan'])
})

test("斩将 lets its owner attack another seat at the start of that seat's turn", () => {
  const [me, , prey] = sit(['gw_luoqi', 'tao', 'sha'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  replacePile('jiu')
  choose(
    () => startTurn(prey),
    () => me.getCards('h', 'tao')[0],
    () => me.getCards('h', 'sha')[0],
  )
  expect([prey.hp, listCards(me)]).toEqual([3, 'jiu'])
})

test('the prompt of 斩将 contains the name of its owner', () => {
  const [, , , prey] = sit(['xuzhu', 'sha'], ['gw_luoqi', 'guohe'], ['xuzhu', 'sha'], ['xuzhu'])
  befriend(prey)
  runUntilAsked(() => startTurn(prey))
  expect(ui.dialog!.textContent).toContain('罗契的【斩将】')
})

test('远略 uses a card from the draw pile', () => {
  const [me, foe] = sit(['gw_fulisi'], ['xuzhu'])
  replacePile('shan', 'sha', 'shan', 'shan', 'shan', 'shan', 'shan')
  choose(
    () => me.phaseUse(),
    '远略',
    () => findButton(game.peekPile(2)[1]),
    foe,
  )
  expect([foe.hp, listPile().length]).toEqual([3, 6])
})

test('the target of 勾魂 can give away all its cards of one suit', () => {
  const [me, foe] = sit(['xuzhu', 'shan'], ['gw_nvyemo'])
  deal(foe, ['heart', 2, 'tao'])
  choose(() => foe.useSkill('gwgouhun', foe.getCards('h'), [me]), '选项一')
  expect([listCards(me), listCards(foe)]).toEqual(['shan', 'tao'])
})

test('after a trick, 风剑 attacks one seat, and 狼噬 damages another', () => {
  const [me, one, other] = sit(['gw_xili'], ['xuzhu'], ['xuzhu'])
  me.addSkill('gwlangshi')
  fillPile(2)
  choose(() => me.useCard({ name: 'wuzhong' }, me), one, other)
  expect([one.hp, other.hp, me.hasSkill('qianxing')]).toEqual([3, 3, true])
})

test('the adventure 盖尔 cannot be cancelled', () => {
  const [me, foe] = sit(['xuzhu'], ['xuzhu'])
  expect(() => choose(() => me.useCard(game.createCard('gwmaoxian_gaier'), foe), '取消')).toThrow('among 选项一, 选项二')
})

test('the adventure 符里斯 discards a card of each target', () => {
  const [me, ...foes] = sit(['xuzhu'], ['xuzhu', 'sha', 'tao'], ['xuzhu', 'jiu'])
  choose(
    () => me.useCard(game.createCard('gwmaoxian_fulisi'), foes),
    ...foes.map((foe) => () => findButton(foe.getCards('h').find(({ name }) => name !== 'sha')!)),
    '确定',
  )
  expect(foes.map((foe) => listCards(foe))).toEqual(['sha', ''])
})

test('the adventure 霍格 uses two of six revealed cards', () => {
  const [me, foe] = sit(['xuzhu'], ['xuzhu'])
  replacePile('sha', 'shan', 'bagua', 'shan', 'shan', 'shan', 'tao')
  const [attack, , armour] = game.peekPile(3)
  choose(
    () => me.useCard(game.createCard('gwmaoxian_huoge')),
    () => findButton(attack),
    () => findButton(armour),
    '确定',
    foe,
  )
  expect([foe.hp, listCards(me, 'e'), listPile()]).toEqual([3, 'bagua', ['tao']])
})

test('the adventure 霍格 discards the unused cards if the user dies', () => {
  const [, me] = sit(['xuzhu', 'sha'], ['xuzhu'], ['xuzhu', 'sha'])
  me.hp = 1
  replacePile('juedou', 'juedou', 'shan', 'shan', 'shan', 'shan')
  const cards = game.peekPile(6)
  play(() => me.useCard(game.createCard('gwmaoxian_huoge')))
  expect([me.isDead(), cards.filter((card) => !card.parentNode)]).toEqual([true, []])
})

test('the local player can use the older versions of 冥想 and 骏驰', () => {
  const [me, one, other] = sit(['xuzhu'], ['xuzhu'], ['xuzhu'])
  me.addSkill('gwminxiang_old')
  choose(
    () => startTurn(me, () => me.useCard({ name: 'sha' }, one)),
    () => ui.dialog!.buttons[0],
    one,
    other,
    '确定',
  )
  expect([one.hp, other.hp]).toEqual([2, 3])
  deal(me, ['club', 2, 'tao'])
  deal(one, ['club', 2, 'sha'])
  one.addSkill('junchi_old')
  one.hp = 2
  fillPile(1)
  choose(
    () => me.useCard({ name: 'sha' }, other),
    () => me.getCards('h')[0],
  )
  expect(one.countCards('h', 'tao')).toBe(1)
})

test('skills that create spells cannot be used if the spells are not loaded', () => {
  const [me] = sit(['xuzhu'], ['xuzhu', 'shan'])
  const spells = Object.keys(lib.card).flatMap((name) => (lib.card[name].type === 'spell' ? [[name, lib.card[name]] as const] : []))
  for (const [name] of spells) delete lib.card[name]
  try {
    me.addSkill(['shuangxi', 'gwjieyin', 'gwxuezhan', 'gwhuanshuang', 'gwjinyan', 'yinzhang'])
    takeTurn(me)
    useSkill('yinzhang', me, [])
    for (const name of ['gwmaoxian_aisinie', 'gwmaoxian_falanxisika']) useCard(me, name)
    const usableSkills = ['shuangxi', 'gwjieyin'].filter((skill) => lib.skill[skill].filter!(_status.event, me, ''))
    expect([listCards(me), usableSkills, lib.filter.cardEnabled({ name: 'gwmaoxian_dagong' }, me)]).toEqual(['', [], false])
  } finally {
    Object.assign(lib.card, Object.fromEntries(spells))
  }
})

test('the local player and the AI can use 雾妖 as 杀', () => {
  const [me, foe] = sit(['xuzhu', 'gw_wuyao'], ['xuzhu', 'gw_wuyao'])
  play(() => foe.phaseUse())
  choose(
    () => me.phaseUse(),
    () => me.getCards('h')[0],
    foe,
  )
  expect([me.hp, foe.hp]).toEqual([3, 3])
})
