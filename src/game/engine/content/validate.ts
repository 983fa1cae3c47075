/** Checks the content of extensions. Obvious mistakes are corrected; invalid content is removed and reported to the author. */
import { cutCycles } from './cycles.ts'
import { findCardError, findSkillError, getCompleteSkill } from './diagnose.ts'
import { brokenSkills, guardFunctions, findExtension } from './guard.ts'
import { NATURES } from '../cards/natures.ts'
import { findPictureTag } from '../queries/characters.ts'
import { findTypo } from './typos.ts'

const isObject = (value: unknown): boolean => typeof value === 'object' && value !== null && !Array.isArray(value)

export const reportDuplicateId = (id: string): void => game.reportError('这个id已被占用，未加入', { id })

/** Corrects small mistakes in the entry of a character. If the entry is invalid, reports this and returns false. */
export const acceptCharacter = (id: string, entry: unknown, extension?: string): entry is CharacterEntry => {
  if (Array.isArray(entry)) {
    if (typeof entry[2] === 'string' && entry[2].trim()) entry[2] = Number(entry[2])
    // A double comma creates an empty entry.
    if (Array.isArray(entry[3])) entry[3] = entry[3].filter(Boolean)
    const [sex, group, hp, skills, tags = []] = entry
    const hasSexAndGroup = sex && [sex, group].every((text) => typeof text === 'string')
    if (hasSexAndGroup && typeof hp === 'number' && hp >= 0 && Array.isArray(skills) && Array.isArray(tags)) return true
  }
  game.reportError("武将应写成['male','wei',4,['技能id']]，未加入", { extension, id })
  return false
}

/** Returns whether the definition of a skill has the right form. If not, reports this. */
export const acceptSkill = (id: string, info: unknown): info is Skill => {
  const trigger = isObject(info) ? ((info as Skill).trigger ?? {}) : undefined
  if (isObject(trigger)) return true
  game.reportError(trigger ? "trigger应写成{player:'phaseBegin'}，技能无效" : '技能应写成{ }中的代码，技能无效', { id })
  return false
}

/** Members of a pack that are not merged into `lib`. */
const PACK_FLAGS = ['mode', 'forbid', 'connect']

const isPile = (list: unknown): boolean => typeof list === 'function' || (Array.isArray(list) && list.every(Array.isArray))

/** Returns whether a member of a pack can be merged into the table or array of the same name in `lib`. */
const canMerge = (key: string, part: unknown): boolean => {
  const table: unknown = lib[key as keyof Lib]
  return [table, part].every((value) => value && typeof value === 'object') && Array.isArray(part) === Array.isArray(table)
}

/** Returns whether an entry of a pack is valid. If not, reports this. */
const acceptEntry = (key: string, id: string, entry: unknown): boolean => {
  if (key === 'character') return acceptCharacter(id, entry)
  if (key === 'skill') return acceptSkill(id, entry)
  if (key !== 'card' || entry) return true
  game.reportError('卡牌没有内容，未加入', { id })
  return false
}

/** Extensions can import packs, too. Reports and removes invalid parts, because the game could not start with them. */
export const removeInvalidParts = (type: 'character' | 'card', packs: Record<string, Record<string, any>>): void => {
  for (const [name, pack] of Object.entries(packs))
    for (const [key, part] of Object.entries(pack)) {
      if (PACK_FLAGS.includes(key) || (type === 'card' && key === 'list' && isPile(part))) continue
      if (canMerge(key, part)) {
        for (const id of Object.keys(part)) if (!acceptEntry(key, id, part[id])) delete part[id]
      } else {
        game.reportError(`包“${name}”中的“${key}”不存在或格式有误，未加入`)
        delete pack[key]
      }
    }
}

const VALID_SUITS = ['heart', 'diamond', 'spade', 'club', 'none']

const isPileRow = (row: unknown): boolean =>
  Array.isArray(row) && VALID_SUITS.includes(row[0]) && Number(row[1]) >= 0 && (row[2] in lib.card || row[2] in NATURES)

