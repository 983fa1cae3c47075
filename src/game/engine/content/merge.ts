/** Merges packs and modes into the engine's tables. If two character or card packs define the same id, the first definition is kept. */
import { NATURES } from '../cards/natures.ts'

type AnyTable = Record<string, any>

const isObject = (value: unknown): value is AnyTable => typeof value === 'object' && value !== null

const logDuplicate = (key: string, type: string, pack: string, id: string, kept: unknown, dropped: unknown): void =>
  console.log(`dublicate ${key} in ${type} ${pack}:\n${id}\n: `, kept, '\n', dropped)

/** Adds methods to the objects in `lib.element`. A method named `init` runs for every new object. */
const mergeElements = (elements: AnyTable = {}): void => {
  for (const [kind, members] of Object.entries(elements)) {
    const table: AnyTable = (lib.element[kind] ??= {})
    for (const [name, member] of Object.entries(members as AnyTable)) {
      if (name === 'init') (table.inits ??= []).push(member)
      else table[name] = member
    }
  }
}

/** Copies members. Objects and arrays are merged. */
const mergeOneLevel = (table: AnyTable, members: AnyTable = {}): void => {
  for (const [name, member] of Object.entries(members)) {
    if (isObject(member)) Object.assign((table[name] ??= Array.isArray(member) ? [] : {}), member)
    else table[name] = member
  }
}

const mergeOverrides = ({ element, ai: aiMembers, ui: uiMembers, game: gameMembers, get: getMembers }: Overrides): void => {
  mergeElements(element)
  mergeOneLevel(ai, aiMembers)
  mergeOneLevel(ui, uiMembers)
  Object.assign(game, gameMembers)
  Object.assign(get, getMembers)
}

/** The members of a mode that are not copied into `lib`. */
const MODE_MEMBERS = ['element', 'game', 'ai', 'ui', 'get', 'config', 'onreinit', 'start', 'startBefore', 'init', 'sheets']

/** Merges the running mode, whose members replace those of the engine. */
export const mergeMode = (mode: string, module: Omit<ModeModule, 'name'>): void => {
  mergeOverrides(module)
  lib.init.modeSheets(module.sheets ?? [])
  for (const hook of ['onwash', 'onover'] as const) {
    const members: AnyTable = game
    if (members[hook]) lib[hook].push(members[hook])
    delete members[hook]
  }
  lib.config.banned = lib.config[`${mode}_banned`] ?? []
  lib.config.bannedcards = lib.config[`${mode}_bannedcards`] ?? []
  mergeOneLevel(lib, Object.fromEntries(Object.entries(module).filter(([key]) => !MODE_MEMBERS.includes(key))))
}

type MergeablePack = Partial<Omit<CharacterPack & CardPack, 'name'>>

/**
 * Whether the player has hidden a pack. Other packs can use its contents, but no list shows them. Online games use all packs. A pack that an
 * extension adds to `lib.config.all` cannot be hidden.
 */
const isHidden = (type: 'character' | 'card', pack: string): boolean => {
  const { all, mode, hiddenCharacterPack, hiddenCardPack } = lib.config
  const hidden = type === 'card' ? hiddenCardPack : hiddenCharacterPack
  return mode !== 'connect' && hidden.includes(pack) && !all[`${type}s`].includes(pack)
}

const isPackOn = (type: 'character' | 'card', pack: string): boolean => lib.config[`${type}s`].includes(pack) && !isHidden(type, pack)

/** All skills that the characters of online packs can have. */
let onlineSkills = new Set<string>()

/** Online, no character has these skills, but 加强主公 and 缘江烽火图 give them to players. */
const SKILLS_OF_MODES = ['dangping', 'shelie']

const findOnlineSkills = (packs: MergeablePack[]): Set<string> => {
  const skills: Record<string, Skill> = Object.assign({}, ...packs.map(({ skill }) => skill))
  const found = new Set<string>()
  const addSkillAndDerived = (id: string): void => {
    if (!skills[id] || found.has(id)) return
    found.add(id)
    const { derivation = [], group = [], global = [], inherit = [] } = skills[id]
    for (const next of [derivation, group, global, inherit].flat()) addSkillAndDerived(next)
  }
  for (const { connect, character = {} } of packs)
    if (connect) for (const [, , , own] of Object.values(character)) own.forEach(addSkillAndDerived)
  SKILLS_OF_MODES.forEach(addSkillAndDerived)
  return found
}

