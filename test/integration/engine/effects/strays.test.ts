/** Tests of cards that come from unusual places, and of events that end early. */
import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { recordTriggers } from './record.ts'

/** Gives a seat a skill that cancels an event before other skills react. */
const cancelWithSkill = (seat: Player, name: string): void => {
  lib.skill.probe = { trigger: { global: name }, silent: true, priority: 20, content: [({ trigger }) => trigger.cancel()] }
  game.finishSkill('probe')
  seat.addSkill('probe')
}

test('a card played from the draw pile goes to the discard pile', () => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  stack(['club', 2, 'shan'])
  const [card] = get.cards()
  play(() => seat.respond(card))
  expect(card.parentNode).toBe(ui.discardPile)
})

test('a seat that gains cards from several seats gets each card once', () => {
  const [seat, one, two] = sit(['zhangfei'], ['zhangfei', 'sha'], ['zhangfei', 'tao', 'shan'])
  const cards = [...one.getCards('h'), ...two.getCards('h')]
  expect(recordTriggers(() => seat.gain([...cards, cards[0]]))).toBe('gain(lose() lose())')
  expect([seat.countCards('h'), seat.getStat().gain]).toEqual([3, 3])
})

test('a card has no owner after a skill has cancelled its use', () => {
  const [seat, foe] = sit(['zhangfei', 'sha'], ['zhangfei'])
  const [sha] = seat.getCards('h')
  cancelWithSkill(foe, 'useCard')
  play(() => seat.useCard(sha, foe))
  expect([get.owner(sha), foe.hp]).toEqual([undefined, 4])

  stack(['club', 2, 'shan'])
  const [card] = get.cards()
  cancelWithSkill(seat, 'gainBefore')
  play(() => seat.gain(card))
  expect(card.parentNode).toBe(ui.discardPile)
})

test('the AI does not use 无懈可击 on a cancelled trick', () => {
  const [seat, foe] = sit(['zhangfei', 'juedou'], ['zhangfei', 'wuxie'])
  cancelWithSkill(foe, 'useCardToBefore')
  play(() => seat.useCard(seat.getCards('h')[0], foe))
  expect([foe.hp, foe.countCards('h')]).toEqual([4, 1])
})

test('topCards returns nothing for 0 or a negative count', () => {
  sit(['zhangfei'])
  stack(['club', 2, 'shan'], ['club', 3, 'shan'])
  expect([0, -1, 2].map((count) => get.topCards(count).length)).toEqual([0, 0, 2])
})

test.each([
  ['can be chosen with `includeOut`', true],
  ['cannot be chosen without `includeOut`', false],
])('a seat that is out of the game %s', (_name, includeOut) => {
  const [seat, away] = sit(['zhangfei'], ['caocao'], ['guanyu'])
  away.classList.add('out')
  let choice: GameEvent
  play(() => (choice = Object.assign(seat.chooseTarget(), { includeOut, ai: (target: Player) => Number(target === away) })))
  expect(!!choice!.result!.bool).toBe(includeOut)
})

test('a card can be copied before its face is rendered', () => {
  const card = ui.create.card().init(['spade', 7, 'sha'])
  const mark = ui.create.div('.wunature', card)
  expect([card.node.name.textContent, card.lastChild]).toEqual(['杀', mark])
  expect(card.init(['club', 1, 'zhuge']).copy().node.range.textContent).toBe('范围: 1')
})

test('the `ai` functions of equipment still work when they are compiled again from their source code', () => {
  const [seat] = sit(['zhangfei', 'bagua'], ['caocao'])
  const [card] = seat.getCards('h')
  const { basic, result } = lib.card.bagua.ai as any
  const recompile = (judge: () => number) => new Function('get', `return ${judge}`)(get)
  expect(recompile(basic.value)(card, seat)).toBeGreaterThan(0)
  expect(recompile(result.target)(seat, seat, card)).toBeGreaterThan(0)
})
