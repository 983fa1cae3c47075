import { expect, test, vi } from 'vitest'
import { play, runUntilAsked } from '../../../page.ts'
import { equip, seatPlayers, listSides } from './table.ts'

const WEI_PAIR = 'caocao xuzhu'
const SHU_PAIR = 'guanyu zhangfei'
const WU_PAIR = 'ganning lvmeng'
const RULER_PAIR = 'jun_liubei zhaoyun'

const watchResult = () => vi.spyOn(game, 'over').mockImplementation(() => void (_status.over = true))

test('extra members of a large kingdom are careerists until their ruler is revealed', () => {
  const seats = seatPlayers('!' + SHU_PAIR, '!' + SHU_PAIR, '!' + SHU_PAIR, RULER_PAIR, '!' + WEI_PAIR)
  const [, , , ruler, killer] = seats
  expect(listSides(seats)).toBe('shu shu ye unknown wei')
  play(() => ruler.showCharacter!(0))
  expect([listSides(seats), ruler.node.identity.textContent]).toEqual(['shu shu shu shu wei', '君'])
  play(() => ruler.die({ source: killer }))
  expect([listSides(seats), killer.countCards('h')]).toEqual(['ye ye ye shu wei', 1])
})

test('a ruler who becomes a careerist has no followers', () => {
  const [, ruler, other] = seatPlayers('!' + SHU_PAIR, 'jun_liubei !zhaoyun', '!' + SHU_PAIR)
  play(() => ruler.showCharacter!(0))
  expect([ruler.identity, get.zhu(other, 'shouyue')]).toEqual(['ye', null])
})

test.each([
  ['ends when only allies are left', [SHU_PAIR, SHU_PAIR, SHU_PAIR, '!' + SHU_PAIR, WEI_PAIR, WEI_PAIR, WU_PAIR, WU_PAIR], 4, true],
  [
    'continues if a hidden seat could become a careerist',
    [SHU_PAIR, SHU_PAIR, SHU_PAIR, '!' + SHU_PAIR, SHU_PAIR, WEI_PAIR, WU_PAIR, WU_PAIR],
    4,
    false,
  ],
  [
    'ends when only a ruler and his allies are left',
    [SHU_PAIR, SHU_PAIR, SHU_PAIR, '!' + RULER_PAIR, SHU_PAIR, WEI_PAIR, WU_PAIR, WU_PAIR],
    5,
    true,
  ],
  [
    'continues if the last two seats were allies, but their ruler is dead',
    [SHU_PAIR, SHU_PAIR, '!' + RULER_PAIR, WEI_PAIR, WU_PAIR, WU_PAIR],
    2,
    false,
  ],
  ['ends when only one seat is left, even if that seat is hidden', [SHU_PAIR, SHU_PAIR, SHU_PAIR], 1, true],
])('the game %s', (_name, pairs, living, ends) => {
  const seats = seatPlayers(...pairs)
  const over = watchResult()
  for (const dead of seats.slice(living)) play(() => dead.die())
  expect(over.mock.calls).toEqual(ends ? [[true]] : [])
})

test('revealing a ruler ends the game if all seats are allies', () => {
  const [, , ruler] = seatPlayers('!' + SHU_PAIR, '!' + SHU_PAIR, RULER_PAIR)
  const over = watchResult()
  play(() => ruler.showCharacter!(0))
  expect(over.mock.calls).toEqual([[true]])
})

test('the first seat to reveal a character gets a reward, but not again for a second reveal', () => {
  const [first, second] = seatPlayers(WEI_PAIR, SHU_PAIR, WU_PAIR)
  _status.initshown = first._mingzhied = false
  play(() => first.showCharacter!(2))
  play(() => first.hideCharacter(0))
  expect([first.name, first.hasSkill('jianxiong')]).toEqual(['gz_xuzhu', false])
  play(() => [first, second].forEach((each) => each.showCharacter!(0)))
  expect([first.countCards('h'), second.countCards('h'), first.hasSkill('jianxiong')]).toEqual([4, 0, true])
})

