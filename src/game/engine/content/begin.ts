/** Starts the game: merges the registered modules, runs the extensions, and creates the table and the root event. */
import { define } from '../../base/define.ts'
import { runAndValidate, acceptSkill, removeInvalidParts, reportDuplicateId } from './validate.ts'
import { filterDerivedCards, mergeCardPacks, mergeCharacterPacks, mergeMode, mergePlayPacks, normalisePile } from './merge.ts'

declare global {
  /** An enabled extension, which runs after the packs have been merged. */
  type LoadedExtension = [
    name: string,
    content: ((config: Record<string, any>, pack: ExtensionPackage) => void) | undefined,
    config: Record<string, any>,
    stored: boolean,
    pack: ExtensionPackage,
  ]
  interface ExtensionPackage {
    character?: Omit<CharacterPack, 'name'>
    card?: Omit<CardPack, 'name'>
    skill?: { skill: Record<string, Skill>; translate: Record<string, string> }
    [key: string]: any
  }
  interface Status {
    /** The extension that is running. */
    extension?: string
    /** Whether the code of `extension` comes from the browser's storage instead of a folder. */
    evaluatingExtension?: boolean
    connectMode?: boolean
  }
  interface Init {
    start?: Content
    startBefore?: () => void
    [setMode: `setMode_${string}`]: any
  }
  /** Globals that other scripts set before the game starts. */
  interface Window {
    tavrik_character_rank?: unknown
    isTavrikServer?: string
    game?: Game
  }
}

/** Loads the player's changes to the pile: cards to leave out, and cards to add. */
const loadCustomPile = (): void => {
  const { customcardpile, mode } = lib.config
  if (mode === 'connect') {
    lib.cardPackList = {}
    return
  }
  const [banned, added] = get.own(customcardpile, get.config('cardpilename') || '当前牌堆') ?? [{}, {}]
  lib.config.bannedpile = get.copy(banned)
  lib.config.addedpile = get.copy(added)
}

const addAvatarChoices = (): void => {
  const option = lib.mode.connect?.config?.connect_avatar
  if (!option) return
  const ids = Object.keys(lib.character).sort(lib.sort.capt)
  option.item = Object.fromEntries(ids.map((id) => [id, lib.translate[id]]))
}

/** Runs an extension and adds its content. An error in one part does not affect the other parts. */
const runExtension = ([name, content, config, stored, pack]: LoadedExtension): void => {
  _status.evaluatingExtension = stored
  lib.init.runAsExtension(name, () => {
    game.attempt(() => content?.(config, pack))
    const { character, card, skill } = pack
    // Accept `translate` at every level of the package, because authors often misplace a closing bracket.
    for (const texts of [skill?.translate, pack.translate, character?.character?.translate, card?.card?.translate, skill?.skill?.translate])
      for (const [id, text] of Object.entries(texts ?? {})) lib.translate[id] ??= text as string
    for (const entries of [character?.character, card?.card, skill?.skill]) delete entries?.translate
    for (const [kind, part] of Object.entries({ character, card, skill }))
      if (part && !(kind in part) && Object.keys(part).length) game.reportError(`package的${kind}中还要有一层${kind}，未加入`)
    if (character?.character && Object.keys(character.character).length)
      game.attempt(() => game.addCharacterPack(get.copy(character), name))
    if (card?.card && Object.keys(card.card).length) game.attempt(() => game.addCardPack(get.copy(card), name))
    for (const id in skill?.skill) {
      const { [id]: text, [id + '_info']: description } = skill.translate ?? {}
      const info = acceptSkill(id, skill.skill[id]) ? get.copy(skill.skill[id]) : {}
      if (!game.addSkill(id, info, text, description)) reportDuplicateId(id)
    }
  })
  delete _status.evaluatingExtension
}

export const queueModeStart = (mode: string, start: Content): void => {
  game.createEvent('game', false).setContent(start)
  const text = String(Array.isArray(start) ? start.join() : start)
  // Modes of extensions may forget to end the loading screen.
  if (lib.mode[mode]?.fromextension && !text.includes('onfree')) setTimeout(lib.init.onfree, 500)
}

const filterOnlinePacks = (packs: Record<string, object>, listed: string[]): string[] =>
  listed.filter((id) => packs[id] && 'connect' in packs[id])

const initMethods = {
  /** Starts the game. */
  proceed2(): void {
    const { imported, config } = lib
    const { mode } = config
    const { character = {}, card = {}, play = {} } = imported
    const module = imported.mode![mode]
    delete window.game
    lib.rank = window.tavrik_character_rank ?? {}
    delete window.tavrik_character_rank
    mergeMode(mode, module)
    lib.init.start = module.start
    lib.init.startBefore = module.startBefore
    module.init?.()

    removeInvalidParts('character', character)
    removeInvalidParts('card', card)
    mergeCharacterPacks(character)
    addAvatarChoices()
    loadCustomPile()
    mergeCardPacks(card)
    filterDerivedCards()
    if (mode !== 'connect') for (const [name, pack] of Object.entries(play)) game.attempt(() => mergePlayPacks({ [name]: pack }))
    lib.connectCharacterPack = filterOnlinePacks(character, config.all.characters)
    lib.connectCardPack = filterOnlinePacks(card, config.all.cards)
    if (mode === 'connect') _status.connectMode = true
    else normalisePile()

    if (window.isTavrikServer || (config.dev && (!_status.connectMode || config.debug))) lib.cheat.i()
    config.sort_card = get.sortCard(config.sort)!
    for (const type of ['character', 'card', 'mode', 'play'] as const) delete imported[type]
    for (const name of Object.keys(lib.init)) if (name.startsWith('setMode_')) delete lib.init[name as `setMode_${string}`]

    if (!_status.connectMode) runAndValidate(lib.extensions ?? [], runExtension)
    delete lib.extensions
    lib.init.startBefore?.()
    delete lib.init.startBefore

    ui.create.arena()
    const start = lib.init.start
    delete lib.init.start
    queueModeStart(mode, start)
    game.loop()
  },
}
define(lib.init, initMethods)

declare global {
  interface Init extends Of<typeof initMethods> {}
}
