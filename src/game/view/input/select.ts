/** Presses that select: on buttons, cards and seats, and on the empty table. */
import { define } from '../../base/define.ts'
import { closeOptionEditing } from '../screen/rows.ts'
import { toggleSystemRows } from './actions.ts'
import { isDraggingNode } from './moves.ts'
import { isPartOfSeat } from './pointer.ts'
import { pressRoom } from './rooms.ts'

declare global {
  interface Status {
    /** A node of the character picker has handled the press. */
    clicked2?: boolean
    /** The current choice takes several targets. Deselecting one of them resets the whole choice. */
    multitarget?: boolean
    tempNoButton?: boolean
  }
  interface Ui {
    /** A read-only dialog, and what opened it. While it is open, the game is paused and the controls are hidden. */
    intro?: Dialog & { source?: string }
  }
  interface Player {
    /** On a grid board, shades the cells at most `steps` away from this seat. */
    createRangeShadow?(steps: number): void
  }
}

/** Closes the read-only dialog and resumes the game. Returns whether a dialog was open. */
export const closeReadOnlyDialog = (): boolean => {
  if (!ui.intro) return false
  ui.intro.close()
  delete ui.intro
  ui.control.show()
  game.resume2()
  return true
}

const readOnlyDialogFunctions = {
  /** Opens a read-only dialog. If the dialog of the same `source` is already open, closes it instead. */
  toggleView(source: string, build: () => Dialog): void {
    _status.clicked = true
    const isOpen = ui.intro?.source === source
    closeReadOnlyDialog()
    if (isOpen) return
    game.pause2()
    ui.control.hide()
    ui.intro = Object.assign(build(), { source })
    ui.intro.open()
  },
}

const isSelected = (node: Div): boolean => node.classList.contains('selected')

/** Selects or deselects an item. If other selected items may depend on it, deselecting it resets the whole choice. */
const toggleItem = <T extends Div>(item: T, selected: T[], changed: (selected: boolean) => void): void => {
  const { event } = _status
  if (!isSelected(item)) {
    selected.push(item)
    changed(true)
    item.classList.add('selected')
  } else {
    selected.remove(item)
    if (_status.multitarget || event.complexSelect) {
      game.uncheck()
      game.check()
    } else {
      item.classList.remove('selected')
      changed(false)
    }
  }
}

/** Returns the label of a selected target. Each target of a choice can have its own label. */
const getTargetLabel = (event: GameEvent, seat: Player): string | undefined => {
  if (!['chooseTarget', 'chooseToUse', 'chooseCardTarget'].includes(event.name)) return undefined
  const info = event.skill ? lib.skill[event.skill] : undefined
  let label: any = event.targetprompt
  if (!label && info && !info.viewAs) label = info.targetprompt
  else if (!label && event.name === 'chooseToUse') label = get.info(get.card())?.targetprompt
  if (Array.isArray(label)) label = label[Math.min(ui.selected.targets.indexOf(seat), label.length - 1)]
  return typeof label === 'function' ? label(seat) : label
}

const MAX_SHADED_STEPS = 8

/** Shows the range of a selected card on a grid board. */
const showRange = (card: Card): void => {
  const { event } = _status
  if (!game.chess || !get.config('show_range') || event.name !== 'chooseToUse' || event.skill || !event.isMine()) return
  const { player } = event
  const { range } = lib.card[card.name]
  if (typeof range !== 'object') return
  const { attack, global: distance } = range
  if (typeof attack === 'number') player.createRangeShadow!(Math.min(MAX_SHADED_STEPS, player.getAttackRange() + attack - 1))
  else if (typeof distance === 'number') player.createRangeShadow!(Math.min(MAX_SHADED_STEPS, player.getGlobalFrom() + distance))
}

/** Opens the info panel of a mark or card on a seat, and selects nothing. */
const openPartInfo = (part: Element | Card): void => {
  ui.click.touchintro.call(part as HTMLDivElement)
  _status.clicked = true
}

/** On phones, shows a seat's equipment in a panel, where it is easier to press. */
const openEquipment = ({ parentElement: row }: Card): void => {
  if (lib.config.popequip && get.is.phoneLayout() && ui.arena.classList.contains('selecting') && row?.classList.contains('popequip'))
    openPartInfo(row)
}

/** The system buttons, the round button with its wheel, and the countdown bar. They are over the table, but do not belong to it. */
const BESIDE_TABLE = '#system, #roundmenu, #shortcut, #timer'

