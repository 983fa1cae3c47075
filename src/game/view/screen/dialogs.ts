/** Dialogs: panels in the middle of the table for choices and information. The newest one is in front. */
import { define } from '../../base/define.ts'

declare global {
  interface Dialog extends Of<typeof methods> {}
  /** A caption, a node, or items to show as buttons. */
  type DialogItem = string | HTMLElement | Card[] | Player[] | [items: any[], type: ButtonType | `pre${ButtonType}`]
}

/** Returns the offset that is closest to `offset`, but keeps a part of the table from `start` to `end` inside the table. */
const clampOffset = (offset: number, start: number, end: number, size: number): number => Math.max(-start, Math.min(offset, size - end))

/** Moves a dialog to the position where the player last dropped a dialog. Keeps it on the table: that dialog or window may have been larger. */
const restorePosition = (dialog: Dialog): void => {
  const { remember_dialog, dialog_transform } = lib.config
  if (!remember_dialog || !dialog_transform || dialog.classList.contains('fixed')) return
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = dialog
  const x = clampOffset(dialog_transform[0], offsetLeft, offsetLeft + offsetWidth, ui.arena.offsetWidth)
  const y = clampOffset(dialog_transform[1], offsetTop, offsetTop + offsetHeight, ui.arena.offsetHeight)
  dialog._dragtransform = [x, y]
  dialog.style.transform = `translate(${x}px, ${y}px)`
}

const sendToBack = (dialog: Dialog): void => {
  if (dialog.static) dialog.unfocus()
  else dialog.hide()
}

const bringForward = (dialog: Dialog): void => {
  dialog.show()
  dialog.refocus()
  ui.dialog = dialog
  ui.update()
}

const buildTemplate = (): HTMLDivElement => {
  const dialog = ui.create.div('.dialog')
  ui.create.div('.content', ui.create.div('.content-container', dialog))
  ui.create.div('.bar.top', dialog)
  ui.create.div('.bar.bottom', dialog)
  return dialog
}
/** The empty dialog that is cloned for every new dialog. */
let template: HTMLDivElement | undefined

const createMethods = {
  /** Creates a dialog from its items. With "hidden", the dialog is not opened yet. */
  dialog(...args: AnyOrder<Word<'hidden' | 'notouchscroll' | 'forcebutton'> | boolean | Card | Player | Node | unknown[]>): Dialog {
    const dialog: Dialog = Object.setPrototypeOf((template ??= buildTemplate()).cloneNode(true), lib.element.dialog)
    const [container, bar1, bar2] = dialog.children as HTMLCollectionOf<HTMLDivElement>
    Object.assign(dialog, { contentContainer: container, content: container.firstChild, bar1, bar2, buttons: [] })
    if (lib.config.touchscreen && !args.includes('notouchscroll')) {
      dialog.contentContainer.addEventListener('touchstart', ui.click.dialogtouchStart)
      dialog.contentContainer.addEventListener('touchmove', ui.click.touchScroll)
      dialog.addEventListener('touchstart', ui.click.dragtouchdialog as EventListener)
    }
    for (const item of args) {
      if (typeof item === 'boolean') dialog.static = item
      else if (item === 'forcebutton') {
        dialog.forcebutton = true
        dialog.classList.add('forcebutton')
      } else if (item !== 'hidden' && item !== 'notouchscroll') dialog.add(item)
    }
    if (!args.includes('hidden')) dialog.open()
    return dialog
  },
}

const methods = {
  /** Adds a caption, an existing node or a row of buttons, and returns the node. */
  add(this: Dialog, item: any, noclick?: boolean, zoom?: boolean): any {
    let node: HTMLElement
    if (item instanceof HTMLElement) node = this.content.appendChild(item)
    else if (typeof item === 'string') node = noclick ? ui.create.div('', item, this.content) : ui.create.caption(item, this.content)
    else {
      node = ui.create.div(zoom ? '.buttons.smallzoom' : '.buttons', this.content)
      const kind = get.itemtype(item)
      // The default values are for an empty array, which has no item type.
      const [items = [], type = 'card'] = kind === 'cards' ? [item, 'card'] : kind === 'players' ? [item, 'player'] : item
      this.buttons.push(...ui.create.buttons(items, type, node, noclick))
    }
    ui.update()
    return node
  },
  addText(this: Dialog, text: string, center?: boolean): Dialog {
    this.add(`<div class="text${center === false ? '' : ' center'}">${text}</div>`)
    return this
  },
  addSmall(this: Dialog, item: any, noclick?: boolean): any {
    return this.add(item, noclick, true)
  },
  /** Uses small buttons for more than four items. */
  addAuto(this: Dialog, content: any[]): void {
    if (content.length > 4 && !this._hovercustomed) this.addSmall(content)
    else this.add(content)
  },
  open(this: Dialog): Dialog | undefined {
    if (this.noopen) return undefined
    const { dialogs } = ui
    for (const dialog of dialogs) {
      if (dialog === this) break
      sendToBack(dialog)
    }
    if (!dialogs.includes(this)) {
      ui.arena.appendChild(this)
      restorePosition(this)
    }
    dialogs.remove(this)
    dialogs.unshift(this)
    bringForward(this)
    return this
  },
  close(this: Dialog): Dialog {
    const { dialogs } = ui
    dialogs.remove(this)
    if (dialogs.length) bringForward(dialogs[0])
    else ui.dialog = undefined
    this.delete()
    return this
  },
  setCaption(this: Dialog, text: string): Dialog {
    this.querySelector('.caption')!.innerHTML = text
    return this
  },
}
define(ui.create, createMethods)
define(lib.element.dialog, methods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
