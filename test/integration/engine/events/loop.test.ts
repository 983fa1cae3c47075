import { expect, test } from 'vitest'
import { ask, labels, play, press, run, sit } from '../../../page.ts'
import { start } from '../../../table.ts'

test('a step that pauses and resumes runs once, also after an error ended the run before', () => {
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

test('landing cards do not wake a pause that waits for a person', () => {
  const [first, second] = sit(['caocao'], ['guanyu'])

  const flights = (): void => {
    first.$gain([])
    second.$gain([])
    game.createEvent('question', false).setContent([() => game.pause()])
  }

  expect(() => play(flights)).toThrow('"question" waits')
})

test('a dead seat answers nothing: the older result stays', () => {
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

test.each<[string, (me: Player) => unknown]>([
  ['结束回合', (me) => me.phaseUse()],
  ['一', (me) => me.chooseControl('一', '二').set('prompt', '？')],
])('what somebody was asked is off the table when they have died meanwhile: %s', (answer, question) => {
  const [me] = sit(['caocao'], ['guanyu'])
  game.checkResult = () => {}
  ask(() => void question(me))
  me.die()
  press(answer)
  expect([ui.dialogs, labels(), _status.imchoosing]).toEqual([[], ['重新开始'], false])
})

/** What a step of the event does, and the order in which everything runs then. */
const fates: Record<string, [act: (event: GameEvent) => void, heard: string]> = {
  'runs through': [() => {}, 'Before Begin one two End After'],
  'finishes early': [(event) => event.finish(), 'Before Begin one End After'],
  'is cancelled': [(event) => event.cancel(), 'Before Begin one Cancelled'],
  'repeats a step': [(event) => void (event.num++ || event.redo()), 'Before Begin one one two End After'],
  'goes elsewhere': [(event) => void (event.num++ || event.goto(0)), 'Before Begin one one two End After'],
  'has others inserted': [
    (event) => {
      event.insertAfter([() => void told.push('after')])
      event.insert([() => void told.push('inserted')])
    },
    'Before Begin one inserted two End After after',
  ],
}
let told: string[]

test.each(Object.entries(fates))('an event that %s', (_, [act, heard]) => {
  const [seat] = sit(['caocao'])
  told = []
  const stages = ['Before', 'Begin', 'End', 'After', 'Omitted', 'Cancelled', 'Skipped']
  lib.skill.probe_stages = {
    trigger: { player: stages.map((stage) => 'probe' + stage) },
    forced: true,
    popup: false,
    content: [({ event }) => void told.push(event.triggername!.slice('probe'.length))],
  }
  seat.addSkill('probe_stages')
  const steps: Steps = [
    ({ event }) => {
      told.push('one')
      act(event)
    },
    () => void told.push('two'),
  ]
  play(() => void Object.assign(game.createEvent('probe').setContent(steps), { player: seat, num: 0 }))
  expect(told.join(' ')).toBe(heard)
})

test('an event with a trigger of its own hears all its stages, and a pause that one asks for holds at once', () => {
  const [seat] = sit(['caocao'])
  const told: string[] = []
  const trigger = (name: string): void => {
    told.push(name)
    if (name === 'ownBegin') game.delay()
  }
  start(() => void Object.assign(game.createEvent('own').setContent([() => void told.push('step')]), { player: seat, trigger }))
  expect(told).toEqual(['ownBefore', 'ownBegin'])
  run()
  expect(told.slice(2)).toEqual(['step', 'ownEnd', 'ownAfter'])
})

test('a text body keeps its steps and sees the six objects', () => {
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
