import { beforeEach, expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

let seat: Player
beforeEach(() => {
  ;[seat] = sit(['guanyu'], ['guanyu'])
  game.fixedPile = true
  for (let i = 0; i < 20; i++) ui.create.card(ui.cardPile).init(['spade', 7, 'shan'])
})

const addTrick = (name: string, viewAs?: string): Card =>
  Object.assign(ui.create.card(seat.node.judges).init(['club', 3, name]), { viewAs })

test('a cancelled delayed trick runs its `cancel` instead of its `effect`', () => {
  const recorded: string[] = []
  const recordStep = (word: string): Steps => [
    ({ player, card, result }) => void recorded.push(`${word} ${player === seat} ${card.name} ${result.suit}`),
  ]
  lib.card.probe_judged = { type: 'delay', judge: () => 1, effect: recordStep('judged') }
  lib.card.probe_effect = { type: 'delay', effect: recordStep('unjudged') }
  lib.card.probe_stopped = { type: 'delay', judge: () => 1, effect: recordStep('never'), cancel: recordStep('stopped') }
  lib.skill.probe_stop = {
    trigger: { player: 'phaseJudge' },
    forced: true,
    popup: false,
    filter: (event) => (event.card as Card).viewAs === 'probe_stopped',
    content: [({ trigger }) => void (trigger.cancelled = true)],
  }
  seat.addSkill('probe_stop')
  const cards = [
    addTrick('shan'),
    addTrick('probe_effect'),
    addTrick('sha', 'probe_judged'),
    addTrick('sha', 'probe_stopped'),
    addTrick('probe_judged'),
  ]
  stack(['heart', 5, 'tao'], ['diamond', 5, 'tao'])

  play(() => seat.phaseJudge())

  expect(recorded).toEqual([
    'unjudged true probe_effect undefined',
    'judged true sha heart',
    'stopped true sha undefined',
    'judged true probe_judged diamond',
  ])
  expect(cards.map((card) => get.position(card)).join('')).toBe('ddddd')
})

test.each<[string, Partial<Status>, turn: number, skill: Steps | undefined, drawn: number]>([
  ['two cards by default', {}, 1, undefined, 2],
  ['one card fewer to the first player', { first_less: true, first_less_forced: true }, 1, undefined, 1],
  ['two cards in the second turn', { first_less: true, first_less_forced: true }, 2, undefined, 2],
  ['three cards if a skill adds one', {}, 1, [({ trigger }) => void trigger.num++], 3],
  ['no cards if a skill sets the number to 0', {}, 1, [({ trigger }) => void (trigger.num = 0)], 0],
])('the draw phase gives %s', (_, status, turn, content, drawn) => {
  Object.assign(_status, status)
  game.phaseNumber = turn
  lib.skill.probe_draw = { trigger: { player: 'phaseDrawBegin' }, forced: true, popup: false, content: content ?? [] }
  seat.addSkill('probe_draw')
  play(() => seat.phaseDraw())
  expect(seat.countCards()).toBe(drawn)
  delete _status.first_less
})

test('the draw phase gives all cards in `event.attachDraw`, even if a skill reduces the number of cards', () => {
  const attached = ['tao', 'sha'].map((name) => ui.create.card(ui.special).init(['heart', 1, name]))
  lib.skill.probe_attach = {
    trigger: { player: 'phaseDrawBegin' },
    forced: true,
    popup: false,
    content: [({ trigger }) => void (trigger.attachDraw = attached)],
  }
  lib.skill.probe_less = {
    trigger: { player: 'drawBegin' },
    forced: true,
    popup: false,
    content: [({ trigger }) => void (trigger.num = 1)],
  }
  seat.addSkill(['probe_attach', 'probe_less'])
  play(() => seat.phaseDraw())
  expect(
    seat
      .getCards()
      .map((card) => card.name)
      .sort(),
  ).toEqual(['sha', 'tao'])
})

test('the play phase continues until the seat uses nothing more, or a skill ends it', () => {
  for (const name of ['tao', 'tao', 'tao']) ui.create.card(seat.node.handcards1).init(['heart', 1, name])
  seat.hp = 1
  lib.skill.probe_end = {
    trigger: { player: 'useCard' },
    forced: true,
    popup: false,
    filter: () => seat.hp === 2,
    content: [({ event }) => void (event.getParent('phaseUse').skipped = true)],
  }
  seat.addSkill('probe_end')
  play(() => seat.phaseUse())
  expect([seat.hp, seat.countCards(), seat.using]).toEqual([3, 1, undefined])
})

test('the discard phase limits the hand, and triggers skills even if there is nothing to discard', () => {
  const asked: number[] = []
  lib.skill.probe_hear = {
    trigger: { player: 'phaseDiscard' },
    forced: true,
    popup: false,
    content: [({ trigger }) => void asked.push(trigger.num)],
  }
  seat.addSkill('probe_hear')
  for (let i = 0; i < 6; i++) ui.create.card(seat.node.handcards1).init(['heart', 1, 'shan'])
  play(() => {
    seat.phaseDiscard()
    seat.phaseDiscard()
  })
  expect([seat.countCards(), asked]).toEqual([4, [2, 0]])
})

test('an AI seat ends its play phase even if it gets every used card back', () => {
  lib.skill.probe_return = {
    trigger: { player: 'useCardAfter' },
    silent: true,
    content: [
      ({ player }) => {
        player.hp = 1
        player.gainNew('taoyuan')
      },
    ],
  }
  const [, other] = game.players
  other.addSkill('probe_return')
  other.gainNew('taoyuan')
  other.hp = 1
  play(() => void other.phaseUse())
  expect([other.countUsed() >= 100, other.countCards('h', 'taoyuan')]).toEqual([true, 1])
})
