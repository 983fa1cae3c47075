/**
 * What people write wrongly in the content of extensions. What they clearly mean is put right; what cannot take part is left out and said to
 * them; everything else goes on.
 */
import { guard } from './guard.ts'

import { NATURES } from '../cards/natures.ts'

const isRecord = (value: unknown): boolean => typeof value === 'object' && value !== null && !Array.isArray(value)

export const reportTaken = (id: string): void => game.reportMistake('这个id已被占用，未加入', { id })

export const isCharacter = (id: string, entry: unknown, extension?: string): entry is CharacterEntry => {
  if (Array.isArray(entry)) {
    if (typeof entry[2] === 'string' && entry[2].trim()) entry[2] = Number(entry[2])
    // A doubled comma leaves a hole.
    if (Array.isArray(entry[3])) entry[3] = entry[3].filter(Boolean)
    const [sex, group, hp, skills, tags = []] = entry
    const isWritten = [sex, group].every((text) => text && typeof text === 'string')
    if (isWritten && typeof hp === 'number' && hp >= 0 && Array.isArray(skills) && Array.isArray(tags)) return true
  }
  game.reportMistake("武将应写成['male','wei',4,['技能id']]，未加入", { extension, id })
  return false
}

export const isSkill = (id: string, info: unknown): info is Skill => {
  const trigger = isRecord(info) ? ((info as Skill).trigger ?? {}) : undefined
  if (isRecord(trigger)) return true
  game.reportMistake(trigger ? "trigger应写成{player:'phaseBegin'}，技能无效" : '技能应写成{ }中的代码，技能无效', { id })
  return false
}

const SUITS = ['heart', 'diamond', 'spade', 'club', 'none']

const isRow = (row: unknown): boolean =>
  Array.isArray(row) && SUITS.includes(row[0]) && Number(row[1]) >= 0 && (row[2] in lib.card || row[2] in NATURES)

const checkCharacter = (id: string, extension: string): void => {
  const entry: unknown = lib.character[id]
  if (!isCharacter(id, entry, extension)) return void delete lib.character[id]
  if (!lib.translate[id]) game.reportMistake('武将没有名字', { extension, id })
  for (const skill of entry[3]) if (!lib.skill[skill]) game.reportMistake(`技能“${skill}”不存在`, { extension, id })
}

/** Runs code of an extension, and guards the skills and cards that it defines: there, or later, when the table stands. */
const runGuarded = (extension: string, run: () => void): void => {
  const defined = new Set<object>([lib.skill, lib.card].flatMap(Object.values))
  const waiting = lib.arenaReady!
  const { length } = waiting
  run()
  for (const table of [lib.skill, lib.card])
    for (const [id, definition] of Object.entries(table)) if (!defined.has(definition)) guard(extension, id, definition)
  for (const later of waiting.splice(length)) waiting.push(() => runGuarded(extension, later))
}

/** Runs the extensions and then looks at what came with them: one may use the skills and cards of another. */
export const checkBrought = (extensions: LoadedExtension[], run: (extension: LoadedExtension) => void): void => {
  const brought = extensions.map((extension) => {
    const known = new Set(Object.keys(lib.character))
    const { length } = lib.card.list
    runGuarded(extension[0], () => run(extension))
    const characters = Object.keys(lib.character).filter((id) => !known.has(id))
    return { extension: extension[0], characters, rows: lib.card.list.slice(length) }
  })
  for (const { extension, characters, rows } of brought) {
    for (const id of characters) checkCharacter(id, extension)
    const wrong = rows.filter((row) => !isRow(row))
    if (wrong.length) lib.card.list = lib.card.list.filter((row) => !wrong.includes(row))
    for (const row of wrong) game.reportMistake(`牌堆中的${JSON.stringify(row)}应写成['heart',8,'卡牌id']，未加入`, { extension })
  }
}
