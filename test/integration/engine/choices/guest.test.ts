import { expect, test } from 'vitest'
import { sit } from '../../../page.ts'
import { getResult } from './answers.ts'

type GetGuestAnswer = (mine: Card[], theirs: Card[]) => Partial<Result>
/** If the host rejects the answer, the AI chooses card 0 for the guest. */
const guestAnswerCases: [string, answer: GetGuestAnswer, chosen: number[]][] = [
  ['accepts a valid card', ([, second]) => ({ bool: true, cards: [second] }), [1]],
  ['rejects a card that does not match the filter', ([, , shan]) => ({ bool: true, cards: [shan] }), [0]],
  ['rejects a card of another seat', (_, [sha]) => ({ bool: true, cards: [sha] }), [0]],
  ['rejects too many cards', ([first, second]) => ({ bool: true, cards: [second, first] }), [0]],
  ['does not let them cancel a forced choice', () => ({ bool: false }), [0]],
  ['rejects invalid data', () => ({ bool: true, cards: ['sha'] as any, skill: 'jianxiong' }), [0]],
]
test.each(guestAnswerCases)('when a guest chooses a card, the host %s', (_name, answer, chosen) => {
  const [me, other] = sit(['caocao', 'sha', 'sha', 'shan'], ['guanyu', 'sha'])
  const cards = me.getCards()
  const result = getResult(() => {
    const choice = me.chooseCard({ name: 'sha' }, true)
    choice.ai = (card: Card) => (card === cards[0] ? 2 : 1)
    choice.received = answer(cards, other.getCards()) as Result
    return choice
  })
  expect(result.cards.map((card) => cards.indexOf(card))).toEqual(chosen)
})

test.each<[string, (shown: Card[], other: Card) => Card[], number[]]>([
  ['accepts valid buttons', ([, b, c]) => [c, b], [2, 1]],
  ['rejects a card that was not offered', ([, b], other) => [b, other], [0, 1]],
  ['rejects the same button twice', ([, , c]) => [c, c], [0, 1]],
])('when a guest chooses buttons, the host %s', (_name, answer, chosen) => {
  const [me] = sit(['caocao', 'sha', 'shan', 'tao', 'jiu'], ['guanyu'])
  const [other, ...shown] = me.getCards()
  const result = getResult(() => {
    const choice = me.chooseCardButton(shown, 2, true)
    choice.received = { bool: true, links: answer(shown, other) } as Result
    return choice
  })
  expect(result.links.map((card) => shown.indexOf(card))).toEqual(chosen)
})

test.each<[string, (seat: Player) => GameEvent, object]>([
  ['answers a yes-or-no question', (seat) => seat.chooseBool(true), { bool: true }],
  ['chooses an option', (seat) => seat.chooseControl('heart', 'spade').set('ai', () => 1), { control: 'spade' }],
  ['chooses the order of the cards', (seat) => seat.chooseOrder(seat.getCards()), { top: [{ name: 'tao' }] }],
])('if a guest sends no answer, the AI %s', (_name, choose, answer) => {
  const [guest] = sit(['caocao', 'tao'], ['guanyu'])
  guest.isOnline = () => true
  lib.element.event.send = function () {
    this.result = undefined
  }
  expect(getResult(() => choose(guest))).toMatchObject(answer)
})

test('if a guest does not answer whether to use a skill, their page leaves the answer to the host', () => {
  const [guest] = sit(['caocao'], ['guanyu'])
  game.online = true
  expect(getResult(() => guest.chooseBool('是否发动？'))).toBe('ai')
})

test('the host ignores the card name that a guest sends, and uses the name on the selected button', () => {
  const [me, other] = sit(['caocao', 'tao'], ['guanyu'])
  lib.skill.probe_guess = {
    enable: 'chooseToUse',
    chooseButton: {
      dialog: () => ui.create.dialog('声明一张牌', [['sha', 'tao'], 'vcard'], 'hidden'),
      backup: ([[, , name]]) => ({ viewAs: { name }, filterCard: true, selectCard: 1 }),
    },
  }
  me.addSkill('probe_guess')
  const result = getResult(() => {
    const choice = me.chooseToUse()
    const answer = { bool: true, skill: 'probe_guess_backup', card: { name: 'wugu' }, cards: me.getCards(), targets: [other] }
    choice.received = { ...answer, _sendskill: ['probe_guess_backup', [['基本', '', 'sha']]] } as unknown as Result
    return choice
  })
  expect([result.card.name, me.countCards('h'), other.hp]).toEqual(['sha', 0, 3])
})
