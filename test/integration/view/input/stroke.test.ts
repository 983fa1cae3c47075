import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'
import { mouse } from './pointer.ts'

const listNames = (items: { name: string }[]): string[] => items.map(({ name }) => name)

/** Starts the local player's play phase with a card that needs one target. Both other seats are valid targets. */
const startPlayPhase = (): { event: GameEvent; sha: Card; near: Player; far: Player } => {
  const [me, near, far] = sit(['caocao', 'sha', 'tao'], ['guanyu'], ['machao'])
  ui.updatehl()
  vi.advanceTimersToNextFrame()
  _status.auto = false
  let event: GameEvent
  startEvent(() => {
    event = me.chooseToUse()
  })
  return { event: event!, sha: me.getCards()[0], near, far }
}

type Nodes = ReturnType<typeof startPlayPhase>
const drags: [what: string, move: (nodes: Nodes) => void, selected: string[], answer?: boolean][] = [
  [
    'dropping a card in its old place selects the card',
    ({ sha }) => {
      mouse.up(sha)
      mouse.click(sha)
    },
    ['sha'],
  ],
  [
    'a click that crosses the edge of the card by a few pixels selects only this card',
    ({ sha, event }) => {
      const tao = event.player.getCards()[1]
      const distance = tao.getBoundingClientRect().left - sha.getBoundingClientRect().left
      mouse.over(tao, 4 - distance)
      mouse.up(tao)
      mouse.click(ui.me)
    },
    ['sha'],
  ],
  [
    'a click on the role badge of a possible target does not select the target',
    ({ sha, near }) => {
      const badge = near.node.identity
      game.getIdentityList = () => ({ fan: '反' })
      lib.config.mark_identity_style = 'click'
      mouse.up(sha)
      mouse.click(sha)
      mouse.down(badge)
      mouse.up(badge)
      mouse.click(badge)
    },
    ['sha'],
  ],
  [
    'dropping a card on a target confirms the choice',
    ({ near }) => {
      mouse.over(near)
      mouse.up(near)
      mouse.click(ui.arena)
    },
    [],
    true,
  ],
  [
    'dropping a card away from all targets selects nothing',
    () => {
      mouse.over(ui.control)
      mouse.up(ui.control)
      mouse.click(ui.arena)
    },
    [],
  ],
  [
    'dragging a card to a target and back selects nothing',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.over(sha)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
  [
    'dragging a card over a target twice deselects the target',
    ({ near, far }) => {
      mouse.over(near)
      mouse.over(ui.control)
      mouse.over(near)
      mouse.over(far)
    },
    ['sha', 'machao'],
  ],
  [
    'a right click cancels the drag of a card',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.right(near)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
  [
    'a right click cancels the drag of a card, even if `contextmenu` fires after `mouseup`',
    ({ sha, near }) => {
      mouse.over(near)
      mouse.right(near, true)
      mouse.up(sha)
      mouse.click(sha)
    },
    [],
  ],
]

test.each(drags)('%s', (_what, move, selected, answer) => {
  const nodes = startPlayPhase()
  mouse.down(nodes.sha)
  move(nodes)

  const { cards, targets } = ui.selected
  expect([...listNames(cards), ...listNames(targets)]).toEqual(selected)
  for (const card of cards) expect(card.style.transform).toContain('translateY(-20px)')
  expect([nodes.event.result?.bool, _status.paused2]).toEqual([answer, false])
  mouse.up(ui.window)
  game.uncheck()
})
