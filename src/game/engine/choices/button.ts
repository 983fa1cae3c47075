/** Choosing buttons of a dialog: cards, card names, characters, texts. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { COMPUTER, ask, computeButtons, createChoice, exactly, settle } from './ask.ts'
import { PLAIN_TITLE, closeDialog, explainTitle } from './prompt.ts'

declare global {
  interface GameEvent {
    /** What a dialog is to be built of. */
    createDialog?: any[]
    closeDialog?: boolean
    /** What a dialog that everybody sees said, before `prompt` took its place for whom it asks. */
    captionBefore?: string
    /** The dialog is shown whoever chooses. */
    dialogdisplay?: boolean
    /** Gives the computer's whole answer. */
    processAI?(): Result
    /** Runs after the choice, on the page that answered. */
    callback?: any
    /** The choice is the first thing to be seen: loading ends with it. */
    onfree?: boolean
  }
}

const compute = (event: GameEvent): void => {
  if (event.processAI) event.result = event.processAI()
  else computeButtons(event)
}

/** What the computer chooses from is seen by nobody. Extensions look at its classes all the same. */
class UnseenButton {
  link: Card
  _classes?: DOMTokenList

  constructor(link: Card) {
    this.link = link
    Object.assign(this, lib.element.button)
  }
  get classList(): DOMTokenList {
    return (this._classes ??= document.createElement('div').classList)
  }
}
export const unseenButton = (link: Card): Button => new UnseenButton(link) as unknown as Button

/** Cards alone need no dialog then. */
const unseenDialog = (items: unknown[]): Pick<Dialog, 'buttons'> | undefined => {
  const rows = items.filter((item) => typeof item !== 'string') as Card[][]
  return rows.every((row) => get.itemtype(row) === 'cards') ? { buttons: rows.flat().map(unseenButton) } : undefined
}

const builders = {
  /** A dialog or what one is built of, how many, whether it must be, how the computer values a button, and a test for buttons. */
  chooseButton(this: Player, ...args: AnyOrder<AboutButtons>): Choice<Worth<Button>> {
    const next = createChoice(this, 'chooseButton', args)
    readArguments(next, args, {
      flag: (forced) => ({ forced }),
      dialog: (dialog) => ({ dialog, closeDialog: true }),
      range: (selectButton) => ({ selectButton }),
      number: (count) => ({ selectButton: exactly(count) }),
      callback: (value) => (next.ai ? { filterButton: value } : { ai: value }),
      list: (createDialog) => ({ createDialog }),
    })
    if (next.dialog && !next.isMine()) next.dialog.style.display = 'none'
    next.forced ??= false
    next.filterButton ??= lib.filter.filterButton
    next.selectButton ??= [1, 1]
    next.ai ??= () => 1
    return next
  },
  /** Cards, how many, whether it must be, and the question. */
  chooseCardButton(this: Player, ...args: AnyOrder<Card[] | HowMany | string>): Choice<Worth<Button>> {
    const {
      cards,
      forced,
      prompt = PLAIN_TITLE,
      select,
    } = readArguments<Record<string, any>>({}, args, {
      cards: (cards) => ({ cards }),
      flag: (forced) => ({ forced }),
      text: (prompt) => ({ prompt }),
      range: (select) => ({ select }),
      number: (select) => ({ select }),
    })
    return this.chooseButton(forced, select, 'hidden', [prompt, cards, 'hidden'])
  },
  /** The same for names of cards. In the given list each name becomes a row as in the pile; the links are these rows. */
  chooseVCardButton(this: Player, ...args: AnyOrder<string[] | number | boolean | Word<'notype'>>): Choice<Worth<Button>> {
    const {
      names,
      notype,
      forced,
      prompt = PLAIN_TITLE,
      select,
    } = readArguments<Record<string, any>>({}, args, {
      list: (names) => ({ names }),
      flag: (forced) => ({ forced }),
      text: (text) => (text === 'notype' ? { notype: true } : { prompt: text }),
      number: (select) => ({ select }),
    })
    names.forEach((name: string, i: number) => {
      names[i] = [notype ? '' : (get.subtype(name) ?? get.type(name)), '', name]
    })
    return this.chooseButton(forced, select, 'hidden', [prompt, [names, 'vcard'], 'hidden'])
  },
}

const steps: Record<string, Steps> = {
  chooseButton: [
    ({ event }) => {
      if (typeof event.dialog === 'number') {
        event.dialog = get.idDialog(event.dialog)
        // A guest who has just come back may have missed its opening: the host answers.
        if (!event.dialog && game.online) {
          event.result = COMPUTER
          return event.finish()
        }
      }
      const { createDialog } = event
      const isSeen = event.isMine() || event.isOnline() || event.dialogdisplay
      if (createDialog && !isSeen) event.dialog ??= unseenDialog(createDialog)
      if (createDialog && !event.dialog) {
        event.dialog = ui.create.dialog(...createDialog, 'hidden')
        explainTitle(event)
        event.closeDialog = true
      }
      event.dialog ??= ui.dialog
      if (event.isMine() || event.dialogdisplay) {
        event.dialog.style.display = ''
        event.dialog.open()
      }
      if (event.prompt && event.isMine()) {
        event.captionBefore = event.dialog.querySelector('.caption').innerHTML
        event.dialog.setCaption(event.prompt)
      }
      if (!ask(event) && event.remote) event.callback = undefined
      if (event.onfree) lib.init.onfree()
    },
    ({ event, player }) => {
      settle(event, compute)
      if (event.captionBefore) event.dialog.setCaption(event.captionBefore)
      if (event.closeDialog) closeDialog(event)
      event.callback?.(player, event.result)
    },
  ],
}
define(lib.element.player, builders)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof builders> {}
}
