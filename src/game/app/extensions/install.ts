/** Stores an extension. Its old version stays unchanged until the new one is complete. */
import { getParentFolder } from '../../../shell/staging.ts'
import type { Files } from '../../../shell/shell.ts'
import { showToast } from '../start/toast.ts'
import { STORAGE_FULL } from '../storage/errors.ts'
import { isStoragePersistent, trySetItem } from '../storage/localstorage.ts'
import { registerExtension } from './registry.ts'
import { getLocalCodeKey, getStagingFolder, queueChange, MAIN_SCRIPT, finishPending } from './pending.ts'

type ExtensionFiles = Record<string, Uint8Array>

const registerOrThrow = async (...entry: Parameters<typeof registerExtension>): Promise<void> => {
  if (!(await registerExtension(...entry))) throw new Error(STORAGE_FULL)
}

/** Writes the files into a staging folder, and reads each of them back to verify it. */
const storeFiles = async (files: Files, extension: ExtensionModule, entries: ExtensionFiles): Promise<void> => {
  const { name } = extension
  const staging = getStagingFolder(name)
  await game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (info) => {
    info[name] = { ...info[name], unsettled: 'draft' }
  })
  try {
    for (const [path, data] of Object.entries(entries)) {
      await files.makeFolder(getParentFolder(`${staging}/${path}`))
      await files.write(`${staging}/${path}`, data)
      const written = await files.read(`${staging}/${path}`)
      if (written.length !== data.length) throw new Error(`${path}未能完整写入`)
    }
    await registerOrThrow(extension, {}, 'files')
  } catch (error) {
    await finishPending(name)
    throw error
  }
}

const toDataUrl = (path: string, data: Uint8Array): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([data as BlobPart], { type: path.endsWith('.png') ? 'image/png' : 'image/jpeg' }))
  })

/** Stores the code and pictures of an extension in the database. Without a database, stores only the code, in `localStorage`. */
const storeInBrowser = async (extension: ExtensionModule, entries: ExtensionFiles): Promise<void> => {
  const code = new TextDecoder().decode(entries[MAIN_SCRIPT])
  const key = getLocalCodeKey(extension.name)
  const pictures = Object.keys(entries).filter((path) => /\.(jpe?g|png|webp|gif)$/.test(path))
  if (lib.db) {
    const stored = await Promise.all(pictures.map(async (path) => [path, await toDataUrl(path, entries[path])]))
    await registerOrThrow(extension, { ...Object.fromEntries(stored), [MAIN_SCRIPT]: code })
    localStorage.removeItem(key)
    if (Object.keys(entries).some((path) => /\.(mp3|ogg)$/.test(path))) showToast('浏览器中不保存扩展的声音')
    return
  }
  const old = localStorage.getItem(key)
  try {
    if (!isStoragePersistent() || !trySetItem(key, code)) throw new Error(STORAGE_FULL)
    await registerOrThrow(extension, {})
  } catch (error) {
    if (old === null) localStorage.removeItem(key)
    else trySetItem(key, old)
    throw error
  }
  if (pictures.length) showToast(`数据库无法打开，扩展“${extension.name}”的图片未保存`)
}

/** Stores an extension. Skips files whose names begin with "." or "_", because operating systems and editors add them. */
export const storeExtension = (extension: ExtensionModule, entries: ExtensionFiles): Promise<void> =>
  queueChange(async () => {
    if (_status.savingDisabled) throw new Error('本次游戏不保存任何数据')
    const extensionFiles = Object.fromEntries(Object.entries(entries).filter(([path]) => !/^[._]/.test(path)))
    const { shell } = window
    if (game.download && shell) await storeFiles(shell.files, extension, extensionFiles)
    else await storeInBrowser(extension, extensionFiles)
    await finishPending(extension.name)
  })
