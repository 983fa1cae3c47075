/** Styles for parts of the table. Players choose one, or use their own pictures. */
import { showConfirm } from '../../view/screen/modals.ts'
import { addPictureButton, getOrCreateSamples } from './rows.ts'
import { setStyleSheet, type StyleSheetPath } from '../start/layout.ts'
import { createPictureUrl } from '../start/styles.ts'

type StyleOption = 'card_style' | 'cardback_style' | 'hp_style' | 'player_style' | 'border_style' | 'menu_style' | 'control_style'

type CreateRules = (image: string) => string[]

interface StyleDefinition {
  /** The folder of the style sheets, if the choices have their own. */
  folder?: string
  /** The rules that show each custom picture, by stored key. */
  pictures: Record<string, CreateRules>
  /** Whether the last picture is optional, because it is only for flipped cards. */
  flips?: boolean
  /** Returns the CSS rules of a style that has no style sheet file. */
  rules?(value: string): string[]
  /** Returns the backgrounds that represent a style in the list. */
  samples(value: string): (string | undefined)[]
}

const SEAT_SELECTOR = '#window .player'
const BUTTON_SELECTOR = '#window :is(.control > div, #system > div > div, .menubutton:not(.active, .highlight, .red, .blue))'
const ALL_BUTTONS_SELECTOR = '#window :is(.control > div, #system > div > div, .menubutton, .pressdown2)'
const MENU_SELECTOR = '#window :is(.dialog.popped, .menu, .menubg)'
const HIT_POINT_SELECTOR = '#window .hp:not(.text, .actcount)'
/** The CSS rule that puts the number of hand cards above the frame of a seat. */
const RAISED_COUNT_RULE = `${SEAT_SELECTOR} > .count { z-index: 3 !important; border-radius: 2px !important; text-align: center !important }`
const FRAME_CSS = 'display: block; position: absolute; inset: -7px; z-index: 2; background-size: 100% 100%; pointer-events: none'

const WHITE_TEXT_CSS = '; color: white; text-shadow: black 0 0 2px'

const createThemeUrl = (path: string): string => `url("${lib.assetURL}theme/${path}")`
const removeDragonPrefix = (value: string): string => value.replace('dragon_', '')
const createFrameUrl = (value: string, number: number): string => createThemeUrl(`style/player/${removeDragonPrefix(value)}${number}.png`)

/** Returns the background of a plain style. `wood` is the path of the wood picture, which depends on the part of the table. */
const createPlainBackground = (value: string, wood: string): string | undefined =>
  ({ wood: createThemeUrl(wood), music: 'linear-gradient(#4b4b4b, #464646)', simple: 'rgb(0 0 0 / 0.4)' })[value]

