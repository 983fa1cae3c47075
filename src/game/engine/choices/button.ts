/** Choices of buttons in a dialog: cards, card names, characters or texts. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { AI_ANSWER, startChoice, chooseButtonsForAi, createChoice, getExactRange, completeChoice } from './ask.ts'
import { PLAIN_TITLE, closeDialog, explainTitle } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The arguments of `ui.create.dialog()`. */
    createDialog?: any[]
    closeDialog?: boolean
    /** The dialog's own title, which `prompt` replaces during the choice. */
    captionBefore?: string
    /** Shows the dialog even if another player chooses. */
    dialogdisplay?: boolean
    /** Returns the AI's answer to this choice. */
    processAI?(): Result
    /** Runs after buttons were chosen, on the page of the player who chose them. */
    callback?: any
    /** Ends the loading screen, because this choice is the first thing that the player sees. */
    onfree?: boolean
  }
}

const answerForAi = (event: GameEvent): void => {
  if (event.processAI) event.result = event.processAI()
  else chooseButtonsForAi(event)
}

/** A button without a node, for choices of the AI. It has a class list only because extensions may read it. */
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
export const createUnseenButton = (link: Card): Button => new UnseenButton(link) as unknown as Button

/** Returns a dialog without nodes, for a choice of the AI. Undefined if the dialog contains more than cards and texts. */
const createUnseenDialog = (items: unknown[]): Pick<Dialog, 'buttons'> | undefined => {
  const rows = items.filter((item) => typeof item !== 'string') as Card[][]
  return rows.every((row) => get.itemtype(row) === 'cards') ? { buttons: rows.flat().map(createUnseenButton) } : undefined
}

const playerMethods = {
  /**
   * Arguments: a dialog or its contents, how many buttons, whether the choice is forced, the value of a button for the AI, and a filter.
   */
  chooseButton(this: Player, ...args: AnyOrder<ButtonChoiceArgument>): Choice<Worth<Button>> {
    const next = createChoice(this, 'chooseButton', args)
    readArguments(next, args, {
      flag: (forced) => ({ forced }),
      dialog: (dialog) => ({ dialog, closeDialog: true }),
      range: (selectButton) => ({ selectButton }),
      number: (count) => ({ selectButton: getExactRange(count) }),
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
  /** Arguments: the cards, how many to choose, whether the choice is forced, and the question. */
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
  /** Like `chooseCardButton()`, but for card names. The `link` of each button is `[type, '', name]`. */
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
        // A guest who has just reconnected may lack the dialog. The host's AI then answers.
        if (!event.dialog && game.online) {
          event.result = AI_ANSWER
          return event.finish()
        }
      }
      const { createDialog } = event
      const isSeen = event.isMine() || event.isOnline() || event.dialogdisplay
      if (createDialog && !isSeen) event.dialog ??= createUnseenDialog(createDialog)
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
      if (!startChoice(event) && event.remote) event.callback = undefined
      if (event.onfree) lib.init.onfree()
    },
    ({ event, player }) => {
      completeChoice(event, answerForAi)
      if (event.captionBefore) event.dialog.setCaption(event.captionBefore)
      if (event.closeDialog) closeDialog(event)
      event.callback?.(player, event.result)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
