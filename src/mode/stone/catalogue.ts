/** Prepares the cards for a game: creates a card for every minion, shows costs, and lists the cards for random decks. */

declare global {
  interface CardKind {
    /** The cost in action points. */
    stoneact?: number
    /** Only decks of this career can hold the card. Undefined for neutral cards. */
    career?: Career | null
    /** Created only by cards and skills, never found in decks. */
    stonehidden?: boolean
  }
  interface Lib {
    /** The cards for random decks: neutral ones, and those of each career. */
    minions: string[]
    spells: string[]
    careerMinions: Record<string, string[]>
    careerSpells: Record<string, string[]>
  }
  interface Game {
    initStone(): void
  }
  interface Get extends Omit<typeof queries, 'stonecard'> {}
}

const CARD_SUFFIX = '_stonecharacter'
const COMMON_MINION_SKILLS = ['stonesha', 'stoneshan', 'stonedraw']
const MAX_RECASTS_PER_TURN = 3
const RECAST_PROMPT = '将要重铸的牌置入弃牌堆并摸一张牌；主将重铸法术牌或随从牌时，改为获得一张本职业的随机法术'
const CARD_TYPES: Record<number, string> = { 1: 'stonecard', 2: 'stonecharacter' }

export const getMinionTerms = (minion: string): MinionTerms => lib.character[minion][5] as MinionTerms
export const isStoneCard = (name: string): boolean => Object.values(CARD_TYPES).includes(lib.card[name]?.type ?? '')

const queries = {
  /** Returns the names of spells (1), minions (2) or both, without hidden cards. With `career`, returns only cards of this career. */
  stonecard: (kind?: number, career?: string): string[] =>
    Object.keys(lib.card).filter((name) => {
      const info = lib.card[name]
      return isStoneCard(name) && !info.stonehidden && info.type === (CARD_TYPES[kind!] ?? info.type) && (!career || info.career === career)
    }),
  minionCard: (minion: string): string => minion + CARD_SUFFIX,
  minionOf: (card: string): string => card.slice(0, -CARD_SUFFIX.length),
  /** Returns the minions of this cost that can be summoned randomly. */
  minionsCosting: (cost: number): string[] =>
    Object.keys(lib.character).filter((id) => {
      const tags = lib.character[id][4] ?? []
      return tags.includes('stone') && !tags.includes('stonehidden') && getMinionTerms(id)[0] === cost
    }),
}

const addMinion = (id: string, entry: CharacterEntry): void => {
  const [, , , skills, tags = []] = (lib.character[id] = entry)
  if (tags.includes('stonespecial')) return
  skills.addArray(COMMON_MINION_SKILLS)
  const [stoneact, , career = null] = getMinionTerms(id)
  const name = get.minionCard(id)
  const stonehidden = tags.includes('stonehidden')
  lib.card[name] = { ...lib.element.stonecharacter, image: `mode/stone/character/${id}`, stoneact, career, stonehidden }
  lib.translate[name] = lib.translate[id]
  lib.translate[name + '_info'] = get.skillintro(id)
}

const listCards = (): void => {
  const listNeutralCards = (kind: number): string[] => get.stonecard!(kind).filter((name) => !lib.card[name].career)
  const groupByCareer = (kind: number): Record<string, string[]> =>
    Object.fromEntries(lib.careerList.map((career) => [career, get.stonecard!(kind, career)]))
  const isExpensive = (name: string): boolean => lib.card[name].stoneact! >= 3
  lib.spells = listNeutralCards(1)
  lib.minions = listNeutralCards(2).sort((a, b) => Number(isExpensive(a)) - Number(isExpensive(b)))
  lib.careerSpells = groupByCareer(1)
  lib.careerMinions = groupByCareer(2)
}

const labelCost = (kind: CardKind): void => {
  if (kind.type === 'equip') kind.stoneact = 0
  else if (typeof kind.stoneact === 'number' && !kind.addinfo)
    Object.assign(kind, { addinfo: `消耗: ${kind.stoneact}`, addinfomenu: `消耗：${kind.stoneact}` })
}

export default {
  game: {
    initStone(): void {
      for (const [id, entry] of Object.entries(lib.characterPack.mode_stone)) addMinion(id, entry)
      listCards()
      lib.storage.deckList ??= {}
      Object.assign(lib.skill._chongzhu, { usable: MAX_RECASTS_PER_TURN, prompt: RECAST_PROMPT })
      game.fixSeats()
      for (const name in lib.card) labelCost(lib.card[name])
    },
  },
  get: queries,
} satisfies Partial<ModeModule>
