/** Choices between options. An option can be a control, an entry of a dialog, or a position between cards. */
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { startChoice, createChoice, completeChoice } from './ask.ts'
import { closeDialog, openPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The ids of the options. `cancel2` declines. */
    controls: string[]
    /** The AI's answer if the choice has no `ai` function: an index, or a boolean for yes or no. */
    choice: any
    /** Descriptions of the options. The controls then only show the numbers of these descriptions. */
    choiceList?: string[]
    /** The cards between which the player chooses a position. */
    sortcard?: Card[]
    /** The card that will be inserted at the chosen position between other cards. */
    tosort?: CardLike
    /** The player cannot choose the bottom of the draw pile. */
    sorttop?: boolean
    /** Shows the options inside the dialog. */
    dialogcontrol?: boolean
    /** Additional contents of the dialog, below the options. */
    addDialog?: any[]
    /** Shows the options inside the dialog as blocks of text. */
    blocks?: Block[]
    /** Shows each option as a separate button, instead of all in one bar. */
    seperate?: boolean
    centerprompt2?: boolean
  }
}

/** Counts the positions around the cards. Without `sorttop`, the bottom of the draw pile is another position. */
const countPositions = ({ sortcard, sorttop }: GameEvent): number => sortcard!.length + (sorttop ? 1 : 2)

/** Creates the options if the caller has not given any: positions between cards, or numbers for the texts in `choiceList`. */
const addMissingControls = (event: GameEvent): void => {
  const { controls, sortcard, choiceList } = event
  const cancels = controls.length === 1 && controls[0] === 'cancel2'
  if (!controls.length && sortcard) event.controls = Array.from({ length: countPositions(event) }, (_, i) => get.cnNumber(i, true))
  else if (choiceList && (!controls.length || cancels))
    event.controls = [...choiceList.map((_, i) => '选项' + get.cnNumber(i + 1, true)), ...controls]
}

/** Makes a node of the dialog an option that the player can press. */
const turnIntoOption = (node: HTMLDivElement, control: string): void => {
  Object.assign(node, { link: control })
  node.listen(ui.click.dialogcontrol)
}

const createPositionDialog = (event: GameEvent): Dialog => {
  const { prompt, tosort, sortcard, controls } = event
  const dialog = ui.create.dialog(prompt || '选择一个位置', 'hidden', 'forcebutton')
  if (tosort) dialog.addText('放置' + get.translation(tosort))
  const row = sortcard!.length ? dialog.addSmall(sortcard) : ui.create.div('.buttons', dialog.content)
  const cards = [...row.childNodes]
  controls.forEach((control, i) => {
    const slot = ui.create.div('.shadowed.reduce_radius.pointerdiv.tdnode')
    slot.textContent = i > cards.length ? '牌堆底' : `第${get.cnNumber(i + 1, true)}张`
    row.insertBefore(slot, cards[i] ?? null)
    turnIntoOption(slot, control)
  })
  return dialog
}

const createOptionDialog = (event: GameEvent): Dialog => {
  const dialog = ui.create.dialog(event.prompt || '选择一项', 'hidden', 'forcebutton')
  for (const control of event.controls)
    turnIntoOption(
      dialog.add(`<div class="popup text pointerdiv" style="width:calc(100% - 10px);display:inline-block">${control}</div>`),
      control,
    )
  for (const item of event.addDialog ?? []) {
    if (get.itemtype(item) === 'cards') dialog.addSmall(item)
    else dialog.add(item)
  }
  dialog.add(ui.create.div('.placeholder.slim'))
  return dialog
}

const createBlockDialog = (event: GameEvent): Dialog => {
  const { prompt, blocks, controls } = event
  const dialog = ui.create.dialog(prompt || '选择一项', 'hidden', 'forcebutton')
  blocks!.forEach(([heading, text], i) =>
    turnIntoOption(dialog.add(`<div class="textblock pointerdiv"><b>【${heading}】</b>${text}</div>`), controls[i]),
  )
  if (controls.includes('cancel2')) event.controlbars = [ui.create.control(['cancel2'])]
  return dialog
}

