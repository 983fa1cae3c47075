/** Looks that the player chooses, as style sheets of the page's own: fonts, the glow of the seat in turn, backgrounds and frames. */
import { define } from '../define.ts'

const GLOWS: Record<string, string> = { yellow: 'rgb(217, 152, 62)', green: 'rgb(10, 155, 67)', purple: 'rgb(189, 62, 170)' }
const SYSTEM_FONTS = "'PingFang SC', 'Microsoft YaHei', 'Noto Sans CJK SC', sans-serif"

const chosen = (font: string | undefined): string | undefined => (font === 'default' ? undefined : font)

const sheets = {
  /** A style element with these rules, the last one first. */
  sheet(...rules: unknown[]): HTMLStyleElement {
    const style = document.createElement('style')
    document.head.appendChild(style)
    for (const rule of rules) if (typeof rule === 'string') style.sheet!.insertRule(rule, 0)
    return style
  },
  /** Fonts and glow. Every font has xinwei behind it, and one that knows all characters. */
  cssstyles(): void {
    const { name_font = 'xinwei', identity_font = 'huangcao', cardtext_font, global_font, glow_phase } = lib.config
    const [cards, everything, glow] = [chosen(cardtext_font), chosen(global_font), GLOWS[glow_phase]]
    ui.css.styles?.remove()
    ui.css.styles = lib.init.sheet(
      `#window :is(.player, .button.character) > .name { font-family: ${name_font}, var(--brush) }`,
      `#window :is(.player, .button.character) > .identity { font-family: ${identity_font}, var(--brush) }`,
      cards && `#window .card > :not(.info, .background) { font-family: ${cards}, var(--kai) }`,
      everything && `#window { font-family: ${everything}, var(--brush) }`,
      everything && `#window #control { font-family: ${SYSTEM_FONTS} }`,
      glow &&
        `#window .player.glow_phase:not(.selectable, .selected) { box-shadow: rgb(0 0 0 / 0.4) 0 0 0 1px, ${glow} 0 0 15px, ${glow} 0 0 15px }`,
    )
  },
}
define(lib.init, sheets)

const SEATS = '#window .player'
const BUTTONS = '#window :is(.control > div, #system > div > div, .menubutton:not(.active, .highlight, .red, .blue))'
const MENUS = '#window :is(.dialog.popped, .menu, .menubg)'
const PIPS = '#window .hp:not(.text, .actcount)'
/** The badge with the number of hand cards lies above a frame. */
const RAISED_COUNT = `${SEATS} > .count { z-index: 3 !important; border-radius: 2px !important; text-align: center !important }`
const FRAME = 'display: block; position: absolute; inset: -7px; z-index: 2; background-size: 100% 100%; pointer-events: none'

const LOOKS: Record<string, string> = { music: 'linear-gradient(#4b4b4b, #464646)', simple: 'rgb(0 0 0 / 0.4)' }
const WHITE = '; color: white; text-shadow: black 0 0 2px'

/** The looks that come with the game. A style that is not here has style files of its own. */
const BUILT_IN: Record<string, (value: string) => string[]> = {
  player_style: (value) => [`${SEATS} { background: ${LOOKS[value] ?? picture('theme/woodden/wood.jpg')} }`],
  control_style: (value) =>
    value === 'wood'
      ? [`#window :is(.control > div, #system > div > div, .menubutton, .pressdown2) { background: ${picture('theme/woodden/wood.jpg')} }`]
      : [`${BUTTONS} { background: ${LOOKS[value]}${WHITE} }`],
  menu_style: (value) => [`${MENUS} { background: ${value === 'wood' ? picture('theme/woodden/wood2.png') : LOOKS[value] + WHITE} }`],
  border_style: (value) => {
    const frame = (number: number): string =>
      `background-image: ${picture(`theme/style/player/${value.replace('dragon_', '')}${number}.png`)}`
    const tall = '#arena.oldlayout, #arena.long:not(.fewplayer)'
    return [
      `${SEATS} > .framebg { ${FRAME}; ${frame(1)} }`,
      `:is(${tall}) > .player > .framebg { ${frame(3)} }`,
      `#arena.long.mobile:not(.fewplayer) > .player[data-position='0'] > .framebg { ${frame(1)} }`,
      RAISED_COUNT,
    ]
  },
}

const picture = (path: string): string => `url("${lib.assetURL}${path}")`

/** What the player's own pictures are painted on, by the key that each is stored under. */
const CUSTOM: Record<string, Record<string, (image: string) => string[]>> = {
  card_style: { card_style: (image) => [`#window .card:not(:empty) { background-image: ${image} }`] },
  cardback_style: {
    cardback_style: (image) => [`#window .card:is(:empty, .infohidden) { background-image: ${image} }`],
    cardback_style2: (image) => [`#window .card.infohidden:not(.infoflip) { background-image: ${image} }`],
  },
  hp_style: {
    hp_style1: (image) => [`${PIPS}[data-condition='high'] > div:not(.lost) { background-image: ${image} }`],
    hp_style2: (image) => [`${PIPS}[data-condition='mid'] > div:not(.lost) { background-image: ${image} }`],
    hp_style3: (image) => [`${PIPS}[data-condition='low'] > div:not(.lost) { background-image: ${image} }`],
    hp_style4: (image) => [`${PIPS} > .lost { background-image: ${image} }`],
  },
  player_style: { player_style: (image) => [`${SEATS} { background: ${image} center / 100% 100% }`] },
  border_style: { border_style: (image) => [`${SEATS} > .framebg { ${FRAME}; background-image: ${image} }`, RAISED_COUNT] },
  control_style: { control_style: (image) => [`${BUTTONS} { background-image: ${image} }`] },
  menu_style: { menu_style: (image) => [`${MENUS} { background: ${image} center / cover }`] },
}

/** `hp_style1` is shown by the sheet `hp_stylesheet1`. */
const replaceSheet = (key: string, rules: string[] = []): void => {
  const name = key.replace('style', 'stylesheet')
  ui.css[name]?.remove()
  delete ui.css[name]
  if (rules.length) ui.css[name] = lib.init.sheet(...rules)
}

/** Pictures are stored as files, or as the text of a data address. */
export const addressOf = (stored: Blob | string): string => (typeof stored === 'string' ? stored : URL.createObjectURL(stored))

/** Shows the chosen value of a style setting. A picture of the player's own follows once it is read. */
export const showStyle = (option: string): void => {
  const value: string = lib.config[option] ?? 'default'
  const pictures = CUSTOM[option]
  for (const key of Object.keys(pictures)) replaceSheet(key)
  if (value === 'custom') {
    for (const [key, paint] of Object.entries(pictures))
      game.getDB('image', key, (stored?: Blob | string) => {
        if (stored) replaceSheet(key, paint(`url("${addressOf(stored)}")`))
      })
  } else if (value !== 'default' && value !== 'auto' && BUILT_IN[option]) replaceSheet(option, BUILT_IN[option](value))
}

export const showStyles = (): void => Object.keys(CUSTOM).forEach(showStyle)

type Sheets = typeof sheets
declare global {
  interface Init extends Sheets {}
}
