import { beforeEach, expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'], ['guanyu'])
})

/** Gives a seat a skill with one `mod` function, which always returns `answer`. */
const addMod = (seat: Player, hook: string, answer: unknown): void => {
  lib.skill['probe_' + hook] = { mod: { [hook]: () => answer } }
  seat.addSkill('probe_' + hook)
}

test.each<[string, hook: string, answer: unknown, card: string, event: 'forceEnable' | undefined, enabled: boolean]>([
  ['an attack can be used by default', 'none', 0, 'sha', undefined, true],
  ['a dodge cannot be used by default', 'none', 0, 'shan', undefined, false],
  ['a dodge can be used with `forceEnable`', 'none', 0, 'shan', 'forceEnable', true],
  ['a dodge cannot be used even if `cardEnabled` returns true', 'cardEnabled', true, 'shan', undefined, false],
  ['an attack cannot be used if a skill forbids it', 'cardEnabled', false, 'sha', undefined, false],
  ['`forceEnable` does not allow a dodge that a skill forbids', 'cardEnabled', false, 'shan', 'forceEnable', false],
  ['a peach can be used at full health if a skill allows it', 'cardEnabled', true, 'tao', undefined, true],
  ['a peach cannot be used at full health', 'none', 0, 'tao', undefined, false],
])('%s', (_name, hook, answer, name, event, enabled) => {
  addMod(seats[0], hook, answer)
  expect(lib.filter.cardEnabled({ name }, seats[0], event)).toBe(enabled)
})

test('the limit of a card applies only in the play phase of its user', () => {
  const [seat, other] = seats
  const answers: [usable: boolean, left: number][] = []
  const recordLimits = (): void => void answers.push([lib.filter.cardUsable({ name: 'sha' }, seat), seat.getCardUsable('sha')])
  const recordLimitsInPhase = (player: Player, name: string): void => {
    const phase = game.createEvent(name, false)
    phase.player = player
    phase.setContent([
      () => {
        const choice = game.createEvent('choice', false)
        choice.player = seat
        choice.setContent([recordLimits])
      },
    ])
  }
  seat.stat.at(-1)!.card.sha = 1
  _status.currentPhase = seat
  play(() => recordLimitsInPhase(seat, 'phaseUse'))
  play(() => recordLimitsInPhase(other, 'phaseUse'))
  play(() => recordLimitsInPhase(seat, 'phaseDraw'))
  expect(seat.getCardUsable('tao')).toBe(Infinity)
  addMod(seat, 'cardUsable', 3)
  play(() => recordLimitsInPhase(seat, 'phaseUse'))
  expect(answers).toEqual([
    [false, 0],
    [true, 0],
    [true, 0],
    [true, 2],
  ])
  expect(seat.getCardUsable('sha', true)).toBe(3)
})

test.each<[string, hook: string, owner: number, answer: unknown, reached: string]>([
  ['reaches only the neighbours by default', 'none', 0, 0, '14'],
  ['reaches all seats if `targetInRange` returns true', 'targetInRange', 0, true, '1234'],
  ['reaches no seat if `targetInRange` adds 1 to the distance', 'targetInRange', 0, 1, ''],
  ['reaches all seats if `targetInRange` subtracts 1 from the distance', 'targetInRange', 0, -1, '1234'],
  ['reaches all seats if `attackFrom` subtracts 1 from the distance', 'attackFrom', 0, -1, '1234'],
  ['cannot reach a neighbour whose `attackTo` adds 2 to the distance', 'attackTo', 1, 2, '4'],
  ['cannot reach a neighbour whose `targetEnabled` returns false', 'targetEnabled', 1, false, '4'],
  ['reaches no seat if `playerEnabled` returns false', 'playerEnabled', 0, false, ''],
])('at a table of five, an attack %s', (_name, hook, owner, answer, reached) => {
  addMod(seats[owner], hook, answer)
  const targets = seats.filter((target) => lib.filter.filterTarget({ name: 'sha' }, seats[0], target))
  expect(targets.map((seat) => seat.dataset.position).join('')).toBe(reached)
})

test('targetEnabled2 and targetEnabled3 allow targets that only skills can add', () => {
  const [seat, hurt, other] = seats
  hurt.hp--
  const tests = ['targetEnabled', 'targetEnabled2', 'targetEnabled3'] as const
  const checkTarget = (target: Player): boolean[] => tests.map((name) => lib.filter[name]({ name: 'tao' }, seat, target))
  expect([checkTarget(hurt), checkTarget(other)]).toEqual([
    [false, true, true],
    [false, false, false],
  ])
  addMod(hurt, 'targetEnabled', false)
  expect(checkTarget(hurt)).toEqual([false, false, true])
})

