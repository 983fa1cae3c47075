/** Runs before the game in every page of `npm run rooms`. Shortens pauses, and compares each guest's table with the host's. */
import { createRandom } from './table.ts'

declare global {
  interface Window {
    /** Sends an error to `tools/rooms.mjs`. `reportWarning` sends a warning. */
    reportProblem(text: string): void
    reportWarning(text: string): void
    cardTimes: Record<'played' | 'shown', Record<string, number>>
    prepareRoom: typeof prepareRoom
  }
}

/** Longer timers are not shortened, because they are connection timeouts. */
const MAX_PAUSE_MS = 4000
const SPEEDUP = 200
/** Log messages that contain the host's table start with this item. */
const TABLE = 'table'

const shortenPauses = (): void => {
  const { setTimeout: set } = window as Window
  Object.assign(window, {
    setTimeout: (work: () => void, delay = 0, ...args: unknown[]) => set(work, delay > MAX_PAUSE_MS ? delay : delay / SPEEDUP, ...args),
  })
}

/** Describes the seats. The result must be the same on the pages of the host and all guests. */
const describeTable = (): Record<string, string> => {
  const lines: Record<string, string> = { 'table round': String(game.roundNumber), 'table dying': String(_status.dying.length) }
  for (const [id, seat] of Object.entries(lib.playerOL!)) {
    const listCards = (zone: Zones): string[] => seat.getCards(zone).map(({ cardid, name, viewAs }) => `${name}/${viewAs ?? ''}/${cardid}`)
    const living = {
      hp: [seat.hp, seat.maxHp, seat.hujia ?? 0],
      hand: listCards('h').sort(),
      equipment: listCards('e').sort(),
      tricks: listCards('j'),
      marks: Object.keys(seat.marks).sort(),
      posture: [seat.isLinked(), seat.isTurnedOver(), seat.isUnseen(0), seat.isUnseen(1)],
      next: seat.next?.playerid,
      kind: [seat.sex, seat.group],
    }
    const parts = { dead: seat.isDead(), characters: [seat.name1 ?? seat.name, seat.name2], ...(seat.isAlive() && living) }
    for (const [part, value] of Object.entries(parts)) lines[`${id} ${part}`] = String(value)
  }
  return lines
}

/** Reports answers of guests that the host rejects as invalid. This should not happen between pages of the same build. */
const reportRejectedAnswers = (): void => {
  const { unwait } = lib.element.player
  lib.element.player.unwait = function (answer) {
    const { event } = _status
    unwait.call(this, answer)
    if (answer !== 'ai' && event.player === this && (event.received as unknown) === 'ai')
      window.reportWarning(`The host did not take a guest's answer to ${event.name} in ${event.parent?.name} ${answer.skill ?? ''}`)
  }
}

/** Waits until the guest's page shows a question, and then lets the AI answer it. */
const answerQuestions = (): void => {
  const { send } = game
  // Do not tell the host about auto-play.
  game.send = (...content) => void (content[0] === 'auto' || content[0] === 'unauto' || send(...content))
  setInterval(() => {
    if (!game.online || !_status.imchoosing || !_status.paused) return
    ui.click.auto('forced')
    ui.click.auto('forced')
  }, 4)
}

/** Records when this guest plays a card, and when it sees a card of another seat. `npm run rooms` compares these times. */
const recordCardTimes = (): void => {
  const { send } = game
  const { $throw } = lib.element.player
  game.send = (...content) => {
    const [card] = (content[0] === 'result' && (content[1] as Result).cards) || []
    if (card && !(content[1] as Result).skill) window.cardTimes.played[`${card.cardid} ${game.phaseNumber}`] ??= Date.now()
    send(...content)
  }
  lib.element.player.$throw = function (cards, ...rest) {
    const thrown = $throw.call(this, cards, ...rest)
    const [card] = [cards].flat() as Card[]
    if (game.online && this !== game.me) window.cardTimes.shown[`${card?.cardid} ${game.phaseNumber}`] ??= Date.now()
    return thrown
  }
}

/** Reports functions that a guest's page refuses to run, because the build does not list them. */
const reportUnlistedFunctions = (): void => {
  const { infoFuncOL } = get
  get.infoFuncOL = (info) => {
    const value = infoFuncOL(info)
    return game.online && value.name === 'noop' ? () => window.reportProblem(`A guest may not run ${info.slice(0, 300)}`) : value
  }
}

const compareTables = (): void => {
  const { syncState, print } = game
  const { log } = lib.message.client
  game.print = (...items) => {
    if (String(items[0]).startsWith('游戏出错')) window.reportProblem(String(items[0]))
    print(...items)
  }
  game.syncState = () => {
    syncState()
    if (game.phaseNumber) game.broadcast('log', [TABLE, describeTable()])
  }
  const known = new Set<string>()
  lib.message.client.log = (items) => {
    if (items[0] !== TABLE) return log(items)
    const own = describeTable()
    // Ignore notices in the middle of the screen, which close by themselves.
    for (const { textContent } of ui.dialogs.filter((dialog) => !dialog.matches('.center')))
      window.reportWarning(`A guest's dialog outlasts its turn: ${textContent.slice(0, 30)}`)
    for (const [part, line] of Object.entries(items[1])) {
      if (own[part] === line || known.has(part)) continue
      known.add(part)
      const [id, what] = part.split(' ')
      window.reportProblem(
        `Turn ${game.phaseNumber}: ${what} of ${lib.playerOL![id]?.name ?? id} is "${own[part]}" here, "${line}" at the host`,
      )
    }
  }
  reportRejectedAnswers()
  reportUnlistedFunctions()
  recordCardTimes()
}

/** Prepares a page for a simulated room. With `hidden`, the page behaves like a hidden tab. */
const prepareRoom = (settings: object, seed: number, hidden: boolean): void => {
  window.nodb = true
  window.cardTimes = { played: {}, shown: {} }
  localStorage.setItem('tavrik_0.9_loadtime', '600000')
  const key = 'tavrik_0.9_config'
  if (!localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify(settings))
  Object.defineProperty(window, 'game', {
    configurable: true,
    set: (engine: Game) => {
      delete window.game
      window.game = engine
      engine.import('test', (lib: Lib, game: Game, ui: Ui, get: Get, ai: Ai, _status: Status) => {
        lib.arenaReady!.push(() => {
          Object.assign(window, { lib, game, ui, get, ai, _status })
          // Developer mode keeps `window.game`, which the game otherwise deletes after every script.
          lib.config.dev = true
          Object.defineProperty(document, 'hidden', { value: hidden })
          document.documentElement.style.display = 'none'
          Math.random = createRandom(seed)
          shortenPauses()
          compareTables()
          answerQuestions()
        })
        return {}
      })
    },
  })
}
window.prepareRoom = prepareRoom
