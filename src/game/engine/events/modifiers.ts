/** The modifier chain: skills bend the answer of a rule check. */
import { rememberSkillsFor } from '../computer/memory.ts'
import { define } from '../../base/define.ts'

type Mod = NonNullable<Skill['mod']>

/** Those who have a say in a check. Most checks find nobody, and there are hundreds of them in a turn. */
const findMods = (skills: string[], hook: string): Mod[] =>
  skills.map((skill) => lib.skill[skill]?.mod).filter((mod) => !!mod?.[hook]) as Mod[]

const modsOf = rememberSkillsFor(findMods)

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

type Modifiers = typeof modifiers
declare global {
  interface Game extends Modifiers {}
}
