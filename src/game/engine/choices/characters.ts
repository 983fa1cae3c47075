/**
 * Two controls for choosing a character before a game: one offers different characters, the other opens a picker of all characters.
 * The choice itself is created by each mode.
 */
import { define } from '../../base/define.ts'

declare global {
  interface GameEvent {
    /** Marks a choice of characters, so that its controls are updated when the player changes an option. */
    showConfig?: boolean
    /** Controls that the choice never shows. */
    without?: ('cheat' | 'cheat2')[]
    /** Returns other characters to offer. This costs the player coins, unless `free` is set. */
    reroll?: { (): string[]; free?: boolean }
    /** The picker of all characters, once it has been created. */
    dialogxx?: Dialog
    /** Adds more settings to the dialog, such as a choice of seats. */
    addSetting?(dialog: Dialog): void
    removeSetting?(): void
  }
  interface Ui {
    /** The control that offers different characters. */
    cheat?: Control
    /** The control that opens the picker of all characters. While it is open, `backup` is the dialog with the offered characters. */
    cheat2?: Control & { backup?: Dialog }
  }
}

/** The controls that offer other characters, and the options that enable these controls. */
const CHARACTER_CONTROLS = { cheat: 'change_choice', cheat2: 'free_choose' } as const
const CONTROL_NAMES = Object.keys(CHARACTER_CONTROLS) as (keyof typeof CHARACTER_CONTROLS)[]

const closeCharacterControl = (name: keyof typeof CHARACTER_CONTROLS): void => {
  ui[name]?.close()
  delete ui[name]
}

const findCharacterChoice = (): GameEvent => (_status.event.showConfig ? _status.event : _status.event.getParent())

/** Shows the running choice in another dialog, and returns the previous dialog. */
const replaceChoiceDialog = (dialog: Dialog): Dialog => {
  const { event } = _status
  const last: Dialog = event.dialog
  last.close()
  event.dialog = dialog
  dialog.fix()
  dialog.open()
  game.uncheck()
  game.check()
  return last
}

const enableControl = (control?: Control): void => {
  if (!control?.classList.contains('disabled')) return
  control.classList.remove('disabled')
  control.animate('controlpressdownx', 500)
}

/** Closes the picker of all characters, and shows the offered characters again. */
const closePicker = (control: NonNullable<Ui['cheat2']>): void => {
  replaceChoiceDialog(control.backup!)
  delete control.backup
  enableControl(ui.cheat)
}

const togglePicker = (): void => {
  const control = ui.cheat2!
  const { backup } = control
  game.changeCoin?.(backup ? 50 : -10)
  if (backup) closePicker(control)
  else {
    control.backup = replaceChoiceDialog(findCharacterChoice().dialogxx!)
    ui.cheat?.classList.add('disabled')
  }
}

const createMethods = {
  cheat(): void {
    _status.createControl = ui.cheat2
    ui.cheat = ui.create.control('更换', () => {
      if (ui.cheat2?.backup) return
      const reroll = findCharacterChoice().reroll!
      if (!reroll.free) game.changeCoin?.(-3)
      _status.event.dialog.offer(reroll())
      game.uncheck()
      game.check()
    })
    delete _status.createControl
  },
  cheat2(): void {
    ui.cheat2 = ui.create.control('自由选将', togglePicker)
    if (!findCharacterChoice().dialogxx) ui.cheat2.classList.add('disabled')
  },
}

const gameMethods = {
  /** Creates the picker of all characters as soon as loading has ended. The other arguments are for `ui.create.characterDialog()`. */
  preparePicker(event: GameEvent, ...args: unknown[]): void {
    const createPicker = (): void => {
      event.dialogxx = ui.create.characterDialog(...args)
      enableControl(ui.cheat2)
    }
    if (lib.onfree) lib.onfree.push(createPicker)
    else createPicker()
  },
  /** Shows the controls that are enabled in the options. */
  showCharacterControls(): void {
    const { cheat2 } = ui
    if (cheat2?.backup && !get.config('free_choose')) closePicker(cheat2)
    for (const name of CONTROL_NAMES) {
      if (!get.config(CHARACTER_CONTROLS[name]) || findCharacterChoice().without?.includes(name)) closeCharacterControl(name)
      else if (!ui[name]) ui.create[name]()
    }
  },
  /** Returns whether too few characters are enabled. If so, shows a message and stops the game. */
  lacksCharacters(available: number, needed: number): boolean {
    if (available >= needed) return false
    ui.create.dialog('可选武将不足').addText(`本模式需要${needed}名武将，目前只有${available}名可选。请在选项中开启更多武将包或减少禁将。`)
    ui.create.control('restart', game.reload)
    game.pause()
    lib.init.onfree()
    return true
  },
  closeCharacterControls(): void {
    CONTROL_NAMES.forEach(closeCharacterControl)
  },
}

const dialogMethods = {
  /** Replaces the characters in the dialog. */
  offer(this: Dialog, characters: string[]): void {
    const row = this.querySelector('.buttons')!
    row.replaceChildren()
    this.buttons = ui.create.buttons(characters, 'character', row)
    for (const button of this.buttons) button.animate('start')
    ui.update()
  },
}
define(ui.create, createMethods)
define(game, gameMethods)
define(lib.element.dialog, dialogMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Game extends Of<typeof gameMethods> {}
  interface Dialog extends Of<typeof dialogMethods> {}
}