const STYLE_DEFINITIONS: Record<StyleOption, StyleDefinition> = {
  card_style: {
    folder: 'card',
    pictures: { card_style: (image) => [`#window .card:not(:empty) { background-image: ${image} }`] },
    samples: (value) => [
      { wood: createThemeUrl('woodden/wood.jpg'), music: createThemeUrl('music/wood3.png'), simple: createThemeUrl('simple/card.png') }[
        value
      ] ??
        (value === 'ol'
          ? createThemeUrl('style/card/image/ol.png')
          : lib.config.theme === 'simple'
            ? createPlainBackground('simple', '')
            : undefined),
    ],
  },
  cardback_style: {
    folder: 'cardback',
    pictures: {
      cardback_style: (image) => [`#window .card:is(:empty, .infohidden) { background-image: ${image} }`],
      cardback_style2: (image) => [`#window .card.infohidden:not(.infoflip) { background-image: ${image} }`],
    },
    flips: true,
    samples: (value) => [value === 'default' ? undefined : createThemeUrl(`style/cardback/image/${value}.png`)],
  },
  hp_style: {
    folder: 'hp',
    pictures: {
      hp_style1: (image) => [`${HIT_POINT_SELECTOR}[data-condition='high'] > div:not(.lost) { background-image: ${image} }`],
      hp_style2: (image) => [`${HIT_POINT_SELECTOR}[data-condition='mid'] > div:not(.lost) { background-image: ${image} }`],
      hp_style3: (image) => [`${HIT_POINT_SELECTOR}[data-condition='low'] > div:not(.lost) { background-image: ${image} }`],
      hp_style4: (image) => [`${HIT_POINT_SELECTOR} > .lost { background-image: ${image} }`],
    },
    samples: (value) =>
      [1, 2, 3, 4].map((number) => (value === 'default' ? undefined : createThemeUrl(`style/hp/image/${value}${number}.png`))),
  },
  player_style: {
    pictures: { player_style: (image) => [`${SEAT_SELECTOR} { background: ${image} center / 100% 100% }`] },
    rules: (value) => [`${SEAT_SELECTOR} { background: ${createPlainBackground(value, 'woodden/wood.jpg')} }`],
    samples: (value) => [createPlainBackground(value, 'woodden/wood.jpg')],
  },
  border_style: {
    pictures: { border_style: (image) => [`${SEAT_SELECTOR} > .framebg { ${FRAME_CSS}; background-image: ${image} }`, RAISED_COUNT_RULE] },
    rules: (value) => [
      `${SEAT_SELECTOR} > .framebg { ${FRAME_CSS}; background-image: ${createFrameUrl(value, 1)} }`,
      `:is(#arena.oldlayout, #arena.long:not(.fewplayer)) > .player > .framebg { background-image: ${createFrameUrl(value, 3)} }`,
      `#arena.long.mobile:not(.fewplayer) > .player[data-position='0'] > .framebg { background-image: ${createFrameUrl(value, 1)} }`,
      RAISED_COUNT_RULE,
    ],
    samples: (value) => [['default', 'auto'].includes(value) ? undefined : createFrameUrl(value, 1)],
  },
  menu_style: {
    pictures: { menu_style: (image) => [`${MENU_SELECTOR} { background: ${image} center / cover }`] },
    rules: (value) => [
      `${MENU_SELECTOR} { background: ${createPlainBackground(value, 'woodden/wood2.png')}${value === 'wood' ? '' : WHITE_TEXT_CSS} }`,
      // The text on pages is dark, so it needs no shadow.
      `${MENU_SELECTOR} .page > .right { text-shadow: none }`,
    ],
    samples: (value) => [createPlainBackground(value, 'woodden/wood2.png')],
  },
  control_style: {
    pictures: { control_style: (image) => [`${BUTTON_SELECTOR} { background-image: ${image} }`] },
    rules: (value) =>
      value === 'wood'
        ? [`${ALL_BUTTONS_SELECTOR} { background: ${createPlainBackground(value, 'woodden/wood.jpg')} }`]
        : [`${BUTTON_SELECTOR} { background: ${createPlainBackground(value, '')}${WHITE_TEXT_CSS} }`],
    samples: (value) => [createPlainBackground(value, 'woodden/wood.jpg')],
  },
}

/** Returns the style sheet of the chosen style. The default style needs none: it is part of the theme. */
export const getStyleSheet = (option: StyleOption): StyleSheetPath | undefined => {
  const { folder } = STYLE_DEFINITIONS[option]
  const value = lib.config[option]
  return folder && value !== 'default' ? [`theme/style/${folder}`, value] : undefined
}

/** Replaces a generated style sheet. For example, the rules for `hp_style1` are in `ui.css.hp_stylesheet1`. */
const replaceStyleSheet = (key: string, rules: string[] = []): void => {
  const name = key.replace('style', 'stylesheet')
  ui.css[name]?.remove()
  delete ui.css[name]
  if (rules.length) ui.css[name] = lib.init.sheet(...rules)
}

type StoredPicture = Blob | string | null | undefined

const readPicture = (key: string): Promise<StoredPicture> => new Promise((resolve) => game.getDB('image', key, resolve))

/** Reads the player's pictures for a style. `needed` contains those that must not be missing. */
const readCustomPictures = async (option: StyleOption): Promise<{ stored: StoredPicture[]; needed: StoredPicture[] }> => {
  const { pictures, flips } = STYLE_DEFINITIONS[option]
  const stored = await Promise.all(Object.keys(pictures).map(readPicture))
  return { stored, needed: flips ? stored.slice(0, -1) : stored }
}

const createCssUrl = (stored: StoredPicture): string | undefined => (stored ? `url("${createPictureUrl(stored)}")` : undefined)

