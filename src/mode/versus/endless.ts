/** A sub-mode that the menu does not offer: one against one, without leaders or reserves. */
import { beginChoice, endChoice, offerCharacters, listCharacters } from './offer.ts'
import { loseGame, showSideBadges } from './sides.ts'

const choice: Steps = [
  ({ event }) => {
    const pool = listCharacters()
    if (game.lacksCharacters(pool.length, 2)) return
    game.fixSeats()
    _status.firstAct = game.players.randomGet()
    for (const seat of game.players) seat.side = seat !== _status.firstAct
    showSideBadges()
    event.list = pool
    offerCharacters(event, { characters: pool.randomGets(6), reroll: () => pool.randomGets(7) })
  },
  ({ event, result: { links } }) => {
    endChoice(links)
    event.list.remove(links)
    game.me.init(links[0])
    game.me.next.init(event.list.randomGet())
  },
]

export const endless: SubMode = {
  title: '无尽模式',
  prepare: () => game.prepareArena(2),
  choose: () => game.chooseCharacterEndless(),
  begin() {
    _status.first_less = _status.first_less_forced = true
    game.gameDraw(_status.firstAct)
    game.phaseLoop(_status.firstAct!)
  },
  afterDeath: loseGame,
}

export default { game: { chooseCharacterEndless: () => beginChoice(choice) } } satisfies Partial<ModeModule>
