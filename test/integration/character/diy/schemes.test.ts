import { expect, test, vi } from 'vitest'
import {
  befriend,
  choose,
  deal,
  fillPile,
  listCards,
  listLabels,
  listPile,
  play,
  replacePile,
  sit,
  stack,
  takeTurn,
  useCard,
  useSkill,
} from '../../../page.ts'

test('刺酋 kills instantly only on its first use', () => {
  const [assassin, first, second] = sit(['xuzhu'], ['xuzhu', 'tao'], ['xuzhu', 'tao'], ['xuzhu'])
  fillPile(3)
  assassin.addSkill('ciqiu')
  for (const seat of [first, second]) {
    seat.hp = seat.maxHp = 2
    useCard(assassin, { name: 'sha' }, seat)
  }
  expect([first.isAlive(), second.hp]).toEqual([false, 1])
})

test('two seats with 毒妇 do not cause an endless loop', () => {
  const [one, other, victim] = sit(['ns_lvzhi'], ['ns_lvzhi'], ['simayi'])
  vi.spyOn(get, 'attitude').mockImplementation((_from, to) => (to === victim ? 0 : -1))
  play(() => victim.damage(one))
  expect([victim.hp, one.getStat().damage, other.getStat().damage]).toEqual([2, 1, undefined])
})

test('卜卦 reveals one of six cards by rolling a die, and returns the other five', () => {
  const [diviner] = sit(['ns_guanlu', 'shan'], ['xuzhu'])
  replacePile('sha', 'sha', 'sha', 'sha', 'sha', 'sha', 'tao', 'jiedao')
  useSkill('nsbugua_use', diviner, diviner.getCards('h'))
  expect([listCards(diviner), listPile()]).toEqual(['jiedao', ['sha', 'sha', 'sha', 'sha', 'sha', 'tao']])
})

test('推演 draws cards only while the numbers of the used cards increase', () => {
  const [diviner] = sit(['ns_guanlu'], ['xuzhu'])
  fillPile(4)
  _status.currentPhase = diviner
  const steps = [3, 4, 4, 9].map((number) => () => void diviner.useCard({ name: 'bagua', number }, []))
  play(() => Object.assign(game.createEvent('phaseUse'), { player: diviner }).setContent(steps))
  expect([diviner.countCards('h'), diviner.storage.nstuiyan]).toEqual([1, undefined])
})

test('狷戾 heals a seat that wins the bet', () => {
  const [clerk, rival] = sit(['ns_yangyi'], ['xuzhu', 'sha'])
  deal(clerk, ['heart', 2, 'shan'])
  stack(['club', 2, 'sha'], ['diamond', 2, 'sha'], ['spade', 2, 'sha'], ['heart', 2, 'sha'])
  rival.hp = 1
  useSkill('nsjuanli', clerk, [], rival)
  expect([rival.hp, get.distance(rival, clerk), get.distance(clerk, rival)]).toEqual([2, 2, 1])
})

test('开城 lets the lord use a hidden card and then draw a card', () => {
  const [lord, vassal] = sit(['ns_liuzhang', 'sha'], ['huatuo'])
  fillPile(1)
  choose(() => lord.phaseUse(), '开城', lord.getCards('h')[0], vassal, '确定', vassal)
  expect([vassal.hp, listCards(lord)]).toEqual([2, 'shan'])
})

test('循善 allows several targets for a hidden 杀', () => {
  const [lord, ...foes] = sit(['ns_liuzhang', 'sha'], ['xuzhu'], ['xuzhu'])
  choose(() => lord.phaseUse(), lord.getCards('h')[0], ...foes, '确定')
  expect(foes.map((foe) => foe.isDamaged())).toEqual([true, true])
})

test('with 循善, the player must choose the target of a hidden 无中生有', () => {
  const [lord] = sit(['ns_liuzhang', 'wuzhong'], ['xuzhu'])
  choose(() => lord.phaseUse(), lord.getCards('h')[0])
  expect(listLabels()).not.toContain('确定')
})

