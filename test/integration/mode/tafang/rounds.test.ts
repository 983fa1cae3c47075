import { expect, test, vi } from 'vitest'
import { isWall } from '../../../../src/mode/tafang/maps.ts'
import { placeMech, moveUnitsDown, runMech } from '../../../../src/mode/tafang/rounds.ts'
import { getCost } from '../../../../src/mode/tafang/shop.ts'
import { beginGame } from '../../../game.ts'
import { play, press, proceed } from '../../../page.ts'
import { clearTable } from '../../../table.ts'
import { drawBoard, createBoard, pressCell } from '../chess/table.ts'

test('the three maps have 40, 58 and 76 walls', () => {
  const { map } = (lib as unknown as { tafang: { map: Record<string, BattleMap> } }).tafang
  const walls = Object.values(map).map((each) => {
    const [width, height] = each.size
    return Array.from({ length: width * height }).filter((_, cell) => isWall(each, [cell % width, Math.floor(cell / width)])).length
  })
  expect(walls).toEqual([40, 58, 76])
})

test('bought units are placed on the pressed cells', () => {
  clearTable()
  Object.assign(_status, { auto: false, over: false })
  lib.config.mode_config.tafang.tafang_difficulty = '1'
  beginGame()
  const [mech, recruit] = [0, 6].map((i) => ui.dialog!.buttons[i])
  for (const item of [recruit, '布防', mech, '完成']) press(item)
  pressCell(0)
  pressCell(13)
  proceed()
  expect([lib.posmap[0], lib.posmap[13]].map((piece) => (piece as Player).name)).toEqual([mech.link, recruit.link])
  const carry = Math.floor((10 - 2 - getCost(recruit.link)) / 2)
  expect([game.me.name, _status.enemies.length, ui.turnCount.textContent, ui.dialog!.querySelector('.caption')!.textContent]).toEqual([
    recruit.link,
    1,
    '回合二',
    `剩余行动点：${10 + carry - 1}`,
  ])
})

test('"可选武将不足" appears if there are too few characters for the first round', () => {
  clearTable()
  Object.assign(_status, { auto: false, over: false })
  lib.config.banned = Object.keys(lib.character).slice(5)
  beginGame()
  expect([ui.dialog!.textContent.slice(0, 6), _status.over]).toEqual(['可选武将不足', false])
})

test('auto-play is not offered while a recruit has to be placed', () => {
  clearTable()
  Object.assign(_status, { auto: false, over: false })
  lib.config.mode_config.tafang.tafang_difficulty = '1'
  get.rank = () => 1
  beginGame()
  const [first, second] = ui.dialog!.buttons.slice(6)
  for (const item of [first, second, '完成']) press(item)
  pressCell(13)
  proceed()
  expect([_status.friends.length, ui.auto.classList.contains('hidden')]).toEqual([1, true])
})

test('a unit in the top row moves down and pushes the units below it, unless an obstacle blocks them', () => {
  const units = createBoard(['aC.', 'BD.', '.#E'])
  moveUnitsDown()
  expect(drawBoard(units)).toEqual(['.C.', 'aD.', 'B#E'])
})

test('a defender who reaches an exit is removed, and an enemy who reaches it wins', () => {
  const [first, second, foe] = createBoard(['baC', '...'], ['', 'sha'])
  _status.tafangend = ['3', '4', '5']
  game.over = vi.fn()
  play(() => first.moveDown())
  expect([game.me === second, game.players.length, lib.posmap[4]]).toEqual([true, 2, undefined])
  play(() => second.moveDown())
  expect([game.me.name, game.me.side]).toEqual([undefined, false])
  play(() => foe.chooseToMove(1))
  expect(game.over).toHaveBeenCalledExactlyOnceWith(false)
})

// The mech stands on the `#`. Each unit starts with 3 hit points and 2 hand cards, written as '3,2'.
test.each([
  ['guangmingquan', 'heals allies', '#ab.C', '4,2 4,2 3,2'],
  ['nengliangqiu', 'gives cards to allies', '#a.bc', '3,4 3,3 3,2'],
  ['weixingxianjing', 'turns an enemy face down', '#aBC.', '3,2 3,2,down 3,2'],
  ['mutong', 'damages an enemy', '#a.BC', '3,2 2,2 3,2'],
  ['gongchengche', 'damages an enemy and discards its card', '#aBC.', '3,2 2,1 3,2'],
  ['jiguanren', 'discards cards of enemies', '#a.BC', '3,2 3,[01] 3,2'],
])('the mech "%s" %s', (kind, _effect, row, after) => {
  const units = createBoard([row], ...Array.from({ length: 3 }, () => ['', 'sha', 'sha']))
  for (const unit of units) unit.hp = 3
  play(() => runMech(placeMech('tafang_mech_' + kind, 0)))
  const states = units.map((unit) => [unit.hp, unit.countCards('h'), ...(unit.isTurnedOver() ? ['down'] : [])].join())
  expect(states.join(' ')).toMatch(new RegExp(`^${after}$`))
})

test('a mech turns into an obstacle after three rounds, even if it never had a target', () => {
  const units = createBoard(['#a'])
  const mech = placeMech('tafang_mech_mutong', 0)
  for (const row of ['?a', '?a', '#a']) {
    play(() => runMech(mech))
    expect(drawBoard(units)).toEqual([row])
  }
})

test('loadMap returns the map that the player selects', () => {
  createBoard(['a'])
  lib.storage.newmap = ['basic_large']
  let chosen: unknown
  game.createEvent('test', false).setContent([() => game.loadMap(), ({ result }) => void (chosen = result)])
  game.loop()
  ui.window.querySelector<HTMLElement>('.scene.glow3')!.click()
  ui.window.querySelector<HTMLElement>('.flipped .menubutton')!.click()
  vi.advanceTimersByTime(1000)
  expect([chosen, lib.storage.newmap]).toEqual(['basic_large', []])
})

test('switching to auto-play in the shop buys nothing and closes the shop', () => {
  clearTable()
  Object.assign(_status, { auto: false, over: false })
  beginGame()
  press(ui.dialog!.buttons[0])
  ui.click.auto('forced')
  expect([ui.dialogs.length, ui.controls.length]).toEqual([0, 0])
})

test('on a phone, the round button opens the menu if swiping up, left and right do not', () => {
  clearTable()
  Object.assign(lib.config, { phonelayout: true, touchscreen: true, show_round_menu: false, round_menu_func: 'pause' })
  Object.assign(lib.config, { swipe_up: 'off', swipe_left: 'off', swipe_right: 'off' })
  ui.roundmenu.classList.add('nodisplay')
  beginGame()
  expect([getComputedStyle(ui.roundmenu).display, lib.config.round_menu_func]).toEqual(['block', 'system'])
  ui.roundmenu.removeAttribute('style')
  ui.roundmenu.classList.remove('nodisplay')
})