/** Returns the definition to merge, or undefined to skip the skill. */
const selectDefinition = (id: string, skill: Skill, enabled: boolean, connect: boolean | undefined): Skill | undefined => {
  const offline = lib.config.mode !== 'connect'
  // Skip the global skills of disabled packs. Online, all packs with `connect` count as enabled.
  if (id.startsWith('_') && !(offline ? enabled : connect)) return undefined
  // Online, a skill that no character can have becomes a stub.
  return offline || connect || onlineSkills.has(id) ? skill : { nopop: skill.nopop, derivation: skill.derivation }
}

/** Merges one table of a pack. Keeps existing entries. With `mergeArrays`, adds new items to existing arrays. */
const mergeEntries = (
  type: 'character' | 'card',
  pack: string,
  key: string,
  value: AnyTable,
  { connect }: MergeablePack,
  mergeArrays: boolean,
  enabled = isPackOn(type, pack),
): void => {
  const table: AnyTable = lib[key as keyof Lib]
  for (const [id, entry] of Object.entries(value)) {
    const admitted = key === 'skill' ? selectDefinition(id, entry, enabled, connect) : entry
    if (admitted === undefined) continue
    if (key === 'translate' && id === pack) {
      lib.translate[`${pack}_${type}_config`] = entry
      continue
    }
    const present = table[id]
    if (present == null) table[id] = admitted
    else if (mergeArrays && Array.isArray(present) && Array.isArray(entry)) present.addArray(entry)
    else logDuplicate(key, type, pack, id, present, entry)
    // Add the card to the list of derived cards. A character pack does not add a card that is already defined.
    if (key === 'card' && (present == null || type === 'card') && table[id].derivation) (lib.cardPack.mode_derivation ??= []).push(id)
  }
}

const mergeCharacters = (pack: string, characters: Record<string, CharacterEntry>): void => {
  const { forbidai, forbidai_user: forbiddenByUser = [] } = lib.config
  for (const [id, entry] of Object.entries(characters)) {
    const tags = (entry[4] ??= [])
    if (tags.includes('boss') || tags.includes('hiddenboss') || forbiddenByUser.includes(id)) forbidai.add(id)
    lib.skilllist.addArray(entry[3])
  }
  mergeEntries('character', pack, 'character', characters, {}, true)
}

/** Returns whether the mode needs the characters of a disabled pack. */
const isNeededByMode = (pack: string, characters: object): boolean => {
  if (isHidden('character', pack)) return false
  const { mode } = lib.config
  if (mode === 'chess' && get.config('chess_mode') === 'leader') {
    // The campaign uses characters of disabled packs only if there are too few others.
    ;(lib as AnyTable).hiddenCharacters.push(...Object.keys(characters))
    return true
  }
  return mode === 'connect' || (mode === 'boss' && pack === 'boss')
}

export const mergeCharacterPacks = (packs: Record<string, MergeablePack>): void => {
  onlineSkills = findOnlineSkills(Object.values(packs))
  for (const [name, pack] of Object.entries(packs)) {
    if (pack.character) lib.characterPack[name] = pack.character
    for (const [key, value] of Object.entries(pack)) {
      if (key === 'mode' || key === 'forbid' || key === 'connect') continue
      if (key === 'character') {
        if (isPackOn('character', name) || isNeededByMode(name, value as object)) mergeCharacters(name, pack.character!)
      } else if (Array.isArray(value)) (lib[key as keyof Lib] as unknown[]).addArray(value)
      else mergeEntries('character', name, key, value as AnyTable, pack, true)
    }
  }
}

/** Returns the cards that a pack adds to the pile, including the player's changes. */
const getPileRows = (pack: string, list: PileRow[] | (() => PileRow[])): PileRow[] => {
  const rows = typeof list === 'function' ? list() : list
  const { bannedpile, addedpile } = lib.config
  lib.cardPile[pack] = rows.slice()
  const banned: number[] = bannedpile[pack] ?? []
  return rows.filter((_, place) => !banned.includes(place)).concat(addedpile[pack] ?? [])
}

/** Returns the cards of a pack that are shown in lists. */
const getListedCards = ({ card = {}, translate = {} }: MergeablePack): string[] =>
  Object.keys(card).filter((id) => !card[id].hidden && translate[id + '_info'])

