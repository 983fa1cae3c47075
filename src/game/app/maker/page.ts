/** The maker's entry on the menu page of extensions. The maker is built when the entry is first opened. */
import { addEntry, openEntry, type MenuPage } from '../menu/frame.ts'
import { Maker } from './board.ts'

export const addMakerEntry = (page: MenuPage): void => {
  if ((!lib.device && !lib.db) || lib.config.show_extensionmaker === false) return
  const entry = addEntry(page, '制作扩展', 'create')
  let maker: Maker
  entry.fill = () => (maker = new Maker(entry.link))
  game.editExtension = (name) => {
    openEntry(page, entry)
    void maker.switchTo(name)
  }
}
