import { expect, test } from 'vitest'
import { choose, fill, names, sit, wear } from '../table.ts'

const firstButton = (): Button => ui.dialog!.buttons[0]

test('刃舞 takes the worn weapon by itself and hits everybody else', () => {
  const [rogue, ...others] = sit(['hs_waleera'], ['xuzhu'], ['xuzhu'])
  wear(rogue, 'qinglong')
  const before = others.map(({ hp }) => hp - 1)
  choose(() => rogue.phaseUse(), '刃舞')
  expect([rogue.countCards('e'), others.map(({ hp }) => hp)]).toEqual([0, before])
})

test('闷棍 sends an attack back into the hand, where it is sealed', () => {
  const [rogue, foe] = sit(['hs_waleera', 'tao'], ['xuzhu', 'sha'])
  const [sha] = foe.getCards('h')
  _status.currentPhase = foe
  choose(() => foe.useCard(sha, rogue), rogue.getCards('h')[0])
  expect([rogue.isHealthy(), names(foe), lib.filter.cardEnabled(sha, foe)]).toEqual([true, 'sha', false])
})

test('蔽日 calls off an attack on a neighbour', () => {
  const [tree, neighbour, foe] = sit(['hs_zhanzhenggushu', 'shan'], ['xuzhu'], ['xuzhu'])
  choose(() => foe.useCard({ name: 'sha' }, neighbour), tree.getCards('h')[0])
  expect([neighbour.isHealthy(), names(tree)]).toEqual([true, ''])
})

test.each([
  ['hs_amala', '守望', 1, 1],
  ['hs_malorne', '重生', 2, 0],
])('%s saves itself with %s', (name, skill, hp, armour) => {
  const [seat] = sit([name], ['xuzhu'])
  fill(2)
  choose(() => seat.loseHp(seat.hp), skill)
  expect([seat.hp, seat.hujia]).toEqual([hp, armour])
})

test('after 祖灵 the shaman picks among the missing totems', () => {
  const [shaman] = sit(['hs_sthrall'], ['xuzhu'])
  shaman.addSkill(['tuteng1', 'tuteng2'])
  shaman.storage.tuteng_awake = true
  choose(() => shaman.phaseUse(), '图腾', firstButton)
  expect(lib.skill.tuteng.$held(shaman)).toEqual(['tuteng1', 'tuteng2', 'tuteng3'])
})

test('魔箭 flies when the ranger turns face up', () => {
  const [ranger, foe] = sit(['hs_xsylvanas'], ['xuzhu'])
  foe.hp = 2
  ranger.classList.add('turnedover')
  choose(() => ranger.turnOver(), foe)
  expect(foe.hp).toBe(1)
})

test('who submits to 腐化 gets the poison and the blood', () => {
  const [seat, warlock] = sit(['xuzhu'], ['hs_guldan', 'du'])
  choose(() => warlock.useSkill('fuhua', warlock.getCards('h'), [seat]), '选项一')
  expect([names(seat), seat.hasSkill('moxie'), seat.storage.fuhua2 === warlock]).toEqual(['du', true, true])
})
