import { beforeEach, expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

let seats: Player[]
beforeEach(() => {
  // Fill the draw pile with dodges, so that nobody can attack.
  seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  for (let i = 0; i < 60; i++) ui.create.card(ui.cardPile).init(['spade', 7, 'shan'])
})

/** Plays this many turns. Returns the seat of each turn, with the given triggers in between. */
const playTurns = (turns: number, names: string[] = []): string => {
  const order: string[] = []
  const { trigger } = lib.element.event
  lib.element.event.trigger = function (this: GameEvent, name: string): void {
    if (name === 'phaseBegin') order.push(this.player.dataset.position!)
    else if (names.includes(name)) order.push(name)
    trigger.call(this, name)
    if (name === 'phaseAfter' && !--turns) _status.over = true
  }
  try {
    play(() => game.phaseLoop(seats[0]))
  } finally {
    lib.element.event.trigger = trigger
  }
  return order.join(' ')
}

/** Runs a function in the first draw phase of a seat. */
const runInTurn = (seat: Player, act: () => void): void => {
  lib.skill.probe_turn = {
    trigger: { player: 'phaseDrawBegin' },
    forced: true,
    popup: false,
    content: [() => seat.removeSkill('probe_turn'), act],
  }
  seat.addSkill('probe_turn')
}

test('a round begins even if its first seat misses the turn', () => {
  seats[0].classList.add('turnedover')
  expect(playTurns(4, ['phaseCancelled', 'roundStart'])).toBe('phaseCancelled roundStart 1 2 roundStart 0 1')
  expect([game.phaseNumber, game.roundNumber, seats[0].phaseSkipped, seats[0].stat.length]).toEqual([4, 2, false, 2])
})

test('an extra turn with the flag `insert` runs before other extra turns', () => {
  const [first, second, third] = seats
  runInTurn(first, () => {
    first.insertPhase()
    second.insertPhase()
    third.insertPhase('probe', true)
  })
  expect(playTurns(6, ['roundStart'])).toBe('roundStart 0 2 0 1 1 2')
})

test('an extra turn starts after the current turn, even if a deeply nested event adds it', () => {
  const [first, second] = seats
  runInTurn(first, () => {
    let left = 25
    const queueNested = (): void => {
      if (left--) game.createEvent('probe').setContent([queueNested])
      else second.insertPhase()
    }
    queueNested()
  })
  expect(playTurns(4, ['phaseAfter'])).toBe('0 phaseAfter 1 phaseAfter 1 phaseAfter 2 phaseAfter')
})

test('turns continue after a death, and skip a seat that is out of the game', () => {
  const [first, second, third] = seats
  second.out('probe')
  runInTurn(third, () => {
    third.die()
  })
  expect(playTurns(4, ['phaseUseBegin', 'dieAfter'])).toBe('0 phaseUseBegin 1 2 dieAfter 0 phaseUseBegin')
  expect([first.next, _status.currentPhase]).toEqual([second, first])
})

test.each([
  ['one', 'are revealed after the first round', 4],
  ['two', 'are revealed after the second round', 7],
  ['always', 'are revealed in the first turn', 1],
  ['off', 'are never revealed', 0],
])('if `auto_identity` is "%s", the roles %s', (option, _result, turn) => {
  const { showIdentity } = game
  let shown = 0
  game.showIdentity = () => void (shown = game.phaseNumber)
  lib.config.mode_config.identity.auto_identity = option
  playTurns(8)
  expect(shown).toBe(turn)
  lib.config.mode_config.identity.auto_identity = 'off'
  Object.assign(game, { showIdentity })
  delete _status.identityShown
})
