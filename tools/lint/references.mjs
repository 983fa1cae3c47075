// What content refers to by name, against what all content defines. Tables are read as they are, code by its literal names.

const STAGE = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
/** Events that are named after a card, a skill or another event. */
const DERIVED = /^(equip_|lose_)|(ContentBefore|ContentAfter|Cancel|Inserted)$/

/** Places in code that hold names. A call's arguments are read up to the first bracket. */
const FIRED = /\.trigger\((.*)\)/g
const CREATED = /\b(?:createEvent|insertEvent|begin\d*)\(([^()]*)/g
const MADE = { skill: /\blib\.skill\.(\w+) (?:\?\?|\|\|)?= /g, card: /\blib\.card\.(\w+) (?:\?\?|\|\|)?= /g }
const USED = [
  ['skill', 'given in code', /\.add(?:Skill|SkillLog|TempSkill|GlobalSkill)\(("\w+"(?=[,)])|\[[^\]()]*\])/g],
  ['skill', 'lent in code', /\.addAdditionalSkill\([^,()]+, ("\w+"(?=[,)])|\[[^\]()]*\])/g],
  ['trigger', 'ends a temporary skill', /\.addTempSkill\([^,()]+, ("\w+"(?=[,)])|\[[^\]()]*\]|\{[^}()]*\})/g],
  ['card', 'made in code', /\.createCard\(("\w+")[,)]/g],
  // Those to the relay begin with "server", and are its own.
  ['message', 'sent', /\.(?:send|broadcast(?:All)?)\(("(?!server")\w+")/g],
]
/** What a seat or a card stores: under a skill's id, or under a name that is set, a key or a text somewhere. `lib.storage` is a mode's. */
const STORED = /(?<!\blib)\.storage\.(\w+)/g
const WRITTEN = /\bstorage\.(\w+)(?: (?:\?\?|\|\||[-+])?=(?!=)|\+\+|--)|(\w+): |"(\w+)"/g
const READ = /\blib\.skill\.(?!global(?:map)?\b)(\w+)[.[]/g

const captured = (text, pattern) => Array.from(text.matchAll(pattern), ([, found]) => found)
const literals = (text, pattern) => captured(text, pattern).flatMap((code) => captured(code, /"(\w+)"/g))

const isTable = (value) => typeof value === 'object' && value !== null && !Array.isArray(value)
const isCharacter = (value) => Array.isArray(value) && typeof value[2] === 'number' && Array.isArray(value[3])

/** The definitions in a record, however deep: a mode keeps some in tables that only its sub-modes load. */
const definitionsIn = (record, found = { skill: [], card: [], character: [], rows: [] }) => {
  for (const [key, value] of Object.entries(record)) {
    if (isCharacter(value)) found.character.push([key, value])
    else if (key === 'list' && Array.isArray(value)) found.rows.push(...value.filter(Array.isArray))
    else if (!isTable(value)) continue
    else if (key === 'skill' || key === 'card') found[key].push(...Object.entries(value))
    else definitionsIn(value, found)
  }
  return found
}

const withSubSkills = ([id, skill]) => [[id, skill], ...Object.entries(skill.subSkill ?? {}).map(([key, sub]) => [`${id}_${key}`, sub])]

/** Every [kind, place, names] that a source needs. */
const referencesOf = ({ text, skill: skills, card: cards, character: characters, rows }) => [
  ...characters.map(([id, entry]) => ['skill', `held by ${id}`, entry[3]]),
  ...skills.flatMap(([id, skill]) => [
    ...['group', 'inherit', 'global', 'derivation'].map((field) => ['skill', `${field} of ${id}`, skill[field]]),
    ['card', `viewAs of ${id}`, isTable(skill.viewAs) ? skill.viewAs.name : skill.viewAs],
    ['trigger', `heard by ${id}`, Object.values(skill.trigger ?? {}).flat()],
  ]),
  ...cards.flatMap(([id, kind]) => [
    ...['skills', 'global'].map((field) => ['skill', `${field} of the card ${id}`, kind[field]]),
    ['card', `autoViewAs of ${id}`, kind.autoViewAs],
  ]),
  ['card', 'in the pile', rows.map((row) => row[2])],
  ['skill', 'read in code', captured(text, READ)],
  ['stored value', 'read in code', captured(text, STORED)],
  ...USED.map(([kind, place, pattern]) => [kind, place, literals(text, pattern)]),
]

/** Tells for each kind of name whether these contents define it. */
const whatExists = (contents) => {
  const all = (read) => new Set(contents.flatMap(read))
  const defined = (kind) => all((content) => [...content[kind].map(([id]) => id), ...captured(content.text, MADE[kind])])
  const [skills, cards] = [defined('skill'), defined('card')]
  const written = all(({ text }) => Array.from(text.matchAll(WRITTEN), ([, set, key, literal]) => set ?? key ?? literal))
  const messages = all(({ messages = [] }) => messages)
  const fired = all(({ text }) => literals(text, FIRED))
  const events = all(({ text, bodies }) => ['useCardTo', ...bodies, ...literals(text, CREATED)])
  const isEvent = (name) => [events, skills, cards].some((names) => names.has(name) || names.has(name.replace(DERIVED, '')))
  const exists = {
    skill: (name) => skills.has(name.replace(/_roundcount$/, '')),
    'stored value': (name) => written.has(name) || exists.skill(name),
    card: (name) => cards.has(name.replace(/^(huo|lei)sha$/, 'sha')),
    message: (name) => messages.has(name),
    trigger: (name) => fired.has(name) || (STAGE.test(name) && isEvent(name.match(STAGE)[1])),
  }
  return exists
}

/**
 * A source is a script's `text`, its `record`, the names of its event `bodies`, and those of the `messages` that it takes. One that is `unlisted` is not loaded with the
 * others, which do without it. Answers { source, kind, place, name } for each.
 */
export const findDangling = (sources) => {
  const contents = sources.map((source) => {
    const found = definitionsIn(source.record)
    return { ...source, ...found, skill: found.skill.flatMap(withSubSkills) }
  })
  const inAll = whatExists(contents)
  const inListed = whatExists(contents.filter(({ unlisted }) => !unlisted))
  return contents.flatMap((source) =>
    referencesOf(source).flatMap(([kind, place, names]) =>
      [...new Set([names].flat())]
        .filter((name) => typeof name === 'string' && !(source.unlisted ? inAll : inListed)[kind](name))
        .map((name) => ({ source, kind, place, name })),
    ),
  )
}
