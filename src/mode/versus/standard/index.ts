/** 自由: up to three seats a side, with reserves and custom rules. With leaders, the sides take turns. */
import { askWhoActs, commandSide, endRound, leaveDeadSeat, listReady, takeTurn } from '../command.ts'
import { countDeath, hasReserve, getReserves, returnAsReserve } from '../reserves.ts'
import { flipCoin, loseGame, discardAll, isOnOurSide, showRank } from '../sides.ts'
import { losesWithLeader, getRule, storeDefaults } from './rules.ts'
import { choice } from './seating.ts'

declare global {
  interface Status {
    /** The side that acts. */
    currentSide?: boolean
    /** The number of turns taken in this round. */
    round?: number
  }
}

const controlsOwnSide = (): boolean => game.me === game.friendZhu || (getRule('zhu') && getRule('single_control'))

const turnsBySides: Steps = [
  ({ player }) => {
    player.classList.add('acted')
    takeTurn(player)
  },
  ({ event }) => {
    const { friend, enemy, me } = game
    _status.currentSide = !_status.currentSide
    if (++_status.round! >= 2 * Math.max(friend!.length, enemy!.length)) {
      _status.round = 0
      endRound()
    }
    const ours = _status.currentSide === me.side
    const ready = listReady(ours ? friend! : enemy!).sort((a, b) => a.countCards('j') - b.countCards('j') || a.hp - b.hp)
    if (!ready.length) return event.redo()
    if (ready.length === 1 || !ours || !controlsOwnSide()) {
      event.player = ready[0]
      return event.goto(0)
    }
    leaveDeadSeat()
    askWhoActs(game.me, '选择要行动的角色', ready).set('ai', (seat) => -_status.event.$ready.indexOf(seat))
  },
  ({ event, result }) => {
    event.player = result.targets[0]
    event.goto(0)
  },
]

const chooseFirstSeat = (): Player => {
  const { players } = game
  if (getRule('zhu')) return game.me.side ? game.friendZhu! : game.enemyZhu!
  const size = getRule('number')
  if (getRule('seat_order') !== '对阵' || size === 1) return players.randomGet()
  // The second-last seat of a random side begins.
  const last = players.findIndex((seat) => seat.side !== seat.next.side)
  return players[(last + (flipCoin() ? size : 0)) % players.length].previous
}

const rewardKill = (dead: Player, source: Player): void => {
  const outcome = source.side === dead.side ? getRule('versus_punish') : '摸牌'
  if (outcome === '弃牌') discardAll(source)
  else if (outcome === '摸牌' && getRule('versus_reward')) source.draw(getRule('versus_reward'))
}

const getSideOf = (seat: Player): Player[] => (isOnOurSide(seat) ? game.friend! : game.enemy!)

/** Removes a dead seat that has no reserve. If it was the leader, another seat takes over. */
const removeFromSide = (dead: Player): void => {
  const side = getSideOf(dead)
  side.remove(dead)
  // After several deaths at the same time, the side may have no seats left.
  if (!side.length) return loseGame(dead)
  if (dead.identity === 'zhu') {
    const [successor] = side
    game[isOnOurSide(dead) ? 'friendZhu' : 'enemyZhu'] = successor
    successor.identity = 'zhu'
    showRank(successor)
    game.addVideo('identityText', successor, successor.node.identity.textContent)
  }
  if (getRule('single_control')) leaveDeadSeat()
}

export const standard: SubMode = {
  prepare() {
    storeDefaults()
    ui.wuxie.hide()
    ui.create.cardsAsync()
    game.finishCards()
  },
  choose: () => game.chooseCharacter(),
  begin() {
    const first = chooseFirstSeat()
    Object.assign(_status, { first_less: true, currentSide: true, round: 0 })
    game.gameDraw(first)
    if (getRule('single_control')) commandSide()
    game.versusPhaseLoop(first)
  },
  afterDeath(dead, source) {
    countDeath(dead)
    const isLast = !hasReserve(dead) && (getRule('noreplace_end') || getSideOf(dead).length === 1)
    if (isLast || (losesWithLeader() && dead.identity === 'zhu' && game.players.length > 2)) return loseGame(dead)
    if (source) rewardKill(dead, source)
    game.replacePlayer(dead)
  },
}

export default {
  game: {
    chooseCharacter() {
      game.createEvent('chooseCharacter', false).setContent(choice)
    },
    versusPhaseLoop(first) {
      if (getRule('zhu')) game.createEvent('phaseLoop').setContent(turnsBySides).player = first
      else game.phaseLoop(first)
    },
    replacePlayer(dead) {
      game.createEvent('replacePlayer').setContent('replacePlayer').source = dead
      return dead
    },
  },
  element: {
    content: {
      replacePlayer: [
        ({ event, source: dead }) => {
          if (getReserves(dead).length) return
          removeFromSide(dead)
          event.finish()
        },
        ...returnAsReserve((dead) => (isOnOurSide(dead) && controlsOwnSide() ? game.me : undefined)),
      ],
    },
  },
} satisfies Partial<ModeModule>
