/** The seats pick characters in turn. Before picking, the local player can also change their seat or the formation. */
import { fillUpCandidates, listCharacters } from '../offer.ts'
import { isOnOurSide, numberSeats, setCharacters, listSeatsFrom, strengthenLeader } from '../sides.ts'
import { getPickOrder, dealFormation, FORMATIONS, getLeader } from './formation.ts'

declare global {
  interface GameEvent {
    /** The seats that still have to pick, in order. */
    picking?: Player[]
    seatsbutton?: Control[]
    fouralignbutton?: Control
  }
  interface Status {
    /** The formations that have not been used yet. */
    fouralign?: string[]
  }
}

const AI_CANDIDATE_COUNT = 3
const LORD_CHANCE = 0.8

const isListed = (id: string): boolean => get.config('enable_all') || lib.choiceFour.includes(id)
const controlsOneSeat = (): boolean => !get.config('four_assign') && !get.config('four_phaseswap')

export const takeCharacter = (seat: Player, character: string): void => {
  seat.classList.remove('selectedx')
  setCharacters(seat, character)
  if (seat.identity === 'zhu') strengthenLeader(seat)
}

/** Picks a character for an AI seat. Leaders prefer lords, and loyalists prefer their leader's kingdom. */
const pickForAi = (seat: Player, pool: string[]): string => {
  const candidates = pool.randomGets(AI_CANDIDATE_COUNT)
  const randomLord = pool.filter((id) => lib.character[id][4]?.includes('zhu')).randomGet()
  const sameKingdom = candidates.find((id) => lib.character[id][1] === getLeader(seat.side).group)
  const [preferred, chance] = seat.identity === 'zhu' ? [randomLord, LORD_CHANCE] : [sameKingdom, 0.5]
  return preferred && Math.random() < chance ? preferred : candidates[0]
}

/** Creates a control that changes the seats or the formation, and restarts the picks. */
const createRestartControl = (choice: GameEvent, label: string, change: () => void): Control =>
  ui.create.control(label, () => {
    if (!_status.imchoosing) return
    game.uncheck()
    for (const seat of game.players) {
      seat.classList.remove('selectedx')
      if (seat.name) seat.uninit()
    }
    change()
    _status.event = choice
    choice.step = 1
    game.resume()
  })

const seatButtons = {
  addSetting(this: GameEvent): void {
    if (this.seatsbutton || !controlsOneSeat()) return
    const seats = listSeatsFrom(_status.firstAct!)
    const moveTo = (seat: Player, label: string): Control => createRestartControl(this, label, () => game.swapPlayer(seat))
    const mates = seats.filter((seat) => isOnOurSide(seat) && seat !== game.me)
    this.seatsbutton = [
      ...mates.map((seat) => moveTo(seat, get.cnNumber(seats.indexOf(seat) + 1, true) + '号位')),
      moveTo(
        seats.find((seat) => !isOnOurSide(seat))!,
        '换边',
      ),
    ]
  },
  removeSetting(this: GameEvent): void {
    for (const control of this.seatsbutton ?? []) control.close()
    delete this.seatsbutton
  },
}

/** Creates the dialog with all characters. It opens with the recently used ones, if there are any. */
const buildPicker = (pool: string[]): Dialog => {
  const isShown = (id: string): boolean => isListed(id) || pool.includes(id)
  const showsAll = get.config('expand_dialog') || !get.config('recentCharacter')?.some(isShown)
  const picker = ui.create.characterDialog('选择角色', 'heightset', showsAll ? 'expandall' : 'precharacter', (id: string) => !isShown(id))
  picker.classList.add('among-seats')
  return picker
}

const useNextFormation = (): void => {
  if (!_status.fouralign!.length) _status.fouralign = FORMATIONS.slice()
  dealFormation(_status.fouralign!.shift()!)
}

export const choice: Steps = [
  ({ event }) => {
    const listed = fillUpCandidates(listCharacters().filter(isListed), game.players.length)
    event.$pool = _status.brawl?.chooseCharacterFilter?.(listed) ?? listed
    if (game.lacksCharacters(event.$pool.length, game.players.length)) return
    Object.assign(event, seatButtons, { without: ['cheat', 'cheat2'] })
    if (get.config('fouralign') && controlsOneSeat()) event.fouralignbutton = createRestartControl(event, '变阵', useNextFormation)
  },
  ({ event }) => {
    numberSeats()
    event.list = event.$pool.slice()
    event.picking = get.config('four_assign') ? getPickOrder() : listSeatsFrom(_status.firstAct!)
    event.removeSetting!()
    if (get.config('change_identity')) seatButtons.addSetting.call(event)
  },
  ({ event }) => {
    const [seat] = event.picking!
    if (_status.auto || !(get.config('four_assign') ? isOnOurSide(seat) : seat === game.me)) {
      event._result = { links: [pickForAi(seat, event.list)] } as Result
      return
    }
    event.dialog ??= buildPicker(event.$pool)
    seat.classList.add('selectedx')
    const next = game.me
      .chooseButton(event.dialog, true, () => Math.random())
      .set('filterButton', ({ link }) => game.players.every(({ name }) => name !== link))
    Object.assign(next, { closeDialog: false, onfree: true })
  },
  ({ event, result }) => {
    const [character] = result.links
    takeCharacter(event.picking!.shift()!, character)
    event.list.remove(character)
    if (event.picking!.length) event.goto(2)
  },
  ({ event }) => {
    event.removeSetting!()
    event.fouralignbutton?.close()
    event.dialog?.close()
    delete _status.fouralign
    game.addRecentCharacter(game.me.name)
    ui.arena.classList.remove('choose-character')
    lib.init.onfree()
  },
]
