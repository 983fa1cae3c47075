/** Style rules that modes and extensions add while the game runs. */
import { define } from '../../base/define.ts'

const styleFunctions = {
  /** Adds style rules by selector. Later rules for the same selector replace earlier ones. */
  css(rules: Record<string, Record<string, string | number>>): void {
    for (const [selector, properties] of Object.entries(rules)) {
      const sheet = (ui.style[selector] ??= document.head.appendChild(document.createElement('style')))
      const text = Object.entries(properties).map(([name, value]) => `${name}:${value}`)
      sheet.textContent = `${selector}{${text.join(';')}}`
    }
  },
}
define(game, styleFunctions)

declare global {
  interface Game extends Of<typeof styleFunctions> {}
}
