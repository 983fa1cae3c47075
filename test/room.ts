/** Runs before the game in every page of `npm run rooms`. Shortens pauses, and compares each guest's table with the host's. */
import { seeded } from './table.ts'

declare global {
  interface Window {
    /** `complain` reports errors to the tool, and `remark` reports warnings. */
    complain(text: string): void
    remark(text: string): void
    clocked: Record<'played' | 'shown', Record<string, number>>
    prepareRoom: typeof prepareRoom
  }
}

/** Longer timers belong to the connection and are not shortened. */
const MAX_PAUSE_MS = 4000
const SPEEDUP = 200
const TABLE = 'table'

const shortenPauses = (): void => {
  const { setTimeout: set } = window as Window
  Object.assign(window, {
    setTimeout: (work: () => void, delay = 0, ...args: unknown[]) => set(work, delay > MAX_PAUSE_MS ? delay : delay / SPEEDUP, ...args),
  })
}

/** Describes what must be the same on all pages, with one entry for each part of each seat. */
const describeTable = (): Record<string, string> => {
  const lines: Record<string, string> = { 'table round': String(game.roundNumber), 'table dying': String(_status.dying.length) }
  for (const [id, seat] of Object.entries(lib.playerOL!)) {
    const cards = (zone: Zones): string[] => seat.getCards(zone).map(({ cardid, name, viewAs }) => `${name}/${viewAs ?? ''}/${cardid}`)
    const living = {
      hp: [seat.hp, seat.maxHp, seat.hujia ?? 0],
      hand: cards('h').sort(),
      equipment: cards('e').sort(),
      tricks: cards('j'),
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
const watchAnswers = (): void => {
  const { unwait } = lib.element.player
  lib.element.player.unwait = function (answer) {
    const { event } = _status
    unwait.call(this, answer)
    if (answer !== 'ai' && event.player === this && (event.received as unknown) === 'ai')
      window.remark(`The host did not take a guest's answer to ${event.name} in ${event.parent?.name} ${answer.skill ?? ''}`)
  }
}

/** Shows each question as it would appear to a player. Then the AI answers on the guest's page, and the host does not notice. */
const answerQuestions = (): void => {
  const { send } = game
  game.send = (...content) => void (content[0] === 'auto' || content[0] === 'unauto' || send(...content))
  setInterval(() => {
    if (!game.online || !_status.imchoosing || !_status.paused) return
    ui.click.auto('forced')
    ui.click.auto('forced')
  }, 4)
}

/** Records when this guest plays a card, and when it sees a card of another seat. The tool matches these times by the card. */
const watchDelays = (): void => {
  const { send } = game
  const { $throw } = lib.element.player
  game.send = (...content) => {
    const [card] = (content[0] === 'result' && (content[1] as Result).cards) || []
    if (card && !(content[1] as Result).skill) window.clocked.played[`${card.cardid} ${game.phaseNumber}`] ??= Date.now()
    send(...content)
  }
  lib.element.player.$throw = function (cards, ...rest) {
    const thrown = $throw.call(this, cards, ...rest)
    const [card] = [cards].flat() as Card[]
    if (game.online && this !== game.me) window.clocked.shown[`${card?.cardid} ${game.phaseNumber}`] ??= Date.now()
    return thrown
  }
}

/** Reports calls of functions that the build does not list, because they do nothing on a guest's page. */
const watchFunctions = (): void => {
  const { infoFuncOL } = get
  get.infoFuncOL = (info) => {
    const value = infoFuncOL(info)
    return game.online && value.name === 'noop' ? () => window.complain(`A guest may not run ${info.slice(0, 300)}`) : value
  }
}

const watchRoom = (): void => {
  const { syncState, print } = game
  const { log } = lib.message.client
  game.print = (...items) => {
    if (String(items[0]).startsWith('游戏出错')) window.complain(String(items[0]))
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
    // A notice in the middle closes by itself.
    for (const { textContent } of ui.dialogs.filter((dialog) => !dialog.matches('.center')))
      window.remark(`A guest's dialog outlasts its turn: ${textContent.slice(0, 30)}`)
    for (const [part, line] of Object.entries(items[1])) {
      if (own[part] === line || known.has(part)) continue
      known.add(part)
      const [id, what] = part.split(' ')
      window.complain(`Turn ${game.phaseNumber}: ${what} of ${lib.playerOL![id]?.name ?? id} is "${own[part]}" here, "${line}" at the host`)
    }
  }
  watchAnswers()
  watchFunctions()
  watchDelays()
}

/** With `hidden`, the page behaves like a hidden tab. Without, it builds all nodes that a player sees. To save time, neither is drawn. */
const prepareRoom = (settings: object, seed: number, hidden: boolean): void => {
  window.nodb = true
  window.clocked = { played: {}, shown: {} }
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
          // Without this, the game deletes `window.game` after every script.
          lib.config.dev = true
          Object.defineProperty(document, 'hidden', { value: hidden })
          document.documentElement.style.display = 'none'
          Math.random = seeded(seed)
          shortenPauses()
          watchRoom()
          answerQuestions()
        })
        return {}
      })
    },
  })
}
window.prepareRoom = prepareRoom
