/** The installed files: to look at, to add and to delete. A plain browser has none. */
import { ask } from '../screen/ask.ts'
import { addAssetImport } from './assets.ts'
import { openList } from './choices.ts'
import { type Page, addCorner, addEntry } from './frame.ts'

type Tile = [mark: string, label: string, press: () => void]

/** Folders of one kind, each with its mark. */
const PICTURES: Folders = {
  'image/character': '将武将图片',
  'image/skin': '肤皮肤图片',
  'image/card': '卡卡牌图片',
  'image/mode': '模模式图片',
  'image/splash': '始开始图片',
  'image/background': '景背景图片',
}
const SOUNDS: Folders = {
  'audio/skill': '技技能配音',
  'audio/card/male': '卡男性卡牌',
  'audio/card/female': '牌女性卡牌',
  'audio/die': '亡阵亡配音',
  'audio/effect': '效游戏音效',
  'audio/background': '景背景音乐',
}
type Folders = Record<string, string>

/** What starts the game's own program is not for playing with. */
const OWN = ['app', 'app.html', 'main.js', 'package.json']

const join = (folder: string, name: string): string => (folder ? `${folder}/${name}` : name)
const parentOf = (folder: string): string => folder.slice(0, Math.max(0, folder.lastIndexOf('/')))
const addressOf = (path: string): string => lib.assetURL + path.split('/').map(encodeURIComponent).join('/')

/** Shows a picture, or plays a sound, until it is taken off the page. */
const previews: Record<string, (path: string, line: Element) => () => void> = {
  picture(path, line) {
    const picture: HTMLImageElement = ui.create.node('img', line)
    picture.src = addressOf(path)
    return () => picture.remove()
  },
  sound(path) {
    const sound = new Audio(addressOf(path))
    sound.volume = lib.config.volumn_audio / 8
    void sound.play()
    return () => sound.pause()
  },
}
const PREVIEWED: Record<string, keyof typeof previews> = { jpg: 'picture', png: 'picture', mp3: 'sound', ogg: 'sound' }

const createTiles = (tiles: Tile[]): HTMLDivElement => {
  const board = ui.create.div('.tiles')
  for (const [mark, label, press] of tiles) {
    const tile = ui.create.div('.menubutton', board, press)
    ui.create.div('.mark', mark, tile)
    ui.create.div('', label, tile)
  }
  return board
}

export const buildFiles = (page: Page): void => {
  if (!game.getFileList) return
  const { files } = window.shell!
  const { link: pane } = addEntry(page, '文件')
  const show = (screen: Element): void => {
    pane.replaceChildren(screen)
  }
  /** The press that brought another screen is not one on that screen. */
  const turn = (open: () => void) => (): void => {
    ui.create.templayer()
    open()
  }

  /** Lists a folder. `back` leads out of the one where the tour began. */
  const enter = (folder: string, start: string, back: () => void): void =>
    game.getFileList!(folder, (folders, names) => {
      const screen = ui.create.div('.files')
      const list = ui.create.div('.list', screen)
      const selected = new Map<string, (() => void) | undefined>()
      let deletes = false
      const again = (): void => enter(folder, start, back)
      const clear = (): void => {
        for (const end of selected.values()) end?.()
        selected.clear()
        for (const line of list.children) line.classList.remove('selected')
      }
      const remove = async (question: string, ...paths: string[]): Promise<void> => {
        if (!(await ask(question))) return
        for (const path of paths) await files.remove(path).catch((error) => game.print(String(error)))
        clear()
        again()
      }
      const select = (path: string, line: Element): void => {
        if (line.classList.toggle('selected')) {
          const kind = PREVIEWED[path.slice(path.lastIndexOf('.') + 1)]
          selected.set(path, previews[kind]?.(path, line))
        } else {
          selected.get(path)?.()
          selected.delete(path)
        }
      }
      const add = (name: string, isFolder: boolean): void => {
        if (!start && OWN.includes(name)) return
        const path = join(folder, name)
        const line = ui.create.div(isFolder ? '.folder' : '.file', list)
        ui.create.div(line).textContent = name
        line.listen((press: Event) => {
          press.stopPropagation()
          if (deletes) void remove(`确认删除${name}${isFolder ? '文件夹' : ''}？（此操作不可撤销）`, path)
          else if (isFolder) enter(path, start, back)
          else select(path, line)
        })
      }
      for (const name of folders) add(name, true)
      for (const name of names) add(name, false)
      list.listen(clear)

      const write = (file: File): void => {
        game.print(file.name)
        game.writeFile!(file, folder, file.name, (error) => {
          if (error) game.print('Write failed: ' + error)
          again()
        })
      }
      const make = (): void => {
        ui.create.templayer()
        game.prompt('输入目录名称', (name) => {
          if (name) game.ensureDirectory!(join(folder, name), again)
        })
      }
      addCorner(screen, {
        删: (button) => {
          if (!deletes && selected.size) {
            void remove(`一共要删除${selected.size}个文件，此操作不可撤销，是否确定？`, ...selected.keys())
            return
          }
          deletes = button.classList.toggle('active')
        },
        添: (button) => {
          const menu = ui.create.div('.menu.choices')
          const picker = ui.create.filediv('', '添加文件', menu, write)
          picker.listen(() => {
            ui.popupContainer.noclose = true
          })
          ui.create.div('', '添加目录', menu, make)
          openList(menu, button)
        },
        返: () => {
          clear()
          if (folder === start) back()
          else enter(parentOf(folder), start, back)
        },
      })
      show(lib.setScroll(screen))
    })

  const board = ui.create.div()
  const home = turn(() => show(board))
  const openFolders = (folders: Folders): void => {
    const screen = createTiles(
      Object.entries(folders).map(([folder, [mark, ...label]]) => [
        mark,
        label.join(''),
        turn(() => enter(folder, folder, () => show(screen))),
      ]),
    )
    addCorner(screen, { 返: home })
    show(screen)
  }
  addAssetImport(board)
  board.append(
    createTiles([
      ['图', '图片文件', turn(() => openFolders(PICTURES))],
      ['音', '音频文件', turn(() => openFolders(SOUNDS))],
      ['字', '字体文件', turn(() => enter('font', 'font', home))],
      ['全', '全部文件', turn(() => enter('', '', home))],
    ]),
  )
  show(board)
}
