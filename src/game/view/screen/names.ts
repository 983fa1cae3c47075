/** Scrolls long names when the mouse is over a character button. */
import { define } from '../../base/define.ts'

const TICK_MS = 16
const STEP_PX = 2
/** Number of ticks before a long name begins to scroll. */
const WAIT_TICKS = 40

const scrollTimers = new WeakMap<Button, ReturnType<typeof setInterval>>()

const scrollName = (button: Button, step: number, wait = 0): void => {
  clearInterval(scrollTimers.get(button))
  const { name } = button.node
  if (name.scrollHeight <= name.clientHeight) return
  const timer = setInterval(() => {
    if (wait-- > 0) return
    const { scrollTop } = name
    name.scrollTop += step
    if (name.scrollTop === scrollTop) clearInterval(timer)
  }, TICK_MS)
  scrollTimers.set(button, timer)
}

const clickHandlers = {
  buttonnameenter(this: Button): void {
    scrollName(this, STEP_PX, WAIT_TICKS)
  },
  buttonnameleave(this: Button): void {
    scrollName(this, -STEP_PX)
  },
}
define(ui.click, clickHandlers)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
}
