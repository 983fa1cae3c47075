import { expect, test, vi } from 'vitest'
import { choose, deal, fillPile, listCards, play, sit, stack } from '../../../page.ts'

const createDiscardedCard = (name: string): Card => ui.create.card(ui.discardPile).init(['club', 3, name])

test('绝道 increases the distance from and to its owner', () => {
  const [governor, other] = sit(['diy_liuyan', 'shan'], ['xuzhu'])
  choose(() => governor.phaseUse(), '绝道', governor.getCards('h')[0])
  expect([get.distance(governor, other), get.distance(other, governor)]).toEqual([2, 2])
})

test('归汉 saves its owner from death', () => {
  const [poet, man] = sit(['diy_caiwenji'], ['xuzhu'])
  fillPile(4)
  choose(() => poet.loseHp(poet.hp), '归汉', man)
  expect([poet.hp, poet.countCards('h'), man.countCards('h')]).toEqual([1, 2, 2])
})

test('噤言 turns black tricks into 杀', () => {
  const [brothers, foe] = sit(['diy_xizhenxihong', 'guohe'], ['xuzhu'])
  const [trick] = brothers.getCards('h')
  brothers.hp = 2
  expect(lib.filter.cardEnabled(trick, brothers)).toBe(false)
  choose(() => brothers.phaseUse(), '噤言', trick, foe)
  expect(foe.isDamaged()).toBe(true)
})

test('弄权 replaces the last hand card with two cards', () => {
  const [empress] = sit(['ns_lvzhi', 'sha'], ['xuzhu'])
  fillPile(2)
  choose(() => empress.phaseUse(), '弄权')
  expect([empress.countCards('h'), empress.countCards('h', 'sha')]).toEqual([2, 0])
})

test('雄略 trades a black card for a trick', () => {
  const [warlord] = sit(['ns_caocaosp', 'sha'], ['xuzhu'])
  vi.spyOn(get, 'inpile').mockReturnValue(['guohe', 'juedou', 'wuzhong'])
  choose(
    () => warlord.phaseUse(),
    '雄略',
    warlord.getCards('h')[0],
    () => ui.dialog!.buttons[0],
  )
  expect(warlord.getCards('h').map((card) => get.type(card))).toEqual(['trick'])
})

test('魂佑 takes a trick and armour from the discard pile', () => {
  const [lord, friend] = sit(['ns_sunjian', 'sha'], ['xuzhu'])
  for (const name of ['guohe', 'juedou', 'bagua', 'wuzhong']) createDiscardedCard(name)
  choose(() => lord.phaseUse(), '魂佑', lord.getCards('h')[0], friend)
  expect([listCards(lord), friend.getEquip(2)?.name]).toEqual(['juedou', 'bagua'])
})

test('恭俭 gives discarded cards to a seat with more hit points', () => {
  const [lady, friend] = sit(['ns_xinxianying', 'sha', 'shan'], ['xuzhu'])
  lady.hp = 1
  choose(() => lady.phaseDiscard(), lady.getCards('h', 'sha')[0], friend)
  expect(listCards(friend)).toBe('sha')
})

test('常仕 costs a hit point to swap the hit points of two other seats', () => {
  const [eunuch, one, other] = sit(['ns_duangui'], ['guanyu'], ['guanyu'])
  eunuch.identity = 'fan'
  eunuch.hp = one.hp = 3
  other.hp = 2
  choose(() => eunuch.phaseUse(), '常仕', one, other, '确定')
  expect([eunuch.hp, one.hp, other.hp]).toEqual([2, 2, 3])
})

test('藏玺 lets a vassal raise the hand limit of the lord', () => {
  const [subject, lord] = sit(['ganning', 'sha', 'sha', 'sha'], ['ns_sunjian'])
  Object.assign(lord, { identity: 'zhu', isZhu: true })
  game.zhu = lord
  subject.hp = 1
  fillPile(1)
  let question = ''
  const readPromptAndAccept = (): string => {
    question = ui.dialog!.innerText
    return '确定'
  }
  choose(() => subject.phaseDiscard(), ...subject.getCards('h').slice(1), '确定', readPromptAndAccept, '选项二')
  expect([question, lord.getHandcardLimit()]).toEqual([expect.stringContaining('孙坚的【藏玺】'), lord.hp + 1])
})

test.each([
  ['雄姿', 3, 'xiongzi'],
  ['再起', 4, 'diyzaiqi'],
])('with %s, a seat that lacks two hit points draws %i cards', (_name, drawn, skill) => {
  const [seat] = sit(['guanyu'], ['xuzhu'])
  seat.addSkill(skill)
  seat.hp -= 2
  fillPile(5)
  play(() => seat.phaseDraw())
  expect(seat.countCards('h')).toBe(drawn)
})

test('天公 prevents thunder damage to its owner, and draws a card for thunder damage to others', () => {
  const [seat, foe] = sit(['guanyu'], ['xuzhu'])
  seat.addSkill('tiangong')
  fillPile(1)
  play(() => [seat.damage('thunder', foe), foe.damage('thunder', seat)])
  expect([seat.isHealthy(), listCards(seat)]).toEqual([true, 'shan'])
})

test('伺机 draws two cards for a discarded 杀', () => {
  const [seat] = sit(['guanyu', 'sha', 'sha'], ['xuzhu'])
  seat.addSkill('siji')
  seat.hp = 1
  fillPile(2)
  play(() => seat.phaseDiscard())
  expect(seat.countCards('h')).toBe(3)
})

test('纵火 turns damage into fire damage, which 烧营 spreads after a red judgement', () => {
  const [seat, foe, next] = sit(['guanyu', 'shan'], ['xuzhu'], ['xuzhu'])
  seat.addSkill(['zonghuo', 'shaoying'])
  stack(['heart', 2, 'tao'])
  choose(() => foe.damage(seat), seat.getCards('h')[0], next)
  expect(next.isDamaged()).toBe(true)
})

test('红莲 discards the red cards of the damage source', () => {
  const [seat, foe] = sit(['guanyu'], ['xuzhu', 'sha'])
  seat.addSkill('honglian')
  deal(foe, ['heart', 2, 'shan'])
  choose(() => seat.damage(foe), '确定')
  expect(listCards(foe)).toBe('sha')
})
