/** Which seats a card can target, how many, and from how far away. */
import { define } from '../../base/define.ts'

// These functions are sent to online guests as text, so they must call each other through `lib.filter`.
const filters = {
  /** Returns whether the card can target this seat, ignoring range. */
  targetEnabled(card: CardLike, player: Player, target: Player): boolean {
    if (!card) return false
    if (game.checkMod<unknown>(card, player, target, 'unchanged', 'playerEnabled', player) === false) return false
    const { singleCard, filterTarget } = lib.card[card.name]
    if (!singleCard || !ui.selected.targets.length) {
      const answer = game.checkMod<unknown>(card, player, target, 'unchanged', 'targetEnabled', target)
      if (answer !== 'unchanged') return !!answer
    }
    return typeof filterTarget === 'function' ? !!filterTarget(card, player, target) : !!filterTarget
  },
  /** Like `targetEnabled()`, but also allows seats that only skills can add as targets. */
  targetEnabled2(card: CardLike, player: Player, target: Player): boolean {
    if (lib.filter.targetEnabled(card, player, target)) return true
    if (!card) return false
    if (game.checkMod<unknown>(card, player, target, 'unchanged', 'playerEnabled', player) === false) return false
    if (game.checkMod<unknown>(card, player, target, 'unchanged', 'targetEnabled', target) === false) return false
    const { modTarget } = lib.card[card.name]
    return typeof modTarget === 'function' ? !!modTarget(card, player, target) : !!modTarget
  },
  /** Checks only the card's own rules, without asking skills. */
  targetEnabled3(card: CardLike, player: Player, target: Player): boolean {
    if (!card) return false
    const { filterTarget, modTarget } = lib.card[card.name]
    return [filterTarget, modTarget].some((test) => test === true || (typeof test === 'function' && !!test(card, player, target)))
  },
  targetInRange(card: CardLike, player: Player, target: Player): boolean {
    const answer = game.checkMod<unknown>(card, player, target, 'unchanged', 'targetInRange', player)
    if (typeof answer === 'boolean') return answer
    const extra = typeof answer === 'number' ? answer : 0
    const range = lib.card[card.name].range as Record<string, number> | undefined
    for (const method in range) if (get.distance(player, target, method) + extra > range[method]) return false
    return true
  },
  filterTarget(card: CardLike, player: Player, target: Player): boolean {
    return lib.filter.targetEnabled(card, player, target) && lib.filter.targetInRange(card, player, target)
  },
  filterTarget2(card: CardLike, player: Player, target: Player): boolean {
    return lib.filter.targetEnabled2(card, player, target) && lib.filter.targetInRange(card, player, target)
  },
  notMe(_card: CardLike, player: Player, target: Player): boolean {
    return player !== target
  },
  isMe(_card: CardLike, player: Player, target: Player): boolean {
    return player === target
  },
  attackFrom(_card: CardLike, player: Player, target: Player): boolean {
    return get.distance(player, target, 'attack') <= 1
  },
  globalFrom(_card: CardLike, player: Player, target: Player): boolean {
    return get.distance(player, target) <= 1
  },
  /** A seat cannot have two delayed tricks of the same name. */
  judge(card: CardLike, _player: Player, target: Player): boolean {
    return !target.getCards('j').some((judged) => (judged.viewAs ?? judged.name) === card.name)
  },
  selectCard(): [number, number] {
    return [1, 1]
  },
  /** Returns how many targets the chosen card takes, as [min, max]. */
  selectTarget(): [number, number] | undefined {
    const card = get.card()
    const { player } = _status.event
    if (!card) return undefined
    const { selectTarget, filterTarget } = lib.card[card.name]
    const count = typeof selectTarget === 'function' ? selectTarget(card, player) : (selectTarget ?? (filterTarget ? 1 : 0))
    // A copy, because `checkMod` changes the array in place.
    const range: [number, number] = Array.isArray(count) ? [...count] : [count, count]
    game.checkMod(card, player, range, 'selectTarget', player)
    return range
  },
}
define(lib.filter, filters)

declare global {
  interface Filter extends Of<typeof filters> {}
}
