/**
 * Merges the files of a pack, mode or play pack into the module that is registered with `game.import()`. Each pack is a folder:
 *
 * - Every character and card has its own file, with an export that is named like its id:
 *   `export const xiahoudun: Character = { entry, skills, texts }`, `export const sha: CardFile = { kind, texts }`.
 * - The default export of a file contains other parts of the module, for example `connect` or a mode's `start` in `index.ts`, the pile in
 *   `pile.ts`, and skills that no character has in `unassigned.ts`.
 * - `order.ts` defines the order of ids where it matters.
 * - All other exports are helpers for the files in the folder.
 *
 * The build fails if two files in a folder define the same id.
 */

declare global {
  interface Character {
    entry: CharacterEntry
    title?: string
    /** The biography. */
    intro?: string
    /** Returns false for modes in which the character is not offered. */
    filter?: (mode: string) => boolean | void
    /** Characters that form a perfect pair with this one. */
    pairs?: string[]
    skills?: Record<string, Skill>
    /** Cards that only the skills of this character create. */
    cards?: Record<string, CardKind>
    texts: Record<string, string>
  }
  interface CardFile {
    kind: CardKind
    skills?: Record<string, Skill>
    texts: Record<string, string>
  }
  /** The order of the ids in each table, such as `character`, `card` or `ui.create`. Ids that are not listed come last. */
  interface Order {
    order: Record<string, string[]>
  }
}

type Table = Record<string, any>
type ModuleMember = [path: string[], value: unknown]

/** The tables that store the values of these fields. Their keys are the ids of characters or cards. */
const VALUE_TABLES: Record<string, string> = {
  title: 'characterTitle',
  intro: 'characterIntro',
  filter: 'characterFilter',
  pairs: 'perfectPair',
  kind: 'card',
}
/** The tables to which the entries of these fields are copied, under the same keys. */
const ENTRY_TABLES: Record<string, string> = { skills: 'skill', cards: 'card', texts: 'translate' }

/** Members of a module whose values are tables of tables. */
const NESTED_TABLES = ['element', 'ai', 'ui', 'characterPack']

const isTable = (value: unknown): value is Table => typeof value === 'object' && value !== null && !Array.isArray(value)

/** Stands for an empty object in a file, such as `skill: {}`, so that the merged module also contains it. */
const EMPTY_OBJECT = Symbol()

const listMembers = (value: unknown, path: string[], depth: number): ModuleMember[] => {
  if (!depth || !isTable(value)) return [[path, value]]
  const entries = Object.entries(value)
  return entries.length ? entries.flatMap(([key, entry]) => listMembers(entry, [...path, key], depth - 1)) : [[path, EMPTY_OBJECT]]
}

const isCharacterOrCard = (value: unknown): value is Table => isTable(value) && ('entry' in value || 'kind' in value)

/** Converts the exports of a file to members of the module. `characterPath` lists the keys that lead to the table of characters. */
const readExports = (exports: Table, characterPath: string[]): ModuleMember[] =>
  Object.entries(exports).flatMap(([id, file]) => {
    if (id === 'default')
      return Object.entries(file).flatMap(([key, value]) => listMembers(value, [key], NESTED_TABLES.includes(key) ? 2 : 1))
    if (!isCharacterOrCard(file)) return []
    return Object.entries(file).flatMap(([key, value]): ModuleMember[] => {
      if (key === 'entry') return [[[...characterPath, id], value]]
      return key in VALUE_TABLES ? [[[VALUE_TABLES[key], id], value]] : listMembers(value, [ENTRY_TABLES[key]], 1)
    })
  })

const getOrCreateTable = (record: Table, path: string[]): Table => path.reduce((table, key) => (table[key] ??= {}), record)

const sortTable = (table: Table, ids: string[], name: string): void => {
  const entries = { ...table }
  const unknownId = ids.find((id) => !Object.hasOwn(entries, id))
  if (unknownId) throw new Error(`order.ts names ${name}.${unknownId}, which no file defines. Define it, or remove it from order.ts.`)
  for (const id in entries) delete table[id]
  for (const id of [...ids, ...Object.keys(entries)]) table[id] = entries[id]
}

export const mergePack = (type: string, name: string, files: Record<string, Table>): Table => {
  // The characters of a mode are in a separate pack, which is added when the mode starts.
  const characterPath = type === 'mode' ? ['characterPack', `mode_${name}`] : ['character']
  const joined: Table = {}
  for (const [file, exports] of Object.entries(files))
    for (const [path, value] of readExports(exports, characterPath)) {
      if (value === EMPTY_OBJECT) {
        getOrCreateTable(joined, path)
        continue
      }
      const table = getOrCreateTable(joined, path.slice(0, -1))
      const last = path[path.length - 1]
      if (Object.hasOwn(table, last)) {
        const place = path.join('.')
        const firstFile = Object.keys(files).find((other) =>
          readExports(files[other], characterPath).some(([taken]) => taken.join('.') === place),
        )
        throw new Error(`${firstFile} and ${file} both define ${place}. Rename or remove one of them.`)
      }
      table[last] = value
    }
  const { order = {}, ...record } = joined as Table & Partial<Order>
  for (const [table, ids] of Object.entries(order))
    sortTable(getOrCreateTable(record, table === 'character' ? characterPath : table.split('.')), ids, table)
  return { ...record, name }
}
