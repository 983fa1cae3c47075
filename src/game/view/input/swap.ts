/** Switches the local player to another seat. */
import { define } from '../../base/define.ts'

const clickHandlers = {
  swap(this: Player): void {
    if (_status.dragged || _status.over || this.classList.contains('dead')) return
    ui.auto.show()
    ui.wuxie.show()
    game.swapPlayer(this)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
