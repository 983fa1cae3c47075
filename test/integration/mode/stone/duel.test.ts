import { expect, test } from 'vitest'
import { play } from '../../../page.ts'
import { listMinions, startDuel, useNewCard } from './table.ts'

test('a random deck has thirty cards, at most two of each', () => {
  const { me } = startDuel('rogue')
  for (const career of lib.careerList) expect([lib.careerMinions[career].length, lib.careerSpells[career].length]).toEqual([12, 12])
  expect([lib.minions.length, lib.spells.length]).toEqual([24, 12])
  expect([1, 2, 3, 4, 5, 6].map((cost) => get.minionsCosting(cost).length)).toEqual([24, 28, 37, 27, 15, 1])
  const names = me.deckCards!.map(({ name }) => name)
  expect([names.length, names.some((name, i) => name === names[i + 2])]).toEqual([30, false])
})

test.each([
  ['inc', [1, 2, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 6, 6]],
  ['inf', [1, 2, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 3, 3]],
])('if `mana_mode` is "%s", the second side has one more action point in its first turn', (mode, expected) => {
  const { me, foe } = startDuel('mage')
  lib.config.mode_config.stone.mana_mode = mode
  me.actcount = 0
  const points = expected.map((_, turn) => {
    const leader = turn % 2 ? foe : me
    leader.renewAct()
    return leader.getAct()
  })
  expect(points).toEqual(expected)
})

test('spells cost action points, but equipment is free', () => {
  const { me, foe } = startDuel('mage')
  useNewCard('spell_huoqiushu', foe)
  useNewCard('bagua', me)
  expect(me.getAct()).toBe(2)
  expect(['spell_huoqiushu', 'spell_aoshuzhihui'].map((name) => lib.filter.cardEnabled({ name }, me))).toEqual([false, true])
})

test('killing a minion frees its position, and gives an action point, a card and rage', () => {
  const { me, foe, foes } = startDuel('mage', [], ['xinbing', 'shumiao', 'xinbing'])
  useNewCard('spell_hanbingjian', foes[1])
  expect([me.getAct(), me.countCards('h'), _status.enemyRage, game.dead.length]).toEqual([5, 1, 10, 0])
  play(() => foe.addFellows('stone_misha', 3))
  expect(listMinions(foe)).toEqual(['xinbing', 'misha', 'xinbing', 'misha'])
  expect(foe.actcharacterlist![1]!.dataset.position).toBe('9')
  expect(
    foe
      .getSide()
      .filter((seat) => me.canUse('sha', seat, false))
      .map(({ name }) => name),
  ).toEqual(['stone_misha', 'stone_misha'])
})

test("a reserve takes over the dead leader's minions", () => {
  const { me } = startDuel('mage', ['xinbing'], ['xinbing', 'xinbing'])
  Object.assign(_status, { mylist: ['guanyu'], deck: ['random:druid'] })
  play(() => me.die())
  const { name, hp, career, deckCards } = game.me
  expect([name, hp, career, deckCards!.length, game.me.countCards('h'), listMinions(game.me)]).toEqual([
    'guanyu',
    5,
    'druid',
    28,
    5,
    ['xinbing'],
  ])
})

test('the skills of a reserve react when it enters the game', () => {
  const { me } = startDuel('mage')
  Object.assign(_status, { mylist: ['zuoci'], deck: ['random:mage'] })
  play(() => me.die())
  expect(Object.keys(game.me.storage.huashen.owned)).toHaveLength(2)
})

test.each([
  ['a minion that dies triggers its skill and adds rage', 'spell_zhansha', ['kongjuzhanma'], 10],
  ['a minion that is removed triggers no skill and adds no rage', 'spell_mengun', [undefined], 0],
])('%s', (_, spell, left, rage) => {
  const { foe, foes } = startDuel('rogue', [], ['kongjuzhanma'])
  useNewCard(spell, foes[0])
  expect([listMinions(foe), _status.enemyRage]).toEqual([left, rage])
})

