/** Animations of the table as a whole. */
import { define } from '../../base/define.ts'
import { rollDie } from './dice.ts'
import { showBurst } from './particles.ts'
import { zoomWindow } from './zoom.ts'

const animate = { window: zoomWindow, flame: showBurst, die: rollDie }
define(game, { animate })

type Animate = typeof animate
declare global {
  interface Game {
    animate: Animate
  }
}
