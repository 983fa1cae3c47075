/** Skills must not lose cards that they take from the draw pile or set aside. */
import { expect, test } from 'vitest'
import {
  useSkill,
  befriend,
  findButton,
  choose,
  deal,
  equip,
  fillPile,
  triggerSkill,
  replacePile,
  listCards,
  listPile,
  play,
  press,
  findSelectable,
  sit,
  stack,
  takeTurn,
  useCard,
} from '../../../page.ts'

const getPositions = (cards: Card[]): string => cards.map((card) => get.position(card)).join('')
const listPileCards = (): Card[] => Array.from(ui.cardPile.children) as unknown as Card[]

test.each(['bizhuan', 'kuangbi_draw', 'jieyue2', 'chunlao', 'sidi', 'quanji', 'zyexin', 'xiansi', 'xinpojun2'])(
  'cards set aside for "%s" are discarded when the owner loses the skill or dies',
  (skill) => {
    const [, loser, victim] = sit(['xuzhu'], ['xuzhu', 'sha'], ['xuzhu', 'sha'], ['xuzhu'])
    const cards = [loser, victim].flatMap((seat) => seat.getCards('h'))
    for (const seat of [loser, victim]) {
      seat.addSkill(skill)
      play(() => seat.stash(skill, seat.getCards('h')))
    }
    expect([getPositions(cards), !!loser.marks[skill]]).toEqual(['ss', true])
    loser.removeSkill(skill)
    play(() => victim.die())
    expect(getPositions(cards)).toBe('dd')
  },
)

test('称象 offers only cards that keep the sum of the numbers at or below 13', () => {
  const [chong, foe] = sit(['caochong'], ['xuzhu'])
  stack(['club', 5, 'sha'], ['club', 4, 'shan'], ['club', 3, 'tao'], ['club', 2, 'jiu'])
  const cards = listPileCards().slice(0, 4)
  choose(() => chong.damage(foe), ...cards.slice(0, 3).map((card) => () => findButton(card)))
  expect(findSelectable(ui.dialog!.buttons).map(({ link }) => link)).not.toContain(cards[3])
  press('确定')
  expect([getPositions(cards), _status.dieClose]).toEqual(['hhhd', []])
})

test('惠民 gives one card to each seat with a small hand', () => {
  const [jie, rich, poor] = sit(['caojie'], ['xuzhu', 'sha', 'sha', 'sha', 'sha'], ['xuzhu'])
  replacePile('sha', 'tao')
  choose(
    () => triggerSkill('huimin', jie),
    poor,
    () => jie.getCards('h')[0],
    () => jie.getCards('h')[1],
    '确定',
  )
  press(findSelectable(ui.dialog!.buttons)[0])
  expect([listCards(poor), listCards(jie), rich.countCards('h')]).toEqual(['tao', 'sha', 4])
})

test('伏诛 attacks once for each living seat', () => {
  const [xu, foe] = sit(['xushi'], ['huaxiong'])
  replacePile('sha', 'sha', 'tao', 'sha')
  ui.discardPile.replaceChildren()
  play(() => triggerSkill('fuzhu', xu, { player: foe }))
  expect([foe.hp, listPile().sort(), !!_status.over]).toEqual([4, ['sha', 'sha', 'sha', 'tao'], false])
})

test('伏诛 returns unused attack cards to the draw pile if its owner dies', () => {
  const [dun, xu] = sit(['xiahoudun'], ['xushi'], ['xuzhu'])
  xu.hp = 1
  replacePile('sha', 'sha', 'sha', 'jiu', 'jiu', 'jiu', 'jiu', 'jiu')
  const cards = listPileCards()
  play(() => triggerSkill('fuzhu', xu, { player: dun }))
  expect(xu.isDead()).toBe(true)
  expect(getPositions(cards)).not.toContain('s')
})

test('甘露 swaps the equipment of two seats even if its user dies', () => {
  const [one, tai, other] = sit(['xuzhu'], ['wuguotai'], ['xuzhu'])
  equip(one, 'bagua')
  equip(other, 'zhuge')
  lib.skill.fatal = { trigger: { player: 'loseEnd' }, forced: true, content: [() => tai.die()] }
  one.addSkill('fatal')
  useSkill('ganlu', tai, [], one, other)
  expect([tai.isDead(), listCards(one, 'e'), listCards(other, 'e')]).toEqual([true, 'zhuge', 'bagua'])
})

