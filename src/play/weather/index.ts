/** The weather affects the whole table, and changes after some turns. The menu does not offer this pack. */
import { createHelpPage } from '../help.ts'

declare global {
  interface Status {
    weather?: string
    /** The number of turns until the weather changes. */
    weatherlife?: number
    /** The probability that the weather affects an event. */
    weatherchance?: number
  }
  interface Ui {
    weather?: HTMLDivElement
  }
  interface Config {
    [option: `weather_${string}_playpackconfig`]: string
  }
  interface Game {
    changeWeather(): void
  }
}

const CHANCE_PLACEHOLDER = '&weather&'

const WEATHERS: Record<string, [name: string, rules: string]> = {
  qing: ['晴', '没有任何事情发生'],
  yu: ['雨', `每名角色的回合结束后，若场上没有洪水，${CHANCE_PLACEHOLDER}将一张洪水置入其判定区`],
  shuang: ['霜', `每当一名角色受到火焰伤害，${CHANCE_PLACEHOLDER}令此伤害-1`],
  wu: ['雾', `每当一名角色成为杀的目标，${CHANCE_PLACEHOLDER}令此杀对其无效`],
  bao: ['雹', `每名角色的回合结束时，${CHANCE_PLACEHOLDER}受到1点伤害`],
  xue: ['雪', `每名角色的回合结束后，${CHANCE_PLACEHOLDER}向随机方向移动一格`],
  feng: ['风', `每当一名角色受到火焰伤害后，${CHANCE_PLACEHOLDER}令其距离1以内的一名随机角色受到1点火焰伤害`],
  lei: ['雷', `每名角色的回合结束后，若场上没有闪电，${CHANCE_PLACEHOLDER}将一张闪电置入其判定区`],
}

/** How many turns a weather lasts, as `[minimum, number of values]`: `[4, 4]` is 4, 5, 6 or 7 turns. */
const LIFETIMES = { duration: [4, 4], qingduration: [2, 4] }

const readChance = (option: string): number => Number.parseFloat(lib.config[`weather_${option}_playpackconfig`]) || 0

const readLifetime = (option: keyof typeof LIFETIMES): number[] => {
  try {
    const [base, spread] = JSON.parse(lib.config[`weather_${option}_playpackconfig`])
    if (Number.isFinite(base) && Number.isFinite(spread)) return [base, spread]
  } catch {}
  return LIFETIMES[option]
}

const createExplanation = (): Dialog => {
  const [name, rules] = WEATHERS[_status.weather!]
  const panel = ui.create
    .dialog('hidden', name)
    .addText(rules.replace(CHANCE_PLACEHOLDER, `有${Math.trunc(_status.weatherchance! * 100 + 1e-9)}%的机率`))
  panel.add(ui.create.div('.placeholder.slim'))
  return panel
}

const HELP_LINES = Object.entries(WEATHERS).map(
  ([id, [name, rules]]) => `${name}：${id === 'xue' ? '（战棋模式）' : ''}${rules.replace(CHANCE_PLACEHOLDER, '有一定机率')}`,
)

export default {
  arenaReady() {
    if (get.replaying() || _status.connectMode) return
    _status.weatherchance = readChance('chance')
    ui.weather = ui.create.system('', null, true)
    lib.setPopped(ui.weather, createExplanation, 220)
    game.changeWeather()
  },
  game: {
    changeWeather() {
      const isRough = _status.weather === 'qing' || Math.random() < readChance('noqing')
      const roughWeathers = Object.keys(WEATHERS).filter((id) => id !== 'qing' && (id !== 'xue' || get.mode() === 'chess'))
      const [base, spread] = readLifetime(isRough ? 'duration' : 'qingduration')
      _status.weather = isRough ? roughWeathers.randomGet() : 'qing'
      _status.weatherlife = base + Math.trunc(Math.random() * spread)
      ui.weather!.textContent = WEATHERS[_status.weather][0]
    },
  },
  weatherAnimation: {},
  translate: Object.fromEntries(
    Object.entries(WEATHERS).flatMap(([id, [name, rules]]) => [
      [`_weather_${id}`, name],
      [`_weather_${id}_info`, rules],
    ]),
  ),
  help: { 天气变化: createHelpPage(HELP_LINES) },
} satisfies Partial<PlayPack>
