/** Buttons that decline nullification (`wuxie`) for the local player: one for the current card, one for all cards. */
import { define } from '../../base/define.ts'

const isAskedToNullify = (event: GameEvent): boolean => event.type === 'wuxie' && event.isMine() && !!ui.confirm && !!_status.imchoosing

const clickHandlers = {
  wuxie(): void {
    if (ui.wuxie.classList.contains('hidden')) return
    if (ui.wuxie.classList.toggle('glow') && isAskedToNullify(_status.event)) ui.click.cancel()
  },
  /** Declines nullification for one use of a card. */
  tempnowuxie(): void {
    const { tempnowuxie: control } = ui
    if (!control || control.classList.contains('hidden')) return
    const { event } = _status
    if (!control.classList.toggle('glow') || !isAskedToNullify(event)) return
    const trick = event.getTrigger()
    // After the card's last target, the control is no longer needed.
    if (trick?.targets && trick.getParent().id === control._origin && trick.num === trick.targets.length - 1) control.close()
    ui.click.cancel()
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
