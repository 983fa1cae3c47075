/** Yes-or-no questions. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { startChoice, createChoice, completeChoice } from './ask.ts'
import { closeDialog, explainTitle, openPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** Shows all buttons of the dialog as selected. */
    dialogselectx?: boolean
  }
}

const showQuestion = (event: GameEvent): void => {
  const { createDialog, dialogselectx, prompt } = event
  ui.create.confirm('oc')
  if (createDialog && !event.dialog) {
    event.dialog = ui.create.dialog(...createDialog, 'hidden')
    explainTitle(event)
    if (dialogselectx) for (const button of event.dialog.buttons as Button[]) button.classList.add('selected')
  }
  if (event.dialog) event.dialog.open()
  else if (prompt) openPrompt(event, prompt)
}

const answerForAi = (event: GameEvent): void => {
  // A guest's page does not know whether a skill is worth using, so it leaves the answer to the host.
  if (game.online && !event.ai) return
  if (event.ai) event.choice = event.ai(event.getParent(), event.player)
  event.result = { bool: event.choice }
}

const isAnswered = ({ result }: GameEvent): boolean => typeof result!.bool === 'boolean'

const playerMethods = {
  /** Arguments: the question, the AI's answer or a function that returns it, and a dialog. */
  chooseBool(this: Player, ...args: AnyOrder<string | boolean | Dialog | Decide<unknown>>): Choice<Decide<unknown>> {
    const next = createChoice(this, 'chooseBool', args)
    next.choice = true
    return readArguments(next, args, {
      flag: (choice) => ({ choice }),
      callback: (choose) => ({ ai: choose }),
      text: (text) => get.evtprompt(next, text),
      dialog: (dialog) => ({ dialog }),
    })
  },
}

const steps: Record<string, Steps> = {
  chooseBool: [
    ({ event }) => {
      if (startChoice(event)) showQuestion(event)
    },
    ({ event }) => {
      completeChoice(event, answerForAi, isAnswered)
      closeDialog(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
