import { expect, test } from 'vitest'
import {
  enableOlderSkills,
  equip,
  findButton,
  findSelectable,
  listPile,
  play,
  press,
  proceed,
  replacePile,
  runUntilAsked,
  sit,
  stack,
  triggerSkill,
} from '../../../page.ts'

const useGuanxing = (player: Player): void => triggerSkill('xinguanxing', player)

test('观星: the AI makes a delayed trick fail and keeps the best cards for its draw phase', () => {
  enableOlderSkills()
  const [zhuge] = sit(['zhugeliang'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  equip(zhuge, 'lebu')
  replacePile('shan', 'tao', 'end')
  stack(['spade', 5, 'sha'], ['spade', 5, 'shandian'], ['spade', 5, 'wugu'])
  const shan = ui.cardPile.children[3] as unknown as Card
  shan.suit = 'heart'
  play(() => useGuanxing(zhuge))
  expect(listPile().slice(0, 3)).toEqual(['shan', 'tao', 'end'])
})

test.each([
  ['观星', 3, 3, []],
  ['观星', 5, 4, []],
  ['the older 观星', 4, 4, ['xinguanxing']],
])('%s shows %i cards in a game with %i seats', (_name, seen, seats, older) => {
  enableOlderSkills(...older)
  const [zhuge] = sit(['zhugeliang'], ...Array.from({ length: seats - 1 }, (): [string] => ['xuzhu']))
  replacePile('a', 'b', 'c', 'd', 'e', 'f')
  runUntilAsked(() => useGuanxing(zhuge))
  expect(ui.dialog!.buttons).toHaveLength(seen)
  press('取消')
  expect(listPile()).toEqual(['a', 'b', 'c', 'd', 'e', 'f'])
})

test('观星: the local player cannot move the same card twice', () => {
  enableOlderSkills()
  const [zhuge] = sit(['zhugeliang'], ['xuzhu'])
  replacePile('sha', 'shan', 'tao', 'jiu')
  const moveCard = (name: string, place: number): void => {
    press(findButton(name))
    const slot = ui.dialog!.querySelectorAll<ControlEntry>('.tdnode')[place]
    _status.clicked = false
    ui.click.dialogcontrol.call(slot)
    proceed()
  }
  runUntilAsked(() => useGuanxing(zhuge))
  moveCard('sha', 2)
  moveCard('shan', 3)
  const movable = findSelectable(ui.dialog!.buttons)
  press('取消')
  expect([movable.map(({ link }) => link.name), listPile()]).toEqual([['tao'], ['tao', 'sha', 'jiu', 'shan']])
})

test.each([
  ['is repeated at the end of the turn if all cards were put under the draw pile', ['shandian', 'shandian', 'shandian'], 2],
  ['is not repeated at the end of the turn if a card stayed on top of the draw pile', ['shandian', 'tao', 'shandian'], 1],
])('观星 %s', (_name, seen, times) => {
  enableOlderSkills()
  const [zhuge] = sit(['zhugeliang'], ['xuzhu'])
  replacePile(...seen, 'tao', 'tao', 'tao', 'tao', 'tao', 'tao')
  let gazes = 0
  lib.skill.watch = { trigger: { player: 'xinguanxingBegin' }, silent: true, content: [() => gazes++] }
  game.finishSkill('watch')
  zhuge.addSkill('watch')
  play(() => zhuge.phase())
  expect(gazes).toBe(times)
})

test('the older 观星 puts cards on top in the order in which they are pressed', () => {
  const [zhuge] = sit(['zhugeliang'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  replacePile('a', 'b', 'c', 'd', 'e')
  runUntilAsked(() => triggerSkill('guanxing_old', zhuge))
  const [a, b, c, d] = ui.dialog!.buttons
  for (const button of [b, a, c, b]) press(button)
  press('牌堆底')
  press(d)
  press('确定')
  expect(listPile()).toEqual(['a', 'c', 'e', 'd', 'b'])
})

test("chooseOrder ignores duplicate and invalid cards in a guest's answer", () => {
  const [zhuge] = sit(['zhugeliang'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  replacePile('a', 'b', 'c', 'd', 'e')
  const cards = Array.from(ui.cardPile.children) as unknown as Card[]
  const [a, b, , , e] = cards
  let choice: GameEvent
  play(() => {
    choice = zhuge.chooseOrder(cards.slice(0, 4))
    choice.received = { bool: true, top: [b, e, b], bottom: [a, b] } as Partial<Result> as Result
  })
  expect([choice!.result!.top, choice!.result!.bottom]).toEqual([[b], [a]])
})
