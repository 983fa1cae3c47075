/** Loading content scripts by path. */
import { define } from '../define.ts'

const loaders = {
  /** `file` without its ending, or several. A mode that an extension added has no script: it registers at once. */
  js(path: string, file?: string | string[], onload?: () => void, onerror?: () => void): HTMLScriptElement | void {
    if (path.endsWith('/')) path = path.slice(0, -1)
    if (Array.isArray(file)) return file.forEach((each) => lib.init.js(path, each, onload, onerror))
    if (path === lib.assetURL + 'mode' && file && !lib.config.all.stockmode.includes(file)) {
      lib.init[`setMode_${file}`]()
      return onload?.()
    }
    const script = document.createElement('script')
    script.src = file ? `${path}/${file}.js` : path
    if (path.startsWith('http')) {
      script.src += '?rand=' + get.id()
      script.addEventListener('load', () => script.remove())
    }
    if (onload) {
      script.addEventListener('load', onload)
      if (onerror) script.addEventListener('error', onerror)
    }
    document.head.appendChild(script)
    return script
  },
}
define(lib.init, loaders)

type Loaders = typeof loaders
declare global {
  interface Init extends Loaders {}
}
