/** Dying and death. A dead seat leaves the ring of living seats, and its cards go to the discard pile. */
import { queueEvent } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { raiseBorderByKill } from './border.ts'
import { addToCount } from './tally.ts'
import { removeAllStashes } from '../seats/stash.ts'

const playerMethods = {
  /** Asks all seats to rescue this seat, which otherwise dies. Does nothing if this seat has hit points, or is already dying. */
  dying(this: Player, reason: Reason): GameEvent | undefined {
    if (this.nodying || this.hp > 0 || this.isDying()) return undefined
    return Object.assign(queueEvent(this, 'dying'), { reason, source: reason.source })
  },
  die(this: Player, reason?: Reason): GameEvent {
    return Object.assign(queueEvent(this, 'die'), { reason, source: reason?.source })
  },
}

const sendDyingSeats = (): void => {
  game.broadcast((seats: Player[]) => (_status.dying = seats), _status.dying)
}

/** Adds the death to the history bar. The entry shows the main character, even if the character was concealed. */
const addDeathToHistory = (player: Player, source: Player): HTMLElement | undefined => {
  const unseen = player.classList.contains('unseen')
  player.classList.remove('unseen')
  const entry = game.logv(player, 'die', source)
  player.classList.toggle('unseen', unseen)
  return entry
}

const removeMarksOnDeath = (player: Player): void => {
  for (const mark in player.marks) player.unmarkSkill(mark)
  game.broadcastAll((player: Player) => {
    const { marks } = player.node
    while (marks.childElementCount > 1) marks.lastElementChild!.remove()
  }, player)
}

const removeSkillsOnDeath = (player: Player): void => {
  for (const skill of Object.keys(player.tempSkills)) player.removeSkill(skill)
  for (const skill of player.getSkills(true)) if (lib.skill[skill]?.temp) player.removeSkill(skill)
  player.removeEquipTrigger()
}

/** Removes a dead seat and its cards from play. Runs on every page. */
export const removeDeadSeat = (player: Player, cards: Card[]): void => {
  player.classList.add('dead')
  player.classList.remove('turnedover', 'out')
  player.node.count.textContent = '0'
  for (const part of ['hp', 'equips', 'count']) player.node[part].hide()
  player.previous.next = player.next
  player.next.previous = player.previous
  game.players.remove(player)
  game.dead.add(player)
  _status.dying.remove(player)
  for (const card of cards) card.discard()
  if (player === game.me) {
    ui.giveup?.remove()
    delete ui.giveup
  }
  if (game.online && player === game.me && !_status.over && !game.controlOver && !ui.exit && lib.mode[lib.configOL.mode].config?.dierestart)
    ui.create.exit()
  if (!lib.config.background_speak) return
  const { name } = player
  // A variant without its own recording uses that of the original character, whose id has no prefix.
  if (lib.character[name]?.[4]?.includes('die_audio')) game.playAudio('die', name)
  else game.playAudio('die', name, () => game.playAudio('die', name.slice(name.indexOf('_') + 1)))
}

/** Shows a dead local player the controls that the mode and the options allow. */
const showDeathControls = (): void => {
  const offered = lib.mode[lib.config.mode]?.config ?? {}
  const isOptionEnabled = (option: ModeOption): unknown => option in offered && get.config(option)
  ui.control.show()
  if (isOptionEnabled('revive')) ui.revive ??= ui.create.control('revive', ui.click.dierevive).disableBriefly()
  if (isOptionEnabled('continue_game') && !_status.brawl)
    ui.continue_game ??= ui.create.control('再战', game.reloadCurrent).disableBriefly()
  if (isOptionEnabled('dierestart')) ui.restart ??= ui.create.control('restart', game.reload).disableBriefly()
}

const rewardKill = (source: Player): void => {
  const ownKill = !_status.auto && source.isUnderControl(true)
  if (typeof _status.coin === 'number' && ownKill) _status.coin += 10
  raiseBorderByKill(source)
}

const steps: Record<string, Steps> = {
  dying: [
    ({ event, player }) => {
      if (player.isDying() || player.hp > 0) return event.finish()
      _status.dying.unshift(player)
      sendDyingSeats()
      event.trigger('dying')
      game.log(player, '濒死')
    },
    ({ event, player }) => {
      _status.dying.remove(player)
      sendDyingSeats()
      if (player.hp <= 0 && !player.nodying) player.die(event.reason)
    },
  ],
  die: [
    ({ event, player, source }) => {
      if (player === _status.roundStart) _status.roundStart = player.next ?? player.getNext() ?? game.players[0]
      const entry = addDeathToHistory(player, source)
      if (source && source !== player) {
        game.log(player, '被', source, '杀害')
        addToCount(source.getStat(), 'kill')
      } else game.log(player, '阵亡')
      event.cards = player.getCards('hej')
      event.playerCards = player.getCards('he')
      if (event.cards.length) {
        player.$throw(event.cards, 1000)
        game.log(player, '弃置了', event.cards, ...(entry ? [entry] : []))
      }
      if (!game.reserveDead) removeMarksOnDeath(player)
      removeSkillsOnDeath(player)
      removeAllStashes(player)
      game.broadcastAll(removeDeadSeat, player, event.cards)
      if (!_status.connectMode && player === game.me) {
        if (!_status.over && !game.controlOver) showDeathControls()
        if (!game.modeSwapPlayer) {
          ui.auto.hide()
          ui.wuxie.hide()
        }
      }
      game.addVideo('diex', player)
      if (event.animate !== false) player.$die()
      // `dieAfter` can end the game, which pays the coins.
      if (source) rewardKill(source)
      player.dieAfter?.(source)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  /** Why a seat is dying or dead: an event, or an object that names the source. */
  type Reason = GameEvent | { source?: Player }

  interface Player extends Of<typeof playerMethods> {
    /** Defined by modes: runs after this seat has died, for example to end the game. */
    dieAfter?(source?: Player): void
  }
  interface GameEvent {
    reason?: any
    /** The hand cards and equipment of the dead seat. */
    playerCards?: Card[]
  }
  interface Game {
    /** Set by modes in which dead seats keep their marks. */
    reserveDead?: boolean
  }
  interface Status {
    /** Coins earned in this game, if the mode has coins. */
    coin?: number
  }
  interface Ui {
    // Controls for a dead local player.
    /** Revives the seat. */
    revive?: Control
    /** Plays the same game again. */
    continue_game?: Control
    /** Starts a new game. */
    restart?: Control
    /** Leaves the room. */
    exit?: Control
  }
}