test.each([
  ['hidden', (player: Player) => player.hideCharacter(1)],
  ['removed', (player: Player) => player.removeCharacter!(1)],
  ['changed', (player: Player) => player.changeVice()],
])('a seat keeps a skill shared by its two characters when one of them is %s', (_name, act) => {
  const [player] = seatPlayers('!machao !madai', WEI_PAIR, WU_PAIR)
  _status.characterlist = ['gz_ganning', 'gz_guanyu']
  play(() => act(player))
  expect([player.hasSkill('mashu'), player.hasSkill('gzqianxi')]).toEqual([true, false])
})

test('some skills work only for the main character, and others only for the vice character', () => {
  const [main, vice] = seatPlayers('!dengai caocao', 'guojia !dengai', 'zhugeliang !jiangwei')
  const third = game.players[2]
  const describeState = (player: Player, ...skills: string[]) => [
    player.maxHp,
    player.singleHp,
    ...skills.map((skill) => player.hasSkill(skill)),
  ]
  expect(describeState(main, 'gzjixi', 'ziliang')).toEqual([3, true, true, false])
  expect(describeState(vice, 'gzjixi', 'ziliang')).toEqual([3, true, false, true])
  expect(describeState(third, 'tianfu', 'yizhi')).toEqual([3, false, false, true])
})

test('the largest kingdom is the major one, unless a seat of another kingdom has the jade seal', () => {
  const seats = seatPlayers('!' + WEI_PAIR, '!' + SHU_PAIR, '!' + WEI_PAIR, '!' + WEI_PAIR, WU_PAIR, '!' + WU_PAIR)
  const seatsWhere = (test: (player: Player) => unknown): string => seats.flatMap((player, i) => (test(player) ? i : [])).join('')
  expect([seatsWhere((p) => p.isMajor!()), seatsWhere((p) => p.isMinor!()), seatsWhere((p) => p.isNotMajor!())]).toEqual([
    '023',
    '15',
    '145',
  ])
  expect([seatsWhere((p) => p.inline!()), seatsWhere((p) => p.sieged!()), seatsWhere((p) => p.siege!(seats[1]))]).toEqual(['23', '1', '02'])
  expect([seats[4].sameIdentityAs!(seats[5]), seats[5].sameIdentityAs!(seats[4])]).toEqual([true, false])
  equip(seats[1], 'yuxi')
  expect(seatsWhere((p) => p.isMajor!())).toBe('1')
})

test('阵法召唤 reveals allied neighbours until it reaches a seat of another kingdom', () => {
  const seats = seatPlayers('!caohong caocao', WEI_PAIR, WEI_PAIR, SHU_PAIR, WEI_PAIR, WU_PAIR, WU_PAIR, WU_PAIR)
  Math.random = () => 0
  play(() => seats[0].useSkill('_zhenfazhaohuan'))
  expect(listSides(seats)).toBe('wei wei wei unknown unknown unknown unknown unknown')
})

test('players can read the rules of their own skills while the character is hidden', () => {
  const [own, foe] = seatPlayers('caopi xuzhu', '!' + SHU_PAIR)
  runUntilAsked(() => own.damage(foe))
  expect(ui.dialog!.textContent).toContain(lib.translate.fangzhu_info)
})

test('the history bar does not reveal hidden characters', () => {
  const [own, other] = seatPlayers(WEI_PAIR + ' sha', SHU_PAIR)
  lib.config.show_history = 'left'
  Object.assign(own, { name: 'unknown0' })
  Object.assign(other, { name: 'unknown1' })
  const [sha] = own.getCards()
  game.logv(own, [sha, [sha]], [other])
  vi.advanceTimersToNextFrame()
  expect(ui.historybar.querySelector('.target')!.textContent).toBe('二')
  ui.historybar.replaceChildren()
})
