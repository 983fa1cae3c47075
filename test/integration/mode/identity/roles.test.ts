import { expect, test } from 'vitest'
import { proceed } from '../../../page.ts'
import { startGame, describeRoles } from './table.ts'

const LINE_UPS: [name: string, roles: string, seats: number, options: Record<string, unknown>][] = [
  ['2 seats', 'fan zhu', 2, {}],
  ['3 seats', 'fan nei zhu', 3, {}],
  ['4 seats', 'fan nei zhong zhu', 4, {}],
  ['5 seats', 'fan fan nei zhong zhu', 5, {}],
  ['6 seats', 'fan fan fan nei zhong zhu', 6, {}],
  ['7 seats', 'fan fan fan nei zhong zhong zhu', 7, {}],
  ['8 seats', 'fan fan fan fan nei zhong zhong zhu', 8, {}],
  ['2 seats and the option `double_nei`', 'fan zhu', 2, { double_nei: true }],
  ['3 seats and the option `double_nei`', 'nei nei zhu', 3, { double_nei: true }],
  ['4 seats and the option `double_nei`', 'fan nei nei zhu', 4, { double_nei: true }],
  ['8 seats and the option `double_nei`', 'fan fan fan nei nei zhong zhong zhu', 8, { double_nei: true }],
  ['a revealed loyalist', 'fan fan fan fan mingzhong nei zhong zhu', 5, { identity_mode: 'zhong' }],
]

test.each(LINE_UPS)('with %s, the game deals the roles "%s"', (_name, roles, seats, options) => {
  const players = startGame({ player_number: seats, ...options })
  expect(describeRoles(players)).toBe(roles)
  const revealed = players.filter((seat) => seat.identityShown)
  expect(revealed.map((seat) => seat.identity)).toEqual(
    seats === 2 ? players.map((seat) => seat.identity) : [options.identity_mode ? 'mingzhong' : 'zhu'],
  )
  expect(new Set(players.map((seat) => seat.name)).size).toBe(players.length)
})

test.each(LINE_UPS)('with %s, the local player can choose any role', (_name, roles, seats, options) => {
  const [me] = startGame({ player_number: seats, change_identity: true, ...options }, false)
  for (const wish of [...new Set(roles.split(' ')), 'random']) {
    proceed()
    ui.dialog!.querySelector<HTMLElement>(`.roles [data-wish=${wish}]`)!.click()
    expect(describeRoles(game.players)).toBe(roles)
    if (wish !== 'random') expect(me.identity).toBe(wish)
  }
})

test.each<[name: string, bans: Record<string, string>, seats: number, roles: string[]]>([
  ['the local player never gets a banned role', { ban_identity: 'zhu', ban_identity2: 'fan' }, 8, ['nei', 'zhong']],
  ['the third banned role is ignored if no second role is banned', { ban_identity: 'zhu', ban_identity3: 'fan' }, 3, ['fan', 'nei']],
  ['the local player can get the last banned role if all roles are banned', { ban_identity: 'fan', ban_identity2: 'zhu' }, 2, ['zhu']],
])('%s', (_name, bans, seats, roles) => {
  const dealt = Array.from({ length: 40 }, () => {
    const [me, ...others] = startGame({ player_number: seats, ...bans })
    expect(describeRoles([me, ...others])).toBe(LINE_UPS.find(([, , count]) => count === seats)![1])
    return me.identity
  })
  expect([...new Set(dealt)].sort()).toEqual(roles)
})

test('each special role gives the lord a skill', () => {
  const players = startGame({ special_identity: true })
  const special = players.flatMap((seat) => (seat.special_identity ? [`${seat.identity} ${seat.special_identity}`] : []))
  expect(special.sort()).toEqual(['fan identity_zeishou', 'zhong identity_dajiang', 'zhong identity_junshi'])
  expect(game.zhu!.skills).toEqual(expect.arrayContaining(['identity_junshi', 'identity_dajiang', 'identity_zeishou']))

  const general = players.find((seat) => seat.special_identity === 'identity_dajiang')!
  const limit = game.zhu!.getHandcardLimit()
  general.dieAfter!()
  expect(game.zhu!.getHandcardLimit()).toBe(limit - 1)
})

test('banned characters are offered if too few others are left', () => {
  lib.config.banned = Object.keys(lib.character)
  const players = startGame({ double_character: true })
  lib.config.banned = []
  expect(players.every((seat) => seat.name && seat.name2)).toBe(true)
})

test('the option `zhong_card` replaces 无懈可击 and some other cards', () => {
  const listCardNames = (options: object): Set<string> => {
    startGame({ identity_mode: 'zhong', ...options })
    return new Set(lib.card.list.map(([, , name]) => name))
  }
  const [common, other] = [listCardNames({ zhong_card: false }), listCardNames({})]
  expect([common.has('wuxie'), other.has('wuxie'), other.has('jinchan'), common.size > other.size]).toEqual([true, false, true, true])
})
