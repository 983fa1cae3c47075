/** What the shop sells, and the operations that start and stop it. */
import { blink } from './effects/blink.ts'
import { onCanvas } from './effects/canvas.ts'
import { firework } from './effects/firework.ts'
import { snow } from './effects/snow.ts'
import { star } from './effects/star.ts'

export type Fun = 'firework' | 'snow' | 'star' | 'blink'

export interface Ware {
  name: string
  cost: number
  /** For this game. */
  bought?: boolean
  running?: boolean
  size?: 'large' | 'small'
  /** Builds what stands beside its button while it runs. */
  control?(): HTMLElement
  onbuy?(button: HTMLElement): void
}

type HaveFun = typeof haveFun
declare global {
  interface Game {
    haveFun: HaveFun
  }
  interface Config {
    coinSnowSize?: boolean
    snowFall?: boolean
  }
}

const otherSize = (): string => (list.snow.size === 'small' ? '大雪' : '小雪')

const sizeToggle = (): HTMLElement => {
  const toggle = ui.create.div('.menubutton', otherSize(), () => {
    haveFun.snowSize()
    toggle.textContent = otherSize()
  })
  return toggle
}

const list: Record<Fun, Ware> = {
  firework: { name: '烟花', cost: 50 },
  snow: { name: '下雪', cost: 20, size: 'large', control: sizeToggle },
  star: { name: '星云', cost: 10 },
  blink: { name: '闪烁', cost: 10 },
}

const fireworks = onCanvas(list.firework, firework)
const snowfall = onCanvas(list.snow, (canvas) => snow(canvas, list.snow), { anew: true })
const stars = onCanvas(list.star, star)
const sparks = onCanvas(list.blink, blink)

const haveFun = {
  list,
  firework: fireworks.start,
  fireworkStop: fireworks.stop,
  star: stars.start,
  starStop: stars.stop,
  blink: sparks.start,
  blinkStop: sparks.stop,
  snow(): void {
    list.snow.size = lib.config.coinSnowSize ? 'small' : 'large'
    snowfall.start()
  },
  snowStop: snowfall.stop,
  snowSize(): void {
    const isLight = list.snow.size !== 'small'
    list.snow.size = isLight ? 'small' : 'large'
    game.saveConfig('coinSnowSize', isLight)
  },
  /** From now on it snows in every game, or no longer. */
  alwaysSnow(): void {
    game.saveConfig('snowFall', !lib.config.snowFall)
    game.reload()
  },
}

export default { game: { haveFun } }