test('藏玺 lets the lord draw a card when a vassal discards two or more cards', () => {
  const [lord, subject] = sit(['ns_sunjian'], ['ganning', 'sha', 'sha', 'sha'], ['xuzhu'])
  befriend(subject)
  fillPile(2)
  subject.hp = 1
  play(() => subject.phaseDiscard())
  expect(listCards(lord)).toBe('shan')
})

test('奸佞 swaps hand cards with another seat and attacks it', () => {
  const [, eunuch, victim] = sit(['xuzhu'], ['ns_duangui', 'sha', 'sha'], ['xuzhu', 'shan'])
  useSkill('nsjianning', eunuch, [], victim)
  expect([listCards(eunuch), victim.countCards('h'), victim.isDamaged()]).toEqual(['shan', 2, true])
})

test('奸雄 lets its owner respond to an attack with 杀, and cancels the attack if this 杀 deals damage', () => {
  const [warlord, foe] = sit(['ns_caocaosp', 'sha'], ['xuzhu', 'sha'])
  fillPile(1)
  _status.currentPhase = foe
  play(() => foe.useCard(foe.getCards('h')[0], warlord))
  expect([warlord.isHealthy(), foe.isDamaged(), listCards(warlord)]).toEqual([true, true, 'shan'])
})

test.each([
  ['霸图 fills the hand up to the number of kingdoms at the table', 2, 'batu'],
  ['割据 draws no card for a kingdom that can attack the owner', 0, 'geju'],
])('%s', (_name, drawn, skill) => {
  const [lord] = sit(['xuzhu'], ['guanyu'])
  fillPile(2)
  lord.addSkill(skill)
  takeTurn(lord)
  expect(lord.countCards('h')).toBe(drawn)
})

test('狂骨 recovers the hit point that 强袭 costs', () => {
  const [seat, foe] = sit(['xuzhu', 'bagua'], ['xuzhu', 'shan'])
  seat.addSkill(['diyqiangxi', 'diykuanggu'])
  fillPile(2)
  const before = [seat.hp, foe.hp - 1]
  useSkill('diyqiangxi', seat, [], foe)
  expect([seat.hp, foe.hp]).toEqual(before)
})

test('再起 heals for each revealed heart, and gains the other cards', () => {
  const [seat, , far] = sit(['guanyu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  seat.addSkill(['zaiqix', 'diyduanliang'])
  seat.hp = 2
  stack(['heart', 2, 'tao'], ['club', 2, 'sha'], ['heart', 3, 'tao'], ['club', 3, 'shan'])
  play(() => seat.phaseDraw())
  expect([seat.hp, listCards(seat), seat.canUse('bingliang', far)]).toEqual([4, 'sha', true])
  useSkill('diyduanliang1', seat, seat.getCards('h'), far)
  expect([far.hasJudge('bingliang'), listCards(seat)]).toEqual([true, 'shan'])
})

test('急恚 restricts the targets of each extra turn in a row', () => {
  const [general, foe] = sit(['ns_huangzu', ...Array(8).fill('shan')], ['xuzhu'])
  fillPile(4)
  const canAttack: boolean[] = []
  lib.skill._attack = {
    trigger: { player: 'phaseUseBegin' },
    silent: true,
    forced: true,
    content: [() => void canAttack.push(general.canUse('sha', foe))],
  }
  game.addGlobalSkill('_attack')
  takeTurn(general, () => general.discard(general.getCards('h').slice(0, 3)))
  expect([canAttack, general.canUse('sha', foe)]).toEqual([[false, false], true])
})

test.each([
  ['段珪 with 霸权', 'ns_duangui', 1, ['du']],
  ['于吉 with 蛊惑', 'diy_yuji', 2, ['du', 'du', 'shan', 'shan']],
  ['郭图逢纪 with 急攻', 'guotufengji', 1, ['du']],
  ['源氏 with 斩龙', 'ow_yuanshi', 1, ['du']],
  ['冲刺', 'xuzhu', 1, ['du', 'gw_chongci']],
])('the AI does not kill itself with 毒: %s', (_name, id, hp, hand) => {
  const [seat] = sit([id, ...hand], ['xuzhu'])
  fillPile(2)
  seat.hp = hp
  takeTurn(
    seat,
    () => seat.phaseUse(),
    () => seat.phaseDiscard(),
  )
  expect(seat.hp).toBeGreaterThan(0)
})
