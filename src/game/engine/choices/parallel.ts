/**
 * Asks several seats at the same time. Online guests answer on their own pages. Meanwhile, the local seats answer one by one.
 */
import { define } from '../../base/define.ts'
import { AI_ANSWER } from './ask.ts'

declare global {
  interface GameEvent {
    /** The seats that have not answered yet, online guests last. */
    asking?: Player[]
    /** The seat that is answering the question now. */
    asked?: Player
    guests?: Player[]
    answers?: Map<Player, Result>
    /** Returns the answer of the AI for a guest who has not answered in time. */
    aiCard?(seat: Player): Result
    /** Called when the local player starts auto-play during the choice. */
    switchToAuto?(): void
  }
}

/** Sends the question to all guests, and prepares `event` for the steps of `collectAnswers()`. */
export const askAllSeats = (event: GameEvent, seats: Player[], askGuest: (guest: Player) => void): void => {
  const guests = seats.filter((seat) => seat.isOnline())
  for (const guest of guests) {
    // Store answers that arrive while a local seat is still choosing.
    guest.wait(() => {
      if (_status.event !== event) return (answers: GameEvent['resultOL']) => void (event.resultOL = answers)
    })
    askGuest(guest)
  }
  const localSeats = seats.filter((seat) => !guests.includes(seat))
  // Ask the AI's seats before the local player, so that the AI does not have to wait.
  if (_status.connectMode && localSeats.includes(game.me)) localSeats.push(localSeats.splice(localSeats.indexOf(game.me), 1)[0])
  event.asking = [...localSeats, ...guests]
  event.guests = guests
  event.answers = new Map()
}

/**
 * Returns two steps that collect the answers. `place` is the index of the first step in the content of the event. `choose` creates the
 * choice for a seat, which also validates the answer of a guest. If `choose` returns nothing, `event._result` is the answer, and nothing
 * validates it.
 */
export const collectAnswers = (place: number, choose: (event: GameEvent, seat: Player, answer?: Result) => GameEvent | void): Steps => [
  ({ event }) => {
    const { asking, guests, resultOL } = event
    const [seat] = asking!
    if (!seat) return event.goto(place + 2)
    const remote = guests!.includes(seat)
    if (remote && !resultOL) {
      game.pause()
      return event.redo()
    }
    event.asked = asking!.shift()
    const answer = remote ? (resultOL![seat.playerid] ?? AI_ANSWER) : undefined
    event._result = answer ?? ({} as Result)
    const next = choose(event, seat, answer)
    if (!next || !answer) return
    next.received = answer
    next._triggered = undefined
  },
  ({ event, result }) => {
    event.answers!.set(event.asked!, result)
    event.goto(place)
  },
]

const playerMethods = {
  /** Like `chooseCard()`, but with an additional argument: the seats to ask. */
  chooseCardOL(this: Player, ...args: AnyOrder<Player[] | CardChoiceArgument>): Choice<Worth<Card>> {
    const next = game.createEvent('chooseCardOL').setContent('chooseCardOL')
    next._args = []
    for (const arg of args) {
      if (get.itemtype(arg) === 'players') next.list = (arg as Player[]).slice()
      else next._args.push(arg)
    }
    next._args.add('glow_result')
    return next
  },
  /** Like `chooseButton()`, but for several seats with different arguments. `callback` runs on the page that answers. */
  chooseButtonOL(
    this: Player,
    list: [seat: Player, ...args: AnyOrder<ButtonChoiceArgument>][],
    callback?: (player: Player, result: Result) => void,
  ): GameEvent {
    const next = game.createEvent('chooseButtonOL').setContent('chooseButtonOL')
    return Object.assign(next, { list, callback })
  },
}

const steps: Record<string, Steps> = {
  chooseCardOL: [
    ({ event }) => {
      event.targets = event.list.slice()
      const askForCard = (args: AnyOrder<CardChoiceArgument>, set: unknown[]): void => {
        game.me.chooseCard(...args).set(set)
        game.resume()
      }
      askAllSeats(event, event.targets, (guest) => guest.send(askForCard, event._args as AnyOrder<CardChoiceArgument>, event._set))
    },
    ...collectAnswers(1, (event, seat, answer) => {
      if (answer === AI_ANSWER && event.aiCard) event._result = event.aiCard(seat)
      else return seat.chooseCard(...(event._args as AnyOrder<CardChoiceArgument>)).set(event._set)
    }),
    ({ event, targets }) => {
      event.result = targets.map((seat) => event.answers!.get(seat) ?? {})
    },
  ],
  chooseButtonOL: [
    ({ event }) => {
      ui.arena.classList.add('markhidden')
      const { callback, switchToAuto, processAI } = event
      const questions = new Map<Player, AnyOrder<ButtonChoiceArgument>>(
        event.list.map(([seat, ...args]: [Player, ...AnyOrder<ButtonChoiceArgument>]) => [seat, args]),
      )
      const askForButton = (args: AnyOrder<ButtonChoiceArgument>, callback: unknown, switchToAuto: any, processAI: any): void => {
        ui.arena.classList.add('markhidden')
        const next = game.me.chooseButton(...args)
        Object.assign(next, { callback, switchToAuto, processAI, complexSelect: true })
        game.resume()
      }
      event.questions = questions
      askAllSeats(event, [...questions.keys()], (guest) =>
        guest.send(askForButton, questions.get(guest)!, callback, switchToAuto, processAI),
      )
    },
    ...collectAnswers(1, (event, seat, answer) => {
      // The caller of `chooseButtonOL()` chooses for guests who have not answered.
      if (answer === AI_ANSWER) return
      const { callback, switchToAuto, processAI } = event
      return Object.assign(seat.chooseButton(...event.questions!.get(seat)!), { callback, switchToAuto, processAI })
    }),
    ({ event }) => {
      game.broadcastAll(() => ui.arena.classList.remove('markhidden'))
      event.result = Object.fromEntries([...event.answers!].map(([seat, answer]) => [seat.playerid, answer]))
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent {
    questions?: Map<Player, AnyOrder<ButtonChoiceArgument>>
  }
}
