/** Storing a version of an extension. Until all of it is there, an older version stays as it was. */
import { folderOf as parentOf } from '../../../shell/draft.ts'
import type { Files } from '../../../shell/shell.ts'
import { keysLast } from '../storage/keys.ts'
import { enter } from './entry.ts'
import { codeDraft, codeKey, draftOf, inTurn, MAIN, settle } from './settle.ts'

type Entries = Record<string, Uint8Array>

const commit = async (...entry: Parameters<typeof enter>): Promise<void> => {
  if (!(await enter(...entry))) throw new Error('未能保存')
}

/** Writes into a folder beside the old one, and reads everything again. */
const storeFiles = async (files: Files, extension: ExtensionModule, entries: Entries): Promise<void> => {
  const { name } = extension
  const draft = draftOf(name)
  await game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (info) => {
    info[name] = { ...info[name], unsettled: 'draft' }
  })
  try {
    for (const [path, data] of Object.entries(entries)) {
      await files.makeFolder(parentOf(`${draft}/${path}`))
      await files.write(`${draft}/${path}`, data)
      const written = await files.read(`${draft}/${path}`)
      if (written.length !== data.length) throw new Error(`${path}未能完整写入`)
    }
    await commit(extension, {}, 'files')
  } catch (error) {
    await settle(name)
    throw error
  }
}

const dataAddress = (path: string, data: Uint8Array): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([data as BlobPart], { type: path.endsWith('.png') ? 'image/png' : 'image/jpeg' }))
  })

/** Throws when key-value storage has no room for a text in the place of the one that is there. */
const checkRoom = (key: string, text: string): void => {
  const trial = lib.configprefix + 'room'
  localStorage.setItem(trial, ' '.repeat(Math.max(0, text.length - (localStorage.getItem(key)?.length ?? 0))))
  localStorage.removeItem(trial)
}

/** Without files the code lies in key-value storage and the pictures in the database. */
const storeHere = async (extension: ExtensionModule, entries: Entries): Promise<void> => {
  if (!keysLast()) throw new Error('本地存储不可用')
  const code = new TextDecoder().decode(entries[MAIN])
  const { name } = extension
  if (lib.db) checkRoom(codeKey(name), code)
  else localStorage.setItem(codeDraft(name), code)
  const pictures = lib.db ? Object.keys(entries).filter((path) => /\.(jpg|png)/.test(path)) : []
  const stored = await Promise.all(pictures.map(async (path) => [path, await dataAddress(path, entries[path])]))
  await commit(extension, { ...Object.fromEntries(stored), [MAIN]: code }, 'code')
}

/** Entries of systems and editors, which begin with "." or "_", stay out. */
export const storeExtension = (extension: ExtensionModule, entries: Entries): Promise<void> =>
  inTurn(async () => {
    if (_status.unsaved) throw new Error('本次游戏不保存任何数据')
    const own = Object.fromEntries(Object.entries(entries).filter(([path]) => !/^[._]/.test(path)))
    const { shell } = window
    if (game.download && shell) await storeFiles(shell.files, extension, own)
    else await storeHere(extension, own)
    await settle(extension.name)
  })
