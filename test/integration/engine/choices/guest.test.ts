import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'
import { resultOf } from './answers.ts'

type Answer = (mine: Card[], theirs: Card[]) => Partial<Result>
const cases: [string, Answer, number[]][] = [
  ['what was asked for counts', ([, second]) => ({ bool: true, cards: [second] }), [1]],
  ['no card of another kind', ([, , shan]) => ({ bool: true, cards: [shan] }), [0]],
  ['no card of another seat', (_, [sha]) => ({ bool: true, cards: [sha] }), [0]],
  ['no more cards than allowed', ([first, second]) => ({ bool: true, cards: [second, first] }), [0]],
  ['no refusal of what must be', () => ({ bool: false }), [0]],
  ['no nonsense', () => ({ bool: true, cards: ['sha'] as any, skill: 'jianxiong' }), [0]],
]
test.each(cases)('of a guest %s: else the computer answers', (_name, answer, chosen) => {
  const [me, other] = sit(['caocao', 'sha', 'sha', 'shan'], ['guanyu', 'sha'])
  const cards = me.getCards()
  const result = resultOf(() => {
    const choice = me.chooseCard({ name: 'sha' }, true)
    choice.ai = (card: Card) => (card === cards[0] ? 2 : 1)
    choice.received = answer(cards, other.getCards()) as Result
    return choice
  })
  expect(result.cards.map((card) => cards.indexOf(card))).toEqual(chosen)
})

test.each<[string, (shown: Card[], other: Card) => Card[], number[]]>([
  ['those that are shown count', ([, b, c]) => [c, b], [2, 1]],
  ['none that is not shown', ([, b], other) => [b, other], [0, 1]],
  ['none twice', ([, , c]) => [c, c], [0, 1]],
])("of a guest's buttons %s", (_name, answer, chosen) => {
  const [me] = sit(['caocao', 'sha', 'shan', 'tao', 'jiu'], ['guanyu'])
  const [other, ...shown] = me.getCards()
  const result = resultOf(() => {
    const choice = me.chooseCardButton(shown, 2, true)
    choice.received = { bool: true, links: answer(shown, other) } as Result
    return choice
  })
  expect(result.links.map((card) => shown.indexOf(card))).toEqual(chosen)
})

test.each<[string, (seat: Player) => GameEvent, object]>([
  ['yes or no', (seat) => seat.chooseBool(true), { bool: true }],
  ['options', (seat) => seat.chooseControl('heart', 'spade').set('ai', () => 1), { control: 'spade' }],
  ['an order of cards', (seat) => seat.chooseOrder(seat.getCards()), { top: [{ name: 'tao' }] }],
])('a guest who is asked for %s and sends nothing is answered for by the computer', (_name, choose, answer) => {
  const [guest] = sit(['caocao', 'tao'], ['guanyu'])
  guest.isOnline = () => true
  lib.element.event.send = function () {
    this.result = undefined
  }
  expect(resultOf(() => choose(guest))).toMatchObject(answer)
})

test('of a guest who used a skill with buttons only their links count: the host makes the card itself', () => {
  const [me, other] = sit(['caocao', 'tao'], ['guanyu'])
  lib.skill.probe_guess = {
    enable: 'chooseToUse',
    chooseButton: {
      dialog: () => ui.create.dialog('声明一张牌', [['sha', 'tao'], 'vcard'], 'hidden'),
      backup: ([[, , name]]) => ({ viewAs: { name }, filterCard: true, selectCard: 1 }),
    },
  }
  me.addSkill('probe_guess')
  const result = resultOf(() => {
    const choice = me.chooseToUse()
    const answer = { bool: true, skill: 'probe_guess_backup', card: { name: 'wugu' }, cards: me.getCards(), targets: [other] }
    choice.received = { ...answer, _sendskill: ['probe_guess_backup', [['基本', '', 'sha']]] } as unknown as Result
    return choice
  })
  expect([result.card.name, me.countCards('h'), other.hp]).toEqual(['sha', 0, 3])
})
