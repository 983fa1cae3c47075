/** Updates pictures, sounds and fonts, which are not part of the game's own download. Only the groups that the player wants are updated. */
import { type Assets, readAssets } from '../../../shell/manifests.ts'
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { addCheckBox } from '../maker/fields.ts'
import { addFold } from '../menu/rows.ts'
import { UpdateCheck, fetchManifest, openUpdatesPage } from './check.ts'
import { fetchFiles, findMissingFiles } from './fetching.ts'

const ASSET_LIST = 'game/asset.js'
const ASSET_GROUPS = {
  asset_font: '字体素材（16MB）',
  asset_audio: '音效素材（36MB）',
  asset_skin: '皮肤素材（23MB）',
  asset_image: '图片素材（精简，35MB）',
  asset_full: '图片素材（完整，96MB）',
}

/** Whether a picture belongs to the reduced set, which covers only some packs. */
const isInReducedSet = (path: string): boolean => {
  const { qebcharacters, qebcards } = lib.config.all
  const id = path.slice(path.lastIndexOf('/') + 1, path.lastIndexOf('.'))
  if (path.startsWith('image/character')) return id.startsWith('jun_') || qebcharacters.some((pack) => lib.characterPack[pack]?.[id])
  if (path.startsWith('image/card')) return id === 'tiesuo_mark' || qebcards.some((pack) => lib.cardPack[pack]?.includes(id))
  return !path.startsWith('image/mode/stone')
}

const isWantedAsset = (path: string): boolean => {
  const { asset_full, asset_image, asset_audio, asset_font } = lib.config
  if (path.startsWith('image')) return asset_full || (asset_image && isInReducedSet(path))
  if (path.startsWith('audio')) return asset_audio
  return !path.startsWith('font/') || asset_font
}

const listWantedAssets = ({ paths, skins }: Assets): string[] => [
  ...paths.filter(isWantedAsset),
  ...Object.entries(lib.config.asset_skin ? skins : {}).flatMap(([id, length]) =>
    Array.from({ length }, (_, i) => `image/skin/${id}/${i + 1}.jpg`),
  ),
]

const saveAssetVersion = (version: string): void => {
  game.saveConfig('asset_version', version)
  ui.updateUpdate?.()
}

const checkAssets = async (check: UpdateCheck): Promise<void> => {
  const source = get.url()
  const assets = await fetchManifest(source + ASSET_LIST, readAssets)
  if (!assets) return
  openUpdatesPage()
  const paths = await findMissingFiles(listWantedAssets(assets))
  if (!paths.length) {
    saveAssetVersion(assets.version)
    return showAlert('素材已是最新')
  }
  const progress = check.begin('正在下载素材', paths.length)
  const fetched = await fetchFiles(source, paths, (path) => path, progress.count)
  if (fetched < paths.length) return progress.fail('部分素材下载失败，请重新检查', fetched)
  saveAssetVersion(assets.version)
  progress.finish('素材更新完毕', fetched)
}

export const addAssetCheck = (position: Element): void => {
  const check = new UpdateCheck('检查素材更新', position, () => void game.checkForAssetUpdate!())
  game.checkForAssetUpdate = async () =>
    game.download ? check.run(() => checkAssets(check)) : showAlert('此版本不支持游戏内更新素材，请手动更新')
  const fold = addFold('选项', check.controls)
  const toggle = fold.previousElementSibling as HTMLDivElement
  toggle.classList.toggle('on', !lib.config.asset_toggle_off)
  toggle.listen(() => game.saveConfig('asset_toggle_off', toggle.classList.contains('on') ? undefined : true))
  for (const key of Object.keys(ASSET_GROUPS) as (keyof typeof ASSET_GROUPS)[]) {
    const box = addCheckBox(ASSET_GROUPS[key], fold)
    box.checked = !!lib.config[key]
    box.onchange = () => game.saveConfig(key, box.checked)
  }
}

/** Returns the version of the assets that were installed with the game, or undefined if a file is missing. */
const readInstalledVersion = async (): Promise<string | undefined> => {
  const assets = readAssets(new TextDecoder().decode(await window.shell!.files.read(ASSET_LIST)))
  return (await findMissingFiles(listWantedAssets(assets))).length ? undefined : assets.version
}

const offerAssetDownload = async (): Promise<void> => {
  if (!game.download) return saveAssetVersion('无')
  const installedVersion = await readInstalledVersion().catch(() => undefined)
  if (installedVersion) return saveAssetVersion(installedVersion)
  if (!(await showConfirm('是否下载图片和字体素材？（约40MB）'))) return saveAssetVersion('无')
  if (ui.menuContainer) openUpdatesPage()
  setTimeout(() => game.checkForAssetUpdate?.(), 500)
}

/** Asks whether to download missing assets. During the tutorial, the question is postponed. */
lib.arenaReady!.push(() => {
  if (lib.config.asset_version) return
  lib.onfree?.push(() => {
    setTimeout(() => {
      if (_status.new_tutorial) _status.new_tutorial = offerAssetDownload
      else void offerAssetDownload()
    }, 3000)
  })
})
