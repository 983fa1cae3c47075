/** While the person chooses a character they may also choose their role and their seat. */
import { lineUp } from './roles.ts'

const UNPRESSED = 500

/** How many seats on, in the order of play, the other one sits. */
const distance = (from: Player, to: Player): number => {
  let count = 0
  for (let seat = from; seat !== to; seat = seat.next) count++
  return count
}

const rolesHere = (): string[] => ['zhu', 'mingzhong', 'zhong', 'nei', 'fan'].filter((role) => lineUp(game.players.length).includes(role))

/** Deals again, with this role for the person. The lord stays where it is and chooses anew. */
const askForRole = (choice: GameEvent, wanted: string): void => {
  const { me, zhu } = game
  // The new characters stand where the old ones were: a second press is not meant for them.
  _status.tempNoButton = true
  setTimeout(() => {
    _status.tempNoButton = false
  }, UNPRESSED)
  const random = wanted === 'random'
  choice.wish = { role: random ? rolesHere().randomGet() : wanted, lordAt: random || me === zhu ? undefined : distance(me, zhu!) }
  if (me !== zhu) zhu!.uninit()
  game.uncheck()
  _status.event = choice
  choice.step = 0
  game.resume()
}

/** Changes seats so that the person sits this many seats after the lord. */
const askForSeat = (choice: GameEvent, place: number): void => {
  let seat = game.me
  for (let left = place; left; left--) seat = seat.previous
  if (seat === game.zhu) return
  game.swapSeat(game.zhu!, seat, false)
  markWishes(choice.dialog)
}

/** Marks what the person has now. The lord sits first: there is no seat to choose. */
export const markWishes = (dialog: Dialog): void => {
  const { me, zhu } = game
  dialog.markWish('roles', me.identity)
  dialog.markWish('seats', distance(zhu!, me))
  for (const node of dialog.querySelectorAll<HTMLElement>('.add-setting.seats')) node.hidden = me === zhu
}

/** Members of the choice: the options menu adds and removes the wishes too. */
export const wishes = {
  addSetting(this: GameEvent, dialog: Dialog): void {
    const roles = ['random', ...rolesHere()].map((role): [string, string] => [role, lib.translate[role + '2']])
    dialog.addWishes('roles', '选择身份', roles, (role) => askForRole(this, role))
    dialog.addSeatWishes((place) => askForSeat(this, place), 1)
    markWishes(dialog)
  },
  removeSetting(this: GameEvent): void {
    this.dialog.removeWishes()
  },
}
