/** Methods with which extensions add content. `addCharacter()` and `addCard()` replace existing definitions; packs do not. */
import { define } from '../../base/define.ts'
import { acceptCharacter, acceptSkill, reportDuplicateId } from './validate.ts'

interface AddedCharacter {
  sex: string
  group: string
  hp: number
  skills?: string[]
  tags?: CharacterTag[]
  translate: string
  extension?: string
}
interface AddedCard {
  translate: string
  description?: string
  /** How many copies of the card are added to the pile. */
  number?: number
  /** The colour of the copies that are added to the pile. Default: random. */
  color?: 'red' | 'black'
  extension?: string
}
interface AddedMode {
  translate: string
  config?: Record<string, any>
  extension?: string
}

const SUITS_BY_COLOUR = { red: ['heart', 'diamond'], black: ['club', 'spade'], any: ['heart', 'spade', 'diamond', 'club'] }

/** Returns the location of an extension's picture: the database if the extension is stored there, otherwise its folder. */
const getPictureTag = (extension: string, file: string): CharacterTag =>
  _status.evaluatingExtension ? `db:extension-${extension}:${file}` : `ext:${extension}/${file}`

/** If `audio` is a number or a boolean, makes it refer to files of the extension. */
const setOwnAudio = (skill: Skill, extension: string): void => {
  const { audio } = skill
  if (typeof audio === 'number' || typeof audio === 'boolean') skill.audio = `ext:${extension}:${audio}`
}

const setOwnMedia = (name: string, kind: CardKind, extension: string): void => {
  if ((kind.audio as unknown) === 1 || kind.audio === true) kind.audio = 'ext:' + extension
  if (kind.fullskin) kind.image = getPictureTag(extension, name + '.png')
  else if (kind.fullimage) kind.image = getPictureTag(extension, name + '.jpg')
}

/** Tables in which duplicate ids are reported. */
const DEFINITION_TABLES = ['character', 'card', 'skill']

const addEntries = (key: string, entries: object): void => {
  const tables = lib as unknown as Record<string, any>
  const table = (tables[key] ??= {})
  if (Array.isArray(table)) return void table.addArray(entries as unknown[])
  for (const [id, entry] of Object.entries(entries)) {
    if (table[id] && DEFINITION_TABLES.includes(key)) reportDuplicateId(id)
    table[id] ??= entry
  }
}

/** Returns the tables of a pack, without `mode` and `forbid`. */
const listTables = (pack: object): [key: string, entries: Record<string, any>][] =>
  Object.entries(pack).filter(([key, entries]) => key !== 'mode' && key !== 'forbid' && typeof entries === 'object' && entries)

const registerCharacter = (id: string, [, , , skills, tags = []]: CharacterEntry): void => {
  const { forbidai, forbidai_user } = lib.config
  if (tags.includes('boss') || tags.includes('hiddenboss') || forbidai_user?.includes(id)) forbidai.add(id)
  lib.skilllist.addArray(skills)
}

const gameMethods = {
  addCharacter(name: string, info: AddedCharacter): void {
    const { sex, group, hp, skills = [], tags = [], translate, extension } = info
    const owner = _status.extension ?? extension!
    const pack = 'mode_extension_' + owner
    const entry: unknown[] = [sex, group, hp, skills, tags]
    if (!acceptCharacter(name, entry)) return
    entry[4] = [getPictureTag(owner, name + '.jpg'), ...tags]
    lib.character[name] = entry
    ;(lib.characterPack[pack] ??= {})[name] = lib.character[name]
    lib.translate[name] = translate
    lib.translate[pack + '_character_config'] = owner
  },
  addCharacterPack(pack: Omit<CharacterPack, 'name'>, packagename?: string): void {
    const owner = _status.extension ?? '扩展'
    const name = packagename ?? owner
    // Add the texts first, because error messages show the names of characters and skills.
    addEntries('translate', pack.translate ?? {})
    for (const [key, entries] of listTables(pack)) {
      for (const [id, entry] of Object.entries(entries)) {
        if (key === 'character') {
          if (acceptCharacter(id, entry)) {
            ;(entry[4] ??= []).push(getPictureTag(owner, id + '.jpg'))
            registerCharacter(id, entry)
          } else delete entries[id]
        }
        if (key === 'skill') {
          if (acceptSkill(id, entry)) setOwnAudio(entry, owner)
          else entries[id] = {}
        }
      }
      addEntries(key, entries)
    }
    lib.characterPack['mode_extension_' + name] = pack.character ?? {}
    lib.translate[`mode_extension_${name}_character_config`] = name
  },
  addCard(name: string, info: CardKind, info2: AddedCard): void {
    const { translate, description, number, color = 'any', extension } = info2
    const owner = _status.extension ?? extension!
    const pack = 'mode_extension_' + owner
    setOwnMedia(name, info, owner)
    lib.card[name] = info
    lib.translate[name] = translate
    lib.translate[name + '_info'] = description!
    const suits = SUITS_BY_COLOUR[color in SUITS_BY_COLOUR ? color : 'any']
    if (typeof number === 'number') for (let i = 0; i < number; i++) lib.card.list.push([suits.randomGet(), get.rand(1, 13), name])
    lib.translate[pack + '_card_config'] = owner
    ;(lib.cardPack[pack] ??= []).push(name)
  },
  addCardPack(pack: Omit<CardPack, 'name'>, packagename?: string): void {
    const owner = _status.extension ?? '扩展'
    const name = packagename ?? owner
    const names: string[] = (lib.cardPack['mode_extension_' + name] = [])
    lib.translate[`mode_extension_${name}_card_config`] = name
    const { list = [], ...tables } = pack
    const rows = typeof list === 'function' ? list() : list
    // Authors may forget the outer array around a single card.
    lib.card.list.push(...(typeof rows[0] === 'string' ? [rows as unknown as PileRow] : rows))
    addEntries('translate', pack.translate ?? {})
    for (const [key, entries] of listTables(tables)) {
      for (const [id, entry] of Object.entries(entries)) {
        if (key === 'card') {
          setOwnMedia(id, entry, owner)
          names.push(id)
        }
        if (key === 'skill') setOwnAudio(entry, owner)
      }
      addEntries(key, entries)
    }
  },
  /** Returns false if the id is taken. Skills that are added during a game also need `game.finishSkill()`. */
  addSkill(name: string, info: Skill, translate: string, description: string): boolean {
    if (lib.skill[name]) return false
    setOwnAudio(info, _status.extension!)
    lib.skill[name] = info
    lib.translate[name] = translate
    lib.translate[name + '_info'] = description
    return true
  },
  /** Adds a mode to the menu. Its module is registered when the mode is started. */
  addMode(name: string, info: Omit<ModeModule, 'name'>, info2: AddedMode): void {
    const { translate, config, extension } = info2
    const owner = _status.extension ?? extension!
    const splash = getPictureTag(owner, name + '.jpg').replace(/^db:/, '')
    lib.config.all.mode.push(name)
    lib.translate[name] = translate
    lib.mode[name] = { name: translate, config, splash, fromextension: true }
    lib.init.completeMode(name)
    lib.init[`setMode_${name}`] = () => game.import('mode', () => ({ ...info, name }))
    void game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (known) => void ((known[owner] ??= {}).mode ??= []).add(name))
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
