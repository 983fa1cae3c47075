/** The clock, the elapsed game time and the size of the draw pile. */
import { define } from '../../base/define.ts'
import { drawInNextFrame } from '../../base/redraw.ts'

declare global {
  interface Ui extends Of<typeof pileFunctions> {
    time: HTMLDivElement
    time3?: HTMLDivElement & { time: number; interval: ReturnType<typeof setInterval> }
    /** Shows the round and the size of the draw pile. */
    cardPileNumber?: HTMLElement
  }
  interface Status {
    timeInterval?: ReturnType<typeof setInterval>
  }
}

const padToTwoDigits = (number: number): string => String(number).padStart(2, '0')

/** Formats 65 seconds as 1:05, and 3725 seconds as 1:02:05. */
const formatDuration = (seconds: number): string => {
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60]
  return (hours ? `${hours}:${padToTwoDigits(minutes)}` : minutes) + ':' + padToTwoDigits(seconds % 60)
}

/** Rotates the clock hands of the round button. At 0 degrees they point to three o'clock. */
const turnClockHands = (hour: number, minute: number): void => {
  const [minuteHand, hourHand] = Array.from(ui.roundmenu.children).slice(12) as HTMLElement[]
  const past = lib.config.watchface === 'simple' ? 0 : minute / 60
  minuteHand.style.transform = `rotate(${(minute + 45) * 6}deg)`
  hourHand.style.transform = `rotate(${Math.round((hour + past + 9) * 3000) / 100}deg)`
}

export const showTime = (): void => {
  const now = new Date()
  ui.time.textContent = `${now.getHours()}:${padToTwoDigits(now.getMinutes())}`
  if (ui.roundmenu.classList.contains('clock')) turnClockHands(now.getHours(), now.getMinutes())
}

/** Returns the size of the draw pile. A guest has no pile, but gets the number from the host. */
export const countDrawPile = (): number => (game.online ? (_status.cardPileNum ?? 0) : ui.cardPile.childElementCount)

const showDrawPileSize = (): void => {
  if (ui.cardPileNumber) ui.cardPileNumber.textContent = `${game.roundNumber}轮 剩余牌: ${countDrawPile()}`
}

const pileFunctions = {
  /** Shows the round and the size of the draw pile. Guests pass the size that they get from the host. */
  updatePile(size?: number): void {
    if (size !== undefined) _status.cardPileNum = size
    drawInNextFrame(showDrawPileSize)
  },
}
define(ui, pileFunctions)

/** Shows or hides the clock and the pile counter, as set in the options. */
export const showCounters = (): void => {
  const { show_time, show_cardpile_number } = lib.config
  ui.time.classList.toggle('nodisplay', !show_time)
  ui.cardPileNumber!.classList.toggle('nodisplay', !show_cardpile_number)
}

export const buildClock = (): void => {
  ui.time = ui.create.div(ui.gameinfo)
  showCounters()
  showTime()
  _status.timeInterval = setInterval(() => drawInNextFrame(showTime), 30000)
}

/** Moves the displays of the game time and the draw pile to the corners of the window on phones, and otherwise beside the clock. */
export const placeCounters = (): void => {
  const phone = get.is.phoneLayout()
  for (const [corner, counter] of Object.entries({ left: ui.time3, right: ui.cardPileNumber })) {
    if (!counter || counter.classList.contains('touchinfo') === phone) continue
    for (const name of ['touchinfo', corner]) counter.classList.toggle(name, phone)
    if (phone) ui.gameinfo.after(counter)
    else ui.time.before(counter)
  }
}

/** Creates the displays of the game time and the draw pile. */
export const buildCounters = (): void => {
  if (lib.config.show_time3) {
    const counter = ui.create.div(ui.gameinfo) as NonNullable<Ui['time3']>
    counter.time = Date.now()
    counter.interval = setInterval(() => {
      counter.textContent = formatDuration(Math.round((Date.now() - counter.time) / 1000))
    }, 1000)
    ui.time3 = counter
  }
  ui.cardPileNumber = ui.create.div(ui.gameinfo)
  placeCounters()
}
