/**
 * Cards that are stored beside a seat ("on its character card") for a skill. `storage[skill]` contains them, and the skill's mark shows
 * them. They go to the discard pile when the seat dies or loses the skill.
 */
import { define } from '../../base/define.ts'
import { takeFromHolders } from '../effects/pile.ts'

const isSetAside = (card: Card): boolean => !card.destroyed && get.position(card) === 's'

/** Updates the mark of the stored cards, also for guests and replays. */
const updateStashMark = (player: Player, skill: string): void => {
  const [first] = player.stashed(skill)
  if (first) player.markSkill(skill, true, lib.skill[skill]?.mark === 'card' ? first : undefined)
  else {
    player.syncStorage(skill)
    player.updateMarks(skill)
    player.unmarkSkill(skill)
  }
}

/** Skills can react when cards are stored, and move or destroy them. Removes such cards from the stash afterwards. */
const removeMissingCards = (player: Player, skill: string, cards: Card[]): void => {
  const removeMissingNow = (): void => {
    if (player.isDead()) for (const card of cards.filter(isSetAside)) card.discard()
    const missingCards = cards.filter((card) => !isSetAside(card))
    player.unstash(skill, missingCards)
  }
  game.createEvent('stash', false).setContent([removeMissingNow])._oncancel = removeMissingNow
}

const playerMethods = {
  /** Returns a copy of the cards that are stored for a skill, the oldest first. */
  stashed(this: Player, skill: string): Card[] {
    const stored = this.storage[skill]
    return Array.isArray(stored) ? stored.slice() : []
  },
  /**
   * Stores cards beside this seat. With "quiet", no skill reacts when seats lose these cards. The caller must show the cards and write
   * the log.
   */
  stash(this: Player, skill: string, cards: Card | Card[], quiet?: 'quiet'): void {
    const storedCards = [cards].flat().filter((card) => !card.destroyed)
    if (!storedCards.length) return
    if (!Array.isArray(this.storage[skill])) this.storage[skill] = []
    this.storage[skill].addArray(storedCards)
    ;(this.stashes ??= []).add(skill)
    const held = takeFromHolders(storedCards, quiet)
    updateStashMark(this, skill)
    if (held || this.isDead()) removeMissingCards(this, skill, storedCards)
  },
  /** Removes cards from the stash, by default all, and returns them. The caller must then move or use them. */
  unstash(this: Player, skill: string, cards?: Card | Card[]): Card[] {
    const stashed = this.stashed(skill)
    const removedCards = cards ? [cards].flat().filter((card) => stashed.includes(card)) : stashed
    if (!removedCards.length) return removedCards
    this.storage[skill].removeArray(removedCards)
    updateStashMark(this, skill)
    return removedCards
  },
  /** Moves cards from the stash to the discard pile, by default all, and returns them. No skill reacts to this. */
  discardStash(this: Player, skill: string, cards?: Card | Card[]): Card[] {
    const discardedCards = this.unstash(skill, cards).filter(isSetAside)
    if (!discardedCards.length) return discardedCards
    this.$throw(discardedCards)
    game.log(discardedCards, '进入了弃牌堆')
    for (const card of discardedCards) card.discard()
    return discardedCards
  },
}
define(lib.element.player, playerMethods)

/** Removes the stored cards of a skill that a seat loses. */
export const removeStash = (player: Player, skill: string): void => {
  if (player.stashes?.remove(skill)) player.discardStash(skill)
}

/** Discards all cards that are stored for a seat, and the cards of its followers that are not in play. */
export const removeAllStashes = (player: Player): void => {
  for (const skill of player.stashes?.slice() ?? []) removeStash(player, skill)
  const { storage } = player
  for (const id in storage) {
    if (!id.startsWith('subplayer') || id === storage.subplayer?.name2) continue
    const { hs = [], es = [] }: Follower = storage[id] ?? {}
    for (const card of [...hs.splice(0), ...es.splice(0)]) if (isSetAside(card)) card.discard()
  }
}

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Seat {
    /** The skills for which cards are stored beside this seat. */
    stashes?: string[]
  }
}
