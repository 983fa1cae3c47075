import { expect, test } from 'vitest'
import { spreadAngles } from '../../../../src/mode/chess/board/cards.ts'
import { listLabels, play, press, proceed, runUntilAsked, findSelectable } from '../../../page.ts'
import { listOfferedCells, drawBoard, createBoard, pressCell } from './table.ts'

test.each([
  ['from an adjacent cell knocks the target back by one cell', ['aB..'], ['a.B.']],
  ['from two cells away knocks the target back by one cell', ['a.B.'], ['a..B']],
  ['from three cells away does not move the target', ['a..B.'], ['a..B.']],
  ['does not knock the target into an obstacle', ['aB#.'], ['aB#.']],
  ['does not knock the target off the board', ['..aB', '....'], ['..aB', '....']],
  ['can knock the target back diagonally', ['a..', '.B.', '...'], ['a..', '...', '..B']],
])('a hit %s', (_, before, after) => {
  const units = createBoard(before)
  play(() => units[1].damage(units[0]))
  expect(drawBoard(units)).toEqual(after)
})

test('a unit can move only to reachable cells', () => {
  const units = createBoard(['.#a..', '..#..', '....B'])
  runUntilAsked(() => units[0].phaseUse())
  press('移动')
  proceed()
  expect(listOfferedCells()).toEqual([3, 4, 8])
  press('取消')
  proceed()
  press('移动')
  proceed()
  pressCell(8)
  proceed()
  expect([drawBoard(units), listOfferedCells(), listLabels().includes('移动')]).toEqual([['.#...', '..#a.', '....B'], [], false])
})

test('a unit is not asked to attack an enemy that is out of reach', () => {
  const [unit, near, far] = createBoard(['a......B', '.......C'], ['', 'sha'])
  const isAskedToAttack = (foe: Player): boolean => {
    runUntilAsked(() => unit.chooseToUse({ name: 'sha' }, foe, -1))
    const isAsked = !!_status.imchoosing
    if (isAsked) press('取消')
    return isAsked
  }
  expect([near, far].map(isAskedToAttack)).toEqual([true, false])
})

test('when auto-play takes over a move, a unit with an attack card moves next to the enemy', () => {
  const units = createBoard(['a.B..'], ['', 'sha'])
  runUntilAsked(() => units[0].chooseToMove(3))
  ui.click.auto('forced')
  proceed()
  expect([drawBoard(units), listOfferedCells()]).toEqual([['.aB..'], []])
})

test('temporary roadblocks disappear after one round', () => {
  const units = createBoard(['.#...', '.a...', 'B....'])
  const [unit] = units
  play(() => unit.useCard({ name: 'chess_shezhang' }, unit))
  play(() => unit.useCard({ name: 'chess_chuzhang' }, unit))
  expect([drawBoard(units), unit.countCards('h')]).toEqual([['.#...', '+a.+.', 'B+...'], 1])
  for (const walls of [4, 1]) {
    play(() => void Object.assign(unit.phase(), { content: () => _status.event.finish() }))
    expect(game.obstacles.length).toBe(walls)
  }
})

test.each([
  ['can push an obstacle away', 1, ['a.#', '#..', '#.B']],
  ['removes an obstacle that it cannot push away', 3, ['a#.', '...', '#.B']],
])('a surrounded unit %s', (_name, cell, after) => {
  const units = createBoard(['a#.', '#..', '#.B'])
  runUntilAsked(() => units[0].phaseUse())
  press('除障')
  proceed()
  press('取消')
  proceed()
  press('除障')
  proceed()
  pressCell(cell)
  expect(drawBoard(units)).toEqual(after)
})

