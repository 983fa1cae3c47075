/** Handles ok, cancel, controls and skills during a choice. The AI and the countdown call the same functions. */
import { closeChoiceControls } from '../../engine/choices/bars.ts'
import { createVirtualCard } from '../../engine/choices/card.ts'
import { openPrompt } from '../../engine/choices/prompt.ts'
import { define } from '../../base/define.ts'
import { closeReadOnlyDialog } from './select.ts'

declare global {
  interface GameEvent {
    /** The dialog that explains the selected skill, or `true` if the dialog must still be opened. */
    skillDialog?: Dialog | boolean
    /** Cancelling the selected skill cancels the whole choice, instead of only deselecting the skill. */
    norestore?: boolean
  }
  interface Skill {
    promptfunc?(event: GameEvent, player: Player): string
    longprompt?: boolean
  }
}

const PRESS_COOLDOWN_MS = 500

/** Controls that were just pressed. They ignore further presses for a moment. */
const pressedControls = new WeakSet<Control>()

const getSelection = (): Partial<Result> => {
  const { buttons, cards, targets } = ui.selected
  return {
    buttons: buttons.slice(),
    cards: cards.slice(),
    targets: targets.slice(),
    links: buttons.filter((button) => button.link).map((button) => button.link),
  }
}

const closeSkillDialog = (event: GameEvent): void => {
  if (event.skillDialog && typeof event.skillDialog !== 'boolean') event.skillDialog.close()
  event.skillDialog = undefined
}

/** Deselects the skill and restores the settings of the choice. */
const deselectSkill = (event: GameEvent): void => {
  closeSkillDialog(event)
  for (const card of event.player.getCards('hej')) if (card._uncheck.includes('useSkill')) card.recheck('useSkill')
  event.restore()
}

const finishChoice = (event: GameEvent, result: Partial<Result>, entry: HTMLElement | undefined, confirmed: boolean): void => {
  event.result = result as Result
  ;(entry?.parentNode as Control | undefined)?.close()
  closeChoiceControls(event)
  game.uncheck()
  event.custom.add.confirm?.(confirmed)
  game.resume()
}

/** Returns the virtual card that a skill creates from the selected cards, or the skill's `viewAs` if that is a real card. */
const createSkillCard = (skill: string, cards: Card[]): CardLike | undefined => {
  const { viewAs } = lib.skill[skill]
  if (!viewAs || get.itemtype(viewAs) === 'card') return viewAs as Card | undefined
  return createVirtualCard(viewAs as VirtualCard, cards)
}

const showSkillDialog = (event: GameEvent, skill: string): void => {
  const { prompt, promptfunc, longprompt } = lib.skill[skill]
  const openSkillDialog = (text: string, center?: boolean): Dialog =>
    ui.create.dialog(get.translation(skill), center ? `<div class="text center">${text}</div>` : text)
  event.skillDialog = undefined
  if (prompt) {
    const dialog = openSkillDialog(typeof prompt === 'function' ? prompt(event, event.player) : prompt, true)
    event.skillDialog = dialog
    if (!longprompt) return
    dialog.forcebutton = true
    ui.update()
  } else if (promptfunc) event.skillDialog = openSkillDialog(promptfunc(event, event.player))
  else if (lib.translate[skill + '_info']) event.skillDialog = openSkillDialog(get.skillInfoTranslation(skill, event.player))
}

const clickHandlers = {
  ok(entry?: HTMLElement): void {
    const { event } = _status
    if (event.custom.replace.confirm) return event.custom.replace.confirm(true)
    const result: Partial<Result> = { ...getSelection(), confirm: 'ok', bool: true }
    if (event.skill) {
      result.skill = event.skill
      result.card = createSkillCard(event.skill, result.cards!)
      deselectSkill(event)
    }
    finishChoice(event, result, entry, true)
  },
  cancel(entry?: HTMLElement): void {
    const { event } = _status
    if (event.custom.replace.confirm) return event.custom.replace.confirm(false)
    if (!event.skill || event.norestore) return finishChoice(event, { confirm: 'cancel', bool: false }, entry, false)
    deselectSkill(event)
    if (typeof event.dialog === 'string' && event.isMine()) openPrompt(event, event.dialog, true)
    if (event.type === 'phase') ui.confirm?.close()
    game.uncheck()
    // If the AI has cancelled the skill, it calls game.check() itself.
    if (event.isMine()) game.check()
  },
  /** Selects a skill in the current choice. */
  skill(skill: string): void {
    const { event } = _status
    const { filterCard, discard, lose, viewAs } = lib.skill[skill]
    event.backup(skill)
    if (filterCard && discard !== false && lose !== false && !viewAs)
      for (const card of event.player.getCards(event.position))
        if (!lib.filter.cardDiscardable(card, event.player)) card.uncheck('useSkill')
    closeSkillDialog(event)
    // Request a dialog. game.check() clears the request if it confirms the choice immediately.
    if (event.isMine()) event.skillDialog = true
    game.uncheck()
    game.check()
    if (event.skillDialog) showSkillDialog(event, skill)
  },
  /** Handles a press on an entry of a control. */
  control(this: ControlEntry): void {
    const control = this.parentNode as Control
    if (_status.dragged || ui.control.classList.contains('hidden')) return
    // An ignored press must not count as a press on the table, which would reset the choice.
    _status.clicked = true
    if (pressedControls.has(control) || ['hidden', 'removing', 'disabled'].some((state) => control.classList.contains(state))) return
    pressedControls.add(control)
    setTimeout(() => pressedControls.delete(control), PRESS_COOLDOWN_MS)
    closeReadOnlyDialog()
    if (control.custom) control.custom(this.link, this)
    else if (!_status.paused) return
    else if (this.link === 'ok') ui.click.ok(this)
    else if (this.link === 'cancel') ui.click.cancel(this)
    else {
      _status.event.result = { ...getSelection(), control: this.link } as Result
      game.uncheck()
      control.close()
      game.resume()
    }
  },
  /** Handles a press on a control beside its entries. If there is only one entry, presses this entry. */
  control2(this: Control): void {
    _status.clicked = true
    if (this.childNodes.length === 1 && !pressedControls.has(this)) ui.click.control.call(this.firstChild as ControlEntry)
  },
  /** Handles a press on an option inside a dialog, unless the press has moved the dialog. */
  dialogcontrol(this: ControlEntry): void {
    if (!_status.paused || _status.clicked || this.closest('.removing')) return
    _status.event.result = { ...getSelection(), control: this.link } as Result
    game.resume()
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
