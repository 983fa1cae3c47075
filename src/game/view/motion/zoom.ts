/** Zooms the whole window out and in again, so that the table can change in between. Each step is recorded for replays. */

const TRANSITION_MS = 500
const STEP_MS = 100
const TRANSITION = `all ${TRANSITION_MS}ms`

const zoomOut = (): void => {
  ui.window.style.transition = TRANSITION
  ui.window.classList.add('zoomout3', 'hidden')
  game.addVideo('windowzoom1')
  game.delay(0, TRANSITION_MS)
}

const zoomIn = (): void => {
  const { style, classList } = ui.window
  const steps: [delay: number, step: () => void][] = [
    [STEP_MS, () => classList.replace('zoomout3', 'zoomin3')],
    [
      STEP_MS,
      () => {
        style.transition = TRANSITION
        ui.refresh(ui.window)
        classList.remove('zoomin3', 'hidden')
      },
    ],
    [
      TRANSITION_MS,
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

/** Zooms the window: 1 zooms out, 2 zooms in again. */
export const zoomWindow = (direction: number): void => {
  if (direction === 1) zoomOut()
  else if (direction === 2) zoomIn()
}