/** Where the mouse button went down. */
let pressedNode: Element | undefined

export const storePressedNode = (node: Element): void => {
  pressedNode = node
}

/** A press is not on the table either if it began on something else, such as a card, and the mouse was released beside it. */
const isBesideTable = (press?: Event): boolean => {
  const start = pressedNode ?? press?.target
  pressedNode = undefined
  return press?.target instanceof Element && (press.target !== start || !!press.target.closest(BESIDE_TABLE))
}

/** Whether a panel below a system button is visible. A press on the table then only closes the panel. */
const isPanelVisible = (): boolean => !!ui.currentpopped?._uiintro

/** Handles a press on the empty table: closes what is open, or else resets the current choice, unless `keepsChoice` is set. */
const pressTable = (event: GameEvent, keepsChoice: boolean): void => {
  if (!closeOptionEditing() && !closeReadOnlyDialog() && event.isMine() && !keepsChoice) {
    if (event.custom.replace.window) event.custom.replace.window()
    else if (event.name === 'chooseToUse' && event.skill) ui.click.cancel()
    else {
      game.uncheck()
      game.check()
    }
  }
  ui.click.shortcut(false)
  if (get.is.phoneLayout() && ui.menuContainer?.classList.contains('hidden')) {
    ui.arena.classList.remove('phonetop')
    toggleSystemRows(false)
  }
}

const clickHandlers = {
  button(this: Button): void {
    if (_status.dragged || _status.clicked || _status.tempNoButton || _status.justdragged || isDraggingNode()) return
    if (this.classList.contains('noclick')) return
    _status.clicked = true
    const { event } = _status
    const { replace, add } = event.custom
    if (replace.button) return replace.button(this)
    if (!event.isMine() || !this.classList.contains('selectable')) return
    toggleItem(this, ui.selected.buttons, () => {})
    add.button?.()
    game.check()
  },
  /** Handles a press on a card: selects it, or opens its info panel. `from` is 'popequip' for a press in the equipment panel. */
  card(this: Card, from?: unknown): void {
    delete this._waitingfordrag
    if (_status.dragged || _status.clicked || ui.intro) return
    const row = this.parentElement
    if (row?.classList.contains('judges') || row?.classList.contains('marks')) return openPartInfo(this)
    const { replace, add } = _status.event.custom
    if (!replace.card && isPartOfSeat(this)) return
    _status.clicked = true
    if (replace.card) return replace.card(this)
    if (!this.classList.contains('selectable')) return
    toggleItem(this, ui.selected.cards, (selected) => {
      this.updateTransform(selected)
      if (selected) showRange(this)
    })
    add.card?.()
    game.check()
    if (from !== 'popequip') openEquipment(this)
  },
  target(this: Player, press?: Event): void {
    if (_status.dragged || _status.clicked || ui.intro) return
    if (this.classList.contains('connect')) return pressRoom(this)
    _status.clicked = true
    const { event } = _status
    const { replace, add } = event.custom
    if (replace.target) return replace.target(this, press)
    if (!this.classList.contains('selectable')) return
    this.unprompt()
    toggleItem(this, ui.selected.targets, (selected) => {
      const label = selected && getTargetLabel(event, this)
      if (label) this.prompt(label)
    })
    add.target?.()
    game.check()
  },
  /** Handles a press anywhere on the table, after the handlers of the pressed nodes. */
  window(press?: Event): void {
    const { event, clicked, clicked2, dialogtouched } = _status
    _status.dialogtouched = false
    if (_status.dragged || _status.touchpopping || _status.reloading) return
    _status.clicked = _status.clicked2 = false
    const keepsChoice = isBesideTable(press) || isPanelVisible()
    if (!clicked && !clicked2) {
      // The event has no name until the game starts. Ignore presses before that.
      if (!event.name) return
      pressTable(event, !!dialogtouched || keepsChoice)
    }
    if (_status.tempunpop) delete _status.tempunpop
    else game.closePopped()
    event.custom.add.window?.(clicked || keepsChoice)
  },
}
define(game, readOnlyDialogFunctions)
define(ui.click, clickHandlers)
define(ui.click, { player: clickHandlers.target })

type Clicks = typeof clickHandlers
declare global {
  interface Game extends Of<typeof readOnlyDialogFunctions> {}
  interface Click extends Clicks {
    player: Clicks['target']
  }
  interface GameEvent {
    targetprompt?: any
  }
}
