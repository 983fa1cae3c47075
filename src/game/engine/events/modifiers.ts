/** Lets skills change the results of rule checks, with the functions in their `mod`. */
import { cachePerSkillsAndName } from '../ai/cache.ts'
import { define } from '../../base/define.ts'

declare global {
  /**
   * Functions that change the result of a rule check. The last argument is the current result, which stays the same if a function returns
   * nothing.
   */
  interface Mods {
    /** Whether the owner can use the card. */
    cardEnabled: CardMod
    /** Whether the owner can play the card as a response. */
    cardRespondable: CardMod
    /** Whether the owner can use the card to save a dying seat. */
    cardSavable: CardMod
    /** How often the owner can use the card in a play phase. */
    cardUsable(card: CardLike, player: Player, uses: number): number | boolean | void
    /** Whether the owner can discard its card. `during` is the name of the event that asks. */
    cardDiscardable(card: Card, player: Player, during: string, now: CheckResult): boolean | void
    /** Whether `player` can discard a card of the owner (`target`). */
    canBeDiscarded(card: Card, player: Player, target: Player, during: string, now: CheckResult): boolean | void
    /** Whether `player` can take a card of the owner (`target`). */
    canBeGained: Mods['canBeDiscarded']
    /** Whether the owner can use the card on the target. */
    playerEnabled: TargetMod
    /** Whether the card can be used on the owner. */
    targetEnabled: TargetMod
    /** Whether the target is close enough for the owner's card. Can also return a number to add to the distance. */
    targetInRange(card: CardLike, player: Player, target: Player, now: CheckResult | number): boolean | number | void
    /** Changes `range` in place: the minimum and the maximum number of targets. */
    selectTarget(card: CardLike, player: Player, range: [number, number]): void
    /** How many cards the owner can keep after its turn. */
    maxHandcard(player: Player, limit: number): number | void
    /** Returns `true` for cards that do not count towards `maxHandcard`. */
    ignoredHandcard(card: Card, player: Player, now: boolean): boolean | void
    /** The distance from the owner to another seat. */
    globalFrom: DistanceMod
    /** The distance from another seat to the owner. */
    globalTo: DistanceMod
    /** Like `globalFrom`, but only for the attack range. */
    attackFrom: DistanceMod
    /** Like `globalTo`, but only for the attack range. */
    attackTo: DistanceMod
    /** The suit of the owner's cards. */
    suit(card: Card, suit: string): string | void
    /** Changes the result of the owner's judgements in place. */
    judge(player: Player, result: Result): void
    /** Whether the owner (`asked`) can nullify a delayed trick on `judged`. */
    wuxieJudgeEnabled(card: CardLike, judged: Player, asked: Player, now: CheckResult): boolean | void
    /** Whether `asked` can nullify a delayed trick on the owner (`judged`). */
    wuxieJudgeRespondable: Mods['wuxieJudgeEnabled']
    /** Whether the owner (`asked`) can nullify a card that `player` uses on `target`. */
    wuxieEnabled(card: CardLike, player: Player, target: Player, asked: Player, now: CheckResult): boolean | void
    /** Whether `asked` can nullify a card that the owner (`player`) uses. */
    wuxieRespondable: Mods['wuxieEnabled']
    /** The number of moves per turn on a board. */
    chessMove(player: Player, moves: number): number | void
  }
}
type CheckResult = boolean | 'unchanged'
type CardMod = (card: CardLike, player: Player, now: CheckResult) => boolean | void
type TargetMod = (card: CardLike, player: Player, target: Player, now: CheckResult) => boolean | void
type DistanceMod = (from: Player, to: Player, distance: number) => number | void

type SkillMod = Record<string, (...args: unknown[]) => unknown>

const findMods = (skills: string[], hook: string): SkillMod[] =>
  skills.map((skill) => lib.skill[skill]?.mod as SkillMod | undefined).filter((mod) => !!mod?.[hook]) as SkillMod[]

/** Returns the functions that change a rule check. Cached, because there are hundreds of checks per turn. */
const findCachedMods = cachePerSkillsAndName(findMods)

const applyMods = (mods: SkillMod[], hook: string, ...args: unknown[]): unknown => {
  // Remove `hook` and `owner` from the arguments. Setting `length` would be much slower.
  args.pop()
  args.pop()
  const last = args.length - 1
  for (const mod of mods) {
    const value = mod[hook](...args)
    if (value != null && typeof args[last] !== 'object') args[last] = value
  }
  return args[last]
}

const gameMethods = {
  /**
   * Lets skills change `value`, the result of a rule check: calls `mod[hook](...about, value)` of each skill. `owner` is a seat or an array
   * of skills.
   */
  checkMod<T>(...args: [...about: unknown[], value: T, hook: string, owner: Player | string[]]): T {
    const count = args.length
    const hook = args[count - 2] as string
    const owner = args[count - 1] as Player | string[]
    const mods = Array.isArray(owner) ? findMods(game.expandSkills([...owner, ...lib.skill.global]), hook) : findCachedMods(owner, hook)
    return (mods.length ? applyMods(mods, hook, ...args) : args[count - 3]) as T
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
