/** After the picks, places both teams at the table, and sets the leaders and reserves. */
import { formSides, setUpTable, type LineUp, takeLastLineUp } from '../command.ts'
import { setReserves } from '../reserves.ts'
import { listSeatsFrom, strengthenLeader } from '../sides.ts'
import { pickTeams } from './picks.ts'
import { losesWithLeader, getRule } from './rules.ts'

/** Returns the seats of the local player's side, in the order in which they get their characters. */
const chooseOwnSeats = (): Player[] => {
  const [size, order] = [getRule('number'), getRule('seat_order')]
  const seats = listSeatsFrom(game.me)
  if (order === '随机') return [game.me, ...seats.slice(1).randomGets(size - 1)]
  game.fixSeats('固定位置时不可用')
  if (order === '交叉') return seats.filter((_, i) => i % 2 === 0)
  // The local player sits in the middle of their side if they are the leader, otherwise at a random place.
  const place = getRule('zhu') ? Math.ceil(size / 2) - 1 : Math.floor(Math.random() * size)
  return listSeatsFrom(seats.at(-place)!).slice(0, size)
}

const chooseEnemyLeader = (enemy: Player[]): Player => {
  if (getRule('seat_order') === '随机') return enemy.randomGet()
  const across = listSeatsFrom(game.me)[enemy.length]
  return enemy.includes(across) ? across : enemy[0]
}

export const choice: Steps = [
  ({ event }) => {
    event.$lineUp = takeLastLineUp('continue_name_versus', getRule('number')) ?? pickTeams(event)
  },
  ({ event }) => {
    const size = getRule('number')
    ui.wuxie.show()
    setUpTable(event.$lineUp, size, getRule('single_control') && size > 1)
    const friend = chooseOwnSeats()
    const enemy = game.players.filter((seat) => !friend.includes(seat))
    formSides(friend, enemy, getRule('zhu') ? [game.me, chooseEnemyLeader(enemy)] : [])
    const { friend: picks }: LineUp = event.$lineUp
    const hints = [`第${get.cnNumber(friend.indexOf(game.me) + 1, true)}名为主将`]
    if (picks.length > size) hints.push(`选择${get.cnNumber(size)}名出场，其余为替补`)
    if (getRule('zhu'))
      game.me.chooseButton(['按顺序选择出场角色', `<div class="text center">${hints.join('；')}</div>`, [picks, 'character']], true, size)
  },
  ({ event, result }) => {
    const { friend: picks, enemy }: LineUp = event.$lineUp
    const friend = [...new Set([...(getRule('zhu') ? result.links : []), ...picks])]
    for (const seat of game.friend!) seat.init(friend.shift())
    for (const seat of game.enemy!) seat.init(enemy.shift()!)
    if (losesWithLeader()) [game.friendZhu!, game.enemyZhu!].forEach(strengthenLeader)
    setReserves(friend, enemy)
    game.onSwapControl()
  },
]
