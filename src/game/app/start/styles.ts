/** Generated style sheets for fonts, and for the glow around the current player. */
import { define } from '../../base/define.ts'

const GLOW_COLOURS: Record<string, string> = { yellow: 'rgb(217, 152, 62)', green: 'rgb(10, 155, 67)', purple: 'rgb(189, 62, 170)' }
const SYSTEM_FONTS = "'PingFang SC', 'Microsoft YaHei', 'Noto Sans CJK SC', sans-serif"

const getCustomFont = (font: string | undefined): string | undefined => (font === 'default' ? undefined : font)

const insertStyleSheet = (rules: unknown[], before: Node | null): HTMLStyleElement => {
  const style = document.createElement('style')
  document.head.insertBefore(style, before)
  for (const rule of rules) if (typeof rule === 'string') style.sheet!.insertRule(rule, 0)
  return style
}

/** Marks the end of the style elements for settings. */
let endOfSettings: Node | undefined

/** Adds a style element for the player's settings. The styles of the running mode and of extensions come later, and override it. */
export const addSettingsSheet = (...rules: unknown[]): HTMLStyleElement => {
  endOfSettings ??= lib.init.css()
  return insertStyleSheet(rules, endOfSettings)
}

const styleSheetMethods = {
  /** Adds a style element with these rules, in reverse order. Skips everything that is not a string. */
  sheet: (...rules: unknown[]): HTMLStyleElement => insertStyleSheet(rules, null),
  /** Applies the chosen fonts and glow. Each font has a fallback that contains all characters. */
  cssstyles(): void {
    const { name_font, identity_font, cardtext_font, global_font, glow_phase } = lib.config
    const [cards, everything, glow] = [getCustomFont(cardtext_font), getCustomFont(global_font), GLOW_COLOURS[glow_phase]]
    ui.css.styles?.remove()
    ui.css.styles = addSettingsSheet(
      `#window :is(.player, .button.character) > .name { font-family: ${name_font}, var(--brush) }`,
      `#window :is(.player, .button.character) > .identity { font-family: ${identity_font}, var(--brush) }`,
      cards && `#window .card > :not(.info, .background) { font-family: ${cards}, var(--kai) }`,
      everything && `#window { font-family: ${everything}, var(--brush) }`,
      everything && `#window #control { font-family: ${SYSTEM_FONTS} }`,
      glow &&
        `#window .player.glow_phase:not(.selectable, .selected) { --phase-glow: ${glow}; box-shadow: rgb(0 0 0 / 0.4) 0 0 0 1px, ${glow} 0 0 15px, ${glow} 0 0 15px }`,
    )
  },
}
define(lib.init, styleSheetMethods)

/** Returns a URL for a stored picture. A stored string already is a data URL. */
export const createPictureUrl = (stored: Blob | string): string => (typeof stored === 'string' ? stored : URL.createObjectURL(stored))

declare global {
  interface Init extends Of<typeof styleSheetMethods> {}
}
