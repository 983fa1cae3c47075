/** All seats play a character of their kingdom. The local player sees what their teammate has chosen. */
import { endChoice, offerCharacters, offerSeatNumbers, listCharacters } from '../offer.ts'
import { flipCoin, isOnOurSide, listLiving, setCharacters } from '../sides.ts'
import { KINGDOMS } from './treasures.ts'

const OFFER_SIZE = 7
const EXCLUSIVE_CHARACTERS = ['tangzi', 'liuqi']

const listPool = (kingdom: string): string[] =>
  listCharacters().filter(
    (id) => lib.character[id][1] === kingdom && !(get.config('siguo_character') === 'off' && EXCLUSIVE_CHARACTERS.includes(id)),
  )

/** Returns one of `EXCLUSIVE_CHARACTERS` if the option 专属武将出场率 makes them appear more often. */
const findFavourite = (pool: string[]): string | undefined =>
  get.config('siguo_character') === 'increase' ? pool.find((id) => EXCLUSIVE_CHARACTERS.includes(id)) : undefined

const pickRandomCharacters = (pool: string[], count: number, guaranteed?: string): string[] =>
  [...new Set([...(guaranteed ? [guaranteed] : []), ...pool.randomGets(count)])].slice(0, count).randomSort()

export const choice: Steps = [
  ({ event }) => {
    if (game.lacksCharacters(KINGDOMS.flatMap((kingdom) => listPool(kingdom).slice(0, 2)).length, game.players.length)) return
    const { side } = game.me
    const pool = listPool(side)
    const createOffer = (favourite?: string): string[] => {
      const mateCharacter: string = (event.$mate = favourite && flipCoin() ? favourite : pool.randomGet())
      const others = pool.filter((id) => id !== mateCharacter)
      return [...pickRandomCharacters(others, OFFER_SIZE, favourite === mateCharacter ? undefined : favourite), mateCharacter]
    }
    _status.firstAct = game.players.randomGet()
    offerSeatNumbers(event)
    const next = offerCharacters(event, {
      characters: createOffer(findFavourite(pool)),
      reroll: createOffer,
      excluded: (id) => lib.character[id][1] !== side,
    })
    next.set('filterButton', ({ link }: Button) => link !== _status.event.getParent().$mate)
    // Runs whenever the dialog is updated, so the teammate's choice is also labelled after a reroll.
    const { dialog } = next
    next.custom.add.button = () => {
      dialog.buttons.at(-1).node.name.innerHTML = get.verticalStr('队友选择')
    }
  },
  ({ event, result: { links } }) => {
    endChoice(links)
    for (const seat of game.players) {
      if (isOnOurSide(seat)) setCharacters(seat, seat === game.me ? links[0] : event.$mate)
      seat.node.identity.show()
    }
    for (const kingdom of KINGDOMS.filter((kingdom) => kingdom !== game.me.side)) {
      const pool = listPool(kingdom)
      const characters = pickRandomCharacters(pool, 2, flipCoin() ? findFavourite(pool) : undefined)
      listLiving(kingdom).forEach((seat, i) => setCharacters(seat, characters[i]))
    }
  },
]
