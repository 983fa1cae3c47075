/** 欢乐成双: two pairs of neighbours, who act in the order A, B, B, A. Each seat may have a reserve. */
import { commandSide } from './command.ts'
import { beginChoice, endChoice, offerCharacters, offerSeatNumbers, listCharacters } from './offer.ts'
import { returnAsCharacter } from './reserves.ts'
import { flipCoin, loseGame, discardAll, isOnOurSide, listLiving, setCharacters, listSeatsFrom, showSideBadges } from './sides.ts'

declare global {
  interface Seat {
    /** The reserve character of the seat. */
    replacetwo?: string
  }
  interface Status {
    /** Whether the pairs play with reserves. */
    replacetwo?: boolean
  }
}

const OFFER_SIZE = 7

export const assignSides = (first: Player, side: boolean): void => {
  listSeatsFrom(first).forEach((seat, place) => (seat.side = place % 3 ? !side : side))
  showSideBadges()
}

/** Lets the teammate of a dead seat draw a card. Without a living teammate, the game is lost. */
export const letMateDraw = (dead: Player): void => {
  const [mate] = listLiving(dead.side)
  if (!mate) return loseGame(dead)
  game
    .createEvent('versusDraw')
    .setContent([({ player }) => player.chooseBool('是否摸一张牌？').orEnd(), ({ player }) => player.draw()]).player = mate
}

const countCharactersPerSeat = (): number => (_status.replacetwo ? 2 : 1)

const getCaption = (forMate: unknown): string => {
  if (!_status.replacetwo) return forMate ? '依次选择你和队友的角色' : '选择角色'
  return forMate ? '依次选择你的角色、你的替补、队友的角色、队友的替补' : '选择角色（含一名替补角色，后选择）'
}

const choice: Steps = [
  ({ event }) => {
    const pool = listCharacters()
    _status.replacetwo = get.config('replace_character_two')
    if (game.lacksCharacters(pool.length, 4 * countCharactersPerSeat())) return
    game.fixSeats()
    _status.firstAct = game.players.randomGet()
    assignSides(_status.firstAct, flipCoin())
    offerSeatNumbers(event, () => assignSides(_status.firstAct!, _status.firstAct!.side))
    const forMate = get.config('two_assign')
    event.list = pool
    offerCharacters(event, {
      caption: getCaption(forMate),
      characters: _status.brawl?.chooseCharacter?.(pool, game.me) ?? pool.randomGets(OFFER_SIZE),
      count: countCharactersPerSeat() * (forMate ? 2 : 1),
      reroll: () => pool.randomGets(OFFER_SIZE),
    })
  },
  ({ event, result }) => {
    const pool: string[] = event.list
    const picks: string[] = result.links.slice()
    endChoice(picks)
    pool.remove(picks)
    for (const seat of listSeatsFrom(game.me)) {
      const given: string[] | undefined = seat === game.me ? undefined : _status.brawl?.chooseCharacter?.(pool, seat)
      const isPicked = !given && isOnOurSide(seat) && picks.length
      const characters = isPicked ? picks.splice(0, countCharactersPerSeat()) : (given ?? pool).randomGets(countCharactersPerSeat())
      pool.remove(characters)
      setCharacters(seat, characters[0])
      seat.replacetwo = characters[1]
    }
    if (get.config('two_phaseswap')) commandSide()
  },
]

export const two: SubMode = {
  title: '欢乐成双',
  prepare: () => game.prepareArena(4),
  choose() {
    for (const seat of game.players) seat.getId()
    game.chooseCharacterTwo()
  },
  begin() {
    const first = _status.firstAct!
    _status.first_less = _status.first_less_forced = true
    game.gameDraw(first)
    if (get.config('replace_handcard_two')) game.replaceHandcards(first.previous)
    game.phaseLoop(first)
  },
  afterDeath(dead, source) {
    if (!_status.replacetwo) return letMateDraw(dead)
    const reserveOwner = [dead, ...listLiving(dead.side)].find((seat) => seat.replacetwo)
    if (!reserveOwner) return loseGame(dead)
    if (source?.side === dead.side) discardAll(source!)
    else source?.draw(3)
    game.replacePlayerTwo(dead, reserveOwner.replacetwo!)
    delete reserveOwner.replacetwo
  },
}

export default {
  game: {
    chooseCharacterTwo: () => beginChoice(choice),
    replacePlayerTwo(dead, character) {
      Object.assign(game.createEvent('replacePlayerTwo').setContent('replacePlayerTwo'), { source: dead, character })
    },
  },
  element: { content: { replacePlayerTwo: [() => game.delay(), ({ event }) => returnAsCharacter(event, event.character!)] } },
} satisfies Partial<ModeModule>
