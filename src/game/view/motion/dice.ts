/** A die that rolls across the table. */
import { define } from '../../base/define.ts'
import { prefersReducedMotion } from '../../base/visibility.ts'

/** The dots of each side, as cells of a 3×3 grid numbered from 1. */
const DOT_CELLS = [[5], [1, 9], [1, 5, 9], [1, 3, 7, 9], [1, 3, 5, 7, 9], [1, 3, 4, 6, 7, 9]]
/** The rotation of each side of the cube. */
const SIDE_ROTATIONS = ['', 'rotateX(90deg)', 'rotateY(90deg)', 'rotateY(-90deg)', 'rotateX(-90deg)', 'rotateY(180deg)']
/** Planes through the middle of the cube, which hide its inside. */
const COVER_ROTATIONS = ['', 'rotateX(90deg)', 'rotateY(90deg)']
/** The rotation at which the roll to each number begins, in degrees around the x, y and z axes. */
const START_ANGLES = [
  [75, 0, 45],
  [-15, 45, 0],
  [165, -45, 90],
  [345, -45, 90],
  [345, -45, 180],
  [255, 0, 135],
]
const ROLL_MS = 2000
const SETTLE_MS = 800
/** The die rolls to this angle, and then settles back to END_ANGLE. Both are in degrees. */
const OVERSHOOT_ANGLE = 1025
const END_ANGLE = 1005

const buildDie = (layer: HTMLDivElement): HTMLDivElement => {
  const die = ui.create.div('.dice', layer)
  SIDE_ROTATIONS.forEach((turn, i) => {
    const side = ui.create.div('.side', die)
    side.style.transform = `${turn} translateZ(100px)`
    for (const cell of DOT_CELLS[i]) ui.create.div(side).style.gridArea = `${Math.ceil(cell / 3)} / ${((cell - 1) % 3) + 1}`
  })
  for (const turn of COVER_ROTATIONS) ui.create.div('.cover', die).style.transform = turn
  return die
}

export const rollDie = (number: number): void => {
  const layer = ui.create.div('.dice-container', ui.window)
  const die = buildDie(layer)
  const [x, y, z] = START_ANGLES[number - 1]
  const createRollKeyframe = (extraDegrees: number): Keyframe => ({
    transform: `rotateX(${x + extraDegrees}deg) rotateY(${y}deg) rotateZ(${z}deg)`,
  })
  Object.assign(die.style, createRollKeyframe(END_ANGLE))
  const time = ROLL_MS + SETTLE_MS
  if (!prefersReducedMotion()) {
    const keyframes = [
      createRollKeyframe(0),
      { ...createRollKeyframe(OVERSHOOT_ANGLE), offset: ROLL_MS / time },
      createRollKeyframe(END_ANGLE),
    ]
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

const diceAnimations = {
  /** Rolls a die and pauses the game meanwhile. Without `num` the result is random, and is stored in the event as `num`. */
  throwDice(this: Player, num?: number): void {
    if (num === undefined) num = _status.event.num = get.rand(1, 6)
    if (!game.online) game.pause()
    game.broadcastAll((num: number) => game.animate.die(num), num)
  },
}
define(lib.element.player, diceAnimations)

declare global {
  interface Player extends Of<typeof diceAnimations> {}
}
