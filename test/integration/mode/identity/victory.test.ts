import { expect, test } from 'vitest'
import { deal, play } from '../../../page.ts'
import { startGame, seatRoles } from './table.ts'

/** Marks these seats as dead and returns the result for the local player, or undefined if the game continues. */
const getResultWithout = (...dead: Player[]): unknown => {
  let result: unknown
  const { over } = game
  game.over = (won) => {
    result = won ?? null
  }
  for (const seat of dead) {
    seat.classList.add('dead')
    game.players.remove(seat)
    game.dead.push(seat)
  }
  game.checkResult!()
  game.over = over
  return result
}

test.each<[string, roles: string, dead: number[], result: unknown, online: string[]]>([
  ['the game continues when only the rebels are dead', 'zhu zhong nei fan fan', [3, 4], undefined, []],
  ['the lord wins when the rebels and the renegade are dead', 'zhu zhong nei fan fan', [2, 3, 4], true, ['zhu', 'zhong']],
  ['a dead loyalist wins with the lord', 'zhong zhu nei fan', [0, 2, 3], true, ['zhong', 'zhu']],
  ['a rebel wins when the lord dies', 'fan zhu zhong nei fan', [1], true, ['fan', 'fan']],
  ['a rebel loses when only the renegade is left', 'fan zhu zhong nei fan', [0, 1, 4, 2], false, ['nei']],
  ['a renegade wins when all others are dead', 'nei zhu fan', [1, 2], true, ['nei']],
  ['a renegade loses when the lord dies while another renegade is alive', 'nei zhu nei fan', [1, 3], false, ['fan']],
  ['a renegade wins when all others are dead, including another renegade', 'nei zhu nei fan', [1, 2, 3], true, ['nei']],
  ['a renegade loses when the lord dies while a loyalist is alive', 'nei zhu zhong', [1], false, []],
])('%s', (_name, roles, dead, result, online) => {
  const seats = seatRoles(...roles.split(' '))
  expect(getResultWithout(...dead.map((i) => seats[i]))).toBe(result)
  const winners = seats.filter((seat) => game.checkOnlineResult!(seat)).map((seat) => seat.identity)
  if (result !== undefined) expect(winners).toEqual(online)
})

/** The killer has four hand cards before the kill, and `handSize` cards after it. */
test.each<[string, killer: string, victim: string, handSize: number]>([
  ['a lord draws three cards for killing a rebel', 'zhu', 'fan', 7],
  ['a rebel draws three cards for killing a rebel', 'fan', 'fan', 7],
  ['a lord discards all cards for killing a loyalist', 'zhu', 'zhong', 0],
  ['a renegade draws nothing for killing a loyalist', 'nei', 'zhong', 4],
  ['a lord draws nothing for killing a renegade', 'zhu', 'nei', 4],
  ['a rebel draws three cards for killing the revealed loyalist', 'fan', 'mingzhong', 7],
  ['a lord discards all cards for killing the revealed loyalist', 'zhu', 'mingzhong', 0],
])('%s', (_name, killer, victim, handSize) => {
  const others = ['zhu', 'fan', 'nei', 'zhong'].filter((role) => role !== killer)
  const [source, target] = seatRoles(killer, victim, ...others, 'fan')
  ui.create.cards()
  deal(source, ...Array<PileRow>(4).fill(['spade', 7, 'sha']))
  play(() => target.die({ source }))
  expect(source.countCards('h')).toBe(handSize)
})

test('a lord gets an extra skill while there are at least three rebels', () => {
  const players = startGame({ enhance_zhu: true })
  const { enhance_zhu: skill } = game.zhu!.storage
  const rebels = players.filter((seat) => seat.identity === 'fan')
  const hadSkill = rebels.map((rebel) => {
    const hasSkill = game.zhu!.hasSkill(skill)
    game.players.remove(rebel)
    rebel.dieAfter!()
    return hasSkill
  })
  expect(hadSkill).toEqual([true, true, false, false])
})

test('wins are counted by role, and games without a result are not counted', () => {
  seatRoles('mingzhong', 'zhu', 'fan')
  game.saveConfig('gameRecord', {})
  for (const result of [true, false, undefined, true]) game.addRecord!(result)
  expect(lib.config.gameRecord.identity).toMatchObject({ data: { zhong: [2, 1] }, str: '忠臣：2胜 1负<br>' })
  expect(game.getVideoName!()[1]).toBe('八人身份 - 明忠')
})
