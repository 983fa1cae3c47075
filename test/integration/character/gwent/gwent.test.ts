import { expect, test } from 'vitest'
import {
  befriend,
  equip,
  fillPile,
  getHandSizes,
  listCards,
  listPile,
  play,
  replacePile,
  sit,
  stack,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

test('when the owner of 巨噬 is damaged, the stolen equipment is returned', () => {
  const [victim, kraken] = sit(['xuzhu'], ['gw_zhangyujushou'], ['xuzhu'])
  equip(victim, 'bagua')
  const [armour] = victim.getCards('e')
  useSkill('gwjushi', kraken, [], victim)
  play(() => kraken.damage('nosource'))
  expect(victim.getCards('e')).toEqual([armour])
  useSkill('gwjushi', kraken, [], victim)
  play(() => kraken.die())
  expect(get.position(armour)).toBe('d')
})

test('穿心 reveals cards up to the first red one, and discards them', () => {
  const [archer, foe] = sit(['gw_yioufeisi'], ['xuzhu'])
  stack(['club', 2, 'tao'], ['heart', 2, 'jiu'])
  useCard(archer, 'sha', foe)
  expect([foe.hp, ...['tao', 'jiu'].map((name) => get.cardPile(name)?.parentNode)]).toEqual([2, ui.discardPile, ui.discardPile])
})

test('冥想 does not accept cards that need two targets', () => {
  const [elf] = sit(['gw_yioufeisisp', 'jiedao', 'sha'], ['xuzhu'], ['xuzhu'])
  const { filterCard } = lib.skill.gwminxiang
  expect(elf.getCards('h', (card) => get.filter(filterCard)(card, elf)).map(({ name }) => name)).toEqual(['sha'])
})

test('the holder of 杜达元帅 cancels an attack and gains the 杀', () => {
  const [foe, dwarf] = sit(['xuzhu'], ['gw_zhuoertan', 'gw_dudayuanshuai1'])
  useCard(foe, 'sha', dwarf)
  expect([dwarf.hp, listCards(dwarf)]).toEqual([3, 'sha'])
})

test('沉睡 ends after it has prevented damage three times', () => {
  const [giant, foe] = sit(['gw_laomaotou'], ['xuzhu'])
  for (let blows = 3; blows; blows--) play(() => giant.damage(foe))
  const hasLiedi = [1, 2].map(() => {
    takeTurn(giant)
    return giant.hasSkill('gwliedi')
  })
  takeTurn(giant)
  expect([giant.hp, foe.hp, hasLiedi, giant.storage.gwchenshui]).toEqual([4, 3, [true, true], 0])
})

test('覆天 transforms its owner at 24 marks', () => {
  const [rooster] = sit(['gw_kanbi'], ['xuzhu', 'shan'])
  rooster.storage.gwfutian = 23
  takeTurn(rooster)
  expect([rooster.hp, rooster.skills]).toEqual([5, ['gwzhongmo']])
})

test('整军 takes one of the revealed cards, and returns the others', () => {
  const [king, foe] = sit(['gw_fuertaisite'], ['xuzhu'])
  for (let uses = 3; uses; uses--) useCard(king, 'sha', foe)
  king.storage.zhengjun.push('shan', 'tao')
  replacePile('guohe', 'tao', 'sha', 'shan')
  play(() => triggerSkill('zhengjun_draw', king))
  expect([king.maxHp, listCards(king), listPile()]).toEqual([4, 'tao', ['guohe', 'sha', 'shan']])
})

test('劫掠 uses a card of a friend, who then draws a card', () => {
  const [king, friend, foe] = sit(['gw_hengsaite'], ['xuzhu', 'sha'], ['xuzhu'])
  befriend(friend)
  fillPile(1)
  play(() => triggerSkill('jielue', king))
  expect([foe.hp, listCards(friend)]).toEqual([3, 'shan'])
})

test('no cards of the draw pile are lost when adventure cards are used', () => {
  const seats = sit(['xuzhu', 'shan'], ['xuzhu', 'sha'], ['xuzhu', 'sha'], ['xuzhu', 'shan'])
  const adventures = get.typeCard('gwmaoxian')
  fillPile(60)
  const cards = Array.from(ui.cardPile.children)
  for (const name of adventures) {
    for (const seat of seats) seat.hp = seat.maxHp = 9
    play(() => seats[0].chooseUseTarget(game.createCard(name)))
  }
  expect([adventures.length, cards.filter((card) => !card.parentNode)]).toEqual([20, []])
})

test('skills that belong to no character still work', () => {
  const [owner, next, far] = sit(['xuzhu', 'shan'], ['xuzhu', 'shan'], ['xuzhu', 'shan'])
  replacePile(...Array<string>(30).fill('shan'))
  useSkill('nuhou_old', owner, owner.getCards('h'))
  expect([listCards(next), listCards(far)]).toEqual(['', ''])
  useSkill('hunmo_old', owner, [], next)
  play(() => triggerSkill('hunmo_old2', owner))
  expect(getHandSizes(owner, next, far)).toEqual([3, 3, 0])
  for (const skill of ['jielue_old', 'gwchuanxin_old']) owner.addSkill(skill)
  owner.storage.gwchuanxin = []
  useCard(owner, ['heart', 3, 'sha'], far)
  expect([far.hp, owner.countCards('h', 'sha')]).toEqual([2, 2])
})
