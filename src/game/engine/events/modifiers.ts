/** The modifier chain: skills bend the answer of a rule check. */
import { cachePerSkillsAndName } from '../ai/cache.ts'
import { define } from '../../base/define.ts'

declare global {
  /** The rule checks that a skill's `mod` may bend. A hook that answers nothing leaves the value as it is. */
  interface Mods {
    cardEnabled: CardMod
    cardRespondable: CardMod
    cardSavable: CardMod
    cardUsable(card: CardLike, player: Player, uses: number): number | boolean | void
    /** `during` is the name of the event that asks. */
    cardDiscardable(card: Card, player: Player, during: string, now: Verdict): boolean | void
    canBeDiscarded(card: Card, player: Player, target: Player, during: string, now: Verdict): boolean | void
    canBeGained: Mods['canBeDiscarded']
    /** Asked of the user's skills, and of the target's. */
    playerEnabled: TargetMod
    targetEnabled: TargetMod
    /** A number is added to the distance. */
    targetInRange(card: CardLike, player: Player, target: Player, now: Verdict | number): boolean | number | void
    /** Changes the range in place. */
    selectTarget(card: CardLike, player: Player, range: [number, number]): void
    maxHandcard(player: Player, limit: number): number | void
    ignoredHandcard(card: Card, player: Player, now: boolean): boolean | void
    globalFrom: DistanceMod
    globalTo: DistanceMod
    attackFrom: DistanceMod
    attackTo: DistanceMod
    suit(card: Card, suit: string): string | void
    /** Changes the result in place. */
    judge(player: Player, result: Result): void
    wuxieJudgeEnabled(card: CardLike, judged: Player, asked: Player, now: Verdict): boolean | void
    wuxieJudgeRespondable: Mods['wuxieJudgeEnabled']
    wuxieEnabled(card: CardLike, player: Player, target: Player, asked: Player, now: Verdict): boolean | void
    wuxieRespondable: Mods['wuxieEnabled']
    /** The moves of a turn on a board. */
    chessMove(player: Player, moves: number): number | void
  }
}
type Verdict = boolean | 'unchanged'
type CardMod = (card: CardLike, player: Player, now: Verdict) => boolean | void
type TargetMod = (card: CardLike, player: Player, target: Player, now: Verdict) => boolean | void
type DistanceMod = (from: Player, to: Player, distance: number) => number | void

type Mod = Record<string, (...args: unknown[]) => unknown>

/** Those who have a say in a check. Most checks find nobody, and there are hundreds of them in a turn. */
const findMods = (skills: string[], hook: string): Mod[] =>
  skills.map((skill) => lib.skill[skill]?.mod as Mod | undefined).filter((mod) => !!mod?.[hook]) as Mod[]

const modsOf = cachePerSkillsAndName(findMods)

/** Lets each modifier bend the last of the arguments, the running value. */
const bend = (mods: Mod[], hook: string, ...args: unknown[]): unknown => {
  // Setting the length of a list takes longer than all the rest.
  args.pop()
  args.pop()
  const last = args.length - 1
  for (const mod of mods) {
    const answer = mod[hook](...args)
    if (answer != null && typeof args[last] !== 'object') args[last] = answer
  }
  return args[last]
}

const modifiers = {
  /** The check's own arguments, the running value, the hook's name, and whose skills count. */
  checkMod<T>(...args: [...about: unknown[], value: T, hook: string, owner: Player | string[]]): T {
    const count = args.length
    const hook = args[count - 2] as string
    const owner = args[count - 1] as Player | string[]
    const mods = Array.isArray(owner) ? findMods(game.expandSkills([...owner, ...lib.skill.global]), hook) : modsOf(owner, hook)
    return (mods.length ? bend(mods, hook, ...args) : args[count - 3]) as T
  },
}
define(game, modifiers)

declare global {
  interface Game extends Of<typeof modifiers> {}
}
