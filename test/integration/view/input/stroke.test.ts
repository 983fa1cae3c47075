import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { start } from '../../../table.ts'
import { mouse } from './pointer.ts'

const names = (items: { name: string }[]): string[] => items.map(({ name }) => name)

/** The person's play phase with a card that needs one target; two seats are in reach. */
const ask = (): { event: GameEvent; sha: Card; near: Player; far: Player } => {
  const [me, near, far] = sit(['caocao', 'sha', 'tao'], ['guanyu'], ['machao'])
  ui.updatehl()
  vi.advanceTimersToNextFrame()
  _status.auto = false
  let event: GameEvent
  start(() => {
    event = me.chooseToUse()
  })
  return { event: event!, sha: me.getCards()[0], near, far }
}

type Nodes = ReturnType<typeof ask>
const strokes: [what: string, move: (nodes: Nodes) => void, selected: string[], answer?: boolean][] = [
  [
    'a press and its release select',
    ({ sha }) => {
      mouse.up(sha)
      mouse.click(sha)
    },
    ['sha'],
  ],
  [
    'a release over the seat answers',
    ({ near }) => {
      mouse.over(near)
      mouse.up(near)
      mouse.click(ui.arena)
    },
    [],
    true,
  ],
  [
    'a release too early selects nothing',
    () => {
      mouse.over(ui.control)
      mouse.up(ui.control)
      mouse.click(ui.arena)
    },
    [],
  ],
  [
    'a way back to the card selects nothing',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.over(sha)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
  [
    'a seat that is met again is given up',
    ({ near, far }) => {
      mouse.over(near)
      mouse.over(ui.control)
      mouse.over(near)
      mouse.over(far)
    },
    ['sha', 'machao'],
  ],
  [
    'the right button ends it',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.right(near)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
  [
    'a late right click ends it',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.right(near, true)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
]

test.each(strokes)('a stroke from a card: %s', (_what, move, selected, answer) => {
  const nodes = ask()
  mouse.down(nodes.sha)
  move(nodes)

  const { cards, targets } = ui.selected
  expect([...names(cards), ...names(targets)]).toEqual(selected)
  for (const card of cards) expect(card.style.transform).toContain('translateY(-20px)')
  expect([nodes.event.result?.bool, _status.paused2]).toEqual([answer, false])
  mouse.up(ui.window)
  game.uncheck()
})
