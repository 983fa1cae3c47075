/** Updates the game. If an update fails or is interrupted, the next start never runs a mixture of old and new files. */
import { Staging, UPDATE_RECORD } from '../../../shell/staging.ts'
import { UPDATING_KEY } from '../../../shell/start/marker.ts'
import { readSources, readChecksums, readUpdate, type UpdateRecord } from '../../../shell/manifests.ts'
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { UpdateCheck, fetchManifest, openUpdatesPage } from './check.ts'
import { fetchFiles, reportFailedDownload } from './fetching.ts'
import { planUpdate } from './plan.ts'

const DEVELOPMENT_WARNING = '开发版仅供测试使用，可能存在风险，是否确定更新？'

const confirmUpdate = async ({ version, changeLog }: UpdateRecord, dev: boolean): Promise<boolean> => {
  const question = dev ? DEVELOPMENT_WARNING : `有新版本${version}可用，是否下载？`
  if (!window.shell?.confirm) return showConfirm(question)
  const changes = changeLog.filter((line, i) => !i || !line.includes('://')).join('；')
  return (await window.shell.confirm(dev ? DEVELOPMENT_WARNING : changes, dev ? '更新到开发版' : question, ['确定', '取消'])) === 0
}

const installUpdate = async (check: UpdateCheck, record: UpdateRecord, dev: boolean): Promise<void> => {
  const source = record.dev && !lib.config.debug ? get.url().replace(/master\/$/, `v${record.version}/`) : get.url()
  const gameFiles = await fetchManifest(get.url() + 'game/source.js', readSources, '更新地址有误')
  const checksums = gameFiles && (await fetchManifest(source + 'game/sums.js', readChecksums, '更新地址有误'))
  if (!checksums) return
  const paths = planUpdate(record, gameFiles, lib.version, dev)
  openUpdatesPage()
  const progress = check.begin('正在下载文件', paths.length)
  const staging = new Staging(window.shell!.files, 'update')
  await staging.finish()
  await staging.discard()
  let downloadedCount = await fetchFiles(source, paths, (path) => staging.getStagedPath(path), progress.count)
  for (const path of downloadedCount === paths.length ? paths : []) {
    if (await staging.isComplete(path, checksums)) continue
    reportFailedDownload(source + path)
    downloadedCount--
  }
  if (downloadedCount < paths.length) {
    await staging.discard()
    return progress.fail('游戏更新失败，当前版本未改动', downloadedCount)
  }
  // If the page is closed before all files are moved, the next start moves the rest.
  localStorage.setItem(UPDATING_KEY, '')
  if (!(await staging.commit(paths).then(() => true, game.print))) return progress.fail('游戏文件写入失败，请重新启动', downloadedCount)
  localStorage.removeItem(UPDATING_KEY)
  lib.version = record.version
  progress.finish('游戏更新完毕', downloadedCount)
}

/**
 * Checks for a new version of the game. The automatic check shows nothing if the source is unreachable, or if the player already knows
 * the version.
 */
const checkVersion = async (check: UpdateCheck, automatic: boolean, dev: boolean): Promise<void> => {
  const record = await fetchManifest(get.url() + UPDATE_RECORD, readUpdate, automatic ? '' : undefined)
  if (!record || (automatic && record.version === lib.config.check_version)) return
  game.saveConfig('check_version', record.version)
  if (!dev && (record.version.includes('beta') || record.version === lib.version)) return showAlert('当前版本已是最新')
  if (await confirmUpdate(record, dev)) await installUpdate(check, record, dev)
}

export const addProgramCheck = (position: Element): UpdateCheck => {
  const LABEL = '检查游戏更新'
  const check = new UpdateCheck(LABEL, position, () => void game.checkForUpdate!())
  game.checkForUpdate = async (forcecheck, dev = false) => {
    if (!game.download) return showAlert('此版本不支持游戏内更新，请手动更新')
    await check.run(() => checkVersion(check, forcecheck === false, dev), dev ? LABEL : undefined)
  }
  return check
}
