/** The switches by which the person says that they nullify nothing: for one card, or until further notice. */
import { define } from '../../base/define.ts'

/** The person is being asked now. */
const isAsked = (event: GameEvent): boolean => event.type === 'wuxie' && event.isMine() && !!ui.confirm && !!_status.imchoosing

const click = {
  wuxie(): void {
    if (ui.wuxie.classList.contains('hidden')) return
    if (ui.wuxie.classList.toggle('glow') && isAsked(_status.event)) ui.click.cancel()
  },
  /** The control that belongs to one use of a card: at its last target it goes. */
  tempnowuxie(): void {
    const { tempnowuxie: control } = ui
    if (!control || control.classList.contains('hidden')) return
    const { event } = _status
    if (!control.classList.toggle('glow') || !isAsked(event)) return
    const trick = event.getTrigger()
    if (trick?.targets && trick.getParent().id === control._origin && trick.num === trick.targets.length - 1) control.close()
    ui.click.cancel()
  },
}
define(ui.click, click)

declare global {
  interface Click extends Of<typeof click> {}
}
