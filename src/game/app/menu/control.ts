/** The menu page for changing the running game: players choose an action and the seats to which it is applied. */
import { type Menu, type MenuPage, addCornerButtons, addEntry, disableEntry } from './frame.ts'

interface ControlAction {
  /** Whether the player also chooses a number, such as how many cards to draw. */
  counted?: boolean
  run(seat: Player, count: number): unknown
}

const SWAP_SEATS_LABEL = '换人'
const REVIVE_LABEL = '复活'
/** The price of an action while the pack 富甲天下 is switched on. */
const ACTION_PRICE_COINS = 20
/** How long auto-play stays on to answer the current question. */
const AUTO_PLAY_DURATION_MS = 500

/** Lets the player take over another seat. If the player is being asked something, auto-play answers first. */
const takeSeat = (seat: Player): void => {
  if (!_status.event.isMine()) return game.swapPlayer(seat)
  if (ui.auto.classList.contains('hidden')) return
  setTimeout(ui.click.auto, 0)
  setTimeout(() => {
    ui.click.auto()
    game.swapPlayer(seat)
  }, AUTO_PLAY_DURATION_MS)
}

const ACTIONS_BY_LABEL: Record<string, ControlAction> = {
  伤害: { counted: true, run: (seat, count) => seat.damage(count, 'nosource') },
  回复: { counted: true, run: (seat, count) => seat.recover(count, 'nosource') },
  摸牌: { counted: true, run: (seat, count) => seat.draw(count) },
  弃牌: { counted: true, run: (seat, count) => seat.discard(seat.getCards('he').randomGets(count)) },
  横置: { run: (seat) => seat.link() },
  翻面: { run: (seat) => seat.turnOver() },
  [REVIVE_LABEL]: { run: (seat) => seat.revive(seat.maxHp) },
  [SWAP_SEATS_LABEL]: { run: takeSeat },
}

const canSwap = (): boolean =>
  ['identity', 'guozhan'].includes(get.mode()) &&
  !!_status.currentPhase &&
  !(_status.event.isMine() && ui.auto.classList.contains('hidden'))

const hasCharacter = ({ name, name1 }: Player): boolean => !!lib.character[name] || !!name1

/** Adds a row of buttons, of which at most one can be selected. */
const createButtonRow = (pane: Element, labels: string[], changed: (label: string) => void): Record<string, HTMLDivElement> => {
  const row = ui.create.div('.choice', pane)
  const toggleButton = (button: HTMLDivElement): void => {
    if (button.classList.contains('unselectable')) return
    const chosen = button.classList.toggle('highlight')
    for (const other of row.children) if (other !== button) other.classList.remove('highlight')
    changed(chosen ? button.textContent : '')
  }
  const addButton = (label: string): HTMLDivElement => {
    const button = ui.create.div('.menubutton', label, row)
    return button.listen(() => toggleButton(button))
  }
  return Object.fromEntries(labels.map((label) => [label, addButton(label)]))
}

const getSelectedLabel = (buttons: Record<string, HTMLDivElement>): string | undefined =>
  Object.keys(buttons).find((label) => buttons[label].classList.contains('highlight'))

const setForbidden = (button: Div, forbidden: boolean): void => {
  button.classList.toggle('unselectable', forbidden)
  if (forbidden) button.classList.remove('selected', 'highlight')
}

const COUNT_LABELS = ['一', '二', '三', '四', '五']

export const buildControlPage = (page: MenuPage, menu: Menu): void => {
  const entry = addEntry(page, '控制')
  const pane = entry.link
  pane.classList.add('controlpanel')
  let seats: Button[] = []

  /** Disables the numbers and seats that the selected action cannot use. Returns whether the player can run the action. */
  const updateChoices = (): boolean => {
    const action = getSelectedLabel(actions)
    const counted = !action || !!ACTIONS_BY_LABEL[action].counted
    for (const count of Object.values(counts)) setForbidden(count, !counted)
    for (const button of seats) {
      const isShown = (button.link as Player).isDead() === (action === REVIVE_LABEL)
      button.classList.toggle('nodisplay', !isShown)
      setForbidden(button, !isShown || (action === SWAP_SEATS_LABEL && button.link === game.me))
    }
    const isComplete = !!action && (!counted || !!getSelectedLabel(counts)) && seats.some((button) => button.classList.contains('selected'))
    go.classList.toggle('glow', isComplete)
    return isComplete
  }
  const chooseAction = (action: string): void => {
    if (action === SWAP_SEATS_LABEL) for (const button of seats) button.classList.remove('selected')
    updateChoices()
  }
  const pressSeat = (button: Button): void => {
    if (button.classList.contains('unselectable')) return
    const chosen = button.classList.toggle('selected')
    if (chosen && getSelectedLabel(actions) === SWAP_SEATS_LABEL)
      for (const other of seats) if (other !== button) other.classList.remove('selected')
    updateChoices()
  }
  const runAction = (): void => {
    if (!updateChoices()) return
    const { run: act } = ACTIONS_BY_LABEL[getSelectedLabel(actions)!]
    const count = COUNT_LABELS.indexOf(getSelectedLabel(counts) ?? '') + 1
    for (const button of seats) if (button.classList.contains('selected')) act(button.link, count)
    if (ui.coin) game.changeCoin?.(-ACTION_PRICE_COINS)
    menu.close()
  }

  const actions = createButtonRow(pane, Object.keys(ACTIONS_BY_LABEL), chooseAction)
  const counts = createButtonRow(pane, COUNT_LABELS, updateChoices)
  const row = ui.create.div('.items', pane)
  const [go] = addCornerButtons(pane, { 作: runAction })

  menu.menuUpdates.push(() => {
    // After the game, no action has an effect, and 复活 would close the buttons for the next game.
    if (_status.video || _status.connectMode || _status.over) {
      disableEntry(page, entry)
      if (_status.video) entry.remove()
      return
    }
    row.replaceChildren()
    seats = ui.create.buttons([...game.players, ...game.dead].filter(hasCharacter), 'player', row, true)
    for (const button of seats) {
      button.classList.toggle('dead', (button.link as Player).isDead())
      button.listen(() => pressSeat(button))
    }
    pane.classList.toggle('empty', !seats.length)
    setForbidden(actions[SWAP_SEATS_LABEL], !canSwap())
    setForbidden(actions[REVIVE_LABEL], !game.dead.length)
    updateChoices()
  })
}

declare global {
  interface Ui {
    /** Shows the player's coins. Undefined if the pack 富甲天下 is switched off. */
    coin?: HTMLElement
  }
}