test('the styles of the board override the settings of the player, and extensions can override both', () => {
  const [unit] = createBoard(['a..B'])
  unit.classList.add('glow_phase')
  const sheet = lib.init.sheet('#chess > .player { cursor: help }')
  const showPlayerStyle = lib.configMenu.appearence.config.player_style.onsave as () => void
  lib.config.player_style = 'wood'
  showPlayerStyle()
  lib.init.cssstyles()
  const { boxShadow, cursor } = getComputedStyle(unit as unknown as Element)
  const cell = ui.create.playergrid(unit, 1, 0) as Element
  expect([boxShadow, cursor]).toEqual([expect.stringContaining('0px 0px 0px 4px'), 'help'])
  expect(getComputedStyle(cell).backgroundImage).toContain('radial-gradient')
  sheet.remove()
  lib.config.player_style = 'default'
  showPlayerStyle()
})

test('spreadAngles places cards evenly around the middle of a sector', () => {
  expect([spreadAngles([-90, 0], 1), spreadAngles([0, 180], 3), spreadAngles([-180, 180], 2)]).toEqual([[-45], [30, 90, 150], [-30, 30]])
})

test('thrown cards stay on the board until `ui.clear` is called', () => {
  const [unit] = createBoard(['a.B'], ['', 'sha', 'tao'])
  const countThrownCards = (): number => ui.chess.querySelectorAll('.thrown:not(.removing)').length
  play(() => {
    for (const card of unit.getCards('h')) unit.$throwordered(card.copy())
    expect(countThrownCards()).toBe(2)
    game.delay(3)
  })
  ui.clear()
  expect(countThrownCards()).toBe(0)
})

test.each([
  ['dubiaoxianjing', 'damages a unit and lets it draw two cards', 3, { hp: 2, cards: 3 }],
  ['dubiaoxianjing', 'ignores a unit with one hit point', 1, { hp: 1, cards: 1 }],
  ['jiqishi', 'heals a unit and discards its cards', 2, { hp: 3, cards: 0 }],
  ['wuyashenxiang', 'heals a unit and adds a delayed trick', 1, { hp: 2, judged: 1 }],
  ['shenpanxianjing', 'discards a card of the largest hand', 4, { cards: 0 }],
  ['shenmidiaoxiang', 'attracts a distant unit', 4, { cell: '1' }],
  ['shiyuansu', 'gives armour after two points of damage', 4, { hujia: 1 }],
])('the treasure "%s" %s', (kind, _effect, hp, after) => {
  const [unit] = createBoard(['a....B'], ['', 'shan'])
  lib.character['treasure_' + kind] = ['', '', 0, [kind]]
  game.addChessPlayer('treasure_' + kind, 'treasure', 0, kind === 'shenmidiaoxiang' ? 4 : 2)
  unit.hp = hp
  if (kind === 'shiyuansu') play(() => unit.damage(2, 'nosource'))
  else play(() => void Object.assign(unit.phase(), { content: () => _status.event.finish() }))
  const { hujia, dataset } = unit
  expect({ hp: unit.hp, hujia, cell: dataset.position, cards: unit.countCards('h'), judged: unit.countCards('j') }).toMatchObject(after)
})

test.each([
  ['a choice of targets offers only units within seven cells', 'aB......C', true, [1]],
  ['an optional choice of targets offers nothing if all units are too far away', 'a.......B', false, []],
  ['a forced choice of targets offers a distant unit if no unit is nearer', 'a.......B', true, [1]],
])('%s', (_name, row, forced, offered) => {
  const units = createBoard([row])
  runUntilAsked(() => units[0].chooseTarget(forced, lib.filter.notMe))
  expect(findSelectable(units).map((unit) => units.indexOf(unit))).toEqual(offered)
})

test('switching off the option "显示距离" hides the distances in the next choice', () => {
  const [unit, foe] = createBoard(['a..B'], ['', 'sha'])
  const isDistanceVisible = (): boolean => getComputedStyle(foe.node.action).opacity === '1'
  runUntilAsked(() => unit.phaseUse())
  expect([foe.node.action.textContent, isDistanceVisible()]).toEqual(['距离：3/3', true])
  game.saveConfig('show_distance', false, true)
  press(unit.getCards('h')[0])
  expect(isDistanceVisible()).toBe(false)
})
