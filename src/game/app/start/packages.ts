/** Reads the pack list: packs and modes that can be switched on, and choices for options such as the background. */
import type packages from '../../../page/packages.ts'
import { getCustomLabel } from '../settings/background.ts'

declare global {
  interface Window {
    tavrik_package?: typeof packages
  }
}

type NamesById = Record<string, string>

const getOptionChoices = (section: keyof Lib['configMenu'], option: string): Choices =>
  lib.configMenu[section].config[option].item as Choices

/** The ids of the built-in packs, including hidden ones, in the order of the pack list. */
export const builtInPacks = { character: [] as string[], card: [] as string[] }

/** Returns the ids that the player has not hidden. Also stores the names of all packs, because online games may use hidden ones. */
const listVisibleIds = (list: NamesById, hidden: string[], suffix: string): string[] => {
  for (const id in list) lib.translate[id + suffix] = list[id]
  // A dedicated host also offers hidden packs.
  return Object.keys(list).filter((id) => window.isTavrikServer || !hidden.includes(id))
}

const addBackgroundChoices = (backgrounds: NamesById): void => {
  const { hiddenBackgroundPack, customBackgroundPack } = lib.config
  const items = getOptionChoices('appearence', 'image_background')
  for (const [id, name] of Object.entries(backgrounds)) if (!hiddenBackgroundPack.includes(id)) items[id] = name
  for (const id of customBackgroundPack) items[id] = getCustomLabel(id)
  items.default = '默认'
}

const addMusicChoices = (music: NamesById): void => {
  const items = getOptionChoices('audio', 'background_music')
  if (lib.device || lib.node) items.music_custom = '自定'
  lib.config.all.background_music = ['music_default', ...Object.keys(music)]
  Object.assign(items, music, { music_random: '随机', music_off: '关闭' })
}

/** Size adjustments for fonts whose characters are smaller than usual. */
const FONT_SIZE_ADJUSTMENTS: NamesById = { huangcao: '118%' }

const addFonts = (fonts: NamesById): void => {
  const createFontFace = (id: string): string =>
    `@font-face { font-family: ${id}; src: url("${lib.assetURL}font/${id}.ttf"); font-display: swap; size-adjust: ${FONT_SIZE_ADJUSTMENTS[id] ?? '100%'} }`
  ui.css.fontsheet = lib.init.sheet(...Object.keys(fonts).map(createFontFace))
  for (const option of ['name_font', 'identity_font', 'cardtext_font', 'global_font'])
    Object.assign(getOptionChoices('appearence', option), fonts)
  for (const option of ['cardtext_font', 'global_font']) getOptionChoices('appearence', option).default = '默认'
}

export const readPackList = ({ character, card, play, mode, background, music, font, theme }: typeof packages): void => {
  const { config } = lib
  const { all } = config
  Object.assign(builtInPacks, { character: Object.keys(character), card: Object.keys(card) })
  all.characters = listVisibleIds(character, config.hiddenCharacterPack, '_character_config')
  all.cards = listVisibleIds(card, config.hiddenCardPack, '_card_config')
  all.plays = listVisibleIds(play, [], '_play_config')
  all.mode = listVisibleIds(mode, config.hiddenModePack, '')
  // The modes have registered their options already. The pack list adds names, and defines the order.
  lib.mode = Object.fromEntries(Object.entries(mode).map(([id, name]) => [id, { name, ...lib.mode[id] }]))
  if (!all.mode.length) all.mode = listVisibleIds({ identity: '身份' }, [], '')
  for (const id of all.mode) config.gameRecord[id] ??= { data: {} }
  if (background) addBackgroundChoices(background)
  if (music) addMusicChoices(music)
  Object.assign(getOptionChoices('appearence', 'theme'), theme)
  if (font) addFonts(font)
}
