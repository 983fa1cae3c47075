/** A simple character picker for extensions, with tabs for recent, favourite and all characters. */
import { define } from '../../base/define.ts'
import { applyFilters, toggleFilter } from './filters.ts'

const ALL_LABEL = '全部'

const isListedCharacter = (id: string): boolean => {
  const tags = lib.character[id][4] ?? []
  if (tags.includes('minskin') || tags.includes('stonehidden') || lib.config.banned.includes(id)) return false
  const isBoss = tags.includes('boss') || tags.includes('hiddenboss')
  return !isBoss || (lib.config.mode !== 'boss' && tags.includes('bossallowed'))
}

const createMethods = {
  characterDialog2(excluded?: (id: string) => boolean): Dialog {
    const ids = Object.keys(lib.character).filter((id) => isListedCharacter(id) && !excluded?.(id))
    const dialog = ui.create.dialog('hidden')
    dialog.classList.add('noupdate', 'scroll1', 'scroll2', 'scroll3', 'character', 'choose-character')
    const tabs = lib.setScroll(ui.create.div('.packnode', dialog))
    dialog.add([ids.sort(lib.sort.character), 'character'])

    const { favouriteCharacter, character_dialog_tool: opening = '最近' } = lib.config
    const lists: Record<string, string[]> = { 最近: get.config('recentCharacter') ?? [], 收藏: favouriteCharacter }
    const openTab = (tab: Element): void => {
      const list = lists[tab.textContent!]
      for (const other of tabs.children) other.classList.toggle('active', other === tab)
      for (const button of dialog.buttons) button.classList.toggle('nodisplay', !!list && !list.includes(button.link))
    }
    const names = [...Object.keys(lists).filter((name) => lists[name].length), ALL_LABEL]
    const all = names.map((name) => ui.create.div('', name, tabs, (press) => openTab(press.currentTarget)))
    ui.create.div('', '筛选', tabs)
    openTab(all[Math.max(0, names.indexOf(opening === 'all' ? ALL_LABEL : opening))])
    return dialog
  },
  /** Creates a control that filters an open picker by group. */
  groupControl(picker: Picker): Control {
    return ui.create.control('wei', 'shu', 'wu', 'qun', (_group: string, entry: ControlEntry) => {
      toggleFilter(picker, 'group', entry)
      applyFilters(picker, false)
    })
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
