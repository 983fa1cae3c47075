import { define } from '../../base/define.ts'

const vibration = {
  vibrate(time = 500): void {
    navigator.vibrate?.(time)
  },
}
define(game, vibration)

declare global {
  interface Game extends Of<typeof vibration> {}
}
