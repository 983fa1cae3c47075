import { expect, test, vi } from 'vitest'
import { sit, stack } from '../../../page.ts'

const listDialogLines = (): string[] => Array.from(ui.dialog!.content.children, ({ textContent }) => textContent!).filter(Boolean)

test.each([
  ['game.over(true)', '战斗胜利', true, 'win', true],
  ['game.over(false)', '战斗失败', false, 'lose', false],
  ['game.over()', '战斗结束', undefined, 'tie', null],
  ['game.over("平局")', '平局', '平局', 'tie', null],
  ['game.over("战斗胜利")', '战斗胜利', '战斗胜利', 'tie', null],
])('%s shows the title %s', (_name, title, result, sound, kept) => {
  sit(['caocao'], ['guanyu', 'sha'])
  stack(['spade', 7, 'shan'])
  const [record, play, run] = [vi.fn(), vi.fn(), vi.fn()]
  Object.assign(game, { addRecord: record, playAudio: play })
  lib.onover.push(run)
  game.over(result)
  game.over(!result)

  expect(listDialogLines()[0]).toBe(title)
  expect([play.mock.calls, run.mock.calls, record.mock.calls]).toEqual([[['effect', sound]], [[kept]], [[kept]]])
  expect(ui.controls.map(({ textContent }) => textContent)).toContain('重新开始')
})

test('pressing the screen at the moment when a game ends does not start another game', () => {
  sit(['caocao'], ['guanyu'])
  game.reload = vi.fn()
  game.over(true)
  const pressRestart = (): void => (ui.restart!.firstChild as HTMLElement).click()
  pressRestart()
  vi.advanceTimersByTime(1000)
  expect(game.reload).not.toHaveBeenCalled()
  pressRestart()
  expect(game.reload).toHaveBeenCalledOnce()
})

test('再战 keeps the characters with which the player has started, even if a skill has replaced one', () => {
  const [player] = sit(['caocao'], ['guanyu'])
  player.init('zhaoyun', 'zhangfei')
  player.reinit('zhangfei', 'liubei')
  player.reinit('liubei', 'sunquan')
  game.reload = vi.fn()
  game.reloadCurrent()
  localStorage.removeItem(lib.configprefix + 'directstart')
  expect(lib.config.continue_name).toEqual(['zhaoyun', 'zhangfei'])
})

test('the result shows the statistics of all characters, and the hands of the other living players', () => {
  const [cao, guan, zhang] = sit(['caocao', 'tao'], ['guanyu', 'sha', 'shan'], ['zhangfei'])
  cao.stat.push(
    { card: { sha: 2, tao: 1 }, skill: {}, damage: 3, kill: 1 },
    { card: { sha: 1 }, skill: {}, damage: 1, damaged: 2, gain: 5 },
  )
  game.players.remove(zhang)
  game.dead.push(zhang)
  game.additionaldead = [{ name: 'liubei', stat: [{ card: {}, skill: {}, gain: 7 }] }]
  game.over(true)

  const cells = [...ui.dialog!.querySelectorAll('tr')].map((row) => Array.from(row.cells, ({ textContent }) => textContent).join(' '))
  expect(cells).toEqual([' 伤害 受伤 摸牌 出牌 杀敌', '曹操 4 2 5 4 1', '关羽 0 0 0 0 0', '张飞 0 0 0 0 0', '刘备 0 0 7 0 0'])
  // The dialog does not repeat the local player's hand, which is visible on the table.
  expect(ui.dialog!.buttons.map(({ link }) => link.name)).toEqual(guan.getCards().map(({ name }) => name))
})

test('the last record of a replay contains the hands of the other players', () => {
  sit(['caocao'], ['guanyu', 'tao'])
  _status.videoInited = true
  game.over(true)
  const { content } = lib.video.find(({ type }) => type === 'over') as ReplayRecord
  expect(content).toContain('data-card-name="tao"')
})

test.each([
  ['defeating four players as the lord', true, {}, '获得33金', [33]],
  ['a won bet', true, { betWin: true }, '获得43金（下注赢得10金）', [20, 43]],
  ['a victory with a doubled reward', true, { coinCoeff: 2 }, '获得65金', [65]],
  ['a defeat', false, { coin: 5, betWin: true }, '获得15金', [15]],
])('the result shows how many coins the player gets for %s', (_name, won, status, line, changes) => {
  sit(['caocao'], ['guanyu'], ['zhangfei'], ['liubei'], ['sunquan'])
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  lib.config.mode_config.identity.enhance_zhu = false
  const change = vi.fn()
  Object.assign(game, { changeCoin: change })
  Object.assign(_status, { coin: 0, ...status })
  game.over(won)

  expect(listDialogLines()[1]).toBe(line)
  expect(change.mock.calls.flat()).toEqual(changes)
})

test.each([
  ['a victory with few good moves gives 15 points', true, 3.4, 960, '获得 15 积分', 1015],
  ['a victory gives at most 40 points', true, 90, 960, '获得 40 积分', 1040],
  ['a defeat costs few points if the player has few', false, 8, 760, '失去 7 积分', 793],
  ['a defeat costs many points if the player has many', false, 8, 2600, '失去 45 积分', 2595],
  ['a defeat with many bad moves costs 35 points', false, -90, 2000, '失去 35 积分', 2005],
])('ladder: %s', (_name, won, played, current, line, after) => {
  sit(['caocao'], ['guanyu'])
  vi.spyOn(get, 'rank').mockReturnValue(9)
  lib.config.mode = 'versus'
  game.save('ladder', { current, top: 1000 })
  Object.assign(_status, { ladder: true, ladder_mmr: played, ladder_tmp: true })
  game.over(won)

  expect(listDialogLines()[1]).toBe(line)
  expect(lib.storage.ladder).toEqual({ current: after, top: Math.max(1000, after) })
})

test('after a game, a guest sees their own result and the hands of all living players', () => {
  sit(['caocao'], ['guanyu', 'sha'])
  game.over(true)
  const markup = ui.dialog!.content.innerHTML
  sit(['caocao', 'tao'], ['guanyu', 'sha'])
  Object.assign(game, { online: true })
  game.over(markup, false)

  expect(listDialogLines()[0]).toBe('战斗失败')
  expect(ui.dialog!.buttons.map(({ link }) => link.name)).toEqual(['tao', 'sha'])
  expect(ui.exit!.textContent).toBe('退出房间')
  ui.exit!.close()
  delete ui.exit
})