/** Returns a text of a skill or card. If a skill has no text, uses the text of the skill from which it inherits. */
const findText = (id: string, kind = ''): string | undefined => {
  const { [id]: { inherit } = {} } = lib.skill
  return lib.translate[id + kind] ?? (inherit && findText(inherit, kind))
}

/** Reports a missing name or description, because players could not see the skill or card. */
const checkTexts = (id: string, kind: string, extension: string): void => {
  if (!findText(id)) game.reportError(`${kind}没有名字`, { extension, id })
  else if (!findText(id, '_info')) game.reportError(`${kind}没有描述（translate中的${id}_info）`, { extension, id })
}

/** Checks that a character's skill can fire and is shown to players. */
const checkSkillOfCharacter = (id: string, extension: string): void => {
  if (!findExtension(id)) return
  const info = getCompleteSkill(lib.skill[id])
  const isIdle = 'content' in info && !('trigger' in info) && !('enable' in info)
  if (isIdle && !findTypo(info, lib.skill, extension)) game.reportError('技能没有trigger或enable，不会发动', { extension, id })
  // Silent or empty skills need no texts, because players do not see them.
  else if (!info.nopop && !info.silent && Object.keys(info).length) checkTexts(id, '技能', extension)
}

const VALID_SEXES = ['male', 'female', 'none']

const checkCharacter = (id: string, old: CharacterEntry | undefined, extension: string): void => {
  const entry: unknown = lib.character[id]
  if (!acceptCharacter(id, entry, extension)) {
    if (old) lib.character[id] = old
    else delete lib.character[id]
    return
  }
  const [sex, group, , skills] = entry
  if (!lib.translate[id]) game.reportError('武将没有名字', { extension, id })
  if (!VALID_SEXES.includes(sex)) game.reportError(`性别“${sex}”应是${VALID_SEXES.join('、')}之一`, { extension, id })
  else if (group && !lib.group.includes(group) && !lib.translate[group])
    game.reportError(`势力“${group}”不存在，已有的是${lib.group.join('、')}`, { extension, id })
  for (const skill of skills) {
    if (lib.skill[skill]) checkSkillOfCharacter(skill, extension)
    else game.reportError(`技能“${skill}”不存在`, { extension, id })
  }
}

const checkSkill = (id: string, extension: string): void => {
  const [error, isCertain] = findSkillError(lib.skill[id], extension) ?? []
  if (!error) return
  if (isCertain) brokenSkills.add(id)
  game.reportError(error, { extension, id })
}

const checkCard = (id: string, extension: string): void => {
  const { skills } = lib.card[id]
  if (typeof skills === 'string') lib.card[id].skills = [skills]
  const error = findCardError(id, extension)
  if (error) game.reportError(error, { extension, id })
  else if (lib.card.list.some((row) => row[2] === id)) checkTexts(id, '卡牌', extension)
}

/** Reports missing pictures. Only for extensions that are stored in the database. */
const checkPictures = (pictures: (string | undefined)[], extension: string): void => {
  const prefix = `db:extension-${extension}:`
  const { image: storedFiles = [] } = lib.config.extensionInfo[extension] ?? {}
  const usedFiles = pictures.flatMap((picture) => (picture?.startsWith(prefix) ? picture.slice(prefix.length) : []))
  const missingFiles = usedFiles.filter((file) => !storedFiles.includes(file))
  if (lib.db && storedFiles.length && missingFiles.length) game.reportError(`没有图片${missingFiles.join('、')}`, { extension })
}

/** Runs code of an extension, and guards the skills and cards that it defines. */
const runGuarded = (extension: string, run: () => void): void => {
  const defined = new Set<object>([lib.skill, lib.card].flatMap(Object.values))
  const waiting = lib.arenaReady!
  const { length } = waiting
  run()
  for (const table of [lib.skill, lib.card])
    for (const [id, definition] of Object.entries(table)) if (!defined.has(definition)) guardFunctions(extension, id, definition)
  // Also guard the skills and cards that the extension defines later, in its callbacks in `lib.arenaReady`.
  for (const later of waiting.splice(length)) waiting.push(() => runGuarded(extension, later))
}

