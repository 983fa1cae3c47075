/** Option rows in dialogs: a label, and a value that is toggled, selected or typed. The option rows of the menu are in `menu/rows.ts`. */
import { define } from '../../base/define.ts'

declare global {
  interface OptionValue extends HTMLDivElement {
    name: string
    /** The current value. */
    link: any
    /** The values to choose from. */
    choice?: any[]
    /** Called after every change of the option. */
    additionalCommand?: (value: any, row: HTMLElement) => void
    /** The list of choices has just been opened, so the same press must not close it. */
    expand?: boolean
  }
  interface Status {
    /** The option whose list of choices is open. */
    choosing?: OptionValue
    /** The option whose text is being edited. */
    editing?: OptionValue
    /** Set during a press that must not close the open panel. */
    tempunpop?: boolean
  }
}

type LinePart = string | number | ((this: any, event: any) => unknown)

const KEEP_CHOICES_OPEN_MS = 500

const canPressOption = (value: OptionValue): boolean => !_status.dragged && !value.parentElement!.classList.contains('disabled')

const showOptionValue = (value: OptionValue, link: any): void => {
  value.link = link
  value.innerHTML = get.translation(link)
}

/** Closes the list of choices and restores the row. */
const closeChoices = (value: OptionValue): HTMLElement => {
  const row = value.parentElement!
  row.querySelector('.switcher')!.remove()
  ;(row.firstElementChild as HTMLElement).style.display = ''
  delete _status.choosing
  return row
}

/** Ends the editing of an option after a press outside it. Returns whether an option was being edited. */
export const closeOptionEditing = (): boolean => {
  const { editing, choosing } = _status
  if (editing) {
    showOptionValue(editing, editing.textContent || editing.link)
    delete _status.editing
  } else if (choosing && !choosing.expand) closeChoices(choosing)
  return !!(editing || choosing)
}

const createMethods = {
  /** Creates a row from a label, values, and an optional press handler. */
  line(...parts: LinePart[]): HTMLDivElement {
    const row = ui.create.div('.config')
    const press = parts.findLast((part) => typeof part === 'function')
    for (const part of parts) {
      if (typeof part === 'function') continue
      const child = ui.create.div(row.firstChild ? '.toggle' : '', String(part), row)
      if (press) child.listen(press)
    }
    return row
  },
  line2(...parts: LinePart[]): HTMLDivElement {
    const row = ui.create.line(...parts)
    row.classList.add('line2')
    return row
  },
  /** Creates an option row. The type of `current` decides how players change the value. */
  switcher(name: string, current?: any, current2?: any, ...more: any[]): HTMLDivElement {
    // Mark the press as handled. Otherwise it would count as a press on the table, which resets the current choice.
    const row = ui.create.div('.config', get.translation(name + '_config'), () => {
      if (!_status.clicked) closeOptionEditing()
      _status.clicked = true
    })
    const value = Object.assign(ui.create.div('.toggle.pointerdiv', row), { name }) as unknown as OptionValue
    value.additionalCommand = [current, current2, ...more].find((part) => typeof part === 'function')
    if (typeof current === 'string') {
      showOptionValue(value, current)
      value.style.userSelect = 'text'
      value.listen(ui.click.editor)
    } else if (Array.isArray(current)) {
      value.choice = current
      showOptionValue(value, current2 === undefined || typeof current2 === 'function' ? current[0] : current2)
      value.listen(ui.click.switcher)
    } else {
      value.link = current === true
      value.classList.add('onoff')
      value.classList.toggle('on', value.link)
      ui.create.div(ui.create.div(value))
      value.listen(ui.click.toggle)
    }
    return row
  },
}

const clickHandlers = {
  toggle(this: OptionValue): void {
    if (!canPressOption(this)) return
    _status.tempunpop = true
    this.link = !this.link
    this.classList.toggle('on', this.link)
    this.additionalCommand?.(this.link, this.parentElement!)
  },
  switcher(this: OptionValue): void {
    if (!canPressOption(this) || _status.choosing) return
    _status.clicked = _status.tempunpop = true
    const row = this.parentElement!
    ;(row.firstElementChild as HTMLElement).style.display = 'none'
    const list = ui.create.div('.switcher', row)
    for (const choice of this.choice!) {
      const entry = Object.assign(ui.create.div(list), { link: choice })
      entry.innerHTML = get.translation(choice)
      entry.listen(ui.click.choice)
    }
    _status.choosing = this
    this.expand = true
    setTimeout(() => {
      this.expand = false
    }, KEEP_CHOICES_OPEN_MS)
  },
  /** Selects the pressed entry in the open list of choices. */
  choice(this: HTMLDivElement & { link: any }): void {
    const value = _status.choosing
    if (_status.dragged || !value) return
    showOptionValue(value, this.link)
    value.additionalCommand?.(this.link, closeChoices(value))
  },
  editor(this: OptionValue): void {
    if (_status.dragged || _status.editing) return
    _status.clicked = true
    this.textContent = ''
    _status.editing = this
    this.additionalCommand?.(this, this.parentElement!)
  },
}
define(ui.create, createMethods)
define(ui.click, clickHandlers)

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Click extends Of<typeof clickHandlers> {}
}
