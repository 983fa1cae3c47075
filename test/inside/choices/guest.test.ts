import { expect, test } from 'vitest'
import { sit } from '../../page.ts'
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
