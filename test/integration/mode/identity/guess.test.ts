import { expect, test } from 'vitest'
import { seatRoles } from './table.ts'

/** `real` is the attitude to the true role of a seat, and `apparent` the attitude to the role that its actions suggest. */
test.each<[string, real: number, apparent: number, roles: string, [from: number, to: number], shown: number]>([
  ['a loyalist likes the lord', 10, 10, 'zhu zhong nei fan fan', [1, 0], 1],
  ['a rebel dislikes the lord', -8, -8, 'zhu zhong nei fan fan', [3, 0], 1],
  ['the lord is neutral to a hidden rebel', -4, 0, 'zhu zhong nei fan fan', [0, 3], 0],
  ['the lord dislikes a suspected rebel', -4, -2, 'zhu zhong nei fan fan', [0, 3], 0.5],
  ['the lord dislikes a loyalist who seems hostile', 6, -3, 'zhu zhong nei fan fan', [0, 1], -0.5],
  ['a rebel likes another rebel', 5, 2.5, 'zhu zhong nei fan fan', [3, 4], 0.5],
  ['the last renegade dislikes the lord', -10, -10, 'zhu nei', [1, 0], 1],
  ['the lord dislikes the last renegade', -10, -5, 'zhu nei', [0, 1], 0.5],
])('%s', (_name, real, apparent, roles, [from, to], shown) => {
  const seats = seatRoles(...roles.split(' '))
  seats[to].ai.shown = shown
  expect([get.realAttitude!(seats[from], seats[to]), get.rawAttitude!(seats[from], seats[to])]).toEqual([real, apparent])
})

test('the option `ai_strategy` sets the attitude of renegades', () => {
  const [lord, renegade, rebel] = seatRoles('zhu', 'nei', 'fan', 'fan', 'zhong')
  const { identity } = lib.config.mode_config
  const attitudes = [1, 2, 3, 4, 5, 6].map((strategy) => {
    identity.ai_strategy = `ai_strategy_${strategy}`
    return [lord, renegade, rebel].map((to) => get.realAttitude!(renegade, to))
  })
  identity.ai_strategy = 'ai_strategy_1'
  expect(attitudes).toEqual([
    [2, 10, 0],
    [1, 10, 1],
    [3, 10, -1],
    [0, 10, 0],
    [10, 10, 0],
    [-1, 10, 0],
  ])
})

test('a seat that both helps and harms the lord is exposed as a renegade', () => {
  const [lord, loyalist, renegade, rebel] = seatRoles('zhu', 'zhong', 'nei', 'fan', 'fan')
  const readMarks = (): string[] => [loyalist, renegade, rebel].map((seat) => seat.node.identity.innerText)
  for (const { node } of [loyalist, renegade, rebel]) node.identity.firstChild!.textContent = '猜'

  const [help, harm] = [{ name: 'wuzhong' }, { name: 'sha' }]
  loyalist.ai.shown = 0.1
  loyalist.logAi!([lord], help)
  expect(loyalist.ai.shown).toBeCloseTo(0.6)
  rebel.logAi!([lord], harm)
  renegade.logAi!([lord], help)
  expect([rebel.ai.shown, readMarks()]).toEqual([0.4, ['忠', '忠', '反']])

  renegade.logAi!([lord], harm)
  expect(readMarks()).toEqual(['忠', '内', '反'])
  renegade.logAi!([lord], help)
  expect([readMarks()[1], renegade.ai.identity_mark]).toEqual(['内', 'finished'])
})

test('players can mark a guess only on seats with a hidden role', () => {
  const [me, lord, rebel] = seatRoles('fan', 'zhu', 'fan')
  expect([me, lord].map((seat) => game.getIdentityList!(seat))).toEqual([undefined, undefined])
  const list = game.getIdentityList!(rebel)!
  expect(Object.values(list).join()).toBe('反,忠,内,猜')
  game.getIdentityList2!(list)
  expect(Object.values(list).join()).toBe('反贼,忠臣,内奸,未知')
})

test('the menu of guesses closes when the role of the seat is revealed', () => {
  const [, , rebel] = seatRoles('fan', 'zhu', 'fan')
  const countOpenMenus = (): number => ui.window.querySelectorAll('.guesses:not(.removing)').length
  lib.config.mark_identity_style = 'menu'
  rebel.node.identity.click()
  const before = countOpenMenus()
  rebel.showIdentity!()
  expect([before, countOpenMenus()]).toEqual([1, 0])
})
