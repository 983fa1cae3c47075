/** Installs extensions from an archive on this device, or from the online catalogue. Installed extensions run from the next start on. */
import { Staging } from '../../../shell/staging.ts'
import { type CatalogueEntry, readCatalogue } from '../../../shell/manifests.ts'
import { addEntry, type MenuPage } from '../menu/frame.ts'
import { addFold, addFilePicker } from '../menu/rows.ts'
import { getLeaveWarning } from '../storage/reload.ts'
import { fetchFiles, fetchText, findMissingFiles } from '../updates/fetching.ts'
import { installAs, confirmReplace } from './archive.ts'

const MAIN_SCRIPT = 'extension.js'

/** Returns the URL of the extension catalogue. It does not depend on the mirror that the player has chosen. */
const getCatalogueUrl = (): string => lib.updateURL.replace('tavrik', 'tavrik-extension').replace(/\/?$/, '/master/')

const addArchiveImport = (position: Element): void => {
  const box = addFold('导入扩展', position)
  const row = box.previousElementSibling!
  const countDownToRestart = (seconds: number): void => {
    row.classList.remove('on')
    const waits = !!getLeaveWarning()
    row.firstElementChild!.textContent = waits ? '导入成功，重启后生效' : `导入成功，${seconds}秒后将重启`
    if (waits) return
    if (seconds) setTimeout(countDownToRestart, 1000, seconds - 1)
    else game.reload()
  }
  addFilePicker(ui.create.div('.form', box), 'application/zip,.zip', async (file) => {
    game.importExtension(await file.arrayBuffer(), () => countDownToRestart(3))
  })
}

/** Downloads and installs an extension, and returns a message for the player. The old version is kept until the new one is complete. */
const downloadExtension = async ({ name, files, version }: CatalogueEntry, progress: (share: number) => void): Promise<string> => {
  const folder = `extension/${name}/`
  const missing = await findMissingFiles(files.map((file) => folder + file))
  const paths = [...new Set([MAIN_SCRIPT, ...missing.map((path) => path.slice(folder.length))])]
  const stagingId = 'tmp' + get.id()
  const staging = new Staging(window.shell!.files, stagingId)
  // If the page is closed during the download, the next start deletes the incomplete files.
  void game.changeList('brokenFile', '~' + stagingId, true)
  try {
    const reportProgress = (fetched: number): void => progress(fetched / paths.length)
    if ((await fetchFiles(`${getCatalogueUrl()}${name}/`, paths, (path) => staging.getStagedPath(path), reportProgress)) < paths.length)
      return '下载失败'
    await installAs(name, Object.fromEntries(await Promise.all(paths.map(async (path) => [path, await staging.read(path)]))))
    game.saveExtensionConfig(name, 'version', version)
    return '安装成功'
  } catch (error) {
    game.print(error)
    return '安装失败'
  } finally {
    await staging.discard()
    void game.changeList('brokenFile', '~' + stagingId, false)
  }
}

const isUpToDate = ({ name, version }: CatalogueEntry): boolean =>
  lib.extensionPack[name]?.version === version || game.getExtensionConfig(name, 'version') === version

/** Lists an extension with a download button. Without a shell that can download files, the button opens the extension's web page. */
const addOffer = (position: Element, offer: CatalogueEntry, download: (button: HTMLButtonElement) => void): void => {
  const { name, author, size, intro, netdisk, forum } = offer
  const item = ui.create.div('.offer', position)
  const caption = ui.create.div('.caption', get.escapeHtml(name), item)
  ui.create.div('.author', get.escapeHtml(`作者：${author}（${size}）`), item)
  ui.create.div('.intro', get.sanitizeHtml(intro), item)
  const links = ui.create.div('.links', item)
  const addLink = (label: string, address: string): unknown => address && ui.create.div('.linked', label, links, () => game.open(address))
  if (game.download) addLink('网盘链接', netdisk)
  if (netdisk || !game.download) addLink('参与讨论', forum)
  const button = ui.create.node('button.active', '下载扩展', caption, () => (game.download ? download(button) : game.open(netdisk)))
  if (!game.download || !lib.config.extensions.includes(name)) return
  const disabled = isUpToDate(offer)
  Object.assign(button, { disabled, textContent: disabled ? '已安装' : '更新扩展', className: disabled ? '' : 'highlight' })
}

export const addCatalogue = (page: MenuPage): void => {
  const entry = addEntry(page, '获取扩展', 'get')
  const { link: pane } = entry
  pane.classList.add('catalogue')
  addArchiveImport(pane)
  const restart = Object.assign(ui.create.div('.config', pane), { hidden: true })
  ui.create.div('.label.pointerdiv', '重新启动', restart, () => game.reload())
  const list = ui.create.div(pane)
  const loading = ui.create.div('.loading', pane)
  pane.listen(({ target }) => {
    if (target.closest('button')) return
    for (const item of list.children) item.classList.toggle('selected', item.contains(target))
  })

  /** True while the catalogue must not be refreshed: while it is loading, and after a download has begun. */
  let isLocked = false
  const startDownload = async (offer: CatalogueEntry, button: HTMLButtonElement): Promise<void> => {
    // Ask before replacing an extension without a version: it is not from the catalogue, and may be the player's own work.
    if (game.getExtensionConfig(offer.name, 'version') === undefined && !(await confirmReplace(offer.name))) return
    isLocked = true
    Object.assign(button, { disabled: true, textContent: '正在下载', className: 'downloading' })
    const message = await downloadExtension(offer, (share) => button.style.setProperty('--done', Math.round(share * 100) + '%'))
    Object.assign(button, { textContent: message, className: '' })
    if (message === '安装成功') restart.hidden = false
  }
  const refreshCatalogue = async (): Promise<void> => {
    if (isLocked) return
    isLocked = true
    list.replaceChildren()
    Object.assign(loading, { hidden: false, textContent: '载入中...' })
    const offers = await fetchText(getCatalogueUrl() + 'catalog.js')
      .then(readCatalogue)
      .catch(console.warn)
    isLocked = false
    Object.assign(loading, { hidden: !!offers, textContent: '连接失败' })
    for (const offer of offers?.randomSort() ?? []) addOffer(list, offer, (button) => void startDownload(offer, button))
  }
  entry.fill = () => void refreshCatalogue()
  entry.listen(refreshCatalogue)
}