export const mergeCardPacks = (packs: Record<string, MergeablePack>): void => {
  for (const [name, pack] of Object.entries(packs)) {
    if (!isHidden('card', name)) lib.cardPack[name] = getListedCards(pack)
    for (const [key, value] of Object.entries(pack)) {
      if (key === 'mode' || key === 'forbid' || key === 'connect' || (key === 'help' && isHidden('card', name))) continue
      if (key !== 'list') mergeEntries('card', name, key, value as AnyTable, pack, false)
      else if (lib.config.mode === 'connect') lib.cardPackList![name] = value as PileRow[]
      else if (isPackOn('card', name)) lib.card.list.push(...getPileRows(name, pack.list!))
    }
  }
}

/** Merges packs that were loaded during a game. Their cards are not added to the pile. */
export const mergeLoadedPacks = ({ character = {}, card = {} }: Lib['imported']): void => {
  const { mode: running } = lib.config
  for (const [name, { mode, forbid, connect: _, ...pack }] of Object.entries(character)) {
    if (pack.character) lib.characterPack[name] = pack.character
    if (forbid?.includes(running) || (mode && !mode.includes(running))) continue
    for (const [key, value] of Object.entries(pack)) {
      if (key === 'character') mergeCharacters(name, pack.character!)
      else if (Array.isArray(value)) (lib[key as keyof Lib] as unknown[]).addArray(value)
      else mergeEntries('character', name, key, value as AnyTable, { connect: true }, true, true)
    }
  }
  for (const [name, { mode: _mode, forbid: _forbid, connect: _, list: _list, ...pack }] of Object.entries(card)) {
    lib.cardPack[name] = getListedCards(pack)
    for (const [key, value] of Object.entries(pack)) mergeEntries('card', name, key, value as AnyTable, { connect: true }, false)
  }
}

/** Removes derived cards from the list if the character or pack that creates them is disabled. */
export const filterDerivedCards = (): void => {
  const { mode_derivation: derived } = lib.cardPack
  if (!derived) return
  lib.cardPack.mode_derivation = derived.filter((id) => {
    const { derivation, derivationpack } = lib.card[id]
    if (typeof derivation === 'string' && !lib.character[derivation]) return false
    return typeof derivationpack !== 'string' || isPackOn('card', derivationpack)
  })
  if (!lib.cardPack.mode_derivation.length) delete lib.cardPack.mode_derivation
}

/** The members of a play pack that are not copied into `lib` or `ai`. */
const PLAY_PACK_MEMBERS = ['mode', 'forbid', 'init', 'element', 'game', 'get', 'ui', 'arenaReady']

export const mergePlayPacks = (packs: Record<string, Omit<PlayPack, 'name'>>): void => {
  const { mode, hiddenPlayPack } = lib.config
  for (const [name, pack] of Object.entries(packs)) {
    if (hiddenPlayPack.includes(name) || pack.forbid?.includes(mode) || (pack.mode && !pack.mode.includes(mode))) continue
    mergeOverrides({ element: pack.element, ui: pack.ui, game: pack.game, get: pack.get })
    for (const [key, value] of Object.entries(pack)) {
      if (PLAY_PACK_MEMBERS.includes(key) || !isObject(value)) continue
      const table: AnyTable = key === 'ai' ? ai : ((lib as AnyTable)[key] ??= {})
      for (const [id, entry] of Object.entries(value)) {
        if (key === 'translate' && id === name) continue
        if (table[id] != null) logDuplicate(key, 'play', name, id, table[id], entry)
        table[id] = entry
      }
    }
    if (typeof pack.init === 'function') pack.init()
    if (typeof pack.arenaReady === 'function') lib.arenaReady?.push(pack.arenaReady)
  }
}

/** Removes cards that the running mode does not use, and turns names such as `huosha` into `sha` with a nature. */
export const normalisePile = (): void => {
  const rows = lib.card.list.map(([suit, number, name, ...rest]): PileRow =>
    name in NATURES ? [suit, number, 'sha', NATURES[name], ...(rest.slice(1) as [string[]?])] : [suit, number, name, ...rest],
  )
  lib.card.list = rows.filter(([, , name]) => {
    const kind = lib.card[name]
    return kind && (!kind.mode || kind.mode.includes(lib.config.mode))
  })
}

declare global {
  interface Lib {
    /** The cards that each enabled pack adds to the pile, without the player's changes. */
    cardPile: Record<string, PileRow[]>
    /** Online: the cards that each pack can add to the pile. */
    cardPackList?: Record<string, PileRow[] | (() => PileRow[])>
    connectCharacterPack: string[]
    connectCardPack: string[]
    rank: any
  }
}
lib.cardPile = {}
