/** Downloads files, and opens web pages. */
import { isWebPage } from '../../../shell/urls.ts'
import { define } from '../../base/define.ts'

const fetchingMethods = {
  /** Downloads a file and passes its content to the callback. Only works with a shell. */
  fetch(
    url: string,
    onload: (data: Uint8Array) => void,
    onerror?: (error: unknown) => void,
    onprogress?: (loaded: number, total?: number) => void,
  ): void {
    const name = '~tmp' + get.id()
    const passContent = (data: Uint8Array): void => {
      game.removeFile!(name)
      onload(data)
    }
    game.download!(url, name, () => game.readFile!(name, passContent, onerror), onerror, undefined, onprogress)
  },
  /** Opens a web page outside the game. Ignores URLs that could run a script, such as `javascript:` URLs. */
  open(url: string): void {
    if (!isWebPage(url)) return
    if (!lib.device) window.open(url, '_blank', 'noopener')
    else if (window.shell?.open) window.shell.open(url)
    else ui.create.iframe(url)
  },
}
define(game, fetchingMethods)

/** Downloads a text. Uses the shell if there is one, because CORS does not restrict its downloads. */
export const fetchText = (url: string): Promise<string> =>
  new Promise((resolve, reject) => {
    if (game.download) game.fetch(url, (data) => resolve(new TextDecoder().decode(data)), reject)
    else lib.init.req(`${url}?rand=${get.id()}`, ({ target }) => resolve((target as XMLHttpRequest).responseText), reject)
  })

export const reportFailedDownload = (url: string): void => game.print('下载失败：' + url)

/** Downloads files from the URL `source`. Returns how many have succeeded, and passes this number to `count` after each file. */
export const fetchFiles = (
  source: string,
  paths: string[],
  getTargetPath: (path: string) => string,
  count: (fetched: number) => void,
): Promise<number> =>
  new Promise((resolve) => {
    let fetched = 0
    game.multiDownload(
      paths.map((path) => source + path),
      () => count(++fetched),
      (failure) => reportFailedDownload(failure.source),
      () => resolve(fetched),
      (url) => getTargetPath(url.slice(source.length)),
    )
  })

export const findMissingFiles = (paths: string[]): Promise<string[]> =>
  new Promise((resolve) => {
    const missing = [...paths]
    void game.checkFileList(missing, () => resolve(missing))
  })

declare global {
  interface Game extends Of<typeof fetchingMethods> {}
}
