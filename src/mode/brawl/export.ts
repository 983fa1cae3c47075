/** Exports scenes and stages as extensions, and deletes them. The flags in `_status` are for earlier versions of the game. */
import { findExtensionName } from './imported.ts'
import { button } from './fields.ts'
import { savedOf, type Sort } from './saved.ts'

const LABELS = { scene: '场景', stage: '关卡' }

/** The name becomes a folder, and must differ from those of the built-in packs. */
const extensionName = (sort: Sort, name: string): string => {
  const folder = /[/\\]/.test(name) ? name.replace(/[\\/:?"*<>|]/g, '.') : name
  const { plays, stockextension } = lib.config.all
  return /^\.*$/.test(folder) || [...plays, ...stockextension].includes(folder) ? folder + LABELS[sort] : folder
}

const scriptOf = (
  sort: Sort,
  name: string,
  record: object,
): string => `game.import("extension",function(lib,game,ui,get,ai,_status){return {
name:${JSON.stringify(extensionName(sort, name))},
editable:false,
content:function(){
    if(lib.config.mode!="brawl") return;
    var name=${JSON.stringify(name)};
    if(!lib.storage.${sort}) lib.storage.${sort}={};
    if(!lib.storage.${sort}[name]){
        lib.storage.${sort}[name]=${get.stringify(record, 2)};
        _status.extension${sort}=true;
    }
    if(!_status.extensionmade) _status.extensionmade=[];
    _status.extensionmade.push(name);
}
}})`

/** An exported stage begins at its first level. */
const exportSaved = (sort: Sort, name: string): void => {
  const { brought: _, ...own } = savedOf(sort)[name]
  const record = { ...own, ...(sort === 'stage' && { level: 0 }) }
  game.importExtension({ 'extension.js': scriptOf(sort, name, record) }, null, name)
}

/** Content of an extension cannot be deleted here, because the extension would add it again. */
export const addKeeperButtons = (parent: Element, sort: Sort, name: string): void => {
  const wanted = findExtensionName(sort, name)
  const manage = (bringer: string) => (): void => {
    ui.click.configMenu!()
    ui.click.extensionTab!(bringer)
  }
  const remove = (): void => {
    if (confirm(`确定删除${name}？`)) game[sort === 'scene' ? 'removeScene' : 'removeStage'](name)
  }
  if (wanted !== undefined) button(parent, '管理扩展', manage(extensionName(sort, wanted)))
  else button(parent, '删除' + LABELS[sort], remove)
  button(parent, '导出扩展', () => exportSaved(sort, name))
}
