/** Getting things from elsewhere: a file, many files, or a page for the person to look at. */
import { isWebPage } from '../../../shell/urls.ts'
import { define } from '../../base/define.ts'

const fetching = {
  /** Downloads a file and hands over its bytes. Only where a shell can download. */
  fetch(
    url: string,
    onload: (data: Uint8Array) => void,
    onerror?: (error: unknown) => void,
    onprogress?: (loaded: number, total?: number) => void,
  ): void {
    const name = '~tmp' + get.id()
    const handOver = (data: Uint8Array): void => {
      game.removeFile!(name)
      onload(data)
    }
    game.download!(url, name, () => game.readFile!(name, handOver, onerror), onerror, undefined, onprogress)
  },
  /** Shows a web page outside the game. Any other kind of address is ignored: it could run script. */
  open(url: string): void {
    if (!isWebPage(url)) return
    if (!lib.device) window.open(url, '_blank', 'noopener')
    else if (window.shell?.open) window.shell.open(url)
    else ui.create.iframe(url)
  },
}
define(game, fetching)

/** A shell fetches it where there is one: it needs no leave from the other site. */
export const fetchText = (address: string): Promise<string> =>
  new Promise((resolve, reject) => {
    if (game.download) game.fetch(address, (data) => resolve(new TextDecoder().decode(data)), reject)
    else lib.init.req(`${address}?rand=${get.id()}`, ({ target }) => resolve((target as XMLHttpRequest).responseText), reject)
  })

export const reportFailure = (address: string): void => game.print('下载失败：' + address)

/** Fetches paths below an address to their places, and answers how many have come. `count` hears that after each. */
export const fetchFiles = (
  source: string,
  paths: string[],
  placeOf: (path: string) => string,
  count: (fetched: number) => void,
): Promise<number> =>
  new Promise((resolve) => {
    let fetched = 0
    game.multiDownload(
      paths.map((path) => source + path),
      () => count(++fetched),
      (failure) => reportFailure(failure.source),
      () => resolve(fetched),
      (address) => placeOf(address.slice(source.length)),
    )
  })

export const missingOf = (paths: string[]): Promise<string[]> =>
  new Promise((resolve) => {
    const missing = [...paths]
    void game.checkFileList(missing, () => resolve(missing))
  })

declare global {
  interface Game extends Of<typeof fetching> {}
}
