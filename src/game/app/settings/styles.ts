/** Looks that the player chooses, each for a part of the table, and pictures of the player's own in their place. */
import { showConfirm } from '../../view/screen/modals.ts'
import { addPictureButton, samplesOf } from './rows.ts'
import { link, type Sheet } from '../start/layout.ts'
import { addressOfPicture } from '../start/styles.ts'

type StyleOption = 'card_style' | 'cardback_style' | 'hp_style' | 'player_style' | 'border_style' | 'menu_style' | 'control_style'

type Rules = (image: string) => string[]

interface Style {
  /** Its choices have style files of their own, in this folder. */
  folder?: string
  /** The player's pictures, by the keys under which they are stored, and what each is painted on. */
  pictures: Record<string, Rules>
  /** The last of them may be missing. */
  flips?: boolean
  /** The rules of a look without a style file. */
  rules?(value: string): string[]
  /** What a choice shows in the list: one background, or several side by side. */
  samples(value: string): (string | undefined)[]
}

const SEATS = '#window .player'
const BUTTONS = '#window :is(.control > div, #system > div > div, .menubutton:not(.active, .highlight, .red, .blue))'
const ALL_BUTTONS = '#window :is(.control > div, #system > div > div, .menubutton, .pressdown2)'
const MENUS = '#window :is(.dialog.popped, .menu, .menubg)'
const PIPS = '#window .hp:not(.text, .actcount)'
/** The badge with the number of hand cards lies above a frame. */
const RAISED_COUNT = `${SEATS} > .count { z-index: 3 !important; border-radius: 2px !important; text-align: center !important }`
const FRAME = 'display: block; position: absolute; inset: -7px; z-index: 2; background-size: 100% 100%; pointer-events: none'

const WHITE = '; color: white; text-shadow: black 0 0 2px'

const picture = (path: string): string => `url("${lib.assetURL}theme/${path}")`
const metal = (value: string): string => value.replace('dragon_', '')
const frame = (value: string, number: number): string => picture(`style/player/${metal(value)}${number}.png`)

/** Wood is a picture that differs from part to part. */
const plain = (value: string, wood: string): string | undefined =>
  ({ wood: picture(wood), music: 'linear-gradient(#4b4b4b, #464646)', simple: 'rgb(0 0 0 / 0.4)' })[value]

const STYLES: Record<StyleOption, Style> = {
  card_style: {
    folder: 'card',
    pictures: { card_style: (image) => [`#window .card:not(:empty) { background-image: ${image} }`] },
    samples: (value) => [
      { wood: picture('woodden/wood.jpg'), music: picture('music/wood3.png'), simple: picture('simple/card.png') }[value] ??
        (value === 'ol' ? picture('style/card/image/ol.png') : lib.config.theme === 'simple' ? plain('simple', '') : undefined),
    ],
  },
  cardback_style: {
    folder: 'cardback',
    pictures: {
      cardback_style: (image) => [`#window .card:is(:empty, .infohidden) { background-image: ${image} }`],
      cardback_style2: (image) => [`#window .card.infohidden:not(.infoflip) { background-image: ${image} }`],
    },
    flips: true,
    samples: (value) => [value === 'default' ? undefined : picture(`style/cardback/image/${value}.png`)],
  },
  hp_style: {
    folder: 'hp',
    pictures: {
      hp_style1: (image) => [`${PIPS}[data-condition='high'] > div:not(.lost) { background-image: ${image} }`],
      hp_style2: (image) => [`${PIPS}[data-condition='mid'] > div:not(.lost) { background-image: ${image} }`],
      hp_style3: (image) => [`${PIPS}[data-condition='low'] > div:not(.lost) { background-image: ${image} }`],
      hp_style4: (image) => [`${PIPS} > .lost { background-image: ${image} }`],
    },
    samples: (value) => [1, 2, 3, 4].map((number) => (value === 'default' ? undefined : picture(`style/hp/image/${value}${number}.png`))),
  },
  player_style: {
    pictures: { player_style: (image) => [`${SEATS} { background: ${image} center / 100% 100% }`] },
    rules: (value) => [`${SEATS} { background: ${plain(value, 'woodden/wood.jpg')} }`],
    samples: (value) => [plain(value, 'woodden/wood.jpg')],
  },
  border_style: {
    pictures: { border_style: (image) => [`${SEATS} > .framebg { ${FRAME}; background-image: ${image} }`, RAISED_COUNT] },
    rules: (value) => [
      `${SEATS} > .framebg { ${FRAME}; background-image: ${frame(value, 1)} }`,
      `:is(#arena.oldlayout, #arena.long:not(.fewplayer)) > .player > .framebg { background-image: ${frame(value, 3)} }`,
      `#arena.long.mobile:not(.fewplayer) > .player[data-position='0'] > .framebg { background-image: ${frame(value, 1)} }`,
      RAISED_COUNT,
    ],
    samples: (value) => [['default', 'auto'].includes(value) ? undefined : frame(value, 1)],
  },
  menu_style: {
    pictures: { menu_style: (image) => [`${MENUS} { background: ${image} center / cover }`] },
    rules: (value) => [
      `${MENUS} { background: ${plain(value, 'woodden/wood2.png')}${value === 'wood' ? '' : WHITE} }`,
      // On the sheet of a page the letters are dark.
      `${MENUS} .page > .right { text-shadow: none }`,
    ],
    samples: (value) => [plain(value, 'woodden/wood2.png')],
  },
  control_style: {
    pictures: { control_style: (image) => [`${BUTTONS} { background-image: ${image} }`] },
    rules: (value) =>
      value === 'wood'
        ? [`${ALL_BUTTONS} { background: ${plain(value, 'woodden/wood.jpg')} }`]
        : [`${BUTTONS} { background: ${plain(value, '')}${WHITE} }`],
    samples: (value) => [plain(value, 'woodden/wood.jpg')],
  },
}

