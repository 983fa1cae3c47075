/** The start of a battle on the board: a free battle, three against three with leaders, or a battle of the campaign. */
import { prepareBoard, showMenuButton } from './board/view.ts'
import { addSystemButtons } from './buttons.ts'
import { layBoard } from './opening.ts'
import { getRule, storeDefaults } from './rules.ts'

declare global {
  interface Lib {
    chess_cardlist: PileRow[]
  }
  interface Status {
    /** The characters of both sides, kept for a rematch. */
    friendBackup?: string[]
    enemyBackup?: string[]
  }
}

const addCharactersAndCards = (): void => {
  const campaign = _status.mode === 'leader'
  const wanted = campaign || get.config('chess_character')
  const roster = Object.entries(wanted ? lib.characterPack.mode_chess : {}).filter(([id]) => campaign || !id.startsWith('leader_'))
  for (const [id, entry] of roster) (lib.character[id] = entry)[4] ??= []
  lib.treasurelist = roster.map(([id]) => id).filter((id) => id.startsWith('treasure_'))
  if (get.config('chess_card')) lib.card.list.push(...lib.chess_cardlist)
}

/** Returns the sides of the last game if the player asked for a rematch and all characters still exist. */
const takeRematch = (): Pick<Result, never> | undefined => {
  const { continue_name_chess: last } = lib.config
  if (!last) return undefined
  game.saveConfig('continue_name_chess')
  if (![last.friend, last.enemy].every((side) => Array.isArray(side) && side.length && side.every((id) => lib.character[id])))
    return undefined
  _status.color = last.color
  game.delay(0.5)
  lib.init.onfree()
  return last
}

const draftSides = (): void =>
  game.chooseCharacterDouble(
    (id: string) => !lib.character[id][4]?.includes('chessboss') && !lib.filter.characterDisabled(id),
    (place: number) => ['主帅', '副帅'][place] ?? '前锋',
  )

const beginTurns = (first: Player): void => {
  if (_status.mode === 'three') game.phaseLoopThree(_status.color ? game.enemyZhu! : game.friendZhu!)
  else if (_status.mode === 'leader' || getRule('seat_order') === '指定') game.phaseLoopOrdered(first)
  else game.phaseLoop(first)
}

export default {
  sheets: ['chess'],
  /** The engine adds the characters of disabled packs here. The campaign uses them anyway. */
  hiddenCharacters: [],
  start: [
    ({ event }) => {
      showMenuButton()
      if (game.playWaitingReplay()) {
        game.me = ui.create.player()
        return event.finish()
      }
      const chosen = get.config('chess_mode')
      _status.mode = !lib.config.test_game && ['three', 'leader'].includes(chosen) ? chosen : 'combat'
      if (lib.config.test_game) game.saveConfig('additional_player', false, true)
      _status.first_less = _status.mode === 'combat'
      storeDefaults()
      addCharactersAndCards()
      prepareBoard()
      if (_status.mode === 'leader') game.leaderView()
      else if (_status.mode === 'combat') game.chooseCharacter()
      else if (!(event.$sides = takeRematch())) draftSides()
    },
    ({ event, result }) => {
      if (_status.mode === 'three') {
        const { friend, enemy } = event.$sides ?? result
        Object.assign(_status, { mylist: friend, enemylist: enemy, friendBackup: friend, enemyBackup: enemy })
      }
      game.showHistory()
      const first = layBoard()
      if (lib.config.show_handcardbutton) ui.create.teamHands()
      if (_status.mode === 'combat') addSystemButtons()
      if (!_status.auto) ui.control.show()
      event.trigger('gameStart')
      game.gameDraw(first)
      beginTurns(first)
    },
  ],
  translate: { mode_chess_character_config: '战棋模式', mode_chess_card_config: '战棋模式' },
} satisfies Partial<ModeModule>
