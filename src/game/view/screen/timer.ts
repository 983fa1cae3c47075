/** The countdown bar of the current choice. Pressing the bar moves it to the next corner of the table. */

declare global {
  interface TimerBar extends HTMLDivElement {
    /** The filled part of the bar. */
    fillnode: HTMLDivElement
    /** The text on the bar. */
    popnode: HTMLDivElement
    /** The corner of the table: 1 is the lower right one, and the others follow clockwise. */
    position: number
    /** Sets the text and the filled fraction. */
    set(text: unknown, fraction: number): void
  }
}

/** Distances from the edges of the table to the bar's top left corner, in pixels. */
const CORNERS = { old: { left: 265, top: 160, right: 330, bottom: 235 }, new: { left: 180, top: 210, right: 245, bottom: 245 } }

const moveTimerToCorner = (timer: TimerBar, position: number): void => {
  const { left, top, right, bottom } = game.layout === 'default' ? CORNERS.old : CORNERS.new
  timer.position = position
  timer.style.top = position < 3 ? `calc(100% - ${bottom}px)` : `${top}px`
  timer.style.left = position === 1 || position === 4 ? `calc(100% - ${right}px)` : `${left}px`
}

export const buildTimer = (): void => {
  const timer = ui.create.div('#timer.skillbar.shadowed.playerbg.hidden', ui.arena) as TimerBar
  ui.create.div('.skillbarshadow', timer)
  timer.fillnode = ui.create.div(ui.create.div('.skillbarfill', timer))
  timer.popnode = ui.create.div('.skillbartext', timer)
  timer.set = (text, fraction) => {
    if (typeof text === 'string' || typeof text === 'number') timer.popnode.innerHTML = String(text)
    timer.fillnode.style.top = `${(1 - fraction) * 100}%`
  }
  moveTimerToCorner(timer, 1)
  timer.listen(() => moveTimerToCorner(timer, (timer.position % 4) + 1))
  ui.timer = timer
}
