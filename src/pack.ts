/**
 * A pack, a mode or a play pack is a folder, and its record is the sum of the folder's files:
 *
 * - a character or a card has a file of its own, which exports it under its id with all that belongs to it
 *   (`export const xiahoudun: Character = { entry, skills, texts }`, `export const sha: CardFile = { kind, texts }`);
 * - what belongs to no single one of them is the default export of a file, in the form of the record that the game files:
 *   `index.ts` for `connect`, labels or a mode's `start`, `pile.ts` for the pile, `unassigned.ts` for skills that nobody holds;
 * - `order.ts` lists the ids of the tables whose order matters;
 * - any other export is a table or a helper that the folder's files share.
 *
 * The build joins each folder once too, so an id that two files define never reaches the page.
 */
declare global {
  interface Character {
    entry: CharacterEntry
    title?: string
    /** The biography. */
    intro?: string
    /** Answers false for modes in which the character is not offered. */
    filter?: (mode: string) => boolean | void
    /** Whom it makes a perfect pair with. */
    pairs?: string[]
    skills?: Record<string, Skill>
    /** Cards that only its skills bring into play. */
    cards?: Record<string, CardKind>
    texts: Record<string, string>
  }
  interface CardFile {
    kind: CardKind
    skills?: Record<string, Skill>
    texts: Record<string, string>
  }
  /**
   * The ids of a table in the order in which it holds them, by the table's name: `character`, `card`, `brawl`, or a path such as
   * `ui.create`. One that is not named comes last.
   */
  interface Order {
    order: Record<string, string[]>
  }
}

type Table = Record<string, any>
type Member = [path: string[], value: unknown]

/** Where the parts of a character or card go: under its id, or each entry under its own. */
const OWN: Record<string, string> = {
  title: 'characterTitle',
  intro: 'characterIntro',
  filter: 'characterFilter',
  pairs: 'perfectPair',
  kind: 'card',
}
const SHARED: Record<string, string> = { skills: 'skill', cards: 'card', texts: 'translate' }

/** Members that hold tables of members. */
const NESTED = ['element', 'ai', 'ui', 'characterPack']

const isTable = (value: unknown): value is Table => typeof value === 'object' && value !== null && !Array.isArray(value)

/** Stands for a table without entries: the record gets it, and other files may fill it. */
const EMPTY = Symbol()

const membersOf = (value: unknown, path: string[], depth: number): Member[] => {
  if (!depth || !isTable(value)) return [[path, value]]
  const entries = Object.entries(value)
  return entries.length ? entries.flatMap(([key, entry]) => membersOf(entry, [...path, key], depth - 1)) : [[path, EMPTY]]
}

const isFile = (value: unknown): value is Table => isTable(value) && ('entry' in value || 'kind' in value)

/** What one file adds to the record. `roster` is the path of the table of characters. */
const read = (exports: Table, roster: string[]): Member[] =>
  Object.entries(exports).flatMap(([id, file]) => {
    if (id === 'default') return Object.entries(file).flatMap(([key, value]) => membersOf(value, [key], NESTED.includes(key) ? 2 : 1))
    if (!isFile(file)) return []
    return Object.entries(file).flatMap(([key, value]): Member[] => {
      if (key === 'entry') return [[[...roster, id], value]]
      return key in OWN ? [[[OWN[key], id], value]] : membersOf(value, [SHARED[key]], 1)
    })
  })

const tableAt = (record: Table, path: string[]): Table => path.reduce((table, key) => (table[key] ??= {}), record)

const arrange = (table: Table, ids: string[], name: string): void => {
  const entries = { ...table }
  const unknown = ids.find((id) => !Object.hasOwn(entries, id))
  if (unknown) throw new Error(`order.ts names ${name}.${unknown}, which no file defines: write it, or take it out of the order.`)
  for (const id in entries) delete table[id]
  for (const id of [...ids, ...Object.keys(entries)]) table[id] = entries[id]
}

export const mergePack = (type: string, name: string, files: Record<string, Table>): Table => {
  // A mode's own characters reach the game through its start, out of a pack of their own.
  const roster = type === 'mode' ? ['characterPack', `mode_${name}`] : ['character']
  const joined: Table = {}
  for (const [file, exports] of Object.entries(files))
    for (const [path, value] of read(exports, roster)) {
      if (value === EMPTY) {
        tableAt(joined, path)
        continue
      }
      const table = tableAt(joined, path.slice(0, -1))
      const last = path[path.length - 1]
      if (Object.hasOwn(table, last)) {
        const place = path.join('.')
        const first = Object.keys(files).find((other) => read(files[other], roster).some(([taken]) => taken.join('.') === place))
        throw new Error(`${first} and ${file} both define ${place}: rename one of them, or keep one for both.`)
      }
      table[last] = value
    }
  const { order = {}, ...record } = joined as Table & Partial<Order>
  for (const [table, ids] of Object.entries(order)) arrange(tableAt(record, table === 'character' ? roster : table.split('.')), ids, table)
  return { ...record, name }
}
