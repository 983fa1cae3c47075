/** Choosing characters before a game: what stands beside an offer. The offers are the mode's. */
import { define } from '../../base/define.ts'

declare global {
  interface GameEvent {
    /** A choice of characters: the options menu adds and removes what it offers while it is open. */
    showConfig?: boolean
    /** The controls that it never has, whatever the options say. */
    without?: ('cheat' | 'cheat2')[]
    /** Draws other characters, and costs coins unless it is `free`. */
    reroll?: { (): string[]; free?: boolean }
    /** The picker of all characters, once it is built. */
    dialogxx?: Dialog
    /** Lets the person choose more than a character, in the dialog of the offer. */
    addSetting?(dialog: Dialog): void
    removeSetting?(): void
  }
  interface Ui {
    /** The controls for another offer and for the free choice; this one keeps the offer while the picker is open. */
    cheat?: Control
    cheat2?: Control & { backup?: Dialog }
  }
}

/** The controls beside an offer, and the options that show them. */
const CONTROLS = { cheat: 'change_choice', cheat2: 'free_choose' } as const
const NAMES = Object.keys(CONTROLS) as (keyof typeof CONTROLS)[]

const close = (name: keyof typeof CONTROLS): void => {
  ui[name]?.close()
  delete ui[name]
}

const choiceOfCharacters = (): GameEvent => (_status.event.showConfig ? _status.event : _status.event.getParent())

/** Asks the open question in another dialog. */
const exchange = (dialog: Dialog): Dialog => {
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

const enable = (control?: Control): void => {
  if (!control?.classList.contains('disabled')) return
  control.classList.remove('disabled')
  control.animate('controlpressdownx', 500)
}

/** Goes from the picker of all characters back to the offer. */
const backToOffer = (control: NonNullable<Ui['cheat2']>): void => {
  exchange(control.backup!)
  delete control.backup
  enable(ui.cheat)
}

const pressFreeChoice = (): void => {
  const control = ui.cheat2!
  const { backup } = control
  game.changeCoin?.(backup ? 50 : -10)
  if (backup) backToOffer(control)
  else {
    control.backup = exchange(choiceOfCharacters().dialogxx!)
    ui.cheat?.classList.add('disabled')
  }
}

const create = {
  cheat(): void {
    _status.createControl = ui.cheat2
    ui.cheat = ui.create.control('更换', () => {
      if (ui.cheat2?.backup) return
      const reroll = choiceOfCharacters().reroll!
      if (!reroll.free) game.changeCoin?.(-3)
      _status.event.dialog.offer(reroll())
      game.uncheck()
      game.check()
    })
    delete _status.createControl
  },
  cheat2(): void {
    ui.cheat2 = ui.create.control('自由选将', pressFreeChoice)
    if (!choiceOfCharacters().dialogxx) ui.cheat2.classList.add('disabled')
  },
}

const operations = {
  /** Builds the picker for a choice of characters as soon as loading has ended. The arguments are the picker's. */
  preparePicker(event: GameEvent, ...args: unknown[]): void {
    const build = (): void => {
      event.dialogxx = ui.create.characterDialog(...args)
      enable(ui.cheat2)
    }
    if (lib.onfree) lib.onfree.push(build)
    else build()
  },
  /** Offers other characters and the free choice, as the player wants it now. */
  showCharacterControls(): void {
    const { cheat2 } = ui
    if (cheat2?.backup && !get.config('free_choose')) backToOffer(cheat2)
    for (const name of NAMES) {
      if (!get.config(CONTROLS[name]) || choiceOfCharacters().without?.includes(name)) close(name)
      else if (!ui[name]) ui.create[name]()
    }
  },
  /** Whether bans and packs that are off leave too few characters. Then it says so, and the game goes no further. */
  lacksCharacters(left: number, needed: number): boolean {
    if (left >= needed) return false
    ui.create.dialog('可选武将不足').addText(`本模式需要${needed}名武将，目前只有${left}名可选。请在选项中开启更多武将包或减少禁将。`)
    ui.create.control('restart', game.reload)
    game.pause()
    lib.init.onfree()
    return true
  },
  closeCharacterControls(): void {
    NAMES.forEach(close)
  },
}

const methods = {
  /** Offers other characters in place of those that it shows. */
  offer(this: Dialog, characters: string[]): void {
    const row = this.querySelector('.buttons')!
    row.replaceChildren()
    this.buttons = ui.create.buttons(characters, 'character', row)
    for (const button of this.buttons) button.animate('start')
    ui.update()
  },
}
define(ui.create, create)
define(game, operations)
define(lib.element.dialog, methods)

declare global {
  interface Create extends Of<typeof create> {}
  interface Game extends Of<typeof operations> {}
  interface Dialog extends Of<typeof methods> {}
}
