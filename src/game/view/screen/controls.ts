/** The control bar above the hand. A control is a group of entries to press. */
import { define } from '../../base/define.ts'
import { getCurrentLayout } from '../../engine/queries/layouts.ts'

declare global {
  interface Control extends Of<typeof methods> {}
  interface ControlEntry extends HTMLDivElement {
    link: any
  }
  interface Status {
    /** Set to insert new controls before this control, instead of before the confirm control. */
    createControl?: Control
    /** Set to suspend the layout of the control bar. */
    noupdatec?: boolean
  }
}

type PressHandler = (link: any, entry: HTMLDivElement) => void

/** Controls that `ui` also stores by name. */
const NAMED_CONTROLS = ['confirm', 'skills', 'skills2', 'skills3'] as const

const DISABLED_MS = 800

const OK_AND_CANCEL = ['ok', 'cancel']
const CONFIRM_ENTRIES: Record<string, string[]> = { o: ['ok'], oc: OK_AND_CANCEL, co: OK_AND_CANCEL, c: ['cancel'] }

const createBlankControl = (): Control => Object.setPrototypeOf(ui.create.div('.control'), lib.element.control)

const fillControl = (control: Control, items: any[]): void => {
  for (const item of items) {
    if (typeof item === 'function') control.custom = item
    else control.add(item)
  }
}

const addToControlBar = (control: Control): void => {
  const next = [_status.createControl, ui.confirm].find((other) => other?.parentNode === ui.control)
  ui.control.insertBefore(control, next ?? null)
  ui.controls.unshift(control)
  ui.updatec()
}

/** Adds a class to a node while it is pressed. Moving the finger or the mouse away ends the press. */
export const markWhilePressed = (node: HTMLDivElement, look: string): void => {
  if (!lib.config.button_press) return
  const [down, ...ends] = lib.config.touchscreen ? ['touchstart', 'touchend', 'touchmove'] : ['mousedown', 'mouseup', 'mouseleave']
  node.addEventListener(down, () => {
    if (!node.matches('.disabled, .hidden')) node.classList.add(look)
  })
  for (const end of ends) node.addEventListener(end, () => node.classList.remove(look))
}

const hasSkills = (row: Control, skills: string[]): boolean =>
  row.isConnected && row.skills!.length === skills.length && skills.every((skill) => row.skills!.includes(skill))

/** Updates a row of usable skills. The row is visible only if the local player is choosing. */
const showSkills = (name: 'skills' | 'skills2' | 'skills3', skills: string[] = []): Control | undefined => {
  const old = ui[name]
  if (old && hasSkills(old, skills)) return undefined
  old?.close()
  if (!skills.length) return undefined
  const { event } = _status
  const row = event.isMine() ? ui.create.control(...skills, ui.click.skill) : createBlankControl()
  row.skills = skills
  return (ui[name] = row)
}

type ControlArgument = Word<'stayleft' | 'nozoom'> | ((link: any, node: any) => unknown)
type ControlArguments = (ControlArgument | ControlArgument[])[]

const createMethods = {
  /** Creates a control from its entries. A function handles presses on them; "stayleft" pins the control to the left end of the bar. */
  control(...args: ControlArguments): Control {
    const items: any[] = Array.isArray(args[0]) ? args[0] : args
    const control = createBlankControl()
    if (items.includes('stayleft')) {
      control.stayleft = true
      control.classList.toggle('stayleft', !!lib.config.wuxie_right && !!getCurrentLayout().oneRow)
    }
    fillControl(
      control,
      items.filter((item) => item !== 'stayleft' && item !== 'nozoom'),
    )
    control.listen(ui.click.control2)
    markWhilePressed(control, 'controlpressdown')
    addToControlBar(control)
    return control
  },
  /** Updates the confirm control: "o" offers ok, "c" cancel, "oc" both. Anything else closes the control. */
  confirm(letters?: string, press?: PressHandler): void {
    const shown = ui.confirm?.str
    if (shown && shown === letters) return
    const entries = CONFIRM_ENTRIES[letters ?? '']
    if (!entries) {
      ui.confirm?.close()
      return
    }
    if (!ui.confirm) ui.confirm = ui.create.control(...entries)
    else if (entries !== CONFIRM_ENTRIES[shown!]) ui.confirm.replace(...entries)
    ui.confirm.str = letters
    ui.confirm.custom = press
  },
  /** Creates the control 退出房间, which leaves an online room. `stay` returns players to the room, and spectators to the lobby. */
  exit(stay?: boolean): void {
    ui.exit ??= ui.create.control('退出房间', ui.click.exit)
    if (!stay) return
    ui.exit.stay = true
    if (game.onlineID) (ui.exit.firstChild as HTMLElement).innerHTML = '返回房间'
  },
  skills: (skills?: string[]): Control | undefined => showSkills('skills', skills),
  skills2: (skills?: string[]): Control | undefined => showSkills('skills2', skills),
  skills3: (skills?: string[]): Control | undefined => showSkills('skills3', skills),
}

const methods = {
  /** Adds a closed control to the bar again. */
  open(this: Control): Control {
    this.fix()
    addToControlBar(this)
    return this
  },
  add(this: Control, item: any): void {
    const entry = ui.create.div(this) as ControlEntry
    entry.link = item
    entry.dataset.link = String(item)
    entry.innerHTML = lib.skill[item] ? get.skillTranslation(item, _status.event.player) : get.translation(item)
    entry.listen(ui.click.control)
  },
  close(this: Control): void {
    for (const name of NAMED_CONTROLS) if (ui[name] === this) ui[name] = undefined
    if (!this.isConnected) return
    ui.controls.remove(this)
    // Keep this control in place while it fades out and the other controls move.
    if (this._offset !== undefined) this.style.left = this._offset + 'px'
    this.delete()
    ui.updatec()
  },
  /** Makes a control ignore presses for a moment, because they may be aimed at the control that was in its place before. */
  disableBriefly(this: Control): Control {
    this.classList.add('disabled')
    setTimeout(() => this.classList.remove('disabled'), DISABLED_MS)
    return this
  },
  /** Replaces all entries and the press handler. */
  replace(this: Control, ...args: ControlArguments): Control {
    this.replaceChildren()
    this.custom = undefined
    fillControl(this, Array.isArray(args[0]) ? args[0] : args)
    ui.updatec()
    return this
  },
}
define(ui.create, createMethods)
define(lib.element.control, methods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
