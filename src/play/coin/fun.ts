/** The effects that the shop sells, and the methods that start and stop them. */
import { blink } from './effects/blink.ts'
import { createControls } from './effects/canvas.ts'
import { firework } from './effects/firework.ts'
import { snow } from './effects/snow.ts'
import { star } from './effects/star.ts'

export type EffectId = 'firework' | 'snow' | 'star' | 'blink'

export interface ShopItem {
  name: string
  cost: number
  /** Bought in this game. */
  bought?: boolean
  running?: boolean
  size?: 'large' | 'small'
  /** Creates the control that the shop shows next to the button of a running effect. */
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

const getOtherSizeLabel = (): string => (list.snow.size === 'small' ? '大雪' : '小雪')

const createSizeToggle = (): HTMLElement => {
  const toggle = ui.create.div('.menubutton', getOtherSizeLabel(), () => {
    haveFun.snowSize()
    toggle.textContent = getOtherSizeLabel()
  })
  return toggle
}

const list: Record<EffectId, ShopItem> = {
  firework: { name: '烟花', cost: 50 },
  snow: { name: '下雪', cost: 20, size: 'large', control: createSizeToggle },
  star: { name: '星云', cost: 10 },
  blink: { name: '闪烁', cost: 10 },
}

const fireworks = createControls(list.firework, firework)
const snowfall = createControls(list.snow, (canvas) => snow(canvas, list.snow), { restart: true })
const stars = createControls(list.star, star)
const sparks = createControls(list.blink, blink)

const haveFun = {
  list,
  firework: fireworks.start,
  fireworkLoop: fireworks.loop,
  fireworkStop: fireworks.stop,
  star: stars.start,
  starLoop: stars.loop,
  starStop: stars.stop,
  blink: sparks.start,
  blinkLoop: sparks.loop,
  blinkStop: sparks.stop,
  snow(): void {
    list.snow.size = lib.config.coinSnowSize ? 'small' : 'large'
    haveFun.snowStart()
  },
  snowStart: snowfall.start,
  snowStop: snowfall.stop,
  snowSize(): void {
    const isLight = list.snow.size !== 'small'
    list.snow.size = isLight ? 'small' : 'large'
    game.saveConfig('coinSnowSize', isLight)
  },
  /** Toggles whether it snows in every game. */
  alwaysSnow(): void {
    game.saveConfig('snowFall', !lib.config.snowFall)
    game.reload()
  },
}

export default { game: { haveFun } }
