/** The modules that packs, modes and extensions register with `game.import()`. */
import { define } from '../../base/define.ts'

declare global {
  /** The definition of a character. `ofMode` is data for one mode, such as the cost of a minion. */
  type CharacterEntry = [
    sex: string,
    group: string,
    hp: number,
    skills: string[],
    tags?: CharacterTag[],
    ofMode?: string | number | MinionTerms,
  ]
  type MinionTerms = [cost: number, cards: number, career?: string]
  type Shared = [lib: Lib, game: Game, ui: Ui, get: Get, ai: Ai, _status: Status]

  /** The tables that all kinds of packs can have. */
  interface PackContent {
    card?: Record<string, CardKind>
    cardType?: Record<string, number>
    skill?: Record<string, Skill>
    translate?: Record<string, string>
    help?: Record<string, string>
  }
  interface CardPack extends PackContent {
    name: string
    /** The pack can be enabled in online rooms. */
    connect?: boolean
    list?: PileRow[] | (() => PileRow[])
    mode?: string[]
    forbid?: string[]
  }
  interface CharacterPack extends PackContent {
    name: string
    connect?: boolean
    character?: Record<string, CharacterEntry>
    characterIntro?: Record<string, string>
    characterTitle?: Record<string, string>
    /** The keys are character ids. Each function returns false for modes that do not offer the character. */
    characterFilter?: Record<string, (mode: string) => boolean | void>
    perfectPair?: Record<string, string[]>
    connectBanned?: string[]
    mode?: string[]
    forbid?: string[]
  }
  /** Members that are added to the engine or replace its own. A method named `init` in `element` runs for every new object. */
  interface Overrides {
    element?: {
      player?: Partial<Player> & ThisType<Player>
      card?: Partial<Card> & ThisType<Card>
      content?: Record<string, Content>
      [kind: string]: any
    }
    game?: Partial<Game> & { onwash?(): unknown; onover?(result?: boolean): void; [member: string]: any }
    get?: Partial<Get> & Record<string, any>
    ui?: Record<string, any>
    ai?: Record<string, any>
    init?(): void
  }
  interface ModeModule extends PackContent, Overrides {
    name: string
    /** The content of the `game` event, which contains all other events of a game. */
    start: Content
    startBefore?(): void
    onreinit?(): void
    /** The names of the mode's style sheets in `layout/mode/`, without `.css`. */
    sheets?: string[]
    config?: Record<string, any>
    characterPack?: Record<string, Record<string, CharacterEntry>>
    cardPack?: Record<string, string[]>
    [table: string]: any
  }
  interface PlayPack extends PackContent, Overrides {
    name: string
    mode?: string[]
    forbid?: string[]
    arenaReady?(): void
    /** Adds the pack's cards and skills to a replay. `init` is the data that the pack has recorded. */
    video?(init?: any): void
    [table: string]: any
  }
  interface Modules {
    card: CardPack
    character: CharacterPack
    mode: ModeModule
    play: PlayPack
  }
}

const gameMethods = {
  /** Registers a module, which is merged when the game starts. A later module replaces an earlier one with the same name. */
  import(type: string, make: any): void {
    if (type === 'extension') return game.loadExtension(make)
    const imported: Record<string, Record<string, object>> = lib.imported
    imported[type] ??= {}
    const { name, ...module } = make(lib, game, ui, get, ai, _status)
    if (name) imported[type][name] = module
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
