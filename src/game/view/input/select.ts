/** Presses that select: on buttons, cards and seats, and on the empty table. */
import { define } from '../../base/define.ts'
import { endOptions } from '../screen/rows.ts'
import { showSystemRows } from './actions.ts'
import { isMoving } from './moves.ts'
import { isPartOfSeat } from './pointer.ts'
import { pressRoom } from './rooms.ts'

declare global {
  interface Status {
    /** A node of the character picker has taken the press. */
    clicked2?: boolean
    /** The running choice takes several targets: unselecting one begins it anew. */
    multitarget?: boolean
    tempNoButton?: boolean
  }
  interface Ui {
    /** A dialog that only shows something, while the game waits and the controls are hidden. */
    intro?: Dialog
  }
  interface Player {
    /** On a grid board: shades the cells within so many steps. */
    createRangeShadow?(steps: number): void
  }
}

/** Ends a look at other seats: the game goes on. */
export const closeView = (): boolean => {
  if (!ui.intro) return false
  ui.intro.close()
  delete ui.intro
  ui.control.show()
  game.resume2()
  return true
}

const isSelected = (node: Div): boolean => node.classList.contains('selected')

/** Selects an item, or takes it back. Where items depend on each other, taking one back takes back all. */
const toggle = <T extends Div>(item: T, selected: T[], changed: (selected: boolean) => void): void => {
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

/** The label that a chosen seat carries, by its place among the targets. */
const targetLabel = (event: GameEvent, seat: Player): string | undefined => {
  if (!['chooseTarget', 'chooseToUse', 'chooseCardTarget'].includes(event.name)) return undefined
  const info = event.skill ? lib.skill[event.skill] : undefined
  let label: any = event.targetprompt
  if (!label && info && !info.viewAs) label = info.targetprompt
  else if (!label && event.name === 'chooseToUse') label = get.info(get.card())?.targetprompt
  if (Array.isArray(label)) label = label[Math.min(ui.selected.targets.indexOf(seat), label.length - 1)]
  return typeof label === 'function' ? label(seat) : label
}

/** How far shadows on a grid board reach at most. */
const BOARD = 8

/** On a grid board a selected card shows how far it reaches. */
const showRange = (card: Card): void => {
  const { event } = _status
  if (!game.chess || !get.config('show_range') || event.name !== 'chooseToUse' || event.skill || !event.isMine()) return
  const { player } = event
  const { range } = lib.card[card.name]
  if (typeof range !== 'object') return
  const { attack, global: distance } = range
  if (typeof attack === 'number') player.createRangeShadow!(Math.min(BOARD, player.getAttackRange() + attack - 1))
  else if (typeof distance === 'number') player.createRangeShadow!(Math.min(BOARD, player.getGlobalFrom() + distance))
}

/** Tells about a part of a seat; the press chooses neither the seat nor anything else. */
const explain = (part: Element | Card): void => {
  ui.click.touchintro.call(part as HTMLDivElement)
  _status.clicked = true
}

/** On phones the lines of the equipment are too thin to press: the whole row opens as a panel, whose presses come back here. */
const openEquipment = ({ parentElement: row }: Card): void => {
  if (lib.config.popequip && get.is.phoneLayout() && ui.arena.classList.contains('selecting') && row?.classList.contains('popequip'))
    explain(row)
}

/** A press beside everything: it ends what is open, or else begins the choice anew. */
const pressTable = (event: GameEvent, inDialog: boolean): void => {
  if (!endOptions() && !closeView() && event.isMine() && !inDialog) {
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
    showSystemRows(false)
  }
}

const click = {
  button(this: Button): void {
    if (_status.dragged || _status.clicked || _status.tempNoButton || _status.justdragged || isMoving()) return
    if (this.classList.contains('noclick')) return
    _status.clicked = true
    const { event } = _status
    const { replace, add } = event.custom
    if (replace.button) return replace.button(this)
    if (!event.isMine() || !this.classList.contains('selectable')) return
    toggle(this, ui.selected.buttons, () => {})
    add.button?.()
    game.check()
  },
  /** Also a press on a mark or a delayed trick of a seat: it tells what that is. "popequip" comes from the panel of the equipment. */
  card(this: Card, from?: unknown): void {
    delete this._waitingfordrag
    if (_status.dragged || _status.clicked || ui.intro) return
    const row = this.parentElement
    if (row?.classList.contains('judges') || row?.classList.contains('marks')) return explain(this)
    const { replace, add } = _status.event.custom
    if (!replace.card && isPartOfSeat(this)) return
    _status.clicked = true
    if (replace.card) return replace.card(this)
    if (!this.classList.contains('selectable')) return
    toggle(this, ui.selected.cards, (selected) => {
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
    toggle(this, ui.selected.targets, (selected) => {
      const label = selected && targetLabel(event, this)
      if (label) this.prompt(label)
    })
    add.target?.()
    game.check()
  },
  /** A press anywhere on the table, after the nodes under it have had theirs. */
  window(): void {
    const { event, clicked, clicked2, dialogtouched } = _status
    _status.dialogtouched = false
    if (_status.dragged || _status.touchpopping || _status.reloading) return
    _status.clicked = _status.clicked2 = false
    if (!clicked && !clicked2) {
      // Before the first game there is nothing to press.
      if (!event.name) return
      pressTable(event, !!dialogtouched)
    }
    if (_status.tempunpop) delete _status.tempunpop
    else game.closePopped()
    event.custom.add.window?.(clicked)
  },
}
define(ui.click, click)
define(ui.click, { player: click.target })

type Clicks = typeof click
declare global {
  interface Click extends Clicks {
    player: Clicks['target']
  }
  interface GameEvent {
    targetprompt?: any
  }
}