/** For a choice without a question: shows the rules of the skill, unless there is another dialog. */
const showSkillRules = (event: GameEvent): void => {
  const { name } = event.getParent()
  const rules = get.skillInfoTranslation(name)
  if (rules && !ui.dialog) event.dialog = ui.create.dialog(get.translation(name), rules)
}

const showOptionControls = (event: GameEvent): void => {
  const { controls, dialog, choiceList, prompt } = event
  const separate = event.seperate || lib.config.seperate_control
  event.controlbars = separate ? controls.map((control) => ui.create.control([control])) : [ui.create.control(controls)]
  if (dialog) {
    event.dialog = Array.isArray(dialog) ? ui.create.dialog(...dialog, 'hidden') : dialog
    event.dialog.open()
  } else if (choiceList) {
    event.dialog = ui.create.dialog(prompt || '选择一项', 'hidden', 'forcebutton')
    choiceList.forEach((text, i) => event.dialog.addText(`选项${get.cnNumber(i + 1, true)}：${text}`))
    event.dialog.open()
  } else if (prompt) openPrompt(event, prompt, event.centerprompt2)
  else showSkillRules(event)
}

const answerForAi = (event: GameEvent): void => {
  const { controls, player, choice } = event
  const answer = event.ai ? event.ai(event.getParent(), player) : choice
  event.result = { control: typeof answer === 'number' ? controls[answer] : answer }
}

const isOfferedOption = ({ controls, result }: GameEvent): boolean => controls.includes(result!.control)

const playerMethods = {
  /**
   * Arguments: the options, the AI's answer or a function that returns it, a dialog, and `'dialogcontrol'` or `'seperate'` for the look.
   */
  chooseControl(
    this: Player,
    ...args: AnyOrder<Word<'dialogcontrol' | 'seperate'> | readonly string[] | number | Dialog | Decide<ControlAnswer>>
  ): Choice<Decide<ControlAnswer>> {
    const next = createChoice(this, 'chooseControl', args)
    next.controls = []
    next.choice = 0
    return readArguments(next, args, {
      text: (text) => (text === 'dialogcontrol' || text === 'seperate' ? { [text]: true } : void next.controls.push(text)),
      dialog: (dialog) => ({ dialog }),
      list: (controls) => void next.controls.push(...controls),
      callback: (choose) => ({ ai: choose }),
      number: (choice) => ({ choice }),
    })
  },
  /** Arguments: the question, the descriptions of the options, the AI's function, and `true` if the player cannot decline. */
  chooseControlList(this: Player, ...args: AnyOrder<string | string[] | boolean | Decide<ControlAnswer>>): Choice<Decide<ControlAnswer>> {
    let prompt: string | undefined
    let options: string[] = []
    const { forced, choose } = readArguments<Record<string, any>>({}, args, {
      text: (text) => {
        if (prompt === undefined) prompt = text
        else options.push(text)
      },
      list: (list) => {
        options = list
      },
      flag: (flag) => (flag ? { forced: true } : {}),
      callback: (choose) => ({ choose }),
    })
    const next = forced ? this.chooseControl(choose) : this.chooseControl('cancel2', choose)
    return next.set('choiceList', options).set('prompt', prompt)
  },
}

const steps: Record<string, Steps> = {
  chooseControl: [
    ({ event }) => {
      addMissingControls(event)
      if (!event.controls.length) return event.finish()
      if (!startChoice(event)) return
      if (event.sortcard) event.dialog = createPositionDialog(event).open()
      else if (event.blocks) event.dialog = createBlockDialog(event).open()
      else if (event.dialogcontrol) event.dialog = createOptionDialog(event).open()
      else showOptionControls(event)
    },
    ({ event }) => {
      completeChoice(event, answerForAi, isOfferedOption)
      const { result, controls } = event
      result!.index = controls.indexOf(result!.control)
      if (event.blocks) result!.bool = result!.control !== 'cancel2'
      closeDialog(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