test('a skill that changes the number of targets leaves the definition of the card unchanged', () => {
  const [seat] = seats
  const range: [number, number] = [1, 2]
  lib.card.probe_range = { selectTarget: range, filterTarget: true }
  lib.card.probe_plain = { filterTarget: true }
  lib.card.probe_none = {}
  lib.skill.probe_more = { mod: { selectTarget: (_card: CardLike, _player: Player, range: number[]) => void range[1]++ } }
  seat.addSkill('probe_more')
  const asked: unknown[] = []
  for (const name of ['probe_range', 'probe_range', 'probe_plain', 'probe_none'])
    play(() => {
      _status.event.player = seat
      ui.selected.cards = [ui.create.card(ui.special).init(['heart', 1, name])]
      asked.push(lib.filter.selectTarget())
      ui.selected.cards = []
    })
  expect([asked, range]).toEqual([
    [
      [1, 3],
      [1, 3],
      [1, 2],
      [0, 1],
    ],
    [1, 2],
  ])
})

test('a skill that protects cards receives the name of the event that would take them', () => {
  const [seat, other] = seats
  const card = ui.create.card(seat.node.handcards1).init(['heart', 1, 'shan'])
  const causes: unknown[] = []
  const cardDiscardable = (_card: CardLike, _player: Player, cause: unknown): void => void causes.push(cause)
  const recordCause = (_card: CardLike, _player: Player, _target: Player, cause: unknown): void => void causes.push(cause)
  lib.skill.probe_told = { mod: { cardDiscardable, canBeDiscarded: recordCause, canBeGained: recordCause } }
  seat.addSkill('probe_told')
  play(() => {
    game.createEvent('choice', false).setContent([
      ({ event }) => {
        lib.filter.cardDiscardable(card, seat, event)
        lib.filter.canBeDiscarded(card, other, seat)
        lib.filter.canBeGained(card, other, seat)
      },
    ])
  })
  expect(causes).toEqual(['test', 'test', 'test'])
})

test('skills can change the hand limit, and exclude cards from it', () => {
  const [seat] = seats
  // The skill of this equipment does not exist. That must not cause an error.
  lib.card.probe_worn = { type: 'equip', subtype: 'equip5', skills: ['probe_unknown'] }
  ui.create.card(seat.node.equips).init(['heart', 1, 'probe_worn'])
  for (let i = 0; i < 6; i++) ui.create.card(seat.node.handcards1).init(['heart', i + 1, 'shan'])
  expect([seat.needsToDiscard(), seat.needsToDiscard(2)]).toEqual([2, 4])
  lib.skill.probe_kept = {
    mod: { ignoredHandcard: (card: Card) => card.number === 1 || undefined, maxHandcard: (_player: Player, limit: number) => limit - 1 },
  }
  seat.addSkill('probe_kept')
  expect(seat.needsToDiscard()).toBe(2)
  seat.hp = -2
  expect(seat.getHandcardLimit()).toBe(0)
})

test.each<[name: string, settings: Record<string, unknown>, disabled: string]>([
  ['characters with the tag "unseen" or "forbidai" are not offered', {}, 'unseen, forbidai'],
  ['banned characters are not offered', { banned: ['caocao'] }, 'unseen, forbidai, caocao'],
  ['`ban_weak` excludes weak characters', { ban_weak: true }, 'unseen, forbidai, weak, guanyu'],
  [
    'weak characters are offered despite `ban_weak` if each player has two characters',
    { ban_weak: true, double_character: true },
    'unseen, forbidai, guanyu',
  ],
  ['`ban_strong` excludes strong characters', { ban_strong: true }, 'unseen, forbidai, strong'],
])('%s', (_name, settings, disabled) => {
  const createEntry = (...tags: CharacterTag[]): CharacterEntry => ['male', 'wei', 4, [], tags]
  Object.assign(lib.character, {
    unseen: createEntry('unseen'),
    forbidai: createEntry('forbidai'),
    weak: createEntry(),
    strong: createEntry(),
  })
  const { rank, config } = get
  get.rank = ((id: string) => ({ weak: 1, strong: 9 })[id] ?? 5) as typeof rank
  get.config = ((name: string) => settings[name]) as typeof config
  const { banned } = lib.config
  lib.config.banned = (settings.banned as string[]) ?? []
  const ids = ['unseen', 'forbidai', 'weak', 'strong', 'caocao', 'guanyu']
  expect(ids.filter((id) => lib.filter.characterDisabled(id)).join(', ')).toBe(disabled)
  Object.assign(get, { rank, config })
  lib.config.banned = banned
})

test('characters are sorted by kingdom, seats by position, and skills by priority', () => {
  Object.assign(lib.character, { re_caocao: ['male', 'wei', 4, []], shen_x: ['male', 'shen', 4, []] })
  expect(['guanyu', 're_caocao', 'nobody', 'xiahoudun', 'caocao', 'shen_x'].sort(lib.sort.character)).toEqual([
    'shen_x',
    'caocao',
    're_caocao',
    'xiahoudun',
    'guanyu',
    'nobody',
  ])
  expect(seats.slice().sortBySeat(seats[3])).toEqual([seats[3], seats[4], seats[0], seats[1], seats[2]])
  Object.assign(lib.skill, { probe_a: {}, probe_b: { forced: true }, probe_c: { priority: 2 } })
  expect([['probe_b'], ['probe_a'], ['probe_c']].sort(lib.sort.priority as any).join()).toBe('probe_c,probe_a,probe_b')
})
