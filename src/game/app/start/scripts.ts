/** Loads scripts and style sheets. Paths have no file extension. */
import { define } from '../../base/define.ts'
import { extendLoadWatchdog } from './watchdog.ts'

const scriptLoaders = {
  /** Adds a style sheet. `before` is the node that follows it, or a function to call when the sheet has loaded or failed. */
  css(path?: string | null, file?: string, before?: Node | (() => void)): HTMLLinkElement {
    const link = document.createElement('link')
    link.rel = 'stylesheet'
    if (path) link.href = `${path}/${file}.css`
    if (typeof before === 'function') for (const end of ['load', 'error']) link.addEventListener(end, before)
    document.head.insertBefore(link, before instanceof Node ? before : null)
    return link
  },
  /** Loads one or more scripts from a folder. Scripts run in the order of the calls. */
  js(path: string, file?: string | string[] | null, onload?: () => void, onerror?: () => void): HTMLScriptElement | void {
    if (path.endsWith('/')) path = path.slice(0, -1)
    if (Array.isArray(file)) return file.forEach((each) => lib.init.js(path, each, onload, onerror))
    if (file && path === lib.assetURL + 'mode' && !lib.config.all.stockmode.includes(file)) {
      // The mode belongs to an extension, which has registered a function that adds the mode.
      const addMode = lib.init[`setMode_${file}`]
      addMode?.()
      return addMode ? onload?.() : onerror?.()
    }
    const script = document.createElement('script')
    script.async = false
    script.src = file ? `${path}/${file}.js` : path
    if (path.startsWith('http')) {
      script.src += '?rand=' + get.id()
      script.addEventListener('load', () => script.remove())
    }
    script.addEventListener('load', extendLoadWatchdog)
    if (onload) {
      script.addEventListener('load', onload)
      if (onerror) script.addEventListener('error', onerror)
    }
    document.head.appendChild(script)
    return script
  },
}
define(lib.init, scriptLoaders)

declare global {
  interface Init extends Of<typeof scriptLoaders> {}
}
