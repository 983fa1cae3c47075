/** Random good and bad effects on a seat. */
import { define } from '../../base/define.ts'

interface RandomEffect {
  /** Applies the random effect to a seat. Without `slow`, the game does not pause for it. */
  happen(player: Player, slow: boolean): unknown
  /** Returns whether the random effect is possible for a seat now. */
  possible?(player: Player): boolean
}

const GOOD_EFFECTS: Record<number, RandomEffect> = {
  1: { happen: (player, slow) => player.draw(slow ? undefined : 'nodelay') },
  2: { happen: (player) => player.recover(), possible: (player) => !player.isHealthy() },
  3: { happen: (player) => player.changeHujia() },
  4: { happen: (player) => player.addTempSkill('qianxing', { player: 'phaseBegin' }), possible: (player) => !player.hasSkill('qianxing') },
  5: { happen: (player, slow) => (player.discard(player.getCards('j')).delay = slow), possible: (player) => player.countCards('j') > 0 },
  6: { happen: (player) => [player.link(false), player.turnOver(false)], possible: (player) => player.isLinked() || player.isTurnedOver() },
}

const BAD_EFFECTS: Record<number, RandomEffect> = {
  1: { happen: (player, slow) => player.randomDiscard('he', ...(slow ? [] : [false])), possible: (player) => player.countCards('he') > 0 },
  2: { happen: (player) => player.loseHp() },
  3: { happen: (player) => player.damage(), possible: (player) => player.hp !== 1 },
  4: { happen: (player) => player.link(true), possible: (player) => !player.isLinked() },
  5: { happen: (player) => player.addTempSkill('fengyin', { player: 'phaseAfter' }), possible: (player) => !player.hasSkill('fengyin') },
  6: { happen: (player, slow) => addRandomTrick(player, slow) },
}

const addRandomTrick = (player: Player, slow: boolean): void => {
  const tricks = lib.inpile.filter((name) => lib.card[name].type === 'delay' && !lib.card[name].cancel && !player.hasJudge(name))
  if (!tricks.length) {
    player.getDebuff(6)
    return
  }
  const card = game.createCard(tricks.randomGet())
  player.addJudge(card)
  player.$draw(card)
  if (slow) game.delay()
}

/** Returns the keys of the effects that are possible now and not excluded in `args`. */
const findPossibleEffects = (player: Player, choices: Record<number, RandomEffect>, args: unknown[]): number[] =>
  Object.keys(choices)
    .map(Number)
    .filter((kind) => !args.includes(kind) && choices[kind].possible?.(player) !== false)

const playerMethods = {
  /** Applies a random effect from `GOOD_EFFECTS`. Pass the keys of effects to exclude them, or `false` to skip the pauses. */
  getBuff(this: Player, ...args: (number | false)[]): Player {
    const kinds = findPossibleEffects(this, GOOD_EFFECTS, args)
    if (kinds.length) GOOD_EFFECTS[kinds.randomGet()].happen(this, !args.includes(false))
    return this
  },
  /** Like `getBuff()`, but applies a random bad effect. Takes the last hit point only if nothing else is possible. */
  getDebuff(this: Player, ...args: (number | false)[]): Player {
    const kinds = findPossibleEffects(this, BAD_EFFECTS, args)
    if (this.hp === 1 && kinds.length > 1) kinds.remove(2)
    if (kinds.length) BAD_EFFECTS[kinds.randomGet()].happen(this, !args.includes(false))
    return this
  },
}
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
