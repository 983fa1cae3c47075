/** Updates pictures, sounds and fonts, which are not part of the game's own download. Only the groups that the player wants are updated. */
import { type Assets, readAssets } from '../../../shell/manifests.ts'
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { addCheckBox } from '../maker/fields.ts'
import { addFold } from '../menu/rows.ts'
import { Check, fetchManifest, showUpdates } from './check.ts'
import { fetchFiles, findMissingFiles } from './fetching.ts'

const LIST = 'game/asset.js'
const GROUPS = {
  asset_font: '字体素材（16MB）',
  asset_audio: '音效素材（36MB）',
  asset_skin: '皮肤素材（23MB）',
  asset_image: '图片素材（精简，35MB）',
  asset_full: '图片素材（完整，96MB）',
}

/** The reduced set contains the pictures of the classic packs, and most that show neither a character nor a card. */
const isReduced = (path: string): boolean => {
  const { qebcharacters, qebcards } = lib.config.all
  const id = path.slice(path.lastIndexOf('/') + 1, path.lastIndexOf('.'))
  if (path.startsWith('image/character')) return id.startsWith('jun_') || qebcharacters.some((pack) => lib.characterPack[pack]?.[id])
  if (path.startsWith('image/card')) return id === 'tiesuo_mark' || qebcards.some((pack) => lib.cardPack[pack]?.includes(id))
  return !path.startsWith('image/mode/stone')
}

const isWanted = (path: string): boolean => {
  const { asset_full, asset_image, asset_audio, asset_font } = lib.config
  if (path.startsWith('image')) return asset_full || (asset_image && isReduced(path))
  if (path.startsWith('audio')) return asset_audio
  return !path.startsWith('font/') || asset_font
}

const wantedOf = ({ paths, skins }: Assets): string[] => [
  ...paths.filter(isWanted),
  ...Object.entries(lib.config.asset_skin ? skins : {}).flatMap(([id, length]) =>
    Array.from({ length }, (_, i) => `image/skin/${id}/${i + 1}.jpg`),
  ),
]

const saveVersion = (version: string): void => {
  game.saveConfig('asset_version', version)
  ui.updateUpdate?.()
}

const checkAssets = async (check: Check): Promise<void> => {
  const source = get.url()
  const assets = await fetchManifest(source + LIST, readAssets)
  if (!assets) return
  showUpdates()
  const paths = await findMissingFiles(wantedOf(assets))
  if (!paths.length) {
    saveVersion(assets.version)
    return showAlert('素材已是最新')
  }
  const progress = check.begin('正在下载素材', paths.length)
  const fetched = await fetchFiles(source, paths, (path) => path, progress.count)
  if (fetched < paths.length) return progress.fail('部分素材下载失败，请重新检查', fetched)
  saveVersion(assets.version)
  progress.finish('素材更新完毕', fetched)
}

export const addAssetCheck = (position: Element): void => {
  const check = new Check('检查素材更新', position, () => void game.checkForAssetUpdate!())
  game.checkForAssetUpdate = async () =>
    game.download ? check.run(() => checkAssets(check)) : showAlert('此版本不支持游戏内更新素材，请手动更新')
  const fold = addFold('选项', check.controls)
  const toggle = fold.previousElementSibling as HTMLDivElement
  toggle.classList.toggle('on', !lib.config.asset_toggle_off)
  toggle.listen(() => game.saveConfig('asset_toggle_off', toggle.classList.contains('on') ? undefined : true))
  for (const key of Object.keys(GROUPS) as (keyof typeof GROUPS)[]) {
    const box = addCheckBox(GROUPS[key], fold)
    box.checked = !!lib.config[key]
    box.onchange = () => game.saveConfig(key, box.checked)
  }
}

/** Returns the version of the assets that were installed with the game, or undefined if any is missing. */
const shippedVersion = async (): Promise<string | undefined> => {
  const assets = readAssets(new TextDecoder().decode(await window.shell!.files.read(LIST)))
  return (await findMissingFiles(wantedOf(assets))).length ? undefined : assets.version
}

const offerDownload = async (): Promise<void> => {
  if (!game.download) return saveVersion('无')
  const shipped = await shippedVersion().catch(() => undefined)
  if (shipped) return saveVersion(shipped)
  if (!(await showConfirm('是否下载图片和字体素材？（约40MB）'))) return saveVersion('无')
  if (ui.menuContainer) showUpdates()
  setTimeout(() => game.checkForAssetUpdate?.(), 500)
}

/** Offers the download at every start until the player answers, but not during the tutorial. */
lib.arenaReady!.push(() => {
  if (lib.config.asset_version) return
  lib.onfree?.push(() => {
    setTimeout(() => {
      if (_status.new_tutorial) _status.new_tutorial = offerDownload
      else void offerDownload()
    }, 3000)
  })
})
