/** The picker for all characters or all cards: buttons below a filter bar. */
import { readArguments } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'
import { getGroupRank } from '../../engine/rules/sorts.ts'
import { addFilters, OTHER_INITIALS, type PickerEntry, type PickerOptions } from './filters.ts'

declare global {
  interface Picker extends Dialog {
    buttons: (Button & { capt: string; group?: string })[]
    /** The selected initial letter. */
    currentcapt?: string
    currentcaptnode?: HTMLElement
    /** The selected list: the favourites, a pack, or a section of the cards. */
    currentcapt2?: string
    currentcaptnode2?: HTMLElement
    currentgroup?: string
    currentgroupnode?: HTMLElement
    /** The captions of the card sections. */
    seperate?: HTMLDivElement[]
    /** The lists of the filter bar, with their cards. */
    seperatelist?: Record<string, PickerEntry[]>
    /** Without `second`, returns the selected initial letter. With `second`, returns `capt` if the entry is in the selected list. */
    getCurrentCapt(entry: PickerEntry, capt: string, second?: boolean): string | undefined
  }
  interface Lib {
    /** The lists of the filter bar. Each function returns `capt` for the characters in its list. */
    characterDialogGroup: Record<string, (character: string, capt: string) => string | undefined | void>
  }
}
const OPTION_NAMES = ['expandall', 'heightset', 'precharacter']

const readOptions = (args: unknown[]): PickerOptions =>
  readArguments<PickerOptions>({}, args, {
    text: (text) => {
      const [, pack] = text.match(/^onlypack:(.*)/s) ?? []
      if (pack) return { pack }
      return text === 'thisiscard' ? { cards: true } : OPTION_NAMES.includes(text) ? { [text]: true } : { caption: text }
    },
    callback: (excluded) => ({ excluded }),
    flag: (noclick) => ({ noclick }),
    record: ({ seperate }) => (typeof seperate === 'function' ? { seperate } : {}),
  })

const isOfferedCharacter = (id: string): boolean => {
  const tags = lib.character[id][4] ?? []
  if (tags.some((tag) => tag === 'minskin' || tag === 'stonehidden' || tag === 'unseen') || lib.config.banned.includes(id)) return false
  const isBoss = tags.includes('boss') || tags.includes('hiddenboss')
  if (isBoss && (lib.config.mode === 'boss' || !tags.includes('bossallowed'))) return false
  return lib.characterFilter[id]?.(get.mode()) !== false
}

/** Removes the prefix of an id, so that variants of a character are sorted together. */
const stripPrefix = (id: string): string => id.slice(id.lastIndexOf('_') + 1)

const getInitial = (entry: PickerEntry): string => {
  const [first = ''] = stripPrefix(typeof entry === 'string' ? entry : entry[2]).toLowerCase()
  return /[a-z]/.test(first) ? first : OTHER_INITIALS
}

const CARD_TYPE_RANKS: Record<string, number> = { basic: 0, chess: 1.5, trick: 2, delay: 3, equip: 4, zhenfa: 5 }
const getCardTypeRank = (name: string): number => {
  const type = get.type(name)!
  return lib.cardType[type] || (CARD_TYPE_RANKS[type] ?? 6)
}

const listCharacters = (excluded?: PickerOptions['excluded']): string[] =>
  Object.keys(lib.character)
    .filter((id) => isOfferedCharacter(id) && !excluded?.(id))
    .sort(
      (a, b) =>
        getGroupRank(lib.character[a][1]) - getGroupRank(lib.character[b][1]) ||
        lib.sort.name(stripPrefix(a), stripPrefix(b)) ||
        lib.sort.name(a, b),
    )

const listCards = (excluded?: PickerOptions['excluded']): PickerEntry[] =>
  Object.keys(lib.card)
    .filter((name) => lib.translate[name + '_info'] && !excluded?.(name))
    .sort((a, b) => getCardTypeRank(a) - getCardTypeRank(b) || lib.sort.name(get.type(a)!, get.type(b)!) || lib.sort.name(a, b))
    .map((name) => ['', get.translation(get.type(name)), name])

const addSections = (picker: Picker, sections: Record<string, any>, noclick?: boolean): void => {
  const { list, ...blocks } = sections
  picker.seperatelist = list
  picker.seperate = Object.entries(blocks).map(([key, entries]) => {
    const [caption, link] = key.split('_link:')
    const node = picker.add(caption)
    picker.add([entries, 'vcard'], noclick)
    return Object.assign(node, { link })
  })
}

const methods = {
  getCurrentCapt(this: Picker, entry: PickerEntry, capt: string, second?: boolean): string | undefined {
    if (!second) return this.currentcapt
    const list = this.currentcapt2!
    if (this.seperatelist) return this.seperatelist[list]?.includes(entry) ? capt : undefined
    const test = lib.characterDialogGroup[list]
    if (test) return test(entry as string, capt) || undefined
    return lib.characterPack[list]?.[entry as string] ? capt : undefined
  },
}

const createMethods = {
  /** Creates a picker without opening it. Arguments can be in any order: see `readOptions`. */
  characterDialog(...args: unknown[]): Picker {
    const options = readOptions(args)
    const { cards, caption, excluded, noclick, precharacter, seperate } = options
    const picker = Object.assign(ui.create.dialog('hidden'), methods) as Picker
    picker.classList.add('picker', 'noupdate', 'scroll1', 'scroll2', 'scroll3')
    picker.classList.toggle('heightset', !!options.heightset)
    picker.addEventListener(lib.config.touchscreen ? 'touchend' : 'mouseup', () => {
      _status.clicked2 = true
    })
    if (caption) picker.add(caption)
    const bar = ui.create.div('.caption.filters', picker.content)
    const entries = cards ? listCards(excluded) : listCharacters(excluded)
    if (seperate) addSections(picker, seperate(entries), noclick)
    else picker.add([entries, cards ? 'vcard' : precharacter ? 'precharacter' : 'character'], noclick)
    for (const button of picker.buttons) {
      button.capt = getInitial(button.link)
      if (!cards) button.group = lib.character[button.link][1]
    }
    addFilters(picker, bar, options)
    return picker
  },
  cardDialog: (...args: unknown[]): Picker => ui.create.characterDialog('thisiscard', ...args),
}
define(ui.create, createMethods)
define(lib, {
  characterDialogGroup: {
    收藏: (id, capt) => (lib.config.favouriteCharacter.includes(id) ? capt : undefined),
    最近: (id, capt) => (get.config('recentCharacter')?.includes(id) ? capt : undefined),
  } satisfies Lib['characterDialogGroup'],
})

declare global {
  interface Create extends Of<typeof createMethods> {}
}
