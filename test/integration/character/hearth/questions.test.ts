import { expect, test, vi } from 'vitest'
import {
  choose,
  deal,
  equip,
  fillPile,
  getHp,
  listCards,
  listPile,
  proceed,
  replacePile,
  sit,
  takeTurn,
  triggerSkill,
} from '../../../page.ts'

test('刃舞 discards the equipped weapon to damage all other seats', () => {
  const [rogue, ...others] = sit(['hs_waleera'], ['xuzhu'], ['xuzhu'])
  equip(rogue, 'qinglong')
  const expectedHp = others.map(({ hp }) => hp - 1)
  choose(() => rogue.phaseUse(), '刃舞')
  expect([rogue.countCards('e'), getHp(...others)]).toEqual([0, expectedHp])
})

test('闷棍 cancels an attack and returns the card to the attacker', () => {
  const [rogue, foe] = sit(['hs_waleera', 'tao'], ['xuzhu', 'sha'])
  const [sha] = foe.getCards('h')
  _status.currentPhase = foe
  choose(() => foe.useCard(sha, rogue), rogue.getCards('h')[0])
  expect([rogue.isHealthy(), listCards(foe), lib.filter.cardEnabled(sha, foe)]).toEqual([true, 'sha', false])
})

test('蔽日 cancels an attack on a neighbour', () => {
  const [tree, neighbour, foe] = sit(['hs_zhanzhenggushu', 'shan'], ['xuzhu'], ['xuzhu'])
  choose(() => foe.useCard({ name: 'sha' }, neighbour), tree.getCards('h')[0])
  expect([neighbour.isHealthy(), listCards(tree)]).toEqual([true, ''])
})

test.each([
  ['阿玛拉', '守望', 'hs_amala', 1, 1],
  ['玛洛恩', '重生', 'hs_malorne', 2, 0],
])('%s saves itself with %s', (_name, skill, id, hp, armour) => {
  const [seat] = sit([id], ['xuzhu'])
  fillPile(2)
  choose(() => seat.loseHp(seat.hp), skill)
  expect([seat.hp, seat.hujia]).toEqual([hp, armour])
})

test('after 祖灵, the local player can choose the next totem', () => {
  const [shaman] = sit(['hs_sthrall'], ['xuzhu'])
  shaman.addSkill(['tuteng1', 'tuteng2'])
  shaman.storage.tuteng_awake = true
  choose(
    () => shaman.phaseUse(),
    '图腾',
    () => ui.dialog!.buttons[0],
  )
  expect(lib.skill.tuteng.$listOwnTotems(shaman)).toEqual(['tuteng1', 'tuteng2', 'tuteng3'])
})

test('魔箭 attacks when its owner turns face up', () => {
  const [ranger, foe] = sit(['hs_xsylvanas'], ['xuzhu'])
  foe.hp = 2
  ranger.classList.add('turnedover')
  choose(() => ranger.turnOver(), foe)
  expect(foe.hp).toBe(1)
})

test('a target that accepts 腐化 gets the poison and the skill 魔血', () => {
  const [seat, warlock] = sit(['xuzhu'], ['hs_guldan', 'du'])
  choose(() => warlock.useSkill('fuhua', warlock.getCards('h'), [seat]), '选项一')
  expect([listCards(seat), seat.hasSkill('moxie'), seat.storage.fuhua2 === warlock]).toEqual(['du', true, true])
})

test('晶簇 lowers the maximum hit points of its owner to draw cards', () => {
  const [seat] = sit(['hs_jgarrosh'], ['xuzhu'])
  seat.addSkill('jingcu')
  equip(seat, 'bagua')
  fillPile(2)
  choose(() => seat.phaseUse(), '战吼', seat.getCards('e')[0], '晶簇')
  expect([seat.hujia, seat.maxHp, seat.countCards('e'), seat.countCards('h')]).toEqual([1, 3, 0, 2])
})

test('月露 discards a black card to rescue another seat', () => {
  const [priestess, dying] = sit(['hs_tyrande', 'sha'], ['xuzhu'], ['xuzhu'])
  choose(() => dying.loseHp(dying.hp), '月露', priestess.getCards('h')[0])
  expect([dying.hp, dying.hujia, listCards(priestess)]).toEqual([1, 0, ''])
})

