/** A board that all pages show, and from which the seats pick in turn. Players who reconnect get its current state. */
import { numberSeats } from '../sides.ts'
import { takeCharacter } from '../four/picks.ts'

declare global {
  interface SharedBoard {
    id: number
    characters: string[]
    picks: [Player, string][]
    /** The seat that acts first. */
    first: Player
  }
  interface Game {
    openBoard(board: SharedBoard): void
    showPick(id: number, seat: Player, character: string): void
  }
}

const isDuel = (): boolean => _status.mode === '1v1'
export const countDuelPicks = (): number => 2 * (Number(lib.configOL.replace_number) + 1)

const markPick = (dialog: Dialog, seat: Player, character: string): void => {
  const button = dialog.buttons.find(({ link }) => link === character)
  if (button) Object.assign(button.dataset, { side: seat.side, pick: seat.side === game.me.side ? '己方' : '对方' })
  if (!isDuel()) return
  const isOwnPick = seat === game.me
  const isLast = dialog.buttons.filter(({ dataset }) => dataset.pick).length === countDuelPicks()
  const next = isLast ? '' : isOwnPick ? '，等待对手选择' : '，轮到你选择'
  dialog.setCaption(`${isOwnPick ? '你' : '对手'}选择了${get.translation(character)}${next}`)
}

export const shareBoard = (characters: string[]): SharedBoard => {
  const board: SharedBoard = { id: lib.status.videoId++, characters, picks: [], first: _status.firstAct! }
  const open = (board: SharedBoard): void => game.openBoard(board)
  game.broadcastAll(open, board)
  _status.onreconnect = [open, board]
  return board
}

export const askPick = ({ id, picks }: SharedBoard, seat: Player): Choice<Worth<Button>> =>
  seat
    .chooseButton(true)
    .set('dialog', id)
    .set(
      '$taken',
      picks.map(([, character]) => character),
    )
    .set('filterButton', ({ link }) => !_status.event.$taken.includes(link))

export const sharePick = ({ id, picks }: SharedBoard, seat: Player, character: string): void => {
  picks.push([seat, character])
  game.broadcastAll((id: number, seat: Player, character: string) => game.showPick(id, seat, character), id, seat, character)
}

export const closeBoard = ({ id }: SharedBoard): void => {
  delete _status.onreconnect
  game.broadcastAll((id: number) => {
    get.idDialog(id)?.close()
    ui.arena.classList.remove('playerhidden', 'choose-character')
  }, id)
}

export default {
  game: {
    openBoard({ id, characters, picks, first }) {
      let dialog: Dialog
      if (isDuel()) {
        dialog = ui.create.dialog(game.me === first ? '等待对手选择' : '选择角色', [characters, 'character'], 'hidden')
        dialog.classList.add('teams', 'fixed', 'noupdate', 'fullwidth', 'fullheight')
        ui.arena.classList.add('playerhidden')
      } else {
        // The picker hides banned characters. Online, the bans of the room apply.
        lib.config.banned = lib.configOL.banned
        dialog = ui.create.characterDialog('选择角色', 'heightset', 'expandall', (character: string) => !characters.includes(character))
        dialog.classList.add('among-seats')
        ui.arena.classList.add('choose-character')
        numberSeats(first)
      }
      dialog.videoId = id
      dialog.open()
      for (const [seat, character] of picks) markPick(dialog, seat, character)
    },
    showPick(id, seat, character) {
      const dialog = get.idDialog(id)
      if (dialog) markPick(dialog, seat, character)
      if (!isDuel()) takeCharacter(seat, character)
    },
  },
} satisfies Partial<ModeModule>
