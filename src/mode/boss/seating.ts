/** Creates the seats, and changes those on the boss's side during a fight. */
import type { LineUp } from './pick.ts'

declare global {
  interface Game {
    /** Replaces the boss or one of its companions with another character, which draws a new hand. */
    changeBoss(name: string, old?: Player): Player
    addBossFellow(position: number, name: string): Player
  }
}

const OPENING_HAND_SIZE = 4

const assignSide = (seat: Player, identity: string): Player => {
  Object.assign(seat, { identity, side: identity !== 'cai' })
  seat.setIdentity().node.action.textContent = '行动'
  return seat
}

const addSeat = (identity: string, position: number, name: string): Player => {
  const seat = assignSide(ui.create.player(), identity)
  seat.dataset.position = String(position)
  if (identity === 'zhu') game.boss = seat
  seat.init(name)
  game.players.push(ui.arena.appendChild(seat))
  return seat
}

const slideSeatFromTile = (tile: Player, seat: Player): void => {
  const [from, to] = [tile, seat].map(get.area)
  const zoom = to.width / seat.offsetWidth
  seat.style.setProperty('--from', `${(from.x - to.x) / zoom}px ${(from.y - to.y) / zoom}px`)
  seat.animate('bossing')
}

/** Creates all seats. With `tile`, the boss's side slides in from this tile of the list of bosses. */
export const createSeats = (name: string, { boss: asBoss, links }: LineUp, tile?: Player): void => {
  const { minion } = game.bossinfo
  const places = asBoss ? (minion ? [3, 4, 5] : [2, 4, 6]) : [1, 2, 3]
  links.forEach((id, i) => addSeat('cai', places[i], id))
  const head = asBoss ? 0 : minion ? 6 : 7
  addSeat('zhu', head, name)
  for (const [key, id] of Object.entries(minion ?? {})) {
    const place = Number(key)
    addSeat('zhong', asBoss ? place - 1 : place === 2 ? 7 : place - 3, id)
  }
  game.arrangePlayers()
  ui.create.me()
  if (!asBoss) game.showSingleHand()
  game.onSwapControl()
  for (const seat of game.players)
    if (tile && seat.side) slideSeatFromTile(tile, seat)
    else seat.animate('start')
}

export default {
  game: {
    changeBoss(name, old = game.boss) {
      const isBoss = old === game.boss
      const seat = assignSide(game.replacePlayer(old), isBoss ? 'zhu' : 'zhong')
      game.addVideo('bossSwap', old, isBoss ? name : '_' + name)
      if (isBoss) {
        ;(game.additionaldead ??= []).push(old)
        game.boss = seat
      }
      seat.init(name)
      seat.classList.remove('start')
      seat.animate('zoominanim')
      game.arrangePlayers()
      if (old === game.me) game.swapControl(seat)
      return seat.directgain(get.topCards(OPENING_HAND_SIZE))
    },
    addBossFellow(position, name) {
      const seat = assignSide(game.addFellow(position, name, 'zoominanim'), 'zhong')
      game.addVideo('setIdentity', seat, 'zhong')
      return seat.directgain(get.topCards(OPENING_HAND_SIZE))
    },
  },
} satisfies Partial<ModeModule>
