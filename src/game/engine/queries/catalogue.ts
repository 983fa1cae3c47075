/** Lists of card names by type, and of the skills and characters that can be granted. */
import { define } from '../../base/define.ts'
import { PROTECTED_TAGS } from '../rules/offers.ts'

const SUBTYPE_PATTERN = /^(equip.|hslingjian.|spell_.*)$/s

/** Returns the subtype of a card if `type` is a subtype, otherwise its type. */
const getTypeOrSubtype = (name: string, type: string): string | undefined =>
  SUBTYPE_PATTERN.test(type) ? get.subtype(name) : get.type(name)

/** Returns the names of the cards that the running mode can use. */
const listPlayableCards = (test: (name: string) => unknown): string[] => {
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
  /** Returns the card types of the selected mode. */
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
    return listPlayableCards((name) => (!filter || filter(name)) && getTypeOrSubtype(name, type) === type)
  },
  libCard(filter: (kind: CardKind, name: string) => unknown): string[] {
    return listPlayableCards((name) => filter(lib.card[name], name))
  },
  /** Returns the names of the cards in this game that have this type. If `filter` is `'trick'`, delayed tricks count as tricks. */
  inpile(type: string | ((name: string) => unknown), filter?: 'trick' | ((name: string) => unknown)): string[] {
    if (filter === 'trick') return lib.inpile.filter((name) => get.type(name, 'trick') === type)
    if (typeof type === 'function') return lib.inpile.filter(type)
    return lib.inpile.filter((name) => (!filter || filter(name)) && (/^equip.$/s.test(type) ? get.subtype(name) : get.type(name)) === type)
  },
  inpile2(type: string): string[] {
    return get.inpile(type, 'trick')
  },
  /** Returns a virtual card for each card of this type that the packs add to the pile. */
  inpilefull(type: string): VirtualCard[] {
    return Object.values(lib.cardPile).flatMap((rows) =>
      rows
        .filter(([, , name]) => lib.inpile.includes(name) && get.type(name) === type)
        .map(([suit, number, name, nature]) => ({ name, suit, number, nature: (nature ?? undefined) as Nature | undefined })),
    )
  },
  /** Returns the basic cards that pass the test, in the form that `ui.create.buttons()` needs for virtual cards. */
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
  /** Returns the skills that can be granted to a seat. */
  gainableSkills(filter?: (info: Skill, skill: string, character: string) => unknown, seat?: Player): string[] {
    const skills = new Set<string>()
    for (const id in lib.character) {
      const [, , , own, tags = []] = lib.character[id]
      if (tags.some((tag) => PROTECTED_TAGS.includes(tag))) continue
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
