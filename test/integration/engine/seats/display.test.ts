import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

/** Returns the shown hit points, such as "3/8" or "++-". Each "-" is a lost pip. */
const getShownHp = ({ node: { hp } }: Player): string => {
  const text = hp.textContent
  return text || [...hp.children].map((pip) => (pip.classList.contains('lost') ? '-' : '+')).join('')
}

test.each<[string, { layout: string; hp: number; maxHp: number; small?: boolean; shown: string; condition: string }]>([
  ['"default" shows a pip for each hit point', { layout: 'default', hp: 1, maxHp: 4, shown: '+---', condition: 'low' }],
  ['"mobile" shows the lost hit points before the remaining ones', { layout: 'mobile', hp: 1, maxHp: 4, shown: '---+', condition: 'low' }],
  ['"mobile" shows three hit points as pips', { layout: 'mobile', hp: 2, maxHp: 3, shown: '-++', condition: 'mid' }],
  ['"mobile" shows no pips for hit points above the maximum', { layout: 'mobile', hp: 9, maxHp: 7, shown: '+++++++', condition: 'high' }],
  ['"mobile" shows eight hit points as a number', { layout: 'mobile', hp: 3, maxHp: 8, shown: '3/8', condition: 'mid' }],
  ['"newlayout" shows eight hit points as pips', { layout: 'newlayout', hp: 8, maxHp: 8, shown: '++++++++', condition: 'high' }],
  [
    '"newlayout" shows six hit points as a number on a small seat',
    { layout: 'newlayout', hp: 6, maxHp: 6, small: true, shown: '6/6', condition: 'high' },
  ],
  ['"default" shows fifteen hit points as a number', { layout: 'default', hp: 0, maxHp: 15, shown: '0/15', condition: '' }],
  ['"default" shows infinite hit points as "∞"', { layout: 'default', hp: 1, maxHp: Infinity, shown: '∞', condition: 'low' }],
])('the layout %s', (_name, { layout, hp, maxHp, small, shown, condition }) => {
  const [seat] = sit(['caocao'])
  const { layout: before } = game
  game.layout = layout
  seat.classList.toggle('minskin', !!small)
  Object.assign(seat, { hp: 4, maxHp: 20 }).update()
  Object.assign(seat, { hp, maxHp }).update()
  game.layout = before
  expect([getShownHp(seat), seat.node.hp.dataset.condition]).toEqual([shown, condition])
})

test.each([
  [0, 'none', '0'],
  [2, 'mid', '2'],
  [5, 'high', '5'],
  [6, 'higher', '6'],
  [12, 'low', '12'],
])('with %i hand cards, the card count has `data-condition="%s"`', (count, condition, shown) => {
  const [seat] = sit(['caocao', ...Array<string>(count).fill('sha')])
  seat.update()
  expect([seat.node.count.innerText, seat.node.count.dataset.condition]).toEqual([shown, condition])
})

test('the armour mark is visible only while the seat has armour', () => {
  const [seat] = sit(['caocao'])
  for (const [hujia, count] of [
    [2, '2'],
    [1, '1'],
    [0, undefined],
  ] as const) {
    seat.hujia = hujia
    seat.update()
    expect(seat.marks.ghujia?.markcount?.textContent).toBe(count)
  }
})

test('the number on a mark changes with the stored value', () => {
  const [seat] = sit(['caocao'])
  const getMarkNumber = (): string | undefined => seat.marks.probe?.markcount?.textContent ?? undefined
  lib.skill.probe = { mark: 'auto', intro: { content: 'mark' } }
  seat.addSkill('probe')
  expect(seat.marks.probe).toBe(undefined)
  seat.storage.probe = ['a', 'b']
  seat.updateMark('probe')
  expect(getMarkNumber()).toBe('2')
  seat.storage.probe = []
  seat.updateMarks()
  expect([getMarkNumber(), !!seat.marks.probe]).toEqual([undefined, true])
  seat.storage.probe_markcount = 7
  seat.updateMarks()
  expect(getMarkNumber()).toBe('7')
  delete seat.storage.probe
  seat.updateMarks()
  expect(seat.marks.probe).toBe(undefined)
})

test('the icon of a skill disappears when its last mark is removed', () => {
  const [seat] = sit(['caocao'])
  lib.skill.probe = { intro: { content: 'mark' } }
  const sent: unknown[] = []
  _status.connectMode = true
  game.broadcast = (...[, , value]: unknown[]) => void sent.push(value)
  expect([seat.changeMarks('probe', 2), seat.marks.probe?.markcount?.textContent]).toEqual([2, '2'])
  expect([seat.changeMarks('probe', -2), seat.marks.probe, sent.at(-1)]).toEqual([0, undefined, 0])
  delete seat.storage.probe
  seat.clearMarks('probe')
  expect(seat.changeMarks('probe')).toBe(1)
  seat.storage.probe = 0
  seat.clearMarks('probe')
  expect(seat.marks.probe).toBe(undefined)
})

test('new marks are inserted after the chain mark', () => {
  const [seat] = sit(['caocao'])
  const getMarkNames = (): string[] =>
    [...seat.node.marks.children].filter((mark) => !mark.classList.contains('removing')).map((mark) => (mark as Mark).name)
  const [card] = [ui.create.card(ui.special).init(['heart', 1, 'tao'])]
  seat.mark('a', 'first')
  seat.mark('a', 'second')
  seat.mark(card, { content: 'card' })
  seat.markCharacter('guanyu')
  expect(getMarkNames()).toEqual([' ', 'guanyu_charactermark', 'tao', 'a', 'a'])
  seat.unmark('a', 'first')
  seat.unmark(card)
  expect(getMarkNames()).toEqual([' ', 'guanyu_charactermark', 'a'])
  expect(get.position(card)).toBe('s')
})

test('a seat shows its own portrait again after briefly showing others', () => {
  const [seat] = sit(['caocao'])
  const pictures: string[] = []
  play(() => {
    seat.flashAvatar('jianxiong', 'wusheng')
    seat.setAvatarQueue('caocao', ['xiahoudun'])
    for (let i = 0; i < 3; i++) {
      setTimeout(() => pictures.push(seat.node.avatar.style.backgroundImage.match(/(\w+)\.jpg/)![1]), i * 1000 + 500)
    }
    game.delay(10)
  })
  expect(pictures).toEqual(['guanyu', 'xiahoudun', 'caocao'])
})
