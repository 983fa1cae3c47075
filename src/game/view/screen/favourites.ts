/** Favourite and recently played characters. */
import { define } from '../../base/define.ts'

declare global {
  interface Ui {
    /** The favourites page of the menu, and its entry in the list of pages. */
    favouriteCharacter?: HTMLDivElement & { node: HTMLElement }
  }
  interface Button {
    /** The switches in the button's info panel ban the character in offline modes or in online modes. */
    _banning?: 'offline' | 'online'
  }
}

const REMOVE_LABEL = '移除收藏'
const ADD_LABEL = '添加收藏'

const addFavouriteButton = (page: HTMLDivElement, id: string): void => {
  const button = ui.create.button(id, 'character', page, true)
  button._banning = 'offline'
  button.listen((press: Event) => {
    ui.click.touchpop()
    ui.click.intro.call(button, press)
  })
}

const updateFavouritesPage = (id: string, isFavourite: boolean): void => {
  const page = ui.favouriteCharacter
  if (!page) return
  const button = Array.from(page.children as HTMLCollectionOf<HTMLDivElement & { link: string }>).find(({ link }) => link === id)
  if (isFavourite && !button) addFavouriteButton(page, id)
  if (!isFavourite) button?.remove()
  page.node.style.display = lib.config.favouriteCharacter.some((each) => lib.character[each]) ? '' : 'none'
}

export const setFavourite = (id: string, isFavourite: boolean): void => {
  void game.changeList('favouriteCharacter', id, isFavourite)
  updateFavouritesPage(id, isFavourite)
}

const clickHandlers = {
  /** Handles a press on the label that adds a character to the favourites or removes it. */
  favouriteCharacter(this: HTMLElement & { link: string }, press: Event): void {
    // A press on the label must not close the panel.
    press.stopPropagation()
    if (!lib.character[this.link]) return
    const isFavourite = this.textContent === ADD_LABEL
    this.textContent = isFavourite ? REMOVE_LABEL : ADD_LABEL
    setFavourite(this.link, isFavourite)
  },
}

const DEFAULT_RECENT_COUNT = 12

const recentCharacterFunctions = {
  /** Stores the characters that were just played, newest first. */
  addRecentCharacter(...ids: string[]): void {
    const newest = ids.filter((id) => lib.character[id]).reverse()
    const maxCount = Number.parseInt(lib.config.recent_character_number) || DEFAULT_RECENT_COUNT
    void game.changeConfig<string[]>('recentCharacter', [], (list) => [...new Set([...newest, ...list])].slice(0, maxCount), true)
  },
}
define(ui.click, clickHandlers)
define(game, recentCharacterFunctions)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Game extends Of<typeof recentCharacterFunctions> {}
}
