import { beforeEach, expect, test, vi } from 'vitest'
import { play, sit, stack } from '../../../page.ts'
import { recordTriggers } from './record.ts'

let seat: Player
let next: Player
beforeEach(() => {
  ;[seat, next] = sit(['guanyu', 'sha', 'sha'], ['guanyu'], ['guanyu'])
  stack(['heart', 5, 'tao'], ['spade', 5, 'sha'])
})

const getNamesInZone = (zone: string): string[] => seat.getCards(zone).map((card) => card.viewAs ?? card.name)
const turnHandInto = (name: string, kind: CardKind): Card[] => {
  lib.card[name] = kind
  return seat.getCards().map((card) => card.init(['spade', 7, name]))
}

test('equipment replaces the card in its slot', () => {
  const did: string[] = []
  const recordStep = (word: string): Steps => [({ player, card }) => void did.push(`${word} ${card.name} ${player === seat}`)]
  const cards = turnHandInto('probe_sword', {
    type: 'equip',
    subtype: 'equip1',
    skills: ['probe_cut'],
    onEquip: recordStep('on'),
    onLose: [recordStep('off'), recordStep('away')],
  })
  lib.skill.probe_cut = { trigger: { player: 'probe' }, forced: true, popup: false, content: [() => void did.push('cut')] }

  expect(recordTriggers(() => seat.equip(cards[0]))).toBe('equip(lose() equip_probe_sword())')
  expect(recordTriggers(() => seat.equip(cards[1]))).toBe('equip(lose() lose(lose_probe_sword() lose_probe_sword()) equip_probe_sword())')
  play(() => _status.event.trigger.call(Object.assign(_status.event, { player: seat }), 'probe'))

  expect(did).toEqual(['on probe_sword true', 'off probe_sword true', 'away probe_sword true', 'on probe_sword true', 'cut'])
  expect([seat.getCards('e'), ui.discardPile.firstChild, seat.equiping]).toEqual([[cards[1]], cards[0], undefined])
})

test('equipment and delayed tricks stay on the table after their use', () => {
  const [bow, storm] = seat.getCards()
  Object.assign(lib.card, { probe_bow: { type: 'equip', subtype: 'equip1' }, probe_storm: { type: 'delay', effect: [] } })
  game.finishCards()
  bow.init(['spade', 7, 'probe_bow'])
  storm.init(['spade', 7, 'probe_storm'])

  expect(recordTriggers(() => seat.useCard(bow, seat))).toBe('useCard(lose() useCard probe_bow(equip()))')
  expect(recordTriggers(() => seat.useCard(storm, next))).toBe('useCard(lose() useCard probe_storm(addJudge()))')

  vi.advanceTimersByTime(1000)
  expect([seat.getCards('e'), next.getCards('j'), ui.discardPile.childElementCount]).toEqual([[bow], [storm], 0])
})

test('a delayed trick keeps its `viewAs` when it moves to another seat', () => {
  const [trick, other] = turnHandInto('probe_storm', { type: 'delay', effect: [] })
  other.init(['diamond', 9, 'sha'])

  expect(recordTriggers(() => seat.addJudge('probe_storm', other))).toBe('addJudge(lose())')
  expect([getNamesInZone('j'), seat.canAddJudge(trick), next.canAddJudge(trick)]).toEqual([['probe_storm'], false, true])

  play(() => seat.addJudgeNext(other))
  expect([getNamesInZone('j'), next.getCards('j'), other.viewAs]).toEqual([[], [other], 'probe_storm'])

  for (const full of game.players) full.node.judges.append(ui.create.card().init(['spade', 1, 'probe_storm']))
  play(() => seat.addJudgeNext(trick))
  expect(ui.discardPile.lastChild).toBe(trick)
})

test('a delayed trick keeps its `viewAs` even if a skill takes the card during the judgement', () => {
  const judged: unknown[] = []
  lib.card.probe_storm = { type: 'delay', judge: () => 0, effect: [({ card }) => void judged.push(card.viewAs)] }
  lib.skill.probe_thief = {
    trigger: { global: 'phaseJudge' },
    forced: true,
    popup: false,
    content: [({ player, trigger }) => void player.gain(trigger.card)],
  }
  next.addSkill('probe_thief')
  const [card] = seat.getCards()

  play(() => seat.addJudge('probe_storm', card))
  play(() => seat.phaseJudge())
  expect([judged, next.getCards()]).toEqual([['probe_storm'], [card]])

  play(() => seat.gain(card, next))
  expect([card.viewAs, card.node.background.textContent]).toEqual([undefined, ''])
})

test.each<[string, score: number, bool: boolean | null]>([
  ['positive value succeeds', 2, true],
  ['negative value fails', -2, false],
  ['value of 0 neither succeeds nor fails', 0, null],
])('a judgement with a %s', (_name, score, bool) => {
  let result: Result | undefined
  const [card] = get.cards(1)
  ui.cardPile.prepend(card)
  // As after a reshuffle, the draw pile contains a card that the seat is still using.
  seat.using = [card]
  const startJudgement = (): void => {
    seat.judge((judged: CardLike) => (judged === card ? score : NaN))
    game.createEvent('look', false).setContent([
      () => {
        result = _status.event.parent!._result
      },
    ])
  }
  expect(recordTriggers(startJudgement)).toBe('judge(judge)')
  expect(result).toMatchObject({ card, suit: 'heart', number: 5, color: 'red', judge: score, bool })
  expect([ui.discardPile.lastChild, seat.judging]).toEqual([card, []])
})

test('skills can replace the judged card and change the result', () => {
  const [card, better] = ui.cardPile.children as unknown as Card[]
  lib.skill.probe_judge = {
    trigger: { global: 'judge' },
    forced: true,
    popup: false,
    content: [
      ({ trigger }) => {
        const { judging } = trigger.player
        judging[0].discard()
        judging[0] = get.cards(1)[0]
      },
    ],
    mod: {
      judge: (_player: Player, result: Result) => {
        result.bool = false
      },
    },
  }
  seat.addSkill('probe_judge')
  let result: Result | undefined
  play(() => {
    seat.judge(() => 1)
    game.createEvent('look', false).setContent([
      () => {
        result = _status.event.parent!._result
      },
    ])
  })
  expect(result).toMatchObject({ card: better, judge: 1, bool: false })
  expect([...ui.discardPile.children]).toEqual([card, better])
})
