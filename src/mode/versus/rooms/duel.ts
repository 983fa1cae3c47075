/** One against one: both players draft a team from one board, and then choose their first character. */
import { setReserves } from '../reserves.ts'
import { isOnOurSide } from '../sides.ts'
import { askPick, closeBoard, countDuelPicks, shareBoard, sharePick } from './board.ts'
import { askAllSeats, seatFirstPicks } from './together.ts'

export const listDuelCharacters = (): string[] => get.charactersOL((id) => id === 'huatuo' || id === 'sunquan')

const getDrafter = ({ first, picks }: SharedBoard): Player => (picks.length % 2 ? first : first.next)

export const draftDuel: Steps = [
  ({ event }) => {
    event.$board = shareBoard(event.list.randomGets(Number(lib.configOL.choice_num)))
  },
  ({ event: { $board } }) => askPick($board, getDrafter($board)).set('ai', () => Math.random()),
  ({ event, result }) => {
    const board: SharedBoard = event.$board
    sharePick(board, getDrafter(board), result.links[0])
    if (board.picks.length < countDuelPicks()) event.goto(1)
    else game.delay(2)
  },
  ({ event }) => {
    const board: SharedBoard = event.$board
    closeBoard(board)
    const listPicks = (seat: Player): string[] => board.picks.flatMap(([owner, character]) => (owner === seat ? [character] : []))
    event.$teams = new Map(game.players.map((seat) => [seat, listPicks(seat)]))
    askAllSeats('选择出场角色', event.$teams, 1)
  },
  ({ event: { $teams }, result }) => {
    for (const [seat, picked] of seatFirstPicks(result, $teams, 1)) $teams.get(seat).remove(picked)
    const own = game.players.find(isOnOurSide)!
    setReserves($teams.get(own), $teams.get(own.next))
  },
]
