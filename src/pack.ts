/**
 * A pack, a mode or a play pack is a folder, and its record is the sum of the folder's files:
 *
 * - a character or a card has a file of its own, which exports it under its id with all that belongs to it
 *   (`export const xiahoudun: Character = { entry, skills, texts }`, `export const sha: CardFile = { kind, texts }`);
 * - what belongs to no single one of them is the default export of a file, in the form of the record that the game files:
 *   `index.ts` for `connect`, labels or a mode's `start`, `pile.ts` for the pile, `unheld.ts` for skills that nobody holds;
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
}

type Table = Record<string, any>
type Member = [path: string[], value: unknown]

/** Where the parts of a character or card go: under its id, or each entry under its own. */
const OWN: Record<string, string> = {
  entry: 'character',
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

const membersOf = (table: Table, path: string[], depth: number): Member[] =>
  Object.entries(table).flatMap(([key, value]) =>
    depth > 1 && isTable(value) ? membersOf(value, [...path, key], depth - 1) : [[[...path, key], value]],
  )

const partsOf = (id: string, parts: Table): Member[] =>
  Object.entries(parts).flatMap(([key, value]) => (key in OWN ? [[[OWN[key], id], value]] : membersOf(value, [SHARED[key]], 1)))

const isFile = (value: unknown): value is Table => isTable(value) && ('entry' in value || 'kind' in value)

/** What one file adds to the record. */
const read = (exports: Table): Member[] =>
  Object.entries(exports).flatMap(([id, value]) => {
    if (id === 'default') return Object.keys(value).flatMap((key) => membersOf({ [key]: value[key] }, [], NESTED.includes(key) ? 3 : 2))
    return isFile(value) ? partsOf(id, value) : []
  })

export const joinPack = (type: string, name: string, files: Record<string, Table>): Table => {
  const record: Table = {}
  for (const [file, exports] of Object.entries(files))
    for (const [path, value] of read(exports)) {
      const last = path[path.length - 1]
      let table = record
      for (const key of path.slice(0, -1)) table = table[key] ??= {}
      if (Object.hasOwn(table, last)) {
        const place = path.join('.')
        const first = Object.keys(files).find((other) => read(files[other]).some(([taken]) => taken.join('.') === place))
        throw new Error(`${first} and ${file} both define ${place}: rename one of them, or keep one for both.`)
      }
      table[last] = value
    }
  if (type === 'mode' && record.character) {
    // A mode's own characters reach the game through its start, out of a pack of their own.
    record.characterPack = { [`mode_${name}`]: record.character }
    delete record.character
  }
  return { ...record, name }
}
