/** Downloads the game, because a new app contains only its start page. */
import { URLS, isSecureUrl } from '../urls.ts'
import { Staging, getParentFolder } from '../staging.ts'
import { readSources, readChecksums, type Checksums } from '../manifests.ts'
import type { Shell } from '../shell.ts'
import { addScript, DESKTOP_MARKER, INSTALLED_KEY } from './marker.ts'

const SOURCE_KEY = 'tavrik_download_source'

const sleep = (time: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, time))

const addElement = (tag: string, id: string, textContent: string, onclick?: () => void): HTMLElement =>
  document.body.appendChild(Object.assign(document.createElement(tag), { id, textContent, onclick }))

const toBaseUrl = (site: string): string =>
  (isSecureUrl(site) ? site : 'https://' + site.replace(/^http:\/\//i, '')) + (site.endsWith('/') ? '' : '/')

const installGame = async ({ files, base = DESKTOP_MARKER }: Shell, site: string): Promise<void> => {
  const title = addElement('div', 'title', '正在下载游戏文件')
  const progress = addElement('div', 'progress', '0/0')
  const staging = new Staging(files, 'install')
  await staging.discard()
  const downloadFile = async (path: string): Promise<void> => {
    await files.makeFolder(getParentFolder(staging.getStagedPath(path)))
    await files.download(encodeURI(site + path), staging.getStagedPath(path))
  }
  const downloadText = (path: string): Promise<string> =>
    downloadFile(path).then(async () => new TextDecoder().decode(await staging.read(path)))

  let paths: string[], sums: Checksums
  try {
    paths = readSources(await downloadText('game/source.js'))
    sums = readChecksums(await downloadText('game/sums.js'))
  } catch (error) {
    console.warn(error)
    await staging.discard()
    alert('连接失败')
    return location.reload()
  }
  localStorage.setItem(SOURCE_KEY, site)
  let done = 0
  for (const path of paths) {
    progress.textContent = `${done}/${paths.length}`
    await downloadFile(path).catch(console.warn)
    if (await staging.isComplete(path, sums)) done++
  }
  progress.textContent = `${done}/${paths.length}`
  const installed = done === paths.length && (await staging.commit(paths).then(() => true, console.warn))
  if (done < paths.length) await staging.discard()
  await sleep(500)
  title.textContent = installed ? '游戏文件下载完毕' : '游戏文件下载失败'
  if (!installed) return void addElement('button', 'source', '重试', () => location.reload())
  localStorage.setItem(INSTALLED_KEY, base)
  await sleep(1000)
  location.reload()
}

const showInstaller = (): void => {
  let site = localStorage.getItem(SOURCE_KEY) ?? URLS.download
  document.head.append(Object.assign(document.createElement('link'), { rel: 'stylesheet', href: 'app/index.css' }))
  const button = addElement('button', 'button', '下载Velkar', () => {
    button.remove()
    sourceButton.remove()
    void installGame(window.shell!, toBaseUrl(site))
  })
  const sourceButton = addElement('button', 'source', '选择下载源', () => (site = prompt('选择下载源', site)?.trim() || site))
}

if (!localStorage.getItem(INSTALLED_KEY)) {
  if (window.shell) showInstaller()
  else {
    document.addEventListener('shellready', showInstaller, { once: true })
    void addScript('shell.js')
  }
}
