import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'

test('get.itemtype returns the kind of a value', () => {
  const [seat, other] = sit(['caocao', 'sha'], ['guanyu'])
  const [card] = seat.getCards()
  const values = [
    'hej',
    '',
    'xy',
    'fire',
    [seat, other],
    [card],
    [seat, card],
    [1, 1],
    [2, 1],
    [1, 2, 3, 4],
    [],
    seat,
    card,
    { name: 'sha' },
  ]
  expect(values.map(get.itemtype)).toEqual([
    ...['position', 'position', undefined, 'nature', 'players', 'cards', undefined, 'select', undefined, 'divposition', undefined],
    ...['player', 'card', undefined],
  ])
})

test('get.copy copies arrays and objects deeply, but not nodes and functions', () => {
  const original = { list: [{ a: 1 }], node: document.body, run: () => 1 }
  const copy = get.copy(original)
  copy.list[0].a = 2
  expect([original.list[0].a, copy.node, copy.run]).toEqual([1, original.node, original.run])
})

test('get.stringify writes an object as source code, including its steps', () => {
  const record = {
    name: 'x',
    '2x': [1, Infinity],
    content: [() => 1, () => 2],
    absent: undefined,
    onEquip: [[() => 3]],
    filter(number: number) {
      return number > 1
    },
  }
  const text = get.stringify(record)
  const read = new Function(`return ${text}`)()
  expect([read['2x'], read.content[1](), read.filter(2), read.onEquip[0][0]()]).toEqual([[1, Infinity], 2, true, 3])
  expect(text).toMatch(/^\{\n {4}name:"x",\n {4}"2x":\[1,Infinity\],\n[^]*\n {4}\},\n\}$/)
})

test('get.max and get.min find the highest and the lowest value', () => {
  const seats = [3, 4, 4].map((hp, id) => ({ hp, id }))
  expect([get.max(seats, 'hp', 'list'), get.max(seats, 'hp', 'item'), get.min(seats, 'hp')]).toEqual([seats.slice(1), seats[1], 3])
})

test('get.select turns a number, an array or a function into a minimum and a maximum', () => {
  expect([2, [1, 3], [3, 1], 'x', () => 2].map(get.select)).toEqual([
    [2, 2],
    [1, 3],
    [1, 1],
    [1, 1],
    [2, 2],
  ])
})
