/** Shows an installed folder. Files can be previewed, added and deleted. */
import { assetUrl } from '../../base/url.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { getVolume } from '../../view/sound/volume.ts'
import { openChoiceList } from './choices.ts'
import { addCornerButtons } from './frame.ts'

/** How the file manager moves between folders. */
interface Navigation {
  /** The folder that is shown first. Going back from it calls `leave`. */
  start: string
  leave(): void
  show(screen: HTMLDivElement): void
}

/** Files that start the game. The file manager hides them, so that nobody deletes them. */
const PROTECTED_FILES = ['app', 'app.html', 'main.js', 'package.json']

const joinPath = (folder: string, name: string): string => (folder ? `${folder}/${name}` : name)
const getParentFolder = (folder: string): string => folder.slice(0, Math.max(0, folder.lastIndexOf('/')))

type EndPreview = () => void

const showPicture = (path: string, line: Element): EndPreview => {
  const picture: HTMLImageElement = ui.create.node('img', line)
  picture.src = assetUrl(path)
  return () => picture.remove()
}
const playSound = (path: string): EndPreview => {
  const sound = new Audio(assetUrl(path))
  sound.volume = getVolume('volumn_audio')
  void sound.play()
  return () => sound.pause()
}
const PREVIEWS_BY_TYPE: Record<string, typeof showPicture> = { jpg: showPicture, png: showPicture, mp3: playSound, ogg: playSound }

/** The files that the player has selected in a folder, by path. */
class Selection {
  readonly files = new Map<string, { line: Element; end?: EndPreview }>()

  toggle(path: string, line: Element): void {
    if (this.files.has(path)) return this.remove(path)
    line.classList.add('selected')
    this.files.set(path, { line, end: PREVIEWS_BY_TYPE[path.slice(path.lastIndexOf('.') + 1)]?.(path, line) })
  }
  remove(path: string): void {
    const { line, end } = this.files.get(path)!
    line.classList.remove('selected')
    end?.()
    this.files.delete(path)
  }
  clear(): void {
    for (const path of this.files.keys()) this.remove(path)
  }
}

export const openFolder = (folder: string, navigation: Navigation): void =>
  game.getFileList!(folder, (folders, names) => {
    const screen = ui.create.div('.files')
    const list = ui.create.div('.list', screen)
    const selection = new Selection()
    let deletes = false
    const refreshFolder = (): void => openFolder(folder, navigation)

    const confirmAndRemove = async (question: string, paths: string[]): Promise<void> => {
      if (!(await showConfirm(question))) return
      selection.clear()
      for (const path of paths) await window.shell!.files.remove(path).catch((error) => game.print(String(error)))
      refreshFolder()
    }
    const addFolderEntry = (name: string, isFolder: boolean): void => {
      if (!navigation.start && PROTECTED_FILES.includes(name)) return
      const path = joinPath(folder, name)
      const line = ui.create.div(isFolder ? '.folder' : '.file', list)
      ui.create.div(line).textContent = name
      line.listen(() => {
        if (deletes) void confirmAndRemove(`确认删除${name}${isFolder ? '文件夹' : ''}？（此操作不可撤销）`, [path])
        else if (isFolder) openFolder(path, navigation)
        else selection.toggle(path, line)
      })
    }
    for (const name of folders) addFolderEntry(name, true)
    for (const name of names) addFolderEntry(name, false)
    list.listen(({ target }) => {
      if (target === list) selection.clear()
    })

    const storeFile = (file: File): void => {
      ui.popupContainer.hide()
      game.print(file.name)
      game.writeFile!(file, folder, file.name, (error) => {
        if (error) game.print('Write failed: ' + error)
        refreshFolder()
      })
    }
    const createSubfolder = (): void => {
      ui.create.templayer()
      game.prompt('输入目录名称', (name) => {
        if (name) game.ensureDirectory!(joinPath(folder, name), refreshFolder)
      })
    }
    addCornerButtons(screen, {
      返() {
        selection.clear()
        if (folder === navigation.start) navigation.leave()
        else openFolder(getParentFolder(folder), navigation)
      },
      添(button) {
        const choices = ui.create.div('.menu.choices')
        ui.create.filediv('', '添加文件', choices, storeFile).listen(() => {
          ui.popupContainer.noclose = true
        })
        ui.create.div('', '添加目录', choices, createSubfolder)
        openChoiceList(choices, button)
      },
      删(button) {
        const { files } = selection
        if (!deletes && files.size) void confirmAndRemove(`一共要删除${files.size}个文件，此操作不可撤销，是否确定？`, [...files.keys()])
        else deletes = button.classList.toggle('active')
      },
    })
    navigation.show(screen)
  })
