import { expect, test, vi } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

test('a hidden page plays no animations, and shows the current state when it becomes visible', () => {
  const [me, foe, fallen] = sit(['caocao', 'sha'], ['guanyu'], ['zhangfei'])
  const [sha] = me.getCards()
  stack(['heart', 3, 'tao'])
  lib.config.show_history = 'left'
  vi.advanceTimersToNextFrame()
  const frames: FrameRequestCallback[] = []
  vi.stubGlobal('requestAnimationFrame', (run: FrameRequestCallback) => frames.push(run))
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  const made = [vi.spyOn(ui.arena, 'appendChild'), vi.spyOn(ui.arena, 'insertBefore')]

  play(() => {
    me.useCard(sha, foe)
    me.draw()
    foe.turnOver()
    fallen.die()
  })
  expect([foe.hp, made.map((make) => make.mock.calls.length)]).toEqual([3, [0, 0]])

  hidden.mockReturnValue(false)
  for (const run of frames.splice(0)) run(0)
  const [tao] = me.getCards()
  expect([tao.style.transform, tao.querySelector('.name')!.textContent, foe.node.hp.querySelectorAll('.lost').length]).toEqual([
    'translateX(0px)',
    '桃',
    1,
  ])
  expect([foe.matches('.turnedover'), fallen.matches('.dead'), fallen.style.transform]).toEqual([
    true,
    true,
    expect.stringContaining('rotate'),
  ])
  expect(Array.from(ui.sidebar.children, (line) => line.textContent)).toContain('曹操摸了一张牌')
  const [, entry] = ui.historybar.children as unknown as HistoryEntry[]
  expect([entry.cards, entry.added]).toEqual([[sha], [expect.stringContaining('受到了')]])
  ui.historybar.replaceChildren()
})

test('when a hidden page becomes visible, the card that is being used is on the table', () => {
  const [me, foe] = sit(['caocao', 'nanman'], ['guanyu'])
  const [nanman] = me.getCards()
  vi.advanceTimersToNextFrame()
  const frames: FrameRequestCallback[] = []
  vi.stubGlobal('requestAnimationFrame', (run: FrameRequestCallback) => frames.push(run))
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  const describeTable = (): string[] => {
    hidden.mockReturnValue(false)
    for (const run of frames.splice(0)) run(0)
    return ui.thrown.filter((card) => !card.classList.contains('removing')).map(({ name }) => name)
  }
  let lying: string[] = []
  foe.damage = (() => {
    ui.clear()
    lying = describeTable()
  }) as unknown as typeof foe.damage

  play(() => me.useCard(nanman, foe))
  expect(lying).toEqual(['nanman'])
})
