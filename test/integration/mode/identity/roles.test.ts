import { expect, test } from 'vitest'
import { proceed } from '../../../page.ts'
import { startGame, describeRoles } from './table.ts'

const LINE_UPS: [seats: number, options: Record<string, unknown>, roles: string][] = [
  [2, {}, 'fan zhu'],
  [3, {}, 'fan nei zhu'],
  [4, {}, 'fan nei zhong zhu'],
  [5, {}, 'fan fan nei zhong zhu'],
  [6, {}, 'fan fan fan nei zhong zhu'],
  [7, {}, 'fan fan fan nei zhong zhong zhu'],
  [8, {}, 'fan fan fan fan nei zhong zhong zhu'],
  [2, { double_nei: true }, 'fan zhu'],
  [3, { double_nei: true }, 'nei nei zhu'],
  [4, { double_nei: true }, 'fan nei nei zhu'],
  [8, { double_nei: true }, 'fan fan fan nei nei zhong zhong zhu'],
  [5, { identity_mode: 'zhong' }, 'fan fan fan fan mingzhong nei zhong zhu'],
]

test.each(LINE_UPS)('%i seats with the options %j get the roles "%s"', (seats, options, roles) => {
  const players = startGame({ player_number: seats, ...options })
  expect(describeRoles(players)).toBe(roles)
  const revealed = players.filter((seat) => seat.identityShown)
  expect(revealed.map((seat) => seat.identity)).toEqual(
    seats === 2 ? players.map((seat) => seat.identity) : [options.identity_mode ? 'mingzhong' : 'zhu'],
  )
  expect(new Set(players.map((seat) => seat.name)).size).toBe(players.length)
})

test.each(LINE_UPS)('with %i seats and the options %j, choosing a role swaps it with another seat', (seats, options, roles) => {
  const [me] = startGame({ player_number: seats, change_identity: true, ...options }, false)
  for (const wish of [...new Set(roles.split(' ')), 'random']) {
    proceed()
    ui.dialog!.querySelector<HTMLElement>(`.roles [data-wish=${wish}]`)!.click()
    expect(describeRoles(game.players)).toBe(roles)
    if (wish !== 'random') expect(me.identity).toBe(wish)
  }
})

test.each<[bans: Record<string, string>, seats: number, roles: string[]]>([
  [{ ban_identity: 'zhu', ban_identity2: 'fan' }, 8, ['nei', 'zhong']],
  [{ ban_identity: 'zhu', ban_identity3: 'fan' }, 3, ['fan', 'nei']],
  [{ ban_identity: 'fan', ban_identity2: 'zhu' }, 2, ['zhu']],
])('with the options %j and %i seats, the local player gets one of the roles %j', (bans, seats, roles) => {
  const dealt = Array.from({ length: 40 }, () => {
    const [me, ...others] = startGame({ player_number: seats, ...bans })
    expect(describeRoles([me, ...others])).toBe(LINE_UPS.find(([count]) => count === seats)![2])
    return me.identity
  })
  expect([...new Set(dealt)].sort()).toEqual(roles)
})

test('a game with eight seats has three special roles, and the lord gets the skills of these roles', () => {
  const players = startGame({ special_identity: true })
  const special = players.flatMap((seat) => (seat.special_identity ? [`${seat.identity} ${seat.special_identity}`] : []))
  expect(special.sort()).toEqual(['fan identity_zeishou', 'zhong identity_dajiang', 'zhong identity_junshi'])
  expect(game.zhu!.skills).toEqual(expect.arrayContaining(['identity_junshi', 'identity_dajiang', 'identity_zeishou']))

  const general = players.find((seat) => seat.special_identity === 'identity_dajiang')!
  const limit = game.zhu!.getHandcardLimit()
  general.dieAfter!()
  expect(game.zhu!.getHandcardLimit()).toBe(limit - 1)
})

test('bans are ignored if they leave too few characters', () => {
  lib.config.banned = Object.keys(lib.character)
  const players = startGame({ double_character: true })
  lib.config.banned = []
  expect(players.every((seat) => seat.name && seat.name2)).toBe(true)
})

test('games with a revealed loyalist use different cards', () => {
  const listCardNames = (options: object): Set<string> => {
    startGame({ identity_mode: 'zhong', ...options })
    return new Set(lib.card.list.map(([, , name]) => name))
  }
  const [common, other] = [listCardNames({ zhong_card: false }), listCardNames({})]
  expect([common.has('wuxie'), other.has('wuxie'), other.has('jinchan'), common.size > other.size]).toEqual([true, false, true, true])
})
