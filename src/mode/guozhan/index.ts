/** The kingdom war mode: from the empty table to the first turn. */
import { isKingdom, getOption } from './kingdoms.ts'
import { enlistRoster } from './roster/index.ts'

const replacePile = (): void => {
  if (!getOption('guozhanpile')) return
  lib.card.list = lib.guozhanPile.slice()
  game.fixedPile = true
}

/** Adds the characters of this mode, and gives each god a kingdom. */
const gatherCharacters = (): void => {
  enlistRoster(!!localStorage.getItem(lib.configprefix + 'playback'))
  for (const entry of Object.values(lib.character)) {
    const [home] = entry[4] ?? []
    if (entry[1] === 'shen') entry[1] = isKingdom(home) ? home : 'qun'
  }
}

/** Returns the seat that begins. It is random, unless the local player asked for a place in the order of play. */
const chooseFirst = (): Player => {
  const { cheat_seat: place } = _status
  delete _status.cheat_seat
  if (place === undefined) return game.players.randomGet()
  let first = game.me
  for (let left = place; left; left--) first = first.previous
  return first
}

const numberSeats = (first: Player): void => {
  for (let place = 0, seat = first; place < game.players.length; place++, seat = seat.next) seat.nameSeat('unknown' + place)
}

const recordOpening = (): void => {
  const seats = [...game.players].sort(lib.sort.position)
  game.startRecording(seats.map(({ name, name1, name2 }) => ({ name, translate: lib.translate[name], name1, name2 })))
}

export default {
  startBefore: gatherCharacters,
  onreinit: () => enlistRoster(),
  start: [
    ({ event }) => {
      if (!_status.connectMode) _status.mode = _status.brawl?.submode ?? get.config('guozhan_mode')
      if (game.playWaitingReplay()) return event.finish()
      if (_status.connectMode) return game.waitForPlayer()
      // A brawl starts this mode without `startBefore`, so add the characters now.
      if (_status.brawl) gatherCharacters()
      replacePile()
      game.prepareArena()
      if (!_status.auto) game.showChangeLog()
    },
    () => {
      if (_status.connectMode) {
        replacePile()
        game.broadcastAll(() => game.enlistRoster())
        return game.randomMapOL()
      }
      for (const seat of game.players) seat.getId()
      _status.brawl?.chooseCharacterBefore?.()
      game.chooseCharacter!()
    },
    ({ event }) => {
      game.broadcast((tags: Status['cardtag']) => void (_status.cardtag = tags), _status.cardtag)
      if (ui.coin) _status.coinCoeff = get.coinCoeff([game.me.name1!, game.me.name2!])
      const first = chooseFirst()
      event.trigger('gameStart')
      game.gameDraw(first)
      game.broadcastAll(numberSeats, first)
      recordOpening()
      if (_status.mode === 'mingjiang') game.showIdentity!(true)
      else for (const seat of game.players) seat.ai.shown = 0
      game.phaseLoop(first)
    },
  ],
  translate: {
    ye: '野',
    ye2: '野心家',
    wei2: '魏国',
    shu2: '蜀国',
    wu2: '吴国',
    qun2: '群雄',
    guo_tag: '国',
    lianheng_tag: '连',
    mode_guozhan_character_config: '国战武将',
  },
} satisfies Partial<ModeModule>
