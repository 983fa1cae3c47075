/** Exports files from the game. */
import { define } from '../../base/define.ts'
import { showAlert } from '../../view/screen/modals.ts'
import { readBytes } from './files.ts'

/** Replaces characters that file names must not contain. */
export const sanitizeFileName = (name: string): string => name.replace(/[\\/:?"*<>|]/g, '.')

/** Saves a file on the phone and tells the player where, or downloads the file in a browser. */
export const saveFile = async (name: string, content: Blob): Promise<void> => {
  const { shell } = window
  if (shell?.save) return showAlert('文件已导出至' + (await shell.save(name, await readBytes(content))))
  const link = document.createElement('a')
  link.download = name
  link.href = URL.createObjectURL(content)
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

const exportMethods = {
  export(text: string, name = 'tavrik'): void {
    void saveFile(sanitizeFileName(name), new Blob([text], { type: 'text/plain' }))
  },
}
define(game, exportMethods)

declare global {
  interface Game extends Of<typeof exportMethods> {}
}
