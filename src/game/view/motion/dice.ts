/** A die that rolls over the table. */
import { define } from '../../base/define.ts'
import { prefersReducedMotion } from '../../base/visibility.ts'

/** The cells of a side, three by three, in which its dots lie; in the order of 1 to 6. */
const DOTS = [[5], [1, 9], [1, 5, 9], [1, 3, 7, 9], [1, 3, 5, 7, 9], [1, 3, 4, 6, 7, 9]]
/** How each side is turned out of the front. */
const SIDES = ['', 'rotateX(90deg)', 'rotateY(90deg)', 'rotateY(-90deg)', 'rotateX(-90deg)', 'rotateY(180deg)']
/** Through the middle, so that nobody looks into the cube. */
const COVERS = ['', 'rotateX(90deg)', 'rotateY(90deg)']
/** Where the roll to each number begins, in degrees around the three axes. */
const BEGINNINGS = [
  [75, 0, 45],
  [-15, 45, 0],
  [165, -45, 90],
  [345, -45, 90],
  [345, -45, 180],
  [255, 0, 135],
]
/** It tumbles a little too far, and settles. */
const TUMBLING = 2000
const SETTLING = 800
const TOO_FAR = 1025
const TURNS = 1005

const build = (layer: HTMLDivElement): HTMLDivElement => {
  const die = ui.create.div('.dice', layer)
  SIDES.forEach((turn, i) => {
    const side = ui.create.div('.side', die)
    side.style.transform = `${turn} translateZ(100px)`
    for (const cell of DOTS[i]) ui.create.div(side).style.gridArea = `${Math.ceil(cell / 3)} / ${((cell - 1) % 3) + 1}`
  })
  for (const turn of COVERS) ui.create.div('.cover', die).style.transform = turn
  return die
}

export const rollDie = (number: number): void => {
  const layer = ui.create.div('.dice-container', ui.window)
  const die = build(layer)
  const [x, y, z] = BEGINNINGS[number - 1]
  const turned = (more: number): Keyframe => ({ transform: `rotateX(${x + more}deg) rotateY(${y}deg) rotateZ(${z}deg)` })
  Object.assign(die.style, turned(TURNS))
  const time = TUMBLING + SETTLING
  if (!prefersReducedMotion()) {
    const keyframes = [turned(0), { ...turned(TOO_FAR), offset: TUMBLING / time }, turned(TURNS)]
    die.animate(
      keyframes.map((frame) => ({ ...frame, easing: 'ease' })),
      time,
    )
  }
  ui.window.classList.add('dicepaused')
  setTimeout(() => {
    layer.delete()
    ui.window.classList.remove('dicepaused')
  }, time + 300)
  if (!game.online) setTimeout(game.resume, time + 800)
}

const dice = {
  /** Rolls a die; the game waits. Without a number chance decides, and the event has it as `num`. */
  throwDice(this: Player, num?: number): void {
    if (num === undefined) num = _status.event.num = get.rand(1, 6)
    if (!game.online) game.pause()
    game.broadcastAll((num: number) => game.animate.die(num), num)
  },
}
define(lib.element.player, dice)

declare global {
  interface Player extends Of<typeof dice> {}
}