test.each<[string, string, (owner: Player, other: Player) => unknown, number, number, boolean]>([
  ['血刃', 'hs_liadrin', (owner, other) => owner.useCard({ name: 'sha' }, other), 0, 0, false],
  ['冰枪', 'hs_antonidas', (owner, other) => owner.useCard({ name: 'juedou' }, other), 1, 2, true],
  ['圣言', 'hs_wvelen', (_owner, other) => other.recover(), 4, 0, false],
])('the local player can use %s on another seat', (_skill, name, begin, hp, hand, isTurned) => {
  const [owner, other] = sit([name], ['xuzhu'], ['xuzhu'])
  fillPile(6)
  Object.assign(other, { hp: 12, maxHp: 20 })
  choose(() => begin(owner, other), '确定')
  expect([other.hp - 10, other.countCards('h'), other.isTurnedOver()]).toEqual([hp, hand, isTurned])
})

test('寻宝 gives the treasure map for a card with the required number', () => {
  const [elise] = sit(['hs_yelise'], ['xuzhu'])
  takeTurn(elise)
  deal(elise, ['club', elise.storage.xunbao2.number, 'sha'])
  choose(() => triggerSkill('xunbao2', elise), elise.getCards('h')[0])
  expect([listCards(elise), elise.hasSkill('xunbao2')]).toEqual(['hsbaowu_cangbaotu', false])
})

test.each<[string, string, (me: Player, other: Player) => Parameters<typeof choose>[1][], (me: Player, other: Player) => unknown]>([
  ['圣光', 'hs_anduin', (me, other) => [me.getCards('h')[1], other], (_me, other) => other.hp === 3],
  ['魔爆', 'hs_anomalus', (me) => [me.getCards('h')[0], '确定'], (_me, other) => other.hp === 1],
  ['引弹', 'hs_pengpeng', (me) => [me.getCards('h')[0]], (me) => me.countCards('h', 'hsjixie_zhadan') === 2],
  ['普照', 'hs_yangyanwageli', (me) => [me.getCards('h')[1]], (me) => me.countCards('h') === 3],
  ['造物', 'hs_amala', (me, other) => [() => ui.dialog!.buttons[0], me.getCards('h')[1], other], (_me, other) => other.hp === 1],
])('the local player can use %s', (skill, name, presses, hasWorked) => {
  const [me, other] = sit([name], ['xuzhu'])
  deal(me, ['spade', 2, 'shan'], ['heart', 2, 'shan'])
  fillPile(4)
  other.hp = 2
  me.storage.mobao = [other]
  choose(() => me.phaseUse(), skill, ...presses(me, other))
  expect(hasWorked(me, other)).toBe(true)
})

test('变身 turns its owner into another character with full health', () => {
  const [turtle] = sit(['hs_shizugui'], ['xuzhu'])
  choose(
    () => triggerSkill('szbianshen', turtle),
    () => ui.dialog!.buttons[0],
  )
  expect([turtle.name === 'hs_shizugui', turtle.hp >= 5, turtle.isHealthy()]).toEqual([false, true, true])
  game.roundNumber = 3
  vi.spyOn(get, 'gainableCharacters').mockReturnValueOnce([])
  expect(lib.skill.szbianshen.filter!(_status.event, turtle, '')).toBe(false)
})

test('追猎 discards the basic cards among the top six cards of the draw pile', () => {
  const [hunter] = sit(['hs_hemite', 'sha'], ['xuzhu'])
  replacePile('sha', 'sha', 'guohe', 'tao', 'shan', 'juedou', 'jiu')
  choose(() => triggerSkill('zhuilie', hunter), hunter.getCards('h')[0])
  expect([listCards(hunter), listPile()]).toEqual(['guohe', ['juedou', 'jiu']])
})

test('a skill card lets the local player choose between its skills', () => {
  const [seat] = sit(['xuzhu'], ['xuzhu'])
  lib.skill.hsnitai.process!(['midian', 'fuwen'], 'hs_khadgar')
  choose(() => seat.useCard(game.createCard('hsnitai_hs_khadgar'), seat))
  ui.dialog!.querySelectorAll<HTMLElement>('.textblock')[1].click()
  proceed()
  expect([seat.hasSkill('midian'), seat.hasSkill('fuwen')]).toEqual([false, true])
})
