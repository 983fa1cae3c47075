/** Imports packs of pictures, sounds and fonts: archives with the same folders as the installed game. */
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { Archive } from '../storage/archive.ts'
import { addFold, addFilePicker } from './rows.ts'

/** The types of files in a pack: a pattern for their paths, and the unit for counting them. */
const ASSET_KINDS: [pattern: RegExp, unit: string][] = [
  [/^audio\/.*\.(mp3|ogg)$/s, '个音频文件'],
  [/^font\/.*\.ttf$/s, '个字体文件'],
  [/^image\/.*\.(jpg|png)$/s, '个图片文件'],
]
/** If an import has more files than this, the player is told that it may take a while. */
const SLOW_IMPORT_FILES = 200

/** Whether a path in an archive leads outside the game's folder. Some systems use "\" instead of "/". */
const isOutsideFolder = (path: string): boolean => path.split(/[/\\]/).includes('..')

/** Writes files from an archive, and returns how many of them failed. */
const writeFiles = async (archive: Archive, paths: string[]): Promise<number> => {
  const { files } = window.shell!
  let failed = 0
  for (const path of paths) {
    const end = path.lastIndexOf('/')
    game.print(path.slice(end + 1))
    try {
      await files.makeFolder(path.slice(0, end))
      await files.write(path, archive.entries[path])
    } catch (error) {
      failed++
      game.print('Write failed: ' + error)
    }
  }
  return failed
}

export const addAssetImport = (position: Element): void => {
  const box = addFold('导入素材包', position)
  const form = ui.create.div('.form', box)
  const line = ui.create.div('.form', box)
  const addLink = (label: string, press: () => void): void => void ui.create.div('.pointerdiv.linked', label, line, press)
  const clearMessages = (): void => line.replaceChildren()

  const importPack = async (file: File): Promise<void> => {
    // Ignore the press while an import is running, or its result is still shown.
    if (line.firstChild) return
    line.textContent = '正在解压...'
    let archive: Archive
    try {
      archive = new Archive(await file.arrayBuffer())
    } catch (error) {
      console.error(error)
      clearMessages()
      return showAlert('导入失败')
    }
    const groups = ASSET_KINDS.map(([pattern]) => archive.names.filter((path) => pattern.test(path) && !isOutsideFolder(path)))
    const paths = groups.flat()
    if (!paths.length) {
      clearMessages()
      return showAlert('没有检测到素材')
    }
    const counts = groups.map(({ length }, i) => length && length + ASSET_KINDS[i][1]).filter(Boolean)
    const summary = counts.join('、') + (paths.length > SLOW_IMPORT_FILES ? '，导入时间可能较长' : '')
    if (!(await showConfirm(`本次将导入${summary}，是否继续？`))) return clearMessages()
    line.textContent = '正在导入... '
    addLink('详细信息', () => ui.click.consoleMenu())
    const failed = await writeFiles(archive, paths)
    line.textContent = failed ? `${failed}个文件导入失败。` : '导入成功。'
    addLink('重新启动', () => game.reload())
    addLink('×', clearMessages)
  }
  addFilePicker(form, '.zip', importPack)
}
