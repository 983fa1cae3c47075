/** Presses that select: on buttons, cards and seats, and on the empty table. */
import { define } from '../define.ts'
import { endOptions } from '../screen/rows.ts'

declare global {
  interface Status {
    /** The first touch has shown that this is a touch screen. */
    touchconfirmed?: boolean
    /** The running choice takes several targets: unselecting one begins it anew. */
    multitarget?: boolean
    tempNoButton?: boolean
    reloading?: boolean
  }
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

const click = {
  button(this: Button): void {
    if (_status.dragged || _status.clicked || _status.tempNoButton || this.classList.contains('noclick')) return
    _status.clicked = true
    const { event } = _status
    const { replace, add } = event.custom
    if (replace.button) return replace.button(this)
    if (!event.isMine() || !this.classList.contains('selectable')) return
    toggle(this, ui.selected.buttons, () => {})
    add.button?.()
    game.check()
  },
  card(this: Card): void {
    if (_status.dragged || _status.clicked) return
    _status.clicked = true
    const { replace, add } = _status.event.custom
    if (replace.card) return replace.card(this)
    if (!this.classList.contains('selectable')) return
    toggle(this, ui.selected.cards, (selected) => this.updateTransform(selected))
    add.card?.()
    game.check()
  },
  target(this: Player, press?: Event): void {
    if (_status.dragged || _status.clicked) return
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
    if (_status.dragged || _status.reloading) return
    const taken = _status.clicked
    const { event } = _status
    _status.clicked = false
    if (!taken) {
      if (!event.isMine) return
      if (!endOptions() && event.isMine()) {
        if (event.custom.replace.window) event.custom.replace.window()
        else if (event.name === 'chooseToUse' && event.skill) ui.click.cancel()
        else {
          game.uncheck()
          game.check()
        }
      }
    }
    if (_status.tempunpop) delete _status.tempunpop
    else game.closePopped()
    event.custom?.add.window?.(taken)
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
