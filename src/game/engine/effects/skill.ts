/** Uses an active skill: pays its cost, announces it, and runs its content for each target. */
import { queueEvent, readArguments } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { brokenSkills, findExtension } from '../content/guard.ts'
import { animateSkill, startCooldown } from '../seats/announce.ts'
import { awaitLanding, areThrownCardsVisible, watchFlight } from './flight.ts'
import { addToCount } from './tally.ts'
import {
  describeTargets,
  queueSharedContent,
  tallySkill,
  drawLines,
  rememberDislikedTargets,
  orderTargets,
  highlightTargets,
} from './targets.ts'

/** After this many uses in a turn, the AI uses no more skills for this seat, because it could otherwise go on forever. */
const MAX_USES_PER_TURN = 200
/** Like `MAX_USES_PER_TURN`, but for a single skill of an extension. */
const MAX_EXTENSION_USES = 20

const playerMethods = {
  /** Uses a skill with the chosen cards on the targets. With `false`, the use does not count towards limits. */
  useSkill(this: Player, ...args: AnyOrder<string | Card | Card[] | Player[] | boolean>): GameEvent {
    const event = readArguments(queueEvent(this, 'useSkill'), args, {
      cards: (cards) => ({ cards }),
      seats: (targets) => ({ targets }),
      card: (card) => ({ card }),
      text: (skill) => ({ skill }),
      flag: (addCount) => ({ addCount }),
    })
    event.num = 0
    event.cards ??= []
    event.targets ??= []
    lib.skill[event.skill!].changeTarget?.(this, event.targets)
    if (event.targets.length) {
      rememberDislikedTargets(this, event.targets)
      this.logAi?.(event.targets, event.skill)
    }
    return event
  },
}

/** Discards the cards that the skill costs, or moves them to the special zone. */
const paySkillCost = (event: GameEvent): void => {
  const { player, cards, skill } = event
  const { discard, lose, losetrigger, viewAs, prepare } = lib.skill[skill!]
  if (discard !== false && lose !== false && !viewAs) {
    // With `low_performance`, the content of the skill waits until the discarded cards have landed.
    if (lib.config.low_performance) event.discardTransition = true
    player.discard(cards).delay = false
    return
  }
  if (lose !== false) {
    const loss = player.lose(cards, ui.special)
    if (losetrigger === false) loss._triggered = undefined
  }
  if (viewAs && !prepare) {
    player.$throw(cards)
    watchFlight(event, cards[0])
  }
}

/** Logs and shows the use of a skill. `character` says which of the seat's two characters has the skill. */
const announceSkillUse = ({ player, skill, targets }: GameEvent, character: 'main' | 'vice' | false): void => {
  const info = lib.skill[skill!]
  if (info.line !== false && targets.length) drawLines(player, targets, info, info.line ?? 'green')
  if (info.direct) return
  const name = get.skillTranslation(skill!, player)
  game.log(player, (info.log === 'notarget' ? '' : describeTargets(player, targets)) + '发动了', `【${name}】`)
  if (info.logv !== false) game.logv(player, skill!, targets)
  if (!animateSkill(player, skill!, character)) player.popup(name)
}

/** Shows the cards moving to the first target, or onto the table. With "give2" and "throw2", they are face down. */
const showSpentCards = ({ player, cards, targets, skill }: GameEvent): void => {
  const { prepare } = lib.skill[skill!]
  if (typeof prepare === 'function') prepare(cards, player, targets)
  else if (prepare === 'give') player.$give(cards, targets[0])
  else if (prepare === 'give2') player.$give(cards.length, targets[0])
  else if (prepare === 'throw') player.$throw(cards)
  else if (prepare === 'throw2') player.$throw(cards.length)
}

const steps: Record<string, Steps> = {
  useSkill: [
    ({ event, player, skill }) => {
      event._skill = skill
      game.trySkillAudio(skill, player)
      const character = player.checkShow(skill)
      paySkillCost(event)
      announceSkillUse(event, character)
      if (event.addCount !== false) tallySkill(player, skill)
      addToCount(player.getStat(), 'allSkills')
      showSpentCards(event)
      if (lib.skill[skill].round) startCooldown(player, skill)
    },
    ({ event, skill }) => queueSharedContent(event, skill + 'ContentBefore', lib.skill[skill].contentBefore),
    ({ event, player, cards, targets, num, skill }) => {
      if (!skill) {
        console.log('error: no skill', get.translation(player), player.getSkills())
        event.skill = event._skill
        return event.skill ? event.redo() : event.finish()
      }
      const { content = [], multitarget, delay } = lib.skill[skill]
      if (!multitarget) {
        orderTargets(event)
        if (num < targets.length - 1) {
          event.num++
          event.redo()
        }
      }
      const target = targets[num]
      if (target && !target.isIn()) return
      const next = game.createEvent(skill).setContent(content)
      Object.assign(next, { player, cards, targets, target, num, multitarget })
      highlightTargets(next, multitarget)
      if (num > 0) game.delayx(0.5)
      else if (delay === undefined || delay === true) awaitLanding(event)
      else if (delay) game.delay(delay)
    },
    ({ event, skill }) => queueSharedContent(event, skill + 'ContentAfter', lib.skill[skill].contentAfter),
    ({ event, player, cards, skill }) => {
      if (!event.isMine() && findExtension(skill) && player.countSkill(skill) > MAX_EXTENSION_USES) {
        player._noSkill = true
        if (!cards.length && !brokenSkills.has(skill) && !lib.skill[skill].limited)
          game.reportError(`一回合发动了${MAX_EXTENSION_USES}次：没有代价的技能要限制次数，如usable:1`, { id: skill })
      }
      if (player.getStat().allSkills! > MAX_USES_PER_TURN) {
        player._noSkill = true
        console.log(get.translation(player), skill)
      }
      if (!areThrownCardsVisible()) event.finish()
      else if (lib.skill[skill].delay !== 0) game.delayx()
    },
    () => game.broadcastAll(() => ui.clear()),
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    /** A copy of `skill`, to restore the field if it is missing later. */
    _skill?: string
  }
}
