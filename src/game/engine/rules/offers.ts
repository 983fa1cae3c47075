/** Which characters can be offered for selection, and which characters and skills can be handed out by skills. */
import { define } from '../../base/define.ts'

/** The tags of characters that skills cannot hand out. */
export const PROTECTED_TAGS: CharacterTag[] = ['boss', 'hiddenboss', 'minskin', 'stonehidden', 'unseen']

const filters = {
  /** Returns whether a character is excluded from selection. In an online room, `pool` contains its characters by id. */
  characterDisabled(id: string, pool?: Record<string, unknown>): boolean {
    const { config, character, characterFilter } = lib
    const tags = character[id]?.[4] ?? []
    if (tags.includes('forbidai') || tags.includes('unseen') || config.forbidai.includes(id)) return true
    if (characterFilter[id]?.(get.mode()) === false) return true

    const room = _status.connectMode ? lib.configOL : undefined
    const getModeOption = (name: ModeOption): any => (room ? room[name] : get.config(name))
    const mode = room ? room.mode : config.mode
    if ((room ?? config).banned.includes(id)) return true
    const double =
      get.mode() === 'guozhan' ||
      (getModeOption('double_character') && (mode === 'identity' || mode === 'stone')) ||
      (getModeOption('double_character_jiange') && mode === 'versus' && _status.mode === 'jiange')
    if (double && config.forbiddouble.includes(id)) return true
    if (getModeOption('ban_weak')) {
      const better = config.replacecharacter[id]
      if (better && (room ? pool : character)?.[better]) return true
      if (config.forbidall.includes(id) || (!double && get.rank(id, true) <= 2)) return true
    }
    return !!getModeOption('ban_strong') && get.rank(id, true) >= 8
  },
  /** Returns whether a character cannot be handed out by skills. */
  characterDisabled2(id: string): boolean {
    const tags = lib.character[id]?.[4] ?? []
    if (tags.some((tag) => PROTECTED_TAGS.includes(tag))) return true
    if (tags.includes('forbidai') && !_status.event.isMine()) return true
    return lib.characterFilter[id]?.(get.mode()) === false
  },
  /** Returns whether a skill cannot be handed out by other skills. */
  skillDisabled(id: string): boolean {
    const { translate, skill } = lib
    if (!translate[id] || !translate[id + '_info'] || !skill[id]) return true
    const { unique, temp, sub, fixed, vanish } = skill[id]
    return !!(unique || temp || sub || fixed || vanish)
  },
}
define(lib.filter, filters)

declare global {
  interface Filter extends Of<typeof filters> {}
}