test('安国 gives its owner the effects that did not apply to the target', () => {
  const [zhi, other] = sit(['zhuzhi', 'sha'], ['xuzhu'])
  equip(other, 'bagua')
  replacePile('zhuge', 'qinggang', 'tao')
  useSkill('xinanguo', zhi, [], other)
  expect([listCards(other), listCards(other, 'e'), listCards(zhi), listCards(zhi, 'e')]).toEqual(['zhuge', 'bagua', 'sha', 'qinggang'])
})

test('纵玄 puts the first chosen card on top of the draw pile', () => {
  const [fan] = sit(['yufan', 'sha', 'tao', 'shan'], ['xuzhu'])
  const [sha, tao] = ['sha', 'tao'].map((name) => fan.getCards('h', name)[0])
  replacePile('jiu')
  choose(
    () => fan.discard(fan.getCards('h')),
    () => findButton(tao),
    () => findButton(sha),
    '确定',
  )
  expect(listPile()).toEqual(['tao', 'sha', 'jiu'])
})

test('a seat that uses 问卦 draws a card, and so does the owner of the skill', () => {
  const [asker, xu] = sit(['xuzhu', 'sha'], ['xushi'])
  replacePile('tao', 'jiu', 'shan')
  useSkill('wengua2', asker, asker.getCards('h'))
  expect([listCards(asker), listCards(xu), listPile()]).toEqual(['tao', 'jiu', ['shan', 'sha']])
})

test('通博 gives away all stored cards once they have four suits', () => {
  const [yong, friend] = sit(['caiyong'], ['xuzhu'], ['xuzhu'])
  befriend(friend)
  deal(yong, ['spade', 1, 'sha'], ['spade', 2, 'sha'], ['heart', 3, 'sha'], ['club', 4, 'sha'])
  play(() => yong.stash('bizhuan', yong.getCards('h')))
  deal(yong, ['diamond', 5, 'shan'])
  play(() => triggerSkill('tongbo', yong))
  expect([listCards(yong), listCards(friend), yong.stashed('bizhuan')]).toEqual(['sha', 'sha sha sha shan', []])
})

test('破军 sets cards aside until the end of the turn', () => {
  const [sheng, foe] = sit(['xusheng'], ['xuzhu', 'shan'])
  let held = ''
  takeTurn(
    sheng,
    () => sheng.useCard({ name: 'sha' }, foe),
    () => (held = listCards(foe)),
  )
  expect([foe.hp, held, listCards(foe), foe.hasSkill('xinpojun2')]).toEqual([3, '', 'shan', false])
})

test('陷嗣 cannot be used against a seat with only one stored card', () => {
  const [user, first, second] = sit(['xuzhu'], ['liufeng', 'sha'], ['liufeng', 'sha', 'sha'])
  for (const seat of [first, second]) play(() => seat.stash('xiansi', seat.getCards('h')))
  choose(() => user.phaseUse(), '陷嗣')
  expect([second.hp, second.stashed('xiansi').length, first.stashed('xiansi').length]).toEqual([3, 0, 1])
})

test('活墨 puts a black card on the draw pile to use a basic card', () => {
  const [yao, foe] = sit(['zhongyao', 'guohe'], ['xuzhu'])
  replacePile('tao')
  // 仁王盾 does not stop the attack, because an attack by 活墨 has no colour.
  equip(foe, 'renwang')
  choose(
    () => yao.phaseUse(),
    '活墨',
    () => ui.dialog!.buttons[0],
    yao.getCards('h')[0],
    foe,
  )
  expect([foe.hp, listPile(), yao.storage.huomo]).toEqual([3, ['guohe', 'tao'], { sha: true }])
})

test('忠勇 does not give away an attack card that the target has gained with 奸雄', () => {
  const [cang, cao, friend] = sit(['zhoucang'], ['caocao'], ['xuzhu'])
  befriend(friend)
  fillPile(4)
  useCard(cang, 'sha', cao)
  expect([cao.countCards('h', 'sha'), listCards(friend)]).toEqual([1, ''])
})

test('the older 钟会 awakens twice, and then gives his cards away', () => {
  const [hui, foe] = sit(['old_zhonghui'], ['huaxiong'])
  equip(hui, 'zhuge', 'bagua')
  takeTurn(hui)
  replacePile('lebu', 'sha', 'sha', 'sha', 'tao', 'tao')
  play(() => [1, 2, 3, 4].forEach(() => foe.damage(hui)))
  takeTurn(hui)
  expect([hui.skills, hui.maxHp, listCards(foe, 'j'), listCards(hui)]).toEqual([['zyexin', 'zpaiyi'], 3, 'lebu', 'tao'])
})
