/** Content modules: what a pack, a mode or an extension hands to the game, and its registration. */
import { define } from '../../base/define.ts'

declare global {
  /** The last field is a mode's own: the colour of a boss's mark, the cost of a mech, the terms of a minion. */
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

  /** What every kind of pack may hold. */
  interface PackContent {
    card?: Record<string, CardKind>
    cardType?: Record<string, number>
    skill?: Record<string, Skill>
    translate?: Record<string, string>
    help?: Record<string, string>
  }
  interface CardPack extends PackContent {
    name: string
    /** May be chosen for online rooms. */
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
    /** Answers false for modes in which a character is not offered. */
    characterFilter?: Record<string, (mode: string) => boolean | void>
    perfectPair?: Record<string, string[]>
    connectBanned?: string[]
    mode?: string[]
    forbid?: string[]
  }
  /** Members for the engine's own tables; a member named `init` runs for every new record of its kind. */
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
    /** The content of the root event. */
    start: Content
    startBefore?(): void
    onreinit?(): void
    /** Its style sheets in `layout/mode/`, without their ending. */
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
    /** Brings into a replay what the pack had added to the game. */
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

const modules = {
  /** Files a module until the merge; the last one under a name wins. An extension goes to its own loader. */
  import(type: string, make: any): void {
    if (type === 'extension') return game.loadExtension(make)
    const imported: Record<string, Record<string, object>> = lib.imported
    imported[type] ??= {}
    const { name, ...module } = make(lib, game, ui, get, ai, _status)
    if (name) imported[type][name] = module
  },
}
define(game, modules)

declare global {
  interface Game extends Of<typeof modules> {}
}
