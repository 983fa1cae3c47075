/** Turns: the loop of turns, the phases of a turn, and extra turns. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'
import { findAncestor } from '../events/ancestors.ts'

const ROUNDS_BEFORE_REVEAL: Record<string, number> = { one: 1, two: 2, three: 3, always: -1 }

/** Whether enough rounds have passed to reveal all roles. Players choose the number of rounds in the options. */
export const shouldRevealRoles = (): boolean => {
  const rounds = ROUNDS_BEFORE_REVEAL[get.config('auto_identity')]
  if (!rounds || _status.connectMode || _status.identityShown || get.config('identity_mode') === 'zhong') return false
  return game.phaseNumber > game.players.length * rounds
}

/** Returns the parent event of the current turn. Events that are queued on the parent run after the turn. */
const findTurnParent = (): GameEvent | undefined => findAncestor(({ name }) => name === 'phase')?.parent

const gameMethods = {
  /** Lets the seats take turns until the game ends, beginning with this seat. */
  phaseLoop(player: Player): void {
    queueEvent(player, 'phaseLoop')
  },
}

const playerMethods = {
  phase(this: Player, skill?: string): GameEvent {
    const event = queueEvent(this, 'phase')
    _status.roundStart ??= this
    if (skill) event.skill = skill
    return event
  },
  /** Queues an extra turn after the current one. With `insert`, it comes before other queued turns. */
  insertPhase(this: Player, skill?: string, insert?: boolean): GameEvent {
    const { event: current } = _status
    const owner = findTurnParent() ?? current.parent
    const event = game.createEvent('phase', true, owner ?? current).setContent('phase')
    if (insert && owner) owner.next.unshift(owner.next.pop()!)
    event.player = this
    event.skill = skill || current.name
    return event
  },
  /** Queues an event that runs after the current turn. */
  insertEvent(this: Player, name: string, content: string | Content, arg: object = {}): GameEvent {
    const event = game.createEvent(name, true, findTurnParent() ?? _status.event).setContent(content)
    return Object.assign(event, arg, { player: this })
  },
}

const steps: Record<string, Steps> = {
  phaseLoop: [
    ({ player }) => {
      for (const run of lib.onphase) game.attempt(run)
      player.phase()
    },
    ({ event, player }) => {
      event.player = game.players.includes(player.next) ? player.next : game.findNext(player.next)
      event.goto(0)
    },
  ],
  phase: [
    ({ player }) => player.phaseJudge(),
    ({ player }) => {
      player.phaseDraw()
      if (player.noPhaseDelay) return
      if (player === game.me) game.delay()
      else game.delayx()
    },
    ({ player }) => player.phaseUse(),
    ({ player }) => {
      game.closeTempControl()
      player.phaseDiscard()
      if (!player.noPhaseDelay) game.delayx()
      player.using = undefined
      player._noSkill = undefined
    },
  ],
  phasing: [
    ({ player }) => {
      while (ui.dialogs.length) ui.dialogs[0].close()
      if (!player.noPhaseDelay && lib.config.show_phase_prompt) player.popup('回合开始')
      if (lib.config.glow_phase)
        game.broadcastAll(
          (seat, last) => {
            last?.classList.remove('glow_phase')
            seat.classList.add('glow_phase')
          },
          player,
          _status.currentPhase,
        )
      _status.currentPhase = player
      _status.discarded = []
      game.phaseNumber++
      game.syncState()
      game.addVideo('phaseChange', player)
      if (game.phaseNumber === 1 && lib.configOL?.observe) {
        lib.configOL.observeReady = true
        game.publishRoom()
      }
      game.log()
      game.log(player, '的回合开始')
      player._noVibrate = true
      if (game.showIdentity && shouldRevealRoles()) {
        if (!_status.video) player.popup('显示身份')
        _status.identityShown = true
        game.showIdentity(false)
      }
      player.ai.tempIgnore = []
      player.stat.push({ card: {}, skill: {} })
    },
    ({ event }) => event.trigger('phaseBeginStart'),
  ],
}
define(game, gameMethods)
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Game extends Of<typeof gameMethods> {}
  interface Player extends Of<typeof playerMethods> {}
  interface Status {
    /** All roles were revealed automatically. */
    identityShown?: boolean
  }
}
