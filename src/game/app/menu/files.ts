/** The menu page of installed files. Not available in a plain browser. */
import { addAssetImport } from './assets.ts'
import { openFolder } from './folder.ts'
import { type MenuPage, addCornerButtons, addEntry } from './frame.ts'

type TileList = [mark: string, label: string, press: () => void][]
type FolderList = [mark: string, label: string, folder: string][]

const PICTURE_FOLDERS: FolderList = [
  ['将', '武将图片', 'image/character'],
  ['肤', '皮肤图片', 'image/skin'],
  ['卡', '卡牌图片', 'image/card'],
  ['模', '模式图片', 'image/mode'],
  ['始', '开始图片', 'image/splash'],
  ['景', '背景图片', 'image/background'],
]
const SOUND_FOLDERS: FolderList = [
  ['技', '技能配音', 'audio/skill'],
  ['卡', '男性卡牌', 'audio/card/male'],
  ['牌', '女性卡牌', 'audio/card/female'],
  ['亡', '阵亡配音', 'audio/die'],
  ['效', '游戏音效', 'audio/effect'],
  ['景', '背景音乐', 'audio/background'],
]

const addTiles = (position: Element, tiles: TileList): void => {
  const board = ui.create.div('.tiles', position)
  for (const [mark, label, press] of tiles) {
    const tile = ui.create.div('.menubutton', board, () => {
      // An invisible layer keeps the current press from reaching the next screen.
      ui.create.templayer()
      press()
    })
    ui.create.div('.mark', mark, tile)
    ui.create.div('', label, tile)
  }
}

export const buildFilesPage = (page: MenuPage): void => {
  if (!game.getFileList) return
  const { link: pane } = addEntry(page, '文件')
  const showScreen = (screen: HTMLDivElement): void => pane.replaceChildren(screen)
  const board = ui.create.div()
  const goHome = (): void => {
    ui.create.templayer()
    showScreen(board)
  }
  const openTopFolder = (folder: string, leave = goHome): void => openFolder(folder, { start: folder, leave, show: showScreen })
  const showFolderTiles = (folders: FolderList): void => {
    const screen = ui.create.div()
    addTiles(
      screen,
      folders.map(([mark, label, folder]) => [mark, label, () => openTopFolder(folder, () => showScreen(screen))]),
    )
    addCornerButtons(screen, { 返: goHome })
    showScreen(screen)
  }
  addAssetImport(board)
  addTiles(board, [
    ['图', '图片文件', () => showFolderTiles(PICTURE_FOLDERS)],
    ['音', '音频文件', () => showFolderTiles(SOUND_FOLDERS)],
    ['字', '字体文件', () => openTopFolder('font')],
    ['全', '全部文件', () => openTopFolder('')],
  ])
  showScreen(board)
}
