/** HTTP requests for texts and JSON. */
import { isSecureUrl } from '../../../shell/urls.ts'
import { define } from '../../base/define.ts'

const requestMethods = {
  /** Requests a file from a URL or the update source. Rejects insecure URLs. The callbacks get the events of the request. */
  req(name: string, onload: (event: ProgressEvent) => void, onerror?: (event: ProgressEvent) => void, master?: string): void {
    const url = name.startsWith('http') ? name : get.url(master) + name
    if (!isSecureUrl(url)) return onerror?.(new ProgressEvent('error'))
    const request = new XMLHttpRequest()
    request.addEventListener('loadend', (event) => {
      const { status, responseURL } = request
      if (status >= 200 && status < 300 && isSecureUrl(responseURL)) onload(event)
      else onerror?.(event)
    })
    request.open('GET', url)
    request.send()
  },
  json(url: string, onload: (value: any) => void, onerror?: () => void): void {
    const request = new XMLHttpRequest()
    request.addEventListener('load', () => {
      let value: unknown
      try {
        value = JSON.parse(request.responseText)
      } catch {}
      if (value) onload(value)
      else onerror?.()
    })
    if (onerror) request.addEventListener('error', () => onerror())
    request.open('GET', url)
    request.send()
  },
}
define(lib.init, requestMethods)

declare global {
  interface Init extends Of<typeof requestMethods> {}
}
