// Finds references to skills, cards, triggers, stored values and messages that nothing defines, and characters without a name.
// In code, it only finds names in string literals. In rules texts, it finds the names in 【】 that players cannot find on any card or skill.

/** Matches triggers that consist of an event and a stage, such as `damageBegin`. */
const STAGE_TRIGGER = /^(.+?)(Before|Begin|End|After|Omitted|Cancelled|Skipped)$/
/** Prefixes and suffixes that turn the name of a card, skill or event into the name of another event. */
const DERIVED_EVENT_PARTS = /^(equip_|lose_)|(ContentBefore|ContentAfter|Cancel|Inserted)$/

/** Matches the arguments of calls that trigger an event. */
const TRIGGER_CALLS = /\.trigger\((.*)\)/g
const EVENT_CALLS = /\b(?:createEvent|insertEvent|begin\d*)\(([^()]*)/g
const DEFINITIONS = { skill: /\blib\.skill\.(\w+) (?:\?\?|\|\|)?= /g, card: /\blib\.card\.(\w+) (?:\?\?|\|\|)?= /g }
const REFERENCES = [
  ['skill', 'given in code', /\.add(?:Skill|SkillLog|TempSkill|GlobalSkill)\(("\w+"(?=[,)])|\[[^\]()]*\])/g],
  ['skill', 'lent in code', /\.addAdditionalSkill\([^,()]+, ("\w+"(?=[,)])|\[[^\]()]*\])/g],
  ['trigger', 'ends a temporary skill', /\.addTempSkill\([^,()]+, ("\w+"(?=[,)])|\[[^\]()]*\]|\{[^}()]*\})/g],
  ['card', 'made in code', /\.createCard\(("\w+")[,)]/g],
  // Skip messages to the relay, which begin with "server".
  ['message', 'sent', /\.(?:send|broadcast(?:All)?)\(("(?!server")\w+")/g],
]
/** Matches code that reads a stored value of a seat or card. Excludes `lib.storage`, which is the saved data of a mode. */
const STORAGE_READS = /(?<!\blib)\.storage\.(\w+)/g
/** Matches possible names of stored values: members of `storage`, and any key or string, because the code may compute the name. */
const STORAGE_WRITES = /\bstorage\.(\w+)(?: (?:\?\?|\|\||[-+])?=(?!=)|\+\+|--)|(\w+): |"(\w+)"/g
/** Matches the names of cards and skills in rules texts. */
const DISPLAYED_NAMES = /[【〖]([^】〗]+)[】〗]/g
/** Matches words that rules texts put before the name of a card, such as 火杀. */
const NAME_PREFIX = /^(火|雷|普通)/
const SKILL_READS = /\blib\.skill\.(?!global(?:map)?\b)(\w+)[.[]/g

const findCaptures = (text, pattern) => Array.from(text.matchAll(pattern), ([, found]) => found)
const findLiterals = (text, pattern) => findCaptures(text, pattern).flatMap((code) => findCaptures(code, /"(\w+)"/g))

const isObject = (value) => typeof value === 'object' && value !== null && !Array.isArray(value)
const isCharacter = (value) => Array.isArray(value) && typeof value[2] === 'number' && Array.isArray(value[3])

/** Returns the definitions at any depth of a record. Some modes keep the definitions of a variant in a nested table. */
const findDefinitions = (record, found = { skill: [], card: [], translate: [], character: [], rows: [] }) => {
  for (const [key, value] of Object.entries(record)) {
    if (isCharacter(value)) found.character.push([key, value])
    else if (key === 'list' && Array.isArray(value)) found.rows.push(...value.filter(Array.isArray))
    else if (!isObject(value)) continue
    else if (['skill', 'card', 'translate'].includes(key)) found[key].push(...Object.entries(value))
    else findDefinitions(value, found)
  }
  return found
}

const listSubSkills = ([id, skill]) => [[id, skill], ...Object.entries(skill.subSkill ?? {}).map(([key, sub]) => [`${id}_${key}`, sub])]

/** Returns the references in a source, as [kind, place, names]. */
const findReferences = ({ text, skill: skills, card: cards, translate: texts, character: characters, rows }) => [
  ...characters.map(([id, entry]) => ['skill', `held by ${id}`, entry[3]]),
  ['text', 'the name of a character', characters.map(([id]) => id)],
  ...skills.flatMap(([id, skill]) => [
    ...['group', 'inherit', 'global', 'derivation'].map((field) => ['skill', `${field} of ${id}`, skill[field]]),
    ['card', `viewAs of ${id}`, isObject(skill.viewAs) ? skill.viewAs.name : skill.viewAs],
    ['trigger', `heard by ${id}`, Object.values(skill.trigger ?? {}).flat()],
  ]),
  ...cards.flatMap(([id, kind]) => [
    ...['skills', 'global'].map((field) => ['skill', `${field} of the card ${id}`, kind[field]]),
    ['card', `autoViewAs of ${id}`, kind.autoViewAs],
  ]),
  ...texts
    .filter(([id]) => id.includes('_info'))
    .map(([id, rules]) => ['displayed name', `in the text ${id}`, findCaptures(String(rules), DISPLAYED_NAMES)]),
  ['card', 'in the pile', rows.map((row) => row[2])],
  ['skill', 'read in code', findCaptures(text, SKILL_READS)],
  ['stored value', 'read in code', findCaptures(text, STORAGE_READS)],
  ...REFERENCES.map(([kind, place, pattern]) => [kind, place, findLiterals(text, pattern)]),
]

/** Returns a function for each kind of reference, which checks whether `contents` define a name. */
const createLookup = (contents) => {
  const collect = (read) => new Set(contents.flatMap(read))
  const collectDefinedIds = (kind) =>
    collect((content) => [...content[kind].map(([id]) => id), ...findCaptures(content.text, DEFINITIONS[kind])])
  const [skills, cards] = [collectDefinedIds('skill'), collectDefinedIds('card')]
  const storedNames = collect(({ text }) => Array.from(text.matchAll(STORAGE_WRITES), ([, set, key, literal]) => set ?? key ?? literal))
  const texts = collect(({ translate }) => translate.map(([id]) => id))
  const displayedNames = collect(({ translate }) => translate.map(([, text]) => text))
  const messages = collect(({ messages = [] }) => messages)
  const triggers = collect(({ text }) => findLiterals(text, TRIGGER_CALLS))
  const events = collect(({ text, bodies }) => ['useCardTo', ...bodies, ...findLiterals(text, EVENT_CALLS)])
  const isEvent = (name) => [events, skills, cards].some((names) => names.has(name) || names.has(name.replace(DERIVED_EVENT_PARTS, '')))
  const lookup = {
    skill: (name) => skills.has(name.replace(/_roundcount$/, '')),
    'stored value': (name) => storedNames.has(name) || lookup.skill(name),
    card: (name) => cards.has(name.replace(/^(huo|lei)sha$/, 'sha')),
    // Characters of kingdom war can have the name of the usual version.
    text: (id) => texts.has(id) || texts.has(id.replace(/^gz_/, '')),
    'displayed name': (name) => displayedNames.has(name) || displayedNames.has(name.replace(NAME_PREFIX, '')),
    message: (name) => messages.has(name),
    trigger: (name) => triggers.has(name) || (STAGE_TRIGGER.test(name) && isEvent(name.match(STAGE_TRIGGER)[1])),
  }
  return lookup
}

/**
 * Finds references to names that no source defines. A source has these members:
 * - `text`: the code of a script.
 * - `record`: the skills, cards and characters of the script.
 * - `bodies`: the names of the events that the script defines.
 * - `messages`: the names of the online messages that the script handles.
 * - `unlisted`: whether the script is not loaded by default. Scripts that are loaded by default cannot refer to its names.
 */
export const findDangling = (sources) => {
  const contents = sources.map((source) => {
    const found = findDefinitions(source.record)
    return { ...source, ...found, skill: found.skill.flatMap(listSubSkills) }
  })
  const allDefinitions = createLookup(contents)
  const listedDefinitions = createLookup(contents.filter(({ unlisted }) => !unlisted))
  return contents.flatMap((source) =>
    findReferences(source).flatMap(([kind, place, names]) =>
      [...new Set([names].flat())]
        .filter((name) => typeof name === 'string' && !(source.unlisted ? allDefinitions : listedDefinitions)[kind](name))
        .map((name) => ({ source, kind, place, name })),
    ),
  )
}
