/** The whole window shrinks away and comes back from close by: behind it the table may change. Replays repeat the steps. */
const MOVING = 500
const STEP = 100
const MOTION = `all ${MOVING}ms`

const away = (): void => {
  ui.window.style.transition = MOTION
  ui.window.classList.add('zoomout3', 'hidden')
  game.addVideo('windowzoom1')
  game.delay(0, MOVING)
}

const back = (): void => {
  const { style, classList } = ui.window
  const steps: [delay: number, step: () => void][] = [
    [STEP, () => classList.replace('zoomout3', 'zoomin3')],
    [
      STEP,
      () => {
        style.transition = MOTION
        ui.refresh(ui.window)
        classList.remove('zoomin3', 'hidden')
      },
    ],
    [
      MOVING,
      () => {
        style.transition = ''
        game.resume()
      },
    ],
  ]
  style.transition = 'none'
  ui.refresh(ui.window)
  game.addVideo('windowzoom2')
  game.pause()
  let time = 0
  steps.forEach(([delay, step], i) => {
    time += delay
    setTimeout(() => {
      game.addVideo(`windowzoom${i + 3}`)
      step()
    }, time)
  })
}

/** 1: away, 2: back. */
export const zoomWindow = (direction: number): void => {
  if (direction === 1) away()
  else if (direction === 2) back()
}
