import { expect, test, vi } from 'vitest'
import { beginGame, takePageSnapshot } from '../../../game.ts'
import { loadingScripts } from '../../../harness.ts'
import { run } from '../../../page.ts'
import { pressStart, createTestScene, createSeatEntry } from './scenes.ts'

const restorePage = takePageSnapshot()

/** Starts a brawl from the launcher and runs it until the local player is asked or the first turn begins. */
const startBrawl = async (currentBrawl: string, saved = {}, auto = true): Promise<void> => {
  restorePage()
  lib.storage = { currentBrawl, ...saved }
  _status.auto = auto
  lib.onphase.push(() => {
    if (!game.phaseNumber) game.pause()
  })
  beginGame()
  pressStart()
  await Promise.all(loadingScripts)
  vi.advanceTimersByTime(10_000)
}
const startScene = (test: Scene, auto?: boolean): Promise<void> => startBrawl('scene_test', { scene: { test } }, auto)
const listNames = (cards: ArrayLike<unknown>): string[] => Array.from(cards as Card[], ({ name, nature }) => (nature ?? '') + name)

test('a scene sets the characters, their hit points and cards, and the draw pile', async () => {
  await startScene(
    createTestScene(
      [
        createSeatEntry('fan', 'zhangfei', { position: 5, hp: 6, linked: true, handcards: [['tao', 'club', '3']] }),
        createSeatEntry('zhong', 'guanyu', { position: 2, maxHp: 2, name2: 'random', equips: [['bagua', 'random', 'random']] }),
        createSeatEntry('fan', 'gone', { position: 3, playercontrol: true, judges: [['gone', 'random', 'random']] }),
      ],
      { replacepile: true, cardPileTop: [['huosha', 'heart', '1']], cardPileBottom: [['shan', 'heart', '1']] },
    ),
  )
  const [me, zhangfei, guanyu] = game.players
  expect([lib.character[me.name], game.zhu, _status.firstAct]).toEqual([expect.any(Array), undefined, guanyu])
  expect([zhangfei.hp, zhangfei.maxHp, zhangfei.isLinked(), listNames(zhangfei.getCards('h'))]).toEqual([6, 6, true, ['tao']])
  expect([guanyu.name, guanyu.name2 === 'guanyu', guanyu.hp, guanyu.hasSkill('wusheng')]).toEqual(['guanyu', false, 2, true])
  expect(listNames(ui.cardPile.children)).toEqual(['firesha', 'shan'])
})

test('in a scene, the local player chooses only the characters that the scene leaves open', async () => {
  const foe = createSeatEntry('fan', 'zhangfei')
  await startScene(createTestScene([createSeatEntry('zhu', 'guanyu', { playercontrol: true }), foe]), false)
  expect([_status.gameStarted, game.me.name]).toEqual([true, 'guanyu'])

  await startScene(createTestScene([createSeatEntry('zhu', 'guanyu', { playercontrol: true, name2: 'random' }), foe]), false)
  const [button] = ui.dialog!.buttons
  expect(ui.dialog!.textContent).toContain('选择副将')
  _status.clicked = false
  ui.click.button.call(button)
  vi.advanceTimersByTime(1000)
  expect([game.me.name, game.me.name2]).toEqual(['guanyu', button.link])
})

test('a scene ends after its last turn', async () => {
  await startScene(createTestScene([createSeatEntry('zhu', 'guanyu'), createSeatEntry('fan', 'zhangfei')], { turns: [2, 'tie'] }))
  game.resume()
  run()
  expect([game.phaseNumber, ui.dialog!.textContent.slice(0, 2)]).toEqual([2, '平局'])
})

test('in 同将模式, all seats play the same character, and the lord has one more hit point', async () => {
  await startBrawl('tongjiangmoshi')
  const [, , hp] = lib.character[game.me.name]
  expect(game.players.map((seat) => [seat.name, seat.maxHp])).toEqual(
    game.players.map((seat) => [game.me.name, hp + Number(seat === game.zhu)]),
  )
})

test('in 铜雀夺袍, every seat gets a different character', async () => {
  const saveConfig = vi.spyOn(game, 'saveConfig')
  await startBrawl('tongqueduopao')
  expect([new Set(game.players.map(({ name }) => name)).size, game.zhu!.name]).toEqual([8, 're_caocao'])
  expect(listNames(game.me.getCards('e'))).toEqual(['qilin', 'zhuahuang'])
  expect(saveConfig.mock.calls.map(([key]) => key)).not.toContain('player_number')
})

test('in 同姓之争, all characters of a side share a surname', async () => {
  await startBrawl('tongxingzhizheng')
  const sidesAndSurnames = game.players.map(({ name, side }) => side + get.translation(name).replace(/^[界新大a-z]+/i, '')[0])
  expect(new Set(sidesAndSurnames).size).toBe(2)
})

test('战神 goes to the seat that damages or kills its holder', async () => {
  await startBrawl('weiwoduzun')
  game.over = () => {}
  const listHolders = (): Player[] => game.players.filter((seat) => seat.hasSkill('weiwoduzun'))
  const [lord, first, second] = game.players.slice().sortBySeat(game.zhu)
  const found = [listHolders()]
  for (const [victim, amount, source] of [
    [lord, 1, first],
    [first, 99, second],
    [second, 99, second],
  ] as const) {
    game.createEvent('test', false).setContent([() => void victim.damage(amount, source), () => game.pause(), () => {}])
    game.resume()
    vi.advanceTimersByTime(60_000)
    found.push(listHolders())
  }
  expect(found).toEqual([[lord], [first], [second], [lord]])
})

test('战神 stays when its holder kills 蔡文姬 and loses all skills', async () => {
  await startBrawl('weiwoduzun')
  const lord = game.zhu!
  lord.next.init('caiwenji')
  game.createEvent('test', false).setContent([() => void lord.next.damage(99, lord), () => game.pause()])
  game.resume()
  vi.advanceTimersByTime(60_000)
  expect(lord.skills).toEqual(['weiwoduzun'])
})

test('in 导师月英, no characters with 集智 are offered', async () => {
  await startBrawl('daozhiyueying')
  const idsWithJizhi = Object.keys(lib.character).filter((id) => lib.character[id][3].some((skill) => lib.translate[skill] === '集智'))
  expect(idsWithJizhi).toEqual([])
})
