import { expect, test, vi } from 'vitest'
import { listLabels, play, press, run, runUntilAsked, sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

test('a step that pauses and resumes the game runs only once, even after an error in an earlier event', () => {
  sit(['caocao'])
  expect(() =>
    play(() => {
      throw new Error('broken step')
    }),
  ).toThrow('broken step')
  sit(['caocao'])
  let runs = 0

  play(() => {
    runs++
    game.pause()
    game.resume()
  })

  expect(runs).toBe(1)
})

test('a paused game stays paused when a card animation ends', () => {
  const [first, second] = sit(['caocao'], ['guanyu'])

  const moveCardsAndPause = (): void => {
    first.$gain([])
    second.$gain([])
    game.createEvent('question', false).setContent([() => game.pause()])
  }

  expect(() => play(moveCardsAndPause)).toThrow('"question" waits')
})

test('a choice by a dead seat is skipped, and the next step receives the previous `result`', () => {
  const [first, second] = sit(['caocao'], ['guanyu', 'sha', 'sha'])
  second.classList.add('dead')
  let seen: unknown
  const steps: Steps = [
    ({ player }) => void player.chooseBool('?'),
    () => void second.chooseToDiscard(1, true),
    ({ result }) => void (seen = result),
  ]
  play(() => {
    game.createEvent('probe', false).setContent(steps).player = first
  })
  expect(seen).toEqual({ bool: true })
})

test.each<[string, string, (me: Player) => unknown]>([
  ['the play phase', '结束回合', (me) => me.phaseUse()],
  ['a choice of options', '一', (me) => me.chooseControl('一', '二').set('prompt', '？')],
])('dialogs and controls disappear if the player dies during %s', (_name, answer, question) => {
  const [me] = sit(['caocao'], ['guanyu'])
  game.checkResult = () => {}
  runUntilAsked(() => void question(me))
  me.die()
  press(answer)
  expect([ui.dialogs, listLabels(), _status.imchoosing]).toEqual([[], ['重新开始'], false])
})

/** `act` runs in step `one`. `expected` lists the stages and steps of the event, in order. */
const eventFlows: Record<string, [act: (event: GameEvent) => void, expected: string]> = {
  'an event runs its steps between the stages `Begin` and `End`': [() => {}, 'Before Begin one two End After'],
  'an event that finishes early still fires its last stages': [(event) => event.finish(), 'Before Begin one End After'],
  'a cancelled event fires `Cancelled` instead of its last stages': [(event) => event.cancel(), 'Before Begin one Cancelled'],
  'an event can repeat a step': [(event) => void (event.num++ || event.redo()), 'Before Begin one one two End After'],
  'an event can return to its first step': [(event) => void (event.num++ || event.goto(0)), 'Before Begin one one two End After'],
  'an event can insert other events': [
    (event) => {
      event.insertAfter([() => void order.push('after')])
      event.insert([() => void order.push('inserted')])
    },
    'Before Begin one inserted two End After after',
  ],
}
let order: string[]

test.each(Object.entries(eventFlows))('%s', (_, [act, expected]) => {
  const [seat] = sit(['caocao'])
  order = []
  const stages = ['Before', 'Begin', 'End', 'After', 'Omitted', 'Cancelled', 'Skipped']
  lib.skill.probe_stages = {
    trigger: { player: stages.map((stage) => 'probe' + stage) },
    forced: true,
    popup: false,
    content: [({ event }) => void order.push(event.triggername!.slice('probe'.length))],
  }
  seat.addSkill('probe_stages')
  const steps: Steps = [
    ({ event }) => {
      order.push('one')
      act(event)
    },
    () => void order.push('two'),
  ]
  play(() => void Object.assign(game.createEvent('probe').setContent(steps), { player: seat, num: 0 }))
  expect(order.join(' ')).toBe(expected)
})

test('an event fires all stages even if its `trigger` function was replaced', () => {
  const [seat] = sit(['caocao'])
  const order: string[] = []
  const trigger = (name: string): void => {
    order.push(name)
    if (name === 'ownBegin') game.delay()
  }
  startEvent(() => void Object.assign(game.createEvent('own').setContent([() => void order.push('step')]), { player: seat, trigger }))
  expect(order).toEqual(['ownBefore', 'ownBegin'])
  run()
  expect(order.slice(2)).toEqual(['step', 'ownEnd', 'ownAfter'])
})

test('the content of an event can be a function with step markers', () => {
  const [first] = sit(['caocao'])
  play(() => {
    const body = new Function(
      `'step 0'\nplayer.draw(2)\n'step 1'\nif (player.hp == 4) { player.hp = 2; event.goto(0) }\n'step 2'\n game.log(player, '完')`,
    )
    game.createEvent('text', false).setContent(body as TextBody).player = first
    for (let i = 0; i < 4; i++) ui.create.card(ui.cardPile).init(['heart', 1, 'sha'])
  })
  expect([first.hp, first.countCards(), ui.sidebar.firstChild!.textContent]).toEqual([2, 4, '曹操完'])
})

/** Starts a skill of an extension, with asynchronous content that pushes to `player.storage.said`. */
const startAsync = async (code: string): Promise<Player> => {
  const [seat] = sit(['caocao'])
  seat.storage.said = []
  lib.skill.probe = {}
  const body: TextBody = new Function(`return async function () { const say = (text) => player.storage.said.push(text)\n${code} }`)()
  startEvent(() => void (game.createEvent('probe').setContent(body).player = seat))
  await vi.advanceTimersByTimeAsync(0)
  return seat
}

test('an asynchronous step can jump to another step after it has waited', async () => {
  const { storage } = await startAsync(`
    'step 0'
    await Promise.resolve()
    event.goto(2)
    'step 1'
    say('skipped')
    'step 2'
    if (say(step) < 3) { await Promise.resolve(); event.redo() }`)
  expect(storage.said).toEqual([2, 2, 2])
})

test('the game is not resumed twice if an asynchronous step calls `game.resume()`', async () => {
  const { storage } = await startAsync(`
    'step 0'
    await Promise.resolve()
    game.resume()
    'step 1'
    game.createEvent('question', false).setContent(function () { game.pause() })
    'step 2'
    say('too early')`)
  expect([storage.said, _status.paused]).toEqual([[], true])
})

test('the player can skip a skill that never finishes', async () => {
  const { storage } = await startAsync(`
    'step 0'
    ui.create.dialog('？')
    await new Promise((resolve) => { event.$end = resolve })
    'step 1'
    say('skipped')`)
  const { event } = _status
  const press = (label: string): void => {
    const buttons = Array.from(document.querySelectorAll<HTMLButtonElement>('#stalled button'))
    buttons.find(({ textContent }) => textContent === label)!.click()
  }
  expect(document.getElementById('stalled')).toBeNull()
  vi.advanceTimersByTime(30_000)
  press('继续等待')
  expect(document.getElementById('stalled')).toBeNull()
  vi.advanceTimersByTime(300_000)
  press('继续游戏')
  expect([_status.paused, event.finished, ui.dialogs, storage.said]).toEqual([false, true, [], []])
  startEvent(() => game.pause())
  event.$end()
  await vi.advanceTimersByTimeAsync(0)
  expect(_status.paused).toBe(true)
})