/** Remembers the ids in a table. The returned function lists the ids that were added later. */
const trackNewIds = (table: object): (() => string[]) => {
  const previousIds = new Set(Object.keys(table))
  return () => Object.keys(table).filter((id) => !previousIds.has(id))
}

/** Remembers all characters. The returned function lists those that were added or changed later, with their old entries. */
const trackCharacters = (): (() => [id: string, old?: CharacterEntry][]) => {
  const previousEntries = new Map(Object.entries(lib.character).map(([id, entry]) => [id, JSON.stringify(entry)]))
  return () =>
    Object.entries(lib.character).flatMap(([id, entry]) => {
      const old = previousEntries.get(id)
      return old === JSON.stringify(entry) ? [] : [[id, old && JSON.parse(old)]]
    })
}

/** Restores names and rules texts that an extension has overwritten. Returns the ids of these texts. */
const restoreTexts = (ids: string[], before: Record<string, string>, [, , , , pack]: LoadedExtension): string[] => {
  const packTexts = [pack.skill, pack.character, pack.card, pack].flatMap((part) => part?.translate ?? [])
  return ids.filter((id) => {
    const previousKeys = [id, id + '_info'].filter((key) => before[key])
    const isOverwritten = previousKeys.some((key) =>
      [lib.translate, ...packTexts].some(({ [key]: text }) => text !== undefined && text !== before[key]),
    )
    for (const key of previousKeys) lib.translate[key] = before[key]
    return isOverwritten
  })
}

/** Runs all extensions, then checks their content. An extension can use the skills and cards of extensions that run later. */
export const runAndValidate = (extensions: LoadedExtension[], run: (extension: LoadedExtension) => void): void => {
  const addedContent = extensions.map((extension) => {
    const listChangedCharacters = trackCharacters()
    const newIdFinders = [lib.skill, lib.card].map(trackNewIds)
    const { length } = lib.card.list
    const texts = { ...lib.translate }
    const packCharacters = Object.assign({}, ...Object.values(lib.characterPack))
    runGuarded(extension[0], () => run(extension))
    const [skills, cards] = newIdFinders.map((find) => find())
    const characters = listChangedCharacters()
    // An extension can redefine a character of a disabled pack. Such a character has no previous entry.
    const isRedefined = (id: string): boolean => id in packCharacters && lib.translate[id] !== texts[id]
    const createdCharacters = characters.flatMap(([id, old]) => (old || isRedefined(id) ? [] : id))
    const takenIds = restoreTexts([...skills, ...cards, ...createdCharacters], texts, extension)
    return { extension: extension[0], characters, skills, cards, takenIds, rows: lib.card.list.slice(length) }
  })
  for (const { skills } of addedContent) for (const id of skills) cutCycles('inherit', id)
  for (const { extension, characters, skills, cards, takenIds, rows } of addedContent) {
    for (const id of takenIds) game.reportError('这个id已有名称，请换一个id', { extension, id })
    const checkEntry = (id: string, check: () => void): void => void game.attempt(check, { extension, id })
    for (const id of skills) checkEntry(id, () => checkSkill(id, extension))
    for (const [id, old] of characters) checkEntry(id, () => checkCharacter(id, old, extension))
    for (const id of cards) checkEntry(id, () => checkCard(id, extension))
    checkPictures([...characters.map(([id]) => findPictureTag(id)), ...cards.map((id) => lib.card[id]?.image)], extension)
    const invalidRows = rows.filter((row) => !isPileRow(row))
    if (invalidRows.length) lib.card.list = lib.card.list.filter((row) => !invalidRows.includes(row))
    for (const row of invalidRows) game.reportError(`牌堆中的${JSON.stringify(row)}应写成['heart',8,'卡牌id']，未加入`, { extension })
  }
}
