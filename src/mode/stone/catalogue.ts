/** Readies the catalogue for a game: every minion becomes a card, every card shows its cost, and decks know what to draw from. */
declare global {
  interface CardKind {
    /** What a leader pays for it, in action points. */
    stoneact?: number
    /** Whose decks may hold it; everybody's without one. */
    career?: Career | null
    /** Only cards and skills make it. */
    stonehidden?: boolean
  }
  interface Lib {
    /** What decks are made of: the neutral cards, and those of each career. */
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

const ENDING = '_stonecharacter'
const RULE_SKILLS = ['stonesha', 'stoneshan', 'stonedraw']
const RECASTS = 3
const RECASTING = '将要重铸的牌置入弃牌堆并摸一张牌；主将重铸法术牌或随从牌时，改为获得一张本职业的随机法术'
const TYPES: Record<number, string> = { 1: 'stonecard', 2: 'stonecharacter' }

export const termsOf = (minion: string): MinionTerms => lib.character[minion][5] as MinionTerms
export const isStoneCard = (name: string): boolean => Object.values(TYPES).includes(lib.card[name]?.type ?? '')

const queries = {
  /** The names of the cards that are not hidden: kind 1 are spells, 2 minions. A career leaves out the neutral ones too. */
  stonecard: (kind?: number, career?: string): string[] =>
    Object.keys(lib.card).filter((name) => {
      const info = lib.card[name]
      return isStoneCard(name) && !info.stonehidden && info.type === (TYPES[kind!] ?? info.type) && (!career || info.career === career)
    }),
  minionCard: (minion: string): string => minion + ENDING,
  minionOf: (card: string): string => card.slice(0, -ENDING.length),
  /** The minions of a cost that chance may summon. */
  minionsCosting: (cost: number): string[] =>
    Object.keys(lib.character).filter((id) => {
      const tags = lib.character[id][4] ?? []
      return tags.includes('stone') && !tags.includes('stonehidden') && termsOf(id)[0] === cost
    }),
}

const addMinion = (id: string, entry: CharacterEntry): void => {
  const [, , , skills, tags = []] = (lib.character[id] = entry)
  if (tags.includes('stonespecial')) return
  skills.addArray(RULE_SKILLS)
  const [stoneact, , career = null] = termsOf(id)
  const name = get.minionCard(id)
  const stonehidden = tags.includes('stonehidden')
  lib.card[name] = { ...lib.element.stonecharacter, image: `mode/stone/character/${id}`, stoneact, career, stonehidden }
  lib.translate[name] = lib.translate[id]
  lib.translate[name + '_info'] = get.skillintro(id)
}

const listCards = (): void => {
  const neutral = (kind: number): string[] => get.stonecard!(kind).filter((name) => !lib.card[name].career)
  const byCareer = (kind: number): Record<string, string[]> =>
    Object.fromEntries(lib.careerList.map((career) => [career, get.stonecard!(kind, career)]))
  const isDear = (name: string): number => Number(lib.card[name].stoneact! >= 3)
  lib.spells = neutral(1)
  lib.minions = neutral(2).sort((a, b) => isDear(a) - isDear(b))
  lib.careerSpells = byCareer(1)
  lib.careerMinions = byCareer(2)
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
      Object.assign(lib.skill._chongzhu, { usable: RECASTS, prompt: RECASTING })
      game.fixSeats()
      for (const name in lib.card) labelCost(lib.card[name])
    },
  },
  get: queries,
} satisfies Partial<ModeModule>
