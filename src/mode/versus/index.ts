/** Team battles. Each sub-mode defines its table, the choice of characters, the start of play and what a death means. */
import { endless } from './endless.ts'
import { four } from './four/index.ts'
import { jiange } from './jiange/index.ts'
import { jiangeboss } from './jiange/roster.ts'
import { rooms } from './rooms/index.ts'
import { siguo } from './siguo/index.ts'
import { standard } from './standard/index.ts'
import { three } from './three.ts'
import { two } from './two.ts'

declare global {
  interface SubMode {
    /** The title of replays. By default, it contains the size of the sides. */
    title?: string
    /** Prepares the table before characters are chosen. */
    prepare(): void
    choose(): void
    /** Deals the opening hands and starts the loop of turns. */
    begin(): void
    afterDeath(dead: Player, source?: Player): void
  }
  /** Extensions can replace these methods of the sub-modes. */
  interface Game {
    chooseCharacter(): void
    chooseCharacterThree(): void
    chooseCharacterJiange(): void
    chooseCharacterSiguo(): void
    chooseCharacterTwo(): void
    chooseCharacterFour(): void
    chooseCharacterEndless(): void
    chooseCharacterOL1(): void
    chooseCharacterOL2(): void
    chooseCharacterOL3(): void
    chooseCharacterOL4(): void
    /** These methods run the turns of 自由, 统率 and 剑阁. Other sub-modes use `game.phaseLoop()`. */
    versusPhaseLoop(first: Player): void
    phaseLoopThree(first: Player): void
    phaseLoopJiange(): void
    /** These methods bring a dead seat back as another character. In 自由, `replacePlayer()` does this. */
    replacePlayerTwo(dead: Player, character: string): void
    replacePlayerOL(dead: Player): void
  }
  interface Status {
    firstAct?: Player
  }
}

const OFFLINE_SUB_MODES: Record<string, SubMode> = { standard, three, jiange, siguo, two, four, endless }

export const getSubMode = (): SubMode => (_status.connectMode ? rooms : OFFLINE_SUB_MODES[_status.mode!])

const findSubMode = (): string => {
  const id = _status.brawl?.submode ?? get.config('versus_mode')
  return Object.hasOwn(OFFLINE_SUB_MODES, id) && !lib.config.test_game ? id : 'standard'
}

const recordOpening = (): void => {
  const seats = [...game.players].sort(lib.sort.position).map(({ name, name2, node: { identity: badge } }) => {
    return { name, name2, identity: badge.textContent, color: badge.dataset.color }
  })
  game.startRecording([...seats, !!game.singleHandcard])
}

export default {
  sheets: ['versus'],
  /** Removes the characters and cards of the other sub-modes. Replays keep them all. */
  init() {
    if (localStorage.getItem(lib.configprefix + 'playback') !== null) return
    const id = get.config('versus_mode')
    const { tangzi, liuqi } = lib.characterPack.mode_versus
    if (id === 'siguo') {
      tangzi[1] = ['wei', 'wu'].randomGet()
      liuqi[1] = ['shu', 'qun'].randomGet()
      lib.characterPack.mode_versus = { tangzi, liuqi }
      lib.translate.mode_versus_character_config = '四国武将'
      return
    }
    if (id === 'jiange') lib.characterPack.mode_versus = { ...jiangeboss }
    else delete lib.characterPack.mode_versus
    for (const name of lib.cardPack.mode_versus) delete lib.card[name]
    delete lib.cardPack.mode_versus
  },
  start: [
    ({ event }) => {
      if (game.playWaitingReplay()) {
        game.finishCards()
        return event.finish()
      }
      _status.mode = findSubMode()
      getSubMode().prepare()
    },
    () => {
      getSubMode().choose()
      if (!_status.connectMode) _status.brawl?.chooseCharacterBefore?.()
    },
    ({ event }) => {
      recordOpening()
      event.trigger('gameStart')
      getSubMode().begin()
    },
  ],
  element: {
    player: {
      dieAfter(source) {
        getSubMode().afterDeath(this, source)
      },
    },
  },
  translate: { mode_versus_character_config: '剑阁武将', mode_versus_card_config: '同舟共济' },
} satisfies Partial<ModeModule>
