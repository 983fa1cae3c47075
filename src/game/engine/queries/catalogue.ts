/** Lists drawn from everything there is: card names by type, skills and characters that may be handed out. */
import { define } from '../../base/define.ts'
import { KEPT } from '../rules/offers.ts'

const MODE_SUBTYPES = /^(equip.|hslingjian.|spell_.*)$/s

/** The subtype, for a text that names one; else the type. */
const kindOf = (name: string, type: string): string | undefined => (MODE_SUBTYPES.test(type) ? get.subtype(name) : get.type(name))

/** The names of cards that the running mode may use and that are no special creations. */
const playable = (test: (name: string) => unknown): string[] => {
  const mode = get.mode()
  return Object.keys(lib.card).filter((name) => {
    const kind = lib.card[name]
    return (
      (!kind.mode || kind.mode.includes(mode)) &&
      !kind.destroy &&
      test(name) &&
      !lib.config.bannedcards.includes(name) &&
      !!lib.translate[name + '_info']
    )
  })
}

const queries = {
  /** The card types of the configured mode. */
  types(): string[] {
    const { mode } = lib.config
    const types = new Set<string>()
    for (const name in lib.card) {
      const { mode: modes, forbid } = lib.card[name]
      const type = get.type(name, 'trick')
      if (type && (!modes || modes.includes(mode)) && !forbid?.includes(mode)) types.add(type)
    }
    return [...types]
  },
  typeCard(type: string, filter?: (name: string) => unknown): string[] {
    return playable((name) => (!filter || filter(name)) && kindOf(name, type) === type)
  },
  libCard(filter: (kind: CardKind, name: string) => unknown): string[] {
    return playable((name) => filter(lib.card[name], name))
  },
  /** Names of the cards in play, by type or test. With "trick", delayed tricks count as tricks. */
  inpile(type: string | ((name: string) => unknown), filter?: 'trick' | ((name: string) => unknown)): string[] {
    if (filter === 'trick') return lib.inpile.filter((name) => get.type(name, 'trick') === type)
    if (typeof type === 'function') return lib.inpile.filter(type)
    return lib.inpile.filter((name) => (!filter || filter(name)) && (/^equip.$/s.test(type) ? get.subtype(name) : get.type(name)) === type)
  },
  inpile2(type: string): string[] {
    return get.inpile(type, 'trick')
  },
  /** Every row of the packs' piles of that type, as cards that do not exist. */
  inpilefull(type: string): VirtualCard[] {
    return Object.values(lib.cardPile).flatMap((rows) =>
      rows
        .filter(([, , name]) => lib.inpile.includes(name) && get.type(name) === type)
        .map(([suit, number, name, nature]) => ({ name, suit, number, nature: (nature ?? undefined) as Nature | undefined })),
    )
  },
  /** The basic cards that a skill may make of nothing, those that pass a test, as a dialog lists them. An attack has a nature or none. */
  basicFaces(test: (card: VirtualCard) => unknown): [type: string, number: '', name: string, nature?: string][] {
    const cards: VirtualCard[] = [
      { name: 'sha' },
      { name: 'sha', nature: 'fire' },
      { name: 'sha', nature: 'thunder' },
      { name: 'tao' },
      { name: 'jiu' },
    ]
    return cards.filter(test).map(({ name, nature }) => ['基本', '', name, nature])
  },
  /** The skills that may be given to a seat that did not have them. */
  gainableSkills(filter?: (info: Skill, skill: string, character: string) => unknown, seat?: Player): string[] {
    const skills = new Set<string>()
    for (const id in lib.character) {
      const [, , , own, tags = []] = lib.character[id]
      if (tags.some((tag) => KEPT.includes(tag))) continue
      for (const skill of own) {
        if (lib.filter.skillDisabled(skill) || (filter && !filter(lib.skill[skill], skill, id))) continue
        const combo = seat && lib.skill[skill].ai?.combo
        if (!combo || seat.hasSkill(combo)) skills.add(skill)
      }
    }
    return [...skills]
  },
  gainableCharacters(filter?: (entry: CharacterEntry, id: string) => unknown): string[] {
    return Object.keys(lib.character).filter((id) => (!filter || filter(lib.character[id], id)) && !lib.filter.characterDisabled2(id))
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
