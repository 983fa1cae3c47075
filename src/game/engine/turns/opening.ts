/** Deals the first hand cards, and lets players replace them. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'

/** For each value of `changeCard`: the value after the player has replaced their hand once. */
const REMAINING_REPLACEMENTS: Record<string, string> = { once: 'disabled', twice: 'once', unlimited: 'unlimited' }

const gameMethods = {
  /** Deals `num` cards to each seat, starting with `player`. */
  gameDraw(player?: Player, num: number | ((seat: Player) => number) = 4): void {
    Object.assign(queueEvent(player ?? game.me, 'gameDraw'), { num })
  },
  /** Asks the players of these seats whether they want to replace their hand. AI seats keep theirs. */
  replaceHandcards(...seats: [Player[]] | Player[]): void {
    const event = game.createEvent('replaceHandcards').setContent(_status.connectMode ? 'replaceHandcardsOL' : 'replaceHandcards')
    event.players = Array.isArray(seats[0]) ? seats[0] : (seats as Player[]).filter((seat) => get.itemtype(seat) === 'player')
  },
  /** Shuffles a seat's hand into the draw pile, and deals the same number of cards. */
  redeal(player: Player): void {
    const hand = player.getCards('h')
    game.addVideo('lose', player, [get.cardsInfo(hand), [], []])
    game.broadcastAll((cards) => {
      for (const card of cards) card.discard(false)
    }, hand)
    player.directgain(get.topCards(hand.length))
  },
}

const steps: Record<string, Steps> = {
  gameDraw: [
    ({ event, player, num }) => {
      if (_status.brawl?.noGameDraw) return event.finish()
      const count: unknown = num
      let seat = player
      do {
        seat.directgain(get.topCards(typeof count === 'function' ? count(seat) : count))
        if (seat.singleHp === true && get.mode() !== 'guozhan') seat.doubleDraw()
        seat = seat.next
      } while (seat !== player)
      // Online, only the host would be asked, and a dedicated host has nobody to answer.
      const offered = !_status.connectMode && ['identity', 'guozhan'].includes(get.mode())
      event.changeCard = (offered && get.config('change_card')) || 'disabled'
    },
    ({ event }) => {
      if (event.changeCard === 'disabled' || _status.auto) return event.finish()
      event.dialog = ui.create.dialog('是否使用手气卡？')
      event.custom.replace.confirm = (answer: boolean) => {
        _status.event.bool = answer
        game.resume()
      }
      event.switchToAuto = () => void (event.bool = false)
    },
    ({ event }) => {
      if (event.changeCard === 'disabled') {
        event.bool = false
        return
      }
      event.changeCard = REMAINING_REPLACEMENTS[event.changeCard!]
      ui.create.confirm('oc')
      _status.imchoosing = true
      game.pause()
    },
    ({ event }) => {
      _status.imchoosing = false
      if (!event.bool) {
        event.dialog.close()
        return
      }
      game.changeCoin?.(-3)
      game.redeal(game.me)
      event.goto(2)
    },
  ],
  replaceHandcards: [
    ({ event }) => {
      if (event.players!.includes(game.me)) game.me.chooseBool('是否置换手牌？')
      else event.finish()
    },
    ({ result }) => {
      if (result.bool) game.redeal(game.me)
    },
  ],
  /** Like `replaceHandcards`, but online guests and the local player choose at the same time. */
  replaceHandcardsOL: [
    ({ event }) => {
      const handleAnswer = (result: Result, seat: Player): void => {
        if (result?.bool) game.redeal(seat)
      }
      for (const seat of event.players!) {
        if (seat.isOnline()) {
          event.withol = true
          seat.send(() => {
            game.me.chooseBool('是否置换手牌？')
            game.resume()
          })
          seat.wait(handleAnswer)
        } else if (seat === game.me) {
          event.withme = true
          seat.chooseBool('是否置换手牌？')
          seat.wait(handleAnswer)
        }
      }
    },
    ({ event, result }) => {
      if (event.withme) game.me.unwait(result)
    },
    ({ event }) => {
      if (event.withol && !event.resultOL) game.pause()
    },
  ],
}
define(game, gameMethods)
define(lib.element.content, steps)

declare global {
  interface Game extends Of<typeof gameMethods> {
    /** Defined by the play pack `coin`. */
    changeCoin?(change: number): void
  }
  interface GameEvent {
    players?: Player[]
    /** How often the player can still replace their hand: disabled, once, twice or unlimited. */
    changeCard?: string
    bool?: any
    /** The local player is asked whether to replace their hand. */
    withme?: boolean
    /** At least one online guest is asked whether to replace their hand. */
    withol?: boolean
  }
}