test('a stolen minion changes sides, and a transformed one loses its skills', () => {
  const { me, foe, foes } = startDuel('mage', [], ['misha'])
  useNewCard('spell_jingshenkongzhi', foes[0])
  useNewCard('spell_bianxingshu', foes[0])
  expect([listMinions(me), foe.hasFellow(), foes[0].dataset.position, foes[0].hasSkill('chaofeng')]).toEqual([
    ['mianyang'],
    false,
    '4',
    false,
  ])
})

test("an ice barrier protects a minion's last two hit points", () => {
  const { me, foes } = startDuel('mage', [], ['tuyuansu'])
  const [held] = foes
  useNewCard('spell_hanbingpingzhang', held)
  play(() => held.damage(9, me))
  expect(held.hp).toBe(2)
  held.hp = 1
  play(() => held.loseHp())
  expect(held.hp).toBe(1)
})

test('the demon card turns a warlock into the demon', () => {
  const { me } = startDuel('warlock')
  me.init('zhangfei', 'guanyu')
  useNewCard('stone_jialakesi_stonecharacter')
  expect([me.name, me.name2, me.hp, me.hasFellow(), _status.friendRage]).toEqual(['stone_jialakesix', undefined, 6, false, 0])
  useNewCard('stone_jialakesi_stonecharacter')
  play(() => me.useSkill('_warlock_skillx'))
  const [infernal] = me.getFellow()
  expect([infernal.hp, infernal.countCards('h')]).toEqual([4, 4])
})

test('minions can change the effect of a career power', () => {
  const { me, foe, mine } = startDuel('priest', ['weilun', 'linghunjisi', 'yurenqishi'])
  play(() => me.useSkill('_priest_skill', [foe]))
  expect([foe.hp, me.getAct(), mine[2].countCards('h')]).toEqual([2, 4, 2])
})

test('激怒 draws two more cards, and 滋养 gives four action points', () => {
  const { me, foe, mine, foes } = startDuel('druid', ['geluomashi', 'xinbing'], ['misha', 'shumiao', 'xinbing'])
  const [raging, recruit] = mine
  raging.hp--
  play(() => raging.phaseDraw())
  expect(raging.countCards('h')).toBe(3)

  me.directgain(get.topCards(2))
  useNewCard('spell_ziyang', me)
  recruit.addSkill(['shaman_fali_old', 'stone_yanjingshe_old'])
  const triggerSkills = (name: string): void => play(() => Object.assign(_status.event, { player: me, source: recruit }).trigger(name))
  for (const name of ['phaseUseBegin', 'phaseEnd', 'fellow']) triggerSkills(name)
  expect([me.getAct(), recruit.countCards('h'), foe.getFellow()]).toEqual([7, 1, [foes[0], foes[2]]])
})

test.each([
  [3, true],
  [1, false],
])('with %i hit points, the AI leader risks damage from minions: %s', (hp, risks) => {
  const { me, mine, foes } = startDuel('warlock', ['anyingzisi'], ['zhifuzhe', 'xinbing', 'xinbing', 'xinbing'])
  Object.assign(me, { hp, actcount: 1 })
  expect(get.effect(foes[1], '_mage_skill', me, me) > 0).toBe(risks)
  me.directgain(get.topCards(3))
  expect(get.effect(me, { name: 'nanman' }, mine[0], mine[0]) > -100).toBe(risks)
  play(() => {
    me.discardAll()
    mine[0].die()
  })
  play(() => me.link())
  const choices: GameEvent[] = []
  play(() => void choices.push(me.chooseLegend()))
  expect(choices[0].result!.links[0] === 'stone_siwangzhiyi').toBe(risks)
  expect(get.effect(foes[0], { name: 'sha' }, me, me) > 0).toBe(risks)
  me.directgain([game.createCard('stone_lieyanxiaogui_stonecharacter')])
  play(() => me.phaseUse())
  expect(me.hasFellow()).toBe(risks)
})
