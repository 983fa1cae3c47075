/** What the player sees when an error has stopped the game: which event broke, and the ways out. */
import { define } from '../../base/define.ts'

const failure = {
  /** `skip` leaves out what broke, as compatibility mode does. */
  reportFailure(event: GameEvent, error: unknown, skip?: () => void): void {
    if (!document.body || document.getElementById('failure')) return
    const layer = document.createElement('div')
    layer.id = 'failure'
    layer.setAttribute('role', 'alertdialog')
    const text = document.createElement('p')
    text.textContent = `游戏出错：${lib.translate[event.name] ?? event.name}`
    const details = document.createElement('p')
    details.className = 'details'
    details.textContent = String(error)
    const offer = (label: string, run: () => void): HTMLButtonElement => {
      const button = document.createElement('button')
      button.textContent = label
      button.onclick = () => {
        layer.remove()
        run()
      }
      return button
    }
    const goOn = (): void => {
      skip?.()
      game.loop()
    }
    layer.append(
      text,
      details,
      offer('继续游戏', goOn),
      offer('重新开始', () => game.reload()),
    )
    document.body.append(layer)
  },
}
define(game, failure)

type Failure = typeof failure
declare global {
  interface Game extends Failure {}
}
