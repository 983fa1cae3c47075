/** Dead seats are removed at once. A dead leader is replaced by the next reserve, and a side without reserves loses. */
import { recordCareer } from './decks.ts'
import { seatLeader } from './leaders.ts'

const RESERVE_HAND_SIZE = 3
const FADE_DURATION_MS = 500

const replaceLeader = (dead: Player): void => {
  const ours = dead === game.me
  const seat = ui.create.player() as Player
  const { side, actcharacterlist, actcount, dataset } = dead
  Object.assign(seat.getId(), { side, actcharacterlist, actcount })
  seat.classList.add('noidentity')
  // Set the position only after `seatLeader`. Otherwise, replays would show the new character on the dead leader.
  seatLeader(seat, ours)
  seat.dataset.position = dataset.position
  game.players.push(seat)
  ui.arena.append(seat.animate(ours ? 'replaceme' : 'replaceenemy'))
  game.addVideo('stoneSwap', null, { name: seat.name, name2: seat.name2, position: dataset.position, actcount, ...(ours && { me: true }) })
  recordCareer(seat)
  if (ours) game.swapControl(seat)
  else game.enemy = seat
  game.arrangePlayers()
  game.log(seat.update(), '出场')
  const enemyMinionCount = seat.getEnemy().countFellow()
  seat.draw(RESERVE_HAND_SIZE + enemyMinionCount, false, { drawDeck: enemyMinionCount || 1 })
  game.triggerEnter(seat)
  game.updateStatusCount()
}

const loseLeader = (dead: Player): void => {
  const ours = dead === game.me
  _status[ours ? 'deadfriend' : 'deadenemy'].push(dead)
  if (_status[ours ? 'mylist' : 'enemylist'].length) {
    ;(game.additionaldead ??= []).push(dead)
    game.createEvent('replacePlayer', false).setContent([() => game.delay(), () => replaceLeader(dead)])
  } else {
    game.updateStatusCount()
    game.over(!ours)
  }
}

const player = {
  dieAfter(this: Player, source?: Player): void {
    if (this === this.getLeader()) loseLeader(this)
    if (!_status.over && source?.isAlive() && !source.isMin() && source.side !== this.side) {
      source.drawDeck()
      source.gainAct(1)
    }
    game.dead.remove(this)
    game.arrangePlayers()
    this.getLeader().removeFellow(this)
    setTimeout(() => this.delete(), FADE_DURATION_MS)
  },
}

export default { element: { player }, game: { reserveDead: true } } satisfies Partial<ModeModule>
