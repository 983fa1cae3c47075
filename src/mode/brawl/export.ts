/** Exports scenes and stages as extensions, and deletes them. */
import { findExtensionName } from './imported.ts'
import { addButton } from './fields.ts'
import { getSaved, type RecordKind } from './saved.ts'

const LABELS = { scene: '场景', stage: '关卡' }

/** Returns a name that is valid for a folder and differs from the names of built-in packs. */
const findFolderName = (kind: RecordKind, name: string): string => {
  const folder = /[/\\]/.test(name) ? name.replace(/[\\/:?"*<>|]/g, '.') : name
  const { plays, stockextension } = lib.config.all
  return /^\.*$/.test(folder) || [...plays, ...stockextension].includes(folder) ? folder + LABELS[kind] : folder
}

/** Returns the code of the extension. Only earlier versions of the game need the lines with `_status`. */
const createScript = (
  kind: RecordKind,
  name: string,
  record: object,
): string => `game.import("extension",function(lib,game,ui,get,ai,_status){return {
name:${JSON.stringify(findFolderName(kind, name))},
editable:false,
content:function(){
    if(lib.config.mode!="brawl") return;
    var name=${JSON.stringify(name)};
    if(!lib.storage.${kind}) lib.storage.${kind}={};
    if(!lib.storage.${kind}[name]){
        lib.storage.${kind}[name]=${get.stringify(record, 2)};
        _status.extension${kind}=true;
    }
    if(!_status.extensionmade) _status.extensionmade=[];
    _status.extensionmade.push(name);
}
}})`

const exportSaved = (kind: RecordKind, name: string): void => {
  const { brought: _, ...own } = getSaved(kind)[name]
  // An exported stage begins at its first level.
  const record = { ...own, ...(kind === 'stage' && { level: 0 }) }
  game.importExtension({ 'extension.js': createScript(kind, name, record) }, null, name)
}

/** Adds buttons to export and delete a scene or stage. If it comes from an extension, 管理扩展 replaces 删除. */
export const addManageButtons = (parent: Element, kind: RecordKind, name: string): void => {
  const originalName = findExtensionName(kind, name)
  const openExtensionPage = (): void => {
    ui.click.configMenu!()
    ui.click.extensionTab!(findFolderName(kind, originalName!))
  }
  const confirmRemoval = (): void => {
    if (confirm(`确定删除${name}？`)) game[kind === 'scene' ? 'removeScene' : 'removeStage'](name)
  }
  if (originalName !== undefined) addButton(parent, '管理扩展', openExtensionPage)
  else addButton(parent, '删除' + LABELS[kind], confirmRemoval)
  addButton(parent, '导出扩展', () => exportSaved(kind, name))
}
