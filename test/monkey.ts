/** Simulates a player who reads every question and presses random controls. */
import { clock } from './harness.ts'

/** Controls ignore presses for a moment after they appear or are pressed. */
const PRESS_COOLDOWN_MS = 900
const MAX_PRESSES = 2000
/** After this many presses in one question, cancelling becomes more likely. */
const MANY_PRESSES = 25

const BROKEN_TEXT = /undefined|NaN|\[object|\bnull\b/
const UNTRANSLATED_ID = /\b[a-z][a-z\d_]{2,}\b/

const clickableNodes = new WeakSet<EventTarget>()

/** Collects all nodes that listen for clicks. Must run before the page's own scripts. */
export const trackListeners = (): void => {
  const listen = Reflect.get(EventTarget.prototype, 'addEventListener')
  EventTarget.prototype.addEventListener = function (this: EventTarget | undefined, type, ...rest) {
    if (type === 'click' && this) clickableNodes.add(this)
    listen.call(this, type, ...rest)
  }
}

const findEnabled = (within: Element, selector: string): HTMLElement[] =>
  [...within.querySelectorAll<HTMLElement>(selector)].filter((node) => !node.closest('.removing, .hidden, .disabled'))

/** Returns the buttons of the control bar, without those that leave the page. */
const listControls = (): ControlEntry[] => {
  const leaving = ['restart', 'revive', 'swap', 'continue_game', 'exit'].map((name) => Reflect.get(ui, name))
  return (findEnabled(ui.control, '.control > div') as ControlEntry[]).filter((entry) => !leaving.includes(entry.parentNode))
}

/** Returns the skill or card that asks a question. */
const findAsker = (question: GameEvent): string => {
  for (let event: GameEvent | undefined = question; event && event.name !== 'phaseUse'; event = event.parent) {
    if (event.skill) return event.skill.replace(/_backup$/, '')
    if (lib.skill[event.name] || lib.card[event.name]) return event.name
  }
  return question.name
}

/** Returns the texts of a dialog, without its cards and characters. */
const readTexts = (node: Node): string[] => {
  if (node instanceof Text) return node.data.trim() ? [node.data.trim()] : []
  return node instanceof Element && node.matches('.card, .character, .player') ? [] : [...node.childNodes].flatMap(readTexts)
}

const pickWeighted = (kinds: [weight: number, nodes: HTMLElement[]][]): HTMLElement | undefined => {
  const offered = kinds.filter(([weight, nodes]) => weight && nodes.length)
  let remaining = Math.random() * offered.reduce((sum, [weight]) => sum + weight, 0)
  return offered.find(([weight]) => (remaining -= weight) < 0)?.[1].randomGet()
}

export interface Monkey {
  /** Presses a random control. Returns false if no control can be pressed. */
  press(): boolean
  /** The texts of all questions, by the skill or card that asked. */
  asked: Record<string, string[]>
}

export const createMonkey = (reportError: (fault: string) => void): Monkey => {
  const asked: Monkey['asked'] = {}
  let question: GameEvent | undefined
  let presses = 0

  const readQuestion = (dialogs: Element[]): string => {
    const asker = findAsker(_status.event)
    const prompts = game.players.flatMap(({ node }) => node.prompt ?? [])
    const words = [...dialogs, ...prompts].flatMap(readTexts).join(' ')
    const choices = listControls().filter(({ link }) => link !== 'ok' && link !== 'cancel')
    const text = `${words} ${choices.map(({ textContent }) => `[${textContent}]`).join('')}`.trim()
    const wrong = BROKEN_TEXT.exec(text + dialogs.map(({ textContent }) => textContent).join()) ?? UNTRANSLATED_ID.exec(text)
    if (wrong) reportError(`A question of ${asker} says "${wrong[0]}"\n${text}`)
    // Replace the names of seats, so that questions that differ only in a name are listed once.
    const names = [...game.players, ...game.dead].map((seat) => get.translation(seat)).filter(Boolean)
    ;(asked[asker] ??= []).add(names.reduce((text, name) => text.replaceAll(name, '某人'), text))
    return text
  }

  const press = (): boolean => {
    const { event } = _status
    clock.pass(PRESS_COOLDOWN_MS)
    if (_status.event !== event || _status.over) return true
    // Close an open panel, because it pauses the game.
    ui.window.querySelector<HTMLElement>('.poplayer')?.click()
    presses = event === question ? presses + 1 : 0
    question = event
    const dialogs = findEnabled(ui.window, '.dialog:not(.popped)')
    const text = readQuestion(dialogs)
    if (presses > MAX_PRESSES) throw new Error(`No press ends "${event.name}" of ${findAsker(event)}\n${text}`)

    const bar = listControls()
    const ok = bar.filter(({ link }) => link === 'ok')
    const cancel = bar.filter(({ link, parentNode }) => link === 'cancel' || (parentNode as Control).stayleft)
    const others = bar.filter((entry) => !ok.includes(entry) && !cancel.includes(entry))
    const unselected = findEnabled(ui.window, '.selectable:not(.selected)')
    const findPressable = (within: Element): HTMLElement[] =>
      findEnabled(within, '*').filter((node) => clickableNodes.has(node) && node !== ui.autonode)
    const wantsToCancel = presses > MANY_PRESSES
    const node = pickWeighted([
      [8, ok],
      [5, unselected],
      [5, others],
      [wantsToCancel ? 8 : 0.7, cancel],
      [wantsToCancel ? 2 : 0.2, findEnabled(ui.window, '.selectable.selected')],
      [event.filterButton ? 0 : 3, dialogs.flatMap(findPressable)],
      // Everything else on the table that can be clicked, such as the squares of a game board.
      [
        2,
        event.filterCard || event.filterTarget || event.filterButton || event.blocks || event.sortcard || (bar.length && !wantsToCancel)
          ? []
          : findPressable(ui.arena),
      ],
    ])
    node?.click()
    return !!node
  }
  return { press, asked }
}
