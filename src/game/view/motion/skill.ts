/** Animations of skills: the name of a skill across the table, and bursts of fire, thunder or healing from a seat. */
import { define } from '../../base/define.ts'
import { toArenaPosition } from '../input/pointer.ts'
import { scheduleMeasurement } from './measure.ts'
import { shouldAnimate } from '../../base/visibility.ts'

const BURST_MS = 700

interface Burst {
  /** Distance in pixels from a seat's lower edge to the burst. `small` is the distance for small seats. */
  height: number
  small?: number
  /** The caller can set the duration. */
  timed?: boolean
  /** The method also shows the burst to guests. */
  isBroadcast?: boolean
}

/** Creates the method that shows a burst. Bursts whose names end in 2 are for boards. */
const createBurst = (name: string, { height, small = height, timed, isBroadcast }: Burst) =>
  function (this: Player, time = BURST_MS): void {
    game.addVideo('flame', this, name)
    if (isBroadcast)
      game.broadcast(
        (player: Player, method: '$coin' | '$dust') => {
          if (!lib.config.low_performance) player[method]()
        },
        this,
        `$${name}` as '$coin' | '$dust',
      )
    if (!shouldAnimate()) return
    scheduleMeasurement(() => {
      const { left, width, bottom } = get.area(this)
      const [x, y] = toArenaPosition({ clientX: left + width / 2, clientY: bottom })
      const above = this.classList.contains('minskin') ? small : height
      return () => game.animate.flame(x, y - above, timed ? time : BURST_MS, name.replace('2', ''))
    })
  }

const TIMED_BURST = { height: 30, small: 15, timed: true }
const BOARD_BURST = { height: 15 }
const REWARD_BURST = { height: 55, small: 40, isBroadcast: true }

const burstAnimations = {
  $fire: createBurst('fire', { height: 20 }),
  $thunder: createBurst('thunder', { height: 30 }),
  $recover: createBurst('recover', { height: 30 }),
  $rare: createBurst('rare', TIMED_BURST),
  $epic: createBurst('epic', TIMED_BURST),
  $legend: createBurst('legend', TIMED_BURST),
  $rare2: createBurst('rare2', BOARD_BURST),
  $epic2: createBurst('epic2', BOARD_BURST),
  $legend2: createBurst('legend2', BOARD_BURST),
  $coin: createBurst('coin', REWARD_BURST),
  $dust: createBurst('dust', REWARD_BURST),
}

const skillAnimations = {
  /** Dims the table and shows the skill's name, optionally with the portrait of the main or the vice character. */
  $skill(this: Player, name?: string, type?: unknown, color?: string, avatar?: string | false): void {
    const kind = typeof type === 'string' ? type : 'legend'
    const showSkillName = (): void => {
      game.broadcastAll(
        (player: Player, kind: string) => {
          if (lib.config.animation && !lib.config.low_performance) (player as any)[`$${kind}${game.chess ? '2' : ''}`]?.(1200)
        },
        this,
        kind,
      )
      if (name) this.$fullscreenpop(name, color, avatar)
    }
    if (!avatar) {
      this.playerfocus(1500)
      game.delay(2)
      setTimeout(showSkillName, 300)
      return
    }
    game.addVideo('playerfocus2')
    game.broadcastAll(() => {
      ui.arena.classList.add('playerfocus')
      setTimeout(() => ui.arena.classList.remove('playerfocus'), 1800)
    })
    game.delay(3)
    showSkillName()
  },
}
define(lib.element.player, burstAnimations)
define(lib.element.player, skillAnimations)

declare global {
  interface Player extends Of<typeof burstAnimations>, Of<typeof skillAnimations> {}
}
