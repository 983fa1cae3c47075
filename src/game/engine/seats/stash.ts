/**
 * Cards beside a seat ("on its character card"). They lie in the special zone and are listed in the seat's storage under the id of
 * a skill, whose mark shows them. They go to the discard pile when the seat dies or loses that skill.
 */
import { define } from '../../base/define.ts'
import { takeFromHolders } from '../effects/pile.ts'

const liesAside = (card: Card): boolean => !card.destroyed && get.position(card) === 's'

/** Tells the mark, the guests and the replay what lies there now. */
const show = (player: Player, skill: string): void => {
  const [first] = player.stashed(skill)
  if (first) player.markSkill(skill, true, lib.skill[skill]?.mark === 'card' ? first : undefined)
  else {
    player.syncStorage(skill)
    player.updateMarks(skill)
    player.unmarkSkill(skill)
  }
}

/** Much may happen while cards are lost: one is destroyed or taken by a skill, or the seat that was to get them dies. */
const checkArrival = (player: Player, skill: string, cards: Card[]): void => {
  const check = (): void => {
    if (player.isDead()) for (const card of cards.filter(liesAside)) card.discard()
    const missing = cards.filter((card) => !liesAside(card))
    player.unstash(skill, missing)
  }
  game.createEvent('stash', false).setContent([check])._oncancel = check
}

const stashes = {
  /** What lies beside the seat for a skill, the oldest first. The list is a copy. */
  stashed(this: Player, skill: string): Card[] {
    const stored = this.storage[skill]
    return Array.isArray(stored) ? stored.slice() : []
  },
  /**
   * Lays cards beside this seat, from wherever they are: they are listed and marked at once, and seats that hold them lose them.
   * "quiet": no skill hears of that loss. Showing the cards and the line in the log are the caller's.
   */
  stash(this: Player, skill: string, cards: Card | Card[], quiet?: 'quiet'): void {
    const laid = [cards].flat().filter((card) => !card.destroyed)
    if (!laid.length) return
    if (!Array.isArray(this.storage[skill])) this.storage[skill] = []
    this.storage[skill].addArray(laid)
    ;(this.stashes ??= []).add(skill)
    const held = takeFromHolders(laid, quiet)
    show(this, skill)
    if (held || this.isDead()) checkArrival(this, skill, laid)
  },
  /** Takes these cards, or all, off the list and answers them. They still lie in the special zone: gain, use or move them next. */
  unstash(this: Player, skill: string, cards?: Card | Card[]): Card[] {
    const stashed = this.stashed(skill)
    const taken = cards ? [cards].flat().filter((card) => stashed.includes(card)) : stashed
    if (!taken.length) return taken
    this.storage[skill].removeArray(taken)
    show(this, skill)
    return taken
  },
  /** Throws these cards, or all, into the discard pile and answers them. This is no discard: no skill hears of it. */
  discardStash(this: Player, skill: string, cards?: Card | Card[]): Card[] {
    const thrown = this.unstash(skill, cards).filter(liesAside)
    if (!thrown.length) return thrown
    this.$throw(thrown)
    game.log(thrown, '进入了弃牌堆')
    for (const card of thrown) card.discard()
    return thrown
  },
}
define(lib.element.player, stashes)

/** A skill leaves the seat, and its cards with it. */
export const dropStash = (player: Player, skill: string): void => {
  if (player.stashes?.remove(skill)) player.discardStash(skill)
}

/** The seat dies or is emptied: all that lies beside it goes, also the cards of the characters that rest while another has the seat. */
export const dropStashes = (player: Player): void => {
  for (const skill of player.stashes?.slice() ?? []) dropStash(player, skill)
  const { storage } = player
  for (const id in storage) {
    if (!id.startsWith('subplayer') || id === storage.subplayer?.name2) continue
    const { hs = [], es = [] }: Follower = storage[id] ?? {}
    for (const card of [...hs.splice(0), ...es.splice(0)]) if (liesAside(card)) card.discard()
  }
}

declare global {
  interface Player extends Of<typeof stashes> {}
  interface Seat {
    /** The skills for which cards were laid beside it. */
    stashes?: string[]
  }
}
