/** While choosing a character, the local player can also choose a role and a seat. */
import { listRoles } from './roles.ts'

const PRESS_COOLDOWN_MS = 500

/** Counts the seats from one seat to the other, in the order of play. */
const countSeatsBetween = (from: Player, to: Player): number => {
  let count = 0
  for (let seat = from; seat !== to; seat = seat.next) count++
  return count
}

const listChoices = (): string[] =>
  ['zhu', 'mingzhong', 'zhong', 'nei', 'fan'].filter((role) => listRoles(game.players.length).includes(role))

/** Deals the roles again, so that the local player gets the wanted role. */
const changeRole = (choice: GameEvent, wanted: string): void => {
  const { me, zhu } = game
  // Ignore a second press: it could hit one of the new characters, which appear in the same place.
  _status.tempNoButton = true
  setTimeout(() => {
    _status.tempNoButton = false
  }, PRESS_COOLDOWN_MS)
  const random = wanted === 'random'
  choice.wish = {
    role: random ? listChoices().randomGet() : wanted,
    lordAt: random || me === zhu ? undefined : countSeatsBetween(me, zhu!),
  }
  if (me !== zhu) zhu!.uninit()
  game.uncheck()
  _status.event = choice
  choice.step = 0
  game.resume()
}

/** Moves the lord, so that the local player sits `place` seats after them. */
const changeSeat = (choice: GameEvent, place: number): void => {
  let seat = game.me
  for (let left = place; left; left--) seat = seat.previous
  if (seat === game.zhu) return
  game.swapSeat(game.zhu!, seat, false)
  markWishes(choice.dialog)
}

/** Highlights the local player's current role and seat in the dialog. The lord always sits first and cannot choose a seat. */
export const markWishes = (dialog: Dialog): void => {
  const { me, zhu } = game
  dialog.markWish('roles', me.identity)
  dialog.markWish('seats', countSeatsBetween(zhu!, me))
  for (const node of dialog.querySelectorAll<HTMLElement>('.add-setting.seats')) node.hidden = me === zhu
}

/** Methods of the `chooseCharacter` event. The options menu calls them too. */
export const wishes = {
  addSetting(this: GameEvent, dialog: Dialog): void {
    const roles = ['random', ...listChoices()].map((role): [string, string] => [role, lib.translate[role + '2']])
    dialog.addWishes('roles', '选择身份', roles, (role) => changeRole(this, role))
    dialog.addSeatWishes((place) => changeSeat(this, place), 1)
    markWishes(dialog)
  },
  removeSetting(this: GameEvent): void {
    this.dialog.removeWishes()
  },
}
