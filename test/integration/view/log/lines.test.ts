import { expect, test, vi } from 'vitest'
import { play, sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

test.each([
  [
    'contains colours if `log_highlight` is on',
    true,
    '<span class="bluetext">曹操</span>发动了<span class="greentext">【刚烈】</span>，<span class="greentext">杀</span>3',
  ],
  ['contains no colours if `log_highlight` is off', false, '曹操发动了【刚烈】，杀3'],
])('a recorded log line %s', (_name, colours, markup) => {
  const [seat] = sit(['caocao'])
  lib.config.log_highlight = colours
  Object.assign(game, { getVideoName: () => ['', ''] })
  _status.videoInited = true
  game.log(seat, '发动了', '【刚烈】', '，', '#gsha', 3)

  expect(ui.sidebar.firstChild!.textContent).toBe('曹操发动了【刚烈】，杀3')
  expect(lib.video.at(-1)).toMatchObject({ type: 'log', content: markup })
})

test('a recording does not include the time while the game was paused', () => {
  const [seat] = sit(['caocao'])
  const content = Object.assign([1], { boss: true })
  lib.video.length = 0
  delete _status.lastVideoLog
  game.addVideo('early')
  _status.videoInited = true
  game.addVideo('init', null, content)
  content.push(2)
  vi.advanceTimersByTime(300)
  lib.status.dateDelaying = Date.now()
  vi.advanceTimersByTime(60000)
  game.addVideo('draw', seat, 2)
  const circular: any = { seat, card: ui.create.card().init(['spade', 7, 'sha']), run: () => {}, node: document.body }
  circular.self = circular
  game.addVideo('skill', seat, [circular])
  _status.video = true
  game.addVideo('replayed')

  expect(lib.video).toEqual([
    { type: 'init', player: null, content: Object.assign([1], { boss: true }), delay: 0 },
    { type: 'draw', player: '0', content: 2, delay: 300 },
    { type: 'skill', player: '0', content: [{ seat: '0', card: ['spade', 7, 'sha', undefined] }], delay: 0 },
  ])
})

test('the history bar shows successive nullifications in one entry', () => {
  const [cao, guan] = sit(['caocao', 'wuxie', 'sha'], ['guanyu', 'wuxie'])
  const [first, sha] = cao.getCards()
  const [second] = guan.getCards()
  lib.config.show_history = 'left'
  let use!: HistoryEntry
  startEvent(() => {
    use = game.logv(cao, [sha, [sha]], [cao])!
    game.log(cao, '使用了', sha, use)
    game.createEvent('effect', false).setContent([() => game.log(cao, '摸牌')])
  })
  expect([use.cards, use.targets, use.querySelector('.target')]).toEqual([[sha], [], null])
  expect(use.added).toEqual([expect.stringContaining('使用了'), expect.stringContaining('摸牌')])

  const chain = game.logv(cao, [first, [first]], [guan])!
  expect(game.logv(guan, [second, [second]], [cao])).toBeUndefined()
  expect([chain.players, chain.cards]).toEqual([
    [cao, guan],
    [first, second],
  ])
  const death = game.logv(guan, 'die', cao)!
  expect([death.dead, death.source, death.targets]).toEqual([true, cao, undefined])
  expect(game.logv(guan, 'die', guan)!.source).toBeUndefined()
  ui.historybar.replaceChildren()
})

test('equipping a card adds a history entry with its log line', () => {
  const [cao] = sit(['caocao', 'zhuge'])
  const [weapon] = cao.getCards()
  lib.config.show_history = 'left'
  play(() => cao.useCard(weapon, cao))
  const entry = ui.historybar.firstChild as unknown as HistoryEntry
  expect([entry.cards, entry.added]).toEqual([[weapon], [expect.stringContaining('装备了')]])
  ui.historybar.replaceChildren()
})

test('the effects of a skill on several seats are in the same history entry', () => {
  const [jia, ...others] = sit(['jiaxu'], ['caocao'], ['liubei'])
  lib.config.show_history = 'left'
  play(() => jia.useSkill('luanwu', others))
  const entry = ui.historybar.lastChild as unknown as HistoryEntry
  expect(entry.added).toEqual([expect.stringMatching('曹操.*失去'), expect.stringMatching('刘备.*失去')])
  ui.historybar.replaceChildren()
})
