/** Great skills are shown across the table, and fire, thunder and healing light up a seat. */
import { define } from '../define.ts'
import { seen } from './seen.ts'

const BURST = 700

const burst = (kind: string) =>
  function (this: Player, time = BURST): void {
    game.addVideo('flame', this, kind)
    if (!seen()) return
    const light = ui.create.div('.burst', this)
    light.dataset.kind = kind
    light.style.animationDuration = time + 'ms'
    setTimeout(() => light.remove(), time)
  }

const bursts = {
  $fire: burst('fire'),
  $thunder: burst('thunder'),
  $recover: burst('recover'),
  $rare: burst('rare'),
  $epic: burst('epic'),
  $legend: burst('legend'),
  $coin: burst('coin'),
  $dust: burst('dust'),
}

const skills = {
  /** Dims the table, and shows the skill's name; with the portrait of the main or the vice character when one is asked for. */
  $skill(this: Player, name?: string, type?: unknown, color?: string, avatar?: string | false): void {
    const kind = typeof type === 'string' ? type : 'legend'
    const show = (): void => {
      game.broadcastAll(
        (player: Player, kind: string) => {
          if (lib.config.animation && !lib.config.low_performance) (player as any)['$' + kind](1200)
        },
        this,
        kind,
      )
      if (name) this.$fullscreenpop(name, color, avatar)
    }
    if (!avatar) {
      this.playerfocus(1500)
      game.delay(2)
      setTimeout(show, 300)
      return
    }
    game.addVideo('playerfocus2')
    game.broadcastAll(() => {
      ui.arena.classList.add('playerfocus')
      setTimeout(() => ui.arena.classList.remove('playerfocus'), 1800)
    })
    game.delay(3)
    show()
  },
}
define(lib.element.player, bursts)
define(lib.element.player, skills)

type Bursts = typeof bursts
type Skills = typeof skills
declare global {
  interface Player extends Bursts, Skills {}
}