/** Shows the custom pictures. If one is missing, for example after importing settings, shows the default style. */
const showCustomPictures = async (option: StyleOption): Promise<void> => {
  const { folder, pictures } = STYLE_DEFINITIONS[option]
  const { stored, needed } = await readCustomPictures(option)
  if (lib.config[option] !== 'custom') return
  if (needed.every(Boolean))
    for (const [i, [key, paint]] of Object.entries(pictures).entries())
      replaceStyleSheet(key, stored[i] ? paint(createCssUrl(stored[i])!) : [])
  else if (folder) setStyleSheet(option)
}

/** Shows the chosen style, except for its style sheet. Custom pictures appear when they have been read. */
const showStyle = (option: StyleOption): void => {
  const { pictures, rules } = STYLE_DEFINITIONS[option]
  const value = lib.config[option]
  for (const key of Object.keys(pictures)) replaceStyleSheet(key)
  if (value === 'custom') void showCustomPictures(option)
  else if (rules && value !== 'default' && value !== 'auto') replaceStyleSheet(option, rules(value))
}

export const changeStyle = (option: StyleOption): void => {
  if (STYLE_DEFINITIONS[option].folder) setStyleSheet(option, getStyleSheet(option))
  showStyle(option)
}

/** Shows the chosen styles at startup, when their style sheets are already loaded. */
export const showStyles = (): void => (Object.keys(STYLE_DEFINITIONS) as StyleOption[]).forEach(showStyle)

const drawSamples = (entry: OptionEntry, backgrounds: (string | undefined)[]): void => {
  for (const [i, sample] of getOrCreateSamples(entry, backgrounds.length).entries()) {
    sample.style.background = backgrounds[i] ? `${backgrounds[i]} center / 100% 100%` : ''
    sample.classList.toggle('none', !backgrounds[i])
  }
}

/** Updates the samples of the custom pictures, and the buttons that add and delete them. */
const updateCustomEntry = async (option: StyleOption, bar: OptionBar): Promise<void> => {
  const { pictures, flips } = STYLE_DEFINITIONS[option]
  const own = Array.from(bar.parentElement!.children as HTMLCollectionOf<OptionEntry>).find(({ link }) => link === 'custom')
  if (!own) return
  const { stored, needed } = await readCustomPictures(option)
  const some = stored.some(Boolean)
  const complete = needed.every(Boolean)
  drawSamples(own, needed.map(createCssUrl))
  own.classList.toggle('nodisplay', !some)
  own.classList.toggle('disabled', !complete)
  bar.missing = Object.keys(pictures)[stored.findIndex((picture) => !picture)]
  const [add, flip, remove] = bar.children
  add.classList.toggle('nodisplay', complete)
  flip.classList.toggle('nodisplay', !flips || !complete || !bar.missing)
  remove.classList.toggle('nodisplay', !some)
}

const addCustomButtons = (option: StyleOption, bar: OptionBar, row: OptionRow): void => {
  const updateEntry = (): void => void updateCustomEntry(option, bar)
  const storePicture = (picture: File): void => void game.putDB('image', bar.missing, picture, updateEntry)
  const removePictures = async (): Promise<void> => {
    if (!(await showConfirm('确定删除自定义图片？（此操作不可撤销）'))) return
    for (const key of Object.keys(STYLE_DEFINITIONS[option].pictures)) game.deleteDB('image', key)
    if (lib.config[option] === 'custom') {
      game.saveConfig(option, 'default')
      changeStyle(option)
      row.lastElementChild!.textContent = '默认'
    }
    updateEntry()
  }
  for (const label of ['添加图片', '添加翻转图片']) addPictureButton(bar, label, 'image/jpeg,image/png', storePicture)
  ui.create.div('.menubutton', '删除图片', bar, removePictures)
}

/** Creates the properties that all options for styles have in common. */
export const createStyleOption = (option: StyleOption) => ({
  unfrequent: true,
  init: 'default',
  visualMenu(entry: OptionEntry, value: string): void {
    entry.classList.add(option)
    if (value !== 'custom') drawSamples(entry, STYLE_DEFINITIONS[option].samples(value))
    if (value.startsWith('dragon_')) entry.dataset.decoration = removeDragonPrefix(value)
  },
  visualBar(bar: OptionBar, _items: Choices, _add: unknown, row: OptionRow): void {
    if (!bar.firstChild) addCustomButtons(option, bar, row)
    void updateCustomEntry(option, bar)
  },
  onsave: (): void => changeStyle(option),
})
