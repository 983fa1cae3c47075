/** The local player chooses leaders and their decks. The opponent gets random leaders and decks. */
import { createDeckItem, listPlayableDecks, RANDOM } from './decks.ts'

declare global {
  interface Status {
    /** The local player's reserves. */
    mylist: string[]
    /** The opponent's reserves. */
    enemylist: string[]
    /** The names of the decks for the local player's reserves. */
    deck: string[]
    double_character: boolean
  }
  interface Game {
    chooseCharacter(): void
  }
}

const countLeaders = (): number => Number(get.config('battle_number'))
const countCharacters = (): number => countLeaders() * (get.config('double_character') ? 2 : 1)
const countCharactersPerLeader = (): number => (_status.double_character ? 2 : 1)
/** Returns `[option]` if leaders are chosen in a large dialog, otherwise an empty array. */
const forLargeDialog = (option: string): string[] => (lib.duelVariant.usesLargeDialog ? [option] : [])

const isCandidate = (id: string): boolean =>
  !lib.character[id][4]?.some((tag) => tag === 'minskin' || tag === 'stonehidden') &&
  !lib.config.forbidstone.includes(id) &&
  !lib.filter.characterDisabled(id)

/** Gives a seat the next characters of its side, an extra hit point, and a deck. */
export const seatLeader = (seat: Player, ours: boolean): void => {
  const [first, second] = _status[ours ? 'mylist' : 'enemylist'].splice(0, countCharactersPerLeader())
  seat.init(first, second)
  seat.maxHp++
  seat.hp++
  seat.update()
  get.deck(seat, ours ? _status.deck.shift()! : RANDOM)
}

const offerCharacters = (event: GameEvent, candidates: string[]): void => {
  const pickRandomCandidates = (): string[] => candidates.randomGets(countLeaders() * 2 + 5)
  const dialog = ui.create.dialog('hidden')
  const [caption, counter] = [dialog.add('按顺序选择出场角色'), dialog.add('0/' + countCharacters())]
  dialog.add([pickRandomCandidates(), 'character'])
  const updateCount = (): void => {
    if (ui.cheat2?.backup) return
    caption.textContent = '按顺序选择出场角色' + (get.config('double_character') ? '（双将）' : '')
    counter.textContent = `${ui.selected.buttons.length}/${countCharacters()}`
  }
  updateCount()
  const choice = game.me.chooseButton(dialog, true, countCharacters(), () => 1)
  Object.assign(choice, { onfree: lib.duelVariant.usesLargeDialog, selectButton: countCharacters })
  choice.custom.add.button = updateCount
  event.reroll = pickRandomCandidates
  // Updates the choice after an option has changed. With `offer`, new characters are offered.
  event.$renew = (offer?: 'offer'): void => {
    if (offer && !ui.cheat2?.backup) {
      game.changeCoin?.(-3)
      dialog.offer(pickRandomCandidates())
    }
    game.uncheck()
    game.check()
    updateCount()
  }
  game.preparePicker(event, ...forLargeDialog('heightset'))
  game.showCharacterControls()
}

const askForDeck = (characters: string[]): void => {
  const dialog = ui.create.dialog(
    'hidden',
    ...forLargeDialog('forcebutton'),
    `为${characters.map((id) => get.translation(id)).join('/')}选择一个卡组`,
  )
  dialog.classList.add('deckchooser')
  const row = ui.create.div('.choice', dialog.content)
  const portrait = ui.create.div('.portrait', row)
  for (const id of characters) ui.create.div(portrait).setBackground(id, 'character')
  const list = ui.create.div('.decks', row)
  const addDeckItem = (name: string, label: string, career: Career): void =>
    void createDeckItem(label, career, list).listen(() => {
      if (!ui.dialogs.includes(dialog)) return
      _status.deck.push(name)
      dialog.close()
      game.resume()
    })
  for (const [name, { career }] of listPlayableDecks()) addDeckItem(name, name, career)
  for (const career of lib.careerList) addDeckItem(`${RANDOM}:${career}`, '随机', career)
  dialog.open()
  ui.auto.hide()
  game.pause()
}

const chooseCharacterSteps: Steps = [
  ({ event }) => {
    const candidates = (event.$candidates = Object.keys(lib.character).filter(isCandidate))
    if (game.lacksCharacters(candidates.length, countCharacters() * 2)) return
    ui.arena.classList.add(...forLargeDialog('choose-character'))
    offerCharacters(event, candidates)
  },
  ({ event, result }) => {
    const mylist: string[] = result.links.slice()
    const unchosen = (event.$candidates as string[]).filter((id) => !mylist.includes(id))
    delete event.$renew
    event.showConfig = false
    game.closeCharacterControls()
    ui.deckcontrol?.remove()
    Object.assign(_status, {
      mylist,
      enemylist: unchosen.randomGets(mylist.length),
      deck: [],
      double_character: get.config('double_character'),
    })
    game.lacksCharacters(unchosen.length + mylist.length, mylist.length * 2)
  },
  ({ event }) => {
    const { mylist, deck, auto } = _status
    const characters = mylist.slice(deck.length * countCharactersPerLeader()).slice(0, countCharactersPerLeader())
    if (!characters.length) return
    if (auto) deck.push(RANDOM)
    else askForDeck(characters)
    event.redo()
  },
  () => {
    ui.auto.show()
    game.addRecentCharacter(..._status.mylist)
    if (ui.coin) _status.coinCoeff = get.coinCoeff(_status.mylist)
    seatLeader(game.me, true)
    seatLeader(game.enemy, false)
    ui.arena.classList.remove('choose-character')
  },
]

export default {
  game: {
    chooseCharacter(): void {
      game.createEvent('chooseCharacter', false).setContent(chooseCharacterSteps).showConfig = true
    },
  },
} satisfies Partial<ModeModule>
