/** While the person chooses a character they may also choose their role and their seat. */
import { lineUp } from './roles.ts'

const UNPRESSED = 500

/** How many seats on, in the order of play, the other one sits. */
const distance = (from: Player, to: Player): number => {
  let count = 0
  for (let seat = from; seat !== to; seat = seat.next) count++
  return count
}

const rolesHere = (): string[] => [...new Set(lineUp(game.players.length))]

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
  const current = [me.identity, String(distance(zhu!, me))]
  for (const button of dialog.querySelectorAll<HTMLElement>('.add-setting .tdnode'))
    button.classList.toggle('bluebg', current.includes(button.dataset.wish!))
  for (const node of dialog.querySelectorAll<HTMLElement>('.add-setting.seats')) node.hidden = me === zhu
}

const addRow = (
  dialog: Dialog,
  kind: string,
  caption: string,
  wishes: [wish: string, label: string][],
  press: (wish: string) => void,
): void => {
  dialog.add(caption).classList.add('add-setting', kind)
  const table = ui.create.table(`.add-setting.${kind}`, 1, wishes.length, dialog.content)
  wishes.forEach(([wish, label], i) => {
    const button = ui.create.div('.shadowed.reduce_radius.pointerdiv.tdnode', label, table.get(0, i), () => {
      if (!_status.dragged) press(wish)
    })
    button.dataset.wish = wish
  })
}

/** Members of the choice: the options menu adds and removes the wishes too. */
export const wishes = {
  addSetting(this: GameEvent, dialog: Dialog): void {
    const roles = ['random', ...rolesHere()].map((role): [string, string] => [role, lib.translate[role + '2']])
    addRow(dialog, 'roles', '选择身份', roles, (role) => askForRole(this, role))
    const seats = game.players.slice(1).map((_, i): [string, string] => [String(i + 1), get.cnNumber(i + 2, true)])
    addRow(dialog, 'seats', '选择座位', seats, (place) => askForSeat(this, Number(place)))
    markWishes(dialog)
    ui.update()
  },
  removeSetting(this: GameEvent): void {
    const dialog: Dialog = this.dialog
    for (const node of dialog.querySelectorAll('.add-setting')) node.remove()
    dialog.style.height = ''
    delete dialog._scrollset
    ui.update()
  },
}
