/** 守卫剑阁: Wei against Shu. Each side has a mech, a hero and two generals. The sides take turns. */
import { takeTurn } from '../command.ts'
import { beginChoice, endChoice, offerCharacters } from '../offer.ts'
import { loseGame, listLiving, listSeatsFrom } from '../sides.ts'
import { MODELS } from './models.ts'
import { jiangeboss } from './roster.ts'

type Kind = 'mech' | 'boss' | 'human'

declare global {
  interface Seat {
    /** A mech, a hero (`boss`) or a general (`human`). */
    type?: Kind
  }
  interface Status {
    /** The seats in turn order, including the dead. */
    actlist?: Player[]
  }
}

/** The kingdom and type of each seat around the table, starting with the mech of Wei. */
const ARMIES = ['wei mech', 'shu mech', 'shu human', 'shu boss', 'shu human', 'wei human', 'wei boss', 'wei human']
/** The order in which the seats act, as indices of `ARMIES`. */
const TURN_ORDER = [0, 1, 7, 2, 6, 3, 5, 4]
const OFFER_SIZE = 8

const getKind = (id: string): Kind => {
  const tags = lib.character[id][4] ?? []
  return tags.includes('jiangeboss') ? 'boss' : tags.includes('jiangemech') ? 'mech' : 'human'
}

/** Returns the characters of the right kingdom and type that no seat has yet. Bans apply only to generals. */
const listFreeCharacters = ({ identity, type }: Player): string[] => {
  const taken = game.players.flatMap(({ name, name2 }) => [name, name2])
  return Object.keys(lib.character).filter(
    (id) =>
      lib.character[id][1] === identity &&
      getKind(id) === type &&
      !taken.includes(id) &&
      !(type === 'human' && lib.filter.characterDisabled(id)),
  )
}

const assignCharacter = (seat: Player, count = 1): void => {
  const [character, character2] = listFreeCharacters(seat).randomGets(count)
  seat.init(character, character2)
}

const choice: Steps = [
  ({ event }) => {
    const { me, players } = game
    const count = get.config('double_character_jiange') ? 2 : 1
    const fewestGenerals = Math.min(...players.filter(({ type }) => type === 'human').map((seat) => listFreeCharacters(seat).length))
    if (game.lacksCharacters(2 * fewestGenerals, 4 * count)) return
    // Mechs get their characters before heroes, and heroes before generals.
    const earlier: Kind[] = me.type === 'human' ? ['mech', 'boss'] : me.type === 'boss' ? ['mech'] : []
    for (const seat of players) if (earlier.includes(seat.type!)) assignCharacter(seat)
    const pool = listFreeCharacters(me)
    if (me.type !== 'human') return offerCharacters(event, { characters: pool, count })
    const reroll = (): string[] => pool.randomGets(OFFER_SIZE)
    offerCharacters(event, {
      characters: reroll(),
      count,
      reroll,
      excluded: (id) => lib.character[id][1] !== me.identity || getKind(id) !== 'human',
    })
  },
  ({ result: { links } }) => {
    endChoice(links)
    game.me.init(links[0], links[1])
    for (const seat of game.players) if (!seat.name) assignCharacter(seat, seat.type === 'human' ? links.length : 1)
  },
]

const turns: Steps = [
  ({ player }) => {
    if (player.isAlive()) takeTurn(player)
  },
  ({ event, player }) => {
    const { actlist } = _status
    event.player = actlist![(actlist!.indexOf(player) + 1) % actlist!.length]
    event.goto(0)
  },
]

export const jiange: SubMode = {
  title: '守卫剑阁',
  prepare() {
    for (const [hero, model] of Object.entries(MODELS)) lib.characterIntro[hero] = get.characterIntro(model)
    game.prepareArena(8)
  },
  choose() {
    const seats = listSeatsFrom(game.players.randomGet())
    seats.forEach((seat, i) => {
      const [identity, type] = ARMIES[i].split(' ')
      Object.assign(seat, { identity, type, side: identity === 'wei' })
      seat.getId().setIdentity()
    })
    _status.actlist = TURN_ORDER.map((place) => seats[place])
    Object.assign(lib.character, jiangeboss)
    for (const [id, entry] of Object.entries(lib.characterPack.boss ?? {}))
      if (entry[4]?.some((tag) => tag.startsWith('jiange'))) lib.character[id] ??= entry
    game.fixSeats()
    game.chooseCharacterJiange()
  },
  begin() {
    game.gameDraw(_status.actlist![0])
    game.phaseLoopJiange()
  },
  afterDeath(dead) {
    if (!listLiving(dead.side).length) loseGame(dead)
  },
}

export default {
  game: {
    chooseCharacterJiange: () => beginChoice(choice),
    phaseLoopJiange() {
      game.createEvent('phaseLoop').setContent(turns).player = _status.actlist![0]
    },
  },
} satisfies Partial<ModeModule>