/** The style file of the chosen look. The default one is that of the theme. */
export const styleSheet = (option: StyleOption): Sheet | undefined => {
  const { folder } = STYLES[option]
  const value = lib.config[option]
  return folder && value !== 'default' ? [`theme/style/${folder}`, value] : undefined
}

/** `hp_style1` is shown by the sheet `hp_stylesheet1`. */
const replaceSheet = (key: string, rules: string[] = []): void => {
  const name = key.replace('style', 'stylesheet')
  ui.css[name]?.remove()
  delete ui.css[name]
  if (rules.length) ui.css[name] = lib.init.sheet(...rules)
}

type Stored = Blob | string | null | undefined

const readPicture = (key: string): Promise<Stored> => new Promise((resolve) => game.getDB('image', key, resolve))

/** The pictures of the player's own look: all that are stored, and those without which it cannot be shown. */
const readOwn = async (option: StyleOption): Promise<{ stored: Stored[]; needed: Stored[] }> => {
  const { pictures, flips } = STYLES[option]
  const stored = await Promise.all(Object.keys(pictures).map(readPicture))
  return { stored, needed: flips ? stored.slice(0, -1) : stored }
}

const addressIn = (stored: Stored): string | undefined => (stored ? `url("${addressOfPicture(stored)}")` : undefined)

/** Where a picture is missing, as it is when only the settings came from another device, the default look returns. */
const showOwn = async (option: StyleOption): Promise<void> => {
  const { folder, pictures } = STYLES[option]
  const { stored, needed } = await readOwn(option)
  if (lib.config[option] !== 'custom') return
  if (needed.every(Boolean))
    for (const [i, [key, paint]] of Object.entries(pictures).entries()) replaceSheet(key, stored[i] ? paint(addressIn(stored[i])!) : [])
  else if (folder) link(option)
}

/** Shows the chosen look, as far as it needs no style file. Pictures of the player's own follow once they are read. */
const showStyle = (option: StyleOption): void => {
  const { pictures, rules } = STYLES[option]
  const value = lib.config[option]
  for (const key of Object.keys(pictures)) replaceSheet(key)
  if (value === 'custom') void showOwn(option)
  else if (rules && value !== 'default' && value !== 'auto') replaceSheet(option, rules(value))
}

export const changeStyle = (option: StyleOption): void => {
  if (STYLES[option].folder) link(option, styleSheet(option))
  showStyle(option)
}

/** Start-up has loaded the style files. */
export const showStyles = (): void => (Object.keys(STYLES) as StyleOption[]).forEach(showStyle)

const drawSamples = (entry: OptionEntry, backgrounds: (string | undefined)[]): void => {
  for (const [i, sample] of samplesOf(entry, backgrounds.length).entries()) {
    sample.style.background = backgrounds[i] ? `${backgrounds[i]} center / 100% 100%` : ''
    sample.classList.toggle('none', !backgrounds[i])
  }
}

/** Shows the pictures of the player's own, and the buttons that now make sense. */
const updateOwn = async (option: StyleOption, bar: OptionBar): Promise<void> => {
  const { pictures, flips } = STYLES[option]
  const own = Array.from(bar.parentElement!.children as HTMLCollectionOf<OptionEntry>).find(({ link }) => link === 'custom')
  if (!own) return
  const { stored, needed } = await readOwn(option)
  const some = stored.some(Boolean)
  const complete = needed.every(Boolean)
  drawSamples(own, needed.map(addressIn))
  own.classList.toggle('nodisplay', !some)
  own.classList.toggle('disabled', !complete)
  bar.missing = Object.keys(pictures)[stored.findIndex((picture) => !picture)]
  const [add, flip, remove] = bar.children
  add.classList.toggle('nodisplay', complete)
  flip.classList.toggle('nodisplay', !flips || !complete || !bar.missing)
  remove.classList.toggle('nodisplay', !some)
}

const fillBar = (option: StyleOption, bar: OptionBar, row: OptionRow): void => {
  const update = (): void => void updateOwn(option, bar)
  const store = (picture: File): void => void game.putDB('image', bar.missing, picture, update)
  const remove = async (): Promise<void> => {
    if (!(await showConfirm('确定删除自定义图片？（此操作不可撤销）'))) return
    for (const key of Object.keys(STYLES[option].pictures)) game.deleteDB('image', key)
    if (lib.config[option] === 'custom') {
      game.saveConfig(option, 'default')
      changeStyle(option)
      row.lastElementChild!.textContent = '默认'
    }
    update()
  }
  for (const label of ['添加图片', '添加翻转图片']) addPictureButton(bar, label, 'image/jpeg,image/png', store)
  ui.create.div('.menubutton', '删除图片', bar, remove)
}

/** What all style options have in common. */
export const styled = (option: StyleOption) => ({
  unfrequent: true,
  init: 'default',
  visualMenu(entry: OptionEntry, value: string): void {
    entry.classList.add(option)
    if (value !== 'custom') drawSamples(entry, STYLES[option].samples(value))
    if (value.startsWith('dragon_')) entry.dataset.decoration = metal(value)
  },
  visualBar(bar: OptionBar, _items: Choices, _add: unknown, row: OptionRow): void {
    if (!bar.firstChild) fillBar(option, bar, row)
    void updateOwn(option, bar)
  },
  onsave: (): void => changeStyle(option),
})
