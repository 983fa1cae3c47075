import { expect, test } from 'vitest'
import { equip, listLabels, listCards, play, press, runUntilAsked, sit, useCard } from '../../../page.ts'

/** Creates a seat whose 木牛流马 stores these cards. */
const sitWithStoredCards = (...stored: string[]): [driver: Player, other: Player, ox: Card] => {
  const [driver, other] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  equip(driver, 'muniu')
  const ox = driver.getEquip('muniu')!
  ox.cards = stored.map((name) => ui.create.card(ui.special).init(['heart', 3, name]))
  return [driver, other, ox]
}
const listStoredNames = ({ cards = [] }: Card): string => cards.map(({ name }) => name).join(' ')
const listDiscardedNames = (): string[] => [...(ui.discardPile.children as unknown as Card[])].map(({ name }) => name)

test('木牛流马 can move to a friend together with a stored card', () => {
  const [driver, friend] = sit(['guanyu', 'du', 'sha', 'sha'], ['guanyu'])
  friend.identity = 'zhong'
  equip(driver, 'muniu')
  const ox = driver.getEquip('muniu')!
  play(() => driver.useSkill('muniu_skill', driver.getCards('h', 'du')))
  expect([listCards(driver), listCards(driver, 'e'), listCards(friend, 'e'), listStoredNames(ox), driver.hp]).toEqual([
    'sha sha',
    '',
    'muniu',
    'du',
    driver.maxHp,
  ])
  expect([Object.keys(driver.marks), Object.keys(friend.marks)]).toEqual([[], ['muniu_skill6']])
})

test('cards stored under 木牛流马 can be used to dodge, rescue and nullify', () => {
  const [driver, other, ox] = sitWithStoredCards('shan', 'jiu', 'wuxie')
  useCard(other, 'sha', driver)
  expect([listStoredNames(ox), driver.hp]).toEqual(['jiu wuxie', driver.maxHp])

  play(() => driver.damage(driver.hp, 'nosource'))
  expect([listStoredNames(ox), driver.hp]).toEqual(['wuxie', 1])

  useCard(other, 'juedou', driver)
  expect([listStoredNames(ox), driver.hp]).toEqual(['', 1])
  expect(listDiscardedNames()).toEqual(expect.arrayContaining(['shan', 'jiu', 'wuxie']))
})

test.each<[string, (driver: Player, other: Player, ox: Card) => void]>([
  ['木牛流马 is discarded', (driver, _other, ox) => driver.discard(ox)],
  ['木牛流马 is taken', (_driver, other, ox) => other.gain(ox)],
  ['木牛流马 is replaced', (driver) => driver.equip(ui.create.card().init(['club', 1, 'muniu']))],
  ['the owner of 木牛流马 dies', (_driver, other) => other.die()],
])('the stored cards are discarded when %s', (_name, act) => {
  const [driver, other, ox] = sitWithStoredCards('tao', 'tao')
  const owner = act.length === 2 ? other : driver
  if (owner === other) other.directequip([ox])
  play(() => act(driver, other, ox))
  expect([listStoredNames(ox), listDiscardedNames().filter((name) => name === 'tao').length]).toEqual(['', 2])
})

test('another seat can gain a card stored under 木牛流马', () => {
  const [driver, other, ox] = sitWithStoredCards('shan', 'tao')
  play(() => other.gain(ox.cards![1]))
  useCard(other, 'sha', driver)
  expect([listStoredNames(ox), listCards(other)]).toEqual(['', 'tao'])
})

test('the choice of a card stored under 木牛流马 can be cancelled', () => {
  const [driver, other, ox] = sitWithStoredCards('sha')
  runUntilAsked(() => driver.phaseUse())
  press('流马')
  press(ui.dialog!.buttons[0])
  expect(listLabels()).toEqual(['结束回合', '取消'])
  press('取消')
  expect([listLabels().includes('流马'), listStoredNames(ox), other.hp]).toEqual([true, 'sha', other.maxHp])
})

test('a vassal can use an attack stored under 木牛流马 for the lord', () => {
  const [lord, rebel, driver] = sit(['liubei'], ['sunquan'], ['zhangfei'])
  driver.identity = 'zhong'
  equip(driver, 'muniu')
  driver.getEquip('muniu')!.cards = [ui.create.card(ui.special).init(['heart', 3, 'sha'])]
  play(() => lord.phaseUse())
  expect([rebel.hp, listStoredNames(driver.getEquip('muniu')!)]).toEqual([3, ''])
})

test('木牛流马 keeps its own colour while black cards are stored under it', () => {
  const [driver, other] = sit(['guanyu'], ['guanyu'])
  driver.directequip([ui.create.card().init(['diamond', 5, 'muniu'])])
  const ox = driver.getEquip('muniu')!
  ox.cards = [ui.create.card(ui.special).init(['spade', 3, 'shan'])]
  runUntilAsked(() => driver.phaseUse())
  press('武圣')
  press(ox)
  press(other)
  expect(other.hp).toBe(other.maxHp - 1)
})
