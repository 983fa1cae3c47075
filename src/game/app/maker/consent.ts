/** Asks for confirmation when saving or exporting an extension would lose existing code. */
import { extensionScriptPath, extensionSources } from '../../base/functions.ts'
import { showConfirm } from '../../view/screen/modals.ts'
import { confirmReplace } from '../extensions/archive.ts'
import { isMakerScript } from './script.ts'
import { readMainScript } from './stored.ts'

/** The latest scripts that this page has stored or exported, by extension. */
export const savedScripts = new Map<string, string>()

/** Asks before existing code of an extension is overwritten. `opened` is the extension that was loaded into the maker. */
export const confirmOverwrite = async (name: string, opened?: string, exporting?: boolean): Promise<boolean> => {
  const knownScript = opened === undefined ? undefined : (savedScripts.get(opened) ?? extensionSources.get(extensionScriptPath(opened)))
  if (opened !== undefined && !isMakerScript(knownScript)) {
    const question = `“${opened}”是手写的扩展：从这里保存或导出，写在return之前的变量和函数会丢失。是否继续？`
    if (!(await showConfirm(question))) return false
  }
  if (exporting) return true
  if (name !== opened) return confirmReplace(name)
  const stored = await readMainScript(name)
  return stored === undefined || stored === knownScript || showConfirm(`扩展“${name}”在打开之后又从别处保存过，是否覆盖？`)
}
